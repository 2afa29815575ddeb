import { goToBookingConfirmation } from '@/app/navigation';
import { requestCulture } from '@/platform/culture';
import { setDisablePrecheckFlag } from '@/store/actions/common';
import type { Rate } from '@/store/model/prices';
import { getSearchId } from '@/store/slices/searchId';
import type { AppThunk } from '@/store/types';
import { executeBooking } from '../../../payment/booking/executeBooking';
import { saveTypedCard } from '../../../payment/cards/cardSaves';
import { getForm, selectBookingModel } from '../../../payment/paymentSelectors';
import type { PhoneRecord } from '../../../payment/savedForm';
import { postContactPhoneNumber } from '../../../payment/session/postContactPhoneNumber';
import { checkoutEvents } from '../checkoutEvents';

/** For a traveller who changed the number and agreed to have it kept. */
const saveContactPhoneNumber = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { isShowSaveContactNumber, isSaveContactNumber } = state.checkoutData;
  if (!isShowSaveContactNumber || !isSaveContactNumber) return;
  const phone = getForm(state).your_details?.contact?.phone?.phoneNumber;
  const { phoneNumber = '', dialingCode } = (typeof phone === 'object' ? phone : {}) as PhoneRecord;
  dispatch(
    postContactPhoneNumber({
      ...requestCulture,
      searchId: getSearchId(state),
      countryCode: dialingCode?.dialingCode ?? '',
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

/** Books the room and opens the page that follows the booking. Nothing is waited for. */
export const bookAndNavigate =
  ({ rate, isLoggedIn, savesCard }: Booking): AppThunk =>
  (dispatch, getState) => {
    dispatch(setDisablePrecheckFlag(true));
    const state = getState();
    // As it is now: a card that is stored meanwhile changes the form.
    const bookingModel = selectBookingModel(state);
    const apiToken = state.checkoutData.data.braintreeClientToken ?? '';
    const submitBooking = () => {
      dispatch(executeBooking(bookingModel, apiToken, rate.closedUserGroups));
      if (isLoggedIn) dispatch(saveContactPhoneNumber());
    };

    const cardSaved = savesCard ? dispatch(saveTypedCard()) : undefined;
    const isEarly = state.config.optimizeBookingTimingEnabled === true && !cardSaved;
    if (isEarly) submitBooking();
    checkoutEvents.bookTapped(state, rate);
    goToBookingConfirmation();
    if (cardSaved) cardSaved.then(submitBooking);
    else if (!isEarly) submitBooking();
  };
