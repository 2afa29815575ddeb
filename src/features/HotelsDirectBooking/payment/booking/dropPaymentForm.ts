import { omit } from 'es-toolkit/object/omit';
import { overrideForm } from '@/store/actions/common';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch } from '@/store/types';
import { PAYMENT_FAILURE } from './bookingErrors';

/**
 * Forgets the typed card. It stays only while its refusal is the newest that is known of the booking: the traveller
 * comes back to the form then.
 */
export const dropPaymentForm = (dispatch: AppDispatch, getState: () => RootState) => {
  const { booking, form } = getState();
  const wasRefused = booking.bookingError && booking.result.error === PAYMENT_FAILURE;
  if (!wasRefused && form.payment) dispatch(overrideForm(omit(form, ['payment'])));
};
