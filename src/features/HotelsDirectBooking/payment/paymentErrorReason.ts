import { translate } from '@/shared/translations/translate';
import { createSelector } from '@/store/createSelector';
import type { PaymentErrorReason } from '@/store/model/checkout';
import type { RootState } from '@/store/rootReducer';
import { PAYMENT_REJECTED } from './booking/bookingErrors';

const NO_REASONS: Record<string, PaymentErrorReason> = {};
const NONE: Partial<PaymentErrorReason> = {};

type Told = Pick<RootState, 'checkoutData' | 'booking'>;

/** How the partner wants the failure of the last booking to be shown; an empty record when it says nothing of it. */
export const getPaymentErrorReasonType = createSelector(
  [
    ({ checkoutData }: Told) => checkoutData.data.paymentErrorReasons ?? NO_REASONS,
    // The host can hand over a state whose reason is no text.
    ({ booking }: Told): unknown => booking.result.errorReason,
  ],
  (reasons, code): Partial<PaymentErrorReason> => {
    if (code === PAYMENT_REJECTED) {
      return { display_option: 'BANNER', ...reasons.ERROR, key: translate('hdb_error_label_payment_failed') };
    }
    return (typeof code === 'string' && Object.hasOwn(reasons, code) && reasons[code]) || NONE;
  },
);
