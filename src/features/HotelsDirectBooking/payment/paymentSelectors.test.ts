/*
 * Checks that `selectBookingModel` returns the same record while unrelated state changes, and a
 * new one once the form or the query parameters do.
 */
import { setSessionToken } from '@/store/actions/checkout';
import { saveForm, setQueryParameters } from '@/store/actions/common';
import { createTestStore } from '@/store/testing';
import { selectBookingModel } from './paymentSelectors';

test('the booking is the same record until its form or its stay changes', () => {
  const { dispatch, getState } = createTestStore();
  const read = () => selectBookingModel(getState());
  const first = read();
  dispatch(setSessionToken('token-1'));
  expect(read()).toBe(first);

  dispatch(saveForm('your_details', { contact: { email: 'mary@post.example' } }));
  const filledIn = read();
  expect(filledIn.specs).toBe(getState().form);
  dispatch(setQueryParameters({ adults: 3 }));
  // The record read earlier must keep its old number of adults: a change builds a new one.
  expect([filledIn.hotelItinerary.adults === 3, read().hotelItinerary.adults]).toEqual([false, 3]);
});
