import { unionBy } from 'es-toolkit/array/unionBy';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import {
  SEARCH_FINISHED_SET,
  SEARCH_RESULTS_APPEND,
  SEARCH_RESULTS_CLEAR,
  SEARCH_RESULTS_END_REACHED_SET,
  SEARCH_RESULTS_ERROR_CLEAR,
  SEARCH_RESULTS_ERROR_SET,
  SEARCH_RESULTS_SET,
  SEARCH_RESULTS_STALE_SET,
} from '../actionTypes';
import { keepUnchanged } from '../keepUnchanged';
import type { SearchEntity, SearchResultHotel, SearchResults, SearchResultsResponse } from '../model/search';
import { emptyPoiFilter } from './poiFilter';

/** All optional: the screens that open a hotel's details hand over only the `entity` of their search. */
interface SearchResultsState {
  searchFinished?: boolean;
  error?: boolean;
  errorMessage?: string;
  results?: SearchResults;
  /** No further page exists. */
  searchResultsEndReached?: boolean;
  /** The back end is still searching, but had nothing more yet. */
  searchResultsStale?: boolean;
  entity?: SearchEntity;
}

type Action =
  | { type: typeof SEARCH_RESULTS_SET; results: SearchResultsResponse }
  | { type: typeof SEARCH_FINISHED_SET; searchFinished: boolean }
  | { type: typeof SEARCH_RESULTS_APPEND; newResults: SearchResultsResponse }
  | { type: typeof SEARCH_RESULTS_END_REACHED_SET; searchResultsEndReached: boolean }
  | { type: typeof SEARCH_RESULTS_STALE_SET; searchResultsStale: boolean }
  | { type: typeof SEARCH_RESULTS_CLEAR }
  | { type: typeof SEARCH_RESULTS_ERROR_SET; errorMessage: string }
  | { type: typeof SEARCH_RESULTS_ERROR_CLEAR };

const initialState: SearchResultsState = {
  searchFinished: false,
  error: false,
  results: {
    searchStatus: {
      status: 'NOT_STARTED',
      completionPercentage: 0,
      firstPageStatus: 'NOT_STARTED',
      searchId: '',
    },
    nightsForPrice: '',
    hotelPivot: null,
    hotels: [],
    sortOptions: [],
    filters: [],
    pricePolicy: null,
    mapBoundary: { n_e_lat: 22.723149, n_e_lng: 114.25042, s_w_lat: 22.489923, s_w_lng: 113.818043 },
    hotelsCoordinates: [],
    hotelsRegion: null,
    entity: {},
    closedUserGroupDeals: [],
    location: [],
    totalHotels: 0,
    totalHotelsFiltered: 0,
    poiFilter: emptyPoiFilter,
    QUICKFILTER_OFFSET: 0,
    QUICKFILTER_MIN_RESULTS: 0,
    POICARD_OFFSET: 0,
    POICARD_MIN_RESULTS: 0,
    pois: [],
    outBoundIndex: null,
    discountAnalysis: {},
    partners: [],
    warningCrisis: { title: '', content: '' },
  },
  searchResultsEndReached: false,
  searchResultsStale: false,
};

const idOf = ({ hotelId }: SearchResultHotel) => hotelId;

/** With two cards for one hotel the list would mix them up, and go on showing the first in every later search. */
const withoutRepeats = (reply: SearchResultsResponse): SearchResultsResponse =>
  reply.hotels ? { ...reply, hotels: uniqBy(reply.hotels, idOf) } : reply;

/** A hotel that comes again keeps its record and place, so that nothing moves under the traveller's finger. */
const appendPage = (held: SearchResults = {}, page: SearchResultsResponse): SearchResults => ({
  ...held,
  searchStatus: page.searchStatus,
  hotels: unionBy(held.hotels ?? [], page.hotels ?? [], idOf),
});

export const searchResults = (
  state: SearchResultsState = initialState,
  action: Action,
): SearchResultsState => {
  switch (action.type) {
    case SEARCH_RESULTS_SET:
      // Every poll brings all hotels again: what is drawn already mustn't look new.
      return { ...state, results: keepUnchanged(state.results, withoutRepeats(action.results)) };
    case SEARCH_RESULTS_APPEND:
      return { ...state, results: appendPage(state.results, action.newResults) };
    case SEARCH_RESULTS_CLEAR:
      return { ...state, results: {} };
    case SEARCH_FINISHED_SET:
      return { ...state, searchFinished: action.searchFinished };
    case SEARCH_RESULTS_END_REACHED_SET:
      return { ...state, searchResultsEndReached: action.searchResultsEndReached };
    case SEARCH_RESULTS_STALE_SET:
      return { ...state, searchResultsStale: action.searchResultsStale };
    case SEARCH_RESULTS_ERROR_SET:
      return { ...state, error: true, errorMessage: action.errorMessage, searchFinished: true };
    case SEARCH_RESULTS_ERROR_CLEAR:
      return { ...state, error: false };
    default:
      return state;
  }
};
