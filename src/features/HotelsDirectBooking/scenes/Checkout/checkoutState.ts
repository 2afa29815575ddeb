import type { RootState } from '@/store/rootReducer';
import { getFinishedHotelPrices } from '@/store/selectors/prices';
import { getChosenRate } from '@/store/selectors/rates';
import { getCardDetailsList } from '../../payment/paymentSelectors';

type Checkout = Pick<RootState, 'checkoutData' | 'redirect'>;

/** The store keeps the configuration of the rate chosen before until that of this one arrives. */
export const isConfigurationLoaded = ({ checkoutData, redirect }: Checkout) =>
  checkoutData.finishedLoading && !checkoutData.error && checkoutData.redirectId === redirect.id;

/** "your_details", then "payment". */
export const getCurrentStepId = ({ checkoutData }: Checkout) =>
  checkoutData.data.steps?.[checkoutData.currentStep]?.spec.id ?? '';

/** The stored cards take the place of the payment form, for the traveller who is known to be signed in. */
export const paysWithStoredCard = (state: RootState, isLoggedIn: boolean) =>
  isLoggedIn && state.config.hotelsSaveAndRetrieveCreditCard === true && getCardDetailsList(state).length > 0;

/** Newer prices of the hotel lack the rate that is being booked. */
export const isRateGone = (state: RootState) =>
  getFinishedHotelPrices(state) && getChosenRate(state) === null;
