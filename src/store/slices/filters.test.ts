/*
 * Checks the filters reducer down to the exact JSON, since the order of filters and of their
 * fields is part of what searches send. It covers the initial record, what is kept of each kind of
 * filter, the place of a changed filter, and that no two states share their arrays.
 */
import { clearFilters, setFilter } from '../actions/filters';
import { stateOf } from '../testing';
import { filters } from './filters';

const initial = () => stateOf().filters;

test('initially lists every filter in the order and with the fields that searches send', () => {
  // Compared as text because toEqual ignores the order of keys.
  expect(JSON.stringify(Object.values(initial()).slice(0, 2))).toBe(
    '[{"type":"price_buckets","ids":[],"price_min":null,"price_max":null,"nightType":"total"},{"type":"discounts","ids":[]}]',
  );
  expect(Object.keys(initial()).join()).toBe(
    'price_buckets,discounts,stars,guest_rating,guest_type,meal_plan,cancellation,amenities,property_type,' +
      'district,more_filters,rating,chain,cleanliness,covid,poi,pay_type',
  );
});

test.each([
  [
    'a bound of 0 is no bound',
    { type: 'price_buckets', ids: [], price_min: 0, price_max: 300, nightType: 'per' as const },
    '{"ids":[],"type":"price_buckets","price_min":null,"price_max":300,"nightType":"per"}',
  ],
  [
    'prices without a night type',
    { type: 'price_buckets', ids: [] },
    '{"ids":[],"type":"price_buckets","price_min":null,"price_max":null}',
  ],
  ['no chosen point of interest', { type: 'poi', ids: [], poi: null }, '{"ids":[],"poi":null,"type":"poi"}'],
  ['fields of other filters', { type: 'stars', ids: ['5'], price_min: 3 }, '{"ids":["5"],"type":"stars"}'],
])('stores %s', (_, filter, stored) => {
  // The text also shows that an undefined `nightType` vanishes in JSON, while a null bound stays.
  expect(JSON.stringify(filters(initial(), setFilter(filter))[filter.type])).toBe(stored);
});

test('a chosen filter keeps its place, an unknown one goes last', () => {
  const before = Object.keys(initial());
  const chosen = filters(initial(), setFilter({ type: 'stars', ids: ['5'] }));
  // Setting a key that exists keeps its position in the spread copy; the new key 'labels' is
  // appended.
  expect(Object.keys(filters(chosen, setFilter({ type: 'labels', ids: [] })))).toEqual([...before, 'labels']);
});

test('what a screen writes into the stored filters reaches neither another store nor a cleared one', () => {
  const written = initial();
  // Mutates the state on purpose, as a screen would; arrays shared between initial states would
  // show '5' in the next one.
  written.stars!.ids.push('5');
  expect(initial().stars!.ids).toEqual([]);
  expect(filters(written, clearFilters()).stars!.ids).toEqual([]);
});
