import { isEqual } from 'es-toolkit/predicate/isEqual';
import { PRICE_BUCKETS } from '@/store/constants';
import type { AppliedFilter, FilterFacetValue, NightType, SelectedFilter } from '@/store/model/filters';

export type PriceRange = readonly [low: number, high: number];

/** What there is to choose from, in prices of the whole stay. */
export interface PriceScale {
  ends: PriceRange;
  /** The top end stands for every higher price too. */
  isOpen: boolean;
}

export const priceScaleOf = (buckets: FilterFacetValue[]): PriceScale => {
  const last = buckets.at(-1);
  return {
    ends: [buckets[0]?.minPrice ?? 0, last?.maxPrice ?? last?.minPrice ?? 0],
    isOpen: last?.maxPrice == null,
  };
};

/** A missing bound is stored as null, and so is 0. */
export const appliedRange = (filter: AppliedFilter | undefined, { ends }: PriceScale): PriceRange => [
  filter?.price_min || ends[0],
  filter?.price_max || ends[1],
];

const perNight = ([low, high]: PriceRange, nights: number): PriceRange => [
  Math.round(low / nights),
  Math.round(high / nights),
];

/** A range of stay prices as the traveller wants to read it. */
export const toShown = (range: PriceRange, nightType: NightType, nights: number): PriceRange =>
  nightType === 'per' ? perNight(range, nights) : range;

/**
 * A range as shown, in prices of the whole stay. A thumb at an end of its track means the end of the scale: prices of a
 * night are rounded, and multiplied they would leave out the cheapest hotel or the dearest.
 */
export const fromShown = (
  [low, high]: PriceRange,
  nightType: NightType,
  nights: number,
  { ends }: PriceScale,
): PriceRange => {
  if (nightType === 'total') return [low, high];
  const [lowest, highest] = perNight(ends, nights);
  return [
    low === lowest ? ends[0] : Math.min(low * nights, ends[1]),
    high === highest ? ends[1] : high * nights,
  ];
};

/** Bounds that leave nothing out are not written. */
export const priceFilterOf = (
  [low, high]: PriceRange,
  { ends, isOpen }: PriceScale,
  nightType: NightType,
): AppliedFilter => {
  const filter = { type: PRICE_BUCKETS, ids: [], nightType };
  const reachesTop = high === ends[1];
  if (reachesTop && low === ends[0]) return filter;
  return reachesTop && isOpen
    ? { ...filter, price_min: low }
    : { ...filter, price_min: low, price_max: high };
};

/** The same prices of a night for a stay that is `ratio` times as long. Prices of a whole stay remain what they are. */
export const forOtherNights = (filter: AppliedFilter, ratio: number): AppliedFilter => {
  if (filter.nightType !== 'per') return filter;
  const scaled = (bound: number | null = null) => bound && Math.round(bound * ratio);
  return { ...filter, price_min: scaled(filter.price_min), price_max: scaled(filter.price_max) };
};

/** The chip of a range as shown; none while everything is chosen. Two equal bounds stand for "this price and more". */
export const priceChipOf = (shown: PriceRange, shownEnds: PriceRange): SelectedFilter | undefined => {
  if (isEqual(shown, shownEnds)) return undefined;
  const [low, high] = shown;
  return {
    type: PRICE_BUCKETS,
    id: '',
    label: '',
    price_min: low,
    price_max: high === shownEnds[1] ? low : high,
  };
};
