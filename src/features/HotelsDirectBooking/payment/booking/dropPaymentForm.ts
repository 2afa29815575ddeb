import { omit } from 'es-toolkit/object/omit';
import { overrideForm } from '@/store/actions/common';
import { BookingStatus } from '@/store/constants';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch } from '@/store/types';
import { forgetPayer, rememberPayer } from '../payer';
import { wasCardRefused } from './bookingErrors';

const { STATUS_CONFIRMED, STATUS_ACCEPTED } = BookingStatus;
const isBooked = ({ booking }: RootState) =>
  booking.result.status === STATUS_CONFIRMED || booking.result.status === STATUS_ACCEPTED;

/**
 * Forgets the typed card. It stays only while its refusal is the newest that is known of the booking: the traveller
 * comes back to the form then. Who wanted to pay is remembered until the room is booked: the next try would go out under
 * another name.
 */
export const dropPaymentForm = (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  const { booking, form } = state;
  const wasRefused = booking.bookingError && wasCardRefused(state);
  if (isBooked(state)) forgetPayer(getState);
  if (wasRefused || !form.payment) return;
  if (!isBooked(state)) rememberPayer(getState, form.payment);
  dispatch(overrideForm(omit(form, ['payment'])));
};
