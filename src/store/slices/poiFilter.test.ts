/*
 * Table tests for the quick-select options of the reducer. Each case builds a state from
 * one-letter ids, runs its actions through the reducer from left to right, and compares the ids
 * that are left, joined into one text.
 */
import { poiOption } from '@/testing/samples';
import { resetPoiQuickSelectOption, setPoiQuickSelectOption } from '../actions/poi';
import { stateOf } from '../testing';
import { poiFilter } from './poiFilter';

/**
 * Each letter becomes one option, so 'dab' offers d, a and b in that order, and '' offers none.
 */
const offering = (ids: string, defaultId?: string) =>
  stateOf({
    poiFilter: {
      defaultPoiItem: defaultId ? poiOption(defaultId) : null,
      quickSelectOptions: [...ids].map(poiOption),
    },
  }).poiFilter;

const choose = (id: string) => setPoiQuickSelectOption(poiOption(id));
const reset = resetPoiQuickSelectOption();

test.each([
  { offered: 'dab', defaultId: 'd', actions: [choose('c')], expected: 'cdab' },
  { offered: 'dab', defaultId: 'd', actions: [choose('c'), choose('e')], expected: 'edab' },
  { offered: 'dab', defaultId: 'd', actions: [choose('c'), reset, reset], expected: 'dab' },
  { offered: 'ab', defaultId: undefined, actions: [choose('c')], expected: 'cb' },
  { offered: 'ab', defaultId: undefined, actions: [reset], expected: 'b' },
  { offered: '', defaultId: undefined, actions: [choose('c')], expected: 'c' },
])('$offered with default $defaultId becomes $expected', ({ offered, defaultId, actions, expected }) => {
  // `reduce` also passes an index and the array, which the reducer ignores.
  const { quickSelectOptions } = actions.reduce(poiFilter, offering(offered, defaultId));
  expect(quickSelectOptions.map(({ id }) => id).join('')).toBe(expected);
});
