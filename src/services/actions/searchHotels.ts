import { partition } from 'es-toolkit/array/partition';
import { delay } from 'es-toolkit/promise/delay';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { describeFailure } from '@/platform/describeFailure';
import { setGatewayServedBy } from '@/store/actions/common';
import { clearCovidFilter, setCovidFilter } from '@/store/actions/filters';
import { clearPoiFilter, setPoiFilter } from '@/store/actions/poi';
import { setCorrelationId } from '@/store/actions/search';
import { isUnderWay, type SearchResultsResponse } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { isPoiFilterEnabled } from '@/store/slices/config';
import type { AppThunk } from '@/store/types';
import type { HotelsClient } from '../createHotelsClient';
import type { SearchRequest } from '../endpoints/search';
import { gatewayServedByStorage } from '../gatewayServedByStorage';
import { getPoiFilterState } from '../poiFilterState';
import type { RequestCanceller } from '../RequestCanceller';

// What the searches of the results and of the map have in common.

/** The back end calls the first page complete before it has heard every partner. */
export const isFastSearch = ({ config }: RootState) =>
  ['B', 'C'].includes(config.hotelsSearchPerformanceImprovement ?? '');

/** Milliseconds that a search waits for a slow device storage: any gateway can answer it. */
const PATIENCE = 1000;

const chooseGateway = async ({ gatewayServedBy }: RootState) => {
  if (gatewayServedBy.host) return gatewayServedBy;
  const stored = await Promise.race([gatewayServedByStorage.read(), delay(PATIENCE)]);
  return stored ?? gatewayServedBy;
};

/**
 * A filter that comes without its values, or with a null among them, would bring down whatever reads it. One with a
 * null is left out, and reported.
 */
const withWholeFilters = (reply: SearchResultsResponse): SearchResultsResponse => {
  if (!Array.isArray(reply.filters)) return reply;
  const filters = reply.filters.map(filter => ({ ...filter, values: filter.values ?? [] }));
  const [whole, broken] = partition(filters, ({ values }) => values.every(Boolean));
  for (const { type, values } of broken)
    logBackgroundEvent(`Filter_Debug_${type}_${JSON.stringify(values)}`, {});
  return { ...reply, filters: whole };
};

/** With the whole search its first page has ended, too. Until then it is as far as the search, if the reply says no more. */
const withFirstPageStatus = (reply: SearchResultsResponse): SearchResultsResponse => {
  if (!reply.searchStatus) return reply;
  const { status, firstPageStatus } = reply.searchStatus;
  return {
    ...reply,
    searchStatus: {
      ...reply.searchStatus,
      firstPageStatus: isUnderWay(status) ? firstPageStatus || status : 'COMPLETED',
    },
  };
};

type FoundHotels = Awaited<ReturnType<HotelsClient['getSearchResults']>>;

interface HotelSearch {
  /** `pageKey` is written into this very record: every poll sends it again as it is. */
  request: SearchRequest;
  pageKey: string;
  canceller: RequestCanceller;
  correlationId: string;
  /** The gateway of a first page is remembered on the device, for the next journey. */
  isFirstPage: boolean;
}

/** Asks for hotels, and stores nothing. */
export const askForHotels =
  ({
    request,
    pageKey,
    canceller,
    correlationId,
    isFirstPage,
  }: HotelSearch): AppThunk<Promise<FoundHotels>> =>
  async (_dispatch, getState, { hotelsClient }) => {
    const state = getState();
    // Before the device is asked: a token made after `cancel()` would no longer stop the request.
    const cancelToken = canceller.createCancelToken();
    const gatewayServedBy = isFirstPage ? await chooseGateway(state) : state.gatewayServedBy;
    request.pageKey = pageKey;
    return hotelsClient.getSearchResults(
      request,
      cancelToken,
      gatewayServedBy,
      true,
      isPoiFilterEnabled(state),
      isFastSearch(state),
      correlationId,
    );
  };

/** The statuses of a gateway that is out of order. Any other failure may come from one that is well. */
const OUTAGES = [502, 503, 504];

/** Asked for by name, a gateway out of order would fail every search until its name has grown old. */
const leaveBrokenGateway =
  (failure: unknown): AppThunk =>
  dispatch => {
    if (!OUTAGES.includes(describeFailure(failure).status ?? 0)) return;
    dispatch(setGatewayServedBy(null));
    gatewayServedByStorage.write(undefined);
  };

/** One request for hotels. The journey stays with the gateway that answers, even when nobody waits any more. */
export const searchHotels =
  (search: HotelSearch): AppThunk<Promise<SearchResultsResponse>> =>
  async dispatch => {
    const { data, headers } = await dispatch(askForHotels(search)).catch(failure => {
      dispatch(leaveBrokenGateway(failure));
      throw failure;
    });
    const host = headers['x-gateway-servedby'];
    dispatch(setCorrelationId(data.correlationId));
    dispatch(setGatewayServedBy(host));
    if (search.isFirstPage) gatewayServedByStorage.write(host);
    return withFirstPageStatus(withWholeFilters(data));
  };

/** Some filters are offered for one place only. Their ids are compared as held: 7 and "7" are two places. */
export const forgetFiltersOfOtherPlaces =
  (entityId: string | null | undefined): AppThunk =>
  (dispatch, getState) => {
    const { covidFilter, poiFilter } = getState();
    const place = entityId || null;
    if (covidFilter.entityId && covidFilter.entityId !== place) dispatch(clearCovidFilter());
    if (poiFilter.allOptions.length > 0 && poiFilter.entity?.id !== place) dispatch(clearPoiFilter());
  };

/** Keeps what is offered already: the traveller may have chosen from it. */
export const offerCovidFilter =
  ({ covidFilter, entity }: SearchResultsResponse): AppThunk =>
  (dispatch, getState) => {
    if (!covidFilter?.filterOptions?.length || getState().covidFilter.filterOptions.length > 0) return;
    dispatch(setCovidFilter({ ...covidFilter, entityId: entity?.entity_id ?? null }));
  };

export const offerPoiFilter =
  (reply: SearchResultsResponse): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { poiFilter } = reply;
    if (!poiFilter || !isPoiFilterEnabled(state) || state.poiFilter.allOptions.length > 0) return;
    dispatch(setPoiFilter(getPoiFilterState(state.currentLocation, { ...reply, poiFilter })));
  };
