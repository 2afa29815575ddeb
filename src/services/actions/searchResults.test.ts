/*
 * Tests the first page of a search, with its polling, and the further pages, through a real store
 * and a faked client. Time is faked as well, so a test decides when a poll is due and what the
 * clock says. Most tests go through `searching`, which starts a first page and hands back the
 * store, the pending pass and the canceller; `paging` does the same for a further page on top of
 * three held hotels. The device storage is shared between tests and therefore emptied before each.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { listenForMiniEvents } from '@/analytics/testing';
import type { Config } from '@/platform/configuration';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import type { AppliedFilter, FilterFacet } from '@/store/model/filters';
import type { PoiFilter } from '@/store/model/poi';
import type {
  SearchProgress,
  SearchResultHotel,
  SearchResultsResponse,
  SearchStatus,
} from '@/store/model/search';
import type { SomeState } from '@/store/testing';
import { culture, poiOption } from '@/testing/samples';
import type { SearchRequest } from '../endpoints/search';
import { RequestCanceller } from '../RequestCanceller';
import { answering, createStoreWithClient, failing, waiting } from '../testing';
import { getSearchResultsFirstPage, paginateSearchResults } from './searchResults';

const GATEWAY = 'x-gateway-servedby';
/**
 * Months count from 0, so this is 3 June 2030. The gateway tests expect this moment as setTime.
 */
const now = Date.UTC(2030, 5, 3);

