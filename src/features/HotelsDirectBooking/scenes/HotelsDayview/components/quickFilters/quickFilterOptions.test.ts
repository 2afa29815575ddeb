/*
 * Checks the pure functions behind the quick filters without rendering: which options are offered,
 * how prices are worded in different currencies, and what an option turns into as chips and as a
 * filter. Small builders make the facets, and most cases compare only the labels.
 */
import { culture } from '@/platform/culture';
import type { FilterFacet, FilterFacetValue } from '@/store/model/filters';
import { stateOf } from '@/store/testing';
import { chipsOf, filterOf, getQuickFiltersOptions } from './quickFilterOptions';

const facetOf = (type: string, values: Partial<FilterFacetValue>[]): FilterFacet => ({
  type,
  values: values.map(value => ({ id: '', label: '', ...value })),
});

/**
 * Object keys that are whole numbers are listed in ascending order, so the facet always runs from
 * low to high. The order of the options has to come from the code under test.
 */
const stars = (counts: Record<string, number | undefined>) =>
  facetOf(
    'stars',
    Object.entries(counts).map(([id, count]) => ({ id, count })),
  );

/**
 * The last bucket has no hotels and must not show up in any result.
 */
const prices = facetOf('price_buckets', [
  { minPrice: 0, maxPrice: 50, count: 3 },
  { minPrice: 50, maxPrice: 100, count: 1 },
  { minPrice: 100, maxPrice: null, count: 8 },
  { minPrice: 999, maxPrice: null, count: 0 },
]);

const { filters } = stateOf();
/**
 * One night is the default, so shown prices equal those of the whole stay unless a test asks for
 * more nights.
 */
const labels = (availableFilters: FilterFacet[], appliedFilters = filters, nights = 1) =>
  getQuickFiltersOptions(appliedFilters, availableFilters, nights).map(({ label }) => label);

// Each choice sums the classes it covers: "3+" is 2 + 12 + 30 = 44, without the 9 two-star hotels.
// A missing count adds 0, and a choice with a sum of 0 is dropped. In the last case only "3+" is
// left, and one option is no choice.
test.each([
  [
    'all classes',
    { 5: 2, 4: 12, 3: 30, 2: 9 },
    [
      ['5', 2],
      ['4+', 14],
      ['3+', 44],
    ],
  ],
  [
    'no five-star hotel',
    { 5: 0, 4: 12, 3: 30 },
    [
      ['4+', 12],
      ['3+', 42],
    ],
  ],
  [
    'an unknown count',
    { 5: 1, 4: undefined },
    [
      ['5', 1],
      ['4+', 1],
      ['3+', 1],
    ],
  ],
  ['one class that is no choice', { 5: 0, 4: 0, 3: 30 }, []],
] as const)('stars: %s', (_, counts, expected) => {
  // Price options have no count, so the check with "in" lets TypeScript read it from stars.
  const options = getQuickFiltersOptions(filters, [stars(counts)], 1);
  expect(options.map(option => 'count' in option && [option.label, option.count])).toEqual(expected);
});

const dollars = { currencyCode: 'USD', currencySymbol: '$', currencySpaceBetweenAmountAndSymbol: false };
const euros = { currencyCode: 'EUR', currencySymbol: '€', currencySpaceBetweenAmountAndSymbol: true };
const roubles = { currencyCode: 'RUB', currencySymbol: '₽', currencySpaceBetweenAmountAndSymbol: true };

// Roubles take the symbol once, at the end of a range, and an open range goes without it.
test.each([
  ['dollars', dollars, ['$0 - $50', '$50 - $100', '$100+']],
  ['euros', euros, ['€ 0 - € 50', '€ 50 - € 100', '€ 100+']],
  ['roubles', roubles, ['0 - 50 ₽', '50 - 100 ₽', '100+']],
])('prices in %s', (_, currency, expected) => {
  // culture is a shared object, so its fields are replaced for this case and restored after the
  // check.
  for (const [field, value] of Object.entries(currency)) {
    jest.replaceProperty(culture, field as 'currencyCode', value as string);
  }
  expect(labels([prices])).toEqual(expected);
  jest.restoreAllMocks();
});

test('a filter in force offers nothing more, nor does a single price', () => {
  const facets = [stars({ 5: 1, 4: 1 }), prices];
  // Stars in force leave the three prices. For prices one bound is enough: price_max alone takes
  // the price options away.
  const withStars = { ...filters, stars: { type: 'stars', ids: ['3'] } };
  const withPrice = { ...filters, price_buckets: { type: 'price_buckets', ids: [], price_max: 80 } };
  expect(labels(facets, withStars)).toHaveLength(3);
  expect(labels(facets, withPrice)).toEqual(['5', '4+', '3+']);
  expect(labels([facetOf('price_buckets', [{ minPrice: 0, count: 4 }])])).toEqual([]);
  expect(labels([])).toEqual([]);
});

// For three nights, 50 and 100 are shown per night as 17 and 33, rounded from 16.67 and 33.33.
test('prices follow what the cards show; what is applied is for the whole stay', () => {
  const perNight = {
    ...filters,
    price_buckets: { type: 'price_buckets', ids: [], nightType: 'per' as const },
  };
  expect(labels([prices], filters, 3)).toEqual(['£0 - £50', '£50 - £100', '£100+']);
  expect(labels([prices], perNight, 3)).toEqual(['£0 - £17', '£17 - £33', '£33+']);

  // The chip repeats the rounded 17 and 33 of the label. The filter keeps the exact 50 and 100,
  // since 3 × 17 would already give 51.
  const option = getQuickFiltersOptions(perNight, [prices], 3)[1]!;
  expect(chipsOf(option)).toMatchObject([{ price_min: 17, price_max: 33 }]);
  expect(filterOf(option, perNight)).toMatchObject({ price_min: 50, price_max: 100, nightType: 'per' });
});
