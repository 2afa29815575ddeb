/*
 * Runs the loading actions against a sample back end over the real HTTP client, with only the
 * host's bridges replaced. One table, `loaders`, names for each action the slice it fills and what
 * that slice holds after a success, a failure and a second try. The general tests go through the
 * whole table: with a healthy back end, with each kind of trouble, and with trouble that ends.
 * What reaches the host is gathered in `told`, so that tests can search it and the store for
 * secrets. The last tests follow single cases: monitoring, the pre-check of a rate, and fraud
 * detection.
 */
import { startSampleBackend } from '@preview/backend/server';
import { waitFor } from '@testing-library/react-native';
import { mapValues } from 'es-toolkit/object/mapValues';
import { pick } from 'es-toolkit/object/pick';
import { allKeyed } from 'es-toolkit/promise/allKeyed';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { FraudDetectionBridge } from '@/platform/host/FraudDetectionBridge';
import { IdentityBridge } from '@/platform/host/IdentityBridge';
import { chooseRoomRate, setConfig } from '@/store/actions/common';
import type { RootState } from '@/store/rootReducer';
import { createTestStore } from '@/store/testing';
import type { AppThunk } from '@/store/types';
import { culture, pricesOf, rateOf } from '@/testing/samples';
import { createHotelsClient } from '../createHotelsClient';
import type { HttpClientOptions } from '../http';
import { RequestCanceller } from '../RequestCanceller';
import { fetchNearbyMapInfo, fetchSimilarHotels } from './aroundTheHotel';
import { getAutoSuggestion } from './autosuggest';
import { bookingCancel, bookingEmail, fetchRefundStatus, getBookingDetailsV2 } from './bookingManagement';
import { checkoutEmail, fetchCheckoutInfo } from './checkout';
import { getCurrentLocation } from './currentLocation';
import { getHotel, getMultiHotels } from './hotel';
import { checkAvailAndChange, checkRateAvailAndChange, getPrices } from './prices';
import { getReviewLikeNum, getReviews, getReviewsResults, paginateReviewsResults } from './reviews';
import { getTaxiHelper } from './taxiHelper';
import {
  getHotelDescriptionTranslation,
  getHotelPolicyTranslation,
  getNewReviewTranslations,
  getReviewTranslations,
} from './translations';
import { deleteHotelsViewHistory, getHotelsViewHistory } from './viewHistory';

/** Milliseconds in place of the app's own: nobody waits half a minute for a test. */
let mockTimeout: number | undefined;
// Jest moves this call above the imports and lets the factory use an outer variable only if its
// name begins with `mock`, so `mockTimeout` can't be renamed freely. The rest of the module stays
// real.
jest.mock('../http', () => {
  const actual = jest.requireActual<typeof import('../http')>('../http');
  return {
    ...actual,
    // The timeout is read when a client is created. A test has to set `mockTimeout` before that; a
    // later change has no effect on an existing client.
    createHttpClient: (options: HttpClientOptions) =>
      actual.createHttpClient({ ...options, timeout: mockTimeout ?? options.timeout }),
  };
});

/**
 * One server for all tests here, so what a test changes on it is still changed for the next.
 */
let backend: Awaited<ReturnType<typeof startSampleBackend>>;
/** Everything handed to the host, as text. */
let told = '';

beforeAll(async () => {
  backend = await startSampleBackend();
});
afterAll(() => backend.close());

