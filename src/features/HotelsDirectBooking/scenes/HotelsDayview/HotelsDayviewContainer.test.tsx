/*
 * Tests the whole results page from its opening to the requests that it sends, with only the
 * layout, the network check and the replies replaced. The stubbed layout keeps the state and
 * operations of its latest render in one shared variable, which the tests read and act through in
 * place of touches. Time is faked, so polling moves on only when a test waits. Most expectations
 * count the requests recorded for an endpoint or compare the newest one, so each further request
 * matters. Storage and clock are set anew before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { refresh } from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';
import { Alert, Platform } from 'react-native';
import { listenForMiniEvents } from '@/analytics/testing';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { HDBRecentSearchBridge } from '@/platform/host/HDBRecentSearchBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { SavedHotelsBridge } from '@/platform/host/SavedHotelsBridge';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import type { SearchParameters } from '@/store/model/search';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { lisbon } from '@/testing/samples';
import { wait } from '@/testing/wait';
import type { ResultsOperations, ResultsScreen } from './resultsScreen';

/**
 * The prefix "mock" is required: Jest lifts jest.mock above the imports and lets its factory refer
 * only to outer variables named so. The assignment happens at render, long after this declaration
 * has run.
 */
let mockScreen: ResultsScreen;
// Each render overwrites the last one, so a test has to read the state anew after every step. The
// layout is drawn only once the page's stage is "ready"; before that nothing is captured.
jest.mock('./layout/ResultsLayout', () => ({
  ResultsLayout: (screen: ResultsScreen) => {
    mockScreen = screen;
    return null;
  },
}));

jest.mock('@react-native-community/netinfo', () => ({ configure: jest.fn(), refresh: jest.fn() }));
/**
 * Holds until the next call. A test that goes offline has to call it again to come back;
 * beforeEach does so for the test after it.
 */
const setNetwork = (isConnected: boolean) =>
  jest.mocked(refresh).mockResolvedValue({ type: isConnected ? 'wifi' : 'none', isConnected } as never);

/**
 * The request is still recorded by asked(), so tests can count the attempts that fail.
 */
const breakEndpoint = (endpoint: string) =>
  changeReplies(endpoint, () => {
    throw new Error('The back end is down');
  });

/** What the newest search differs in from the one of the opening. */
const newestSearch = () => Object.fromEntries(asked('search').at(-1)!.query);
/**
 * Filters travel as one JSON text in the query. Those without ids are left out, so a filter by
 * price alone doesn't show up here; with five stars chosen the result is { stars: ['5'] }.
 */
const appliedIds = () =>
  Object.fromEntries(
    JSON.parse(newestSearch().filters!)
      .filter(({ ids }: { ids: string[] }) => ids.length > 0)
      .map(({ type, ids }: { type: string; ids: string[] }) => [type, ids]),
  );

// Months count from 0, so this is noon on 1 June 2030, before the stay of the sample search.
// Storage is emptied because a price type left by one test would change the number of searches in
// the next.
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) });
  setNetwork(true);
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * Long enough for a search to be polled to its end: three requests in all, as the first test
 * counts them.
 */
const untilComplete = () => wait(5000);
const state = () => mockScreen.state;
/**
 * The operations are looked up at the time of the press, so they belong to the newest render. The
 * async act lets the updates and promises that the deed sets off settle before the test goes on.
 */
const press = (deed: (operations: ResultsOperations) => void) => act(async () => deed(mockScreen.operations));

const open = (properties: Parameters<typeof openScreen<typeof hotelDayViewPageKey>>[1], flags = {}) =>
  openScreen(hotelDayViewPageKey, properties, flags);

