import { handle } from '@preview/backend/router';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import axios from 'axios';
import { merge } from 'es-toolkit/object/merge';
import { Activity } from 'react';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';
import * as navigation from '@/app/navigation';
import type { HotelsBrowsedNavigation } from '@/app/payloads';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import type { BrowsedList } from '@/services/browsedHotelsStore';
import { createHotelsClient } from '@/services/createHotelsClient';
import { createTestStore } from '@/store/testing';
import type { AppStore } from '@/store/types';
import { drag } from '@/testing/finger';
import { wait } from '@/testing/wait';
import { HotelsBrowsedList } from './HotelsBrowsedList';
import { HotelsBrowsedLocalList } from './HotelsBrowsedLocalList';

const opening: HotelsBrowsedNavigation = {
  appliedFilters: {},
  gatewayServedBy: { host: 'gateway-7', setTime: 0 },
  searchParameters: { entityId: '', checkin: '2030-06-12', checkout: '2030-06-14', adults: 2, rooms: 1 },
  searchId: 'search-1',
  availableFilters: [],
  selectedSortType: '',
  searchingCityInfo: {},
};

/** Endpoints that fail. */
let broken: string[];
/** The back end comes to no end with its prices. */
let isCollecting: boolean;
let asked: { endpoint: string; hotels: string; query: object; body: unknown }[];
let store: AppStore;
let alert: jest.SpyInstance;
let events: string[];

const complete = {
  status: 'COMPLETED',
  firstPageStatus: 'COMPLETED',
  completionPercentage: 100,
  searchId: 'search-1',
} as const;

const SWITCH = 'HOTEL_HISTORY_SWITCH';
const lisbon = '27544008';
const viewedOnDevice = Array.from(
  { length: 24 },
  (_, index) => `${lisbon}${String(index + 1).padStart(3, '0')}`,
);

beforeEach(async () => {
  jest.useFakeTimers();
  broken = [];
  isCollecting = false;
  asked = [];
  events = [];
  alert = jest.spyOn(Alert, 'alert');
  jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockImplementation(name => events.push(name));
  axios.defaults.adapter = async config => {
    const { pathname, search, searchParams } = new URL(config.url!);
    const [endpoint = '', hotels = ''] = pathname.split('/').slice(5);
    const body = config.data && JSON.parse(config.data);
    asked.push({ endpoint, hotels, query: Object.fromEntries(searchParams), body });
    if (broken.includes(endpoint)) throw new Error('The back end is ill');
    // Nothing is deleted from the sample history: the next test needs it.
    const reply = endpoint.startsWith('delete')
      ? { body: { status: { code: 200 } } }
      : handle({ address: pathname + search });
    // Left to itself, the sample would go on from where the test before has stopped.
    const isFirstTime = asked.filter(request => request.hotels === hotels).length === 1;
    const status = isCollecting || isFirstTime ? 'PENDING' : 'COMPLETED';
    if (endpoint === 'multiHotels') reply.body = merge(reply.body ?? {}, { meta: { status } });
    return { status: 200, data: JSON.stringify(reply.body), headers: {}, statusText: '', config };
  };
  store = createTestStore(
    { searchResults: { results: { searchStatus: complete } } },
    { hotelsClient: createHotelsClient({ bffVersion: 'v41', backendForFrontendUrl: 'http://localhost' }) },
  );
  await AsyncStorage.clear();
  await AsyncStorage.setItem(
    'HOTEL_BROSWED_LIST',
    JSON.stringify({ '2030-06-01': [{ [lisbon]: viewedOnDevice }] }),
  );
});
afterEach(() => jest.useRealTimers());

