/*
 * Checks the pure functions that translate between presses on filters and the groups written for
 * them. Small builders make groups, the applied state and a short text of what is written, so that
 * each case fits in one row of a table.
 */
import type { ReviewFilterGroup } from '@/store/model/reviews';
import type { ReviewsFiltersState } from '@/store/slices/reviewsFilters';
import { filtersForOption, filtersForTag, groupsOnOffer, optionInForce, selectedTag } from './reviewFilters';

const group = (type: string, ...ids: string[]): ReviewFilterGroup => ({
  type,
  title: type,
  values: ids.map(id => ({ id, title: id, label: id, count: 1 })),
});
/**
 * Each of the four types is there even without a choice: { sort: 'lowest' } gives sort the ids
 * ['lowest'] and the others an empty list.
 */
const applied = (chosen: Record<string, string> = {}): ReviewsFiltersState =>
  Object.fromEntries(
    ['sort', 'filter_locale', 'image', 'tags'].map(type => [
      type,
      { type, ids: chosen[type] ? [chosen[type]] : [] },
    ]),
  );
/**
 * An empty list leaves nothing after the sign: image without ids reads 'image='.
 */
const written = (filters: { type: string; ids: string[] }[]) =>
  filters.map(({ type, ids }) => `${type}=${ids}`).join(' ');

const languages = group('filter_locale', 'all', 'de', 'pt');
const sorts = group('sort', 'newest', 'lowest');

// A choice is undone by pressing it again or by 'all', and both write an empty list. Sorts have no
// 'all': with 'lowest' in force, their first option is written by its id.
test.each([
  [languages, {}, 'all', 'de', 'filter_locale=de'],
  [languages, { filter_locale: 'de' }, 'de', 'pt', 'filter_locale=pt'],
  [languages, { filter_locale: 'de' }, 'de', 'de', 'filter_locale='],
  [languages, { filter_locale: 'de' }, 'de', 'all', 'filter_locale='],
  [sorts, {}, 'newest', 'newest', 'sort='],
  [sorts, { sort: 'lowest' }, 'lowest', 'newest', 'sort=newest'],
])('%j with %j: %s is in force, a press on %s writes %s and clears the tags', (...row) => {
  const [options, chosen, inForce, pressed, expected] = row;
  expect(optionInForce(options, applied(chosen))?.id).toBe(inForce);
  const filters = filtersForOption(options, applied(chosen), pressed);
  expect(written(filters)).toBe(`${expected} image= tags=`);
});

test.each([
  ['all', 'image= tags='],
  ['1', 'image=1 tags='],
  ['4', 'image= tags=4'],
])('the tag %s writes %s and is then the selected one', (id, expected) => {
  const filters = filtersForTag(id);
  expect(written(filters)).toBe(expected);
  // Goes the way back, too: keyed by type as in the store, the filters must yield the tag that was
  // pressed. For '1' it is found in image, as tags is empty.
  expect(selectedTag(Object.fromEntries(filters.map(filter => [filter.type, filter])))).toBe(id);
});

const tags = group('tags', '1', '4');

// A newer group takes the place of the first one of its type only if it still has the choice: with
// 'pt' chosen and only 'all' on offer, the first languages stay.
test.each<[string, ReviewFilterGroup[] | undefined, Record<string, string>, string[]]>([
  ['other groups', [group('filter_locale', 'all', 'de'), tags], { filter_locale: 'de' }, ['all,de', '1,4']],
  ['no groups', undefined, { filter_locale: 'de' }, ['all,de,pt', '1,4']],
  ['no such language', [group('filter_locale', 'all'), tags], { filter_locale: 'pt' }, ['all,de,pt', '1,4']],
  ['no such tag', [languages, group('tags', '4')], { image: '1' }, ['all,de,pt', '1,4']],
  ['one more group', [sorts, languages], {}, ['all,de,pt', '1,4', 'newest,lowest']],
])('filtered reviews that bring %s leave a way back', (_, now, chosen, expected) => {
  const groups = groupsOnOffer([languages, tags], now, applied(chosen));
  expect(groups.map(({ values }) => values.map(({ id }) => id).join())).toEqual(expected);
});
