/*
 * Checks what createHotelsClient hands to the HTTP layer: label, time-out, URL and identity
 * headers. The ./http module is replaced by a fake that records each request in sent and answers
 * with one fixed reply, while IdentityBridge is spied on to decide who the traveller is. A table
 * holds one row per call and a single test runs them all; the last cases cover guests, a missing
 * identity and the encoding of typed text. The client is built once, so sent and the identity have
 * to be reset before each test.
 */
import { IdentityBridge } from '@/platform/host/IdentityBridge';
import { culture } from '@/testing/samples';
import { createHotelsClient, type HotelsClient } from './createHotelsClient';
import type { HttpClientOptions, HttpRequest, RequestDescription } from './http';

/**
 * The request as the client made it, with two things the fake adds from the options of the HTTP
 * client that carried it: the endpoint label that its interceptor sets, and its time-out in
 * milliseconds.
 */
interface Sent extends HttpRequest {
  label?: string;
  timeout: number;
}

const sent: Sent[] = [];
/**
 * Every request gets this same answer. The config is here to be left out: the last test expects
 * only status, data and headers to reach the caller.
 */
const reply = {
  status: 203,
  // A booking without a status would be asked for again.
  data: { status: 'CONFIRMED' } as unknown,
  headers: { 'x-user-ip': '10.0.0.1' },
  config: {},
};

// Jest lifts this call above the imports, so the factory can run before sent and reply have their
// values. They are read only in the inner function, which runs when a request is made.
jest.mock('./http', () => ({
  createHttpClient: (options: HttpClientOptions) => async (request: HttpRequest) => {
    // The real interceptor runs on a bare description with just the URL, because the label is
    // known nowhere else in the recorded request.
    const { endpoint } = await options.requestInterceptor<RequestDescription>({
      url: request.url,
    });
    sent.push({ ...request, label: endpoint, timeout: options.timeout });
    return reply;
  },
}));

/**
 * The two token methods return different values, so a header shows which of them a call has used.
 * Both resolve for a guest too; only isLoggedIn changes.
 */
const signIn = (isLoggedIn: boolean) => {
  jest.spyOn(IdentityBridge, 'getUserInfo').mockResolvedValue({ utid: 'abc', isLoggedIn });
  jest.spyOn(IdentityBridge, 'getAccessToken').mockResolvedValue('account-token');
  jest.spyOn(IdentityBridge, 'getAccessTokenWithAllLoggedInStatus').mockResolvedValue('host-token');
};

beforeEach(() => {
  // Emptied in place: the fake holds on to this very array.
  sent.length = 0;
  signIn(true);
});

const client = createHotelsClient({
  backendForFrontendUrl: 'https://bff.example',
  bffVersion: 'v41',
  gatewayServedByCachingTTL: 60,
});

const stay = { ...culture, checkin: '2027-06-12', checkout: '2027-06-14', entityId: '9' };
const card = { ...culture, token: 't', cardDetails: {}, storedPayment: true };
/**
 * The short ids make the order in a path readable: getPrecheck has to give precheck/p/1/r/s.
 */
const rate = { ...culture, partnerId: 'p', hotelId: '1', roomId: 'r', rateId: 's', funnelStage: 'checkout' };
/**
 * For methods that take these three values one by one instead of within the request. They must
 * agree with the sample culture, since all rows expect the same /UK/en-GB/GBP/ in the URL.
 */
const trio = ['UK', 'en-GB', 'GBP'] as const;
const { signal } = new AbortController();
const served = { host: 'gateway-7', setTime: Date.now() };

/**
 * The context is the traveller's id and a digit: 2 for a traveller who is logged in, 1 for a
 * guest, as the guest's test below shows. These sets of headers build on one another, and a row
 * picks the one that fits its call or writes out its own.
 */
const traveller = { 'x-quorvel-traveller-id': 'abc', 'x-quorvel-traveller-context': 'abc;2' };
/**
 * The host of served is sent back as a header by calls that are given it.
 */
const journey = { ...traveller, 'x-gateway-servedby': 'gateway-7' };
const search = { ...journey, 'search-id': 's1' };
const loggedIn = { 'x-quorvel-traveller-logged-in': 'true' };
/**
 * The bare token from getAccessToken. Some rows need only half of this set: the indicative prices
 * send the token without the logged-in header, and the pre-check does the opposite.
 */
