/*
 * Keeps the booking id with its authorization, and the gateway host that goes with them. The two
 * arrive by separate actions, each leaving the other part alone, and one clear empties both.
 */
import { BOOKING_ID_CLEAR, BOOKING_ID_HEADERS_SET, BOOKING_ID_RESULT_SET } from '../actionTypes';

/**
 * Serves as header name and as state key, so both sides of the copy below use the same spelling.
 */
const SERVED_BY = 'x-gateway-servedby';

export interface BookingIdResponseState {
  /** The booking id made for this checkout, and what later booking calls prove themselves with. */
  data: { authorization: string; id: string };
  /** The gateway host that knows the booking id. */
  headers: { [SERVED_BY]: string };
}

type Action =
  | {
      type: typeof BOOKING_ID_RESULT_SET;
      data: { bookingIdResult: Partial<BookingIdResponseState['data']> };
    }
  | {
      type: typeof BOOKING_ID_HEADERS_SET;
      data: { bookingIdHeaders: Partial<BookingIdResponseState['headers']> };
    }
  | { type: typeof BOOKING_ID_CLEAR };

const initialState: BookingIdResponseState = {
  data: { authorization: '', id: '' },
  headers: { [SERVED_BY]: '' },
};

export const bookingIdResponse = (
  state: BookingIdResponseState = initialState,
  action: Action,
): BookingIdResponseState => {
  switch (action.type) {
    case BOOKING_ID_RESULT_SET: {
      // The defaults replace a missing field instead of keeping the old one, so an id can't be
      // paired with an earlier authorization.
      const { authorization = '', id = '' } = action.data.bookingIdResult;
      return { ...state, data: { authorization, id } };
    }
    case BOOKING_ID_HEADERS_SET:
      return { ...state, headers: { [SERVED_BY]: action.data.bookingIdHeaders[SERVED_BY] ?? '' } };
    case BOOKING_ID_CLEAR:
      return initialState;
    default:
      return state;
  }
};
