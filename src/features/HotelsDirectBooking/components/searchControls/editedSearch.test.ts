/*
 * Checks which stays can be taken over into a search, and what changes in the search when another
 * destination is chosen.
 */
import { isUsableStay, withDestination } from './editedSearch';

// Late on 12 June 2030: a stay from that day still has to count as ahead.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 12, 23, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['from today', '2030-06-12', '2030-06-13', true],
  ['from yesterday', '2030-06-11', '2030-06-14', false],
  ['without a night', '2030-06-20', '2030-06-20', false],
  ['the wrong way round', '2030-06-20', '2030-06-19', false],
  ['with a day that doesn’t exist', '2030-06-20', '2030-06-31', false],
  ['without an end', '2030-06-20', undefined, false],
])('whether a stay %s can be taken over', (_, checkin, checkout, expected) => {
  expect(isUsableStay(checkin, checkout)).toBe(expected);
});

/**
 * Has two rooms for two adults, so a change of adults shows in the rooms: one adult leaves min(2,
 * 1) = 1 room, three adults leave both.
 */
const search = {
  entityId: '1',
  entityName: 'Lisbon',
  searchText: 'Lisbon',
  latitude: 38.7,
  longitude: -9.1,
  placeId: '1',
  checkin: '2030-07-01',
  checkout: '2030-07-04',
  adults: 2,
  rooms: 2,
  childrenAges: '5',
};
const rome = { entityId: '2', entityName: 'Rome', searchText: 'Rome', latitude: null, longitude: null };

// A stay that has begun loses only its days; its travellers are still taken over. Zero adults
// change neither adults nor rooms.
test.each([
  ['nothing else', [], {}],
  [
    'a stay and travellers',
    ['2030-08-01', '2030-08-02', 1, ''],
    { checkin: '2030-08-01', checkout: '2030-08-02', adults: 1, rooms: 1, childrenAges: '' },
  ],
  ['a stay that has begun', ['2030-06-11', '2030-06-14', 3, '4,7'], { adults: 3, childrenAges: '4,7' }],
  ['no adults', [undefined, undefined, 0], {}],
] as const)('a destination that brings %s', (_, [checkin, checkout, adults, childrenAges], changed) => {
  expect(
    withDestination(search, ['2', null, null, 'Rome', undefined, checkin, checkout, adults, childrenAges]),
  ).toEqual({ ...search, ...rome, placeId: undefined, ...changed });
});
