/*
 * Checks which applied filters count as narrowing the results, and how chips and sort order add up
 * to a number of choices.
 */
import { POI, PRICE_BUCKETS, STARS } from '@/store/constants';
import type { AppliedFilter } from '@/store/model/filters';
import { countChoices, leaveHotelsOut } from './filterState';

const castle = {
  id: '1',
  name: 'Castle',
  type: '',
  icon: '',
  coordinate: '',
  image_url: '',
  sub_poi_type: '',
};

test.each<[AppliedFilter, boolean]>([
  [{ type: STARS, ids: [] }, false],
  [{ type: STARS, ids: ['5'] }, true],
  [{ type: PRICE_BUCKETS, ids: [], price_min: null, price_max: null, nightType: 'per' }, false],
  [{ type: PRICE_BUCKETS, ids: [], price_min: 0, price_max: 200 }, true],
  [{ type: POI, ids: [], poi: null }, false],
  [{ type: POI, ids: [], poi: castle }, true],
])('%j is in force: %s', (filter, isActive) => {
  // The empty chain filter never counts, so the second one decides. A price from 0 to 200 is in
  // force through its upper end alone.
  expect(leaveHotelsOut([{ type: 'chain', ids: [] }, filter])).toBe(isActive);
});

const chips = [1, 2, 3].map(id => ({ type: STARS, id: String(id), label: '' }));

test.each([
  [[], '-relevance', 0],
  [[], 'price', 1],
  [chips, '-relevance', 3],
  [chips, 'price', 4],
])('%j chips in the order %s are %i choices', (selected, sort, count) => {
  // Any order but '-relevance' adds one: three chips sorted by price make 3 + 1 = 4.
  expect(countChoices(selected, sort)).toBe(count);
});
