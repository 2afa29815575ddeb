/*
 * Opens the details page as the host does, with its store and sample replies, and checks it by
 * what is on the screen, what was asked of the back end and what the host was told. Time is faked,
 * so replies and animations arrive only when a test waits. Tests change replies before the step
 * that asks for them, and most later requests are set off by the host's "onPriceChanged" or by
 * editing the stay.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, renderHook, screen, within } from '@testing-library/react-native';
import { omit } from 'es-toolkit/object/omit';
import type { ReactNode } from 'react';
import { Alert, DeviceEventEmitter, ScrollView, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { listenForMiniEvents } from '@/analytics/testing';
import type { HotelDetailsOpening } from '@/app/payloads';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NativeLinks } from '@/platform/host/NativeLinks';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import {
  galleryPageKey,
  hotelAmenitiesPageKey,
  hotelDetailsPageKey,
  hotelPoliciesPageKey,
  hotelRatesPageKey,
  nearbyMapPlusPageKey,
  newHotelReviewsPageKey,
} from '@/platform/screenKeys';
import type { HotelContent } from '@/store/model/hotel';
import type { Prices } from '@/store/model/prices';
import type { AppStore } from '@/store/types';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { wait } from '@/testing/wait';
import { pageQuery } from '../../components/rates/pageQuery';
import { coveredHeight } from '../../components/subPage/scrollHotelDetails';
import { loadDetails } from './visit/loadDetails';
import { useDetailsVisit } from './visit/useDetailsVisit';

const hotelid = '27544008001';
/**
 * This stay lies ahead of the faked day, so it is kept as it is; two nights make totals easy to
 * tell from nightly prices.
 */
const link = { hotelid, checkindate: '2030-06-12', checkoutdate: '2030-06-14', entityId: '27544008' };

beforeEach(async () => {
  // Months count from 0, so this is noon on 1 June 2030, and "tonight" in the tests means 1 to 2
  // June.
  jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) });
  // The history and its switch are stored on the device and would otherwise reach the next test.
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * Comes back after a second of faked time, when the first requests have been answered. A test that
 * needs other replies has to change them before this call.
 */
const open = async (opening: HotelDetailsOpening = link, flags: Record<string, boolean | string> = {}) => {
  const page = await openScreen(hotelDetailsPageKey, opening, flags);
  await wait(1000);
  return page;
};

/**
 * Given to changeReplies in place of a reply, it makes the request fail.
 */
const lost = () => {
  throw new Error('The connection was lost');
};

/**
 * One object for each request, in the order of asking. Values are texts, as in a query, so adults
 * are '2' and not 2.
 */
const queries = (endpoint: string) => asked(endpoint).map(({ query }) => Object.fromEntries(query));

/**
 * The sign is part of the button's name: less is the minus sign "−", not a hyphen. Nothing is
 * asked for until the sheet is saved, so each call makes one change of the stay.
 */
const changeAdults = async (sign: '+' | '−') => {
  fireEvent.press(screen.getByRole('button', { name: /\d adult/ }));
  await wait(500);
  fireEvent.press(screen.getByRole('button', { name: `Adults ${sign}` }));
  fireEvent.press(screen.getByTestId('EditDetailsSaveButton'));
  await wait(500);
};

// The three openings name the hotel in different ways. The passed stay had four nights and becomes
// one, while its three adults are kept.
test.each<[string, HotelDetailsOpening, object]>([
  [
    'a link that names only a hotel is for two adults tonight',
    { hotelid },
    { checkin: '2030-06-01', checkout: '2030-06-02', adults: '2', rooms: '1' },
  ],
  [
    'so is a hotel that the host names without a link',
    { hotelId: hotelid },
    { checkin: '2030-06-01', checkout: '2030-06-02', adults: '2', rooms: '1' },
  ],
  [
    'a stay that has passed is moved to tonight',
    {
      prevState: {
        queryParameters: {
          hotelId: hotelid,
          checkinDate: '2030-01-01',
          checkoutDate: '2030-01-05',
          adults: 3,
        },
      },
    },
    { checkin: '2030-06-01', checkout: '2030-06-02', adults: '3', rooms: '1' },
  ],
])('%s, in every request', async (_, opening, stay) => {
  const { store } = await open(opening);
  // Comparing the whole list also proves that there was a single request, not one for the old stay
  // and one for the new.
  expect(queries('prices')).toEqual([expect.objectContaining(stay)]);
  expect(queries('similarhotels')).toEqual([expect.objectContaining(stay)]);
  expect(store.getState().queryParameters.checkinDate).toBe('2030-06-01');
});

