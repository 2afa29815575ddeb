/*
 * Checks what the functions of navigation.ts hand to the host on Android and on iOS: page name,
 * properties and options. Spies on NavigationBridge record the calls, and the tables compare them
 * with the arguments expected for each platform. Two pieces of module state reach from one
 * navigation to the next: the wait after a navigation, here on fake timers, and storeStack, whose
 * top decides the environment and whether a signed-in address is still wanted. So a second
 * navigation within a case needs the timers run first, unless the dropped tap is the point.
 */
import { Platform } from 'react-native';
import { IdentityBridge } from '@/platform/host/IdentityBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { shareBridge } from '@/platform/host/ShareBridge';
import type { PrevState } from '@/store/rootReducer';
import { createTestStore } from '@/store/testing';
import type { AppStore } from '@/store/types';
import * as go from './navigation';
import { storeStack } from './storeStack';

const sliding = { navigationMode: 'showModalPageHorizontally' };
const fullScreen = { navigationMode: 'showModalPage' };
const policies = { hotelPolicies: { title: 'Policies' }, HDScrollPosition: 120 };
const taxi = { hotelId: '27544008001' };
const place = { type: 'transportations', selectedMarkerId: '', HDScrollPosition: 120 };
const gallery = { analyticsScreen: 'HotelOverallDetailsPage', imageSource: 'hotelDetails' } as const;
const webPage = { url: 'https://partner.example/pay', partnerId: 'h_bc' };
const booking = { quorvelBookingId: 'b-1' };
/**
 * The colon and the space are there for the link on iOS: the colon must come through as it is,
 * while the space becomes %20.
 */
const lookUp = { bookingId: 'eu-west-1:48 301', bookingType: 'hotel', source: 'mapp' };
/**
 * Has a query already, so the mocked handoff below can append its own parameter with an ampersand.
 */
const checkout = 'https://www.example.com/hotels/book/1?rooms=1';
const webCheckout = { title: '', useCase: 'HotelsDetails.DirectBooking' };

let push: jest.SpyInstance;
let popToPage: jest.SpyInstance;

// The timers must be fake before the first navigation of a case, because that navigation starts
// the wait with setTimeout.
beforeEach(() => {
  jest.useFakeTimers();
  push = jest.spyOn(NavigationBridge, 'push');
  popToPage = jest.spyOn(NavigationBridge, 'popToPage');
});

// The flag that drops double taps lives in the module and outlasts a case. Running the timers
// clears it; otherwise the first navigation of the next case would be dropped. This has to come
// before the real timers return, since the pending timer is a fake one.
afterEach(() => {
  jest.runAllTimers();
  jest.useRealTimers();
});

/**
 * Works in the middle of a case too, because navigation.ts reads Platform.OS at each call and not
 * once on loading.
 */
const on = (os: 'ios' | 'android') => jest.replaceProperty(Platform, 'OS', os);

describe('what the host is told', () => {
  it.each<[string, () => unknown, android: unknown[], ios: unknown[]]>([
    ['checkout', go.goToCheckout, ['HDBCheckout', null, {}], ['HDBCheckout', null, sliding]],
    [
      'confirmation',
      go.goToBookingConfirmation,
      ['HDBBookingConfirmation', { disablePanGesture: true }, {}],
      ['HDBBookingConfirmation', { disablePanGesture: true }, sliding],
    ],
    [
      'policies',
      () => go.goToHotelPolicies(policies),
      ['HotelPolicies', policies, {}],
      ['HotelPolicies', policies, sliding],
    ],
    [
      'gallery',
      () => go.goToGallery(gallery),
      ['HDBGallery', gallery, { isLightStatusBar: true }],
      ['HDBGallery', gallery, { ...sliding, isLightStatusBar: true }],
    ],
    [
      'map without a search',
      go.goToHotelsMapplus,
      ['HotelMapplus', {}, { isLightStatusBar: false }],
      ['HotelMapplus', {}, { ...sliding, isLightStatusBar: false }],
    ],
    [
      'nearby map',
      () => go.goToNearbyMapPlus(place),
      ['nearbyMapPlusPageKey', place, fullScreen],
      ['nearbyMapPlusPageKey', place, sliding],
    ],
    [
      'taxi helper',
      () => go.goToTaxiHelper(taxi),
      ['HotelTaxiHelperKey', taxi, fullScreen],
      ['HotelTaxiHelperKey', taxi, sliding],
    ],
    [
      'partner page',
      () => go.goToWebView(webPage),
      ['HotelWebView', webPage, {}],
      ['HotelWebView', webPage, sliding],
    ],
    [
      'web checkout',
      () => go.goToDBookWebView(checkout),
      ['web', { ...webCheckout, url: checkout, useCloseIcon: true, useUnauthenticatedHeader: true }, {}],
      [
        'WebViewV2PushableViewController',
        {
          ...webCheckout,
          url: `${checkout}&handoff=1`,
          isModal: true,
          shouldHideBottomBar: true,
          javaScriptMessages: ['DBookClose'],
          shouldShowProgessBar: true,
        },
        {},
      ],
    ],
  ])('%s', async (_, navigate, android, ios) => {
    // Only the iOS web checkout asks for this address. The added parameter shows that the page
    // gets the host's answer and not the address that was passed in.
    jest.spyOn(IdentityBridge, 'buildHandoffURL').mockImplementation(async url => `${url}&handoff=1`);
    on('android');
    await navigate();
    // Ends the wait that the Android navigation began. Without it the iOS one would count as a
    // double tap and push nothing.
    jest.runAllTimers();
    on('ios');
    await navigate();
    // Comparing the whole list of calls also proves that each platform pushed exactly once.
    expect(push.mock.calls).toEqual([android, ios]);
  });

  it.each<[string, () => void, android: unknown[], page: { name: string; params: object }]>([
    [
      'a booking',
      () => go.goToHotelBookingDetail(booking),
      ['HotelBookingDetail', { hotelIds: booking }, { navigationMode: 'navigateToPage' }],
      { name: 'HotelBookingDetail', params: { hotelIds: booking } },
    ],
    [
      'the booking look-up',
      () => go.goToBookingDetailEntry(lookUp),
      ['BookingDetailEntry', lookUp, {}],
      {
        name: 'BookingDetailsEntry',
        params: {
          UrlNavigationParameterKey:
            'quorvel://bookingdetails?quorvelbookingid=eu-west-1:48%20301&bookingtype=hotel&source=mapp',
        },
      },
    ],
  ])('%s: a page on Android, the profile on iOS', (_, navigate, android, page) => {
    on('android');
    navigate();
    // Opening in the profile goes through the same double-tap check as a push, so the wait must be
    // over here as well.
    jest.runAllTimers();
    on('ios');
    navigate();
    // The single push is Android's; iOS must reach the booking by popToPage alone.
    expect(push.mock.calls).toEqual([android]);
    expect(popToPage.mock.calls).toEqual([
      ['Profile', { selectTab: 'profile', pageOptions: { ...page, options: fullScreen } }],
    ]);
  });
});

