/*
 * Gathers the settings, results, filters and recommendations of the results screen from the store
 * into one record. `pickStoredResults` takes the whole state and copies a field, puts a default in
 * place of a missing one or asks a selector. The layout's `ResultsState` extends the type of that
 * record, so a field added here appears there too.
 */
import { pick } from 'es-toolkit/object/pick';
import { PRICE_BUCKETS } from '@/store/constants';
import type { SearchResults } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import {
  getHotelDiscountFromPage,
  getNights,
  getRecommendGeneralHotels,
  getRecommendGuestHotels,
  queryFilters,
} from '@/store/selectors/dayView';
import type { ConfigState } from '@/store/slices/config';

/** One by one, because the configuration also holds keys that are nobody's business here. */
const settings = [
  'sortingVersion',
  'indicativePricingInHotelMonthlyCalendarExperiment',
  'hotelsFlightsDayViewCrosslinkEnabled',
  'hotelsPoiFilterEnabled',
  'hotelsRemindUpdateExpirePriceEnable',
  'hotelsSearchPerformanceImprovement',
  'hotelsDayViewFilterMapEntryEnabled',
  'nativeHotelCardEnabled',
  'hotelsDayviewCardStyle',
  'hotelsDayviewInlineCarouselDisplay',
  'hotelAutoSuggestExperiment',
  'savedHotelsDayViewEnabled',
] as const satisfies readonly (keyof ConfigState)[];

/**
 * One object for all calls: a new `{}` each time would look like a change to a shallow comparison,
 * though nothing had come. It is shared and must not be written to.
 */
const nothingYet: SearchResults = {};

/** What the results screen draws and searches with. Flat, so that a shallow comparison finds what changed. */
export const pickStoredResults = (state: RootState) => ({
  ...pick(state.config, [...settings]),

  /** An empty record while a search is starting. */
  searchResults: state.searchResults.results ?? nothingYet,
  searchFinished: state.searchResults.searchFinished ?? false,
  searchResultsHasError: state.searchResults.error ?? false,
  searchResultsErrorMessage: state.searchResults.errorMessage,
  searchResultsEndReached: state.searchResults.searchResultsEndReached ?? false,
  searchResultsStale: state.searchResults.searchResultsStale ?? false,
  searchStartFinishCycleId: state.searchStartFinishCycleId,

  queryFilters: queryFilters(state),
  appliedFilters: state.filters,
  priceType: state.filters[PRICE_BUCKETS]?.nightType,
  selectedFilters: state.selectedFilters,
  filterSortType: state.filterSortType,

  nights: getNights(state),
  hotelDiscountFromPage: getHotelDiscountFromPage(state),
  hasCoupon: state.hasCoupon,
  recommendGuestHotels: getRecommendGuestHotels(state),
  recommendGuestHotelsFinished: state.recommendGuestHotels.finishedLoading,
  recommendGeneralHotels: getRecommendGeneralHotels(state),

  selectedSuggestion: state.autosuggest.selectedSuggestion,
});

/**
 * Follows the function, so the two can't drift apart. `as const` on `settings` keeps its keys
 * literal, which lets `pick` type just those.
 */
export type StoredResults = ReturnType<typeof pickStoredResults>;
