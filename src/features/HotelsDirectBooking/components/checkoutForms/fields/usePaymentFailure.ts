import { useAppSelector } from '@/store/hooks';
import { wasCardRefused } from '../../../payment/booking/bookingErrors';
import { getPaymentErrorReasonType } from '../../../payment/paymentErrorReason';

const STEP = /^payment\./;

/** What the last payment failed for, when that is to be told at a field. */
export const usePaymentFailure = (fieldPath = '') => {
  const hasFailed = useAppSelector(wasCardRefused);
  const { display_option, field = '', key } = useAppSelector(getPaymentErrorReasonType);
  // The reason names the step first; a field's path does so only inside a group.
  const isHere = field.replace(STEP, '') === fieldPath.replace(STEP, '');
  return {
    /** The text to show at this field. */
    message: hasFailed && display_option === 'INLINE' && isHere ? (key ?? '') : undefined,
    /** Something else was the matter: fields emptied since then aren't to blame. */
    isElsewhere: hasFailed && !isHere,
  };
};
