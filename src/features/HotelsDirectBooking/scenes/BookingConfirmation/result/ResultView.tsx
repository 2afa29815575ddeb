/*
 * Lays out the page for a booking in one of four statuses, and `status` steers nearly all of it:
 * the title, the clock, the reference, the notes and the second button. The rate and the ways out
 * come from the caller, while the reference code, the form and the support address are read from
 * the store. `useStatusNotes` gathers the facts for `statusNotes`, and the resulting list shares a
 * card with the reference.
 */
import { StyleSheet, View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrCard } from '@/shared/kit/LmrCard';
import { Rule } from '@/shared/kit/Rule';
import { ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import { getForm, getMainEmailField } from '../../../payment/paymentSelectors';
import { SubmittedClockAnimation } from '../SubmittedClockAnimation';
import { BookingSummary } from '../summary/BookingSummary';
import { guestContact } from '../summary/guestContact';
import { BookingReference } from './BookingReference';
import { BookingStatusNotes } from './BookingStatusNotes';
import { ResultTitle } from './ResultTitle';
import { type BookedStatus, statusNotes } from './statusNotes';

type ResultViewProps = {
  status: BookedStatus;
  /**
   * Null is allowed: the partner's name then becomes an empty text, and the note on cancellation
   * falls away.
   */
  rate: Rate | null;
  goToHotelBookingDetail: () => void;
  backToRoomRateSelection: () => void;
  /** Leaves without another booking in mind. */
  onClose: () => void;
};

/** The partner has the booking: confirmed, accepted, or not heard of yet. */
export const ResultView = ({
  status,
  rate,
  goToHotelBookingDetail,
  backToRoomRateSelection,
  onClose,
}: ResultViewProps) => {
  const partnerName = rate?.partner?.name ?? '';
  // A missing code becomes an empty text, which is what the check for a cancelled booking compares
  // with.
  const referenceCode = useAppSelector(({ booking }) => booking.result.referenceCode ?? '');
  // A booking can be cancelled before the partner has given it one.
  const hasReference = status === 'cancelled' ? referenceCode !== '' : status !== 'unconfirmed';
  const notes = useStatusNotes(status, rate);

  // The card is drawn only if it has something to hold. A cancelled booking gets no notes, so
  // without a code the card is left out altogether. The rule needs both a reference and notes, as
  // it parts the two. The cancelled page has no clock either, and `belowTitle` makes up for the
  // missing space.
  return (
    <>
      <Title status={status} partnerName={partnerName} />
      {status !== 'cancelled' && <SubmittedClockAnimation isConfirmed={status === 'confirmed'} stopRunning />}
      <View style={[styles.blocks, status === 'cancelled' && styles.belowTitle]}>
        {(hasReference || notes.length > 0) && (
          <LmrCard innerStyle={styles.news}>
            {hasReference && (
              <BookingReference
                message={translate('hdb_booking_confirmation_reference', partnerName)}
                referenceCode={referenceCode}
              />
            )}
            {hasReference && notes.length > 0 && <Rule />}
            {notes.length > 0 && <BookingStatusNotes notes={notes} partnerName={partnerName} />}
          </LmrCard>
        )}
        <LmrButton
          large
          type="secondary"
          title={translate('hdb_cancellation_Manage_booking')}
          onPress={goToHotelBookingDetail}
        />
        {/* While nothing is certain, nobody should book twice. */}
        {status === 'unconfirmed' ? (
          <LmrButton
            large
            type="secondary"
            title={translate('hdb_cancellation_close_button')}
            onPress={onClose}
          />
        ) : (
          <LmrButton
            large
            type="secondary"
            title={translate('hdb_booking_details_book_another_room')}
            onPress={backToRoomRateSelection}
          />
        )}
        <BookingSummary rate={rate} />
      </View>
    </>
  );
};

/**
 * There is no default case, so a new `BookedStatus` needs its own branch here to get a title.
 */
const Title = ({ status, partnerName }: { status: BookedStatus; partnerName: string }) => {
  // The hook runs before the switch, because hooks must be called on every render, whichever
  // status is shown.
  const amber = ink.colorAmber[useLmrColorScheme()];
  switch (status) {
    case 'confirmed':
      return <ResultTitle title={translate('hdb_booking_confirmed')} />;
    case 'accepted':
      // Only the line below is amber here; for an unconfirmed booking it is the title itself.
      return (
        <ResultTitle
          title={translate('hdb_booking_is_processing', partnerName)}
          line={translate('hdb_booking_creating_order')}
          lineColor={amber}
        />
      );
    case 'cancelled':
      return <ResultTitle title={translate('hdb_cancellation_Cancellation_successcul')} />;
    case 'unconfirmed':
      return (
        <ResultTitle
          title={translate('hdb_confirmation_label_need_more_time', partnerName)}
          titleColor={amber}
          line={translate('hdb_confirmation_label_no_re_book')}
        />
      );
  }
};

/**
 * Collects from the store and the rate what the notes may mention. `statusNotes` decides which of
 * it applies, so everything is passed for each status.
 */
const useStatusNotes = (status: BookedStatus, rate: Rate | null) => {
  const mainEmail = useAppSelector(getMainEmailField);
  const form = useAppSelector(getForm);
  const supportWebAddress = useAppSelector(({ checkoutData }) => checkoutData.data.supportWebAddress);
  // With `||`, an empty main email also falls back to the contact found in the form.
  return statusNotes(status, {
    email: mainEmail || guestContact(form).email,
    cancellationPolicy: rate?.cancellationPolicy,
    supportWebAddress,
  });
};

const styles = StyleSheet.create({
  blocks: { gap: tokens.spacingBase },
  belowTitle: { marginTop: tokens.spacingLg },
  news: { gap: tokens.spacingBase },
});