test('recommendations that were handed over aren’t asked for again, until the stay changes', async () => {
  // Handed over while still marked as loading: the recommendations count because they are there,
  // not because loading has finished.
  const recommendGeneralHotels = {
    finishedLoading: false,
    error: false,
    generalHotels: { displayGeneralTypeSort: ['popular'] },
  };
  await open({ ...link, guests: '2', rooms: '1', prevState: { searchId: 'list', recommendGeneralHotels } });
  expect(asked('recommendHotelsV2')).toHaveLength(0);
  await changeAdults('+');
  expect(queries('recommendHotelsV2')).toEqual([expect.objectContaining({ adults: '3' })]);
});

test('a stay that is changed twice shows the prices of the second', async () => {
  // As many rooms as adults, so taking away an adult has to take away a room too.
  const { store } = await open({ ...link, guests: '3', rooms: '3' });
  await changeAdults('−');
  await changeAdults('−');
  expect(screen.getByRole('button', { name: /1 adult, 1 room/ })).toBeVisible();
  // Adults and rooms are texts, so adding them joins them: '33' is three adults in three rooms,
  // then two in two, then one in one.
  expect(queries('prices').map(({ adults, rooms }) => adults! + rooms)).toEqual(['33', '22', '11']);
  expect(queries('similarhotels').at(-1)).toMatchObject({ adults: '1' });
  expect(store.getState().hotelPrices).toMatchObject({ finishedLoading: true, error: false });
});

test('days, children and rooms are changed at one go, and nothing without “Save”', async () => {
  await open();
  const press = async (name: string) => {
    // The last match is the one on top, as the page and the sheets above it can hold buttons of
    // the same name.
    fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
    await wait(500);
  };
  // Opens the editor from the page, then its calendar. The names are those of the unchanged stay,
  // so the second run also fails if closing the editor had kept anything.
  const edit = async () => {
    for (const name of [
      '12 – 14 Jun 2030, 2 adults, 1 room',
      '12 – 14 Jun 2030',
      'Friday, 21 June 2030',
      'Monday, 24 June 2030',
      'Apply',
      'Children +',
      'Rooms +',
    ])
      await press(name);
  };
  await edit();
  await press('Close');
  // The one request is that of the opening: neither "Apply" in the calendar nor "Close" has asked
  // for prices.
  expect(queries('prices')).toHaveLength(1);
  await edit();
  await press('Save');
  expect(screen.getByRole('button', { name: '21 – 24 Jun 2030, 2 adults, 1 child, 2 rooms' })).toBeVisible();
  // Days, child and room arrive in a single request after the first. A child that has just been
  // added is 0 years old.
  expect(queries('prices').slice(1)).toEqual([
    expect.objectContaining({ checkin: '2030-06-21', checkout: '2030-06-24', childrenAges: '0', rooms: '2' }),
  ]);
});

// The filter that comes along says the opposite each time, so the test shows that the link wins.
// Two nights at £179 make £358.
test.each([
  ['by the night', 'PRICE_PER_NIGHT', 'total', '£179', 'a night'],
  ['for the whole stay', 'PRICE_TOTAL', 'per', '£358', 'total'],
] as const)('a link can ask for prices %s', async (_, priceRepresentation, nightType, price, unit) => {
  const filters = { price_buckets: { type: 'price_buckets', ids: [], nightType } };
  await open({ ...link, priceRepresentation, prevState: { filters } });
  const best = within(screen.getByTestId('details_seeRates'));
  expect(best.getByText(price)).toBeVisible();
  expect(best.getByText(unit)).toBeVisible();
});

