import { differenceWith } from 'es-toolkit/array/differenceWith';
import { delay } from 'es-toolkit/promise/delay';
import { HotelIdsDuplicationErrorEvents } from '@/analytics/events/HotelIdsDuplicationErrorEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { describeFailure } from '@/platform/describeFailure';
import { tracePerformance } from '@/platform/host/PerformanceTrace';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { setSearchId } from '@/store/actions/common';
import { hotelMapPlusEntitySet, hotelMapPlusSet, setMapPlusLodingFinished } from '@/store/actions/map';
import {
  appendSearchResults,
  clearSearchResults,
  clearSearchResultsError,
  setSearchFinished,
  setSearchResults,
  setSearchResultsEndReached,
  setSearchResultsError,
  setSearchResultsFilters,
  setSearchResultsStale,
  updateSearchResultsFilter,
} from '@/store/actions/search';
import { PRICE_BUCKETS } from '@/store/constants';
import { isSameValue } from '@/store/filterValues';
import type { AppliedFilter, FilterFacet } from '@/store/model/filters';
import { isUnderWay, type SearchResultsResponse } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { getSearchId } from '@/store/slices/searchId';
import type { AppThunk, JourneyKey } from '@/store/types';
import type { SearchRequest } from '../endpoints/search';
import type { RequestCanceller } from '../RequestCanceller';
import { forgetRecommendedHotels } from './recommendedHotels';
import {
  forgetFiltersOfOtherPlaces,
  isFastSearch,
  offerCovidFilter,
  offerPoiFilter,
  searchHotels,
} from './searchHotels';
import { unlessMapSearches } from './whoFillsTheMap';

/** A failure becomes the error that the screen shows, unless the traveller has moved on. */
const unlessAbandoned =
  (canceller: RequestCanceller, search: AppThunk<Promise<void>>): AppThunk<Promise<void>> =>
  async dispatch => {
    if (canceller.isCanceled || canceller.isClosed) return;
    try {
      await dispatch(search);
    } catch (failure) {
      if (canceller.isCanceled) return;
      const description = describeFailure(failure);
      dispatch(setSearchResultsError(description.message ?? JSON.stringify(description)));
    }
  };

const forgetResults = (): AppThunk => dispatch => {
  dispatch(clearSearchResults());
  dispatch(forgetRecommendedHotels());
  dispatch(setSearchFinished(false));
  dispatch(unlessMapSearches(setMapPlusLodingFinished(false)));
  dispatch(setSearchResultsEndReached(false));
  dispatch(setSearchResultsStale(false));
};

const forgetError = (): AppThunk => (dispatch, getState) => {
  if (getState().searchResults.error) dispatch(clearSearchResultsError());
};

/** A price range has no ids: it narrows the search without a choice among the filters on offer. */
const hasChosenFilters = ({ filters }: SearchRequest) => {
  const applied: AppliedFilter[] = filters ? JSON.parse(decodeURIComponent(filters)) : [];
  return applied.some(({ ids }) => ids.length > 0);
};

const stayOf = ({ checkin, checkout, rooms, adults, childrenAges }: SearchRequest) =>
  [checkin, checkout, rooms, adults, childrenAges].join();

/** Of each store, the stay whose prices are on offer. */
const pricedStays = new WeakMap<JourneyKey, string>();

const isPrices = ({ type }: FilterFacet) => type === PRICE_BUCKETS;

/** Of each store, whether its filters on offer come from an unfinished search. Meals and deals arrive with the offers. */
const unfinishedOffers = new WeakMap<JourneyKey, boolean>();

/** At the end comes what only the reply knows. Prices are no list to add to. */
const withMissing = (held: FilterFacet[], replied: FilterFacet[]): FilterFacet[] => {
  const extended = held.map(filter => {
    if (isPrices(filter)) return filter;
    const { type, values } = filter;
    const known = replied.find(other => other.type === type)?.values ?? [];
    const missing = differenceWith(known, values, (value, other) => isSameValue(type, value.id, other.id));
    return { ...filter, values: [...values, ...missing] };
  });
  return [...extended, ...differenceWith(replied, held, (filter, other) => filter.type === other.type)];
};

/**
 * While filters narrow a search down, the traveller goes on choosing from what was on offer before them. But another
 * stay has other prices.
 */
const keepOffering =
  (replied: FilterFacet[], stay: string): AppThunk =>
  (dispatch, getState) => {
    const held = getState().searchResultsFilters;
    const offered = unfinishedOffers.get(getState) ? withMissing(held, replied) : held;
    const prices = pricedStays.get(getState) !== stay && replied.find(isPrices);
    dispatch(
      setSearchResultsFilters(prices ? offered.map(filter => (isPrices(filter) ? prices : filter)) : offered),
    );
    dispatch(updateSearchResultsFilter(replied));
  };

const offerFilters =
  ({ filters = [], searchStatus }: SearchResultsResponse, request: SearchRequest): AppThunk =>
  (dispatch, getState) => {
    const stay = stayOf(request);
    const isUnfinished = isUnderWay(searchStatus.status);
    if (hasChosenFilters(request)) {
      dispatch(keepOffering(filters, stay));
    } else {
      dispatch(setSearchResultsFilters(filters));
      unfinishedOffers.set(getState, isUnfinished);
    }
    if (!isUnfinished) pricedStays.set(getState, stay);
  };