const open = async (List: typeof HotelsBrowsedList, given: Partial<HotelsBrowsedNavigation> = {}) => {
  render(
    <Provider store={store}>
      <List {...opening} {...given} />
    </Provider>,
  );
  await wait(3000);
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const cards = () => screen.queryAllByTestId('touchableCard');
const pages = () => asked.filter(({ endpoint }) => endpoint === 'multiHotels').map(({ hotels }) => hotels);
const remove = (card: number) =>
  fireEvent(cards()[card]!, 'accessibilityAction', { nativeEvent: { actionName: 'row-0' } });

/** Presses "Clear", turns the switch for the time to come over, and answers. */
const clear = async (answer: 'Clear' | 'Cancel') => {
  press('Clear');
  await wait(1000);
  fireEvent.press(screen.getByRole('switch'));
  fireEvent.press(screen.getAllByRole('button', { name: answer }).at(-1)!);
  await wait(1000);
};

const kinds = [
  ['the back end', HotelsBrowsedList],
  ['the device', HotelsBrowsedLocalList],
] as const;

describe.each(kinds)('with the history that %s keeps', (_, List) => {
  test('the list is priced page by page, each page until its prices are complete', async () => {
    await open(List);
    expect(cards().length).toBeGreaterThan(0);
    for (let page = 0; page < 4; page += 1) {
      // A list may well ask twice.
      fireEvent(screen.getByText('Your search'), 'endReached');
      fireEvent(screen.getByText('Your search'), 'endReached');
      await wait(3000);
    }
    const different = [...new Set(pages())];
    expect(different.map(hotels => hotels.split(',').length)).toEqual(
      List === HotelsBrowsedList ? [20, 20, 6] : [20, 4],
    );
    expect(pages()).toHaveLength(2 * different.length);
  });

  test('a hotel that is removed goes at once', async () => {
    await open(List);
    const first = cards()[0]!.props.accessibilityLabel;
    remove(0);
    expect(cards()[0]!.props.accessibilityLabel).not.toBe(first);
    await wait(1000);
    expect(cards()[0]!.props.accessibilityLabel).not.toBe(first);
    expect(events).toContain('Hotels_HotelsBrowsed_SingleDeletion_Confirm');
    expect(alert).not.toHaveBeenCalled();
  });

  test('a traveller clears all at the second go, wants no hotels kept, changes their mind, and looks for one', async () => {
    await open(List);
    const shown = cards().length;
    await clear('Cancel');
    expect(cards()).toHaveLength(shown);
    expect(await AsyncStorage.getItem(SWITCH)).toBeNull();
    await clear('Clear');
    expect(cards()).toHaveLength(0);
    expect(await AsyncStorage.getItem(SWITCH)).toBe('false');
    expect(await AsyncStorage.getItem('HOTEL_BROSWED_LIST')).toBeNull();

    press('Keep them from now on');
    await wait(1000);
    expect(await AsyncStorage.getItem(SWITCH)).toBe('true');
    const pop = jest.spyOn(NavigationBridge, 'pop');
    press('Find a hotel');
    expect(pop).toHaveBeenCalledTimes(1);
  });

  test('when the history can’t be cleared, the traveller hears of it', async () => {
    broken = ['deleteHotelsViewHistory'];
    if (List === HotelsBrowsedLocalList)
      jest.spyOn(AsyncStorage, 'removeItem').mockRejectedValue(new Error('The storage is ill'));
    await open(List);
    await clear('Clear');
    expect(alert).toHaveBeenCalledTimes(1);
  });

  test('prices that can’t be had are told, once more at the next opening, and then forgotten', async () => {
    broken = ['multiHotels'];
    await open(List);
    expect(cards()).toHaveLength(0);
    expect(alert).toHaveBeenCalledTimes(1);
    broken = [];

    for (const alerts of [2, 2]) {
      screen.unmount();
      await open(List);
      expect(alert).toHaveBeenCalledTimes(alerts);
    }
    expect(cards().length).toBeGreaterThan(0);
  });

  test('a lost request leaves the prices that are there, and what it lacked can be asked for again', async () => {
    const scrollToEnd = () => fireEvent(screen.getByText('Your search'), 'endReached');
    const canTryAgain = () => screen.queryByRole('button', { name: 'Try again' }) !== null;
    isCollecting = true;
    await open(List);
    const shown = cards().length;
    broken = ['multiHotels'];
    await wait(3000);
    press('Try again');
    await wait(3000);
    scrollToEnd();
    expect([cards().length, canTryAgain()]).toEqual([shown, true]);

    broken = [];
    isCollecting = false;
    press('Try again');
    await wait(3000);
    expect(new Set(pages()).size).toBe(1);
    expect(store.getState().multiHotels.result.meta.status).toBe('COMPLETED');
    expect(canTryAgain()).toBe(false);

    broken = ['multiHotels'];
    scrollToEnd();
    await wait(3000);
    press('Try again');
    await wait(3000);
    expect(new Set(pages()).size).toBe(2);
    expect([cards().length, canTryAgain()]).toEqual([shown, true]);

    broken = [];
    screen.unmount();
    await open(List);
    expect(cards()).toHaveLength(shown);
    expect(alert).not.toHaveBeenCalled();
  });
});

test('the hotels are there again when React begins the page’s effects anew, as after its file was saved', async () => {
  const page = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <Provider store={store}>
        <HotelsBrowsedList {...opening} />
      </Provider>
    </Activity>
  );
  render(page('visible'));
  await wait(3000);
  const shown = cards().length;
  expect(shown).toBeGreaterThan(0);
  for (const mode of ['hidden', 'visible'] as const) screen.rerender(page(mode));
  await wait(3000);
  expect(cards()).toHaveLength(shown);
});

test('once the page is closed, it no longer asks for prices that are still being collected', async () => {
  isCollecting = true;
  await open(HotelsBrowsedList);
  screen.unmount();
  asked = [];
  await wait(3000);
  expect(asked).toEqual([]);
});

