import { goToBookingConfirmation } from '@/app/navigation';
import { requestCulture } from '@/platform/culture';
import { now } from '@/platform/dates';
import { setDisablePrecheckFlag } from '@/store/actions/common';
import type { Rate } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import { getSearchId } from '@/store/slices/searchId';
import type { AppStore, AppThunk } from '@/store/types';
import { executeBooking } from '../../../payment/booking/executeBooking';
import { saveTypedCard } from '../../../payment/cards/cardSaves';
import { getForm, selectBookingModel } from '../../../payment/paymentSelectors';
import { readPhone } from '../../../payment/phone/readPhone';
import { postContactPhoneNumber } from '../../../payment/session/postContactPhoneNumber';
import { checkoutEvents } from '../checkoutEvents';
import { answersFor } from '../form/answersFor';
import { untilStore } from './untilStore';

/** For a traveller who changed the number and agreed to have it kept. */
const saveContactPhoneNumber = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { isShowSaveContactNumber, isSaveContactNumber } = state.checkoutData;
  if (!isShowSaveContactNumber || !isSaveContactNumber) return;
  const { dialCode, phoneNumber } = readPhone(getForm(state).your_details?.contact?.phone);
  dispatch(
    postContactPhoneNumber({
      ...requestCulture,
      searchId: getSearchId(state),
      countryCode: dialCode ? `+${dialCode}` : '',
      phoneNumber,
    }),
  );
  checkoutEvents.contactNumberSaved(state, isSaveContactNumber);
};

interface Booking {
  rate: Rate;
  isLoggedIn: boolean;
  /** The typed card is kept for later bookings. */
  savesCard: boolean;
}

/**
 * Longer than the request for a booking’s number can take. A host that never says who the traveller is keeps it from
 * being sent at all.
 */
const LONGEST_OPENING = 20_000;

const hasBookingId = ({ bookingIdResponse }: RootState) => bookingIdResponse.data.id !== '';
const isOpened = (state: RootState) => hasBookingId(state) || state.booking.bookingInitialError !== '';

/** Books the room and opens the page that follows the booking. There the traveller waits for whatever isn't ready yet. */
export const bookAndNavigate = (store: AppStore, { rate, isLoggedIn, savesCard }: Booking) => {
  const { dispatch, getState } = store;
  dispatch(setDisablePrecheckFlag(true));
  const pressedAt = now();
  const state = getState();
  // Read now, because storing the card changes the form.
  const bookingModel = { ...selectBookingModel(state), specs: answersFor(state) };
  const apiToken = state.checkoutData.data.braintreeClientToken ?? '';
  const submitBooking = () => {
    // Another room was chosen meanwhile: this one would go out under its number.
    if (getState().redirect.id !== state.redirect.id) return;
    dispatch(executeBooking(bookingModel, apiToken, rate.closedUserGroups, pressedAt));
    if (isLoggedIn) dispatch(saveContactPhoneNumber());
  };

  const ready = Promise.all([
    savesCard && dispatch(saveTypedCard(bookingModel.specs.payment)),
    untilStore(store, isOpened, LONGEST_OPENING),
  ]);
  const isReady = hasBookingId(state) && !savesCard;
  const isEarly = isReady && state.config.optimizeBookingTimingEnabled === true;
  if (isEarly) submitBooking();
  checkoutEvents.bookTapped(state, rate);
  goToBookingConfirmation();
  if (!isEarly) ready.then(submitBooking);
};