test('the tabs follow the page, and stay when React begins the visit anew, as after its file was saved', async () => {
  const tops: Record<string, number> = { details_availableDeals: 600, details_hotelRating: 1800 };
  // Nothing is laid out in a test, so the sections' tops are given here; the last number told is
  // the top within the window. A plain function is needed, as an arrow function would have no view
  // of its own to take the testID from.
  jest.spyOn(View.prototype, 'measure').mockImplementation(function (this: View, tell) {
    tell(0, 0, 390, 0, 0, tops[this.props.testID ?? ''] ?? 0);
  });
  const { store, close } = await open();
  // renderHook below renders a tree of its own, which "screen" then stands for. The queries of the
  // page are kept here so that they still reach it.
  const page = screen;
  const chosenTab = () =>
    ['Deals', 'Reviews', 'Details'].find(name => page.queryByRole('button', { name, selected: true }));
  const scrollView = page.getByTestId('HotelsOverallDetail_ScrollView');
  fireEvent(scrollView, 'contentSizeChange', 390, 5000);
  await wait(100);
  // Above 600 no tab is chosen, 700 lies past the deals at 600, and 2000 past the reviews at 1800.
  for (const [y, tab] of [
    [0, undefined],
    [700, 'Deals'],
    [2000, 'Reviews'],
  ] as const) {
    fireEvent.scroll(scrollView, { nativeEvent: { contentOffset: { y } } });
    expect(chosenTab()).toBe(tab);
  }
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  // A second visit on the same store begins and ends while the page is open. Its end must not take
  // away what the page's own visit needs.
  renderHook(() => useDetailsVisit(true), { wrapper }).unmount();
  expect(chosenTab()).toBe('Reviews');
  close();
  // A store that still held the scroll view would keep hold of a page that is gone.
  expect(store.getState().hotelStatic.scrollRef).toBeNull();
});

test('the header is reached first, then a single photo, which leads to all of them', async () => {
  await open();
  // The order in the tree is taken for the order in which a screen reader comes to the buttons.
  const names = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(names.slice(0, 5)).toEqual([
    'Back',
    'Save',
    'Share',
    'See all photos, 1/19',
    expect.stringMatching(/2 adults/),
  ]);
});

// The first two rows are the same kind of notice in two wordings, of which the flag chooses one;
// each has a button of its own to close it.
test.each([
  ['Why prices can differ', 'Check the price once more before you pay.', 'Close', {}],
  [
    'How offers are ranked, and why prices can differ',
    /^Offers are sorted by price/,
    'Got it',
    { NewLegalDisclaimerEnableOnAndroid: true },
  ],
  ['Read more', 'How we rank booking sites', 'Close', {}],
  ['Direct', 'Booked with the hotel itself', 'Close', {}],
])('“%s” is explained, and closes again', async (title, explanation, close, flags) => {
  await open({ ...link, hotelid: '27544008004' }, flags);
  // A title can stand on the page more than once; the last one is pressed.
  fireEvent.press(screen.getAllByText(title).at(-1)!);
  await wait(500);
  expect(screen.getByText(explanation)).toBeTruthy();
  fireEvent.press(screen.getAllByRole('button', { name: close }).at(-1)!);
  await wait(500);
  expect(screen.queryByText(explanation)).toBeNull();
});

