import { saveForm } from '@/store/actions/common';
import type { AppThunk, JourneyKey } from '@/store/types';
import { bringBackPayer } from '../../../payment/payer';
import { getForm } from '../../../payment/paymentSelectors';

/** The name that was filled in for the traveller in each journey. */
const rememberedCardHolderNames = new WeakMap<JourneyKey, string>();

/** The first guest often pays. A name that the traveller has typed stays. */
const prefillCardName = (): AppThunk => (dispatch, getState) => {
  const { your_details, payment } = getForm(getState());
  const { firstName = '', lastName = '' } = your_details?.multipleNames?.[0] ?? {};
  const name = `${firstName} ${lastName}`.trim();
  const isTyped =
    payment?.cardHolderFullName && payment.cardHolderFullName !== rememberedCardHolderNames.get(getState);
  if (!name || isTyped) return;
  rememberedCardHolderNames.set(getState, name);
  dispatch(saveForm('payment', { ...payment, cardHolderFullName: name }));
};

/** Whoever wanted to pay before a booking failed still does. */
export const prefillPayer = (): AppThunk => dispatch => {
  dispatch(bringBackPayer());
  dispatch(prefillCardName());
};