describe('a search', () => {
  it('is made once for one opening, polled to its end and followed by recommendations', async () => {
    await open({ searchParameters: lisbon });
    expect(asked('search')).toHaveLength(1);
    expect(state().searchResults).toEqual({});
    expect(state()).toMatchObject({ queryCanBePerformed: true, completionPercentage: 1 });

    await untilComplete();
    // Polling repeats the same page, so the offset stays 0 in all three requests. It would grow
    // only for a further page.
    expect(asked('search').map(({ query }) => query.get('offset'))).toEqual(['0', '0', '0']);
    expect(asked('recommendHotelsV2')).toHaveLength(2);
    const { searchId } = state().searchResults.searchStatus!;
    expect(asked('recommendHotelsV2')[0]!.query.get('searchId')).toBe(searchId);
    expect(state().searchResults.hotels).toHaveLength(15);
    expect(state()).toMatchObject({ searchFinished: true, dayviewSearchFinished: true, hasHotel: true });
  });

  it('goes on for the pages that the list asks for', async () => {
    await open({ searchParameters: lisbon });
    await press(({ tryGetMoreHotels }) => tryGetMoreHotels());
    // The list may ask while the first page is still being polled; that must not send a second
    // search.
    expect(asked('search')).toHaveLength(1);

    await untilComplete();
    for (const hotels of [30, 45]) {
      await press(({ tryGetMoreHotels }) => tryGetMoreHotels());
      await wait(100);
      expect(state().searchResults.hotels).toHaveLength(hotels);
      // The list calls again because it has grown.
      await press(({ tryGetMoreHotels }) => tryGetMoreHotels());
    }
    // The offset counts hotels, 15 to a page: from 0, 15 and 30 come 15, 30 and 45 hotels. The
    // last call of the loop, made with 45 there, hasn't sent a search from 45 on.
    expect(newestSearch().offset).toBe('30');
  });

  it('has no further pages when the filters leave only the hotel searched for', async () => {
    await open({ searchParameters: { ...lisbon, entityId: '27544008002' } });
    await press(({ setFilter }) => setFilter({ type: 'stars', ids: ['1'] }));
    await untilComplete();
    // The entity is itself a hotel here and arrives apart from the list, as hotelPivot. The list
    // can thus be empty although the search has succeeded.
    expect(state().searchResults).toMatchObject({ hotels: [], hotelPivot: { hotelId: '27544008002' } });
    const searches = asked('search').length;
    await press(({ tryGetMoreHotels }) => tryGetMoreHotels());
    expect(asked('search')).toHaveLength(searches);
  });

  it('is made anew for another stay, which is remembered, and the one under way is given up', async () => {
    const remember = jest.spyOn(HDBRecentSearchBridge, 'storeRecentSearch');
    await open({ searchParameters: { ...lisbon, upsortHotels: '27544008003' } });
    await press(({ onParametersChanged }) =>
      onParametersChanged({ ...state().searchParameters, checkout: '2030-06-15' }),
    );
    // One signal for each request, in the order of sending: the first is aborted by the change,
    // the second is still running.
    expect(asked('search').map(({ signal }) => signal?.aborted)).toEqual([true, false]);
    expect(newestSearch()).toMatchObject({ checkout: '2030-06-15' });
    // The hotels to put first belong to the opening alone and don't carry over to a changed stay.
    expect(newestSearch().upsortHotels).toBeUndefined();
    expect(remember).toHaveBeenLastCalledWith(expect.objectContaining({ checkout: '2030-06-15' }));
  });

  it('isn’t made anew when the search controls echo it', async () => {
    const remember = jest.spyOn(HDBRecentSearchBridge, 'storeRecentSearch').mockClear();
    await open({ searchParameters: lisbon });
    await press(({ onParametersChanged }) =>
      onParametersChanged({ ...state().searchParameters, latitude: undefined }),
    );
    await untilComplete();
    // Three requests are the polls of a single search. A lost latitude with the same place and
    // stay doesn't count as a change, or there would be an aborted search and a second entry in
    // the history.
    expect(asked('search')).toHaveLength(3);
    expect(remember).toHaveBeenCalledTimes(1);
  });

  it('starts without filters in another place', async () => {
    await open({ searchParameters: lisbon });
    await press(({ setFilter, setSelectedSortType }) => {
      setFilter({ type: 'stars', ids: ['5'] });
      setSelectedSortType('price');
    });
    // Both operations fall into one press and give one further search, which carries the filter
    // and the order together.
    expect(asked('search')).toHaveLength(2);
    expect(newestSearch().sorting).toBe('price');
    expect(appliedIds()).toEqual({ stars: ['5'] });
    expect(state().noNeedDisplayLoadingBar).toBe(true);

    await press(({ onParametersChanged }) =>
      onParametersChanged({ ...state().searchParameters, entityId: '27539733', entityName: 'Paris' }),
    );
    expect(asked('search')).toHaveLength(3);
    // Another place drops the filters and also takes the order back to "-relevance", and the
    // loading bar that a filter had made needless is wanted again.
    expect(newestSearch()).toMatchObject({ entityId: '27539733', sorting: '-relevance' });
    expect(appliedIds()).toEqual({});
    expect(state().noNeedDisplayLoadingBar).toBe(false);
  });

  it('is made again when the traveller wants fresh prices', async () => {
    await open({ searchParameters: lisbon });
    await untilComplete();
    await press(({ setSearchResultsShouldRefresh }) => setSearchResultsShouldRefresh());
    expect(asked('search')).toHaveLength(4);
    // The time of completion is emptied at once, so it never belongs to the older prices while new
    // ones are on their way. The refresh is polled like any search: 3 requests before it and 3 of
    // its own make 6.
    expect(state().dayviewSearchCompletedTime).toBeNull();
    await untilComplete();
    expect(state().dayviewSearchCompletedTime).toEqual(expect.any(Date));
    expect(asked('search')).toHaveLength(6);
  });

  it('ends with the screen, but for the request under way', async () => {
    const { close } = await open({ searchParameters: lisbon });
    close();
    await untilComplete();
    // A completed search would show three requests. Closing lets the first one run on, hence the
    // signal that isn't aborted, but no poll follows it.
    expect(asked('search').map(({ signal }) => signal?.aborted)).toEqual([false]);
  });

  it('keeps a price of a night when the nights change, and finds as many hotels', async () => {
    await open({ searchParameters: lisbon });
    const prices = { type: 'price_buckets', ids: [], nightType: 'per' as const };
    await press(({ setFilter }) => setFilter({ ...prices, price_max: 316 }));
    await press(({ onParametersChanged }) =>
      onParametersChanged({ ...state().searchParameters, checkout: '2030-06-19' }),
    );
    expect(asked('search')).toHaveLength(3);
    // The limit is sent for the whole stay but kept for a night. Two nights at 316 make 158 a
    // night, and from 12 to 19 June there are seven, so 7 × 158 = 1106. The filters are parsed
    // here directly because appliedIds would skip one without ids.
    expect(JSON.parse(newestSearch().filters!)[0]).toEqual({ ...prices, price_min: null, price_max: 1106 });
  });

  it.each<[string, (operations: ResultsOperations) => void]>([
    ['refreshed', ({ setSearchResultsShouldRefresh }) => setSearchResultsShouldRefresh()],
    ['narrowed', ({ setFilter }) => setFilter({ type: 'stars', ids: ['5'] })],
    [
      'taken elsewhere',
      ({ onParametersChanged }) => onParametersChanged({ ...lisbon, entityId: '27539733' }),
    ],
  ])('that is %s in the morning is for tonight, and remembered so', async (_, deed) => {
    const remember = jest.spyOn(HDBRecentSearchBridge, 'storeRecentSearch').mockClear();
    await open({ searchParameters: lisbon });
    await untilComplete();
    // Check-in was on 12 June, so by the morning of the 13th it has passed. The next search moves
    // it to the 13th and keeps the check-out on the 14th, even where the deed hands in the old
    // dates.
    jest.setSystemTime(new Date(2030, 5, 13, 9));
    await press(deed);
    const stay = { checkin: '2030-06-13', checkout: '2030-06-14', adults: 2 };
    expect(asked('search')).toHaveLength(4);
    // A query holds texts, so the number of adults has to be compared as '2', whereas the
    // remembered search keeps the number 2.
    expect(newestSearch()).toMatchObject({ ...stay, adults: '2' });
    expect(state().showLocationModal).toBe(false);
    // The search controls hand back what the screen has changed.
    await press(({ onParametersChanged }) => onParametersChanged(state().searchParameters));
    // Once for the opening and once for the moved stay. Handing the moved stay back adds nothing.
    expect(remember).toHaveBeenCalledTimes(2);
    expect(remember).toHaveBeenLastCalledWith(expect.objectContaining(stay));
  });
});

