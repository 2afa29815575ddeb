/*
 * Stores the replies to the price checks of the hotel, its rooms and the chosen rate, next to
 * flags that tell readers when something new has come. A reply is stored and its flag raised in
 * one step; a separate action lowers the flag and leaves the prices in place. Errors run on their
 * own track and touch neither prices nor flags. Price drop and policy change are not worked out
 * here but arrive ready-made in actions of their own.
 */
import {
  CHECK_HOTEL_PRICES_ERROR_CLEAR,
  CHECK_HOTEL_PRICES_ERROR_SET,
  CHECK_HOTEL_PRICES_READY_FLAG_CLEAR,
  CHECK_HOTEL_PRICES_SET,
  CHECK_PRECHECK_PRICES_SET,
  CHECK_RATE_POLICY_CHANGE_FLAG,
  CHECK_RATE_PRICE_DROP_FLAG,
  CHECK_RATE_PRICES_ERROR_CLEAR,
  CHECK_RATE_PRICES_ERROR_SET,
  CHECK_RATE_PRICES_READY_FLAG_CLEAR,
  CHECK_RATE_PRICES_SET,
  CHECK_ROOM_PRICES_ERROR_CLEAR,
  CHECK_ROOM_PRICES_ERROR_SET,
  CHECK_ROOM_PRICES_READY_FLAG_CLEAR,
  CHECK_ROOM_RATES_PRICES_SET,
  CHECK_ROOMS_PRICES_SET,
} from '../actionTypes';
import type { PrecheckPrices, Prices } from '../model/prices';
import type { LoadingState } from '../slice';

/**
 * The checkout's repeated question whether the chosen rate is still available at its price. A reply stays until the
 * next of its kind; its "ready" flag tells whether anybody has looked at it yet.
 */
interface CheckPricesAndAvailabilityState extends LoadingState {
  hotelPrices: Prices;
  roomsRatesPrices: Prices;
  roomsPrices: Prices;
  ratePrices: Prices;
  precheckPrices: PrecheckPrices;
  hotelPricesReady: boolean;
  /**
   * Raised by replies for `roomsRatesPrices` and for `roomsPrices` alike, so it doesn't tell which
   * of the two is new.
   */
  roomPricesReady: boolean;
  /**
   * Raised by a rate reply and by a precheck reply; lowering it marks both as seen.
   */
  ratePricesReady: boolean;
  ratePriceDropFlag: boolean;
  /** "bad", "good" or "neutral". */
  policyChanged: string | null;
}

/**
 * Grouped by what the actions carry, so that TypeScript knows in each case of the reducer whether
 * `prices`, `errorMessage` or nothing is there.
 */
type Action =
  | {
      type:
        | typeof CHECK_HOTEL_PRICES_SET
        | typeof CHECK_ROOM_RATES_PRICES_SET
        | typeof CHECK_ROOMS_PRICES_SET
        | typeof CHECK_RATE_PRICES_SET;
      prices: Prices;
    }
  | { type: typeof CHECK_PRECHECK_PRICES_SET; prices: PrecheckPrices }
  | {
      type:
        | typeof CHECK_HOTEL_PRICES_ERROR_SET
        | typeof CHECK_ROOM_PRICES_ERROR_SET
        | typeof CHECK_RATE_PRICES_ERROR_SET;
      errorMessage: string;
    }
  | {
      type:
        | typeof CHECK_HOTEL_PRICES_ERROR_CLEAR
        | typeof CHECK_ROOM_PRICES_ERROR_CLEAR
        | typeof CHECK_RATE_PRICES_ERROR_CLEAR
        | typeof CHECK_HOTEL_PRICES_READY_FLAG_CLEAR
        | typeof CHECK_ROOM_PRICES_READY_FLAG_CLEAR
        | typeof CHECK_RATE_PRICES_READY_FLAG_CLEAR;
    }
  | { type: typeof CHECK_RATE_PRICE_DROP_FLAG; ratePriceDropFlag: boolean }
  | { type: typeof CHECK_RATE_POLICY_CHANGE_FLAG; policyChange: string | null };

/** Whether the terms of cancelling are new, for better or worse. "neutral" and an empty word say that they aren't. */
export const isPolicyChange = (policyChange: string | null | undefined): boolean =>
  Boolean(policyChange) && policyChange?.toLowerCase() !== 'neutral';

/**
 * No flag is up, so the empty price records don't pass for replies. A `policyChanged` of null
 * counts as no change in `isPolicyChange`, just as "Neutral" does, while "bad" and "good" count as
 * one.
 */
const initialState: CheckPricesAndAvailabilityState = {
  error: false,
  hotelPrices: {},
  roomsRatesPrices: {},
  roomsPrices: {},
  ratePrices: {},
  precheckPrices: {},
  hotelPricesReady: false,
  roomPricesReady: false,
  ratePricesReady: false,
  ratePriceDropFlag: false,
  policyChanged: null,
};

export const checkPricesAndAvailability = (
  state: CheckPricesAndAvailabilityState = initialState,
  action: Action,
): CheckPricesAndAvailabilityState => {
  switch (action.type) {
    // Prices are replaced, not merged: whatever the new reply lacks is gone from the state.
    case CHECK_HOTEL_PRICES_SET:
      return { ...state, hotelPrices: action.prices, hotelPricesReady: true };
    case CHECK_ROOM_RATES_PRICES_SET:
      return { ...state, roomsRatesPrices: action.prices, roomPricesReady: true };
    case CHECK_ROOMS_PRICES_SET:
      return { ...state, roomsPrices: action.prices, roomPricesReady: true };
    case CHECK_RATE_PRICES_SET:
      return { ...state, ratePrices: action.prices, ratePricesReady: true };
    // Shares the ready flag with the rate prices but has its own field, so the last rate reply
    // stays readable beside it.
    case CHECK_PRECHECK_PRICES_SET:
      return { ...state, precheckPrices: action.prices, ratePricesReady: true };

    case CHECK_HOTEL_PRICES_READY_FLAG_CLEAR:
      return { ...state, hotelPricesReady: false };
    case CHECK_ROOM_PRICES_READY_FLAG_CLEAR:
      return { ...state, roomPricesReady: false };
    case CHECK_RATE_PRICES_READY_FLAG_CLEAR:
      return { ...state, ratePricesReady: false };

    // All checks share one error.
    case CHECK_HOTEL_PRICES_ERROR_SET:
    case CHECK_ROOM_PRICES_ERROR_SET:
    case CHECK_RATE_PRICES_ERROR_SET:
      // A later failure overwrites the message of an earlier one, whichever check it came from.
      return { ...state, error: true, errorMessage: action.errorMessage };
    case CHECK_HOTEL_PRICES_ERROR_CLEAR:
    case CHECK_ROOM_PRICES_ERROR_CLEAR:
    case CHECK_RATE_PRICES_ERROR_CLEAR:
      // Clearing after one kind of check also hides the failure of another. The last message
      // stays, so `error` alone decides whether there is something to show.
      return { ...state, error: false };

    case CHECK_RATE_PRICE_DROP_FLAG:
      return { ...state, ratePriceDropFlag: action.ratePriceDropFlag };
    case CHECK_RATE_POLICY_CHANGE_FLAG:
      return { ...state, policyChanged: action.policyChange };
    default:
      return state;
  }
};