// The flag for a hotel opened from other details is looked at first, so it wins over the day
// view's flag in the fourth row. A list flag that is false counts like one that is absent, and
// both lead to HDBSimilarHotel.
it.each<[PrevState, string]>([
  [{ openedFromHotelsDayView: true }, 'HDBHotelDetails'],
  [{ openedFromHotelsMap: true }, 'HDBHotelDetails'],
  [{ openedFromHotelsBrowsed: true }, 'HDBHotelDetails'],
  [{ openedFromHotelsDayView: true, openedFromHotelsDetailForIOS: true }, 'HDBHotelRecommend'],
  [{ openedFromHotelsDayView: false }, 'HDBSimilarHotel'],
  [{}, 'HDBSimilarHotel'],
])('opens the details from %j as %s on iOS', (prevState, page) => {
  on('android');
  go.goToHotelDetails({ prevState });
  jest.runAllTimers();
  on('ios');
  go.goToHotelDetails({ prevState });
  expect(push.mock.calls).toEqual([
    ['HDBHotelDetails', { prevState }, {}],
    [page, { prevState }, sliding],
  ]);
});

it('opens hotels and bookings in the environment of the page in front', () => {
  // The key is in the store to show that it stays there: the opened pages get the environment and
  // nothing else of the configuration.
  const journey = createTestStore({ config: { environment: 'test', backendForFrontendApiKey: 'secret' } });
  storeStack.toFront({ name: 'HotelsDayView', store: journey, empty() {} });
  go.goToHotelDetails({ prevState: { openedFromHotelsDayView: true } });
  jest.runAllTimers();
  go.goToHotelBookingDetail(booking);
  const config = { environment: 'test' };
  // The first payload keeps its own prevState and gains the config; the second came without a
  // prevState and gets one made for it.
  expect(push.mock.calls.map(([, properties]) => properties)).toEqual([
    { prevState: { openedFromHotelsDayView: true, config } },
    { hotelIds: booking, prevState: { config } },
  ]);
  // The stack is shared by the cases of this file, so a journey that a case put in front is ended
  // by that case.
  storeStack.end(journey);
});

it('leads from the confirmation back to the hotel that was booked, whatever was opened on another tab', () => {
  const booked = {} as AppStore;
  const another = {} as AppStore;
  const open = (name: string, store: AppStore) => storeStack.toFront({ name, store, empty() {} });
  // The two stores are two journeys, opened in turns. The confirmation belongs to the booked one,
  // whose details opened as HDBSimilarHotel. HDBHotelDetails was opened later, but in the other
  // journey, and is also the fallback name, so neither the newest details nor the fallback would
  // pass.
  open('HDBHotelRecommend', another);
  open('HDBSimilarHotel', booked);
  open('HDBHotelDetails', another);
  open('HDBBookingConfirmation', booked);
  go.popToHotelDetails();
  expect(popToPage).toHaveBeenCalledWith('HDBSimilarHotel', {});
  for (const store of [booked, another]) storeStack.end(store);
});

