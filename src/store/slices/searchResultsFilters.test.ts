/*
 * Tests how the offered filters take new counts from a reply. Labels show where a value came from:
 * 'held' was there before, 'new' is from the reply.
 */
import { updateSearchResultsFilter } from '../actions/search';
import type { FilterFacet } from '../model/filters';
import { searchResultsFilters } from './searchResultsFilters';

const facet = (type: string, counts: Record<string, number>, label = 'held'): FilterFacet => ({
  type,
  values: Object.entries(counts).map(([id, count]) => ({ id, label, count })),
});

test('an update refreshes counts, but neither adds nor moves anything', () => {
  const held = [
    facet('stars', { five: 9 }),
    facet('meal_plan', { a: 1, b: 2, c: 3 }),
    facet('chain', { x: 4 }),
  ];
  // The reply has another order, an extra filter and an extra value d, and it lacks `chain`. None
  // of this may change what is offered.
  const reply = [
    facet('district', { centre: 7 }, 'new'),
    facet('meal_plan', { d: 2, c: 5 }, 'new'),
    facet('stars', { five: 1 }, 'new'),
  ];

  // `stars` is not a counted filter and keeps its 9. Values a and b are missing from the reply and
  // drop to 0.
  expect(searchResultsFilters(held, updateSearchResultsFilter(reply))).toEqual([
    facet('stars', { five: 9 }),
    {
      type: 'meal_plan',
      values: [
        { id: 'a', label: 'held', count: 0 },
        { id: 'b', label: 'held', count: 0 },
        { id: 'c', label: 'new', count: 5 },
      ],
    },
    facet('chain', { x: 0 }),
  ]);
});

// The longer list of brands wins from either side, while the count of 8 gives way to 3.
test.each([
  ['101,102', '102', '101,102'],
  ['102', '101,102', '101,102'],
])('a chain offered as %s and counted as %s goes on as %s', (held, replied, expected) => {
  const update = updateSearchResultsFilter([facet('chain', { [replied]: 3 })]);
  expect(searchResultsFilters([facet('chain', { [held]: 8 })], update)).toEqual([
    facet('chain', { [expected]: 3 }),
  ]);
});
