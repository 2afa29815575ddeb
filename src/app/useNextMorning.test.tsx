/*
 * Takes pages through a night and checks what they ask for, or where they lead, the next morning.
 * The clock starts at ten in the evening of 12 June 2030, the first night of a stay until 15 June.
 * `sleepUntil` sends the app away, moves the clock and brings the app back; then the tests read
 * the newest request, the open dialog or the calls to the navigation. The night of the 12th still
 * counts at five and is over at six.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import {
  checkoutPageKey,
  hotelDayViewPageKey,
  hotelDetailsPageKey,
  hotelMapplusKey,
  hotelRatesPageKey,
  hotelsBrowsedKey,
  newHotelReviewsPageKey,
} from '@/platform/screenKeys';
import { setQueryParameters } from '@/store/actions/common';
import { openDialog } from '@/testing/openDialog';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { lisbon } from '@/testing/samples';
import { turnApp } from '@/testing/turnApp';
import { wait } from '@/testing/wait';

// Months count from 0, so 5 is June. The clock is set before a screen opens, as the stay has to
// begin on the current day.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 12, 22) }));
afterEach(() => jest.useRealTimers());

/**
 * The same three nights under two sets of names: the hotel's page takes these, the searches take
 * `checkin` and `checkout`.
 */
const tonight = { checkindate: '2030-06-12', checkoutdate: '2030-06-15' };
const search = { ...lisbon, checkin: tonight.checkindate, checkout: tonight.checkoutdate };
/**
 * Reports a region as the native map does after a move. Only the latitude differs between calls.
 */
const moveMap = (latitude: number) => {
  const region = { latitude, longitude: -9.14, latitudeDelta: 0.1, longitudeDelta: 0.05 };
  fireEvent(screen.getByTestId('HotelMapPlus_MapView'), 'regionChangeComplete', region);
};
const openMap = async () => {
  await openScreen(hotelMapplusKey, {
    searchParameters: search,
    filters: {},
    PriceOption: 'totalprice',
    filtersSortOption: '-relevance',
  });
  await wait(6000);
  moveMap(38.71);
};
const openBrowsed = () =>
  openScreen(hotelsBrowsedKey, {
    appliedFilters: {},
    gatewayServedBy: { host: '', setTime: 0 },
    searchParameters: search,
    searchId: 'search-1',
    availableFilters: [],
    selectedSortType: '',
    searchingCityInfo: {},
  });
const openHotel = () => openScreen(hotelDetailsPageKey, { hotelid: '27544008001', ...tonight });
/**
 * The hotel's page stays open below and is told that it is covered before the other one opens.
 * That one gets no dates, so the stay is the hotel's.
 */
const openAbove = async (page: typeof hotelRatesPageKey | typeof newHotelReviewsPageKey) => {
  const hotel = await openHotel();
  await wait(2000);
  hotel.turn('background');
  await openScreen(page);
};

/** The phone is put away in the evening, and taken out the next day. */
const sleepUntil = async (hour: number) => {
  // The order matters: a page must first notice that it is away, and the clock must have moved
  // before it returns, since the date is checked at that moment. The day is always the 13th, so a
  // second call goes on to a later hour of the same morning.
  await wait(6000);
  turnApp('background');
  jest.setSystemTime(new Date(2030, 5, 13, hour));
  turnApp('active');
  await wait(6000);
};

/**
 * Query values are strings, hence '2' for the adults. Without any request to the endpoint this
 * throws, and the test fails.
 */
const newestStay = (endpoint: string) => {
  const { query } = asked(endpoint).at(-1)!;
  return [query.get('checkin'), query.get('checkout'), query.get('adults')];
};

describe.each([
  ['the page of results', 'search', () => openScreen(hotelDayViewPageKey, { searchParameters: search })],
  ['the map', 'search', openMap],
  ['the page of hotels viewed before', 'multiHotels', openBrowsed],
  ['the hotel’s page', 'prices', openHotel],
  ['the page of reviews', 'prices', () => openAbove(newHotelReviewsPageKey)],
])('%s', (_, endpoint, open) => {
  // At six only the arrival moves, from the 12th to the 13th. The departure stays on the 15th, so
  // three nights become two.
  it.each([
    ['asks for the night that has begun', 5, '2030-06-12'],
    ['asks for tonight, to the same day of departure,', 6, '2030-06-13'],
  ])('%s at %i in the morning', async (_, hour, checkin) => {
    await open();
    await sleepUntil(hour);
    expect(newestStay(endpoint)).toEqual([checkin, '2030-06-15', '2']);
  });
});

test('last night’s offers lead back to the hotel', async () => {
  const pop = jest.spyOn(NavigationBridge, 'pop').mockReturnValue();
  await openAbove(hotelRatesPageKey);
  await sleepUntil(5);
  expect(pop).not.toHaveBeenCalled();
  // Six o'clock on the same morning: the step back comes with this return and happens once.
  await sleepUntil(6);
  expect(pop).toHaveBeenCalledTimes(1);
});

test('a map that finds no network in the morning tries again with tonight', async () => {
  await openMap();
  // Set before the phone sleeps, because the search that has to fail goes out on the return.
  changeReplies('search', () => {
    throw new Error('Network Error');
  });
  await sleepUntil(8);
  changeReplies('search', reply => reply);
  // Only a new move of the map searches again. It must carry the 13th although the search that
  // first asked for it failed.
  moveMap(38.9);
  await wait(3000);
  expect(newestStay('search')).toEqual(['2030-06-13', '2030-06-15', '2']);
});

test('a stay that was being changed in the evening is saved from tonight on', async () => {
  await openHotel();
  await wait(2000);
  fireEvent.press(screen.getByText(/2 adults, 1 room/));
  await wait(500);
  // The last button whose name begins with 'Adults' adds one: two become three. The change is left
  // unsaved overnight, and saving must keep it while the arrival moves to the 13th.
  fireEvent.press(screen.getAllByRole('button', { name: /^Adults/ }).at(-1)!);
  await sleepUntil(8);
  fireEvent.press(screen.getByTestId('EditDetailsSaveButton'));
  await wait(3000);
  expect(newestStay('prices')).toEqual(['2030-06-13', '2030-06-15', '3']);
});

test('nobody is asked whether to replace what can’t be had any more', async () => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  await openScreen(hotelDayViewPageKey, { searchParameters: search });
  // At five the old stay can still be had, so the question makes sense. At eight it can't, and the
  // dialog has to be gone.
  await sleepUntil(5);
  expect(openDialog().title).toBe('Prices may have changed');
  await sleepUntil(8);
  expect(openDialog().title).toBeUndefined();
  // Nor for a moment: it has been opened once, at five.
  expect(log.mock.calls.filter(([event]) => event === 'StaleSearchEvent')).toHaveLength(1);
});

test('the checkout books nothing for last night, and leads back to the hotel', async () => {
  const popToPage = jest.spyOn(NavigationBridge, 'popToPage').mockReturnValue();
  const { store } = await openScreen(checkoutPageKey);
  // Makes last night the first night of the checkout's stay. `void` keeps the result of the
  // dispatch from `act`, which would treat a promise as asynchronous work.
  act(() => void store.dispatch(setQueryParameters({ checkinDate: search.checkin })));
  await sleepUntil(8);
  // Counted over the evening and the morning together: the return adds no second precheck.
  expect(asked('precheck')).toHaveLength(1);
  expect(openDialog().title).toBe('Welcome back');
  openDialog().press(0);
  expect(popToPage).toHaveBeenCalledWith(hotelDetailsPageKey, {});
  expect(openDialog().title).toBeUndefined();
});
