import {
  AMENITIES,
  CANCELLATION,
  CHAIN,
  COVID,
  DISCOUNTS,
  DISTRICT,
  GUEST_TYPE,
  MEAL_PLAN,
  PROPERTY_TYPE,
} from '@/store/constants';
import type { CovidFilter, FilterFacet } from '@/store/model/filters';
import type { FiltersState } from '@/store/slices/filters';

/** The flexibility filter comes apart from the others and stands first. */
export const offeredFilters = (
  filters: FilterFacet[],
  { title, filterOptions }: CovidFilter,
): FilterFacet[] =>
  filterOptions.length > 0 ? [{ type: COVID, title, values: filterOptions }, ...filters] : filters;

/** Filters that are of no use when no hotel is left for any of their values. */
const countedTypes: readonly string[] = [
  PROPERTY_TYPE,
  AMENITIES,
  GUEST_TYPE,
  DISTRICT,
  CANCELLATION,
  CHAIN,
  MEAL_PLAN,
];

export const isWorthShowing = ({ type, values }: FilterFacet, appliedFilters: FiltersState): boolean => {
  if (type === DISCOUNTS) return values.length > 0;
  if (!countedTypes.includes(type)) return true;
  return values.some(({ count = 0 }) => count > 0) || Boolean(appliedFilters[type]?.ids.length);
};