test('a hotel that the back end no longer has goes once the prices are complete', async () => {
  const gone = { '2020-06-02': [{ [lisbon]: [`${lisbon}999`] }] };
  const keep = (list: BrowsedList) => AsyncStorage.setItem('HOTEL_BROSWED_LIST', JSON.stringify(list));
  const dayOfGone = () => screen.queryByText('Viewed on 2 June 2020');
  await keep({ ...gone, '2020-06-01': [{ [lisbon]: viewedOnDevice.slice(0, 2) }] });
  isCollecting = true;
  await open(HotelsBrowsedLocalList);
  expect(dayOfGone()).not.toBeNull();
  isCollecting = false;
  await wait(3000);
  expect(cards()).toHaveLength(2);
  expect(dayOfGone()).toBeNull();

  // Alone, it is waited for as well: the first answers may bring no hotel at all.
  screen.unmount();
  await keep(gone);
  isCollecting = true;
  await open(HotelsBrowsedLocalList);
  expect(dayOfGone()).not.toBeNull();
  isCollecting = false;
  await wait(3000);
  screen.getByRole('button', { name: 'Find a hotel' });
});

test.each([
  ['getHotelsViewHistory', () => {}],
  ['deleteHotelsViewHistory', () => remove(0)],
])('when the back end fails at %s, the traveller hears of it once', async (endpoint, act) => {
  broken = [endpoint];
  await open(HotelsBrowsedList);
  act();
  await wait(1000);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Find a hotel')).toBeNull();
});

test('one hotel at a time is swiped aside, and none while the list scrolls', async () => {
  await open(HotelsBrowsedList);
  const rows = () => screen.getAllByTestId('browsed-hotel');
  const swipedAside = () => rows().map(row => within(row).queryByText('Remove') !== null);
  drag(rows()[0]!, -200);
  expect(swipedAside()).toEqual([true, false]);
  drag(rows()[1]!, -200);
  expect(swipedAside()).toEqual([false, true]);
  fireEvent(screen.getByText('Your search'), 'scrollBeginDrag');
  await wait(500);
  expect(swipedAside()).toEqual([false, false]);
});

test('a press too many on the button that removes a hotel doesn’t open the next one', async () => {
  await open(HotelsBrowsedList);
  const tapped = () => events.filter(name => name.endsWith('HotelCard_Tapped')).length;
  remove(0);
  fireEvent.press(cards()[0]!);
  expect(tapped()).toBe(0);
  await wait(1000);
  fireEvent.press(cards()[0]!);
  expect(tapped()).toBe(1);
});

test('the back end is told which view to delete, or that all of them go', async () => {
  await open(HotelsBrowsedList);
  remove(0);
  await clear('Clear');
  const deletions = asked.filter(({ endpoint }) => endpoint === 'deleteHotelsViewHistory');
  expect(deletions.map(({ body }) => body)).toEqual([
    { histories: [{ hotel_id: `${lisbon}002`, view_date: expect.stringMatching(/^\d+$/) }], all: false },
    { histories: [], all: true },
  ]);
});

test('while the device is to keep no hotels, those that it has stay hidden', async () => {
  await AsyncStorage.setItem(SWITCH, 'false');
  await open(HotelsBrowsedLocalList);
  press('Keep them from now on');
  await wait(1000);
  expect(cards()).toHaveLength(0);

  screen.unmount();
  await open(HotelsBrowsedLocalList);
  expect(cards().length).toBeGreaterThan(0);
});

test('opened without a search, it prices the whole stay, says so, and hands that on to the hotel', async () => {
  const goToHotelDetails = jest.spyOn(navigation, 'goToHotelDetails').mockReturnValue();
  store = createTestStore(
    {},
    { hotelsClient: createHotelsClient({ bffVersion: 'v41', backendForFrontendUrl: 'http://localhost' }) },
  );
  await open(HotelsBrowsedList);
  expect(screen.queryAllByText(/a night/)).toHaveLength(0);
  expect(screen.getAllByText(/total/).length).toBeGreaterThan(0);
  expect(screen.getByText('12 – 14 Jun 2030, 2 adults, 1 room')).toBeVisible();
  expect(asked.find(({ endpoint }) => endpoint === 'multiHotels')?.query).toMatchObject({
    checkin: '2030-06-12',
    checkout: '2030-06-14',
    adults: '2',
    filters: expect.stringContaining('"nightType":"total"'),
  });

  fireEvent.press(cards()[0]!);
  expect(goToHotelDetails.mock.calls[0]![0].prevState).toMatchObject({
    openedFromHotelsBrowsed: true,
    filters: { price_buckets: { nightType: 'total' } },
  });
});

test('a neighbourhood chosen among the results goes along to hotels in their city alone', async () => {
  const goToHotelDetails = jest.spyOn(navigation, 'goToHotelDetails').mockReturnValue();
  const rome = '27539793';
  const viewed = { '2030-06-01': [{ [lisbon]: [`${lisbon}001`] }, { [rome]: [`${rome}001`] }] };
  await AsyncStorage.setItem('HOTEL_BROSWED_LIST', JSON.stringify(viewed));
  await open(HotelsBrowsedLocalList, {
    appliedFilters: { district: { type: 'district', ids: ['7'] } },
    searchingCityInfo: { entity_id: lisbon },
  });
  for (const card of cards()) fireEvent.press(card);
  const handedOver = goToHotelDetails.mock.calls.map(([{ prevState }]) => prevState.filters?.district?.ids);
  expect(handedOver).toEqual([['7'], []]);
});
