import { translate } from '@/shared/translations/translate';
import { createSelector } from '@/store/createSelector';
import { wasCardRefused } from './booking/bookingErrors';
import { getPaymentErrorReasonType } from './paymentErrorReason';
import { getFormOptions, isAskedFor } from './paymentSelectors';

export interface Refusal {
  /** Why, in the partner's words. */
  reason: string;
  /** The field of the payment form that is to blame, such as "billAddress.billAddressLine1"; the reason stands there. */
  field?: string;
}

/**
 * Why the last payment failed at its card; nothing when it didn't. A partner may blame a field that its own form lacks:
 * then it is as if none were named, or the reason would be shown nowhere.
 */
export const getRefusal = createSelector(
  [wasCardRefused, getPaymentErrorReasonType, getFormOptions],
  (wasRefused, { key, display_option, field = '' }, options): Refusal | undefined => {
    if (!wasRefused) return undefined;
    const reason = key || translate('hdb_payment_error_mock');
    const name = field.replace(/^payment\./, '');
    const isBlamed = display_option === 'INLINE' && name !== '';
    return isBlamed && isAskedFor(options, `payment.${name}`) ? { reason, field: name } : { reason };
  },
);
