/*
 * Builds what the map and the browsed-hotels screen receive from the results state. Both get the
 * applied filters, the sort order and total prices, but the map takes the search whole, while the
 * other gets a selection of it and the city.
 */
import type { HotelsBrowsedNavigation, MapPlusNavigation } from '@/app/payloads';
import type { SearchResults } from '@/store/model/search';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { ResultsState } from './resultsScreen';

export const mapHandOver = (state: ResultsState): MapPlusNavigation => ({
  searchParameters: state.searchParameters,
  filters: state.appliedFilters,
  PriceOption: 'totalprice',
  filtersSortOption: state.filterSortType,
});

/** The city searched, or the one that the searched place lies in. Without places there is nothing to tell. */
const searchedCity = ({ location = [], entity = {} }: SearchResults) =>
  (location.length > 0 && [...location, entity].find(({ entity_type }) => entity_type === 'City')) || {};

/**
 * The city is looked for in the reply's places first and in the searched entity last, so a listed
 * city wins over the entity.
 */
export const hotelsBrowsedHandOver = (
  state: ResultsState,
  gatewayServedBy: GatewayServedBy,
): HotelsBrowsedNavigation => {
  const { searchParameters, searchResults } = state;
  // Just these fields of the search travel on. The place doesn't: entityId is sent empty, and the
  // city goes separately as searchingCityInfo.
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