beforeEach(() => {
  told = '';
  mockTimeout = undefined;
  // These operations get their arguments as they are, so JSON shows nested fields to the search
  // for secrets too.
  for (const operation of ['logBackgroundEvent', 'logNewRelicEvents', 'logNewRelicErrorEvents'] as const) {
    jest.spyOn(CoreAnalyticsBridge, operation).mockImplementation((...said: unknown[]) => {
      told += JSON.stringify(said);
    });
  }
  jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent').mockImplementation(async (name, base64) => {
    // The event arrives encoded in base64. Without decoding, a secret inside it would not be found
    // as text.
    told += name + Buffer.from(base64, 'base64');
    return 'event-1';
  });
  // The token contains the word that `expectNoSecrets` searches for, as do the API key and the
  // e-mail addresses used below. A new piece of confidential sample data needs that word too, or
  // its leaking goes unnoticed.
  for (const operation of ['getAccessToken', 'getAccessTokenWithAllLoggedInStatus'] as const) {
    jest.spyOn(IdentityBridge, operation).mockResolvedValue('secret-token');
  }
});

const hotelId = '27544008001';
const stay = {
  checkinDate: '2027-06-12',
  checkoutDate: '2027-06-14',
  adults: 2,
  rooms: 1,
  entityId: '27544008',
};
/**
 * Its partner is the one whose checkout the fraud test fetches, so the identifier must match the
 * one used there.
 */
const rate = rateOf({ partner: { partnerId: 'd_sl', name: 'Partner' } });
/**
 * Starts with three likes, so that the 0 expected after a failed like can be told from a review
 * that was never touched.
 */
const review = { reviewId: '1', likeNum: 3 };
const booking = { ...culture, quorvelBookingId: 'eu-west-1:1' };
/**
 * Counts through all tests, because the server outlives each of them: the first dispatch cancels
 * `eu-west-1:1`, the next `eu-west-1:2`. It rises when the action is dispatched, not when the
 * table is built.
 */
let cancelledBookings = 0;
const partnerReviewId = `p-${hotelId}-1`;

/**
 * The trouble becomes part of the base address, so every request of this client carries it: 'fail'
 * adds `/trouble:*=fail` to the server's address. Without one the server answers normally.
 */
const servicesWith = (trouble?: string) => ({
  hotelsClient: createHotelsClient({
    backendForFrontendUrl: backend.address + (trouble ? `/trouble:*=${trouble}` : ''),
    backendForFrontendApiKey: 'secret-key',
    bffVersion: 'v41',
  }),
});

/**
 * A new store with what some loaders need beforehand: a stay, a rate that is selected, and a
 * review to like or to add others to. The rate also shows that a failed `getPrices` leaves the
 * former prices alone.
 */
const storeWith = (services = servicesWith()) =>
  createTestStore(
    {
      queryParameters: { ...stay, hotelId },
      hotelPrices: { prices: pricesOf([rate]) },
      selectedRoomRateIds: { partnerId: 'p', roomId: 'r', rateId: '1' },
      hotelReviews: { results: { reviews: [review] } },
    },
    services,
  );

/**
 * Matches a string with at least one character, so an empty name or message doesn't pass.
 */
const text = expect.stringMatching(/./);
const failed = { error: true, errorMessage: text };
/**
 * Shared by several loaders and never cancelled: cancelling it would keep the later tests from
 * sending their requests.
 */
const canceller = new RequestCanceller();

/**
 * One row of the table. Several rows may name the same slice, as those for reviews do, which is
 * why each loader gets a store of its own.
 */
interface Loader {
  action: AppThunk<Promise<void>>;
  slice: keyof RootState;
  /** What the slice holds after a success, and after a failure. */
  loaded: object;
  /**
   * Its keys also say which fields are compared after a failure; a field that is missing here is
   * not checked.
   */
  failed: object;
  /** What it holds when a second request follows a failure, where it isn’t `loaded`: a store asks for some only once. */
  again?: object;
}

/**
 * The keys are the titles of the tests and also find each loader's state again below. An action is
 * built once and dispatched to many stores, some at the same time. That works because `load` keeps
 * its newest requests for each store separately.
 */
