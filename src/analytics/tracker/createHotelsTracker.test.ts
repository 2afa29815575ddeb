/*
 * Runs the tracker inside a real app store and checks what reaches the host. A test first puts
 * spies on the four outlets (background log, mini events, monitoring, marketing), then builds a
 * store from a given state, dispatches actions and compares the recorded calls. The spies have to
 * come before the dispatch, since the tracker reports while the action is still on its way to the
 * reducers. The later tests cover what goes unreported and what happens when the host throws.
 */
import { BookingSetEvents } from '@/analytics/events/BookingSetEvents';
import { HotelsBookEvents } from '@/analytics/events/HotelsBookEvents';
import { listenForMiniEvents } from '@/analytics/testing';
import { createAppStore } from '@/app/createAppStore';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { MarketingAnalyticsBridge } from '@/platform/host/MarketingAnalyticsBridge';
import type { HotelsClient } from '@/services/createHotelsClient';
import { setBookingError, updateBooking } from '@/store/actions/booking';
import { setCheckoutError, setCheckoutFinished, updateCheckout } from '@/store/actions/checkout';
import { chooseRoomRate, goToSite, storeRedirect } from '@/store/actions/common';
import type { Rate, RateItem } from '@/store/model/prices';
import type { RootAction } from '@/store/rootReducer';
import { type SomeState, stateOf } from '@/store/testing';
import { sessionId } from './sessionId';

/**
 * The three refs in `href` equal the three ids of `chooseHarbourRate`, so the choice can be found
 * among the prices. Its `rawTotal` of 240.5 comes back as `PricePerRoomTotal` when the rate is
 * chosen.
 */
const harbourRate: Rate = {
  href: { partnerRef: 'd_ct', roomRef: 'double', rateRef: 'flexible' },
  offerType: 'dbook',
  partner: { partnerId: 'd_ct', name: 'Harbour Direct' },
  price: { rawTotal: 240.5 },
};
const chooseHarbourRate = chooseRoomRate('d_ct', 'double', 'flexible');

/**
 * The values return in the expectations: the ages '5,7' count as 2 children, and the cheapest
 * price of 110 becomes `PricePerRoom` once a redirect is stored.
 */
const journey: SomeState = {
  queryParameters: {
    hotelId: '46951',
    adults: 2,
    rooms: 1,
    childrenAges: '5,7',
    checkinDate: '2030-03-30',
    checkoutDate: '2030-04-01',
    trafficSource: 'app',
    impressionId: 'visit',
  },
  hotelStatic: { hotel: { general: { name: 'Harbour Inn' } } },
  hotelPrices: {
    prices: {
      requestId: 'request',
      cheapestPrice: { rawPrice: 110 },
      roomTypes: [
        {
          id: 'double',
          rateGroups: [{ commendatoryFlag: '', commendatoryValues: [], rates: [harbourRate] }],
        },
      ],
    },
  },
};

/**
 * The `cugRate` makes this a deal, so `DiscountedPrice` is 1. The two prices differ on purpose for
 * the checks: 119 must turn up as the price in GBP and 120.9 as the price of the room.
 */
const partnerRate: RateItem = {
  partnerId: 'h_xx',
  partnerName: 'Stayaway',
  rawPrice: 120.9,
  rawPriceGbp: 119,
  deeplink: 'https://partner.example/46951',
  cugRate: { type: 'mobile' },
};

/**
 * The client is an empty object, so a call such as `getPrices` on it would throw. Tests that need
 * another state hand over one that replaces `journey` as a whole; nothing is merged.
 */
const startJourney = (state: SomeState = journey) =>
  createAppStore(stateOf(state), {
    logBackgroundEvent,
    BookingSetEvents,
    HotelsBookEvents,
    MarketingAnalyticsBridge,
    hotelsClient: {} as HotelsClient,
  });

/**
 * `miniEvents` is a function that decodes the calls made up to the moment it is called, so call it
 * after the dispatch. The other three are spies that fill up by themselves. They have no
 * replacement here, so a call still goes on to the method beneath.
 */
const listenToHost = () => ({
  miniEvents: listenForMiniEvents(),
  background: jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent'),
  monitoring: jest.spyOn(CoreAnalyticsBridge, 'logNewRelicEvents'),
  marketing: jest.spyOn(MarketingAnalyticsBridge, 'logMarketingEvent'),
});