beforeEach(async () => {
  jest.useFakeTimers({ now });
  // A first page writes the gateway that answered to the storage, and the next test would
  // otherwise send it along.
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * A new record for each call, since a search writes pageKey into the one it gets.
 */
const request = (some: Partial<SearchRequest> = {}): SearchRequest => ({
  ...culture,
  entityId: '27539733',
  ...some,
});

const hotels = (...ids: number[]): SearchResultHotel[] =>
  ids.map(id => ({ hotelId: `${id}`, name: `Hotel ${id}` }));

/**
 * One status stands for the search and its first page alike. With two, as in ['PENDING',
 * 'COMPLETED'], the first page is complete while the search still runs.
 */
const reply = (
  [status, firstPageStatus = status]: [SearchProgress, SearchProgress?],
  some: Partial<SearchResultsResponse> = {},
): SearchResultsResponse => ({
  searchStatus: { status, firstPageStatus, completionPercentage: 50, searchId: 's1' },
  correlationId: 'replied',
  hotels: hotels(1, 2),
  ...some,
});

/** A back end that gives these replies, one after the other. */
const replying = (...replies: SearchResultsResponse[]) =>
  jest.fn(async (..._args: unknown[]) => ({ data: replies.shift(), headers: { [GATEWAY]: 'gateway-2' } }));

/**
 * The pass is returned without being awaited, so that a test can look at the state at once,
 * cancel, or move the clock first. To await it is up to the test.
 */
const searching = (
  getSearchResults: unknown,
  state: SomeState = {},
  search = request(),
  canceller = new RequestCanceller(),
) => {
  const store = createStoreWithClient(state, { getSearchResults });
  const pass = store.dispatch(getSearchResultsFirstPage(search, 'cycle', canceller, 'correlation'));
  return { store, pass, canceller };
};

/**
 * Gives undefined where no hotels are held, which is different from an empty list.
 */
const idsOf = ({ results }: { results?: { hotels?: SearchResultHotel[] } }) =>
  results?.hotels?.map(({ hotelId }) => Number(hotelId));

const variant = (hotelsSearchPerformanceImprovement: string): Partial<Config> => ({
  hotelsSearchPerformanceImprovement,
});

// The last column is searchFinished as seen after each of the four replies. The second reply is
// the first to call its first page complete. In B and C the flag is not there yet at that look but
// is at the third, while the search goes on; in A it waits for the fourth reply, which completes
// the whole search.
test.each([
  ['A', 1000, [false, false, false, true]],
  ['B', 500, [false, false, true, true]],
  ['C', 500, [false, false, true, true]],
])(
  'in variant %s a running search is asked again after %i ms, until it is complete',
  async (letter, pause, finished) => {
    const getSearchResults = replying(
      reply(['PENDING'], { hotels: hotels(1) }),
      reply(['PENDING', 'COMPLETED'], { hotels: hotels(2, 1) }),
      reply(['PENDING', 'COMPLETED'], { hotels: hotels(2, 1) }),
      reply(['COMPLETED'], { hotels: hotels(2, 3) }),
    );
    const search = request();
    const { store } = searching(getSearchResults, { config: variant(letter) }, search);
    const seen = [];
    for (const passes of [1, 2, 3, 4]) {
      // Looks 1 ms before the pause is over: the reply has been stored by then, and the next
      // request must not have gone out. The last millisecond below lets it go.
      await jest.advanceTimersByTimeAsync(pause - 1);
      expect(getSearchResults).toHaveBeenCalledTimes(passes);
      const { searchResults } = store.getState();
      seen.push([idsOf(searchResults), searchResults.searchFinished]);
      await jest.advanceTimersByTimeAsync(1);
    }
    // A poll replaces the hotels held, it doesn't add to them: [1] becomes [2, 1], and at the end
    // [2, 3].
    expect(seen).toEqual([[1], [2, 1], [2, 1], [2, 3]].map((ids, pass) => [ids, finished[pass]]));
    // Far longer than either pause, so a poll after the complete reply would show as a fifth call.
    await jest.advanceTimersByTimeAsync(10_000);
    expect(getSearchResults).toHaveBeenCalledTimes(4);

    const isFast = letter !== 'A';
    // The skipped third argument is the gateway, which has tests of its own below. The rest are
    // the fixed true, the place filter switch, the fast search switch and the correlation id.
    for (const [sent, token, , ...more] of getSearchResults.mock.calls) {
      // Compared by identity: polls must send the very same record, not a copy of it.
      expect(sent).toBe(search);
      expect(token).toBeInstanceOf(AbortSignal);
      expect(more).toEqual([true, false, isFast, 'correlation']);
    }
    expect(search.pageKey).toBe('HotelsDayView');
  },
);

// A completed search completes its first page whatever the reply says of it. While the search
// runs, the reply's own word counts, and an empty or absent one falls back to the status of the
// search.
test.each([
  ['COMPLETED', 'PENDING', 'COMPLETED'],
  ['PENDING', 'COMPLETED', 'COMPLETED'],
  ['PENDING', '', 'PENDING'],
  ['PENDING', undefined, 'PENDING'],
])('while a search is %s, a first page called “%s” is %s', async (status, firstPageStatus, expected) => {
  const searchStatus = { status, firstPageStatus, searchId: 's1' } as SearchStatus;
  const { store } = searching(replying(reply(['PENDING'], { searchStatus })));
  await jest.advanceTimersByTimeAsync(0);
  expect(store.getState().searchResults.results?.searchStatus?.firstPageStatus).toBe(expected);
});

// NOT_STARTED counts as under way, like PENDING. Without a variant in the configuration the pause
// is 1000 ms.
test('a search that hasn’t started yet is asked again', async () => {
  const getSearchResults = replying(reply(['NOT_STARTED'], { hotels: [] }), reply(['COMPLETED']));
  const { store } = searching(getSearchResults);
  await jest.advanceTimersByTimeAsync(1000);
  expect(store.getState().searchResults.searchFinished).toBe(true);
  expect(idsOf(store.getState().searchResults)).toEqual([1, 2]);
});

// Of the three filters two stay: stars has no values and price_buckets has null, and both get an
// empty list. The chain filter has a null among its values, so it is left out and logged, its
// values written into the event name as [null]. A covid filter without options is not stored.
test('a reply with gaps is mended: a hotel that comes twice, filters without values or options', async () => {
  const events = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const data = {
    hotels: hotels(1, 2, 1),
    filters: [{ type: 'stars' }, { type: 'price_buckets', values: null }, { type: 'chain', values: [null] }],
    covidFilter: { title: 'Flexible' },
  } as unknown as SearchResultsResponse;
  const { store, pass } = searching(replying(reply(['COMPLETED'], data)));
  await pass;
  const { searchResults, searchResultsFilters, covidFilter } = store.getState();
  expect(idsOf(searchResults)).toEqual([1, 2]);
  expect(searchResultsFilters.map(({ values }) => values)).toEqual([[], []]);
  expect(covidFilter.filterOptions).toEqual([]);
  expect(events).toHaveBeenCalledWith('Filter_Debug_chain_[null]', {});
});

test('a new search forgets the last one at once', () => {
  // The client never answers here, and nothing is awaited: what is checked below is what the
  // dispatch itself has done before it returned.
  const { store } = searching(waiting().call, {
    searchResults: {
      results: reply(['COMPLETED']),
      searchFinished: true,
      searchResultsEndReached: true,
      searchResultsStale: true,
      error: true,
    },
    hotelMapPlus: { searchFinished: true },
    recommendGuestHotels: { finishedLoading: true, guestHotels: { position: 3 } },
    recommendGeneralHotels: { finishedLoading: true, generalHotels: { position: 3 } },
  });
  expect(store.getState()).toMatchObject({
    searchResults: {
      results: {},
      searchFinished: false,
      searchResultsEndReached: false,
      searchResultsStale: false,
      error: false,
    },
    hotelMapPlus: { searchFinished: false },
    recommendGuestHotels: { finishedLoading: false, guestHotels: {} },
    recommendGeneralHotels: { finishedLoading: false, generalHotels: {} },
  });
  // toMatchObject ignores additional fields, so the empty results above don't prove that the
  // hotels are gone.
  expect(idsOf(store.getState().searchResults)).toBeUndefined();
});

const poiFilter = (entityId: string, ...options: string[]): PoiFilter => ({
  entity: { id: entityId, name: '', type: 'City', coordinate: '' },
  defaultPoiItem: null,
  poiFilterTitle: '',
  poiRecommendCardTitle: '',
  poiTypeIconMapping: {},
  translations: {},
  quickSelectOptions: [],
  allOptions: options.map(poiOption),
  clusterList: [],
  QUICKSELECT_OPTIONS_LIMIT: 4,
});
const facetValue = { id: 'flexible', label: 'Flexible' };

// The filters are held for the text "7". Places are compared strictly, so the number 7 is another
// place, and so is none at all.
test.each<[string, unknown, boolean]>([
  ['the same place', '7', true],
  ['another place', '8', false],
  ['no place', null, false],
  ['the same digits as a number', 7, false],
])('searching %s, filters offered for a place stay: %p → %p', (_, entityId, stay) => {
  // The request stays unanswered, so no reply can offer filters again and hide that they were
  // dropped.
  const { store } = searching(
    waiting().call,
    { covidFilter: { entityId: '7', filterOptions: [facetValue] }, poiFilter: poiFilter('7', 'tower') },
    request({ entityId: entityId as string }),
  );
  const { covidFilter, poiFilter: held } = store.getState();
  // Both filters follow the same rule, so they stay or go together.
  expect([covidFilter.filterOptions.length, held.allOptions.length]).toEqual(stay ? [1, 1] : [0, 0]);
});

const amenities = (...counts: [string, number][]): FilterFacet => ({
  type: 'amenities',
  values: counts.map(([id, count]) => ({ id, label: id, count })),
});
/**
 * Applied filters travel as percent-encoded JSON, so they are built that way here too.
 */
const applied = (...filters: AppliedFilter[]) => encodeURIComponent(JSON.stringify(filters));
const replaced = [amenities(['Spa', 1], ['Bar', 2])];

// Held are Gym 5 and Spa 9; the reply brings Spa 1 and Bar 2. Without a choice, or with a price
// range alone, the reply replaces what is held. With stars chosen the held options stay and take
// new counts: Spa falls to 1, Gym is not in the reply and gets 0, and Bar is not added. The empty
// price filter beside the stars makes no difference.
test.each<[string, string | undefined, FilterFacet[]]>([
  ['no filters at all', undefined, replaced],
  ['only a price range', applied({ type: 'price_buckets', ids: [], price_min: 50 }), replaced],
  [
    'chosen stars',
    applied({ type: 'price_buckets', ids: [] }, { type: 'stars', ids: ['4'] }),
    [amenities(['Gym', 0], ['Spa', 1])],
  ],
])('with %s the offered filters follow the reply', async (_, filters, expected) => {
  const { store, pass } = searching(
    replying(reply(['COMPLETED'], { filters: replaced })),
    { searchResultsFilters: [amenities(['Gym', 5], ['Spa', 9])] },
    request({ filters }),
  );
  await pass;
  expect(store.getState().searchResultsFilters).toEqual(expected);
});

// The four replies offer 900, 500, 2100 and 1400 in turn. The first search has no filters and sets
// 900. With stars chosen for the same stay, 500 is ignored. A later checkout makes 2100 the new
// maximum although the stars are still chosen, and 1400 is ignored in its turn.
test('with chosen filters the prices on offer stay those of the stay, and follow it when it changes', async () => {
  const prices = (maxPrice: number): FilterFacet => ({
    type: 'price_buckets',
    values: [{ id: '', label: '', minPrice: 0, maxPrice }],
  });
  const replies = [900, 500, 2100, 1400].map(price => reply(['COMPLETED'], { filters: [prices(price)] }));
  const store = createStoreWithClient({}, { getSearchResults: replying(...replies) });
  const offeredFor = async (checkout: string, filters?: string) => {
    const search = request({ checkin: '2030-06-12', checkout, filters });
    await store.dispatch(getSearchResultsFirstPage(search, '', new RequestCanceller(), ''));
    return store.getState().searchResultsFilters[0]?.values[0]?.maxPrice;
  };
  const stars = applied({ type: 'stars', ids: ['4'] });
  expect(await offeredFor('2030-06-15')).toBe(900);
  expect(await offeredFor('2030-06-15', stars)).toBe(900);
  expect(await offeredFor('2030-06-19', stars)).toBe(2100);
  expect(await offeredFor('2030-06-19', stars)).toBe(2100);
});

test('a filter chosen early doesn’t keep away those that come with the last offers', async () => {
  const meals = (count: number): FilterFacet => ({
    type: 'meal_plan',
    values: [{ id: 'breakfast', label: 'Breakfast', count }],
  });
  // Taken in order by four searches: one reply for the first, two for the second, which runs long
  // enough for one poll, and one each for the last two.
  const replies = [
    reply(['PENDING'], { filters: [amenities(['Gym', 5])] }),
    reply(['PENDING'], { filters: [meals(1), amenities(['Spa', 2], ['Gym', 1])] }),
    reply(['COMPLETED'], { filters: [meals(4), amenities(['Gym', 3])] }),
    reply(['COMPLETED'], { filters: [amenities(['Gym', 9])] }),
    reply(['COMPLETED'], { filters: [meals(2), amenities(['Gym', 1])] }),
  ];
  const store = createStoreWithClient({}, { getSearchResults: replying(...replies) });
  const offeredWith = async (filters: string | undefined, milliseconds: number) => {
    const canceller = new RequestCanceller();
    store.dispatch(getSearchResultsFirstPage(request({ filters }), '', canceller, ''));
    await jest.advanceTimersByTimeAsync(milliseconds);
    // Stops the polling, so that a search left running can't take a reply meant for the next one.
    canceller.cancel();
    return store.getState().searchResultsFilters;
  };
  const stars = applied({ type: 'stars', ids: ['4'] });
  expect(await offeredWith(undefined, 500)).toEqual([amenities(['Gym', 5])]);
  // The first search was left before it was complete, so its list wasn't whole: Spa and the meals
  // may still join, behind Gym, which was held before. The second reply of this search then sets
  // Gym to 3 and the meals to 4, and Spa, absent from it, to 0.
  expect(await offeredWith(stars, 1500)).toEqual([amenities(['Gym', 3], ['Spa', 0]), meals(4)]);
  // What a whole search offers is all there is.
  expect(await offeredWith(undefined, 500)).toEqual([amenities(['Gym', 9])]);
  expect(await offeredWith(stars, 500)).toEqual([amenities(['Gym', 1])]);
});

test('a complete search fills the map, the place filters and the search id, and reports its hotels', async () => {
  const miniEvents = listenForMiniEvents();
  const events = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const data = reply(['COMPLETED'], {
    entity: { entity_id: '27539733', entity_type: 'City', name: 'Rome' },
    covidFilter: { title: 'Flexible', filterOptions: [facetValue] },
    poiFilter: poiFilter('', 'tower'),
  });
  const { store, pass } = searching(
    replying(data),
    { config: { hotelsPoiFilterEnabled: true } },
    request({ trafficSource: 'FLIGHT_PQS', impressionId: 'visit' }),
  );
  await pass;

  // The name Rome comes from the entity of the reply, which the place filter takes over. The covid
  // filter is stored with the id of the same entity, so that a search for another place can drop
  // it.
  expect(store.getState()).toMatchObject({
    searchId: 's1',
    correlationId: 'replied',
    hotelMapPlus: { searchFinished: true, results: data },
    covidFilter: { entityId: '27539733', filterOptions: [facetValue] },
    poiFilter: {
      entity: { name: 'Rome' },
      defaultPoiItem: { id: 'citycenter' },
      allOptions: [poiOption('tower')],
    },
  });
  // The clock stands still during the pass, hence a loading time of 0. Comparing the full list
  // also shows that no other background event was sent.
  expect(events.mock.calls).toEqual([
    ['Hotels_DayView_FirstByteLoaded', { screen: 'DayView', content: 'firstByte', loadingTimeInMs: 0 }],
  ]);
  // One event for each hotel, in the order of the list. The ids are text in the hotels and numbers
  // in the events.
  expect(miniEvents()).toMatchObject(
    [1, 2].map(hotelId => [
      'hotels_frontend.HotelsAction',
      {
        trafficSource: 'FLIGHT_PQS',
        impressionId: 'visit',
        searchResultLoaded: { hotelId, searchStartFinishCycleId: 'cycle' },
      },
    ]),
  );
});

describe('the gateway', () => {
  const held = { host: 'gateway-1', setTime: 5 };
  const none = { host: null, setTime: null };

  // A host held by the journey wins over the stored one. Without it the device is asked, and a
  // record that has no host, can't be parsed or is null leaves the search with no gateway by name.
  test.each([
    ['the one of the journey', held, '{"host":"gateway-0","setTime":1}', held],
    [
      'the last one of this device',
      none,
      '{"host":"gateway-0","setTime":1}',
      { host: 'gateway-0', setTime: 1 },
    ],
    ['none where none answered by name', none, '{"setTime":1}', none],
    ['none where the device holds rubbish', none, '{"host', none],
    ['none where the device holds nothing', none, 'null', none],
  ])('a search asks for %s', async (_, gatewayServedBy, stored, expected) => {
    await AsyncStorage.setItem('GateWayServedBy', stored);
    const getSearchResults = replying(reply(['COMPLETED']));
    const { store, pass } = searching(getSearchResults, { gatewayServedBy });
    await pass;
    // This is the gateway sent with the request. The checks below are about the one that answered:
    // it replaces the sent one in the store and on the device.
    expect(getSearchResults.mock.calls[0]?.[2]).toEqual(expected);

    const answered = { host: 'gateway-2', setTime: now };
    expect(store.getState().gatewayServedBy).toEqual(answered);
    expect(JSON.parse((await AsyncStorage.getItem('GateWayServedBy')) ?? '')).toEqual(answered);
  });

  // The statuses 502, 503 and 504 make both the store and the device forget the gateway. A 500, or
  // a failure without a response, keeps it in both.
  test.each([
    [502, false],
    [503, false],
    [504, false],
    [500, true],
    // The connection was lost.
    [undefined, true],
  ])('that fails with %s is asked for again: %s', async (status, isKept) => {
    await AsyncStorage.setItem('GateWayServedBy', '{"host":"gateway-1","setTime":5}');
    const getSearchResults = jest.fn(async () => {
      throw Object.assign(new Error('Failed'), { response: status && { status } });
    });
    const { store, pass } = searching(getSearchResults, { gatewayServedBy: held });
    await pass;
    expect(store.getState().gatewayServedBy.host).toBe(isKept ? 'gateway-1' : null);
    // The optional call gives undefined for a missing item, which is neither true nor false: even
    // a forgotten gateway must leave a record behind, just without its name.
    expect((await AsyncStorage.getItem('GateWayServedBy'))?.includes('gateway-1')).toBe(isKept);
  });

  // The store holds null for the missing host, while the stored JSON has no host at all, since
  // JSON.stringify leaves out undefined. The old gateway-1 must not survive in either.
  test('that gives no name is remembered without one', async () => {
    const { store, pass } = searching(answering(reply(['COMPLETED'])), { gatewayServedBy: held });
    await pass;
    expect(store.getState().gatewayServedBy).toEqual({ host: null, setTime: now });
    expect(await AsyncStorage.getItem('GateWayServedBy')).toBe(JSON.stringify({ setTime: now }));
  });
});

// Reading, writing and both kinds of events fail here at once. None of them may turn a good reply
// into a failed search.
test('a device storage out of order and events that fail cost no search', async () => {
  const broken = () => {
    throw new Error('Broken');
  };
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('Unreadable'));
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('Full'));
  jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockImplementation(broken);
  jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent').mockImplementation(broken);
  const { store, pass } = searching(replying(reply(['COMPLETED'])));
  await pass;
  expect(store.getState().searchResults).toMatchObject({ error: false, searchFinished: true });
  expect(idsOf(store.getState().searchResults)).toEqual([1, 2]);
});

