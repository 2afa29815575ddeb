/*
 * Builds the hotel search requests from the screen's state, each one spreading the same common
 * request and adding its own fields.
 */
import type { SearchRequest } from '@/services/endpoints/search';
import { hotelSearchRequest } from '../../../components/searchControls/hotelSearchRequest';
import type { ResultsState } from '../resultsScreen';

const commonRequest = (state: ResultsState) => hotelSearchRequest(state.searchParameters, state);

export const firstPageRequest = (state: ResultsState): SearchRequest => ({
  ...commonRequest(state),
  fromPage: state.hotelDiscountFromPage ?? undefined,
});

/**
 * Builds on the first page's request; with 20 hotels already held the offset is 20, without
 * results it is 0.
 */
export const nextPageRequest = (state: ResultsState): SearchRequest => ({
  ...firstPageRequest(state),
  offset: state.searchResults.hotels?.length ?? 0,
});

export const recommendationsRequest = (state: ResultsState, searchId: string) => ({
  ...commonRequest(state),
  searchId,
});
