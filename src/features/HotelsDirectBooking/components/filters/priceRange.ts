import { PRICE_BUCKETS } from '@/store/constants';
import type { AppliedFilter, FilterFacetValue, NightType, SelectedFilter } from '@/store/model/filters';

/** Two prices, as the ends of a scale or the places of its thumbs. */
export type PriceRange = readonly [low: number, high: number];

/** What is chosen, in prices of the whole stay. Null stands for the end of the scale: nobody has set a bound there. */
export type ChosenPrices = readonly [low: number | null, high: number | null];

/** What there is to choose from, in prices of the whole stay. */
export interface PriceScale {
  ends: PriceRange;
  /** Whether an end stands for every lower or higher price, too. */
  isOpen: readonly [low: boolean, high: boolean];
}

/** While the search runs, cheaper hotels may follow, and dearer ones. */
export const priceScaleOf = (buckets: FilterFacetValue[], isSearching: boolean): PriceScale => {
  const last = buckets.at(-1);
  return {
    ends: [buckets[0]?.minPrice ?? 0, last?.maxPrice ?? last?.minPrice ?? 0],
    isOpen: [isSearching, isSearching || last?.maxPrice == null],
  };
};

/** A missing bound is stored as null, and so is 0. */
export const appliedPrices = (filter: AppliedFilter | undefined): ChosenPrices => [
  filter?.price_min || null,
  filter?.price_max || null,
];

/** Prices chosen for other dates may lie beyond the scale: it grows to reach them, or no thumb could be pulled there. */
export const withPrices = (
  { ends: [lowest, highest], isOpen }: PriceScale,
  prices: ChosenPrices,
): PriceScale => {
  const chosen = prices.filter(price => price !== null);
  return { ends: [Math.min(lowest, ...chosen), Math.max(highest, ...chosen)], isOpen };
};

/** A range of stay prices as the traveller wants to read it. */
export const toShown = ([low, high]: PriceRange, nightType: NightType, nights: number): PriceRange =>
  nightType === 'per' ? [Math.round(low / nights), Math.round(high / nights)] : [low, high];

/** Where the thumbs stand. */
export const thumbsOf = (
  [low, high]: ChosenPrices,
  { ends }: PriceScale,
  nightType: NightType,
  nights: number,
) => toShown([low ?? ends[0], high ?? ends[1]], nightType, nights);

/**
 * What moved thumbs choose. At an end of the track they mean the end of the scale: prices of a night are rounded, and
 * multiplied they would leave out the cheapest hotel or the dearest.
 */
export const pricesAt = (
  [low, high]: PriceRange,
  { ends }: PriceScale,
  nightType: NightType,
  nights: number,
): ChosenPrices => {
  const [lowest, highest] = toShown(ends, nightType, nights);
  const times = nightType === 'per' ? nights : 1;
  return [low === lowest ? null : Math.min(low * times, ends[1]), high === highest ? null : high * times];
};

/** Bounds that leave nothing out are not written. */
export const priceFilterOf = (
  [low, high]: ChosenPrices,
  { ends, isOpen }: PriceScale,
  nightType: NightType,
): AppliedFilter => {
  const filter = { type: PRICE_BUCKETS, ids: [], nightType };
  if (low === null && high === null) return filter;
  return {
    ...filter,
    price_min: low ?? (isOpen[0] ? undefined : ends[0]),
    price_max: high ?? (isOpen[1] ? undefined : ends[1]),
  };
};

/** The same prices of a night for a stay that is `ratio` times as long. Prices of a whole stay remain what they are. */
export const forOtherNights = (filter: AppliedFilter, ratio: number): AppliedFilter => {
  if (filter.nightType !== 'per') return filter;
  const scaled = (bound: number | null = null) => bound && Math.round(bound * ratio);
  return { ...filter, price_min: scaled(filter.price_min), price_max: scaled(filter.price_max) };
};

/**
 * The chip of the chosen prices, as the traveller reads them; none while everything is chosen. Two equal bounds stand
 * for "this price and more".
 */
export const priceChipOf = (
  [low, high]: ChosenPrices,
  { ends, isOpen }: PriceScale,
  nightType: NightType,
  nights: number,
): SelectedFilter | undefined => {
  if (low === null && high === null) return undefined;
  const lowest = low ?? (isOpen[0] ? 0 : ends[0]);
  const [price_min, price_max] = toShown([lowest, high ?? lowest], nightType, nights);
  return { type: PRICE_BUCKETS, id: '', label: '', price_min, price_max };
};
