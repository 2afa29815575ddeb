/*
 * Builds the actions of a hotel search: the ids that go with it, its result pages, its progress
 * and error, and the filters on offer. Finished, end reached and stale are three separate
 * booleans, since a page that has finished loading need not be the last one.
 */
import {
  CORRELATION_ID_SET,
  SEARCH_FINISHED_SET,
  SEARCH_RESULTS_APPEND,
  SEARCH_RESULTS_CLEAR,
  SEARCH_RESULTS_END_REACHED_SET,
  SEARCH_RESULTS_ERROR_CLEAR,
  SEARCH_RESULTS_ERROR_SET,
  SEARCH_RESULTS_FILTERS_SET,
  SEARCH_RESULTS_FILTERS_UPDATE,
  SEARCH_RESULTS_SET,
  SEARCH_RESULTS_STALE_SET,
  SEARCH_START_FINISH_CYCLE_ID_SET,
} from '../actionTypes';
import type { FilterFacet } from '../model/filters';
import type { SearchResultsResponse } from '../model/search';

export const setSearchStartFinishCycleId = (searchStartFinishCycleId: string) => ({
  type: SEARCH_START_FINISH_CYCLE_ID_SET,
  searchStartFinishCycleId,
});
/**
 * Undefined is a valid value, but the argument can't be left out: a caller without an id has to
 * pass undefined explicitly.
 */
export const setCorrelationId = (correlationId: string | undefined) => ({
  type: CORRELATION_ID_SET,
  correlationId,
});

export const setSearchResults = (results: SearchResultsResponse) => ({ type: SEARCH_RESULTS_SET, results });
/** Adds a further page to the hotels held. */
export const appendSearchResults = (newResults: SearchResultsResponse) => ({
  type: SEARCH_RESULTS_APPEND,
  newResults,
});
export const clearSearchResults = () => ({ type: SEARCH_RESULTS_CLEAR });
export const setSearchFinished = (searchFinished: boolean) => ({ type: SEARCH_FINISHED_SET, searchFinished });
export const setSearchResultsEndReached = (searchResultsEndReached: boolean) => ({
  type: SEARCH_RESULTS_END_REACHED_SET,
  searchResultsEndReached,
});
/**
 * Works both ways: true marks the results as stale and false lifts the mark.
 */
export const setSearchResultsStale = (searchResultsStale: boolean) => ({
  type: SEARCH_RESULTS_STALE_SET,
  searchResultsStale,
});
export const setSearchResultsError = (errorMessage: string) => ({
  type: SEARCH_RESULTS_ERROR_SET,
  errorMessage,
});
export const clearSearchResultsError = () => ({ type: SEARCH_RESULTS_ERROR_CLEAR });

/**
 * Takes the same FilterFacet list as updateSearchResultsFilter, so only the choice of creator
 * decides between setting the filters and merely refreshing their counts.
 */
export const setSearchResultsFilters = (filters: FilterFacet[]) => ({
  type: SEARCH_RESULTS_FILTERS_SET,
  filters,
});
/** Keeps the filters on offer and only refreshes their counts. */
export const updateSearchResultsFilter = (filters: FilterFacet[]) => ({
  type: SEARCH_RESULTS_FILTERS_UPDATE,
  filters,
});
