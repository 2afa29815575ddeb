/*
 * Builds the calls about hotels, from their content and prices to the check of a single rate,
 * similar hotels, places nearby and taxis. Each method sorts its request into address, query, body
 * and headers, and returns what `send` yields without touching it. Where a null in the reply has a
 * meaning of its own, `keepNullsIn` names the field concerned. No call leaves anything behind for
 * another, and `config.tVersion` is read anew whenever a call that sends it is made.
 */
import type { HotelContent } from '@/store/model/hotel';
import type { NearbyPlaces } from '@/store/model/poi';
import type { PrecheckPrices, Prices } from '@/store/model/prices';
import type { SimilarHotel } from '@/store/model/recommendations';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { MultiHotelsReply } from '@/store/slices/multiHotels';
import type { TaxiHelperResults } from '@/store/slices/taxiHelper';
import type { CancelToken } from '../http';
import { always, encoded, path, whenPresent } from './address';
import type { Backend } from './backend';
import type { Culture } from './culture';

/**
 * The coordinates matter only as a pair: `getDetailHotel` leaves out both when one is missing.
 */
export interface HotelRequest extends Culture {
  hotelId?: string;
  entityId?: string;
  latitude?: number | string;
  longitude?: number | string;
}

/** Values from a link stay texts. */
interface HotelStay {
  hotelId?: string;
  adults?: number | string;
  rooms?: number | string;
  /** Ages joined by commas. */
  childrenAges?: string;
}

/**
 * Narrows the optional `hotelId` of the stay to a required one, since the address is built from
 * it.
 */
export interface MultiHotelsRequest extends Culture, HotelStay {
  /** Several ids joined by commas. */
  hotelId: string;
  /**
   * The dates are called `checkin` and `checkout` here, but `checkinDate` and `checkoutDate` in
   * the requests for prices and prechecks. All of them are sent under the short names.
   */
  checkin?: string;
  checkout?: string;
  entityId?: string;
  filters?: string;
}

export interface PricesRequest extends Culture, HotelStay {
  /** "YYYY-MM-DD" */
  checkinDate?: string;
  checkoutDate?: string;
  entityId?: string;
  /** The applied filters as percent-encoded JSON. */
  filters?: string;
  /**
   * Becomes the `source` given to `buildHeaders`; it isn't part of the query.
   */
  trafficSource?: string;
}

export interface PrecheckRequest extends Culture, HotelStay {
  partnerId?: string;
  roomId?: string;
  rateId?: string;
  checkinDate?: string;
  checkoutDate?: string;
  /** Where the check takes place: "checkout". */
  funnelStage: string;
  /**
   * Left out, it counts as false, and `getPrecheck` sends it either way.
   */
  priceConsistencyCheck?: boolean;
  closedUserGroups?: (string | number)[];
  /** The rate's own value, handed back. */
  bookingData?: string;
  trafficSource?: string;
}

/**
 * Because of the open index signature the compiler accepts any further field, so a misspelt one
 * isn't reported but sent.
 */
interface SimilarHotelsRequest extends Culture {
  hotelId?: string;
  /** What else the record holds is sent as it stands, in its order. */
  [parameter: string]: unknown;
}

/**
 * The whole request becomes the body, so a field added here is sent without any change to
 * `getNearbyMapInfo`.
 */
export interface NearbyMapRequest extends Culture {
  /** Latitude, ", " and longitude. */
  coordinate: string;
  cityId?: string;
  /** Metres. */
  minDistance: number;
  maxDistance: number;
  poiNumber: number;
  /** The chosen or searched point of interest, or "". */
  entityId: string;
}

export interface TaxiHelperRequest extends Culture {
  hotelId: string;
}

