/*
 * Checks which filters are written when a value is pressed, which filters hold a value, and what
 * the sections show as chosen. The press table builds a facet from the values on offer and a state
 * from plain ids, then compares the writes in their order. The last test covers the switch between
 * the applied filters and the chips as the source of what is shown.
 */
import type { AppliedFilter, FilterFacet, FilterFacetValue, SelectedFilter } from '@/store/model/filters';
import type { FiltersState } from '@/store/slices/filters';
import { filtersAfterPress, filterTypesOf, getShownFilters } from './linkedFilters';

const free = 'free_cancellation';
const onArrival = 'RoomRates_option_payOnArrival';

/**
 * The free cancellation id is also offered under meal_plan, which is not among its linked types: a
 * press there must write meal_plan alone. Chains 5 and 5,6 share a brand, so that one marks the
 * other.
 */
const offered: Record<string, string[]> = {
  covid: [free, onArrival],
  cancellation: [free, 'non_refundable'],
  meal_plan: ['breakfast', 'half_board', free],
  chain: ['1,2', '3', '5', '5,6'],
};

/**
 * Works only for the types listed above; pay_type and stars occur just as applied filters or in
 * lookups.
 */
const facetOf = (type: string): FilterFacet => ({
  type,
  values: offered[type]!.map(id => ({ id, label: id })),
});

const applied = (ids: Record<string, string[]>): FiltersState =>
  Object.fromEntries(Object.entries(ids).map(([type, ids]) => [type, { type, ids }]));

/** [section, pressed value, ids before, the filters written in their order] */
test.each<[string, string, Record<string, string[]>, [string, string[]][]]>([
  ['meal_plan', 'half_board', { meal_plan: [] }, [['meal_plan', ['half_board']]]],
  ['meal_plan', 'breakfast', { meal_plan: ['half_board'] }, [['meal_plan', ['breakfast', 'half_board']]]],
  ['meal_plan', 'half_board', { meal_plan: ['half_board'] }, [['meal_plan', []]]],
  ['meal_plan', 'breakfast', { meal_plan: ['no longer offered'] }, [['meal_plan', ['breakfast']]]],
  ['meal_plan', free, { meal_plan: [], covid: [], cancellation: [] }, [['meal_plan', [free]]]],
  ['chain', '3', { chain: ['1,2,9'] }, [['chain', ['1,2', '3']]]],
  ['chain', '5', { chain: ['5,6', '3'] }, [['chain', ['3']]]],
  ['chain', '5,6', { chain: ['5'] }, [['chain', []]]],

  [
    'covid',
    free,
    { covid: [], cancellation: ['x'] },
    [
      ['cancellation', ['x', free]],
      ['covid', [free]],
    ],
  ],
  [
    'cancellation',
    free,
    { covid: [], cancellation: [] },
    [
      ['covid', [free]],
      ['cancellation', [free]],
    ],
  ],
  [
    'cancellation',
    free,
    { covid: [free, onArrival, free], cancellation: [free] },
    [
      ['covid', [onArrival]],
      ['cancellation', []],
    ],
  ],
  [
    'covid',
    onArrival,
    { covid: [free], pay_type: [] },
    [
      ['pay_type', [onArrival]],
      ['covid', [free, onArrival]],
    ],
  ],
  ['cancellation', free, { cancellation: [] }, [['cancellation', [free]]]],
])('in %s, a press on %s with %j applied', (type, id, before, written) => {
  // The order counts: linked filters first, the pressed one last. The pressed filter is rebuilt
  // from the values on offer, so an id no longer offered goes, while a linked filter keeps its
  // other ids, such as x. Pressing chain 5 with 5,6 and 3 applied leaves 3, because 5 already
  // counts as chosen and both are given up.
  expect(filtersAfterPress(facetOf(type), id, applied(before))).toEqual(
    written.map(([type, ids]) => ({ type, ids })),
  );
});

// An id is linked only from one of its own filters: pay on arrival under cancellation is held by
// cancellation alone.
test.each([
  ['cancellation', free, ['covid', 'cancellation']],
  ['pay_type', onArrival, ['covid', 'pay_type']],
  ['cancellation', onArrival, ['cancellation']],
  ['stars', '5', ['stars']],
])('in %s, %s is held by %j', (type, id, types) => {
  expect(filterTypesOf(type, id)).toEqual(types);
});

test('with a flexibility filter, the chip of a linked value marks it in both filters', () => {
  const price: AppliedFilter = { type: 'price_buckets', ids: [], price_min: 50, nightType: 'per' };
  const filters = { price_buckets: price, ...applied({ covid: [], cancellation: [], stars: ['3'] }) };
  // The stars chip says 5 where the applied filter says 3, which shows which of the two wins. The
  // price chip must not touch the price filter, and a type without an applied filter gets an entry
  // of its own.
  const selectedFilters: SelectedFilter[] = [
    { type: 'price_buckets', id: '', label: '', price_min: 50, price_max: 50 },
    { type: 'cancellation', id: free, label: '', linkageType: 'covid' },
    { type: 'stars', id: '5', label: '' },
    { type: 'not known yet', id: '7', label: '' },
  ];
  const shownWith = (filterOptions: FilterFacetValue[]) =>
    getShownFilters({ filters, selectedFilters, covidFilter: { filterOptions } });
  // Without flexibility options the very same state object comes back, and the chips are not
  // consulted.
  expect(shownWith([])).toBe(filters);
  expect(shownWith([{ id: free, label: '' }])).toEqual({
    price_buckets: price,
    ...applied({ covid: [free], cancellation: [free], stars: ['5'], 'not known yet': ['7'] }),
  });
});
