/*
 * Pins down the exact requests that the API from createHotelsBffApi sends, by giving it a
 * recording function in place of an HTTP client. The main table pairs each call with the method,
 * address, headers, body and cancel token it must produce, and one test compares them all. Smaller
 * tables cover settings that lengthen the address, calls that must fail before anything is sent,
 * and how long a remembered gateway host is still passed on. The constants at the top feed both
 * the calls and the expectations, so changing one of them often moves both sides of a comparison.
 */
import type { Config } from '@/platform/configuration';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import type { HttpRequest, HttpResponse } from '../http';
import { createHotelsBffApi, type HotelsBffApi } from './HotelsBffApi';

/**
 * The values come back in the expectations: the URL and version in root, the key and environment
 * in app, tVersion at the end of several addresses. The settings for a ranking version and for
 * test bookings are left out on purpose, so that the main cases show addresses without them; the
 * tests that need them add them through recorded.
 */
const config: Partial<Config> = {
  backendForFrontendUrl: 'https://bff.example',
  backendForFrontendApiKey: 'key-1',
  bffVersion: 'v41',
  environment: 'prod',
  gatewayServedByCachingTTL: 60,
  tVersion: 't1',
  dataCollectionUrl: 'https://data.example',
};

/**
 * Every case expects these headers, whether or not the call names a traveller. The version is read
 * from DeviceFacts instead of being written out, so the expectation follows whatever facts the
 * test host supplies.
 */
const app = {
  ApiKey: 'key-1',
  environment: 'prod',
  userAgent: 'M;GoAndroid',
  appName: 'goAndroidMobile',
  appVersion: DeviceFacts.app_version,
  'x-quorvel-client': 'quorvel_android_app',
};
/**
 * Adds the two headers made from identity. getCheckoutInfo is the exception among the cases: it
 * takes the id without a context, so it builds on app and adds the id header alone.
 */
const traveller = { ...app, 'x-quorvel-traveller-id': 'abc', 'x-quorvel-traveller-context': 'abc;2' };
/**
 * The header carries just the host name from served; its setTime decides whether the header is
 * sent and does not travel itself.
 */
const gateway = { 'x-gateway-servedby': 'gateway-7' };
/**
 * Header values are strings, and toEqual does not take the number 2 for "2", hence the conversion.
 */
const screenDensity = String(DeviceFacts.density);

/**
 * The market is in lower case here and in upper case in root, so the cases also prove that the
 * address gets "UK" from "uk". A body that repeats the market keeps "uk". The order of the keys
 * matters as well: one of the error messages further down contains this object as JSON.
 */
const culture = { market: 'uk', locale: 'en-GB', currency: 'GBP' };
/**
 * as const makes this a tuple. Spread into the middle of an argument list, a plain string[] would
 * not compile, because its length is unknown.
 */
const identity = ['abc', 'abc;2'] as const;
/**
 * The time is taken when the module loads. With a caching time of 60 minutes the host stays fresh
 * for the whole run, so each case that passes served expects the gateway header.
 */
const served = { host: 'gateway-7', setTime: Date.now() };
/**
 * The controller itself is dropped, so the signal is never aborted; it only has to turn up in the
 * recorded request.
 */
const { signal } = new AbortController();
/**
 * Some requests name the dates checkinDate and checkoutDate, others checkin and checkout as in
 * search below. The addresses say checkin and checkout for both, so the two objects cannot be
 * exchanged in a call although their results look alike.
 */
const stay = { adults: 2, rooms: 1, checkinDate: '2027-06-12', checkoutDate: '2027-06-14' };
const search = { ...culture, adults: 2, rooms: 1, checkin: '2027-06-12', checkout: '2027-06-14' };
const card = { cardNetwork: 'Visa' };

/**
 * The part that all addresses share: host, version, then market, locale and currency. It is cut
 * off before the comparison, which keeps the expected lines short.
 */
const root = 'https://bff.example/v41/UK/en-GB/GBP';

