import { keyBy } from 'es-toolkit/array/keyBy';
import { unionBy } from 'es-toolkit/array/unionBy';
import {
  MULTI_HOTELS_CLEAR,
  MULTI_HOTELS_ERROR_CLEAR,
  MULTI_HOTELS_ERROR_SET,
  MULTI_HOTELS_SET,
} from '../actionTypes';
import { createSelector } from '../createSelector';
import { keepUnchanged } from '../keepUnchanged';
import type { SearchResultHotel } from '../model/search';
import type { LoadingState } from '../slice';

/** One reply for several hotels; `Hotel` differs between the reply and the store, which stamps a status. */
export interface MultiHotelsReply<Hotel = SearchResultHotel> {
  hotels: Hotel[];
  nightsForPrice: string;
  meta: {
    /** "PENDING" while the back end is still collecting prices. */
    status: string;
    searchId: string;
    offers: number;
    requestId: string;
  };
}

export interface MultiHotel extends SearchResultHotel {
  /** Status of the reply that brought this record. */
  status: string;
}

export interface MultiHotelsState extends LoadingState {
  result: MultiHotelsReply<MultiHotel>;
  /** Set by a failure only. */
  finishedLoading?: boolean;
}

type Action =
  | { type: typeof MULTI_HOTELS_SET; result: MultiHotelsReply }
  | { type: typeof MULTI_HOTELS_ERROR_SET; errorMessage: string }
  | { type: typeof MULTI_HOTELS_ERROR_CLEAR }
  | { type: typeof MULTI_HOTELS_CLEAR };

export const multiHotelInitialState: MultiHotelsState = {
  error: false,
  result: { hotels: [], nightsForPrice: '', meta: { status: '', searchId: '', offers: 0, requestId: '' } },
};

/** The reply's hotels first, then those gathered before that it lacks; each hotel once. */
const mergeHotels = (gathered: MultiHotel[], { hotels, meta }: MultiHotelsReply): MultiHotel[] => {
  const arrived = hotels.map(hotel => ({ ...hotel, status: meta.status }));
  return gathered.length === 0 ? arrived : unionBy(arrived, gathered, hotel => hotel.hotelId);
};

export const multiHotels = (
  state: MultiHotelsState = multiHotelInitialState,
  action: Action,
): MultiHotelsState => {
  switch (action.type) {
    case MULTI_HOTELS_SET:
      return {
        ...state,
        result: keepUnchanged(state.result, {
          ...action.result,
          hotels: mergeHotels(state.result.hotels, action.result),
        }),
      };
    case MULTI_HOTELS_ERROR_SET:
      return { ...state, error: true, errorMessage: action.errorMessage, finishedLoading: true };
    case MULTI_HOTELS_ERROR_CLEAR:
      return { ...state, error: false, errorMessage: undefined };
    case MULTI_HOTELS_CLEAR:
      return { ...state, result: multiHotelInitialState.result };
    default:
      return state;
  }
};

/** The hotels gathered so far, by their ids. */
export const getMultiHotelsMapping = createSelector(
  [({ multiHotels }: { multiHotels: MultiHotelsState }) => multiHotels.result.hotels],
  (hotels): Partial<Record<string, MultiHotel>> => keyBy(hotels, hotel => hotel.hotelId),
);
