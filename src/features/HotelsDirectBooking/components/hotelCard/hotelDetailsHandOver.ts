import type { HotelDetailsNavigation } from '@/app/payloads';
import type { SearchParameters, SearchResultHotel } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { getRecommendGeneralHotels, getSearchEntity } from '@/store/selectors/dayView';
import type { QueryParameters } from '@/store/slices/queryParameters';
import { getSearchId } from '@/store/slices/searchId';
import type { HotelCardContainerProps } from './hotelCardProps';
import { locationText } from './hotelCardRules';

/**
 * What a hotel's details are opened with. Cards and recommendations hand over different records on purpose:
 * the back end tells by them where a hotel was chosen.
 */
type HandOver = HotelDetailsNavigation['prevState'];

/** How the results are sorted, which the hotel's details go on to tell the back end. */
export interface ResultsOrder {
  selectedSortType?: string;
  sortingVersion?: string;
}

interface ShownSearch {
  searchParameters: SearchParameters;
  filterSortType?: string;
  sortingVersion?: string;
}

/** What the details of a hotel on the list ask the back end with. */
export const queryOfCard = (
  hotelId: string,
  { searchParameters, filterSortType, sortingVersion }: ShownSearch,
): QueryParameters => ({
  entityId: searchParameters.entityId ?? undefined,
  hotelId,
  checkinDate: searchParameters.checkin,
  checkoutDate: searchParameters.checkout,
  adults: searchParameters.adults,
  rooms: searchParameters.rooms,
  childrenAges: searchParameters.childrenAges,
  trafficSource: searchParameters.trafficSource,
  priceRepresentation: 'totalprice',
  latitude: searchParameters.latitude ?? undefined,
  longitude: searchParameters.longitude ?? undefined,
  sorting: filterSortType,
  sortingVersion,
  searchText: searchParameters.searchText ?? undefined,
  impressionId: searchParameters.impressionId,
});

const queryOfRecommended = (
  hotelId: string,
  { selectedSortType, sortingVersion }: ResultsOrder,
  { searchParameters }: Pick<RootState, 'searchParameters'>,
): QueryParameters => ({
  ...searchParameters,
  hotelId,
  checkinDate: searchParameters.checkin ?? '',
  checkoutDate: searchParameters.checkout ?? '',
  entityId: searchParameters.entityId ?? '',
  entityName: searchParameters.entityName ?? '',
  searchText: searchParameters.entityName ?? '',
  latitude: searchParameters.latitude ?? undefined,
  longitude: searchParameters.longitude ?? undefined,
  priceRepresentation: 'totalprice',
  sorting: selectedSortType,
  sortingVersion,
});

const placeAndStayOf = (query: QueryParameters) => {
  const { entityId, latitude, longitude, checkinDate, checkoutDate, adults, rooms, childrenAges } = query;
  const place = entityId || [latitude, longitude].join();
  return [place, checkinDate, checkoutDate, adults, rooms, childrenAges].join(';');
};

/**
 * Recommendations are for the search of the results. A hotel found elsewhere or for another stay, on the map or among
 * those viewed before, gets none of them: its page asks for its own.
 */
const isOfResults = (query: QueryParameters, state: RootState) =>
  placeAndStayOf(query) === placeAndStayOf(queryOfCard('', state));

/** What the details take over from the results, whichever hotel was chosen. */
const handOverOfResults = (queryParameters: QueryParameters, state: RootState): HandOver => ({
  queryParameters,
  appState: { navigationStartTimestamp: Date.now() },
  gatewayServedBy: state.gatewayServedBy,
  openedFromHotelsDetailForIOS: state.openedFromHotelsDetailForIOS,
  ...(isOfResults(queryParameters, state) && {
    recommendGeneralHotels: {
      finishedLoading: false,
      generalHotels: getRecommendGeneralHotels(state),
      error: false,
      errorMessage: null,
    },
  }),
});

/** What the details ask the back end with, and what they compare their prices with. */
export const handOverOfCard = (card: HotelCardContainerProps, state: RootState): HandOver => ({
  ...handOverOfResults(card.queryParameters, state),
  searchResults: { entity: getSearchEntity(state) },
  searchId: card.isBrowseDayView ? '' : card.searchId,
  dayViewPrice: card.rawPrice,
  gatewayServedBy: card.gatewayServedBy ?? state.gatewayServedBy,
  dayViewCheapestOfferPartnerId: card.cheapestOfferPartnerId,
  dayViewCheapestOfferRateId: card.cheapestOfferRateId,
  openedFromHotelsDayView: card.isDayview ?? true,
  openedFromHotelsBrowsed: card.isBrowseDayView ?? false,
  filters: card.appliedFilters,
  hasCoupon: card.hasCoupon,
  locationText: locationText(card, state.config.hotelsPoiFilterEnabled),
});

export const handOverOfRecommended = (hotelId: string, order: ResultsOrder, state: RootState): HandOver => ({
  ...handOverOfResults(queryOfRecommended(hotelId, order, state), state),
  searchId: getSearchId(state),
  filters: state.filters,
  openedFromHotelsDayView: true,
});

/** From the map, where the traveller may have changed the search. */
export const handOverOfMapHotel = (
  { hotelId, rawPrice = 0 }: SearchResultHotel,
  searchParameters: SearchParameters,
  searchId: string | undefined,
  state: RootState,
): HandOver => {
  const order = { selectedSortType: state.filterSortType, sortingVersion: state.config.sortingVersion };
  const queryParameters = queryOfRecommended(hotelId, order, { searchParameters });
  return {
    ...(isOfResults(queryParameters, state) && { recommendGeneralHotels: state.recommendGeneralHotels }),
    queryParameters,
    appState: { navigationStartTimestamp: Date.now() },
    searchId,
    openedFromHotelsMap: true,
    openedFromHotelsDetailForIOS: state.openedFromHotelsDetailForIOS,
    dayViewCheapestOfferPartnerId: null,
    dayViewPrice: rawPrice,
    filters: state.filters,
  };
};

/** From the map of another hotel's surroundings, for the same stay. */
export const handOverOfNearbyHotel = (hotelId: string, state: RootState): HandOver => ({
  queryParameters: { ...state.queryParameters, hotelId },
  appState: { navigationStartTimestamp: Date.now() },
  searchId: state.searchId,
  gatewayServedBy: state.gatewayServedBy,
  openedFromHotelsDayView: false,
  filters: state.filters,
});