// Neither promise ever settles. The read is raced against a delay of 1000 ms, after which the
// search goes on without a stored gateway; the write isn't awaited, so it holds nothing up.
test('a device storage that hangs holds a search up for a second at most', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockReturnValue(new Promise(() => {}));
  jest.spyOn(AsyncStorage, 'setItem').mockReturnValue(new Promise(() => {}));
  const { store } = searching(replying(reply(['COMPLETED'])));
  await jest.advanceTimersByTimeAsync(1000);
  expect(store.getState().searchResults.searchFinished).toBe(true);
  // A storage that never answers must not outlive this test: a later await of getItem or setItem
  // would hang.
  jest.restoreAllMocks();
});

// An error with an empty message is described as JSON instead. For an empty reply the wording is
// left open, as long as there is some.
test.each([
  ['its message', failing('No such place'), 'No such place'],
  ['its description without one', failing(), '{"name":"Error"}'],
  ['a reply that says nothing', answering({}), expect.stringMatching(/./)],
])('a failure ends the search with %s', async (_, getSearchResults, errorMessage) => {
  const { store, pass } = searching(getSearchResults);
  await pass;
  // Several pauses long, to show that a failed search isn't polled again.
  await jest.advanceTimersByTimeAsync(5000);
  expect(store.getState().searchResults).toMatchObject({ error: true, searchFinished: true, errorMessage });
  expect(getSearchResults).toHaveBeenCalledTimes(1);
});

