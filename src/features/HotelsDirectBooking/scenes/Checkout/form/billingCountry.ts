import { saveForm } from '@/store/actions/common';
import type { AppThunk, JourneyKey } from '@/store/types';
import { tokenizeCardDetails } from '../../../payment/cards/tokeniser';
import { getForm } from '../../../payment/paymentSelectors';
import { billingCountryOf } from './canadianLabels';

/** The billing country that the traveller has chosen in each journey. */
const chosenCountries = new WeakMap<JourneyKey, unknown>();

export const rememberCountry =
  (country: unknown): AppThunk =>
  (_dispatch, getState) => {
    chosenCountries.set(getState, country);
  };

/** Asks where the typed card comes from: that is most likely where its bill goes. False when nobody can say. */
export const lookAtCard =
  (defaultCountry: unknown): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    const cardNumber = getForm(state).payment?.cardToken ?? '';
    try {
      const apiToken = state.checkoutData.data.braintreeClientToken ?? '';
      const { binData } = await tokenizeCardDetails({ cardNumber }, apiToken);
      const { payment } = getForm(getState());
      // Another number was typed meanwhile, or the card has been forgotten.
      if (payment?.cardToken !== cardNumber) return false;
      const billCountry = billingCountryOf(binData?.countryOfIssuance, defaultCountry);
      // Once the room is booked, the choice has gone with the form.
      const isChosen = payment.billCountry && payment.billCountry === chosenCountries.get(getState);
      if (!isChosen && billCountry !== payment.billCountry)
        dispatch(saveForm('payment', { ...payment, billCountry, billState: '' }));
      return true;
    } catch {
      return false;
    }
  };
