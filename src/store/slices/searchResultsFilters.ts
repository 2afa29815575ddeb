import { SEARCH_RESULTS_FILTERS_SET, SEARCH_RESULTS_FILTERS_UPDATE } from '../actionTypes';
import { AMENITIES, CANCELLATION, CHAIN, DISTRICT, GUEST_TYPE, MEAL_PLAN, PROPERTY_TYPE } from '../constants';
import { isSameValue } from '../filterValues';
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

/** A chain's longest list of brands stays: once other filters are released, a search for a shorter one would lack some. */
const recount = (type: string, held: FilterFacetValue[], replied: FilterFacetValue[] = []) =>
  held.map((value): FilterFacetValue => {
    const counted =
      replied.find(({ id }) => id === value.id) ?? replied.find(({ id }) => isSameValue(type, id, value.id));
    if (!counted) return { ...value, count: 0 };
    return counted.id.length > value.id.length ? counted : { ...counted, id: value.id };
  });

/**
 * While filters are in force a reply lists only what is left. The traveller goes on choosing from the list
 * seen first, in its order, so only its counts follow the reply.
 */
const updateFacets = (held: FilterFacet[], replied: FilterFacet[]): FilterFacet[] =>
  held.map(facet => {
    const { type, values } = facet;
    if (!COUNTED_TYPES.includes(type)) return facet;
    return { ...facet, values: recount(type, values, replied.find(other => other.type === type)?.values) };
  });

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
