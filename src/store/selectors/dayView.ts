import { MIN_RECOMMENDED_HOTELS, PRICE_BUCKETS } from '../constants';
import { createSelector } from '../createSelector';
import type { AppliedFilter } from '../model/filters';
import type { GeneralHotels, GeneralHotelsGroup, GuestHotels } from '../model/recommendations';
import type { SearchEntity, SearchResultHotel } from '../model/search';
import type { RootState } from '../rootReducer';
import { nightsOr } from './stayDates';

const FIRST_PAGE_HOTELS = 10;

// Shared, so that "nothing there" is the same value at every call and no reader redraws for it.
const NO_FILTERS: Record<string, AppliedFilter> = {};
const NO_HOTELS: SearchResultHotel[] = [];
const NO_ENTITY: SearchEntity = {};
const NO_GENERAL_HOTELS: GeneralHotels = {};
const NO_GUEST_HOTELS: GuestHotels = {};
const NO_TYPES: string[] = [];
const NO_GROUPS: Record<string, GeneralHotelsGroup> = {};

const getFilters = (state: RootState) => state.filters ?? NO_FILTERS;

const isActive = ([type, filter]: [string, AppliedFilter]) =>
  type === PRICE_BUCKETS ? Boolean(filter.price_min || filter.price_max) : Boolean(filter.ids?.length);

/** What every search sends as its filters, those without a choice included. */
export const queryFilters = createSelector([getFilters], filters => Object.values(filters));

export const hasActiveFilters = (state: RootState) => Object.entries(getFilters(state)).some(isActive);

export const getActiveFilterKeys = createSelector([getFilters], filters =>
  Object.entries(filters)
    .filter(isActive)
    .map(([type]) => type),
);

/** Where the traveller came from. */
export const getHotelDiscountFromPage = (state: RootState) => state.searchParameters.trafficSource ?? null;

export const getMedianMinPrice = (state: RootState) => state.searchResults.results?.medianMinPrice ?? null;

/** The searched city and its country; null when something else was searched. */
export const getCityLocation = (state: RootState) => {
  const { entity, location } = state.searchResults.results ?? {};
  const nation = location?.find(({ entity_type }) => entity_type === 'Nation');
  if (entity?.entity_type !== 'City' || !nation) return null;
  return {
    cityId: entity.entity_id,
    cityName: entity.name,
    nationName: nation.name,
    nationId: nation.entity_id,
  };
};

/** Nights of the search; the details page counts its own. */
export const getNights = createSelector(
  [
    (state: RootState) => state.searchParameters.checkin,
    (state: RootState) => state.searchParameters.checkout,
  ],
  nightsOr(1),
);

export const isDayviewPageLoading = (state: RootState) => {
  const { entityId, placeId, latitude, longitude } = state.searchParameters;
  const hasDestination = Boolean(entityId || placeId || (latitude != null && longitude != null));
  return hasDestination && state.searchResults.results?.searchStatus?.status !== 'COMPLETED';
};

export const getRecommendGeneralHotels = (state: RootState) =>
  state.recommendGeneralHotels.generalHotels ?? NO_GENERAL_HOTELS;

export const getRecommendGuestHotels = (state: RootState) =>
  state.recommendGuestHotels.guestHotels ?? NO_GUEST_HOTELS;

/** The first group, in the order of preference, with enough hotels to show; null when there is none. */
export const getDisplayGeneralHotels = createSelector(
  [
    (state: RootState) => getRecommendGeneralHotels(state).displayGeneralTypeSort ?? NO_TYPES,
    (state: RootState) => getRecommendGeneralHotels(state).generalHotelsList ?? NO_GROUPS,
  ],
  (types, groups) => {
    const type = types.find(type => (groups[type]?.hotels?.length ?? 0) >= MIN_RECOMMENDED_HOTELS);
    return type === undefined ? null : { ...groups[type] };
  },
);

export const getFirstPageHotels = createSelector(
  [(state: RootState) => state.searchResults.results?.hotels ?? NO_HOTELS],
  hotels => hotels.slice(0, FIRST_PAGE_HOTELS),
);

/** The place searched. Screens that open a hotel's details hand it over without the results around it. */
export const getSearchEntity = (state: RootState): SearchEntity =>
  state.searchResults.results?.entity ?? state.searchResults.entity ?? NO_ENTITY;
