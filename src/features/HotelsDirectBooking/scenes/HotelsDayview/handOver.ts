import type { HotelDetailsNavigation, HotelsBrowsedNavigation, MapPlusNavigation } from '@/app/payloads';
import type { SearchResultHotel, SearchResults } from '@/store/model/search';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { QueryParameters } from '@/store/slices/queryParameters';
import { locationText } from '../../components/hotelCard/hotelCardRules';
import type { ResultsState } from './resultsScreen';

type Search = Pick<ResultsState, 'searchParameters' | 'filterSortType' | 'sortingVersion'>;

export const detailsQuery = (hotelId: string, search: Search): QueryParameters => {
  const { searchParameters, filterSortType, sortingVersion } = search;
  return {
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
  };
};

/** What the details of a hotel start from: its own journey, with what this one knows already. */
export const hotelDetailsHandOver = (
  hotel: SearchResultHotel,
  state: ResultsState,
  gatewayServedBy: GatewayServedBy,
): HotelDetailsNavigation => ({
  prevState: {
    searchResults: { entity: state.searchResults.entity },
    queryParameters: detailsQuery(hotel.hotelId, state),
    appState: { navigationStartTimestamp: Date.now() },
    searchId: state.searchResults.searchStatus?.searchId,
    dayViewPrice: hotel.rawPrice,
    gatewayServedBy,
    dayViewCheapestOfferPartnerId: hotel.cheapestOfferPartnerId,
    dayViewCheapestOfferRateId: hotel.cheapestOfferRateId,
    openedFromHotelsDayView: true,
    openedFromHotelsBrowsed: false,
    openedFromHotelsDetailForIOS: false,
    filters: state.appliedFilters,
    hasCoupon: state.hasCoupon,
    locationText: locationText(hotel, state.hotelsPoiFilterEnabled),
    recommendGeneralHotels: {
      finishedLoading: false,
      generalHotels: state.recommendGeneralHotels,
      error: false,
      errorMessage: null,
    },
  },
});

export const mapHandOver = (state: ResultsState): MapPlusNavigation => ({
  searchParameters: state.searchParameters,
  filters: state.appliedFilters,
  PriceOption: 'totalprice',
  filtersSortOption: state.filterSortType,
});

/** The city searched, or the one that the searched place lies in. Without places there is nothing to tell. */
const searchedCity = ({ location = [], entity = {} }: SearchResults) =>
  (location.length > 0 && [...location, entity].find(({ entity_type }) => entity_type === 'City')) || {};

export const hotelsBrowsedHandOver = (
  state: ResultsState,
  gatewayServedBy: GatewayServedBy,
): HotelsBrowsedNavigation => {
  const { searchParameters, searchResults } = state;
  const { checkin, checkout, adults, rooms, childrenAges, trafficSource, impressionId } = searchParameters;
  return {
    appliedFilters: state.appliedFilters,
    gatewayServedBy,
    searchParameters: {
      entityId: '',
      checkin,
      checkout,
      adults,
      rooms,
      childrenAges,
      trafficSource,
      impressionId,
      priceRepresentation: 'totalprice',
    },
    searchId: searchResults.searchStatus?.searchId ?? '',
    availableFilters: searchResults.filters ?? [],
    selectedSortType: state.filterSortType,
    searchingCityInfo: searchedCity(searchResults),
  };
};