const loaders: Record<string, Loader> = {
  getAutoSuggestion: {
    action: getAutoSuggestion({ ...culture, searchText: 'Lis' }, 'HotelsDayView'),
    slice: 'autosuggest',
    loaded: {
      autosuggestionSearch: {
        error: false,
        finishedLoading: true,
        searchText: 'Lis',
        data: expect.arrayContaining([expect.objectContaining({ entityId: '27544008' })]),
        foundFor: 'Lis',
      },
    },
    failed: {
      autosuggestionSearch: { error: true, finishedLoading: true, searchText: 'Lis', data: [], foundFor: '' },
    },
  },
  getHotel: {
    action: getHotel({ ...culture, hotelId, entityId: stay.entityId }),
    slice: 'hotelStatic',
    loaded: { error: false, finishedLoading: true, hotel: { general: { name: text } } },
    failed: { ...failed, finishedLoading: true, hotel: {} },
    again: { error: false, hotel: {} },
  },
  getMultiHotels: {
    action: getMultiHotels({ ...culture, hotelId, ...stay }),
    slice: 'multiHotels',
    // Some prices arrive with a second reply.
    loaded: { error: false, result: { hotels: [{ hotelId }], meta: { status: 'COMPLETED' } } },
    failed,
  },
  fetchSimilarHotels: {
    action: fetchSimilarHotels({ ...culture, ...stay, hotelId }),
    slice: 'similarHotels',
    loaded: { error: false, finishedLoading: true, data: expect.arrayContaining([expect.anything()]) },
    failed: { ...failed, finishedLoading: true, data: [] },
  },
  fetchNearbyMapInfo: {
    action: fetchNearbyMapInfo({
      ...culture,
      coordinate: '38.71, -9.14',
      minDistance: 2000,
      maxDistance: 5000,
      poiNumber: 20,
      entityId: '',
    }),
    slice: 'nearbyMap',
    loaded: {
      error: false,
      finishedLoading: true,
      results: { nearestTransportation: { description: text } },
    },
    failed: { ...failed, finishedLoading: true },
  },
  getPrices: {
    action: getPrices({ ...culture, ...stay, hotelId }),
    slice: 'hotelPrices',
    loaded: { error: false, finishedLoading: true, prices: { cheapestPrice: { price: text } } },
    failed: { ...failed, finishedLoading: true, prices: pricesOf([rate]) },
  },
  checkAvailAndChange: {
    action: checkAvailAndChange({ ...culture, hotelId }, canceller),
    slice: 'checkPricesAndAvailability',
    loaded: { error: false, hotelPricesReady: true, hotelPrices: { cheapestPrice: { price: text } } },
    failed: { ...failed, hotelPricesReady: false, hotelPrices: {} },
  },
  checkRateAvailAndChange: {
    action: checkRateAvailAndChange({ ...culture, hotelId, roomId: 'r', rateId: '1' }, canceller),
    slice: 'checkPricesAndAvailability',
    loaded: { error: false, ratePricesReady: true },
    failed: { ...failed, ratePricesReady: false, precheckPrices: {} },
  },
  getReviews: {
    action: getReviews({ ...culture, hotelId }),
    slice: 'hotelReviews',
    loaded: { searchFinished: true, results: { reviews: expect.arrayContaining([expect.anything()]) } },
    failed: { searchFinished: true, results: {} },
    again: { results: {} },
  },
  getReviewsResults: {
    action: getReviewsResults({ ...culture, hotelId, offset: 0, filters: '' }, canceller),
    slice: 'hotelReviews',
    loaded: { reviewsEndReached: false, results: { reviews: expect.arrayContaining([expect.anything()]) } },
    failed: { reviewsEndReached: false, results: {} },
  },
  paginateReviewsResults: {
    action: paginateReviewsResults({ ...culture, hotelId, offset: 1, filters: '' }, canceller),
    slice: 'hotelReviews',
    loaded: { results: { reviews: expect.arrayContaining([review, expect.anything()]) } },
    failed: { results: {} },
    // The failure took away those before.
    again: { results: { reviews: expect.not.arrayContaining([review]) } },
  },
  getReviewLikeNum: {
    action: getReviewLikeNum({ ...culture, hotelId, reviewId: '1', partnerReviewId, operationType: 1 }),
    slice: 'hotelReviews',
    loaded: { results: { reviews: [{ reviewId: '1', likeNum: expect.any(Number) }] } },
    failed: { results: { reviews: [{ reviewId: '1', likeNum: 0 }] } },
  },
  getReviewTranslations: {
    action: getReviewTranslations({ ...culture, reviewId: '1', targetLocale: 'en-GB' }, canceller),
    slice: 'reviewTranslations',
    // The back end has no such endpoint.
    loaded: { results: expect.not.objectContaining({ reviewId: expect.anything() }) },
    failed: { results: {} },
  },
  getNewReviewTranslations: {
    action: getNewReviewTranslations(
      { ...culture, partnerReviewId, partner: 'h_vs', targetLocale: 'en-GB', sourceLocale: 'fr-FR' },
      canceller,
    ),
    slice: 'newReviewTranslations',
    loaded: {
      results: { review: { text } },
      translationsLoading: { partnerReviewId, isLoading: false },
    },
    failed: { results: {}, translationsLoading: { partnerReviewId, isLoading: false } },
  },
  getCurrentLocation: {
    action: getCurrentLocation({ ...culture, lat_lon: '38.72,-9.14' }),
    slice: 'currentLocation',
    loaded: { isFinished: true, locationInfo: { city: { name: text } } },
    failed: { isFinished: true, locationInfo: {} },
  },
  getTaxiHelper: {
    action: getTaxiHelper({ ...culture, hotelId }),
    slice: 'taxiHelper',
    loaded: { error: false, finishedLoading: true, results: { native_hotel_name: text } },
    failed: { ...failed, finishedLoading: true, results: expect.objectContaining({ native_hotel_name: '' }) },
  },
  getHotelDescriptionTranslation: {
    action: getHotelDescriptionTranslation({
      ...culture,
      entityId: hotelId,
      originalLocale: 'fr-FR',
      targetLocale: 'en-GB',
    }),
    slice: 'descriptionTranslation',
    loaded: { error: false, finishedLoading: true, data: { content: text } },
    failed: { ...failed, finishedLoading: true, data: { content: '', translated: false } },
  },
  getHotelPolicyTranslation: {
    action: getHotelPolicyTranslation({
      ...culture,
      hotelId,
      originalLocale: 'fr-FR',
      policyType: 'pets',
    }),
    slice: 'policyTranslation',
    loaded: { error: false, finishedLoading: true, results: { translated: true } },
    failed: { ...failed, finishedLoading: true },
  },
  fetchCheckoutInfo: {
    action: fetchCheckoutInfo({ ...stay, hotelId, redirectId: 'choice-1' }, 240),
    slice: 'checkoutData',
    loaded: { error: false, finishedLoading: true, redirectId: 'choice-1', data: { steps: [{}, {}] } },
    failed: { error: true, finishedLoading: true, redirectId: undefined },
  },
  checkoutEmail: {
    action: checkoutEmail({ ...culture, recipientEmail: 'secret@nowhere.test' }),
    slice: 'checkoutData',
    loaded: { isEmailValid: false, isCheckoutEmailState: true },
    // An address that nobody could check doesn't hold the traveller up.
    failed: { isEmailValid: true, isCheckoutEmailState: true },
  },
  getBookingDetailsV2: {
    action: getBookingDetailsV2(booking),
    slice: 'bookingDetailV2',
    loaded: { error: false, finishedLoading: true, data: { hotelInfo: { name: text } } },
    failed: { ...failed, finishedLoading: true },
  },
  bookingCancel: {
    // Each time another one: none can be cancelled twice.
    action: dispatch =>
      dispatch(
        bookingCancel({
          ...booking,
          quorvelBookingId: `eu-west-1:${++cancelledBookings}`,
          websiteId: 'd_sl',
          bookingReference: 'SL-00001-KX',
        }),
      ),
    slice: 'bookingCancelInfo',
    loaded: { error: false, finishedLoading: true, data: { cancelStatus: 'success' } },
    failed: { ...failed, finishedLoading: true, data: expect.objectContaining({ cancelStatus: 'failure' }) },
  },
  bookingEmail: {
    action: bookingEmail({
      ...culture,
      emailType: 'Email_Hotel_Voucher',
      websiteId: 'd_sl',
      orderID: 'SL-00001-KX',
      recipientEmail: 'secret@nowhere.test',
    }),
    slice: 'bookingEmailResult',
    loaded: { error: false, finishedLoading: true, data: { sendEmailStatus: 'Success' } },
    failed: { ...failed, finishedLoading: true, data: expect.objectContaining({ sendEmailStatus: 'Fail' }) },
  },
  fetchRefundStatus: {
    action: fetchRefundStatus({ ...culture, websiteId: 'd_sl', bookingReference: 'SL-00001-KX' }),
    slice: 'refundStatus',
    loaded: { error: false, finishedLoading: true, results: { refundAmount: { currency: 'GBP' } } },
    failed: { ...failed, finishedLoading: true, results: {} },
  },
  getHotelsViewHistory: {
    action: getHotelsViewHistory(culture),
    slice: 'getHotelsViewHistory',
    loaded: {
      error: false,
      finishedLoaded: true,
      results: { results: { hotels: expect.arrayContaining([expect.objectContaining({ hotelId: text })]) } },
    },
    failed: { ...failed, finishedLoaded: true, results: { isOpen: true, status: { code: 200 } } },
  },
  deleteHotelsViewHistory: {
    action: deleteHotelsViewHistory({ ...culture, histories: [], all: false }),
    slice: 'deleteHotelsViewHistory',
    loaded: { error: false, finishedLoaded: true, results: { isOpen: true } },
    failed: { ...failed, finishedLoaded: true, results: { status: { code: 200 } } },
  },
};