/**
 * `Date.UTC` counts months from 0, so 2 is March and 3 is April.
 */
const MARCH_30 = Date.UTC(2030, 2, 30);
const APRIL_1 = Date.UTC(2030, 3, 1);

test('the way to a partner is told in four kinds of events', () => {
  const { background, miniEvents, monitoring, marketing } = listenToHost();
  startJourney().dispatch(goToSite('Stayaway', partnerRate));

  // The prices show the default of a stay priced as a whole: `PricePerRoom` is 0 and the 120.9
  // stands in `PricePerRoomTotal`. The market is 'uk' here, from the culture's market code,
  // whereas the booking outcomes in the next test carry 'UK' from `requestCulture`.
  expect(background.mock.calls).toEqual([
    [
      'HotelsBook',
      {
        DiscountedPrice: 1,
        dbookAvailable: false,
        PartnerID: 'h_xx',
        PartnerName: 'Stayaway',
        PriceInGBP: 119,
        PricePerRoom: 0,
        PricePerRoomTotal: 120.9,
        SelectionIndex: null,
        DeeplinkURL: 'https://partner.example/46951',
        adults: 2,
        children: 2,
        childrenAges: '5,7',
        checkinDate: '2030-03-30',
        checkoutDate: '2030-04-01',
        currency: 'GBP',
        locale: 'en-GB',
        market: 'uk',
        rooms: 1,
        DestinationPlaceName: 'Harbour Inn',
        DestinationPlaceId: '46951',
        impressionId: 'visit',
        trackingId: sessionId,
      },
    ],
  ]);
  // Decoded amounts and timestamps are text, such as '119', while adults and rooms stay numbers.
  // The discounted price of '1' is the mark of a deal and not a sum of money. The total of 120.9
  // has no place in this event.
  expect(miniEvents()).toEqual([
    [
      'hotel.HotelsBook',
      {
        discountedPrice: { currency: 'GBP', amount: '1' },
        isDbookAvailable: false,
        partnerId: 'h_xx',
        partnerName: 'Stayaway',
        priceInGbp: { amount: '119' },
        pricePerRoom: { amount: '0' },
        deeplinkUrl: 'https://partner.example/46951',
        numberOfAdults: 2,
        checkinDateTimestamp: { unixTimeMillis: String(MARCH_30) },
        checkoutDateTimestamp: { unixTimeMillis: String(APRIL_1) },
        numberOfRooms: 1,
        destination: { locationAttribute: { locationId: '46951', locationName: 'Harbour Inn' } },
        cultureSettings: { country: 'uk', locale: 'en-GB' },
        impressionId: 'visit',
      },
    ],
  ]);
  // The same facts as in the mini event, but with plain numbers for amounts and timestamps, and
  // with the traffic source, which comes from the query parameters and not from the payload.
  expect(monitoring.mock.calls).toEqual([
    [
      'HotelsVerticalEvents',
      'tarvin-app-events',
      'HDBHotelDetails',
      'Tracker',
      'Hotels_Book',
      'Hotels_Details_Hotels_Book',
      -1,
      {
        discountedPrice: { currency: 'GBP', amount: 1 },
        isDbookAvailable: false,
        partnerId: 'h_xx',
        partnerName: 'Stayaway',
        priceInGbp: { amount: 119 },
        pricePerRoom: { amount: 0 },
        deeplinkUrl: 'https://partner.example/46951',
        numberOfAdults: 2,
        checkinDateTimestamp: { unixTimeMillis: MARCH_30 },
        checkoutDateTimestamp: { unixTimeMillis: APRIL_1 },
        numberOfRooms: 1,
        destination: { locationAttribute: { locationName: 'Harbour Inn', locationId: '46951' } },
        cultureSettings: { locale: 'en-GB', country: 'uk' },
        trafficSource: 'app',
        impressionId: 'visit',
      },
    ],
  ]);
  // Days go out here as ISO text at midnight UTC. `redirect_id` is handed over as undefined for a
  // partner, which `toEqual` treats like a missing field.
  expect(marketing.mock.calls).toEqual([
    [
      {
        hotel_id: '46951',
        hotel_name: 'Harbour Inn',
        price: 119,
        discounted_price: 1,
        price_per_room: 0,
        price_per_room_total: 120.9,
        check_in_date: '2030-03-30T00:00:00.000Z',
        check_out_date: '2030-04-01T00:00:00.000Z',
        number_adults: 2,
        number_children: 2,
        currency: 'GBP',
        rooms: 1,
        redirect_url: 'https://partner.example/46951',
        is_dbook: false,
      },
    ],
  ]);
});