/** What the call sends; nothing leaves the test. */
const recorded = async (call: (api: HotelsBffApi) => Promise<unknown>, some: Partial<Config> = {}) => {
  // A new list for each call, so no case sees the requests of another.
  const requests: HttpRequest[] = [];
  const record = async <Data>(request: HttpRequest): Promise<HttpResponse<Data>> => {
    requests.push(request);
    // Just enough of a successful reply for the call to finish. The cast lets one empty object
    // stand for every reply type, so these tests say nothing about how replies are read.
    return { status: 200, data: {} as Data, headers: {}, config: {} };
  };
  // The extra settings come second and therefore win over the shared ones. Awaiting the call
  // ensures that the request is recorded before it is read, and lets a failure inside the call
  // fail the test.
  await call(createHotelsBffApi(record, { ...config, ...some }));
  // Hands back the first request. The "!" silences the compiler only: a call that sent nothing
  // gives undefined here, and the test then fails when it reads a field of it.
  return requests[0]!;
};

interface Expected {
  /** Method and what follows the culture. */
  line: string;
  /**
   * The complete set, since an additional header with a value fails the comparison. The access
   * token travels in three ways: as it is in x-hd-access-token for the card and phone calls, with
   * "Bearer " before it in the same header for unified payment and the view history, and in
   * Authorization for bookings and refunds. Without a token, as in the second updateCard argument,
   * no such header is expected.
   */
  headers: Record<string, string>;
  /**
   * Market, locale and currency go into the address and the search id into a header, so bodies
   * leave them out. Two calls differ: nearbyMap sends the culture along, and saveHotelsViewHistory
   * keeps the currency. A null field such as billingAddress stays in the body.
   */
  body?: object;
  cancelToken?: AbortSignal;
}

/**
 * A key starts with the name of the method, and a space sets off any further words, because the
 * test looks up the first word in mayBeNull. The two searches show how a place is chosen: the
 * first gives both an entityId and a position, and only the entityId reaches the address; the
 * second has no entityId and sends latitude and longitude. They also show that a missing limit
 * stays as "limit=", while a missing campaignId leaves no trace.
 */
