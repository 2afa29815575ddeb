import { popPage } from '@/app/navigation';
import { requestCulture } from '@/platform/culture';
import { isOffline } from '@/platform/isOffline';
import { setBookingInitialError } from '@/store/actions/booking';
import {
  clearCheckAllValidity,
  setSaveContactNumber,
  setShowSaveContactNumber,
  updateCheckout,
} from '@/store/actions/checkout';
import { overrideForm, saveForm } from '@/store/actions/common';
import { setMultiPaymentFlag, setPaymentMethod } from '@/store/actions/payment';
import { setCheckPrecheckRatePrices, setPolicyChanged } from '@/store/actions/priceChecks';
import { PAYMENT_METHODS } from '@/store/constants';
import type { Traveller } from '@/store/model/cards';
import { getSearchId } from '@/store/slices/searchId';
import type { AppThunk } from '@/store/types';
import { clearBookingErrors, wasCardRefused } from '../../payment/booking/bookingErrors';
import { hasBegun } from '../../payment/booking/executeBooking';
import { withoutCard } from '../../payment/cards/formCard';
import { claimCards, forgetCardsForOneBooking, retrieveCards } from '../../payment/cards/storedCards';
import { forgetPayer } from '../../payment/payer';
import { getForm } from '../../payment/paymentSelectors';
import { abandonOpening, initialUnifiedPayment } from '../../payment/session/initialUnifiedPayment';
import { checkoutEvents } from './checkoutEvents';

/** Reports that the step can be filled in from now on. */
export const reportReady =
  (isPayment: boolean): AppThunk =>
  (_dispatch, getState) => {
    const state = getState();
    checkoutEvents.stepReady(state, isPayment);
    const { policyChanged } = state.checkPricesAndAvailability;
    if (policyChanged) checkoutEvents.policyChanged(state, policyChanged);
  };

/**
 * Each opening of the guest's details begins a booking of its own. It doesn't wait for the host to say who is signed in:
 * until then, the last booking's number could be taken for this one's.
 */
export const enterCheckout = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  checkoutEvents.stepOpened(getState());
  // Also a refusal that came after the traveller had gone.
  dispatch(clearPaymentFailure());
  await dispatch(initialUnifiedPayment());
  dispatch(reportReady(false));
};

export const enterPayment = (): AppThunk => (dispatch, getState) => {
  checkoutEvents.stepOpened(getState());
  dispatch(setMultiPaymentFlag(false));
  dispatch(setPaymentMethod(PAYMENT_METHODS.CardPay));
  // Android looks for its network only once asked: “Book now” would have to wait for that.
  isOffline();
};

export const clearPaymentFailure = (): AppThunk => (dispatch, getState) => {
  if (wasCardRefused(getState())) dispatch(clearBookingErrors());
};

/** To the step before, or from the first one out of the checkout. */
export const navigateBack = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { currentStep } = state.checkoutData;
  dispatch(clearCheckAllValidity());
  checkoutEvents.navigateBackTapped(state);
  if (currentStep === 0) return popPage();
  dispatch(clearPaymentFailure());
  dispatch(updateCheckout(currentStep - 1));
};

/** Names and addresses stay for the next booking, the card doesn't. */
const forgetCard = (): AppThunk => (dispatch, getState) => {
  const { payment } = getForm(getState());
  if (payment) dispatch(saveForm('payment', withoutCard(payment)));
};

/** Whichever way the checkout is left. */
export const forgetCheckout = (): AppThunk => dispatch => {
  dispatch(forgetCard());
  dispatch(forgetCardsForOneBooking());
  dispatch(abandonOpening());
  dispatch(setBookingInitialError(''));
  dispatch(clearPaymentFailure());
  dispatch(clearCheckAllValidity());
  dispatch(setPolicyChanged(null));
  // The same rate may be booked next for another stay, at another price.
  dispatch(setCheckPrecheckRatePrices({}));
  dispatch(setShowSaveContactNumber(false));
  dispatch(setSaveContactNumber(true));
  dispatch(updateCheckout(0));
};

/**
 * The checkout is there for this traveller from now on. Whatever another one has filled in while signed in goes: the
 * confirmation would go to the one before. A guest who signs in goes on typing.
 */
export const serve =
  (traveller: Traveller): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { owner } = state.saveAndRetrieveCards.cardsInfo;
    if (owner && owner !== traveller) {
      dispatch(forgetCheckout());
      forgetPayer(getState);
      dispatch(overrideForm({}));
      dispatch(initialUnifiedPayment());
    }
    // The number may be a guest's. One that has gone out stays, or whoever books again would pay twice.
    if (owner === null && traveller !== null && !hasBegun(getState)) dispatch(initialUnifiedPayment());
    // The first step offers to keep the phone number: nobody has asked whoever signs in later.
    if (state.checkoutData.currentStep > 0) dispatch(setShowSaveContactNumber(false));
    dispatch(claimCards(traveller));
    if (traveller !== null && state.config.hotelsSaveAndRetrieveCreditCard)
      dispatch(retrieveCards({ ...requestCulture, searchId: getSearchId(state) }));
  };