describe('an abandoned search', () => {
  test('starts no request', async () => {
    const getSearchResults = replying();
    const canceller = new RequestCanceller();
    canceller.cancel();
    // The canceller was cancelled before the dispatch. The same one is used for a further page
    // below, which must not ask either.
    const { store, pass } = searching(getSearchResults, {}, request(), canceller);
    await pass;
    await store.dispatch(paginateSearchResults(request(), canceller, 'correlation'));
    expect(getSearchResults).not.toHaveBeenCalled();
  });

  test('keeps of its reply only who gave it', async () => {
    const { call, answer } = waiting();
    const { store, pass, canceller } = searching(call);
    // Taken after the start of the search has cleared the old results. The identity check at the
    // end shows that nothing has touched this part of the state since.
    const { searchResults } = store.getState();
    canceller.cancel();
    answer(reply(['COMPLETED']), { [GATEWAY]: 'gateway-2' });
    await pass;
    // The correlation id and the gateway are stored as soon as a reply comes, before it is handed
    // on. The search id belongs to the results and stays out.
    expect(store.getState()).toMatchObject({
      correlationId: 'replied',
      gatewayServedBy: { host: 'gateway-2' },
      searchId: {},
    });
    expect(store.getState().searchResults).toBe(searchResults);
    expect(await AsyncStorage.getItem('GateWayServedBy')).toContain('gateway-2');
  });

  // Cancelling makes the request reject. That must not show up as an error on the search that took
  // its place.
  test('has no failure', async () => {
    const { call, fail } = waiting();
    const { store, pass, canceller } = searching(call);
    canceller.cancel();
    fail(new Error('canceled'));
    await pass;
    expect(store.getState().searchResults.error).toBe(false);
  });

  // The first reply comes at once and the next poll would be due after 500 ms, so leaving at 100
  // ms falls into the pause. Both ways prevent the poll, but after a close searchFinished still
  // gets set.
  test.each(['cancel', 'close'] as const)('is not polled after %s', async leave => {
    const getSearchResults = replying(reply(['PENDING', 'COMPLETED']), reply(['COMPLETED']));
    const { store, canceller } = searching(getSearchResults, { config: variant('B') });
    await jest.advanceTimersByTimeAsync(100);
    canceller[leave]();
    await jest.advanceTimersByTimeAsync(5000);
    expect(getSearchResults).toHaveBeenCalledTimes(1);
    // After a cancel the flag belongs to the request that took over.
    expect(store.getState().searchResults.searchFinished).toBe(leave === 'close');
  });

  // Unlike a cancel, a close doesn't abort the request already sent. Its reply is stored, and
  // though it is PENDING the pass ends there.
  test('of a closed screen ends with the request under way', async () => {
    const { call, answer } = waiting();
    const { store, canceller } = searching(call);
    canceller.close();
    expect(canceller.ctsList.some(({ signal }) => signal.aborted)).toBe(false);
    answer(reply(['PENDING']));
    await jest.advanceTimersByTimeAsync(5000);
    expect(idsOf(store.getState().searchResults)).toEqual([1, 2]);
  });
});

