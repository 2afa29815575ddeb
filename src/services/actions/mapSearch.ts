/*
 * Fills the map with hotels, asks ahead for a city and names the place under the map's centre.
 * `getMapPlusResults` is one pass of a polling loop: while the search is under way it waits a
 * second and dispatches itself with the same request, canceller and correlation id. Otherwise the
 * reply goes to the store and the filters are offered from it. The canceller is checked again
 * after each wait, so a cancelled search stops writing its results.
 */
import { delay } from 'es-toolkit/promise/delay';
import { describeFailure } from '@/platform/describeFailure';
import { hotelMapplusKey } from '@/platform/screenKeys';
import { clearCovidFilter } from '@/store/actions/filters';
import {
  clearMapPluslError,
  hotelMapPlusSet,
  setLocationInfo,
  setLocationInfoFinishedLoading,
  setMapPlusError,
  setMapPlusLodingFinished,
} from '@/store/actions/map';
import { setCorrelationId } from '@/store/actions/search';
import { isUnderWay } from '@/store/model/search';
import { getSearchId } from '@/store/slices/searchId';
import type { AppThunk } from '@/store/types';
import type { CurrentLocationRequest, SearchRequest } from '../endpoints/search';
import { RequestCanceller } from '../RequestCanceller';
import { load, type NewestRequests } from './load';
import {
  askForHotels,
  forgetFiltersOfOtherPlaces,
  isFastSearch,
  offerCovidFilter,
  offerPoiFilter,
  searchHotels,
} from './searchHotels';
import { takeMap } from './whoFillsTheMap';

const BETWEEN_POLLS = 1000;

/**
 * The hotels of the map. Until the back end has them all, the store keeps those of the search before: the map shows
 * them meanwhile.
 */
export const getMapPlusResults =
  (request: SearchRequest, canceller: RequestCanceller, correlationId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (canceller.isCanceled) return;
    dispatch(takeMap(canceller));
    if (getState().hotelMapPlus.error) dispatch(clearMapPluslError());
    dispatch(setMapPlusLodingFinished(false));
    try {
      dispatch(forgetFiltersOfOtherPlaces(request.entityId));
      const reply = await dispatch(
        searchHotels({ request, pageKey: hotelMapplusKey, canceller, correlationId, isFirstPage: true }),
      );
      if (canceller.isCanceled) return;

      const { status, firstPageStatus } = reply.searchStatus;
      // In a fast search the first page is enough: `status` PENDING with `firstPageStatus`
      // COMPLETED ends the polling, while any other search goes on.
      if (isUnderWay(isFastSearch(getState()) ? firstPageStatus : status)) {
        await delay(BETWEEN_POLLS);
        // Not awaited, so the promise of the first pass resolves before the search has ended. A
        // failure of the next pass is handled by that pass, and a cancellation during the delay by
        // its first line.
        dispatch(getMapPlusResults(request, canceller, correlationId));
        return;
      }
      dispatch(hotelMapPlusSet(reply));
      dispatch(setMapPlusLodingFinished(true));
      if (reply.entity?.entity_type === 'Hotel') dispatch(clearCovidFilter());
      else dispatch(offerCovidFilter(reply));
      dispatch(offerPoiFilter(reply));
    } catch (failure) {
      if (canceller.isCanceled) return;
      const description = describeFailure(failure);
      // Only a null or undefined message falls back to the whole description as JSON.
      dispatch(setMapPlusError(description.message ?? JSON.stringify(description)));
    }
  };

/** Lets the back end look at a city before the traveller asks for it. Its hotels aren't shown. */
export const fakeRequestForMapplus =
  (request: SearchRequest, correlationId: string): AppThunk<Promise<void>> =>
  async dispatch => {
    try {
      // It isn't handed to the caller, who therefore can't cancel this request.
      const canceller = new RequestCanceller();
      const { data } = await dispatch(
        askForHotels({ request, pageKey: hotelMapplusKey, canceller, correlationId, isFirstPage: true }),
      );
      dispatch(setCorrelationId(data.correlationId));
    } catch (failure) {
      console.warn('fakeRequestForMapplus--error', describeFailure(failure));
    }
  };

/**
 * Kept outside the function so that all look-ups share it; with a map of its own, a look-up
 * couldn't tell that a newer one has begun.
 */
const newestLookUps: NewestRequests = new WeakMap();

/** Names the place under the centre of the map. */
export const getLocationInfo = (request: CurrentLocationRequest) =>
  load({
    newest: newestLookUps,
    start: [setLocationInfoFinishedLoading(false)],
    ask: (client, state) => client.getCurrentLocation(request, getSearchId(state), state.gatewayServedBy),
    loaded: ({ data }) => [setLocationInfo(data)],
    failed: () => [setLocationInfo({})],
    end: [setLocationInfoFinishedLoading(true)],
  });