test('every link leads on', async () => {
  // Replaced by a call that does nothing, so this page stays in front and all the links can be
  // pressed in one visit.
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  const openUrl = jest.spyOn(NativeLinks, 'openUrl');
  const howWeWork = 'https://travel.example/how-we-work';
  const filters = { stars: { type: 'stars', ids: ['4'] } };
  await open(
    { ...link, hotelid: '27544008006', prevState: { filters } },
    { NewLegalDisclaimerEnableOnAndroid: true, HotelPartnersSortingLearnMoreLink: howWeWork },
  );
  // Section, role, name and the page expected. The rows are pressed in this order, and the pages
  // pushed are compared in the same order.
  const links = [
    ['reviewsBar', 'link', /reviews/, newHotelReviewsPageKey],
    ['menuAddress', 'link', /Lisbon/, nearbyMapPlusPageKey],
    ['seeRates', 'button', 'See all', hotelRatesPageKey],
    ['availableDeals', 'button', /^See all photos/, galleryPageKey],
    ['reviews', 'button', /^See all/, newHotelReviewsPageKey],
    ['location', 'link', /^Ribeira Velha/, nearbyMapPlusPageKey],
    ['amenities', 'button', 'See all', hotelAmenitiesPageKey],
    ['amenities', 'link', 'View more', hotelAmenitiesPageKey],
    ['goodToKnow', 'button', 'See all', hotelPoliciesPageKey],
    ['recommendGeneralSimilarHotels', 'link', /^Hotel 1/, hotelDetailsPageKey],
  ] as const;
  for (const [section, role, name] of links) {
    // "See all" stands in several sections, so each name is looked for within its own.
    fireEvent.press(within(screen.getByTestId(`details_${section}`)).getByRole(role, { name }));
    await wait(1000);
  }
  expect(push.mock.calls.map(([page]) => page)).toEqual(links.map(([, , , page]) => page));
  const photosOfRoom = Array(4).fill(expect.stringMatching(/\/room-/));
  // The fourth push is that of the deals: its gallery holds the four photos of the room, not those
  // of the hotel.
  expect(push.mock.calls[3]![1]).toMatchObject({ images: photosOfRoom });
  // The other hotel opens with its own id, but with the filters that this page was given.
  expect(push.mock.lastCall![1]).toMatchObject({
    prevState: { queryParameters: { hotelId: '27544008073' }, filters },
  });

  fireEvent.press(within(screen.getByTestId('details_socialScrapbook')).getAllByRole('link')[0]!);
  fireEvent.press(screen.getByText('How offers are ranked, and why prices can differ'));
  await wait(500);
  fireEvent.press(screen.getByText('How we work'));
  await wait(500);
  // Posts and the explanation leave the app, so they are opened as addresses and don't appear
  // among the pushed pages.
  expect(openUrl.mock.calls).toEqual([['https://posts.example.com/27544008006/1'], [howWeWork]]);
});

test('“View deals” on a page above brings this one back to its rates', async () => {
  // Each view is said to begin 1000 points above the window, as the rates do once the page has
  // been scrolled past them.
  jest.spyOn(View.prototype, 'measure').mockImplementation(tell => tell(0, 0, 390, 0, 0, -1000));
  const scrollTo = jest.spyOn(ScrollView.prototype as never as { scrollTo(): void }, 'scrollTo');
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  await open();
  const page = screen.getByTestId('HotelsOverallDetail_ScrollView');
  fireEvent.scroll(page, { nativeEvent: { contentOffset: { y: 2000 } } });
  fireEvent.press(within(screen.getByTestId('details_goodToKnow')).getByRole('button', { name: 'See all' }));
  // The page above is opened with exactly what was pushed, so the way back to the rates has to
  // work from that alone.
  await openScreen(hotelPoliciesPageKey, push.mock.lastCall![1] as never);
  fireEvent.press(screen.getByRole('button', { name: 'View deals' }));
  // They lie 1000 points above what is in view.
  expect(scrollTo).toHaveBeenLastCalledWith(expect.objectContaining({ y: 2000 - 1000 - coveredHeight() }));
});

test('newer prices that put another room first don’t close the open one', async () => {
  await open();
  const rooms = () => screen.getAllByRole('button', { name: /^(Classic double|Twin room|Family studio)/ });
  const isOpen = () => rooms().map(({ props }) => props.accessibilityState.expanded);
  expect(isOpen()).toEqual([true, false, false]);
  // The same rooms in reverse: the open one moves from first to last, which tells a room
  // remembered by what it is from one remembered by its place in the list.
  changeReplies('prices', body => {
    const { roomTypes = [], ...prices } = body as Prices;
    return { ...prices, roomTypes: roomTypes.toReversed() };
  });
  act(() => DeviceEventEmitter.emit('onPriceChanged'));
  await wait(1000);
  expect(isOpen()).toEqual([false, false, true]);
});