describe('a further page', () => {
  const paging = (getSearchResults: unknown, canceller = new RequestCanceller()) => {
    // The store starts with an error and a finished search, so that the tests can see a further
    // page reset both. The limit below is 3, which makes a page of two hotels a short one.
    const store = createStoreWithClient(
      {
        searchResults: {
          results: reply(['COMPLETED'], { hotels: hotels(1, 2, 3) }),
          searchFinished: true,
          error: true,
        },
        gatewayServedBy: { host: null, setTime: null },
      },
      { getSearchResults },
    );
    const page = store.dispatch(paginateSearchResults(request({ limit: 3 }), canceller, 'correlation'));
    return { store, page };
  };

  // Known hotels are never added twice. The list ends when a finished page is empty, brings
  // nothing new, or is short and repeats a hotel; a short page of new hotels alone doesn't end it.
  // An empty page of a search that is still PENDING marks the results as stale instead.
  test.each<[string, SearchResultsResponse, number[], { end?: true; stale?: true; repeated?: true }]>([
    ['with new hotels', reply(['COMPLETED'], { hotels: hotels(4, 5) }), [1, 2, 3, 4, 5], {}],
    ['that is called unfinished', reply(['PENDING'], { hotels: hotels(4, 5) }), [1, 2, 3, 4, 5], {}],
    [
      'with a hotel that has changed its place',
      reply(['COMPLETED'], { hotels: hotels(3, 4, 5) }),
      [1, 2, 3, 4, 5],
      { repeated: true },
    ],
    [
      'with nothing but known hotels',
      reply(['COMPLETED'], { hotels: hotels(1, 2, 3) }),
      [1, 2, 3],
      { end: true, repeated: true },
    ],
    [
      'that is short and repeats a hotel',
      reply(['COMPLETED'], { hotels: hotels(3, 4) }),
      [1, 2, 3, 4],
      { end: true, repeated: true },
    ],
    ['without hotels', reply(['COMPLETED'], { hotels: [] }), [1, 2, 3], { end: true }],
    ['without hotels so far', reply(['PENDING'], { hotels: undefined }), [1, 2, 3], { stale: true }],
  ])('%s', async (_, data, ids, { end = false, stale = false, repeated = false }) => {
    const miniEvents = listenForMiniEvents();
    const events = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
    // A name that differs from the gateway-2 of the reply, so that both reading and overwriting it
    // would show.
    await AsyncStorage.setItem('GateWayServedBy', '{"host":"gateway-0","setTime":1}');
    const getSearchResults = replying(data);
    const { store, page } = paging(getSearchResults);
    // The flags are reset by the dispatch itself, before the reply is there.
    expect(store.getState().searchResults).toMatchObject({ searchFinished: false, error: false });
    await page;

    const { searchResults, gatewayServedBy } = store.getState();
    expect(idsOf(searchResults)).toEqual(ids);
    // The status of the first page stays: a further page that says PENDING doesn't turn a complete
    // search into a running one.
    expect(searchResults).toMatchObject({
      searchFinished: true,
      searchResultsEndReached: end,
      searchResultsStale: stale,
      results: { searchStatus: { status: 'COMPLETED', firstPageStatus: 'COMPLETED' } },
    });
    // One report per page, however many hotels are repeated: the page with three known hotels
    // sends one as well.
    expect(events.mock.calls).toEqual(repeated ? [['HotelIdsDuplicationError', { searchId: 's1' }]] : []);
    expect(miniEvents()).toEqual(
      repeated ? [['hotel.HotelIdsDuplicationError', expect.objectContaining({ searchId: 's1' })]] : [],
    );

    // The device's memory of the gateway is for first pages only.
    expect(getSearchResults.mock.calls[0]?.[2]).toEqual({ host: null, setTime: null });
    expect(gatewayServedBy.host).toBe('gateway-2');
    expect(await AsyncStorage.getItem('GateWayServedBy')).toContain('gateway-0');
  });

  // A first page that fails has nothing to show, but here the three hotels stay on hand beside the
  // error, and searchFinished is set again.
  test('that fails keeps the hotels', async () => {
    const { store, page } = paging(failing('Lost'));
    await page;
    expect(store.getState().searchResults).toMatchObject({
      error: true,
      errorMessage: 'Lost',
      searchFinished: true,
    });
    expect(idsOf(store.getState().searchResults)).toEqual([1, 2, 3]);
  });

  test('that a new search replaced changes nothing', async () => {
    const { call, answer } = waiting();
    const canceller = new RequestCanceller();
    const { store, page } = paging(call, canceller);
    canceller.cancel();
    answer(reply(['COMPLETED'], { hotels: hotels(4) }));
    await page;
    // Still false, as the start of the page left it: the late reply neither finishes the search
    // nor adds hotel 4.
    expect(store.getState().searchResults.searchFinished).toBe(false);
    expect(idsOf(store.getState().searchResults)).toEqual([1, 2, 3]);
  });
});