const cases: Record<string, [call: (api: HotelsBffApi) => Promise<unknown>, expected: Expected]> = {
  'getSearchResults of a place': [
    api =>
      api.getSearchResults(
        {
          ...search,
          entityId: '27544008',
          latitude: 51.5,
          longitude: -0.1,
          childrenAges: '3,8',
          heroImageWidth: 400,
          heroImageHeight: 300,
          limit: 15,
          offset: 0,
          poiLimit: 5,
          sorting: '-relevance',
          sortingVersion: 's1',
          filters: '%5B%5D',
          pageKey: 'HotelsDayView',
          fromPage: 'home',
          mapCenter: { latitude: 1, longitude: 2, latitudeDelta: 3, longitudeDelta: 4 },
          campaignId: 'c1',
          upsortHotels: '1,2',
          trafficSource: 'home',
        },
        ...identity,
        signal,
        served,
        true,
        false,
        true,
        'corr-1',
      ),
    {
      line:
        'GET /search/?adults=2&rooms=1&heroImageHeight=300&heroImageWidth=400&limit=15&offset=0&sorting=-relevance' +
        '&filters=%5B%5D&childrenAges=3,8&couponEnabled=true&poiFilterEnabled=false&checkin=2027-06-12' +
        '&checkout=2027-06-14&entityId=27544008&fromPage=HotelsDayView' +
        '&mapCenter={"latitude":1,"longitude":2,"latitudeDelta":3,"longitudeDelta":4}&poiLimit=5' +
        '&sortingVersion=s1&campaignId=c1&fromPage=home&tVersion=t1&upsortHotels=1,2&fastSearch=true',
      headers: { ...traveller, ...gateway, source: 'home', correlationId: 'corr-1', screenDensity },
      cancelToken: signal,
    },
  ],
  'getSearchResults around a position': [
    api =>
      api.getSearchResults(
        { ...search, latitude: 51.5, longitude: -0.1, offset: 0 },
        ...identity,
        undefined,
        undefined,
        false,
        false,
      ),
    {
      line:
        'GET /search/?adults=2&rooms=1&heroImageHeight=&heroImageWidth=&limit=&offset=0&sorting=&filters=' +
        '&childrenAges=&couponEnabled=false&poiFilterEnabled=false&checkin=2027-06-12&checkout=2027-06-14' +
        '&latitude=51.5&longitude=-0.1&tVersion=t1',
      headers: { ...traveller, screenDensity },
    },
  ],
  getRecommendHotels: [
    api =>
      api.getRecommendHotels(
        { ...search, entityId: '9', limit: 15, poiLimit: 5, recommendTypes: 'booked,popular', searchId: '' },
        ...identity,
        served,
        true,
        true,
      ),
    {
      line:
        'GET /recommendHotelsV2?adults=2&rooms=1&filters=&childrenAges=&couponEnabled=true&poiFilterEnabled=true' +
        '&checkin=2027-06-12&checkout=2027-06-14&offset=0&sorting=-relevance&entityId=9&poiLimit=5&limit=15' +
        '&recommendTypes=booked,popular&tVersion=t1',
      headers: { ...traveller, ...gateway, screenDensity },
    },
  ],
  getAutoSuggestion: [
    api =>
      api.getAutoSuggestion(
        { ...culture, searchText: 'New%20York', trafficSource: 'home', autoSuggestExperiment: 'B' },
        ...identity,
        'HotelsDayView',
      ),
    {
      line: 'GET /autoSuggest?textInputValue=New%20York&trafficSource=home&autosuggestExp=B',
      headers: { ...traveller, platform: 'Android', pageType: 'HotelsDayView' },
    },
  ],
  getCurrentLocation: [
    api => api.getCurrentLocation({ ...culture, lat_lon: '51.5,-0.1' }, ...identity, 's1', served),
    {
      line: 'GET /currentlocation/?lat_lon=51.5,-0.1',
      headers: { ...traveller, ...gateway, 'search-id': 's1' },
    },
  ],
  'getHoliday of a place': [
    api => api.getHoliday({ ...culture, entityId: '9' }, ...identity),
    { line: 'GET /holidays/?entityId=9', headers: traveller },
  ],
  'getHoliday of no place': [
    api => api.getHoliday(culture, ...identity),
    { line: 'GET /holidays/', headers: traveller },
  ],
  getIndiciativePricingForLocation: [
    api =>
      api.getIndiciativePricingForLocation(
        { ...culture, entityId: '9', startDate: '2027-06-01', endDate: '2027-06-30' },
        ...identity,
        's1',
        served,
        { 'x-hd-access-token': 'token' },
      ),
    {
      line: 'GET /indicativeprices/9?startDate=2027-06-01&endDate=2027-06-30',
      headers: { ...traveller, ...gateway, 'search-id': 's1', 'x-hd-access-token': 'token' },
    },
  ],
  createDiscount: [
    api =>
      api.createDiscount(
        { ...search, campaignId: 'c1', entityId: '9', bookingDate: '2027-06-01', trafficSource: 'home' },
        ...identity,
        's1',
        served,
      ),
    {
      line:
        'GET /creatediscount?campaignId=c1&adults=2&rooms=1&entityId=9&bookingDate=2027-06-01&trafficSource=home' +
        '&checkin=2027-06-12&checkout=2027-06-14',
      headers: { ...traveller, ...gateway, 'search-id': 's1' },
    },
  ],

  getDetailHotel: [
    api =>
      api.getDetailHotel(
        { ...culture, hotelId: '7', entityId: '9', latitude: '51.5', longitude: '-0.1' },
        true,
        ...identity,
      ),
    {
      line: 'GET /detailHotels/7?entityId=9&poiFilterEnabled=true&latitude=51.5&longitude=-0.1&tVersion=t1',
      headers: { ...traveller, screenDensity },
    },
  ],
  getMultiHotels: [
    api =>
      api.getMultiHotels(
        { ...search, hotelId: '7,8', entityId: '9', filters: '' },
        ...identity,
        's1',
        served,
      ),
    {
      line:
        'GET /multiHotels/7,8?checkin=2027-06-12&checkout=2027-06-14&adults=2&rooms=1&entityId=9&filters=' +
        '&tVersion=t1',
      headers: { ...traveller, ...gateway, 'search-id': 's1', screenDensity },
    },
  ],
  'getMultiHotels for a family': [
    api => api.getMultiHotels({ ...search, hotelId: '7,8', childrenAges: '3,8' }, ...identity),
    {
      line:
        'GET /multiHotels/7,8?checkin=2027-06-12&checkout=2027-06-14&adults=2&rooms=1&entityId=&filters=' +
        '&childrenAges=3,8&tVersion=t1',
      headers: { ...traveller, screenDensity },
    },
  ],
  getPrices: [
    api =>
      api.getPrices(
        { ...culture, ...stay, hotelId: '7', entityId: '9', filters: '', trafficSource: 'home' },
        ...identity,
        's1',
        'rate-1',
        signal,
        served,
        true,
        true,
        'corr-1',
      ),
    {
      line:
        'GET /prices/7?checkin=2027-06-12&checkout=2027-06-14&adults=2&rooms=1&entityId=9&childrenAges=' +
        '&couponEnabled=true&ignoreCache=true&cheapestRateId=rate-1&tVersion=t1',
      headers: { ...traveller, ...gateway, 'search-id': 's1', source: 'home', correlationId: 'corr-1' },
      cancelToken: signal,
    },
  ],
  getPrecheck: [
    api =>
      api.getPrecheck(
        {
          ...culture,
          ...stay,
          partnerId: 'd_ct',
          hotelId: '7',
          roomId: 'r1',
          rateId: 'q1',
          funnelStage: 'checkout',
          childrenAges: '',
          closedUserGroups: [3, 'x'],
          bookingData: 'b1',
          trafficSource: 'home',
        },
        ...identity,
        's1',
        signal,
        served,
        false,
      ),
    {
      line:
        'GET /precheck/d_ct/7/r1/q1?checkin=2027-06-12&checkout=2027-06-14&adults=2&rooms=1&funnelStage=checkout' +
        '&priceConsistencyCheck=false&cugOverride=3,x&bookingData=b1',
      headers: {
        ...traveller,
        ...gateway,
        'search-id': 's1',
        source: 'home',
        'x-quorvel-traveller-logged-in': 'false',
      },
      cancelToken: signal,
    },
  ],
  getSimilarHotels: [
    api =>
      api.getSimilarHotels(
        { ...culture, hotelId: '7', adults: 2, cugSegments: '', filters: '[a&b]', ages: [3, 8], none: null },
        ...identity,
        's1',
        served,
      ),
    {
      line: 'GET /similarhotels/7?adults=2&cugSegments=&filters=%5Ba%26b%5D&ages=3&ages=8&none=&tVersion=t1',
      headers: { ...traveller, ...gateway, 'search-id': 's1' },
    },
  ],
  getNearbyMapInfo: [
    api =>
      api.getNearbyMapInfo(
        { ...culture, coordinate: '1, 2', minDistance: 2000, maxDistance: 5000, poiNumber: 20, entityId: '' },
        ...identity,
      ),
    {
      line: 'POST /nearbyMap',
      headers: traveller,
      body: {
        ...culture,
        coordinate: '1, 2',
        minDistance: 2000,
        maxDistance: 5000,
        poiNumber: 20,
        entityId: '',
      },
    },
  ],
  getTaxiHelper: [
    api => api.getTaxiHelper({ ...culture, hotelId: '7' }, ...identity),
    { line: 'GET /taxihelper/7', headers: traveller },
  ],

  getReviews: [
    api =>
      api.getReviews({ ...culture, hotelId: '7', offset: 0, filters: '' }, ...identity, signal, 's1', served),
    {
      line: 'GET /reviews/7?offset=0&filters=&isEnableNewFilterForReview=true',
      headers: { ...traveller, ...gateway, 'search-id': 's1' },
      cancelToken: signal,
    },
  ],
  getReviewLike: [
    api =>
      api.getReviewLike(
        { ...culture, hotelId: '7', partner: 'd_ct', reviewId: '1', partnerReviewId: '2', operationType: 0 },
        ...identity,
      ),
    {
      line: 'GET /reviews/helpful?hotelId=7&partnerReviewId=2&partner=d_ct&operationType=0',
      headers: traveller,
    },
  ],
  getNewReviewTranslations: [
    api =>
      api.getNewReviewTranslations(
        { ...culture, partnerReviewId: '2', partner: 'd_ct', targetLocale: 'en-GB', sourceLocale: 'fr-FR' },
        ...identity,
        signal,
        's1',
        served,
      ),
    {
      line: 'GET /translations/2/d_ct/en-GB/fr-FR',
      headers: { ...traveller, ...gateway, 'search-id': 's1' },
      cancelToken: signal,
    },
  ],
  getDescriptionTranslation: [
    api =>
      api.getDescriptionTranslation(
        { market: 'UK', currency: 'GBP', entityId: '7', originalLocale: 'fr-FR', targetLocale: 'en-GB' },
        ...identity,
      ),
    {
      line: 'GET /translations/description?entityId=7&originalLocale=fr-FR&targetLocale=en-GB',
      headers: traveller,
    },
  ],
  getHotelPolicyTranslation: [
    api =>
      api.getHotelPolicyTranslation(
        { ...culture, originalLocale: 'fr-FR', hotelId: '7', policyType: 'Pets' },
        ...identity,
      ),
    { line: 'GET /policyTranslation/?originalLocale=fr-FR&hotelId=7&policyType=Pets', headers: traveller },
  ],

  'getCheckoutInfo of a rate': [
    api =>
      api.getCheckoutInfo(
        'UK',
        'en-GB',
        'GBP',
        'd_ct',
        'abc',
        's1',
        { 'x-hd-access-token': 'token' },
        true,
        {
          ...stay,
          hotelId: '7',
          redirectId: 'r1',
          requestId: 'q1',
          trafficSource: 'home',
          paymentCode: 'p%3D1',
        },
        120.5,
      ),
    {
      line:
        'GET /partners/d_ct/checkoutconfig?hotelId=7&checkin=2027-06-12&checkout=2027-06-14&adults=2&rooms=1' +
        '&childrenAges=&billingAddressEnabled=true&brazilBillingAddressEnabled=true&redirectId=r1&requestId=q1' +
        '&amount=120.5&paymentCode=p%3D1&test=true',
      headers: {
        ...app,
        'x-hd-access-token': 'token',
        'x-quorvel-traveller-id': 'abc',
        source: 'home',
        'search-id': 's1',
        osName: 'Android',
        osVersion: DeviceFacts.os_version,
        deviceType: 'mobile',
      },
    },
  ],
  'getCheckoutInfo of no rate': [
    api => api.getCheckoutInfo('UK', 'en-GB', 'GBP', 'd_ct', 'abc', '', {}, true, {}, 0),
    {
      line: 'GET /partners/d_ct/checkoutconfig?test=true',
      headers: {
        ...app,
        'x-quorvel-traveller-id': 'abc',
        'search-id': '',
        osName: 'Android',
        osVersion: DeviceFacts.os_version,
        deviceType: 'mobile',
      },
    },
  ],
  checkoutEmail: [
    api => api.checkoutEmail({ ...culture, recipientEmail: 'a@b.example' }, ...identity),
    { line: 'POST /checkoutemail', headers: traveller, body: { recipientEmail: 'a@b.example' } },
  ],
  postContactPhoneNumber: [
    api =>
      api.postContactPhoneNumber(
        { ...culture, searchId: 's1', countryCode: '44', phoneNumber: '123' },
        'token',
        ...identity,
        served,
        true,
      ),
    {
      line: 'POST /contactPhoneNumber/',
      headers: {
        ...traveller,
        ...gateway,
        'search-id': 's1',
        'x-quorvel-traveller-logged-in': 'true',
        'x-hd-access-token': 'token',
      },
      body: { countryCode: '44', phoneNumber: '123' },
    },
  ],

  cardCreate: [
    api =>
      api.cardCreate(
        {
          ...culture,
          searchId: 's1',
          storedPayment: true,
          token: 'n1',
          cardDetails: card,
          billingAddress: null,
        },
        'token',
        ...identity,
        served,
        true,
        'home',
      ),
    {
      line: 'POST /cardCreate',
      headers: {
        ...traveller,
        ...gateway,
        'search-id': 's1',
        'x-quorvel-traveller-logged-in': 'true',
        source: 'home',
        'x-hd-access-token': 'token',
      },
      body: { storedPayment: true, token: 'n1', cardDetails: card, billingAddress: null },
    },
  ],
  'updateCard without a token': [
    api => api.updateCard({ ...culture, token: 'c1', cardDetails: card }, undefined, ...identity),
    { line: 'POST /updateCard', headers: traveller, body: { token: 'c1', cardDetails: card } },
  ],
  retrieveCard: [
    api => api.retrieveCard({ ...culture, searchId: '' }, 'token', ...identity),
    { line: 'POST /retrieveCard', headers: { ...traveller, 'x-hd-access-token': 'token' }, body: {} },
  ],
  threeDSPreAuth: [
    api =>
      api.threeDSPreAuth(
        { ...culture, issuercc: 'GB', partner: 'd_ct', purchaseId: 'b1', environment: 'sandbox' },
        ...identity,
      ),
    {
      line: 'POST /preauth',
      headers: traveller,
      body: { issuercc: 'GB', partner: 'd_ct', purchaseId: 'b1', environment: 'sandbox' },
    },
  ],
  tokenToNonce: [
    api => api.tokenToNonce({ ...culture, token: 'c1', environment: 'production' }, ...identity),
    { line: 'POST /tokenToNonce', headers: traveller, body: { token: 'c1', environment: 'production' } },
  ],
  nonceToToken: [
    api =>
      api.nonceToToken({ ...culture, nonce: 'n1', expiryDate: '12/29', test: false }, ...identity, 'home'),
    {
      line: 'POST /nonceToToken',
      headers: { ...traveller, source: 'home' },
      body: { nonce: 'n1', expiryDate: '12/29', test: false },
    },
  ],
  saveNonce: [
    api => api.saveNonce({ ...culture, nonce: 'n1', purchaseId: 'b1', environment: 'sandbox' }, ...identity),
    {
      line: 'POST /save3DS2',
      headers: traveller,
      body: { nonce: 'n1', purchaseId: 'b1', environment: 'sandbox' },
    },
  ],
  initialUnifiedPayment: [
    api =>
      api.initialUnifiedPayment(
        { ...culture, bookingId: 'b1', isTest: false, searchId: 's1' },
        ...identity,
        served,
        'token',
      ),
    {
      line: 'POST /unifiedPayment/initial',
      headers: {
        ...traveller,
        ...gateway,
        'search-id': 's1',
        'content-type': 'application/json',
        'x-hd-access-token': 'Bearer token',
      },
      body: { bookingId: 'b1', isTest: false },
    },
  ],
  updateUnifiedPayment: [
    api =>
      api.updateUnifiedPayment(
        {
          ...culture,
          savedPaymentMethodToken: 'c1',
          cvvNonce: 'n1',
          billingAddress: null,
          cardDetails: card,
        },
        'session-1',
        ...identity,
        'token',
      ),
    {
      line: 'POST /unifiedPayment/update',
      headers: {
        ...traveller,
        'grpc-metadata-x-payment-session-token': 'session-1',
        'x-hd-access-token': 'Bearer token',
      },
      body: { savedPaymentMethodToken: 'c1', cvvNonce: 'n1', billingAddress: null, cardDetails: card },
    },
  ],

  getBookingDetailsV2: [
    api => api.getBookingDetailsV2({ ...culture, quorvelBookingId: 'eu-west-1:b1' }, ...identity, 'token'),
    {
      line: 'GET /bookingDetailsV2?quorvelBookingId=eu-west-1:b1',
      headers: { ...traveller, Authorization: 'Bearer token' },
    },
  ],
  'getBookingDetailsV2 without a token': [
    api => api.getBookingDetailsV2({ ...culture, quorvelBookingId: 'b1' }, ...identity, ''),
    { line: 'GET /bookingDetailsV2?quorvelBookingId=b1', headers: traveller },
  ],
  cancelBooking: [
    api =>
      api.cancelBooking(
        { ...culture, quorvelBookingId: 'eu-west-1:b1', websiteId: 'd_ct', bookingReference: 'ref' },
        ...identity,
        'token',
      ),
    {
      line: 'POST /cancelbooking/eu-west-1:b1',
      headers: { ...traveller, Authorization: 'Bearer token' },
      body: { quorvelBookingId: 'eu-west-1:b1', websiteId: 'd_ct', bookingReference: 'ref' },
    },
  ],
  bookingEmail: [
    api =>
      api.bookingEmail(
        {
          ...culture,
          emailType: 'voucher',
          websiteId: 'd_ct',
          orderID: 'ref',
          recipientEmail: 'a@b',
          companyName: '',
        },
        ...identity,
        'token',
      ),
    {
      line: 'POST /bookingemail',
      headers: { ...traveller, Authorization: 'Bearer token' },
      body: { emailType: 'voucher', websiteId: 'd_ct', orderID: 'ref', recipientEmail: 'a@b' },
    },
  ],
  getRefundStatus: [
    api =>
      api.getRefundStatus({ ...culture, websiteId: 'd_ct', bookingReference: 'ref' }, ...identity, 'token'),
    { line: 'GET /refundstatus/d_ct/ref', headers: { ...traveller, Authorization: 'Bearer token' } },
  ],
  'getRefundStatus of a booking without a reference': [
    api => api.getRefundStatus({ ...culture, websiteId: 'd_ct', bookingReference: '' }, ...identity),
    { line: 'GET /refundstatus/d_ct/', headers: traveller },
  ],

  getHotelsViewHistory: [
    api => api.getHotelsViewHistory(culture, 'token', ...identity),
    { line: 'GET /getHotelsViewHistory/', headers: { ...traveller, 'x-hd-access-token': 'Bearer token' } },
  ],
  deleteHotelsViewHistory: [
    api => api.deleteHotelsViewHistory({ ...culture, histories: [], all: true }, 'token', ...identity),
    {
      line: 'DELETE /deleteHotelsViewHistory/',
      headers: { ...traveller, 'x-hd-access-token': 'Bearer token' },
      body: { histories: [], all: true },
    },
  ],
  saveHotelsViewHistory: [
    api =>
      api.saveHotelsViewHistory(
        { ...culture, cityId: null, destinationId: '9', historyPrice: -1, hotelId: '7' },
        'token',
        ...identity,
      ),
    {
      line: 'POST /saveHotelsViewHistory/',
      headers: { ...traveller, 'x-hd-access-token': 'Bearer token' },
      body: { cityId: null, currency: 'GBP', destinationId: '9', historyPrice: -1, hotelId: '7' },
    },
  ],
};

