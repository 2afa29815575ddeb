/*
 * Drives the booking and bookingIdResponse reducers with the real action creators and no store, to
 * fix what may carry over from one booking attempt to the next. Results merge field by field,
 * clearing drops everything but the error, and a new id replaces the stored pair as a whole.
 */
import { clearBookingId, setBookingError, setBookingIdResult, updateBooking } from '../actions/booking';
import { BookingStatus } from '../constants';
import { type BookingState, booking } from './booking';
import { bookingIdResponse } from './bookingIdResponse';

/**
 * The undefined start makes the reducer fall back to its own initial state, so every call begins a
 * new booking.
 */
const after = (...actions: Parameters<typeof booking>[1][]) =>
  actions.reduce<BookingState | undefined>(booking, undefined)!;

test('a result is laid over the last one, and says whether it is an error', () => {
  const failed = after(
    updateBooking({ referenceCode: 'R1' }),
    setBookingError({ status: BookingStatus.STATUS_FAILED, errorReason: 'ERROR' }),
  );
  expect(failed).toMatchObject({
    result: { status: 'FAILED', errorReason: 'ERROR', referenceCode: 'R1' },
    bookingError: true,
  });
  // This update carries only a status, so `errorReason` survives the merge while `bookingError` is
  // worked out again from the action type.
  expect(booking(failed, updateBooking({ status: BookingStatus.STATUS_PENDING }))).toMatchObject({
    result: { status: 'PENDING', errorReason: 'ERROR' },
    bookingError: false,
  });
});

test('the next booking starts afresh but keeps the error that the payment form explains', () => {
  const { result } = after(
    updateBooking({ status: BookingStatus.STATUS_CONFIRMED, referenceCode: 'R1', bookingId: 'B1' }),
    setBookingError({ error: 'PAYMENT_FAILURE', errorReason: 'CVV' }),
    clearBookingId(),
  );
  // toEqual rather than toMatchObject: a left-over 'R1' or 'B1' has to fail here.
  expect(result).toEqual({ status: 'PENDING', error: 'PAYMENT_FAILURE', errorReason: 'CVV' });
});

test('a new booking id never goes with the authorisation of the last one', () => {
  const first = bookingIdResponse(undefined, setBookingIdResult({ id: '1', authorization: 'secret' }));
  expect(bookingIdResponse(first, setBookingIdResult({ id: '2' })).data).toEqual({
    id: '2',
    authorization: '',
  });
});