const account = { ...journey, ...loggedIn, 'x-hd-access-token': 'account-token' };
/**
 * The same header as in account, but filled from the other token method and with "Bearer " in
 * front. Mixing up the two sets makes the rows fail.
 */
const accountOfHost = { ...traveller, 'x-hd-access-token': 'Bearer host-token' };
/**
 * Case matters in these comparisons: this key has a capital, while the booking calls use
 * "authorization" for the value that their caller passes in.
 */
const authorized = { ...traveller, Authorization: 'Bearer host-token' };

/**
 * A row holds a function, not a promise, because the table is built while the file loads, before
 * beforeEach has set up an identity. The call starts only once its test hands over the client.
 */
type Call = (client: HotelsClient) => Promise<unknown>;

/** The group's label, its time-out in seconds, the endpoint's path, who the back end is told is calling. */
const calls: [label: string, seconds: number, path: string, headers: object, call: Call][] = [
  [
    'SearchResults',
    30,
    'search/',
    { ...journey, correlationId: 'c1' },
    c => c.getSearchResults(stay, signal, served, true, true, true, 'c1'),
  ],
  [
    'MultiHotels',
    20,
    'multiHotels/1',
    search,
    c => c.getMultiHotels({ ...culture, hotelId: '1' }, 's1', served),
  ],
  [
    'RecommendGuestHotels',
    10,
    'recommendHotelsV2',
    journey,
    c => c.getRecommendHotels(stay, served, true, true),
  ],
  [
    'AutoSuggestion',
    10,
    'autoSuggest',
    { ...traveller, pageType: 'Page' },
    c => c.getAutoSuggestion({ ...culture, searchText: 'x' }, 'Page'),
  ],
  [
    'CurrentLocation',
    20,
    'currentlocation/',
    search,
    c => c.getCurrentLocation({ ...culture, lat_lon: '1,2' }, 's1', served),
  ],
  ['Holiday', 10, 'holidays/', traveller, c => c.getHoliday(culture)],
  [
    'Prices',
    15,
    'indicativeprices/9',
    { ...search, 'x-hd-access-token': 'account-token' },
    c =>
      c.getIndiciativePricingForLocation(
        { ...culture, entityId: '9', startDate: '', endDate: '' },
        's1',
        served,
      ),
  ],
  [
    'CreateDiscount',
    10,
    'creatediscount',
    search,
    c => c.createDiscount({ ...culture, bookingDate: '' }, 's1', served),
  ],
  ['detailHotel', 10, 'detailHotels/1', traveller, c => c.getDetailHotel({ ...culture, hotelId: '1' }, true)],
  [
    'Prices',
    15,
    'prices/1',
    { ...search, correlationId: 'c1' },
    c => c.getPrices({ ...culture, hotelId: '1' }, 's1', 'r1', signal, served, true, true, 'c1'),
  ],
  [
    'Precheck',
    20,
    'precheck/p/1/r/s',
    { ...search, ...loggedIn },
    c => c.getPrecheck(rate, 's1', signal, served),
  ],
  [
    'SimilarHotels',
    10,
    'similarhotels/1',
    search,
    c => c.getSimilarHotels({ ...culture, hotelId: '1' }, 's1', served),
  ],
  [
    'nearbyMap',
    10,
    'nearbyMap',
    traveller,
    c =>
      c.getNearbyMapInfo({
        ...culture,
        coordinate: '1, 2',
        minDistance: 0,
        maxDistance: 1,
        poiNumber: 1,
        entityId: '',
      }),
  ],
  ['TaxiHelper', 10, 'taxihelper/1', traveller, c => c.getTaxiHelper({ ...culture, hotelId: '1' })],
  [
    'DescriptionTranslation',
    10,
    'translations/description',
    traveller,
    c =>
      c.getDescriptionTranslation({
        ...culture,
        entityId: '1',
        originalLocale: 'fr-FR',
        targetLocale: 'en-GB',
      }),
  ],
  [
    'policyTranslation',
    10,
    'policyTranslation/',
    traveller,
    c => c.getHotelPolicyTranslation({ ...culture, originalLocale: 'fr-FR', hotelId: '1', policyType: 'k' }),
  ],
  [
    'Reviews',
    20,
    'reviews/1',
    search,
    c => c.getReviews({ ...culture, hotelId: '1', offset: 0, filters: '' }, signal, 's1', served),
  ],
  [
    'ReviewLike',
    10,
    'reviews/helpful',
    traveller,
    c => c.getReviewLike({ ...culture, reviewId: '5', operationType: 1 }),
  ],
  [
    'Translations',
    10,
    'translations/5/p/en-GB/fr-FR',
    search,
    c =>
      c.getNewReviewTranslations(
        { ...culture, partnerReviewId: '5', partner: 'p', targetLocale: 'en-GB', sourceLocale: 'fr-FR' },
        signal,
        's1',
        served,
      ),
  ],
  [
    'Checkout',
    10,
    'partners/p/checkoutconfig',
    { 'x-quorvel-traveller-id': 'abc', 'x-hd-access-token': 'account-token', 'search-id': 's1' },
    c => c.getCheckoutInfo(...trio, 'p', 's1'),
  ],
  [
    'BookingDetail',
    10,
    'checkoutemail',
    traveller,
    c => c.checkoutEmail({ ...culture, recipientEmail: 'a@b.example' }),
  ],
  [
    'contactPhoneNumber',
    10,
    'contactPhoneNumber/',
    account,
    c => c.postContactPhoneNumber({ ...culture, countryCode: '44', phoneNumber: '1' }, served),
  ],
  [
    'createBookingId',
    10,
    'createBookingId',
    { 'x-quorvel-traveller-id': 'abc', 'search-id': 's1', 'x-user-ip': '10.0.0.1', source: 'home' },
    c => c.createBookId(...trio, 's1', '10.0.0.1', 'home'),
  ],
  [
    'BffBookings',
    10,
    'createBooking/eu:1',
    {
      'x-quorvel-traveller-id': 'abc',
      ...loggedIn,
      authorization: 'a1',
      'x-gateway-servedby': 'gateway-7',
      'x-payment-session-token': 'p1',
      'search-id': 's1',
      'x-user-ip': '10.0.0.1',
      source: 'home',
    },
    c =>
      c.bffBook(
        {},
        ...trio,
        false,
        undefined,
        's1',
        '10.0.0.1',
        undefined,
        false,
        'eu:1',
        'a1',
        'gateway-7',
        'p1',
        'home',
      ),
  ],
  [
    'BffBookings',
    10,
    'forward3DSBooking/eu:1',
    {
      'x-quorvel-traveller-id': 'abc',
      authorization: 'a1',
      'x-gateway-servedby': 'gateway-7',
      'search-id': 's1',
      'x-user-ip': '10.0.0.1',
      source: 'home',
    },
    c => c.bffForward3dsResult({}, 'eu:1', 'a1', ...trio, 's1', '10.0.0.1', 'gateway-7', 'home'),
  ],
  ['cardCreate', 10, 'cardCreate', { ...account, source: 'home' }, c => c.cardCreate(card, served, 'home')],
  ['updateCard', 10, 'updateCard', { ...account, source: 'home' }, c => c.updateCard(card, served, 'home')],
  [
    'retrieveCard',
    10,
    'retrieveCard',
    { ...account, source: 'home' },
    c => c.retrieveCard(culture, served, 'home'),
  ],
  [
    'threeDSPreAuth',
    10,
    'preauth',
    traveller,
    c => c.threeDSPreAuth({ ...culture, purchaseId: '1', environment: 'sandbox' }),
  ],
  [
    'tokenToNonce',
    10,
    'tokenToNonce',
    traveller,
    c => c.tokenToNonce({ ...culture, token: 't', environment: 'sandbox' }),
  ],
  [
    'nonceToToken',
    10,
    'nonceToToken',
    { ...traveller, source: 'home' },
    c => c.nonceToToken({ ...culture, nonce: 'n', expiryDate: '', test: false }, 'home'),
  ],
  [
    'store3DSToken',
    10,
    'save3DS2',
    traveller,
    c => c.saveNonce({ ...culture, nonce: 'n', purchaseId: '1', environment: 'sandbox' }),
  ],
  [
    'initialUnifiedPayment',
    10,
    'unifiedPayment/initial',
    { ...accountOfHost, 'x-gateway-servedby': 'gateway-7' },
    c => c.initialUnifiedPayment({ ...culture, bookingId: '1', isTest: false }, served),
  ],
  [
    'updateUnifiedPayment',
    10,
    'unifiedPayment/update',
    { ...accountOfHost, 'grpc-metadata-x-payment-session-token': 'p1' },
    c => c.updateUnifiedPayment({ ...culture, savedPaymentMethodToken: 't', cvvNonce: 'n' }, 'p1'),
  ],
  [
    'BookingDetail',
    10,
    'bookingDetailsV2',
    authorized,
    c => c.getBookingDetailsV2({ ...culture, quorvelBookingId: '1' }),
  ],
  [
    'BookingDetail',
    10,
    'cancelbooking/1',
    authorized,
    c => c.cancelBooking({ ...culture, quorvelBookingId: '1', websiteId: 'w', bookingReference: 'b' }),
  ],
  [
    'BookingDetail',
    10,
    'bookingemail',
    authorized,
    c =>
      c.bookingEmail({ ...culture, emailType: 'voucher', websiteId: 'w', orderID: '1', recipientEmail: '' }),
  ],
  [
    'RefundStatus',
    10,
    'refundstatus/w/b',
    authorized,
    c => c.getRefundStatus({ ...culture, websiteId: 'w', bookingReference: 'b' }),
  ],
  ['getHotelsViewHistory', 10, 'getHotelsViewHistory/', accountOfHost, c => c.getHotelsViewHistory(culture)],
  [
    'deleteHotelsViewHistory',
    10,
    'deleteHotelsViewHistory/',
    accountOfHost,
    c => c.deleteHotelsViewHistory({ ...culture, histories: [], all: true }),
  ],
  [
    'saveHotelsViewHistory',
    10,
    'saveHotelsViewHistory/',
    accountOfHost,
    c => c.saveHotelsViewHistory({ ...culture, historyPrice: -1 }),
  ],
];

