/*
 * Offers what can be done with a booking: cancel it, or open the page for one of its e-mails.
 * Cancelling goes from the row to CancelDialog and on to the cancellation passed in, which holds
 * the question's state and the outcome; a refusal then brings up PartnerSupportModal. The section
 * itself remembers only when it was made, so as not to cancel on figures that are too old.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { goToBookingDetailEmail } from '@/app/navigation';
import { ONE_MINUTE } from '@/platform/dates';
import type { BookingDetailsRequest } from '@/services/endpoints/bookingManagement';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { BookingDetails } from '@/store/model/bookingDetails';
import type { SheetContent } from '../../../components/page/ContentSheet';
import { PartnerSupportModal } from '../../../components/page/PartnerSupportModal';
import { panelColumn } from '../../../components/page/panelColumn';
import { bookingDetailEvents } from '../bookingDetailEvents';
import { BookingDetailSection } from '../page/BookingDetailSection';
import { ActionRow } from './ActionRow';
import { type EmailType, emailPageOf } from './bookingEmails';
import { CancelDialog } from './CancelDialog';
import type { Cancellation } from './useCancellation';
import { canBeManaged, canSendDetails } from './whatCanBeDone';

/** What a cancellation gives back changes with the day, and a page can be left open overnight. */
const REFUND_HOLDS = 5 * ONE_MINUTE;

/**
 * The sheet and the cancellation belong to the caller. Whether the question is open therefore
 * survives when this section is replaced after a reload.
 */
type ManageBookingSectionProps = {
  booking: BookingDetails;
  request: BookingDetailsRequest;
  cancellation: Cancellation;
  openSheet: (sheet: SheetContent) => void;
  closeSheet: () => void;
};

/** Cancels the booking, or has its e-mails sent again. */
export const ManageBookingSection = ({
  booking,
  request,
  cancellation,
  openSheet,
  closeSheet,
}: ManageBookingSectionProps) => {
  const { isAsking, setIsAsking } = cancellation;
  // Each loading of the booking makes a new section. A quiet look at it doesn't: then it is loaded once too often.
  const [loadedAt] = useState(Date.now);
  // A refusal is told also where the booking can't be cancelled any more.
  if (!canBeManaged(booking) && cancellation.stage !== 'refused') return null;

  // Compared at the press and not at render, since a page left open may not render for hours.
  const isOld = () => Date.now() - loadedAt > REFUND_HOLDS;

  // The sheet closes before the move, so it isn't still open on the way back. The receipt row
  // comes here without a sheet, and closing is asked for all the same.
  const openEmailPage = (emailType: EmailType) => {
    closeSheet();
    bookingDetailEvents.emailChosen(emailType);
    goToBookingDetailEmail(emailPageOf(emailType, booking, request));
  };

  // Holds the confirmation and the voucher; the receipt has its own row because it is offered even
  // when canSendDetails says no.
  const offerDetails = () =>
    openSheet({
      title: '',
      // Both rows stand in it whole.
      height: 214,
      content: (
        <ScrollView contentContainerStyle={panelColumn}>
          <ActionRow
            icon="mail"
            text={translate('hdb_cancellation_send_confirmation_email')}
            isShowBottomLine
            onPress={() => openEmailPage('Email_Hotel_HotelResSuccessful')}
          />
          <ActionRow
            icon="news"
            text={translate('hdb_cancellation_send_booking_voucher')}
            onPress={() => openEmailPage('Email_Hotel_Voucher')}
          />
        </ScrollView>
      ),
    });

  return (
    <BookingDetailSection isBottomLine={false}>
      <View style={styles.rows}>
        <ActionRow
          icon="close-circle"
          text={translate('hdb_cancellation_Cancel_booking')}
          isShowBottomLine
          onPress={() => {
            // The question appears at once, and old figures are loaded again behind it.
            setIsAsking(true);
            if (isOld()) cancellation.reloadBooking();
          }}
        />
        {canSendDetails(booking) && (
          <ActionRow
            icon="mail"
            text={translate('hdb_cancellation_send_booking_details')}
            isShowBottomLine
            onPress={offerDetails}
          />
        )}
        <ActionRow
          icon="mobile"
          text={translate('hdb_cancellation_send_e_receipt')}
          onPress={() => openEmailPage('Email_Hotel_ElectronReceipt')}
        />
      </View>
      <CancelDialog
        isVisible={isAsking}
        refund={booking.hotelInfo.priceInfo?.amountString}
        terms={booking.cancellationInfo.cancelPolicy?.description}
        onClose={() => setIsAsking(false)}
        onKeep={() => {
          // Only this answer is reported as keeping the booking; leaving by the back button closes
          // the question without a report.
          setIsAsking(false);
          bookingDetailEvents.bookingKept(request);
        }}
        onCancel={() => {
          // The question may itself have been open too long. For a section made at 10:00, a row
          // pressed at 10:04 reloads nothing, but a yes at 10:06 loads the booking again and
          // cancels nothing, so the traveller has to answer once more.
          if (isOld()) return cancellation.reloadBooking();
          // The two fields after the spread win over any of the same name in request. The question
          // isn't closed here; that is left to the cancellation.
          cancellation.cancel({
            ...request,
            websiteId: booking.partnerInfo.partnerId ?? '',
            bookingReference: booking.bookingInfo.reference ?? '',
          });
        }}
      />
      <PartnerSupportModal
        isVisible={cancellation.stage === 'refused'}
        supportWebAddress={cancellation.supportWebAddress}
        onClose={() => {
          // Dismissing is what takes the stage off refused and so hides the modal, whichever way
          // it is left; the two handlers differ only in their report.
          cancellation.dismiss();
          bookingDetailEvents.failureClosed(request);
        }}
        onAskPartner={() => {
          cancellation.dismiss();
          bookingDetailEvents.partnerAsked(request);
        }}
      />
    </BookingDetailSection>
  );
};

const styles = StyleSheet.create({ rows: { marginTop: tokens.spacingMd } });
