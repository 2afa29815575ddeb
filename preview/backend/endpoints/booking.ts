/*
 * Takes a booking from its number to its end: a number is handed out, the model is submitted under
 * it, and the client then polls until the status is final. A booking that needs the bank's consent
 * also passes through the 3DS route. The state lives in `../bookings`, keyed by the number.
 */
import type { BookingIdReply } from '@/services/endpoints/booking';
import {
  answerForBank,
  type BookingModel,
  bookingBy,
  createBookingId,
  isLookFailing,
  isSubmissionFailing,
  refusalOf,
  statusOf,
  submitBooking,
} from '../bookings';
import { get, post, put } from '../router';

export const routes = [
  post('/createBookingId', () => {
    const body: BookingIdReply = { id: createBookingId(), authorization: 'booking-authorization' };
    return { body };
  }),

  put('/createBooking/:bookingId', ({ params, body }) => {
    const { model } = body as { model: BookingModel };
    const refusal = refusalOf(model);
    // A refused model never reaches `submitBooking`, so nothing is booked under the number.
    if (refusal) return { status: 422, body: { data: refusal } };
    const delay = submitBooking(params.bookingId!, model);
    // This failure comes after the submission: the client sees a 500, yet the booking exists and
    // can be looked up.
    if (isSubmissionFailing(model)) return { status: 500, body: { error: 'Asked to fall' } };
    return { body: { status: 'PENDING' }, delay };
  }),

  get('/getBooking/:bookingId', ({ params, currency }) => {
    const booking = bookingBy(params.bookingId!);
    if (!booking.isSubmitted) return { status: 404, body: { error: 'Nothing was booked under this number' } };
    const body = statusOf(params.bookingId!, currency);
    return isLookFailing(booking) ? { status: 500, body: { error: 'Asked to stumble' } } : { body };
  }),

  post('/forward3DSBooking/:bookingId', ({ params, currency, body }) => {
    const { model } = body as { model: { body?: Record<string, unknown> } };
    const booking = bookingBy(params.bookingId!);
    if (booking.isAnswered) return { status: 409, body: { error: 'The bank has had its answer' } };
    // Any value "refused" counts; an empty answer passes.
    const isRefused = Object.values(model.body ?? {}).includes('refused');
    const delay = answerForBank(booking, isRefused ? 'refused' : 'passed');
    return { body: statusOf(params.bookingId!, currency), delay };
  }),
];
