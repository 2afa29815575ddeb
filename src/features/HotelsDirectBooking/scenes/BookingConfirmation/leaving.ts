import { popToHotelDetails } from '@/app/navigation';
import { updateCheckout } from '@/store/actions/checkout';
import { clearForm, saveForm } from '@/store/actions/common';
import type { AppThunk } from '@/store/types';
import { loadPrices } from '../../components/rates/loadPrices';
import { clearBookingErrors, initBooking } from '../../payment/booking/bookingErrors';
import { getForm } from '../../payment/paymentSelectors';
import { getRefusal } from '../../payment/refusal';
import { initialUnifiedPayment } from '../../payment/session/initialUnifiedPayment';
import { withValueAt } from '../../payment/valueAt';

/** To the hotel's rates, where the new price stands. */
export const seeNewPrice = (): AppThunk => dispatch => {
  dispatch(updateCheckout(0));
  dispatch(loadPrices(true));
  dispatch(clearBookingErrors());
  dispatch(initBooking());
  popToHotelDetails();
};

/** To the hotel's rates, for another room. */
export const chooseAnotherRate = (): AppThunk => dispatch => {
  dispatch(updateCheckout(0));
  dispatch(loadPrices(false));
  dispatch(initBooking());
  popToHotelDetails();
};

/** Empties what the bank or the partner refused: one field, or the card. */
export const dropRefusedPayment = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { payment } = getForm(state);
  const field = getRefusal(state)?.field;
  if (field) dispatch(saveForm('payment', withValueAt(payment ?? {}, field, '')));
  else if (payment?.storedToken) dispatch(clearForm('payment'));
  else if (payment) dispatch(saveForm('payment', { ...payment, cardCVV: '', cardToken: '' }));
};

/** To the checkout's form, for another try under a new number. */
export const returnToForm =
  (closePage: () => void): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(initBooking());
    await dispatch(initialUnifiedPayment());
    closePage();
  };
