/*
 * Reports the steps of a hotel search as a chain of linked events. logSearch and
 * logSearchResultsPage wait for the host's answer and store its GUID in module variables; the
 * later events read those variables as they are built. Callers must therefore await the search
 * before the page, and the page before its hotels, or an event carries an older id or none. The
 * place, dates, filters and prices are converted by helpers from searchValues and values before
 * they are sent.
 */
import { harmless } from '@/analytics/harmless';
import { HotelsFilterAndSort_PriceDisplay } from '@/analytics/schema/generated/enumerations/clients';
import {
  BusinessDomain,
  LocationAttribute_LocationAttributeEncoding,
} from '@/analytics/schema/generated/enumerations/commons';
import { culture } from '@/platform/culture';
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { FilterFacet } from '@/store/model/filters';
import type { HotelCardCug, SearchParameters, SearchResultHotel } from '@/store/model/search';
import type { FiltersState } from '@/store/slices/filters';
import {
  mapPriceFilter,
  mapSelectedSuggestionToLocationDescriptors,
  mapSortTypeToEventValue,
  mapStarFilter,
} from './searchValues';
import { sendMiniEvent } from './sendMiniEvent';
import { type Numeric, nearestPrice, type Text, toDay, toInteger, toNearest, wholeMoney } from './values';

// Each event names the one before it. The ids outlive screens and stores. When the host refuses an event, the id of
// the last one that it took stays.
let searchGuid: string | undefined;
/**
 * A new search does not clear this id: until the next page is accepted, hotel events name the new
 * search beside the earlier page.
 */
let searchResultsPageGuid: string | undefined;

const { DDB_ID } = LocationAttribute_LocationAttributeEncoding;

/** Taken from the digits as they are written: 51.5074 × 10⁴ is 515073.99999999994. */
const toGeoMeasurement = (degrees: Numeric) => {
  // Number turns null into 0 and other unusable input into NaN, so those and a plain 0 all give no
  // measurement.
  if (!Number(degrees)) return undefined;
  // 51.5074 splits into '51' and '5074', giving 515074 with precision 4. For -0.5 the joined text
  // is '-05', which reads as -5 with precision 1, so the sign survives a whole part of zero.
  // Without a point the fraction is empty and the precision 0.
  const [whole, fraction = ''] = String(degrees).split('.');
  return { amount: Number(`${whole}${fraction}`), precision: fraction.length };
};

/**
 * An empty object counts as no deal, just like null; a single key of whatever value makes it one.
 */
const hasDeal = (cug: HotelCardCug | null | undefined) => Object.keys(cug ?? {}).length > 0;

/**
 * Hotels use the same encoding as the place in logSearch.
 */
const toEntity = (hotelId: Text) => ({ locationAttributeEncoding: DDB_ID, locationId: hotelId });

/** The hotel search, the page of results, the hotel chosen on it and those offered beside it. */
export const TrustedFunnelEvents = harmless({
  logSearch: async (
    search: SearchParameters,
    suggestion: AutoSuggestSuggestion | null | undefined,
    requestId: Text,
  ): Promise<void> => {
    // Without a suggestion the level is undefined and the descriptors are an empty object, while
    // the id and name still come from the search itself.
    const guid = await sendMiniEvent('clients', 'Search', {
      businessDomain: BusinessDomain.HOTEL,
      destination: {
        locationAttribute: {
          locationAttributeEncoding: DDB_ID,
          locationId: search.entityId,
          locationName: search.entityName,
          locationDescriptorLevel: suggestion?.type,
          locationDescriptors: mapSelectedSuggestionToLocationDescriptors(suggestion),
        },
        geo: {
          latitudeInt: toGeoMeasurement(search.latitude),
          longitudeInt: toGeoMeasurement(search.longitude),
        },
      },
      startDate: toDay(search.checkin),
      endDate: toDay(search.checkout),
      hotelSearch: { adults: toInteger(search.adults), rooms: toInteger(search.rooms), requestId },
    });
    // A refused event resolves to undefined, so the fallback keeps the previous id. The assignment
    // follows the await, so whatever is sent in the meantime still names the earlier search.
    searchGuid = guid ?? searchGuid;
  },

  /** The events of the hotels must wait for it, to name this page and not the one before. */
  logSearchResultsPage: async (
    sort: Text,
    filters: FiltersState,
    facets: readonly FilterFacet[] | undefined,
    cug: HotelCardCug | null | undefined,
    requestId: Text,
  ): Promise<void> => {
    // searchGuid is read now, before the host answers, so a search still under way is not the one
    // named.
    const guid = await sendMiniEvent('clients', 'SearchResultsPage', {
      searchGuid,
      businessDomain: BusinessDomain.HOTEL,
      hotelsFilterAndSort: {
        hotelsSortOrder: mapSortTypeToEventValue(sort),
        priceDisplay: HotelsFilterAndSort_PriceDisplay.TOTAL,
        starSelectionList: mapStarFilter(filters),
        price: mapPriceFilter(filters, facets, culture.currencyCode),
        isCugFilterApplied: hasDeal(cug),
        requestId,
      },
    });
    searchResultsPageGuid = guid ?? searchResultsPageGuid;
  },

  /** The index counts from 0. */
  logSearchResultSelected: (
    index: number,
    rawPrice: Numeric,
    hotelId: Text,
    cug: HotelCardCug | null | undefined,
    requestId: Text,
  ) =>
    sendMiniEvent('clients', 'SearchResultSelected', {
      searchResultsPageGuid,
      index,
      page: 0,
      searchGuid,
      hotelsSearchResultSelected: {
        price: nearestPrice(rawPrice, culture.currencyCode),
        entityId: toEntity(hotelId),
        isCugOffer: hasDeal(cug),
        requestId,
      },
    }),

  // A hotel without a rawPrice is reported with the amount 0 rather than with no price.
  logSearchResultsOption: (
    index: number,
    { hotelId, rawPrice, cug }: Pick<SearchResultHotel, 'hotelId' | 'rawPrice' | 'cug'>,
    requestId: Text,
  ) =>
    sendMiniEvent('clients', 'SearchResultsOption', {
      searchResultsPageGuid,
      index,
      page: 0,
      hotelsSearchResultsOption: {
        price: wholeMoney(toNearest(rawPrice ?? 0), culture.currencyCode),
        entityId: toEntity(hotelId),
        isCugOffer: hasDeal(cug),
        requestId,
      },
      searchGuid,
    }),
});