export const hotelEndpoints = ({ config, send, buildHeaders, screenDensity, partnerRanking }: Backend) => ({
  // The coordinates are sent together or not at all: with a latitude but no longitude, the query
  // has neither. The screen density's headers are spread last, so they win over equal names from
  // `buildHeaders`.
  getDetailHotel: async (
    request: HotelRequest,
    poiFilterEnabled: boolean,
    travellerId: string,
    travellerContext: string,
  ) => {
    const { latitude, longitude } = request;
    return send<HotelContent>({
      culture: request,
      // Of a bed, where null leaves its price open and an absent value hints at it.
      keepNullsIn: 'is_free',
      endpoint: path`/detailHotels/${request.hotelId}`,
      query: [
        ...always({ entityId: request.entityId, poiFilterEnabled }),
        ...(latitude && longitude ? always({ latitude, longitude }) : []),
        ...whenPresent({ tVersion: config.tVersion }),
      ],
      headers: { ...buildHeaders({ travellerId, travellerContext }), ...screenDensity() },
    });
  },

  // The joined ids stand in the address where a single id would: "12,34" asks for two hotels in
  // one call. The children's ages go through `whenPresent` here, whereas `getPrices` passes them
  // to `always`. The cancel token is handed on to `send`, and it is the caller who keeps hold of
  // it.
  getMultiHotels: async (
    request: MultiHotelsRequest,
    travellerId: string,
    travellerContext: string,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
    cancelToken?: CancelToken,
  ) =>
    send<MultiHotelsReply>({
      culture: request,
      endpoint: path`/multiHotels/${request.hotelId}`,
      query: [
        ...always({
          checkin: request.checkin,
          checkout: request.checkout,
          adults: request.adults,
          rooms: request.rooms,
          entityId: request.entityId,
          filters: request.filters,
        }),
        ...whenPresent({ childrenAges: request.childrenAges, tVersion: config.tVersion }),
      ],
      headers: {
        ...buildHeaders({ travellerId, travellerContext, gatewayServedBy, searchId }),
        ...screenDensity(),
      },
      cancelToken,
    }),

  // The optional arguments are told apart by position alone, and the cancel token stands before
  // `gatewayServedBy`, the other way round than in `getMultiHotels`. `searchId` and
  // `cheapestRateId` are neighbours and both texts, so the compiler won't notice them swapped. The
  // first goes to the headers, the second into the query. `couponEnabled` falls back to false, so
  // the query has a definite value for it. The partner ranking's parameters come last.
  getPrices: async (
    request: PricesRequest,
    travellerId: string,
    travellerContext: string,
    searchId?: string,
    cheapestRateId?: string,
    cancelToken?: CancelToken,
    gatewayServedBy?: GatewayServedBy,
    ignoreCache?: boolean,
    couponEnabled = false,
    correlationId?: string,
  ) =>
    send<Prices>({
      culture: request,
      // There it says that no partner has an offer.
      keepNullsIn: 'metaInfo',
      endpoint: path`/prices/${request.hotelId}`,
      query: [
        ...always({
          checkin: request.checkinDate,
          checkout: request.checkoutDate,
          adults: request.adults,
          rooms: request.rooms,
          entityId: request.entityId,
          childrenAges: request.childrenAges,
          couponEnabled,
        }),
        ...whenPresent({ ignoreCache, cheapestRateId, filters: request.filters, tVersion: config.tVersion }),
        ...partnerRanking(),
      ],
      headers: buildHeaders({
        travellerId,
        travellerContext,
        gatewayServedBy,
        searchId,
        source: request.trafficSource,
        correlationId,
      }),
      cancelToken,
    }),

  // Partner, hotel, room and rate make up the address in this order. The request's type leaves all
  // four optional, so the compiler doesn't remind a caller who lacks one. Closed user groups [3,
  // 7] are sent as `cugOverride` "3,7". `Boolean` turns a missing `priceConsistencyCheck` into
  // false, so that `always` gets a plain true or false.
  getPrecheck: async (
    request: PrecheckRequest,
    travellerId: string,
    travellerContext: string,
    searchId?: string,
    cancelToken?: CancelToken,
    gatewayServedBy?: GatewayServedBy,
    loggedIn?: boolean,
  ) =>
    send<PrecheckPrices>({
      culture: request,
      // One without a description is a policy all the same. Without any the check has failed.
      keepNullsIn: 'cancellationPolicy',
      endpoint: path`/precheck/${request.partnerId}/${request.hotelId}/${request.roomId}/${request.rateId}`,
      query: [
        ...always({
          checkin: request.checkinDate,
          checkout: request.checkoutDate,
          adults: request.adults,
          rooms: request.rooms,
          funnelStage: request.funnelStage,
          priceConsistencyCheck: Boolean(request.priceConsistencyCheck),
        }),
        ...whenPresent({
          childrenAges: request.childrenAges,
          cugOverride: request.closedUserGroups?.join(),
          bookingData: request.bookingData,
        }),
      ],
      headers: buildHeaders({
        travellerId,
        travellerContext,
        gatewayServedBy,
        searchId,
        loggedIn,
        source: request.trafficSource,
      }),
      cancelToken,
    }),

  // Culture and hotel id are taken out first, as they have their own places; the rest becomes the
  // query. From a record with hotelId "5" and adults 2, the address gets "5" and `encoded` gets `{
  // adults: 2 }`. The reply is either a list or an object with a status, so a caller has to tell
  // them apart, by `Array.isArray` for instance, before going through it.
  getSimilarHotels: async (
    { market, locale, currency, hotelId, ...parameters }: SimilarHotelsRequest,
    travellerId: string,
    travellerContext: string,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ) =>
    send<SimilarHotel[] | { status: number }>({
      culture: { market, locale, currency },
      endpoint: path`/similarhotels/${hotelId}`,
      query: [...encoded(parameters), ...whenPresent({ tVersion: config.tVersion })],
      headers: buildHeaders({ travellerId, travellerContext, gatewayServedBy, searchId }),
    }),

  // The request is the body as it stands, market, locale and currency included. An object with
  // more fields than the type names would take those along too.
  getNearbyMapInfo: async (request: NearbyMapRequest, travellerId: string, travellerContext: string) =>
    send<NearbyPlaces>({
      method: 'POST',
      culture: request,
      endpoint: '/nearbyMap',
      body: request,
      headers: buildHeaders({ travellerId, travellerContext }),
    }),

  // The hotel's id is all that this call asks by, beside the culture; no stay or search id goes
  // with it.
  getTaxiHelper: async (request: TaxiHelperRequest, travellerId: string, travellerContext: string) =>
    send<TaxiHelperResults>({
      culture: request,
      endpoint: path`/taxihelper/${request.hotelId}`,
      headers: buildHeaders({ travellerId, travellerContext }),
    }),
});