/** What was handed to the host and what the store keeps: the traveller's tokens and the app's key are in neither. */
const expectNoSecrets = (...states: RootState[]) =>
  expect(told + JSON.stringify(states)).not.toContain('secret');

test.each(Object.entries(loaders))('%s fills its slice', async (_, { action, slice, loaded }) => {
  const store = storeWith();
  await store.dispatch(action);
  // The promise ends with the first reply, while `getMultiHotels` may go on asking for prices.
  // Hence the waiting, which passes at once for a slice that is already filled.
  await waitFor(() => expect(store.getState()[slice]).toMatchObject(loaded));
  expectNoSecrets(store.getState());
});

// The second column is the word the sample back end understands; the first only completes the
// title.
test.each([
  ['fails', 'fail'],
  ['answers nothing', 'nothing'],
  ['answers rubbish', 'rubbish'],
  ['gives no answer in time', 'timeout'],
])('when the back end %s, every slice says so', async (_, trouble) => {
  // Must come before `servicesWith`, which creates the clients. The wait then lasts a tenth of a
  // second.
  if (trouble === 'timeout') mockTimeout = 100;
  // All loaders run side by side, so that the timeouts pass together and don't add up. A loader
  // that rejected would fail the test here, as failures may only show in the store.
  const states = await allKeyed(
    mapValues(loaders, async ({ action }) => {
      const store = storeWith(servicesWith(trouble));
      await store.dispatch(action);
      return store.getState();
    }),
  );
  // Only the fields named in `failed` are taken from each slice, because `toEqual` would otherwise
  // complain of the others.
  const outcomes = mapValues(loaders, ({ slice, failed }, name) =>
    pick(states[name]![slice] as Record<string, unknown>, Object.keys(failed)),
  );
  // One comparison for all loaders, so a failing run lists every wrong slice at once. `toEqual`
  // treats an undefined field, such as `redirectId` after a failed checkout, like a missing one.
  expect(outcomes).toEqual(mapValues(loaders, loader => loader.failed));
  expectNoSecrets(...Object.values(states));
});

