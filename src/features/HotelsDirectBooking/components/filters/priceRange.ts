import { PRICE_BUCKETS } from '@/store/constants';
import type { AppliedFilter, FilterFacetValue, NightType, SelectedFilter } from '@/store/model/filters';

/** Two prices, as the ends of a scale or the places of its thumbs. */
export type PriceRange = readonly [low: number, high: number];

/** What is chosen, in prices of the whole stay. Null stands for the end of the scale: nobody has set a bound there. */
export type ChosenPrices = readonly [low: number | null, high: number | null];

/** What there is to choose from, in prices of the whole stay. */
export const priceScaleOf = (buckets: FilterFacetValue[]): PriceRange => {
  const last = buckets.at(-1);
  return [buckets[0]?.minPrice ?? 0, last?.maxPrice ?? last?.minPrice ?? 0];
};

/** A missing bound is stored as null, and so is 0. */
export const appliedPrices = (filter: AppliedFilter | undefined): ChosenPrices => [
  filter?.price_min || null,
  filter?.price_max || null,
];

/** Prices chosen for other dates may lie beyond the scale: it grows to reach them, or no thumb could be pulled there. */
export const withPrices = ([lowest, highest]: PriceRange, prices: ChosenPrices): PriceRange => {
  const chosen = prices.filter(price => price !== null);
  return [Math.min(lowest, ...chosen), Math.max(highest, ...chosen)];
};

/** A range of stay prices as the traveller wants to read it. */
export const toShown = ([low, high]: PriceRange, nightType: NightType, nights: number): PriceRange =>
  nightType === 'per' ? [Math.round(low / nights), Math.round(high / nights)] : [low, high];

/** Where the thumbs stand. */
export const thumbsOf = (
  [low, high]: ChosenPrices,
  [lowest, highest]: PriceRange,
  nightType: NightType,
  nights: number,
) => toShown([low ?? lowest, high ?? highest], nightType, nights);

/**
 * What is chosen once a thumb has moved. One left in place keeps its price, even a bound that lies where the scale ends.
 * One moved to its end bounds nothing: for other dates there may be cheaper hotels, and dearer ones.
 */
export const pricesAt = (
  [low, high]: PriceRange,
  before: ChosenPrices,
  scale: PriceRange,
  nightType: NightType,
  nights: number,
): ChosenPrices => {
  const [lowest, highest] = toShown(scale, nightType, nights);
  const thumbsBefore = thumbsOf(before, scale, nightType, nights);
  const priceAt = (index: 0 | 1, thumb: number, end: number) => {
    if (thumb === thumbsBefore[index]) return before[index];
    // Prices of a night are rounded: multiplied, they could leave out even the dearest hotel.
    return thumb === end ? null : Math.min(nightType === 'per' ? thumb * nights : thumb, scale[1]);
  };
  const upper = priceAt(1, high, highest);
  // Both ends together leave nothing out.
  return low === lowest && upper === null ? [null, null] : [priceAt(0, low, lowest), upper];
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
  nightType: NightType,
  nights: number,
): SelectedFilter | undefined => {
  if (low === null && high === null) return undefined;
  const lowest = low ?? 0;
  const [price_min, price_max] = toShown([lowest, high ?? lowest], nightType, nights);
  return { type: PRICE_BUCKETS, id: '', label: '', price_min, price_max };
};