// The title takes the first three values of a row; the headers and the call are left out of it.
test.each(calls)('%s waits %d s for /%s', async (label, seconds, path, headers, call) => {
  await call(client);
  const [first] = sent;
  // toMatchObject lets further headers pass, so a row lists those its call must have, not all that
  // are sent. Seconds become milliseconds: 30 for the search is a time-out of 30000.
  expect(first).toMatchObject({ label, timeout: seconds * 1000, headers });
  // The query is cut off, as the rows state the path alone. Slashes at the end count: "search/"
  // has one and "recommendHotelsV2" has none.
  expect(first?.url.split('?')[0]).toBe(`https://bff.example/v41/UK/en-GB/GBP/${path}`);
});

test('a guest has a context of its own, and says so', async () => {
  signIn(false);
  // The search id, the signal and the gateway are left out here, and the identity headers have to
  // be there without them.
  await client.getPrecheck(rate);
  expect(sent[0]?.headers).toMatchObject({
    'x-quorvel-traveller-context': 'abc;1',
    'x-quorvel-traveller-logged-in': 'false',
  });
});

test('without knowing who the traveller is, nothing is sent', async () => {
  // Replaces the identity that beforeEach has set up; the next test gets a working one from signIn
  // again.
  jest.spyOn(IdentityBridge, 'getUserInfo').mockRejectedValue(new Error('No identity'));
  await expect(client.getHoliday(culture)).rejects.toThrow('No identity');
  // The failure has to come before the request, not after it: an empty list shows that the fake
  // was never called.
  expect(sent).toEqual([]);
});

// Text that is already encoded isn't encoded twice, as "New%20York" shows. One escape isn't enough
// to count as encoded: "a%20b&x=y" still has a bare "&" and "=", so all of it is encoded and its
// "%" becomes "%25". The lone "%" of "50%" is no escape at all and must not make the call fail. An
// empty text still sends its parameter.
test.each([
  ['New York', 'New%20York'],
  ['New%20York', 'New%20York'],
  ['a%20b&x=y', 'a%2520b%26x%3Dy'],
  ['50%', '50%25'],
  ['', ''],
])('the typed text "%s" goes out as "%s", and the caller keeps its own', async (searchText, expected) => {
  const request = { ...culture, searchText };
  // toEqual would fail if the reply's config came through as well.
  await expect(client.getAutoSuggestion(request, 'Page')).resolves.toEqual({
    status: 203,
    data: reply.data,
    headers: reply.headers,
  });
  // The "&" marks the end of the value, so a longer text that merely begins as expected doesn't
  // pass.
  expect(sent[0]?.url).toContain(`?textInputValue=${expected}&`);
  // The encoding must go into a copy: a request changed in place would show the caller the encoded
  // text.
  expect(request.searchText).toBe(searchText);
});