it('opens one web checkout, the last one chosen, and none once the traveller is at another hotel', async () => {
  on('ios');
  // The host never answers, so the page that opens below has the plain address, without a handoff.
  const silent = jest.spyOn(IdentityBridge, 'buildHandoffURL').mockReturnValue(new Promise(() => {}));
  // The taps are 2000 ms apart, longer than the double-tap wait of 1000. What stops the first room
  // is therefore the check in handOff that a newer request has replaced it.
  for (const room of ['?room=1', '?room=2']) {
    go.goToDBookWebView(room);
    // The async variant lets promises settle between timers, which the awaits in goToDBookWebView
    // need to go on.
    await jest.advanceTimersByTimeAsync(2000);
  }
  await jest.advanceTimersByTimeAsync(30_000);
  expect(push.mock.calls.map(([, { url }]) => url)).toEqual(['?room=2']);

  go.goToDBookWebView(checkout);
  const elsewhere = {} as AppStore;
  // Changes the top of the stack while the address is still awaited. handOff compares it with the
  // journey it noted at the start, finds another and yields no address.
  storeStack.toFront({ name: 'HotelsDayView', store: elsewhere, empty() {} });
  await jest.advanceTimersByTimeAsync(30_000);
  // Three requests but one push: the third checkout was asked for and then given up, not dropped
  // beforehand.
  expect(silent).toHaveBeenCalledTimes(3);
  expect(push).toHaveBeenCalledTimes(1);
  storeStack.end(elsewhere);
});

describe('double taps', () => {
  // Taps at the given offsets from now and returns those that led to a push. Date.now() follows
  // the fake clock, so each step advances by the remaining difference only: for 0, 300 and 1100
  // that is 0, 300 and 800 ms.
  const navigationsAt = (times: number[], navigate = go.goToCheckout) => {
    const start = Date.now();
    return times.filter(time => {
      jest.advanceTimersByTime(start + time - Date.now());
      const before = push.mock.calls.length;
      navigate();
      return push.mock.calls.length > before;
    });
  };

  it.each([
    [[0, 300], [0]],
    [
      [0, 999, 1000],
      [0, 1000],
    ],
    // The dropped tap in the middle doesn't lengthen the wait.
    [
      [0, 300, 1100, 2000, 2100],
      [0, 1100, 2100],
    ],
  ])('of taps at %j ms, those at %j count', (taps, counted) => {
    // A tap at exactly 1000 counts, because the timer due at that moment runs before the tap.
    expect(navigationsAt(taps)).toEqual(counted);
  });

  it('never hold back a way out, which doesn’t begin a wait either', () => {
    const pop = jest.spyOn(NavigationBridge, 'pop');
    // This first pop must not start a wait, or the checkout after it would be dropped. The later
    // pops fall within the checkout's wait and still go through, while the second checkout
    // doesn't.
    go.popPage();
    go.goToCheckout();
    go.popPage();
    go.popToPage('HotelsDayView');
    go.goToCheckout();
    expect(pop).toHaveBeenCalledTimes(2);
    expect(popToPage).toHaveBeenCalledWith('HotelsDayView', {});
    expect(push).toHaveBeenCalledTimes(1);
  });

  it('are judged once the signed-in address is ready', async () => {
    on('ios');
    const opening = go.goToDBookWebView(checkout);
    // Runs while the address is still awaited, so the checkout is pushed first and starts the
    // wait. The web page, ready only afterwards, is then the second tap and is dropped.
    go.goToCheckout();
    await opening;
    expect(push.mock.calls.map(([page]) => page)).toEqual(['HDBCheckout']);
  });
});

describe('sharing a hotel', () => {
  const stay = { checkinDate: '2027-06-12', checkoutDate: '2027-06-14' };

  it.each([
    [
      { hotelId: '123', ...stay, rooms: 1, childrenAges: '', priceRepresentation: 'totalprice' },
      '?hotelid=123&checkindate=2027-06-12&checkoutdate=2027-06-14&rooms=1&pricerepresentation=total',
    ],
    [{ rooms: 1, hotelId: '123' }, '?rooms=1&hotelid=123'],
    [{ adults: 2, childrenAges: '4,11' }, '?guests=2&childrenages=4,11'],
    [{ hotelId: '1&source=x#y' }, '?hotelid=1%26source%3Dx%23y'],
    [{ trafficSource: 'combined_search' }, ''],
  ])('%j → quorvel://hotelsdetails%s', (query, link) => {
    on('ios');
    const share = jest.spyOn(shareBridge(), 'share');
    // Starts a wait on purpose: the share sheet isn't a navigation and must open in spite of it.
    go.goToCheckout();
    // The timestamp is added to each query to show that keys without a link key are left out.
    // Empty values go too, and with no pair left the link has no question mark.
    go.goToHotelDetailShare({ ...query, navigationStartTimestamp: 1 });
    expect(share).toHaveBeenCalledWith({ sharedLink: `quorvel://hotelsdetails${link}`, isHotelShare: true });
  });

  it('opens a page of the host on Android', () => {
    on('android');
    const record = { ...stay, navigationStartTimestamp: 1 };
    // Android gets the record unchanged, timestamp included, since no link is built there.
    go.goToHotelDetailShare(record);
    expect(push.mock.calls).toEqual([['HotelDetailsShare', record, {}]]);
  });
});
