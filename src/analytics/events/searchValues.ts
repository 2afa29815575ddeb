/*
 * Translates the app's search state into the values that the search-funnel events carry. The
 * functions are pure and independent of each other: they read the suggestion, the sort or the
 * applied filters and return plain objects or enumeration values. Missing state is accepted and
 * gives an empty object, a default or undefined.
 */
import { HotelsFilterAndSort_HotelsSortOrder as SortOrder } from '@/analytics/schema/generated/enumerations/clients';
import { PRICE_BUCKETS, STARS } from '@/store/constants';
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { AppliedFilter, FilterFacet } from '@/store/model/filters';
import { lookUp, type Text, toInteger, wholeMoney } from './values';

// The search, its sort and its filters as the search-funnel events report them.

type AppliedFilters = Readonly<Record<string, Pick<AppliedFilter, 'ids'> | undefined>>;
type PlaceNames = Pick<AutoSuggestSuggestion, 'nation' | 'city' | 'adm1' | 'adm2'>;

/**
 * Spreading an undefined or empty name adds nothing, so only names with text become keys: a nation
 * of 'Italy' and no city gives { NATION: 'Italy' }.
 */
export const mapSelectedSuggestionToLocationDescriptors = (
  suggestion: PlaceNames | null | undefined,
): Record<string, string> => {
  const { nation, city, adm1, adm2 } = suggestion ?? {};
  return {
    ...(nation && { NATION: nation }),
    ...(city && { CITY: city }),
    ...(adm1 && { ADM1: adm1 }),
    ...(adm2 && { ADM2: adm2 }),
  };
};

const sortOrders = {
  price: SortOrder.PRICE_ASCENDING,
  '-price': SortOrder.PRICE_DESCENDING,
  distance: SortOrder.DISTANCE,
  '-rating': SortOrder.RATING,
  stars: SortOrder.STARS_ASCENDING,
  '-stars': SortOrder.STARS_DESCENDING,
};

/**
 * A sort outside the table, including a missing one, is reported as BEST.
 */
export const mapSortTypeToEventValue = (sort: Text) => lookUp(sortOrders, sort) ?? SortOrder.BEST;

export const mapStarFilter = (filters: AppliedFilters) => {
  const stars = filters[STARS]?.ids ?? [];
  // With no choice the five separate flags are left out altogether, not sent as false.
  if (stars.length === 0) return { isNoStarsSelected: true };
  // Chosen ids may hold something other than '1' to '5'; if none of the five is among them, this
  // flag is true although the filter is not empty.
  return {
    isNoStarsSelected: !['1', '2', '3', '4', '5'].some(star => stars.includes(star)),
    isOneStarsSelected: stars.includes('1'),
    isTwoStarsSelected: stars.includes('2'),
    isThreeStarsSelected: stars.includes('3'),
    isFourStarsSelected: stars.includes('4'),
    isFiveStarsSelected: stars.includes('5'),
  };
};

/** From the first chosen price bucket to the last, in the order in which they were chosen. */
export const mapPriceFilter = (
  filters: AppliedFilters,
  facets: readonly FilterFacet[] = [],
  currency: string,
) => {
  const buckets = facets.find(({ type }) => type === PRICE_BUCKETS)?.values ?? [];
  // Follows the order of the chosen ids, not that of the buckets. An id the facet does not offer
  // maps to an empty array, which flatMap drops.
  const chosen = (filters[PRICE_BUCKETS]?.ids ?? []).flatMap(
    id => buckets.find(bucket => bucket.id === id) ?? [],
  );
  if (chosen.length === 0) return undefined;
  // Only the ends are read: choosing 0–100 and then 100–200 gives 0 to 200. A last bucket with no
  // maxPrice leaves that end open.
  return {
    priceSlider: {
      min: wholeMoney(toInteger(chosen[0]?.minPrice), currency),
      max: wholeMoney(toInteger(chosen.at(-1)?.maxPrice), currency),
    },
  };
};
