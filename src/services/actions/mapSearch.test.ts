/*
 * Tests the map's hotel search, the silent request for a city and the look-up of the place under
 * the centre, each with a stubbed client behind a store. Fake timers drive the polling: the helper
 * `search` starts a search without awaiting it, because a repeated poll waits for a clock that
 * only the test moves. The tests then advance the time and read the store.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { SearchProgress, SearchResultsResponse } from '@/store/model/search';
import type { SomeState } from '@/store/testing';
import { culture, lisbon, poiOption } from '@/testing/samples';
import { RequestCanceller } from '../RequestCanceller';
import { answering, createStoreWithClient, failing, waiting } from '../testing';
import { fakeRequestForMapplus, getLocationInfo, getMapPlusResults } from './mapSearch';

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

const request = { ...culture, ...lisbon };
const shownBefore = { hotels: [{ hotelId: '9', name: 'Shown before' }] };

const reply = (
  [status, firstPageStatus]: [SearchProgress, SearchProgress],
  some: Partial<SearchResultsResponse> = {},
): SearchResultsResponse => ({
  searchStatus: { status, firstPageStatus, completionPercentage: 50, searchId: 's' },
  correlationId: 'replied',
  hotels: [{ hotelId: '1', name: 'Found' }],
  ...some,
});

/**
 * The store starts with a finished earlier search, so `searchFinished` turning false proves that
 * the new one has begun. A `hotelMapPlus` in `state` would replace that start as a whole.
 */
const search = (getSearchResults: unknown, state: SomeState = {}, canceller = new RequestCanceller()) => {
  const store = createStoreWithClient(
    { hotelMapPlus: { results: shownBefore, searchFinished: true }, ...state },
    { getSearchResults },
  );
  store.dispatch(getMapPlusResults({ ...request }, canceller, 'correlation'));
  const shown = () => {
    const { results, searchFinished } = store.getState().hotelMapPlus;
    return [results.hotels?.[0]?.name, searchFinished];
  };
  return { store, canceller, shown };
};

// Variant A waits for `status`, so the third reply is the first to count. Variant B is content
// with `firstPageStatus`, which the second reply has completed.
test.each([
  ['A', 3],
  ['B', 2],
])('in variant %s the hotels shown before stay until pass %i', async (variant, passes) => {
  const replies = [
    reply(['PENDING', 'PENDING']),
    reply(['PENDING', 'COMPLETED']),
    reply(['COMPLETED', 'COMPLETED']),
  ];
  const getSearchResults = jest.fn(async () => ({ data: replies.shift(), headers: {} }));
  const { shown } = search(getSearchResults, { config: { hotelsSearchPerformanceImprovement: variant } });
  for (let pass = 1; pass < passes; pass++) {
    // The first request needs no waiting, the later ones come a second apart. For A the loop
    // covers passes 1 and 2 and leaves the third to the step after it; for B it covers pass 1
    // only.
    await jest.advanceTimersByTimeAsync(pass === 1 ? 0 : 1000);
    expect(shown()).toEqual(['Shown before', false]);
  }
  await jest.advanceTimersByTimeAsync(1000);
  expect(shown()).toEqual(['Found', true]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(getSearchResults).toHaveBeenCalledTimes(passes);
});

test('with the whole search its first page has ended, too', async () => {
  const getSearchResults = answering(reply(['COMPLETED', 'PENDING']));
  const { shown } = search(getSearchResults, { config: { hotelsSearchPerformanceImprovement: 'B' } });
  await jest.advanceTimersByTimeAsync(0);
  expect(shown()).toEqual(['Found', true]);
});

test('a failure brings back the hotels shown before', async () => {
  const { store, shown } = search(failing('No connection'));
  await jest.advanceTimersByTimeAsync(0);
  // On a failure the thunk itself dispatches just `setMapPlusError`, so the finished flag hangs on
  // how the store takes that action.
  expect(shown()).toEqual(['Shown before', true]);
  expect(store.getState().hotelMapPlus.errorMessage).toBe('No connection');
});

test('a cancelled search changes nothing any more', async () => {
  const { call, answer } = waiting();
  const { canceller, shown } = search(call);
  await jest.advanceTimersByTimeAsync(0);
  canceller.cancel();
  // This reply would end the search and show 'Found'. The canceller was used while the request was
  // in flight, so the reply is dropped and the flag stays false.
  answer(reply(['COMPLETED', 'COMPLETED']));
  await jest.advanceTimersByTimeAsync(5000);
  expect(shown()).toEqual(['Shown before', false]);
});

test('filters of the place follow the search', async () => {
  const flexible = { title: 'Flexible', filterOptions: [{ id: '1', label: 'Free cancellation', count: 1 }] };
  const offered = reply(['COMPLETED', 'COMPLETED'], {
    entity: { entity_id: lisbon.entityId!, entity_type: 'City' },
    covidFilter: flexible,
  });
  // Left over from another place: the search has to remove this option even though its own reply
  // brings no such filter.
  const elsewhere: SomeState = { poiFilter: { entity: null, allOptions: [poiOption('Colosseum')] } };
  const { store } = search(answering(offered), elsewhere);
  await jest.advanceTimersByTimeAsync(0);
  expect(store.getState().poiFilter.allOptions).toEqual([]);
  expect(store.getState().covidFilter).toMatchObject({ title: 'Flexible', entityId: lisbon.entityId });
});

test('a city that is only announced leaves no more than its correlation id', async () => {
  // The header is there so that the comparison of the whole state below would notice a stored
  // gateway.
  const getSearchResults = answering(reply(['PENDING', 'PENDING']), { 'x-gateway-servedby': 'gateway-2' });
  const store = createStoreWithClient({}, { getSearchResults });
  const before = store.getState();
  await store.dispatch(fakeRequestForMapplus({ ...request }, 'correlation'));
  expect(store.getState()).toEqual({ ...before, correlationId: 'replied' });
});

test('of two places under the centre the newer counts', async () => {
  const [first, second] = [waiting(), waiting()];
  const calls = [first.call, second.call];
  const store = createStoreWithClient({}, { getCurrentLocation: () => calls.shift()!() });
  store.dispatch(getLocationInfo({ ...culture, lat_lon: '1,1' }));
  store.dispatch(getLocationInfo({ ...culture, lat_lon: '2,2' }));
  // Answered in reverse order: the older look-up comes back last and must not overwrite 'Second'.
  second.answer({ city: { id: '2', name: 'Second' } });
  first.answer({ city: { id: '1', name: 'First' } });
  await jest.advanceTimersByTimeAsync(0);
  expect(store.getState().locationInfo).toMatchObject({ results: { city: { id: '2' } }, isFinished: true });
});
