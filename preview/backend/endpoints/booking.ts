import type { BookingIdReply } from '@/services/endpoints/booking';
import { type BookingModel, bookingBy, createBookingId, statusOf } from '../bookings';
import { get, post, put } from '../router';

export const routes = [
  post('/createBookingId', () => {
    const body: BookingIdReply = { id: createBookingId(), authorization: 'booking-authorization' };
    return { body };
  }),

  put('/createBooking/:bookingId', ({ params, body }) => {
    const { model } = body as { model: BookingModel };
    Object.assign(bookingBy(params.bookingId!), { model, checks: 0, isVerified: false });
    return { body: { status: 'PENDING' } };
  }),

  get('/getBooking/:bookingId', ({ params, currency }) => ({ body: statusOf(params.bookingId!, currency) })),

  post('/forward3DSBooking/:bookingId', ({ params, currency }) => {
    bookingBy(params.bookingId!).isVerified = true;
    return { body: statusOf(params.bookingId!, currency) };
  }),
];
