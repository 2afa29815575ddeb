import {
  BOOKING_ERROR_SET,
  BOOKING_ID_CLEAR,
  BOOKING_INITIAL_ERROR_SET,
  BOOKING_PREPARING_SET,
  BOOKING_UPDATED_SET,
} from '../actionTypes';
import { BookingStatus } from '../constants';

/** A step that the card's bank asks for before the booking goes on. */
export interface PaymentAuthChallenge {
  /** "3DS_CHALLENGE" is answered by the traveller; other types run unseen. */
  type: string;
  url: string;
  method?: string;
  /** A record, or its JSON text for some partners. */
  body?: Record<string, unknown> | string;
}

/** The outcome of a booking attempt: the last value of every field that the server or a failure gave. */
export interface BookingResult {
  status?: (typeof BookingStatus)[keyof typeof BookingStatus];
  error?: string | null;
  /** A code of the checkout configuration's `paymentErrorReasons`, or a failure's message. */
  errorReason?: string;
  /** The partner's booking reference. */
  referenceCode?: string;
  bookingId?: string;
  authorization?: string;
  /** The gateway host that holds the booking. */
  pollingHost?: string;
  pspReference?: string;
  paymentAuthChallenge?: PaymentAuthChallenge;
}

/** The partner has said that it has the booking. */
export const isBooked = ({ status }: BookingResult) =>
  status === BookingStatus.STATUS_CONFIRMED || status === BookingStatus.STATUS_ACCEPTED;

export interface BookingState {
  result: BookingResult;
  bookingError: boolean;
  /** Message of a failure before the booking was submitted. */
  bookingInitialError: string;
  /** "Book" was pressed, but nothing has been sent yet: the card or the bank's check comes first. */
  isPreparing: boolean;
}

type Action =
  | { type: typeof BOOKING_UPDATED_SET; data: { bookingResult: BookingResult } }
  | { type: typeof BOOKING_ERROR_SET; data: { bookingResult: BookingResult } }
  | { type: typeof BOOKING_INITIAL_ERROR_SET; bookingInitialError: string }
  | { type: typeof BOOKING_PREPARING_SET; isPreparing: boolean }
  | { type: typeof BOOKING_ID_CLEAR };

const initialState: BookingState = {
  result: { status: BookingStatus.STATUS_PENDING, error: null, errorReason: '' },
  bookingError: false,
  bookingInitialError: '',
  isPreparing: false,
};

export const booking = (state: BookingState = initialState, action: Action): BookingState => {
  switch (action.type) {
    case BOOKING_UPDATED_SET:
    case BOOKING_ERROR_SET:
      return {
        ...state,
        result: { ...state.result, ...action.data.bookingResult },
        bookingError: action.type === BOOKING_ERROR_SET,
      };
    case BOOKING_INITIAL_ERROR_SET:
      return { ...state, bookingInitialError: action.bookingInitialError };
    case BOOKING_PREPARING_SET:
      return { ...state, isPreparing: action.isPreparing };
    case BOOKING_ID_CLEAR: {
      // The next booking must not start as the last one ended, say "CONFIRMED". The error stays: the payment
      // form that the traveller comes back to explains it.
      const { error, errorReason } = state.result;
      return {
        ...state,
        result: { status: BookingStatus.STATUS_PENDING, error, errorReason },
        bookingInitialError: '',
        isPreparing: false,
      };
    }
    default:
      return state;
  }
};
