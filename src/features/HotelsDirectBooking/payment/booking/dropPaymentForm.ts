import { omit } from 'es-toolkit/object/omit';
import { overrideForm } from '@/store/actions/common';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch } from '@/store/types';
import { wasCardRefused } from './bookingErrors';

/**
 * Forgets the typed card. It stays only while its refusal is the newest that is known of the booking: the traveller
 * comes back to the form then.
 */
export const dropPaymentForm = (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  const { booking, form } = state;
  const wasRefused = booking.bookingError && wasCardRefused(state);
  if (!wasRefused && form.payment) dispatch(overrideForm(omit(form, ['payment'])));
};