test('what has failed can be asked for again, and then no slice tells of a failure', async () => {
  const stores = await allKeyed(
    mapValues(loaders, async ({ action }) => {
      // Kept in a variable because the same object is changed below, after the store has been
      // built with it.
      const services = servicesWith('fail');
      const store = storeWith(services);
      await store.dispatch(action);
      // Ends the trouble for the existing store: `load` reads `hotelsClient` from the services at
      // each dispatch, so the second request goes to the healthy address. This works only as long
      // as the store holds this very object and no copy.
      Object.assign(services, servicesWith());
      await store.dispatch(action);
      return store;
    }),
  );
  // Where a loader has no `again`, its slice must look as after a first success. `getHotel` has
  // one: its second dispatch clears the error but sends no request, so the hotel stays empty. The
  // waiting is again for `getMultiHotels`.
  await waitFor(() =>
    expect(mapValues(loaders, ({ slice }, name) => stores[name]!.getState()[slice])).toMatchObject(
      mapValues(loaders, ({ loaded, again = loaded }) => again),
    ),
  );
});

/** What nobody can book without. */
const needed = ['getHotel', 'getPrices'];

// Two loaders and three troubles make six tests; the first `%s` in the title takes the loader, the
// second the trouble. An empty or senseless answer has to be reported just like a failed request.
test.each(needed.flatMap(name => ['fail', 'nothing', 'rubbish'].map(trouble => [name, trouble] as const)))(
  'monitoring hears once that %s has brought nothing: %s',
  async (name, trouble) => {
    await storeWith(servicesWith(trouble)).dispatch(loaders[name]!.action);
    expect(CoreAnalyticsBridge.logNewRelicErrorEvents).toHaveBeenCalledTimes(1);
  },
);

