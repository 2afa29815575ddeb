import type { BookingIdReply } from '@/services/endpoints/booking';
import { type BookingModel, bookingBy, createBookingId, refusalOf, statusOf } from '../bookings';
import { get, post, put } from '../router';

export const routes = [
  post('/createBookingId', () => {
    const body: BookingIdReply = { id: createBookingId(), authorization: 'booking-authorization' };
    return { body };
  }),

  put('/createBooking/:bookingId', ({ params, body }) => {
    const { model } = body as { model: BookingModel };
    const refusal = refusalOf(model);
    if (refusal) return { status: 422, body: { data: refusal } };
    Object.assign(bookingBy(params.bookingId!), {
      model,
      isSubmitted: true,
      checks: 0,
      bankAnswer: undefined,
    });
    return { body: { status: 'PENDING' } };
  }),

  get('/getBooking/:bookingId', ({ params, currency }) =>
    bookingBy(params.bookingId!).isSubmitted
      ? { body: statusOf(params.bookingId!, currency) }
      : { status: 404, body: { error: 'Nothing was booked under this number' } },
  ),

  post('/forward3DSBooking/:bookingId', ({ params, currency, body }) => {
    const { model } = body as { model: { body?: Record<string, unknown> } };
    const isRefused = Object.values(model.body ?? {}).includes('refused');
    bookingBy(params.bookingId!).bankAnswer = isRefused ? 'refused' : 'passed';
    return { body: statusOf(params.bookingId!, currency) };
  }),
];