/** Where null says something of its own. */
const mayBeNull: Record<string, string> = {
  getDetailHotel: 'is_free',
  getSearchResults: 'values',
  getHoliday: 'dayrange',
  getPrices: 'metaInfo',
  getPrecheck: 'cancellationPolicy',
  getCheckoutInfo: 'default',
  getRefundStatus: 'data',
};

// Object.entries gives pairs of name and case, so "%s" prints the name. Taking line out leaves
// headers, body and cancelToken in rest, the very fields that remain in request below.
test.each(Object.entries(cases))('%s', async (name, [call, { line, ...rest }]) => {
  // What is checked on its own is taken out here. Everything else stays in request, so a new field
  // with a value makes the last comparison fail until Expected knows it.
  const { method, url, keepNullsIn, ...request } = await recorded(call);
  // "getSearchResults of a place" is cut to "getSearchResults" and must give "values". A method
  // that is not in the table gives undefined, so its request must not ask to keep nulls.
  expect(keepNullsIn).toBe(mayBeNull[name.split(' ')[0]!]);
  // Compared as text, so the order and the encoding of the parameters count. In getSimilarHotels
  // "[a&b]" must become "%5Ba%26b%5D" and the array [3, 8] "ages=3&ages=8". An address that does
  // not contain root keeps its full length and fails.
  expect(`${method} ${url.replace(root, '')}`).toBe(line);
  // toEqual passes over fields that are undefined, so a request may carry "body: undefined" where
  // the case names no body. A strict comparison would refuse that.
  expect(request).toEqual(rest);
});