describe('a failure', () => {
  // Passes each reply through unchanged, which undoes breakEndpoint for the requests from here on.
  const recover = () => changeReplies('search', reply => reply);
  const watch = () => {
    const alert = jest.spyOn(Alert, 'alert').mockClear();
    const pop = jest.spyOn(NavigationBridge, 'pop').mockClear();
    // Presses the first button of the newest alert. Where no alert was shown it does nothing, so a
    // test has to count the alerts itself.
    return { alert, pop, pressOk: () => act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.()) };
  };

  it.each([true, false])('without hotels leads back and forgets the search (network: %s)', async isOnline => {
    const { alert, pop, pressOk } = watch();
    const remember = jest.spyOn(HDBRecentSearchBridge, 'storeRecentSearch');
    const miniEvents = listenForMiniEvents();
    setNetwork(isOnline);
    breakEndpoint('search');
    await open({ searchParameters: lisbon });
    await untilComplete();
    expect(alert).toHaveBeenCalledTimes(1);
    expect(miniEvents().map(([name]) => name)).toContain('hotel.SomethingWentWrong');
    await pressOk();
    expect(pop).toHaveBeenCalledTimes(1);
    // Null wipes the remembered search, so that the next opening doesn't run into the same failure
    // from there.
    expect(remember).toHaveBeenLastCalledWith(null);
  });

  it('of a further page waits for the traveller, leaves the hotels, and the page is asked for again', async () => {
    const { alert, pop, pressOk } = watch();
    const { turn } = await open({ searchParameters: lisbon });
    await untilComplete();
    breakEndpoint('search');
    await press(({ tryGetMoreHotels }) => tryGetMoreHotels());
    turn('background');
    await untilComplete();
    // The failure has happened by now, but an alert is held back while the app is in the
    // background and appears on the return.
    expect(alert).not.toHaveBeenCalled();
    turn('foreground');
    expect(alert).toHaveBeenCalledTimes(1);

    // The list calls because its spinner has gone.
    await press(({ tryGetMoreHotels }) => tryGetMoreHotels());
    await pressOk();
    recover();
    await press(({ tryGetMoreHotels }) => tryGetMoreHotels());
    await untilComplete();
    // The failed page is asked for once more: 15 hotels kept and 15 new ones. The call made while
    // the alert was open has caused no second alert.
    expect(state().searchResults.hotels).toHaveLength(30);
    expect(alert).toHaveBeenCalledTimes(1);
    expect(pop).not.toHaveBeenCalled();
  });

  it('of a changed search is told once, keeps the page, and lets the traveller search again', async () => {
    const { alert, pop, pressOk } = watch();
    await open({ searchParameters: lisbon });
    await untilComplete();
    breakEndpoint('search');
    await press(({ setFilter }) => setFilter({ type: 'stars', ids: ['5'] }));
    await untilComplete();
    await pressOk();
    // Any operation that renders the page again will do. The failure is still in the state then,
    // and must not be told a second time.
    await press(({ toggleLocationModal }) => toggleLocationModal());
    expect(alert).toHaveBeenCalledTimes(1);
    expect(pop).not.toHaveBeenCalled();

    recover();
    await press(({ setSearchResultsShouldRefresh }) => setSearchResultsShouldRefresh());
    await untilComplete();
    expect(state().searchResults.hotels).not.toHaveLength(0);
    // The filter chosen before the failure has survived it and goes out with the new search.
    expect(appliedIds()).toEqual({ stars: ['5'] });
  });

  it('on the way of a search leads to a new one', async () => {
    const { pop, pressOk } = watch();
    await open({ searchParameters: lisbon });
    await wait(100);
    expect(state().searchResults.hotels).not.toHaveLength(0);
    breakEndpoint('search');
    await untilComplete();
    expect(state().searchFinished).toBe(true);
    // The back end has to work before "OK" is pressed, because that press itself starts the new
    // search.
    recover();
    await pressOk();
    await untilComplete();
    expect(state().searchResults.searchStatus?.status).toBe('COMPLETED');
    expect(pop).not.toHaveBeenCalled();
  });

  // Each row gives the moment at which the network goes, what the traveller does then, and the
  // hotels expected afterwards. At 100 the first page is still being polled; at 5000 it is
  // complete. A further page makes 15 + 15 = 30, while a filter begins a new list of 15.
  it.each<[string, number, (operations: ResultsOperations) => void, number]>([
    ['while prices come in', 100, () => {}, 15],
    ['at the end of the list', 5000, ({ tryGetMoreHotels }) => tryGetMoreHotels(), 30],
    ['after a filter', 5000, ({ setFilter }) => setFilter({ type: 'stars', ids: ['4'] }), 15],
  ])('in a tunnel %s leaves the hotels, and is made up for after it', async (_, time, deed, count) => {
    const { alert, pressOk } = watch();
    await open({ searchParameters: lisbon });
    await wait(time);
    setNetwork(false);
    breakEndpoint('search');
    await press(deed);
    await untilComplete();
    const { hotels } = state().searchResults;
    const searches = asked('search').length;

    await pressOk();
    await press(({ tryGetMoreHotels }) => tryGetMoreHotels());
    await untilComplete();
    // Compares by identity: while offline the very same array has to stay, not just an equal one.
    // Neither "OK" nor the list may send a search in that time.
    expect(state().searchResults.hotels).toBe(hotels);
    expect(asked('search')).toHaveLength(searches);

    setNetwork(true);
    recover();
    // Gives the page time to notice that the network is back; the search that it then makes up for
    // needs the longer wait after it. Nobody presses anything here.
    await wait(1000);
    await untilComplete();
    expect(state().searchResults.searchStatus?.status).toBe('COMPLETED');
    expect(state().searchResults.hotels).toHaveLength(count);
    expect(alert).toHaveBeenCalledTimes(1);
  });

  it('in a tunnel is forgotten for a newer search, and with the page', async () => {
    const { pressOk } = watch();
    const { close } = await open({ searchParameters: lisbon });
    await wait(100);
    setNetwork(false);
    breakEndpoint('search');
    await untilComplete();
    await pressOk();
    await press(({ setFilter }) => setFilter({ type: 'stars', ids: ['5'] }));
    const searches = asked('search').length;
    await untilComplete();
    // The newer search has failed by now as well, but its alert is still open. Calls up to here
    // are dropped, so one after this would come from the wait that the older search's "OK" had
    // begun.
    jest.mocked(refresh).mockClear();
    await untilComplete();
    expect(refresh).not.toHaveBeenCalled();
    expect(asked('search')).toHaveLength(searches);

    // This "OK" begins a wait for the network again, so that closing the page has one to end.
    await pressOk();
    close();
    jest.mocked(refresh).mockClear();
    await untilComplete();
    expect(refresh).not.toHaveBeenCalled();
  });
});

