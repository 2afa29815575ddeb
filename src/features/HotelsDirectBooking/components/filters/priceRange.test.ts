import type { AppliedFilter, NightType } from '@/store/model/filters';
import {
  appliedPrices,
  type ChosenPrices,
  forOtherNights,
  type PriceRange,
  type PriceScale,
  priceChipOf,
  priceFilterOf,
  priceScaleOf,
  pricesAt,
  thumbsOf,
  withPrices,
} from './priceRange';

const open = (...ends: PriceRange): PriceScale => ({ ends, isOpen: [false, true] });
const closed = (...ends: PriceRange): PriceScale => ({ ends, isOpen: [false, false] });
/** While the search runs. */
const growing = (...ends: PriceRange): PriceScale => ({ ends, isOpen: [true, true] });

const bucket = (minPrice?: number, maxPrice?: number | null) => ({ id: '', label: '', minPrice, maxPrice });

test.each([
  [[bucket(90, 300), bucket(300, 900)], closed(90, 900)],
  [[bucket(90, 300), bucket(300, null)], open(90, 300)],
  [[bucket(undefined, 200)], closed(0, 200)],
  [[], open(0, 0)],
])('buckets %j', (buckets, expected) => {
  expect(priceScaleOf(buckets, false)).toEqual(expected);
  expect(priceScaleOf(buckets, true)).toEqual(growing(...expected.ends));
});

test.each<[Partial<AppliedFilter> | undefined, ChosenPrices, PriceRange]>([
  [{ price_min: 150, price_max: 600 }, [150, 600], [150, 600]],
  [{ price_min: null, price_max: 600 }, [null, 600], [90, 600]],
  [{ price_min: 150, price_max: 0 }, [150, null], [150, 900]],
  [{ price_min: 300, price_max: 900 }, [300, 900], [300, 900]],
  [undefined, [null, null], [90, 900]],
])('applied %j means %j, with the thumbs at %j', (filter, expected, thumbs) => {
  const scale = open(90, 900);
  const prices = appliedPrices(filter && { type: '', ids: [], ...filter });
  expect(prices).toEqual(expected);
  expect(thumbsOf(prices, scale, 'total', 3)).toEqual(thumbs);
});

test.each<[Partial<AppliedFilter> | undefined, PriceRange]>([
  [undefined, [90, 900]],
  [{ price_min: 150, price_max: null }, [90, 900]],
  [{ price_min: 1400, price_max: null }, [90, 1400]],
  [{ price_min: 30, price_max: 60 }, [30, 900]],
])('with %j applied, a scale from 90 to 900 shows %j', (filter, ends) => {
  const prices = appliedPrices(filter && { type: '', ids: [], ...filter });
  expect(withPrices(open(90, 900), prices)).toEqual(open(...ends));
});

/** [nights, scale, dragged to a night, whole stay, bounds written] */
test.each<[number, PriceScale, PriceRange, ChosenPrices, PriceRange | [number] | []]>([
  [3, open(90, 900), [50, 100], [150, 300], [150, 300]],
  [2, closed(100, 503), [60, 252], [120, null], [120, 503]],
  [2, open(100, 503), [60, 252], [120, null], [120]],
  [2, closed(101, 500), [51, 250], [null, null], []],
  [3, closed(101, 502), [34, 167], [null, null], []],
  [3, closed(101, 502), [34, 160], [null, 480], [101, 480]],
  [3, closed(101, 502), [167, 167], [501, null], [501, 502]],
  [1, open(90, 900), [90, 500], [null, 500], [90, 500]],
  [1, growing(90, 900), [90, 500], [null, 500], [500]],
  [1, growing(90, 900), [300, 900], [300, null], [300]],
])('%d nights at %j, %j a night', (nights, scale, thumbs, stay, bounds) => {
  const prices = pricesAt(thumbs, scale, 'per', nights);
  expect(prices).toEqual(stay);
  expect(thumbsOf(prices, scale, 'per', nights)).toEqual(thumbs);
  const { price_min, price_max, ...rest } = priceFilterOf(prices, scale, 'per');
  expect([price_min, price_max].filter(bound => bound !== undefined)).toEqual(bounds);
  expect(rest).toEqual({ type: 'price_buckets', ids: [], nightType: 'per' });
});

test.each<NightType>(['total', 'per'])('bounds applied before stay as they are, prices shown as %s', type => {
  const scale = open(90, 900);
  const prices = appliedPrices({ type: '', ids: [], price_min: 200, price_max: 500 });
  expect(priceFilterOf(prices, scale, type)).toMatchObject({ price_min: 200, price_max: 500 });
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
  [[null, 500], 'total', [90, 500]],
  [[200, null], 'total', [200, 200]],
  [[300, 900], 'total', [300, 900]],
  [[300, 900], 'per', [100, 300]],
  [[300, null], 'per', [100, 100]],
  // A quick filter's, on a scale that has shrunk to what it leaves.
  [[90, null], 'total', [90, 90]],
])('the chip of %j, prices shown as %s', (prices, nightType, bounds) => {
  const chip = priceChipOf(prices, open(90, 900), nightType, 3);
  expect(chip && [chip.price_min, chip.price_max]).toEqual(bounds);
});

test('while cheaper hotels may follow, the chip leaves none of them out', () => {
  expect(priceChipOf([null, 500], growing(90, 900), 'total', 3)).toMatchObject({
    price_min: 0,
    price_max: 500,
  });
});
