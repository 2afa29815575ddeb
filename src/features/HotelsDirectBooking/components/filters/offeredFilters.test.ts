/*
 * Checks which filters get a section in the modal, in which order, and which sort option shows as
 * current. Each table row runs one pure function on small made-up facets or option names, so no
 * store or drawing is needed.
 */
import { isWorthShowing, offeredFilters } from './offeredFilters';
import { currentSortOption } from './sortOptions';

/**
 * The ids are the positions of the counts: `facet('district', 0, 2)` has the values '0' and '1'.
 * Without counts there are no values at all.
 */
const facet = (type: string, ...counts: (number | undefined)[]) => ({
  type,
  values: counts.map((count, id) => ({ id: String(id), label: '', count })),
});

test('the flexibility filter stands first when there is one', () => {
  const { values } = facet('covid', 3);
  const types = (filterOptions: typeof values) =>
    offeredFilters([facet('stars')], { title: 'Flexible', filterOptions }).map(({ type }) => type);
  expect([types(values), types([])]).toEqual([['covid', 'stars'], ['stars']]);
});

test.each([
  ['a count', facet('district', 0, 2), true],
  ['no hotel', facet('district', 0, 0), false],
  ['no hotel, but a choice', facet('meal_plan', 0), true],
  ['values that nobody has counted', facet('chain', undefined), true],
  ['deals without a count', facet('discounts', 0), true],
  ['no deals', facet('discounts'), false],
  ['steps of its own', facet('stars'), true],
])('%s decides whether a filter has a section', (_, facet, isShown) => {
  // Only the meals have a choice applied. Its id '0' keeps their section although the count is 0,
  // where the district with 0 and 0 loses its own.
  const ids = facet.type === 'meal_plan' ? ['0'] : [];
  expect(isWorthShowing(facet, { type: facet.type, ids })).toBe(isShown);
});

test.each([
  ['-rating', ['price', '-rating', '-hotel_rating'], '-rating'],
  ['-rating', ['price', '-hotel_rating'], '-hotel_rating'],
  ['-hotel_rating', ['-rating'], '-rating'],
  ['distance', ['-rating'], undefined],
])('order %s among %j shows as %s', (sortType, offered, shown) => {
  // An exact match wins over its twin, so '-rating' stays itself while both are on offer.
  // 'distance' has no twin and finds nothing.
  const options = offered.map(type => ({ type, optionName: type }));
  expect(currentSortOption(options, sortType)?.type).toBe(shown);
});