describe('a campaign', () => {
  const campaign = { ...lisbon, trafficSource: 'combined_search', campaignId: 'summer' };

  it.each(['', 'creatediscount'])('is searched once its discount is settled (%s broken)', async broken => {
    breakEndpoint(broken);
    await open({ searchParameters: campaign });
    // The search is held back until the discount has been answered, yet the page is drawn already
    // and names the place.
    expect(asked('search')).toHaveLength(0);
    expect(asked('creatediscount')[0]!.query.get('campaignId')).toBe('summer');
    expect(state().searchParameters.entityName).toBe('Lisbon');
    await wait(100);
    // Holds in the second case too: a discount that fails delays the search but doesn't prevent
    // it.
    expect(asked('search')).toHaveLength(1);
    expect(newestSearch()).toMatchObject({
      campaignId: 'summer',
      entityId: lisbon.entityId,
      fromPage: 'combined_search',
    });
  });

  it('gives way to what the traveller searches for meanwhile', async () => {
    await open({ searchParameters: campaign });
    await press(({ onParametersChanged }) =>
      onParametersChanged({ ...lisbon, entityId: '27539733', entityName: 'Paris' }),
    );
    await wait(100);
    // Only one search in all. The campaign's own, held back for the discount, must not follow once
    // that is settled.
    expect(asked('search').map(({ query }) => query.get('entityId'))).toEqual(['27539733']);
  });

  it('sorts from the start and filters what the first search offers', async () => {
    const { store } = await open({ searchParameters: { ...lisbon, bucket: 'cr_3star_v1' } });
    // The order can go out with the first request. The filters can't: they are picked from those
    // that the first results offer, so they appear only after the wait.
    expect(newestSearch().sorting).toBe('price');
    expect(appliedIds()).toEqual({});
    await untilComplete();
    expect(appliedIds()).toEqual({ stars: ['3', '4', '5'] });
    expect(store.getState().selectedFiltersForDayview.map(({ id }) => id)).toEqual(['3', '4', '5']);

    await press(({ setSelectedSortType }) => setSelectedSortType('-relevance'));
    expect(newestSearch().sorting).toBe('-relevance');
  });

  it('leaves alone what the traveller has chosen meanwhile', async () => {
    await open({ searchParameters: { ...lisbon, bucket: 'cr_best_value_v1' } });
    await press(({ setFilter }) => setFilter({ type: 'stars', ids: ['5'] }));
    await untilComplete();
    // The campaign's rating filter joins the traveller's stars and doesn't replace them.
    expect(appliedIds()).toEqual({ stars: ['5'], rating: ['4'] });
  });

  it('doesn’t filter another place that the traveller has chosen meanwhile', async () => {
    await open({ searchParameters: { ...lisbon, bucket: 'cr_3star_v1' } });
    await press(({ onParametersChanged }) =>
      onParametersChanged({ ...state().searchParameters, entityId: '27539733', entityName: 'Paris' }),
    );
    await untilComplete();
    // The filters were meant for the place of the campaign, so they lapse when the place changes
    // before the first results are in.
    expect(appliedIds()).toEqual({});
  });
});

