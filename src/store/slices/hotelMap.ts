/*
 * Keeps hotel search results for a map, which arrive either from the map's own request or straight
 * from a search made elsewhere. The reducer handles the second source itself and passes every
 * other action on to `loading`.
 */
import {
  HOTEL_MAP_FROM_SEARCHRESULTS,
  HOTEL_MAP_SET,
  MAP_ERROR_CLEAR,
  MAP_ERROR_SET,
  MAP_LODING_FINISHED_SET,
} from '../actionTypes';
import type { SearchResults } from '../model/search';
import { type LoadingState, loadingSlice } from '../slice';

/** The results of the older map view. */
interface HotelMapState extends LoadingState {
  finishedLoading: boolean;
  results: SearchResults;
}

const initialState: HotelMapState = { error: false, finishedLoading: false, results: {} };

/**
 * A failure also sets `finishedLoading`, so waiting ends without a separate finished action.
 */
const loading = loadingSlice(initialState, {
  data: { type: HOTEL_MAP_SET, payload: 'results', field: 'results' },
  finished: { type: MAP_LODING_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
  failed: { type: MAP_ERROR_SET, also: { finishedLoading: true } },
  recovered: { type: MAP_ERROR_CLEAR },
});

type Action =
  { type: typeof HOTEL_MAP_FROM_SEARCHRESULTS; results: SearchResults } | Parameters<typeof loading>[1];

/**
 * Results taken over from a search leave the loading and error flags as they were.
 */
export const hotelMap = (state: HotelMapState = initialState, action: Action): HotelMapState =>
  action.type === HOTEL_MAP_FROM_SEARCHRESULTS
    ? { ...state, results: action.results }
    : loading(state, action);