test('prices turn pale while newer ones load, even if none come', async () => {
  await open();
  // Any opacity at all counts as pale. The location shows no change, as it is not made of prices.
  const isPale = () =>
    ['seeRates', 'availableDeals', 'location'].map(
      name => StyleSheet.flatten(screen.getByTestId(`details_${name}`).props.style).opacity !== undefined,
    );
  changeReplies('prices', lost);
  act(() => DeviceEventEmitter.emit('onPriceChanged'));
  // Looked at before any time has passed: the prices turn pale at once, not when the reply is in.
  expect(isPale()).toEqual([true, true, false]);
  await wait(1000);
  // The request has failed by now, and the old prices have to be readable again.
  expect(isPale()).toEqual([false, false, false]);
});

test('bed types count once they are confirmed, last through newer prices, and end with the stay', async () => {
  await open();
  // The "Classic double" stands for the rooms with king beds, which the choice of single beds
  // leaves out.
  const hasKingBeds = () => screen.queryAllByText('Classic double').length > 0;
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  press('Beds');
  fireEvent.press(screen.getByRole('checkbox', { name: '2 single beds' }));
  press('Done');
  await wait(500);
  expect(hasKingBeds()).toBe(false);
  // The room that was open is gone, so the first of those left is open instead.
  expect(screen.getByRole('button', { name: 'Twin room' })).toBeExpanded();

  // The button now bears the name of the choice. Clearing it and going back without "Done" must
  // leave the choice as it was.
  press('2 single beds');
  press('Clear');
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await wait(500);
  // A second filter is applied on top of the beds, and the twin room meets both.
  press('Breakfast');
  expect(screen.getByRole('button', { name: 'Twin room' })).toBeVisible();

  // Another requestId makes this a new set of prices, though its rooms are the same.
  changeReplies('prices', body => ({ ...(body as Prices), requestId: 'newer' }));
  act(() => DeviceEventEmitter.emit('onPriceChanged'));
  await wait(1000);
  expect(screen.getByRole('button', { name: '2 single beds', selected: true })).toBeVisible();
  expect(hasKingBeds()).toBe(false);

  // Another stay can have other rooms, so the choice of beds ends with the old one.
  await changeAdults('−');
  expect(screen.getByRole('button', { name: 'Beds' })).not.toBeSelected();
  expect(hasKingBeds()).toBe(true);
});

// In the first case the reply has no list of rooms at all; in the second it is left as the sample
// has it. Neither is a failure, so there is no alert about the connection.
test.each([
  [
    'only names the partners without an offer',
    '001',
    () => ({ noOfferPartners: [{ partnerId: 'm_ov', partnerName: 'Overnight' }] }),
  ],
  ['is sold out here and everywhere else', '031', (body: unknown) => body],
])('a hotel that %s has no rooms; the connection holds', async (_, id, change) => {
  changeReplies('prices', change);
  const alert = jest.spyOn(Alert, 'alert');
  await open({ ...link, hotelid: `27544008${id}` });
  expect(screen.getByText('No rooms found')).toBeVisible();
  expect(alert).not.toHaveBeenCalled();
});

test('a filter that leaves no room says so, and gives them back', async () => {
  await open({ ...link, hotelid: '27544008006' });
  const toggle = () => fireEvent.press(screen.getByRole('button', { name: 'Free cancellation' }));
  // No waiting is needed here: the rooms are filtered from prices already loaded, without a
  // request.
  toggle();
  expect(screen.getByText('No rooms found')).toBeVisible();
  expect(screen.queryByText('Twin room')).toBeNull();
  toggle();
  expect(screen.queryByText('No rooms found')).toBeNull();
  expect(screen.getByText('Twin room')).toBeVisible();
});