// The order of the dispatches matters. The outcomes take the partner from the chosen rate and the
// redirect's id from the store, so both must be there before `updateBooking` and
// `setBookingError`.
test('a booking in the app is told from the choice of the rate to its outcome', () => {
  const { background, miniEvents, monitoring, marketing } = listenToHost();
  const store = startJourney();
  store.dispatch(chooseHarbourRate);
  store.dispatch(storeRedirect({ id: 'redirect' }));
  store.dispatch(updateBooking({ status: 'CONFIRMED' }));
  store.dispatch(
    setBookingError({ status: 'FAILED', error: 'FRAUD_DETECTION_TOKEN_FAILURE', errorReason: '' }),
  );

  // What the two hotel events of an in-app booking share. They differ in the price: the choice of
  // a rate gives a total, the redirect a price per room and its own id.
  const booked = {
    DiscountedPrice: '0',
    dbookAvailable: true,
    PartnerID: 'd_ct',
    PartnerName: 'Harbour Direct',
    PriceInGBP: null,
    SelectionIndex: null,
    deeplink: null,
    adults: 2,
    checkinDate: '2030-03-30',
    checkoutDate: '2030-04-01',
    currency: 'GBP',
    locale: 'en-GB',
    market: 'uk',
    rooms: 1,
    DestinationPlaceName: 'Harbour Inn',
    DestinationPlaceId: '46951',
    HotelId: '46951',
    AppName: 'goAndroidMobile',
    AppVersion: '7.100',
    requestId: 'request',
    trackingId: sessionId,
  };
  // What both outcomes take from the store and the culture; description, status and error are
  // added per event.
  const outcome = {
    PartnerID: 'd_ct',
    HotelId: '46951',
    RedirectId: 'redirect',
    currency: 'GBP',
    locale: 'en-GB',
    market: 'UK',
    trackingId: sessionId,
  };
  // The reason is dispatched as '', which is why the description expected for this event is
  // 'Unknown error'.
  const failure = { status: 'FAILED', error: 'FRAUD_DETECTION_TOKEN_FAILURE' };
  // Strictly: a field that an event lacks must not stand there without a value.
  expect(background.mock.calls).toStrictEqual([
    ['HotelsBook', { ...booked, PricePerRoomTotal: 240.5 }],
    ['HotelsBook', { ...booked, PricePerRoom: 110, RedirectId: 'redirect' }],
    ['BOOKING_UPDATED_SET', { ...outcome, description: 'A booking has been done', status: 'CONFIRMED' }],
    ['BOOKING_ERROR_SET', { ...outcome, ...failure, description: 'Unknown error' }],
  ]);

  // Mini events gather currency, locale and market in one nested object, where the background
  // events keep them side by side.
  const told = {
    partnerId: 'd_ct',
    hotelId: '46951',
    redirectId: 'redirect',
    cultureSettings: { country: 'UK', currency: 'GBP', locale: 'en-GB' },
  };
  // `toMatchObject` lets the events hold more fields than are named here, but the array must still
  // have exactly these four entries in this order.
  expect(miniEvents()).toMatchObject([
    ['hotel.HotelsBook', { isDbookAvailable: true, partnerId: 'd_ct' }],
    ['hotel.HotelsBook', { pricePerRoom: { amount: '110' } }],
    ['hotel.BookingUpdate', { ...told, description: 'A booking has been done', status: 'CONFIRMED' }],
    ['hotel.BookingError', { ...told, ...failure, description: 'Unknown error' }],
  ]);

  // The traffic source and the impression id are not in the payload of an outcome; the tracker
  // adds them from the query parameters.
  const monitored = {
    partnerId: 'd_ct',
    hotelId: '46951',
    redirectId: 'redirect',
    currency: 'GBP',
    locale: 'en-GB',
    market: 'UK',
    trafficSource: 'app',
    impressionId: 'visit',
  };
  // The first slice skips the calls of the two hotel events, the inner one the two leading
  // arguments, which are the same for each call and are checked in the test above.
  expect(monitoring.mock.calls.slice(2).map(call => call.slice(2))).toEqual([
    [
      'HDBCheckout',
      'Tracker',
      'Booking_Status_Set',
      'Booking_Updated_Set',
      -1,
      { ...monitored, detail: 'A booking has been done', status: 'CONFIRMED' },
    ],
    [
      'HDBCheckout',
      'Tracker',
      'Booking_Status_Set',
      'Booking_Error_Set',
      -1,
      { ...monitored, detail: 'Unknown error', status: 'FAILED', errorType: 'FRAUD_DETECTION_TOKEN_FAILURE' },
    ],
  ]);
  // Four actions give two marketing calls: the outcomes of a booking are not sent to marketing,
  // and an extra call would break the match in length.
  expect(marketing.mock.calls).toMatchObject([
    [{ price_per_room_total: 240.5, is_dbook: true }],
    [{ price_per_room: 110, redirect_id: 'redirect' }],
  ]);
});

