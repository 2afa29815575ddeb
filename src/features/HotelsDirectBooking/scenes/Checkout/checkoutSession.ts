import { popPage } from '@/app/navigation';
import { requestCulture } from '@/platform/culture';
import { clearBookingId, setBookingInitialError } from '@/store/actions/booking';
import {
  clearCheckAllValidity,
  setSaveContactNumber,
  setSessionToken,
  setShowSaveContactNumber,
  updateCheckout,
} from '@/store/actions/checkout';
import { saveForm, setDisablePrecheckFlag } from '@/store/actions/common';
import { setMultiPaymentFlag, setPaymentMethod } from '@/store/actions/payment';
import { setPolicyChanged } from '@/store/actions/priceChecks';
import { PAYMENT_METHODS } from '@/store/constants';
import type { Traveller } from '@/store/model/cards';
import { getSearchId } from '@/store/slices/searchId';
import type { AppThunk } from '@/store/types';
import { clearBookingErrors, wasCardRefused } from '../../payment/booking/bookingErrors';
import { withoutCard } from '../../payment/cards/formCard';
import { claimCards, retrieveCards } from '../../payment/cards/storedCards';
import { getForm } from '../../payment/paymentSelectors';
import { abandonOpening, initialUnifiedPayment } from '../../payment/session/initialUnifiedPayment';
import { checkoutEvents } from './checkoutEvents';

/** Clears what an earlier booking has left, also a refusal that came after the traveller had gone. */
const forgetBooking = (): AppThunk => dispatch => {
  dispatch(clearPaymentFailure());
  dispatch(clearBookingId());
  dispatch(setSessionToken(''));
};

/** Each opening of the guest's details begins a booking of its own, for whoever is signed in. */
export const openBooking =
  (traveller: Traveller): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    // Somebody else has signed in since the page opened. The number is that of the traveller before.
    if (state.bookingIdResponse.data.id) dispatch(forgetBooking());
    dispatch(claimCards(traveller));
    if (traveller !== null && state.config.hotelsSaveAndRetrieveCreditCard)
      dispatch(retrieveCards({ ...requestCulture, searchId: getSearchId(state) }));
    await dispatch(initialUnifiedPayment());
    dispatch(reportReady(false));
  };

/** Reports that the step can be filled in from now on. */
export const reportReady =
  (isPayment: boolean): AppThunk =>
  (_dispatch, getState) => {
    const state = getState();
    checkoutEvents.stepReady(state, isPayment);
    const { policyChanged } = state.checkPricesAndAvailability;
    if (policyChanged) checkoutEvents.policyChanged(state, policyChanged);
  };

/** What each step does as soon as it opens. */
const enterStep = (): AppThunk => (dispatch, getState) => {
  dispatch(setDisablePrecheckFlag(false));
  checkoutEvents.stepOpened(getState());
};

/** Doesn't wait for the sign-in to be checked: until then, the last booking's number could be taken for this one's. */
export const enterCheckout = (): AppThunk => dispatch => {
  dispatch(enterStep());
  dispatch(forgetBooking());
};

export const enterPayment = (): AppThunk => dispatch => {
  dispatch(enterStep());
  dispatch(setMultiPaymentFlag(false));
  dispatch(setPaymentMethod(PAYMENT_METHODS.CardPay));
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
export const forgetCard = (): AppThunk => (dispatch, getState) => {
  const { payment } = getForm(getState());
  if (payment) dispatch(saveForm('payment', withoutCard(payment)));
};

/** Whichever way the checkout is left. */
export const forgetCheckout = (): AppThunk => dispatch => {
  dispatch(forgetCard());
  dispatch(abandonOpening());
  dispatch(setBookingInitialError(''));
  dispatch(clearPaymentFailure());
  dispatch(clearCheckAllValidity());
  dispatch(setPolicyChanged(null));
  dispatch(setShowSaveContactNumber(false));
  dispatch(setSaveContactNumber(true));
  dispatch(updateCheckout(0));
};
