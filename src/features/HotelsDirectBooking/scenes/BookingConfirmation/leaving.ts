import { popPage, popToHotelDetails } from '@/app/navigation';
import { clearBookingId } from '@/store/actions/booking';
import { setSessionToken, updateCheckout } from '@/store/actions/checkout';
import { clearForm, saveForm } from '@/store/actions/common';
import type { AppThunk } from '@/store/types';
import { loadPrices } from '../../components/rates/loadPrices';
import { clearBookingErrors, initBooking } from '../../payment/booking/bookingErrors';
import { getPaymentErrorReasonType } from '../../payment/paymentErrorReason';
import { getCardDetailsList, getForm } from '../../payment/paymentSelectors';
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
  const { display_option, field = '' } = getPaymentErrorReasonType(state);
  // "payment.cardCVV", "payment.billAddress.billAddressLine1"
  const refused = field.slice(field.indexOf('.') + 1);

  if (display_option === 'INLINE' && refused)
    dispatch(saveForm('payment', withValueAt(payment ?? {}, refused, '')));
  else if (getCardDetailsList(state).length > 0) dispatch(clearForm('payment'));
  else if (payment) dispatch(saveForm('payment', { ...payment, cardCVV: '', cardToken: '' }));
};

/** To the checkout's form, for another try under a new number. */
export const returnToForm = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(initBooking());
  dispatch(clearBookingId());
  dispatch(setSessionToken(''));
  await dispatch(initialUnifiedPayment());
  popPage();
};