const showReply =
  (reply: SearchResultsResponse, request: SearchRequest): AppThunk =>
  (dispatch, getState) => {
    const { entity, searchStatus } = reply;
    dispatch(setSearchResults(reply));
    if (entity) dispatch(unlessMapSearches(hotelMapPlusEntitySet(entity)));
    dispatch(offerFilters(reply, request));
    if (getSearchId(getState()) !== searchStatus.searchId) dispatch(setSearchId(searchStatus.searchId));
  };

const finishSearch =
  (reply: SearchResultsResponse): AppThunk =>
  dispatch => {
    dispatch(setSearchFinished(true));
    dispatch(
      unlessMapSearches(
        setMapPlusLodingFinished(true),
        hotelMapPlusSet(reply),
        offerCovidFilter(reply),
        offerPoiFilter(reply),
      ),
    );
  };

/**
 * The first page of a search. While the back end is still searching it is asked again, and each reply replaces the
 * one before. To the back end all passes are one search: they share the request and its correlation id. A screen
 * that is left calls `close()` on the canceller, or the polling would outlive it.
 */
export const getSearchResultsFirstPage = (
  request: SearchRequest,
  searchStartFinishCycleId: string,
  canceller: RequestCanceller,
  correlationId: string,
  isFirstPass = true,
): AppThunk<Promise<void>> =>
  unlessAbandoned(canceller, async (dispatch, getState) => {
    const started = Date.now();
    // With no pause before it: a list that still shows the old results may page them, which cancels this search.
    if (isFirstPass) dispatch(forgetResults());
    dispatch(forgetError());
    dispatch(unlessMapSearches(forgetFiltersOfOtherPlaces(request.entityId)));

    tracePerformance('onFetchStarted');
    const reply = await dispatch(
      searchHotels({
        request,
        pageKey: hotelDayViewPageKey,
        canceller,
        correlationId,
        isFirstPage: true,
      }),
    );
    if (canceller.isCanceled) return;

    if (isFirstPass) {
      logBackgroundEvent('Hotels_DayView_FirstByteLoaded', {
        screen: 'DayView',
        content: 'firstByte',
        loadingTimeInMs: Date.now() - started,
      });
    }
    dispatch(showReply(reply, request));

    const { status, firstPageStatus } = reply.searchStatus;
    if (!isUnderWay(status)) {
      dispatch(finishSearch(reply));
      HotelsActionEvents.logFirstSearchResultLoaded(
        request.currency,
        reply.hotels ?? [],
        searchStartFinishCycleId,
        request.trafficSource,
        request.impressionId,
      );
      return;
    }

    const isFast = isFastSearch(getState());
    await delay(isFast ? 500 : 1000);
    if (canceller.isCanceled) return;
    dispatch(getSearchResultsFirstPage(request, searchStartFinishCycleId, canceller, correlationId, false));
    if (isFast && firstPageStatus === 'COMPLETED') dispatch(setSearchFinished(true));
  });

const countHotels = ({ searchResults }: RootState) => searchResults.results?.hotels?.length ?? 0;

const reportRepeatedHotels = (searchId: string) => {
  logBackgroundEvent('HotelIdsDuplicationError', { searchId });
  HotelIdsDuplicationErrorEvents.logHotelIdsDuplicationError(searchId);
};

/** Nobody asks for a further page again: one that the back end calls unfinished would leave the screen searching. */
const settled = (page: SearchResultsResponse): SearchResultsResponse => ({
  ...page,
  searchStatus: {
    ...page.searchStatus,
    status: 'COMPLETED',
    firstPageStatus: 'COMPLETED',
    completionPercentage: 100,
  },
});

/** Adds a page to the list, or learns from it that the list ends here. */
const showPage =
  (page: SearchResultsResponse, { limit = 0 }: SearchRequest): AppThunk =>
  (dispatch, getState) => {
    const { status, searchId } = page.searchStatus;
    const added = page.hotels?.length ?? 0;
    if (added === 0) {
      dispatch(isUnderWay(status) ? setSearchResultsStale(true) : setSearchResultsEndReached(true));
      return;
    }
    const held = countHotels(getState());
    dispatch(appendSearchResults(settled(page)));
    const fresh = countHotels(getState()) - held;
    if (fresh === added) return;
    reportRepeatedHotels(searchId);
    // A hotel may only have changed its place since the page before. But past its end the back end begins anew: asking
    // on would go round in circles.
    if (fresh === 0 || added < limit) dispatch(setSearchResultsEndReached(true));
  };

/** The next page of hotels. */
export const paginateSearchResults = (
  request: SearchRequest,
  canceller: RequestCanceller,
  correlationId: string,
): AppThunk<Promise<void>> =>
  unlessAbandoned(canceller, async dispatch => {
    dispatch(setSearchFinished(false));
    dispatch(forgetError());

    tracePerformance('onFetchStarted');
    const page = await dispatch(
      searchHotels({
        request,
        pageKey: hotelDayViewPageKey,
        canceller,
        correlationId,
        isFirstPage: false,
      }),
    );
    if (canceller.isCanceled) return;

    dispatch(showPage(page, request));
    dispatch(setSearchFinished(true));
  });
