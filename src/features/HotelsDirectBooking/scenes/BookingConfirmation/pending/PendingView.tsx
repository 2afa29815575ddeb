import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { splitMarkedSpans } from '@/shared/translations/styledText';
import { translate } from '@/shared/translations/translate';
import type { Rate } from '@/store/model/prices';
import { confirmationEvents } from '../confirmationEvents';
import { ResultTitle } from '../result/ResultTitle';
import { SubmittedClockAnimation } from '../SubmittedClockAnimation';
import { BookingSummary } from '../summary/BookingSummary';
import { BookingSteps } from './BookingSteps';
import { CountDown } from './CountDown';
import { useLitSteps } from './useLitSteps';

/** While this partner books, the traveller sees step after step light up; with the others there is a tip instead. */
const PARTNER_WITH_STEPS = 'd_ct';

type PendingViewProps = {
  rate: Rate | null;
  /** Nothing has been sent yet: the wait for the partner begins afterwards. */
  isPreparing: boolean;
  hasResult: boolean;
  /** The bank has been asked already: all steps were lit before. */
  has3DSecure: boolean;
  /** The result can be shown, or has taken too long. */
  onWaitEnd: () => void;
};

/** What the traveller watches while the room is being booked. */
export const PendingView = ({ rate, isPreparing, hasResult, has3DSecure, onWaitEnd }: PendingViewProps) => {
  const lit = useLitSteps(has3DSecure ? 3 : 1, hasResult, onWaitEnd);
  const timeOut = () => {
    confirmationEvents.waitTimedOut();
    onWaitEnd();
  };
  return (
    <>
      <ResultTitle title={translate('hdb_checkout_form_booking_confirming_title')} />
      <SubmittedClockAnimation countDown={!isPreparing && <CountDown onEnd={timeOut} />} />
      <View style={styles.news}>
        {rate?.partner?.partnerId === PARTNER_WITH_STEPS ? (
          <>
            <LmrText textStyle="sm" weight="emphasized" style={styles.tip}>
              {translate('hdb_booking_creating_order')}
            </LmrText>
            <BookingSteps lit={lit} />
          </>
        ) : (
          <WaitTip />
        )}
      </View>
      <BookingSummary rate={rate} />
    </>
  );
};

/** Only the first marked span stands out. */
const WaitTip = () => {
  const pieces = splitMarkedSpans(translate('hdb_booking_wait_tips'));
  const marked = pieces.findIndex(({ isMarked }) => isMarked);
  return (
    <LmrText textStyle="sm" style={styles.tip}>
      {pieces.map(({ text }, index) => (
        <LmrText key={index} textStyle="inherit" emphasize={index === marked}>
          {text}
        </LmrText>
      ))}
    </LmrText>
  );
};

const styles = StyleSheet.create({
  news: { alignItems: 'center', gap: tokens.spacingBase, marginBottom: tokens.spacingLg },
  tip: { textAlign: 'center', lineHeight: tokens.lineHeightSm },
});