/**
 * The least that the getPrices calls below need, with the date names that this request uses.
 */
const someStay = { ...culture, ...stay, hotelId: '7', entityId: '9' };

// Each row adds settings that the shared config lacks. The type is written out because the rows
// mix strings, settings and functions, and the label on the last element tells it from the name of
// the row.
test.each<[string, Partial<Config>, (api: HotelsBffApi) => Promise<unknown>, ending: string]>([
  [
    'a ranking without a version',
    { hotelPartnersSortingEnabled: true, trelkVersion: '' },
    api => api.getPrices(someStay, ...identity),
    '&tVersion=t1&trelkVersion=',
  ],
  [
    'a test booking',
    { hotelsBookingTest: true },
    api => api.retrieveCard(culture, 'token', ...identity),
    '/retrieveCard?test=true',
  ],
])('%s shows at the end of the address', async (_, some, call, ending) => {
  // Comparing the end alone proves that the added parameter comes last, without repeating the
  // whole address.
  expect((await recorded(call, some)).url.endsWith(ending)).toBe(true);
});

// The name of a row is also the message expected. The first call has no dates, and its message
// quotes the request as JSON; the third has dates but no entityId, which recommendations need and
// a search can replace by a position.
test.each<[string, (api: HotelsBffApi) => Promise<unknown>]>([
  [
    'Missing checkin or checkout in {"market":"uk","locale":"en-GB","currency":"GBP"}',
    api => api.getSearchResults(culture, ...identity, undefined, undefined, true, true),
  ],
  [
    'Missing both entityId and latitude/longitude',
    api =>
      api.getSearchResults(
        { ...search, latitude: 0, longitude: 6.5 },
        ...identity,
        undefined,
        undefined,
        true,
        true,
      ),
  ],
  ['Missing entityId', api => api.getRecommendHotels(search, ...identity, undefined, true, true)],
])('fails before anything is sent: %s', async (message, call) => {
  // A bare mock suffices, as it must not be reached.
  const httpClient = jest.fn();
  // rejects needs a promise, so the checks have to fail inside the asynchronous call; an error
  // thrown at once would escape before expect received anything. toThrow with a string accepts any
  // message that contains it.
  await expect(call(createHotelsBffApi(httpClient, config))).rejects.toThrow(message);
  // The error alone would not show whether a request had gone out first.
  expect(httpClient).not.toHaveBeenCalled();
});

