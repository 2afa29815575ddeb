/*
 * Checks the selectors of the results screen, on states made directly with `stateOf` or
 * `createInitialState`, and on a live store where actions have to change the state between two
 * reads. The tables pin the edges: zero and missing values, half a coordinate, too few hotels. One
 * test compares lists by identity rather than content, since a new but equal list would make its
 * readers redraw.
 */
import { setFilter } from '../actions/filters';
import { setSearchResults } from '../actions/search';
import type { AppliedFilter } from '../model/filters';
import type { SearchParameters, SearchProgress, SearchStatus } from '../model/search';
import { createInitialState } from '../rootReducer';
import { createTestStore, stateOf } from '../testing';
import {
  getActiveFilterKeys,
  getCityLocation,
  getDisplayGeneralHotels,
  getFirstPageHotels,
  getNights,
  getSearchEntity,
  hasActiveFilters,
  isDayviewPageLoading,
  queryFilters,
} from './dayView';

const searchStatus = (status: SearchProgress): SearchStatus => ({
  status,
  firstPageStatus: status,
  completionPercentage: 0,
  searchId: '',
});

/**
 * The ids count from 0: `hotels(2)` holds "0" and "1".
 */
const hotels = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ hotelId: `${index}`, name: `Hotel ${index}` }));

// The price filter counts by its bounds and not by its ids, which are empty in both rows. A
// minimum of 0 with no maximum excludes nothing and is not active; a maximum of 300 is.
test.each<[AppliedFilter, string[]]>([
  [{ type: 'price_buckets', ids: [], price_min: 0, price_max: null }, []],
  [{ type: 'price_buckets', ids: [], price_min: null, price_max: 300 }, ['price_buckets']],
  [{ type: 'stars', ids: [] }, []],
  [{ type: 'stars', ids: ['5'] }, ['stars']],
])('%j makes %j active', (filter, active) => {
  const store = createTestStore();
  store.dispatch(setFilter(filter));
  expect(getActiveFilterKeys(store.getState())).toEqual(active);
  expect(hasActiveFilters(store.getState())).toBe(active.length > 0);
});

// Both replies lack hotels, so the first page stays the shared empty list although the results are
// replaced. The filter then changes the two lists made from filters and leaves that one alone.
test('lists are the same ones until what they are made of changes', () => {
  const store = createTestStore();
  const read = () =>
    [queryFilters, getActiveFilterKeys, getFirstPageHotels].map(select => select(store.getState()));

  const before = read();
  store.dispatch(setSearchResults({ searchStatus: searchStatus('PENDING') }));
  const withoutHotels = read();
  store.dispatch(setSearchResults({ searchStatus: searchStatus('COMPLETED') }));
  store.dispatch(setFilter({ type: 'stars', ids: ['5'] }));
  const filtered = read();

  expect([withoutHotels[0] === before[0], withoutHotels[1] === before[1]]).toEqual([true, true]);
  expect(filtered.map((list, index) => list === withoutHotels[index])).toEqual([false, false, true]);
});

// The nights of 30 March, 31 March and 1 April make 3. In much of Europe the clocks go forward on
// 31 March 2030, so these days can last 71 hours instead of 72. Without a checkout the stay counts
// as one night.
test.each<[SearchParameters, number]>([
  [{ checkin: '2030-03-30', checkout: '2030-04-02' }, 3],
  [{ checkin: '2030-03-30' }, 1],
  [{ checkin: '2030-03-30', checkout: '' }, 1],
])('%j is a stay of %i nights', (searchParameters, nights) => {
  expect(getNights(stateOf({ searchParameters }))).toBe(nights);
});

// A longitude of 0 is a real place, so coordinates are compared with null; a latitude alone is no
// destination. `NOT_STARTED` counts as loading, like `PENDING`.
test.each<[SearchParameters, SearchProgress, boolean]>([
  [{ entityId: '27' }, 'PENDING', true],
  [{ placeId: '27' }, 'NOT_STARTED', true],
  [{ latitude: 51.5, longitude: 0 }, 'PENDING', true],
  [{ latitude: 51.5 }, 'PENDING', false],
  [{ entityId: '27' }, 'COMPLETED', false],
])('a search for %j that is %s: loading is %s', (searchParameters, status, loading) => {
  const searchResults = { results: { searchStatus: searchStatus(status) } };
  expect(isDayviewPageLoading(stateOf({ searchParameters, searchResults }))).toBe(loading);
});

test('the city location names the city and its country, and nothing for other places', () => {
  const city = { entity_id: '1', entity_type: 'City', name: 'Porto' };
  const nation = { entity_id: '2', entity_type: 'Nation', name: 'Portugal' };
  const locate = (results: object) => getCityLocation(stateOf({ searchResults: { results } }));

  expect(locate({ entity: city, location: [city, nation] })).toEqual({
    cityId: '1',
    cityName: 'Porto',
    nationName: 'Portugal',
    nationId: '2',
  });
  // Here a nation is found, but the searched place is no city; in the next case the city lacks its
  // nation.
  expect(locate({ entity: nation, location: [nation] })).toBeNull();
  expect(locate({ entity: city, location: [city] })).toBeNull();
  expect(locate({})).toBeNull();
});

// A group needs 3 hotels. With 2 and 3, `a` is passed over for `b`; with 3 and 4, `a` wins by
// coming first in the order, not by size. In the last row `a` has no group at all and `b` is too
// small.
test.each([
  [{ a: 2, b: 3 }, 'b'],
  [{ a: 3, b: 4 }, 'a'],
  [{ b: 2 }, undefined],
])('of recommended groups with %j hotels, %s is shown', (sizes, shown) => {
  const groups = Object.entries(sizes).map(([type, size]) => [
    type,
    { hotelsTitle: type, hotels: hotels(size) },
  ]);
  const state = stateOf({
    recommendGeneralHotels: {
      generalHotels: { displayGeneralTypeSort: ['a', 'b'], generalHotelsList: Object.fromEntries(groups) },
    },
  });
  expect(getDisplayGeneralHotels(state)?.hotelsTitle).toBe(shown);
});

// The three states hold the place inside the results, beside them, and nowhere; the last gives an
// empty record, not undefined.
test('the searched place is found in results as well as in what other screens hand over', () => {
  const entity = { name: 'Porto' };
  const handedOver = [{ results: { entity } }, { entity }, {}].map(searchResults =>
    getSearchEntity(createInitialState({ searchResults })),
  );
  expect(handedOver).toEqual([entity, entity, {}]);
});
