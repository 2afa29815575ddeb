import { useAppSelector } from '@/store/hooks';
import { wasCardRefused } from '../../../payment/booking/bookingErrors';
import { getPaymentErrorReasonType } from '../../../payment/paymentErrorReason';

/**
 * Whether the last payment was refused. A reason that belongs at a field of the payment form is told at the security
 * code: with stored cards there is no other field.
 */
export const useRefusal = () => {
  const wasRefused = useAppSelector(wasCardRefused);
  const { display_option, key } = useAppSelector(getPaymentErrorReasonType);
  return { wasRefused, reason: wasRefused && display_option === 'INLINE' ? key : undefined };
};
