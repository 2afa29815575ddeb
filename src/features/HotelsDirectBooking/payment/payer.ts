import { saveForm } from '@/store/actions/common';
import type { AppThunk, JourneyKey } from '@/store/types';
import { withoutCard } from './cards/formCard';
import { getForm } from './paymentSelectors';
import type { PaymentValues } from './savedForm';

/** Who wanted to pay in each journey, while the payment form is gone: name and address, never the card. */
const payers = new WeakMap<JourneyKey, PaymentValues>();

export const rememberPayer = (getState: JourneyKey, payment: PaymentValues) =>
  payers.set(getState, withoutCard(payment));

/** Once a room is booked, and when somebody else signs in. */
export const forgetPayer = (getState: JourneyKey) => payers.delete(getState);

/** Puts name and address into the payment form that begins anew. From then on the form knows them. */
export const bringBackPayer = (): AppThunk => (dispatch, getState) => {
  const payer = payers.get(getState);
  if (!payer) return;
  forgetPayer(getState);
  dispatch(saveForm('payment', { ...getForm(getState()).payment, ...payer }));
};
