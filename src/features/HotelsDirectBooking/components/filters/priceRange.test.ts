/*
 * Follows prices from the buckets of a search to the chip of the traveller's choice. Buckets give
 * a scale, applied bounds give thumbs, moved thumbs give new bounds, and these are scaled for
 * other nights or shortened to a chip. Bounds are kept for the whole stay, and null means that
 * there is none, so most rows are about rounding a night's price and about thumbs at an end.
 */
import type { AppliedFilter, NightType } from '@/store/model/filters';
import {
  appliedPrices,
  type ChosenPrices,
  forOtherNights,
  type PriceRange,
  priceChipOf,
  priceScaleOf,
  pricesAt,
  thumbsOf,
  withPrices,
} from './priceRange';

/**
 * An omitted price is undefined and a null one is open at the top. Both fall through to the next
 * candidate: a last bucket from 300 to null ends the scale at 300.
 */
const bucket = (minPrice?: number, maxPrice?: number | null) => ({ id: '', label: '', minPrice, maxPrice });

test.each([
  [
    [bucket(90, 300), bucket(300, 900)],
    [90, 900],
  ],
  [
    [bucket(90, 300), bucket(300, null)],
    [90, 300],
  ],
  [[bucket(undefined, 200)], [0, 200]],
  [[], [0, 0]],
])('buckets %j', (buckets, expected) => {
  expect(priceScaleOf(buckets)).toEqual(expected);
});

test.each<[Partial<AppliedFilter> | undefined, ChosenPrices, PriceRange]>([
  [{ price_min: 150, price_max: 600 }, [150, 600], [150, 600]],
  [{ price_min: null, price_max: 600 }, [null, 600], [90, 600]],
  [{ price_min: 150, price_max: 0 }, [150, null], [150, 900]],
  [{ price_min: 300, price_max: 900 }, [300, 900], [300, 900]],
  [undefined, [null, null], [90, 900]],
])('applied %j means %j, with the thumbs at %j', (filter, expected, thumbs) => {
  // Without a filter, undefined is passed on as it is. A maximum of 0 counts as no bound, so its
  // thumb goes to 900.
  const prices = appliedPrices(filter && { type: '', ids: [], ...filter });
  expect(prices).toEqual(expected);
  expect(thumbsOf(prices, [90, 900], 'total', 3)).toEqual(thumbs);
});

test.each<[ChosenPrices, PriceRange]>([
  [
    [null, null],
    [90, 900],
  ],
  [
    [150, null],
    [90, 900],
  ],
  [
    [1400, null],
    [90, 1400],
  ],
  [
    [30, 60],
    [30, 900],
  ],
])('with %j applied, a scale from 90 to 900 shows %j', (prices, scale) => {
  // Null prices take no part. With 30 and 60 applied, the low end drops to 30 and the high end
  // remains 900.
  expect(withPrices([90, 900], prices)).toEqual(scale);
});

/** [what happens, nights, scale, prices before, thumbs moved to, prices chosen] */
test.each<[string, number, PriceRange, ChosenPrices, PriceRange, ChosenPrices]>([
  ['both are moved', 3, [90, 900], [null, null], [50, 100], [150, 300]],
  ['one stays at its end', 1, [90, 900], [null, null], [90, 500], [null, 500]],
  ['one comes back to its end', 1, [90, 900], [300, 500], [300, 900], [300, null]],
  ['one comes back to an end that is rounded', 2, [100, 503], [120, 400], [60, 252], [120, null]],
  ['both come back to ends that are rounded', 3, [101, 502], [150, 480], [34, 167], [null, null]],
  ['the lower one reaches a top that is rounded up', 2, [100, 503], [400, null], [252, 252], [503, null]],
  ['one stays at a price that is rounded', 3, [90, 900], [131, null], [44, 250], [131, 750]],
  ['one stays at a bound where the scale ends', 1, [90, 900], [300, 900], [250, 900], [250, 900]],
  ['one stays at a bound where the scale begins', 1, [90, 900], [90, null], [90, 500], [90, 500]],
  ['one leaves the other where the scale begins', 1, [90, 900], [90, 500], [90, 900], [null, null]],
])('of the thumbs, %s', (_, nights, scale, before, thumbs, chosen) => {
  // Thumbs are prices of a night here. For 2 nights the end 503 shows as 252, and 252 * 2 = 504 is
  // cut back to 503. An unmoved thumb isn't multiplied at all: 131 for 3 nights shows as 44 and
  // stays 131, not 132.
  expect(pricesAt(thumbs, before, scale, 'per', nights)).toEqual(chosen);
});

test.each<[NightType, PriceRange]>([
  ['per', [350, 1106]],
  ['total', [50, 158]],
])('from one night to seven, prices shown as %s', (nightType, [price_min, price_max]) => {
  const filter = { type: '', ids: [], nightType, price_min: 50, price_max: 158 };
  expect(forOtherNights(filter, 7)).toEqual({ ...filter, price_min, price_max });
});

test.each<[ChosenPrices, NightType, PriceRange | undefined]>([
  [[null, null], 'total', undefined],
  [[null, 500], 'total', [0, 500]],
  [[200, null], 'total', [200, 200]],
  [[300, 900], 'total', [300, 900]],
  [[300, 900], 'per', [100, 300]],
  [[300, null], 'per', [100, 100]],
])('the chip of %j, prices shown as %s', (prices, nightType, bounds) => {
  // A missing lower bound becomes 0, and a missing upper one repeats the lower: 300 without a
  // maximum, for 3 nights, gives 100 and 100.
  const chip = priceChipOf(prices, nightType, 3);
  expect(chip && [chip.price_min, chip.price_max]).toEqual(bounds);
});
