import { useAppSelector } from '@/store/hooks';
import { getRefusal } from '../../../payment/refusal';

/**
 * Whether the last payment was refused. A reason that belongs at a field of the payment form is shown at the security
 * code: with stored cards there is no other field.
 */
export const useRefusal = () => {
  const refusal = useAppSelector(getRefusal);
  return { wasRefused: refusal !== undefined, reason: refusal?.field && refusal.reason };
};
