/*
 * Keeps the results of a map search and tells when the search has ended. A new search is announced
 * by its entity, handled here; replies, failures and the end of the search go through `loading`.
 */
import {
  HOTEL_MAPPLUS_ENTITY_SET,
  HOTEL_MAPPLUS_ERROR_CLEAR,
  HOTEL_MAPPLUS_ERROR_SET,
  HOTEL_MAPPLUS_LODING_FINISHED_SET,
  HOTEL_MAPPLUS_SET,
} from '../actionTypes';
import type { SearchEntity, SearchResults } from '../model/search';
import { type LoadingState, loadingSlice } from '../slice';

/** The results of the map search screen. */
interface HotelMapPlusState extends LoadingState {
  /** Never changes: a search here ends with `searchFinished`. */
  finishedLoading: boolean;
  /**
   * Missing until the first search ends or its flag is set, so treat undefined like false.
   */
  searchFinished?: boolean;
  results: SearchResults;
}

const initialState: HotelMapPlusState = { error: false, finishedLoading: false, results: {} };

const loading = loadingSlice(initialState, {
  data: { type: HOTEL_MAPPLUS_SET, payload: 'results', field: 'results' },
  finished: { type: HOTEL_MAPPLUS_LODING_FINISHED_SET, payload: 'searchFinished', field: 'searchFinished' },
  failed: { type: HOTEL_MAPPLUS_ERROR_SET, also: { searchFinished: true } },
  recovered: { type: HOTEL_MAPPLUS_ERROR_CLEAR },
});

type Action = { type: typeof HOTEL_MAPPLUS_ENTITY_SET; entity: SearchEntity } | Parameters<typeof loading>[1];

/**
 * The entity replaces the results whole: `{ totalHotels: 3 }` becomes `{ entity: { name: 'Porto' }
 * }`. The flags stay, so `searchFinished` must be set to false separately.
 */
export const hotelMapPlus = (state: HotelMapPlusState = initialState, action: Action): HotelMapPlusState =>
  action.type === HOTEL_MAPPLUS_ENTITY_SET
    ? { ...state, results: { entity: action.entity } }
    : loading(state, action);
