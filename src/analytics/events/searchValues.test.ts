/*
 * Checks how the sort, the star filter and the price buckets are translated for the search-funnel
 * events, with the fallbacks for values that are unknown or absent.
 */
import { HotelsFilterAndSort_HotelsSortOrder as SortOrder } from '@/analytics/schema/generated/enumerations/clients';
import { mapPriceFilter, mapSortTypeToEventValue, mapStarFilter } from './searchValues';

// A minus is part of the key: '-rating' is known, whereas 'rating' is not and falls back to BEST,
// as does a missing sort.
test.each([
  ['price', SortOrder.PRICE_ASCENDING],
  ['-price', SortOrder.PRICE_DESCENDING],
  ['distance', SortOrder.DISTANCE],
  ['-rating', SortOrder.RATING],
  ['stars', SortOrder.STARS_ASCENDING],
  ['-stars', SortOrder.STARS_DESCENDING],
  ['-relevance', SortOrder.BEST],
  ['rating', SortOrder.BEST],
  [undefined, SortOrder.BEST],
])('sort %s', (sort, order) => expect(mapSortTypeToEventValue(sort)).toBe(order));

test('stars are told one by one once any are chosen', () => {
  expect(mapStarFilter({ stars: { ids: [] } })).toEqual({ isNoStarsSelected: true });
  expect(mapStarFilter({ stars: { ids: ['3', '5'] } })).toEqual({
    isNoStarsSelected: false,
    isOneStarsSelected: false,
    isTwoStarsSelected: false,
    isThreeStarsSelected: true,
    isFourStarsSelected: false,
    isFiveStarsSelected: true,
  });
  // Something is chosen here, but none of the five star classes, so it still counts as no stars.
  expect(mapStarFilter({ stars: { ids: ['unrated'] } }).isNoStarsSelected).toBe(true);
});

const buckets = [
  { id: 'b1', label: '', minPrice: 0, maxPrice: 100 },
  { id: 'b2', label: '', minPrice: 100, maxPrice: 200 },
  { id: 'b3', label: '', minPrice: 200, maxPrice: null },
];

// The order of choice decides: b2 then b1 takes the minimum of b2 and the maximum of b1, hence 100
// to 100. An id with no bucket is skipped, and the open end of b3 leaves the maximum without an
// amount.
test.each([
  [['b2', 'b1'], 100, 100],
  [['b1', 'gone', 'b2'], 0, 200],
  [['b3'], 200, undefined],
])('prices of the buckets %j', (ids, min, max) => {
  const bound = (amount?: number) => ({ currency: 'GBP', amount, unit: 3 });
  expect(
    mapPriceFilter({ price_buckets: { ids } }, [{ type: 'price_buckets', values: buckets }], 'GBP'),
  ).toEqual({
    priceSlider: { min: bound(min), max: bound(max) },
  });
});

test('no price is told without a bucket on offer', () => {
  expect(mapPriceFilter({ price_buckets: { ids: ['b1'] } }, undefined, 'GBP')).toBeUndefined();
});
