/*
 * Turns requests for finding hotels into back-end calls: the search itself, recommendations,
 * suggestions for a typed text, the current place, holidays, indicative prices and discounts.
 * Every method puts together an endpoint, a query and headers and hands them to the `send` of the
 * backend it was created with; no state is kept between calls. The request itself goes along as
 * `culture`. Search and recommendations first check that stay and place are there, and reject
 * without sending anything otherwise. Queries are lists put together from groups, so a name can
 * occur twice and the order of the groups is the order in the list.
 */
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { HolidayDates, PriceBucket } from '@/store/model/calendar';
import type { LocatedPlace } from '@/store/model/poi';
import type { RecommendationsReply } from '@/store/model/recommendations';
import type { MapRegion, SearchParameters, SearchResultsResponse } from '@/store/model/search';
import { DEFAULT_SORT } from '@/store/slices/filterSortType';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { CancelToken } from '../http';
import type { AuthorizationHeaders } from '../identityManager';
import { always, path, whenPresent } from './address';
import type { Backend } from './backend';
import type { Culture } from './culture';

/** The details page hands these on as texts, as its link brought them. */
type FromLink = 'adults' | 'rooms' | 'latitude' | 'longitude';

/**
 * An interface can't inherit one field with two different types, so the four fields are taken out
 * of SearchParameters before they come back wider: optional, and a number, a text or null. Code
 * that calculates with them has to convert them first, as "2" + 1 gives "21".
 */
export interface SearchRequest
  extends Culture,
    Omit<SearchParameters, FromLink>,
    Partial<Record<FromLink, number | string | null>> {
  /** The applied filters as percent-encoded JSON. */
  filters?: string;
  limit?: number;
  /**
   * A search passes this on as it stands; recommendations turn a missing one into 0.
   */
  offset?: number;
  poiLimit?: number;
  heroImageWidth?: number;
  heroImageHeight?: number;
  /** The page that searches; sent as "fromPage". */
  pageKey?: string;
  /** Where the traveller came from; sent as a second "fromPage". */
  fromPage?: string;
}

/**
 * Inherits more than recommendations use: the coordinates, `pageKey`, `fromPage` and `campaignId`
 * don't get into their query. The place has to come as `entityId`.
 */
export interface RecommendHotelsRequest extends SearchRequest {
  /** General criteria joined by commas; without them the reply is by kind of guest. */
  recommendTypes?: string;
  /**
   * Goes into the query, whereas the other calls here that take a search id hand it to
   * `buildHeaders`.
   */
  searchId?: string;
}

export interface IndicativePricesRequest extends Culture {
  /**
   * Becomes part of the path, not of the query.
   */
  entityId: string;
  /** "YYYY-MM-DD" */
  startDate: string;
  endDate: string;
}

export interface HolidayRequest extends Culture {
  entityId?: string | null;
}

export interface HolidayReply {
  /**
   * Part of the body, and so separate from the HTTP status of the reply.
   */
  status: number;
  message?: string;
  data: HolidayDates;
}

export interface AutoSuggestionRequest extends Culture {
  /**
   * Sent under another name, "textInputValue"; the experiment below is renamed too, to
   * "autosuggestExp".
   */
  searchText: string;
  trafficSource?: string;
  autoSuggestExperiment?: string;
}

/**
 * The field is spelled like the query entry it becomes.
 */
export interface CurrentLocationRequest extends Culture {
  /** Latitude, a comma and longitude. */
  lat_lon: string;
}

export interface DiscountRequest extends Culture {
  campaignId?: string;
  adults?: number;
  rooms?: number;
  entityId?: string | null;
  bookingDate: string;
  trafficSource?: string;
  /**
   * Counts only together with `checkout`: if either is missing or empty, neither is sent.
   */
  checkin?: string;
  checkout?: string;
}

/**
 * Returns the error and leaves the `throw` to the caller, so that TypeScript knows both dates are
 * filled in the lines after it. JSON leaves out undefined fields, so a date that was never set
 * shows in the message by its absence, while an empty or null one is printed.
 */
