/*
 * Tests the two reducers for chosen filter chips side by side. One removal can hit different chips
 * in each, so the table names a place for both; the other tests cover adding a chip and handing
 * over a whole list.
 */
import {
  deleteSelectedFilter,
  deleteSelectedFilterForDayview,
  setSelectedFilter,
  setSelectedFilterForDayview,
} from '../actions/filters';
import { selectedFilters } from './selectedFilters';
import { selectedFiltersForDayview } from './selectedFiltersForDayview';

const chip = (type: string, id: string, label = id) => ({ type, id, label });

const chips = [
  chip('rating', '4.0'),
  chip('stars', '5'),
  chip('stars', '4'),
  chip('chain', '1,2', 'Seaside'),
  chip('chain', '3', 'Seaside'),
  chip('price_buckets', ''),
];

test.each([
  { removed: chip('stars', '4'), filterScreen: 2, results: 2 },
  { removed: chip('chain', '9', 'Seaside'), filterScreen: 3, results: 3 },
  { removed: chip('rating', '3.5'), filterScreen: 0, results: undefined },
  { removed: chip('price_buckets', 'x'), filterScreen: 5, results: undefined },
  { removed: chip('price_buckets', ''), filterScreen: 5, results: 5 },
  { removed: chip('stars', '3'), filterScreen: undefined, results: undefined },
])('removing $removed takes away at most one chip', ({ removed, filterScreen, results }) => {
  // No place equals undefined, so then every chip stays.
  const without = (index: number | undefined) => chips.filter((_, place) => place !== index);
  expect(selectedFilters(chips, deleteSelectedFilter(removed))).toEqual(without(filterScreen));
  expect(selectedFiltersForDayview(chips, deleteSelectedFilterForDayview(removed))).toEqual(without(results));
});

test('a new chip comes first, even when it is there already', () => {
  expect(
    selectedFilters([chip('stars', '4'), chip('stars', '5')], setSelectedFilter(chip('stars', '5'))),
  ).toEqual([chip('stars', '5'), chip('stars', '4'), chip('stars', '5')]);
});

test('later changes of a list handed over do not reach the chips', () => {
  // A copy, so that `pop` leaves `chips` whole for the comparison.
  const given = [...chips];
  const stored = selectedFiltersForDayview([], setSelectedFilterForDayview(given));
  given.pop();
  expect(stored).toEqual(chips);
});