describe('opening', () => {
  const remembered = () => jest.spyOn(HDBRecentSearchBridge, 'storeRecentSearch');

  // The last column lists what is stored, in order: the name of the place, or null where the
  // search is forgotten. An unusable search is thus stored first and wiped afterwards; without any
  // search nothing is stored.
  it.each([
    ['no search', undefined, []],
    ['a stay in the past', { ...lisbon, checkin: '2030-05-31' }, ['Lisbon', null]],
    ['guests that the link left out', { ...lisbon, adults: Number.NaN }, ['Lisbon', null]],
    ['fewer guests than none', { ...lisbon, adults: -2 }, ['Lisbon', null]],
  ])('with %s asks for a place', async (_, searchParameters, expected) => {
    const store = remembered();
    await open({ searchParameters });
    await untilComplete();
    expect(asked('search')).toHaveLength(0);
    expect(state()).toMatchObject({ showLocationModal: true, queryCanBePerformed: false });
    expect(store.mock.calls.map(([search]) => search && (search as SearchParameters).entityName)).toEqual(
      expected,
    );
  });

  it('without a place asks an iPhone’s traveller for that alone', async () => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    const group = { ...lisbon, entityId: null, entityName: null, adults: 4, campaignId: 'summer' };
    await open({ searchParameters: group });
    expect(state()).toMatchObject({ showLocationModal: true, queryCanBePerformed: false });
    const { entityId, entityName } = lisbon;
    await press(({ onParametersChanged }) =>
      onParametersChanged({ ...state().searchParameters, entityId, entityName }),
    );
    // Only the place was missing. The dates and the four adults of the link have to be in the
    // search that follows its choice.
    expect(newestSearch()).toMatchObject({ entityId, checkin: lisbon.checkin, adults: '4' });
  });

  // Only the exact text "total" counts; "TOTAL" falls back to "per". The page starts out with
  // "per", so a stored "total" costs a second search, which replaces the first.
  it.each([
    ['total', 'total', 2],
    ['per', 'per', 1],
    ['TOTAL', 'per', 1],
  ])('with the stored price type %s shows prices "%s"', async (stored, shown, searches) => {
    await AsyncStorage.setItem('HotelsDayViewPriceType', stored);
    await open({ searchParameters: lisbon });
    expect(state().priceType).toBe(shown);
    // Whatever was stored, a single search may live on; the one begun before the price type was
    // read is aborted.
    expect(asked('search').filter(({ signal }) => !signal?.aborted)).toHaveLength(1);
    expect(asked('search')).toHaveLength(searches);
  });

  it('asks for price hints in the market that has them', async () => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    await open({ searchParameters: lisbon }, { hotels_calendar_ios_monthly_price_indicator: true });
    await untilComplete();
    // The range begins on the day of the faked clock and ends 180 days later.
    expect(asked('indicativeprices').map(({ query }) => Object.fromEntries(query))).toEqual([
      { startDate: '2030-06-01', endDate: '2030-11-28' },
    ]);
    expect(asked('holidays')).toHaveLength(0);
  });
});

