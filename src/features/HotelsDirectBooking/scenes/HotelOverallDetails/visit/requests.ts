/*
 * Builds the bodies of three requests from the state of the store: places near the hotel,
 * recommended hotels and the view history. The functions send nothing and change nothing; their
 * callers dispatch the results. They read the query as it is at that moment, so it has to be
 * complete before they are called.
 */
import { culture, requestCulture } from '@/platform/culture';
import type { NearbyMapRequest } from '@/services/endpoints/hotel';
import type { RecommendHotelsRequest } from '@/services/endpoints/search';
import type { SaveViewHistoryRequest } from '@/services/endpoints/viewHistory';
import type { AppliedFilter } from '@/store/model/filters';
import type { Coordinates, RawAddress } from '@/store/model/hotel';
import type { SearchEntity } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { getSearchEntity, queryFilters } from '@/store/selectors/dayView';
import { getSearchId } from '@/store/slices/searchId';
import { pageQuery } from '../../../components/rates/pageQuery';
import { chosenPoint, searchedPoint } from '../components/location/measuredFrom';

/** These endpoints know languages by their short names. */
const shortCulture = { ...requestCulture, locale: culture.locale };

/** The point of interest that distances are measured from: the chosen one, or else the searched one. */
const pointOfInterest = (filters: AppliedFilter[], entity: SearchEntity): string => {
  // The city centre doesn't count as a choice here: with `citycenter` the searched point is used,
  // as if nothing had been chosen.
  const chosen = chosenPoint(filters);
  if (chosen && chosen.id !== 'citycenter') return chosen.id;
  return searchedPoint(entity);
};

/**
 * Needs coordinates and a raw address, which the caller checks beforehand. Latitude 38.7 and
 * longitude -9.1 become the single string `38.7, -9.1`.
 */
export const nearbyRequest = (
  { latitude, longitude }: Coordinates,
  { cityId }: RawAddress,
  state: RootState,
): NearbyMapRequest => ({
  ...requestCulture,
  coordinate: `${latitude}, ${longitude}`,
  cityId,
  minDistance: 2000,
  maxDistance: 5000,
  poiNumber: 20,
  entityId: pointOfInterest(queryFilters(state), getSearchEntity(state)),
});

/**
 * Numbers are converted here because the query may hold them as text. A coordinate that is missing
 * or not numeric becomes undefined instead of NaN.
 */
export const recommendationsRequest = (state: RootState): RecommendHotelsRequest => {
  const query = pageQuery(state);
  return {
    ...shortCulture,
    adults: Number(query.adults),
    rooms: Number(query.rooms),
    sorting: query.sorting,
    filters: query.filters,
    limit: 15,
    poiLimit: 5,
    offset: 0,
    sortingVersion: query.sortingVersion,
    searchId: getSearchId(state),
    entityId: query.entityId,
    checkin: query.checkinDate,
    checkout: query.checkoutDate,
    recommendTypes: 'recommend,booked,popular,highest',
    childrenAges: query.childrenAges,
    longitude: Number(query.longitude) || undefined,
    latitude: Number(query.latitude) || undefined,
  };
};

/**
 * An unknown price is sent as -1: a missing one defaults to 0, which isn't above 0, while 90 stays
 * 90. Without a searched entity the hotel itself is the destination.
 */
export const viewHistoryRequest = (
  { queryParameters, hotelStatic }: RootState,
  price = 0,
): SaveViewHistoryRequest => ({
  ...shortCulture,
  cityId: hotelStatic.hotel.location?.rawAddress?.cityId ?? null,
  destinationId: queryParameters.entityId || queryParameters.hotelId,
  historyPrice: price > 0 ? price : -1,
  hotelId: queryParameters.hotelId,
});
