import { omit } from 'es-toolkit/object/omit';
import { overrideForm } from '@/store/actions/common';
import type { RootState } from '@/store/rootReducer';
import { isBooked } from '@/store/slices/booking';
import type { AppDispatch } from '@/store/types';
import { forgetPayer, rememberPayer } from '../payer';
import { wasCardRefused } from './bookingErrors';

/**
 * Forgets the typed card. It stays only while its refusal is the newest that is known of the booking: the traveller
 * comes back to the form then. The payer is remembered until a room is booked: the next try would go out under another
 * name.
 */
export const dropPaymentForm = (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  const { booking, form } = state;
  const wasRefused = booking.bookingError && wasCardRefused(state);
  const dropped = wasRefused ? undefined : form.payment;
  if (isBooked(booking.result)) forgetPayer(getState);
  else if (dropped) rememberPayer(getState, dropped);
  if (dropped) dispatch(overrideForm(omit(form, ['payment'])));
};