const missingStay = (request: SearchRequest) =>
  new Error(`Missing checkin or checkout in ${JSON.stringify(request)}`);

/**
 * Hands back a missing region as it is. Without that check null would become the text "null",
 * which no longer looks absent to `whenPresent`.
 */
const asText = (region: MapRegion | null | undefined) => region && JSON.stringify(region);

/**
 * The methods work with these captured values and not with `this`, so they can be taken off the
 * object and passed around.
 */
export const searchEndpoints = ({ config, send, buildHeaders, screenDensity, partnerRanking }: Backend) => ({
  // Being async, it reports a missing stay or place as a rejection and doesn't throw at the
  // caller, who needs just one way of handling failures.
  getSearchResults: async (
    request: SearchRequest,
    travellerId: string,
    travellerContext: string,
    cancelToken: CancelToken | undefined,
    gatewayServedBy: GatewayServedBy | undefined,
    couponEnabled: boolean,
    poiFilterEnabled: boolean,
    fastSearch?: boolean,
    correlationId?: string,
  ) => {
    const { checkin, checkout, entityId, latitude, longitude } = request;
    if (!checkin || !checkout) throw missingStay(request);
    // An id or a complete pair will do: an id without coordinates passes, a latitude alone
    // doesn't. The id also wins in the query below, where coordinates are sent only if there is no
    // id.
    if (!entityId && !(latitude && longitude)) {
      throw new Error('Missing both entityId and latitude/longitude');
    }
    // The two `fromPage` entries need separate groups, because one object can't hold a key twice:
    // merged into one, the page that searches would be lost to the place the traveller came from.
    // In the headers, `screenDensity` is spread last and would win over an equal name from
    // `buildHeaders`.
    return send<SearchResultsResponse>({
      culture: request,
      // A filter with a null among its values is left out, and reported.
      keepNullsIn: 'values',
      endpoint: '/search/',
      query: [
        ...always({
          adults: request.adults,
          rooms: request.rooms,
          heroImageHeight: request.heroImageHeight,
          heroImageWidth: request.heroImageWidth,
          limit: request.limit,
          offset: request.offset,
          sorting: request.sorting,
          filters: request.filters,
          childrenAges: request.childrenAges,
          couponEnabled,
          poiFilterEnabled,
          checkin,
          checkout,
        }),
        ...always(entityId ? { entityId } : { latitude, longitude }),
        ...whenPresent({
          fromPage: request.pageKey,
          mapCenter: asText(request.mapCenter),
          poiLimit: request.poiLimit,
          sortingVersion: request.sortingVersion,
          campaignId: request.campaignId,
        }),
        ...whenPresent({
          fromPage: request.fromPage,
          tVersion: config.tVersion,
          upsortHotels: request.upsortHotels,
          fastSearch,
        }),
        ...partnerRanking(),
      ],
      headers: {
        ...buildHeaders({
          travellerId,
          travellerContext,
          gatewayServedBy,
          source: request.trafficSource,
          correlationId,
        }),
        ...screenDensity(),
      },
      cancelToken,
    });
  },

  // Close to a search, but with its own rules: it needs an `entityId`, takes no cancel token and
  // doesn't ask for nulls to be kept in the reply.
  getRecommendHotels: async (
    request: RecommendHotelsRequest,
    travellerId: string,
    travellerContext: string,
    gatewayServedBy: GatewayServedBy | undefined,
    couponEnabled: boolean,
    poiFilterEnabled: boolean,
  ) => {
    const { checkin, checkout, entityId } = request;
    if (!checkin || !checkout) throw missingStay(request);
    if (!entityId) throw new Error('Missing entityId');
    // A missing offset becomes 0 and a missing or empty sorting becomes DEFAULT_SORT, so the first
    // page can be asked for without naming either.
    return send<RecommendationsReply>({
      culture: request,
      endpoint: '/recommendHotelsV2',
      query: [
        ...always({
          adults: request.adults,
          rooms: request.rooms,
          filters: request.filters,
          childrenAges: request.childrenAges,
          couponEnabled,
          poiFilterEnabled,
          checkin,
          checkout,
          offset: request.offset || 0,
          sorting: request.sorting || DEFAULT_SORT,
        }),
        ...whenPresent({ heroImageHeight: request.heroImageHeight, heroImageWidth: request.heroImageWidth }),
        ...always({ entityId }),
        ...whenPresent({
          mapCenter: asText(request.mapCenter),
          poiLimit: request.poiLimit,
          limit: request.limit,
          recommendTypes: request.recommendTypes,
          sortingVersion: request.sortingVersion,
          searchId: request.searchId,
          tVersion: config.tVersion,
        }),
      ],
      headers: { ...buildHeaders({ travellerId, travellerContext, gatewayServedBy }), ...screenDensity() },
    });
  },

  // `platform` and `pageType` follow the common headers and so replace any of the same name.
  getAutoSuggestion: async (
    request: AutoSuggestionRequest,
    travellerId: string,
    travellerContext: string,
    pageType: string,
  ) =>
    send<AutoSuggestSuggestion[]>({
      culture: request,
      endpoint: '/autoSuggest',
      query: always({
        textInputValue: request.searchText,
        trafficSource: request.trafficSource,
        autosuggestExp: request.autoSuggestExperiment,
      }),
      headers: {
        ...buildHeaders({ travellerId, travellerContext }),
        platform: DeviceFacts.os_name,
        pageType,
      },
    }),

  getCurrentLocation: async (
    request: CurrentLocationRequest,
    travellerId: string,
    travellerContext: string,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ) =>
    send<LocatedPlace>({
      culture: request,
      endpoint: '/currentlocation/',
      query: always({ lat_lon: request.lat_lon }),
      headers: buildHeaders({ travellerId, travellerContext, gatewayServedBy, searchId }),
    }),

  // The entity is optional here, hence `whenPresent`. Nulls are kept for the field "dayrange"
  // alone: a null `message` still counts as absent.
  getHoliday: async (request: HolidayRequest, travellerId: string, travellerContext: string) =>
    send<HolidayReply>({
      culture: request,
      // Its days are holidays, whatever is said of them.
      keepNullsIn: 'dayrange',
      endpoint: '/holidays/',
      query: whenPresent({ entityId: request.entityId }),
      headers: buildHeaders({ travellerId, travellerContext }),
    }),

  // The authorization headers are spread last, so they override the common ones of the same name;
  // the empty default adds nothing.
  getIndiciativePricingForLocation: async (
    request: IndicativePricesRequest,
    travellerId: string,
    travellerContext: string,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
    authorizationHeaders: AuthorizationHeaders = {},
  ) =>
    send<PriceBucket>({
      culture: request,
      endpoint: path`/indicativeprices/${request.entityId}`,
      query: always({ startDate: request.startDate, endDate: request.endDate }),
      headers: {
        ...buildHeaders({ travellerId, travellerContext, gatewayServedBy, searchId }),
        ...authorizationHeaders,
      },
    }),

  // Typed as a plain `object`, the reply promises no fields that a caller could read without
  // checking.
  createDiscount: async (
    request: DiscountRequest,
    travellerId: string,
    travellerContext: string,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ) => {
    // Taken out so that the condition in the query can test the stay as a pair. With a checkin
    // alone it adds an empty list, and the discount is requested without a stay.
    const { checkin, checkout } = request;
    return send<object>({
      culture: request,
      endpoint: '/creatediscount',
      query: [
        ...always({
          campaignId: request.campaignId,
          adults: request.adults,
          rooms: request.rooms,
          entityId: request.entityId,
          bookingDate: request.bookingDate,
        }),
        ...whenPresent({ trafficSource: request.trafficSource }),
        ...(checkin && checkout ? always({ checkin, checkout }) : []),
      ],
      headers: buildHeaders({ travellerId, travellerContext, gatewayServedBy, searchId }),
    });
  },
});
