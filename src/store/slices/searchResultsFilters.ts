import { SEARCH_RESULTS_FILTERS_SET, SEARCH_RESULTS_FILTERS_UPDATE } from '../actionTypes';
import { AMENITIES, CANCELLATION, CHAIN, DISTRICT, GUEST_TYPE, MEAL_PLAN, PROPERTY_TYPE } from '../constants';
import type { FilterFacet, FilterFacetValue } from '../model/filters';

/** The filters that the filter screen offers. */
type SearchResultsFiltersState = FilterFacet[];

type Action =
  | { type: typeof SEARCH_RESULTS_FILTERS_SET; filters: FilterFacet[] }
  | { type: typeof SEARCH_RESULTS_FILTERS_UPDATE; filters: FilterFacet[] };

/** Filters that say how many hotels each value has. */
export const COUNTED_TYPES: string[] = [
  MEAL_PLAN,
  GUEST_TYPE,
  CHAIN,
  CANCELLATION,
  AMENITIES,
  PROPERTY_TYPE,
  DISTRICT,
];

const recount = (held: FilterFacetValue[], replied: FilterFacetValue[] = []): FilterFacetValue[] =>
  held.map(value => replied.find(({ id }) => id === value.id) ?? { ...value, count: 0 });

/**
 * While filters are in force a reply lists only what is left. The traveller goes on choosing from the list
 * seen first, in its order, so only its counts follow the reply.
 */
const updateFacets = (held: FilterFacet[], replied: FilterFacet[]): FilterFacet[] =>
  held.map(facet =>
    COUNTED_TYPES.includes(facet.type)
      ? { ...facet, values: recount(facet.values, replied.find(({ type }) => type === facet.type)?.values) }
      : facet,
  );

const initialState: SearchResultsFiltersState = [];

export const searchResultsFilters = (
  state: SearchResultsFiltersState = initialState,
  action: Action,
): SearchResultsFiltersState => {
  switch (action.type) {
    case SEARCH_RESULTS_FILTERS_SET:
      return [...action.filters];
    case SEARCH_RESULTS_FILTERS_UPDATE:
      return updateFacets(state, action.filters);
    default:
      return state;
  }
};