test('a press on the host’s own card counts the hotel searched for, reports the choice and opens it', async () => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const push = jest.spyOn(NavigationBridge, 'push');
  const miniEvents = listenForMiniEvents();
  await open({ searchParameters: { ...lisbon, entityId: '27544008002' } });
  await untilComplete();
  // The opening has sent events of its own. They are cut off below, so that exactly the three of
  // the press are compared, in their order.
  const before = miniEvents().length;

  const hotel = state().searchResults.hotels![2]!;
  await press(({ onNativeHotelCardPress }) => onNativeHotelCardPress(hotel, 2));
  // The report says 3 where the press passes index 2.
  expect(log).toHaveBeenLastCalledWith(
    'Hotels_DayView_HotelCard_Tapped',
    expect.objectContaining({ position: 3 }),
  );
  expect(miniEvents().slice(before)).toMatchObject([
    ['hotels_frontend.HotelsAction', { actionType: 'DAY_VIEW_HOTEL_CARD_CLICKED' }],
    ['hotel.HotelCardAction', { position: 'Hotels_DayView' }],
    ['hotels_frontend.HotelsAction', { searchResultSelected: { position: 3 } }],
  ]);
  expect(push.mock.calls.at(-1)?.[1]).toMatchObject({
    prevState: {
      queryParameters: { hotelId: hotel.hotelId, checkinDate: '2030-06-12', sorting: '-relevance' },
      dayViewPrice: hotel.rawPrice,
      openedFromHotelsDayView: true,
    },
  });
});

test('the saved hotels are read again whenever the traveller comes back', async () => {
  const read = jest.spyOn(SavedHotelsBridge, 'getSavedHotels');
  const { turn } = await open({ searchParameters: lisbon });
  turn('background');
  // The one read so far is that of the opening; going to the background adds none.
  expect(read).toHaveBeenCalledTimes(1);
  turn('foreground');
  expect(read).toHaveBeenCalledTimes(2);
  // Coming back renews the saved hotels alone and leaves the search as it is.
  expect(asked('search')).toHaveLength(1);
});