test.each<[string, RootAction, object]>([
  [
    'CHECKOUT_ERROR_SET',
    setCheckoutError('offline'),
    { description: 'An error was caught while trying fetch the checkout forms', error: 'offline' },
  ],
  ['CHECKOUT_FINISHED_SET', setCheckoutFinished(false), { description: 'Checkout forms loading finished' }],
  [
    'CHECKOUT_STEP_UPDATE',
    updateCheckout(2),
    { description: 'Checkout step updated', checkoutStepNumber: '2' },
  ],
])('%s goes out as a background event only', (name, action, payload) => {
  const { background, miniEvents, monitoring, marketing } = listenToHost();
  startJourney().dispatch(action);
  // The step number 2 must arrive as the text '2'.
  expect(background.mock.calls).toEqual([[name, { ...payload, trackingId: sessionId }]]);
  // Joining the three lists lets one comparison prove that none of the other outlets was used.
  expect([...miniEvents(), ...monitoring.mock.calls, ...marketing.mock.calls]).toEqual([]);
});

test('with prices per night the partner rate counts per night', () => {
  const { background } = listenToHost();
  // The night type 'per' moves the 120.9 from the total to the price per room, and the other field
  // becomes 0.
  const filters = { price_buckets: { type: 'price_buckets', ids: [], nightType: 'per' as const } };
  // This state holds filters and no `journey`, so there are no ages: the count is 0 and the text
  // is empty. Without a `cugRate` the discount is 0 too.
  startJourney({ filters }).dispatch(goToSite('Stayaway', { ...partnerRate, cugRate: undefined }));
  expect(background.mock.lastCall?.[1]).toMatchObject({
    DiscountedPrice: 0,
    PricePerRoom: 120.9,
    PricePerRoomTotal: 0,
    children: 0,
    childrenAges: '',
  });
});

// Two different ways lead to silence: the flag on the redirect ends the tracking before a handler
// is looked up, while the unknown rate makes its handler throw, which the tracker catches. The
// final check shows that both actions reached the reducers all the same.
test('a redirect that its sender reports itself, and a rate that has left the prices, go unreported', () => {
  const { background } = listenToHost();
  const store = startJourney();
  store.dispatch(storeRedirect({ id: 'redirect', redirectDisableInRN: true }));
  store.dispatch(chooseRoomRate('d_ct', 'double', 'gone'));
  expect(background).not.toHaveBeenCalled();
  expect(store.getState()).toMatchObject({
    redirect: { id: 'redirect' },
    selectedRoomRateIds: { rateId: 'gone' },
  });
});

// The three kinds break the report at different points: the background log is its first step,
// marketing its last.
test.each(['background', 'monitoring', 'marketing'] as const)(
  'a host that throws on a %s event changes nothing for the traveller',
  kind => {
    const host = listenToHost();
    host[kind].mockImplementation(() => {
      throw new Error('refused');
    });
    const store = startJourney();
    store.dispatch(chooseHarbourRate);
    // Without this count the test could pass although the throwing method was never reached.
    expect(host[kind]).toHaveBeenCalledTimes(1);
    expect(store.getState().selectedRoomRateIds).toEqual({
      partnerId: 'd_ct',
      roomId: 'double',
      rateId: 'flexible',
    });
  },
);
