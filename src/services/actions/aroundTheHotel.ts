import {
  cleanNearbyMapErrorMessage,
  setNearbyMapErrorMessage,
  setNearbyMapFinishedLoading,
  setNearbyMapResults,
} from '@/store/actions/map';
import {
  clearSimilarHotels,
  clearSimilarHotelsError,
  setSimilarHotels,
  setSimilarHotelsError,
  setSimilarHotelsFinishedLoading,
} from '@/store/actions/recommendations';
import { getSearchId } from '@/store/slices/searchId';
import type { NearbyMapRequest, PricesRequest } from '../endpoints/hotel';
import { load, type NewestRequests } from './load';

const newestSimilarHotels: NewestRequests = new WeakMap();

const SIMILAR_HOTELS_FAILURE = 'SimilarHotels endpoint error';

/** Hotels like the one on show, for the same stay. */
export const fetchSimilarHotels = (query: PricesRequest) =>
  load({
    newest: newestSimilarHotels,
    start: [clearSimilarHotels()],
    ask: (client, state) =>
      client.getSimilarHotels(
        {
          market: query.market,
          locale: query.locale,
          currency: query.currency,
          hotelId: query.hotelId,
          adults: query.adults,
          rooms: query.rooms,
          checkin: query.checkinDate,
          checkout: query.checkoutDate,
          cugSegments: '',
          filters: query.filters,
          // Here every name is written, even without a value.
          ...(query.childrenAges ? { childrenAges: query.childrenAges } : {}),
        },
        getSearchId(state),
        state.gatewayServedBy,
      ),
    // In place of the list there may be a record that tells why there is none.
    loaded: ({ data }) =>
      Array.isArray(data)
        ? [setSimilarHotels(data), clearSimilarHotelsError()]
        : [setSimilarHotelsError(SIMILAR_HOTELS_FAILURE)],
    failed: message => [setSimilarHotelsError(message || SIMILAR_HOTELS_FAILURE)],
    end: [setSimilarHotelsFinishedLoading(true)],
  });

/** Sights and stations around the hotel on show. */
export const fetchNearbyMapInfo = (request: NearbyMapRequest) =>
  load({
    start: [setNearbyMapFinishedLoading(false)],
    recover: state => state.nearbyMap.error && cleanNearbyMapErrorMessage(),
    ask: client => client.getNearbyMapInfo(request),
    loaded: ({ data }) => [setNearbyMapResults(data), cleanNearbyMapErrorMessage()],
    failed: message => [setNearbyMapErrorMessage(message || 'Nearby map endpoint error')],
    end: [setNearbyMapFinishedLoading(true)],
  });
