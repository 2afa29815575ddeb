import { unionBy } from 'es-toolkit/array/unionBy';
import { COVID, DISCOUNTS } from '@/store/constants';
import type { AppliedFilter, CovidFilter, FilterFacet } from '@/store/model/filters';
import { COUNTED_TYPES } from '@/store/slices/searchResultsFilters';

/** The flexibility filter comes apart from the others and stands first. */
export const offeredFilters = (
  filters: FilterFacet[],
  { title, filterOptions }: CovidFilter,
): FilterFacet[] =>
  filterOptions.length > 0 ? [{ type: COVID, title, values: filterOptions }, ...filters] : filters;

/**
 * Those shown already keep their places: what comes late would push them away under the finger. They also stay while a
 * search runs, as meals and deals are known only once partners have answered.
 */
export const keepPlaces = (
  offered: FilterFacet[],
  shown: FilterFacet[],
  isSearching: boolean,
): FilterFacet[] => {
  const kept = shown.flatMap(
    facet => offered.find(({ type }) => type === facet.type) ?? (isSearching ? facet : []),
  );
  return unionBy(kept, offered, ({ type }) => type);
};

/** A filter is of no use when no hotel is left for any of its values. */
export const isWorthShowing = (
  { type, values }: FilterFacet,
  applied: AppliedFilter | undefined,
): boolean => {
  if (type === DISCOUNTS) return values.length > 0;
  if (!COUNTED_TYPES.includes(type)) return true;
  return values.some(({ count }) => count !== 0) || Boolean(applied?.ids.length);
};