/**
 * In milliseconds, like Date.now(); the caching time in the settings counts minutes.
 */
const minutes = 60 * 1000;

// Each row gives the remembered host, the caching time and the header expected. At 59 of 60
// minutes the host is sent, at exactly 60 no longer, so the limit itself is already too late. A
// time 90 minutes ahead gives a negative age, which is below the limit, and the host is still
// sent. Comparisons with NaN are false, so the code has to ask whether the host is still fresh;
// asking whether it is too old would let the last row through.
test.each([
  ['just before its time is up', { host: 'g', setTime: Date.now() - 59 * minutes }, 60, 'g'],
  ['when its time is up', { host: 'g', setTime: Date.now() - 60 * minutes }, 60, undefined],
  ['from the future, as after a change of clock', { host: 'g', setTime: Date.now() + 90 * minutes }, 60, 'g'],
  ['without a time', { host: 'g', setTime: null }, 60, undefined],
  ['without a name', { host: '', setTime: Date.now() }, 60, undefined],
  ['when nobody says how long it counts', { host: 'g', setTime: Date.now() }, Number.NaN, undefined],
])('a gateway host %s', async (_, gatewayServedBy, gatewayServedByCachingTTL, sent) => {
  // The two strings after the identity fill the places of the search id and the rate id, and
  // undefined that of the cancel token, so that the gateway lands in the right position.
  const { headers } = await recorded(
    api => api.getPrices(someStay, ...identity, '', '', undefined, gatewayServedBy),
    { gatewayServedByCachingTTL },
  );
  // toBe(undefined) holds both for a header that is absent and for one set to undefined.
  expect(headers['x-gateway-servedby']).toBe(sent);
});