test('prices of the old stay, also of other hotels, don’t stand in for those that the new one hasn’t got', async () => {
  // The page has prices for two adults by now. Without them the test couldn't tell cleared prices
  // from some that never came.
  const { store } = await open();
  changeReplies('prices', lost);
  await changeAdults('+');
  expect(store.getState().hotelPrices).toMatchObject({ error: true });
  // Empty, not merely marked as failed: old prices left here would be shown for three adults.
  expect(store.getState().hotelPrices.prices).toEqual({});
  expect(store.getState().recommendGeneralHotels.generalHotels).toEqual({});

  // Replies come unchanged again, and the host's event is enough to recover.
  changeReplies('prices', body => body);
  act(() => DeviceEventEmitter.emit('onPriceChanged'));
  await wait(1000);
  // The new stay outlives its failed request, and the host's event asks for prices past the cache.
  expect(queries('prices').at(-1)).toMatchObject({ adults: '3', ignoreCache: 'true' });
  expect(store.getState().hotelPrices.prices.cheapestPrice).toBeDefined();
});

// Both ways have to check the date for themselves, since the page may have been open overnight.
test.each<[string, (store: AppStore) => unknown]>([
  ['the page is loaded anew', store => store.dispatch(loadDetails(pageQuery(store.getState())))],
  ['the host reports new prices', () => DeviceEventEmitter.emit('onPriceChanged')],
])('a stay that has passed is moved to tonight when %s, and its prices go', async (_, load) => {
  const { store } = await open();
  // The first night, that of the 12th, is over, but the stay ends on the 14th. Only its beginning
  // moves, to the 13th, and one night is left.
  jest.setSystemTime(new Date(2030, 5, 13, 9));
  changeReplies('prices', lost);
  // The promise is dropped on purpose: given back, it would make act asynchronous, and that would
  // have to be awaited.
  act(() => void load(store));
  await wait(1000);
  expect(queries('prices').at(-1)).toMatchObject({ checkin: '2030-06-13', checkout: '2030-06-14' });
  expect(store.getState().queryParameters.checkinDate).toBe('2030-06-13');
  // The request for the moved stay fails, so whatever was still here would belong to the old
  // nights.
  expect(store.getState().hotelPrices.prices).toEqual({});
});

test('a stay that may be being booked on the page above isn’t moved, nor sold out once its night is over', async () => {
  const { store, turn } = await open();
  // Behind another page the stay must hold still, as that page may be using it. The event is the
  // same one that moves the stay when this page is in front.
  turn('background');
  jest.setSystemTime(new Date(2030, 5, 13, 9));
  act(() => DeviceEventEmitter.emit('onPriceChanged'));
  await wait(1000);
  expect(store.getState().queryParameters.checkinDate).toBe('2030-06-12');
  // The one request is that of the opening: for a night that is over, the answer could only be
  // that nothing is left.
  expect(asked('prices')).toHaveLength(1);
});

test('the surroundings of a hotel aren’t asked for when its city is unknown', async () => {
  changeReplies('detailHotels', body => {
    const { location, ...rest } = body as HotelContent;
    // Just the raw address goes, the rest of the location stays, so it is the unknown city that
    // holds the request back.
    return { ...rest, location: omit(location!, ['rawAddress']) };
  });

  await open();
  // Shows that the content did arrive; otherwise the missing request would prove nothing.
  expect(screen.getByRole('header', { name: 'About this hotel' })).toBeVisible();
  expect(asked('nearbyMap')).toHaveLength(0);
});

// In the second row there is no hotel to ask for, and the way out is the same.
test.each<[string, HotelDetailsOpening]>([
  ['the hotel’s content', link],
  ['a hotel', {}],
])('without %s the page says so once, and closes', async (_, opening) => {
  changeReplies('detailHotels', lost);
  const alert = jest.spyOn(Alert, 'alert');
  const pop = jest.spyOn(NavigationBridge, 'pop');
  await open(opening);
  // Several requests may fail in one opening, but the traveller is told a single time.
  expect(alert).toHaveBeenCalledTimes(1);
  // The third argument of an alert is its buttons; pressing the first one closes the page.
  alert.mock.calls[0]![2]![0]!.onPress!();
  expect(pop).toHaveBeenCalled();
});

