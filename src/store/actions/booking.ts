import {
  BOOKING_ERROR_SET,
  BOOKING_ID_CLEAR,
  BOOKING_ID_HEADERS_SET,
  BOOKING_ID_RESULT_SET,
  BOOKING_INITIAL_ERROR_SET,
  BOOKING_PREPARING_SET,
  BOOKING_UPDATED_SET,
} from '../actionTypes';
import type { BookingResult } from '../slices/booking';
import type { BookingIdResponseState } from '../slices/bookingIdResponse';

export const updateBooking = (bookingResult: BookingResult) => ({
  type: BOOKING_UPDATED_SET,
  data: { bookingResult },
});

export const setBookingError = (bookingResult: BookingResult) => ({
  type: BOOKING_ERROR_SET,
  data: { bookingResult },
});

/** From the press on "Book" until the booking goes out. */
export const setBookingPreparing = (isPreparing: boolean) => ({ type: BOOKING_PREPARING_SET, isPreparing });

/** A failure before the booking was submitted. */
export const setBookingInitialError = (bookingInitialError: string) => ({
  type: BOOKING_INITIAL_ERROR_SET,
  bookingInitialError,
});

export const setBookingIdResult = (bookingIdResult: Partial<BookingIdResponseState['data']>) => ({
  type: BOOKING_ID_RESULT_SET,
  data: { bookingIdResult },
});

/** Of the reply's headers, only the gateway host is kept. */
export const setBookingIdHeaders = (bookingIdHeaders: Partial<BookingIdResponseState['headers']>) => ({
  type: BOOKING_ID_HEADERS_SET,
  data: { bookingIdHeaders },
});

export const clearBookingId = () => ({ type: BOOKING_ID_CLEAR });
