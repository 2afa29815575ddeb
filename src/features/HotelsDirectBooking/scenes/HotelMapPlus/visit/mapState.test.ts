/*
 * Checks the state of the map as a chain of plain values: a state is opened, changed by the search
 * box or the store, and compared with the one before it to get the steps to take. Steps depend on
 * what has just ended, so most cases first pass through a running search or lookup. No component
 * is rendered.
 */
import { lisbon } from '@/testing/samples';
import type { Found } from '../foundHotels';
import {
  changeSearch,
  followStore,
  type MapState,
  openMap,
  type Step,
  selectHotel,
  stepsAfter,
} from './mapState';

const box = { n_e_lat: 2, n_e_lng: 2, s_w_lat: 1, s_w_lng: 1 };
const rome = { entity_id: '2', entity_type: 'City', name: 'Rome' };

/**
 * Settled by default: one hotel, and nothing under way. Tests override just what differs.
 */
const foundHotels = (some: Partial<Found> = {}): Found => ({
  results: { hotels: [{ hotelId: '7', name: 'Hotel' }], mapBoundary: box },
  city: { entity_id: lisbon.entityId!, entity_type: 'City' },
  isSearching: false,
  hasFailed: false,
  awaitsResults: false,
  haveResultsFailed: false,
  centre: {},
  isLookingUp: false,
  device: {},
  ...some,
});
/**
 * The empty boundary matters as much as the missing hotels: without either there is no area to go
 * to.
 */
const nothing: Partial<Found> = { results: { hotels: [], mapBoundary: {} } };
const searching = { isSearching: true };
const search = { ...lisbon, searchText: lisbon.entityName };
const opened = openMap(foundHotels(), search);
const inRome = { ...search, entityId: rome.entity_id, entityName: rome.name, searchText: rome.name };

/** The map during a search, as if it had been there from the start. */
const during = (state = opened) => followStore(state, foundHotels(searching));
/**
 * The centre is looked up while there are no hotels; with some, the place would not count as empty
 * afterwards.
 */
const lookingUp = (state = opened) => followStore(state, foundHotels({ ...nothing, isLookingUp: true }));

// Steps are compared in full and in order, the state only in the fields named. An empty area has
// its centre looked up, an empty place doesn't. A failed search goes back to Lisbon, but where the
// first hotels never came, the place is still to be reached.
test.each<[string, MapState, Partial<Found>, Step[], Partial<MapState>]>([
  ['an area', during(), {}, [], {}],
  ['an empty area', during(), nothing, ['tellEmptySearch', 'lookUpCentre'], { hasNoHotels: false }],
  ['a place', during(changeSearch(opened, inRome)), {}, ['goToPlace'], { isGoingToPlace: true }],
  [
    'a place without hotels',
    during(changeSearch(opened, inRome)),
    nothing,
    ['tellEmptySearch'],
    { isGoingToPlace: false, hasNoHotels: true },
  ],
  [
    'a place, in vain',
    during(changeSearch(opened, inRome)),
    { hasFailed: true },
    [],
    { isGoingToPlace: false, entityId: lisbon.entityId, search },
  ],
  [
    'the first hotels, in vain',
    openMap(foundHotels({ ...searching, results: {} }), search),
    { hasFailed: true, results: {} },
    ['tellEmptySearch'],
    { isGoingToPlace: true },
  ],
])('after a search for %s', (_, before, found, steps, expected) => {
  const now = followStore(before, foundHotels(found));
  expect(now).toMatchObject(expected);
  expect(stepsAfter(before, now)).toEqual(steps);
});

const hotels = ['7', '8'].map(hotelId => ({ hotelId, name: 'Hotel', price: '£90' }));
/**
 * The flag is set after selectHotel, which resets it to false as for a choice of the map's own.
 */
const choose = (hotelId: string): MapState => ({
  ...selectHotel(opened, { hotelId, name: 'Hotel', price: '£80' }),
  isHotelChosen: true,
});

test.each<[string, MapState, Partial<Found>, string]>([
  ['the traveller’s hotel at its new price', choose('8'), {}, '8'],
  ['the traveller’s hotel after a search in vain', choose('8'), { hasFailed: true }, '8'],
  ['the first hotel where the traveller’s isn’t found again', choose('9'), {}, '7'],
  ['the first hotel where the card was put away', { ...choose('8'), selectedHotel: undefined }, {}, '7'],
  ['the first hotel of another place', changeSearch(choose('8'), inRome), {}, '7'],
  ['the first hotel where the map had chosen', { ...choose('8'), isHotelChosen: false }, {}, '7'],
])('after a search there is %s', (_, before, found, expected) => {
  // The old hotel cost £80 and the new ones cost £90, so the identity check below fails if the old
  // object is kept.
  const now = followStore(during(before), foundHotels({ results: { hotels, mapBoundary: box }, ...found }));
  expect(now.selectedHotel).toBe(hotels.find(({ hotelId }) => hotelId === expected));
  // For "9", the viewed ids go from 7, 9 to 9, 7: falling back to the first hotel moves its id to
  // the end.
  expect(now.viewedHotels.at(-1)).toBe(expected);
});

// Without any place under the centre, the searched one is taken to be there still. Coming back to
// it after having left searches again instead of telling that it has no hotels.
test.each([
  ['its own place', lookingUp(), { city: { id: lisbon.entityId!, name: '' } }, ['tellNoHotelsHere']],
  ['no place at all', lookingUp(), {}, ['tellNoHotelsHere']],
  ['another city', lookingUp(), { city: { id: '2', name: '' } }, ['offerOtherPlace', 'tellSearchButton']],
  [
    'a district alone',
    lookingUp(),
    { district: { id: '3', name: '' } },
    ['offerOtherPlace', 'tellSearchButton'],
  ],
  ['its own place again', lookingUp({ ...opened, hasLeftPlace: true }), {}, ['search']],
])('under the centre lies %s', (_, before, centre, steps) => {
  const now = followStore(before, foundHotels({ ...nothing, centre }));
  expect(stepsAfter(before, now)).toEqual(steps);
});

// Other dates leave the map where it is; another place makes it go there.
test.each([
  ['dates', { ...search, checkout: '2030-06-20' }, { isGoingToPlace: false, entityId: lisbon.entityId }],
  ['a place', inRome, { isGoingToPlace: true, entityId: '2', searchedPlace: { entity_id: '2' } }],
])('changing %s searches once, though the search box hands the change back', (_, change, expected) => {
  // The empty text is filled with the name of the place, so the state holds a search that differs
  // from the one handed in.
  const now = changeSearch(opened, { ...change, searchText: '' });
  expect(now).toMatchObject(expected);
  expect(stepsAfter(opened, now)).toEqual(['search']);
  // The very same object must come back, or the echo of the search box would count as another
  // change.
  expect(changeSearch(now, now.search)).toBe(now);
});

test('what was changed before the results were there is searched after them', () => {
  const waiting = openMap(foundHotels({ ...searching, awaitsResults: true, results: {} }), search);
  const changed = changeSearch(waiting, inRome);
  expect(stepsAfter(waiting, changed)).toEqual([]);
  // The arriving hotels belong to the old search. Rome therefore stays the place to reach, and the
  // search that waited is sent after the step to go there.
  const now = followStore(changed, foundHotels());
  expect(stepsAfter(changed, now)).toEqual(['goToPlace', 'search']);
  expect(now).toMatchObject({ entityId: '2', isGoingToPlace: true });
});