// These requests fill single sections. Losing one must neither close the page nor raise an alert,
// unlike losing the hotel's content.
test.each(['reviews', 'similarhotels', 'nearbyMap', 'recommendHotelsV2'])(
  'without %s the rest of the page stands',
  async endpoint => {
    changeReplies(endpoint, lost);
    const alert = jest.spyOn(Alert, 'alert');
    await open();
    expect(screen.getByRole('header', { name: /Quinta do Miradouro/ })).toBeVisible();
    expect(screen.getByRole('header', { name: 'About this hotel' })).toBeVisible();
    expect(screen.getByText('Pool')).toBeVisible();
    expect(alert).not.toHaveBeenCalled();
  },
);

test('it is reported once how far the page has come and that the list was cheaper, and where each view began', async () => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const miniEvents = listenForMiniEvents();
  // At 80 the list was cheaper than the prices on this page, which is what the report of a
  // discrepancy needs.
  const { turn } = await open({ ...link, openedFromHotelsDayView: true, dayViewPrice: 80 });
  // Prices load a second time here, so that a report made on each load would show up twice below.
  act(() => DeviceEventEmitter.emit('onPriceChanged'));
  await wait(1000);
  fireEvent.press(screen.getByRole('button', { name: /reviews/ }));
  // Two returns are needed: the first comes from the reviews, while the second has no page above
  // to name and goes back to the origin of the visit.
  for (const state of ['background', 'foreground', 'background', 'foreground'] as const) turn(state);

  const actions = miniEvents().map(([, event]) => (event as { actionType?: string }).actionType);
  // Other actions are reported as well; just those with LOAD in their name tell how far the page
  // has come.
  expect(actions.filter(action => action?.match(/LOAD/))).toEqual(['PAGE_LOAD', 'PRICES_LOADED']);
  const told = (name: string) =>
    log.mock.calls.filter(([event]) => event === name).map(([, record]) => record);
  expect(told('Hotels_ContentLoaded').filter(({ content }) => content === 'static')).toHaveLength(1);
  expect(told('user_discrepancy.cheaperdayview')).toHaveLength(1);
  // The names are compared exactly as they are sent, spelling included.
  expect(told('hotel_details__viewed').map(({ origin }) => origin)).toEqual([
    'HotelsDayView',
    'NewHotelReivews',
    'HotelsDayView',
  ]);
});

describe('the visit is kept', () => {
  const stored = () => AsyncStorage.getItem('HOTEL_BROSWED_LIST');
  // With this flag off, the history is kept on the device; the last test turns it on.
  const onDevice = { HotelsNewViewHistoryListAndroid: false };

  it('on the device by its city, unless the traveller doesn’t want that', async () => {
    const { close } = await open(link, onDevice);
    // Hotels are listed under the id of their city, which is why the entityId of the link appears
    // as the key.
    expect(await stored()).toContain(`{"27544008":["${hotelid}"]}`);
    close();

    // The first visit has left its entry, which would hide whether the second one writes anything.
    await AsyncStorage.clear();
    // Stored as a text, like everything in AsyncStorage; 'false' is the traveller's refusal.
    await AsyncStorage.setItem('HOTEL_HISTORY_SWITCH', 'false');
    await open(link, onDevice);
    expect(await stored()).toBeNull();
  });

  it('at the back end where that keeps the history, without prices with that of the list', async () => {
    // No price comes from the page itself, so the 80 in the saved visit can only be that of the
    // list.
    changeReplies('prices', lost);
    await open({ ...link, dayViewPrice: 80 }, { HotelsNewViewHistoryListAndroid: true });
    expect(asked('saveHotelsViewHistory').map(({ body }) => body)).toEqual([
      expect.objectContaining({
        hotelId: hotelid,
        destinationId: '27544008',
        cityId: '27544008',
        historyPrice: 80,
      }),
    ]);
  });
});