test('a rate chosen from the loaded prices learns from the pre-check what its room is like', async () => {
  const store = storeWith();
  await store.dispatch(getPrices({ ...culture, ...stay, hotelId }));
  // A function, because the store replaces its state: a rate read before the pre-check would never
  // show the new details.
  const firstRate = () => store.getState().hotelPrices.prices.roomTypes?.[0]?.rateGroups?.[0]?.rates[0];
  const { partnerRef, roomRef, rateRef } = firstRate()!.href;
  // Makes sure that the details found at the end come from the pre-check and not from the prices.
  expect(firstRate()?.roomDetail).toBeUndefined();

  // Replaces the selection that `storeWith` sets up, so that the selected rate is the same one
  // that is checked next.
  store.dispatch(chooseRoomRate(partnerRef, roomRef, rateRef));
  await store.dispatch(
    checkRateAvailAndChange({ ...culture, hotelId, roomId: roomRef, rateId: rateRef }, canceller),
  );
  expect(store.getState().checkPricesAndAvailability).toMatchObject({ error: false, policyChanged: text });
  // The outcome of the check has a slice of its own, yet the room's details must also reach the
  // rate among the loaded prices.
  expect(firstRate()?.roomDetail).toMatchObject({ name: text });
});

// The store's rate belongs to `d_sl` in both rows. Only the list of partners in the configuration
// changes, so `d_ct` stands for a list without the current partner.
test.each([
  ['d_sl', 1],
  ['d_ct', 0],
])('where %s checks for fraud, d_sl gets the device’s data %i times', async (partner, times) => {
  const collect = jest.spyOn(FraudDetectionBridge, 'collectAndSendData');
  const store = storeWith();
  store.dispatch(setConfig({ fraudDetection: { partners: [partner], timeout: 60 } }));
  // The device's data are collected before the checkout is requested, so the count doesn't depend
  // on the reply.
  await store.dispatch(fetchCheckoutInfo());
  expect(collect).toHaveBeenCalledTimes(times);
});
