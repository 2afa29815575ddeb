/*
 * Drives the API client through the sample HTTP client and checks that the replies hold what is
 * expected of them. A table keyed by endpoint name gives one call and one expectation per entry,
 * and a single parametrised test runs through it. The later tests follow whole bookings: a number
 * is drawn, a model is submitted, and the booking is then looked up under that number and compared
 * with what was shown earlier. Helpers at the top build the requests, so that the same stay, guest
 * and card turn up across the tests.
 */
import { createHotelsBffApi, type HotelsBffApi } from '@/services/endpoints/HotelsBffApi';
import type { HttpResponse } from '@/services/http';
import type { BookingDetails } from '@/store/model/bookingDetails';
import { sampleHttpClient } from './sampleHttpClient';

/**
 * `/createBooking` only answers PENDING, while `book` resolves with a final status here, so the
 * client looks again in between. The small polling delay keeps those waits short.
 */
const api = createHotelsBffApi(sampleHttpClient, {
  backendForFrontendUrl: 'https://bff.example',
  bffVersion: 'v41',
  bookingPollingDelay: 1,
});

/**
 * Spread into most requests. The amounts expected below, such as €246 and 1476, are in euros, so
 * another currency here would break them.
 */
const culture = { market: 'UK', locale: 'en-GB', currency: 'EUR' };
/**
 * `as const` makes this a pair of known length. Without it TypeScript would refuse `...identity`
 * where a method takes two separate parameters.
 */
const identity = ['abc', 'abc;1'] as const;
const hotelId = '27544008001';
/**
 * The first eight digits of `hotelId`: 27544008001 is hotel 001 of place 27544008.
 */
const entityId = '27544008';
const checkin = '2027-06-12';
/**
 * Three nights after check-in, which is how €246 a night becomes the €738 expected of `getPrices`.
 */
const checkout = '2027-06-15';
const search = { ...culture, entityId, checkin, checkout, adults: 2, rooms: 1, limit: 15, offset: 0 };
/**
 * The same stay as in `search`, but these endpoints call the dates `checkinDate` and
 * `checkoutDate`, so the two objects can't stand in for each other.
 */
const stay = { ...culture, hotelId, checkinDate: checkin, checkoutDate: checkout, adults: 2, rooms: 1 };
const environment = 'sandbox';
const card = { token: 'nonce-1111', cardDetails: {} };
/**
 * Serves as a case of its own and as the first step of `retrieveCard`, which therefore finds its
 * card even when it is run alone. The list there must have exactly three entries, although the
 * `cardCreate` case may have kept the same card before.
 */
const keepCard = () => api.cardCreate({ ...culture, ...card, storedPayment: true }, 'token', ...identity);
/**
 * Like `keepCard`, this is both a case and a preparation: the history is read only after a hotel
 * in Lisbon has been saved to it.
 */
const keepView = () =>
  api.saveHotelsViewHistory({ ...culture, hotelId, historyPrice: -1 }, 'token', ...identity);

/**
 * Shaped like the checkout form's model, with the traveller under `specs` and the stay under
 * `hotelItinerary`. Two adults and children of 3 and 11 make the four people of "Breakfast for
 * four", and two rooms double the price. Without a phone the contact stays empty, and the
 * booking's details fall back to a number of their own.
 */
const guest = (lastName: string, phone?: object) => ({
  specs: {
    your_details: {
      multipleNames: [{ firstName: 'Maria', lastName }],
      contact: { phone },
    },
  },
  hotelItinerary: {
    hotelId,
    checkinDate: checkin,
    checkoutDate: checkout,
    adults: 2,
    rooms: 2,
    childrenAges: '3,11',
  },
});

/**
 * Draws a fresh number for each call, so bookings made by different tests don't meet under one id.
 * The number and its authorization have to come from the same reply, as both go along with the
 * submission. The result is the outcome after polling, not the first PENDING.
 */
const book = async (lastName: string, phone?: object, chosen?: object) => {
  const { id, authorization } = (await api.createBookingId('UK', 'en-GB', 'EUR', 'abc', 's', 'ip')).data;
  // The spread is shallow: a `hotelItinerary` in `chosen` replaces the guest's whole itinerary,
  // including its two rooms and the children, and is not merged with it.
  const model = { ...guest(lastName, phone), ...chosen };
  return api.book(
    model,
    'UK',
    'en-GB',
    'EUR',
    false,
    'abc',
    '',
    's',
    'ip',
    [],
    false,
    false,
    id,
    authorization,
  );
};

/**
 * As the keys of the `Record` below, these names make the compiler ask for a case as soon as the
 * API gets another method, and reject a case whose method is gone.
 */
type Asked = Exclude<keyof HotelsBffApi, 'getGatewayServedbyFromBooking'>;
/**
 * Some methods resolve to a response with the body under `data`, others to the body alone. The
 * test below accepts both.
 */
type Reply = Promise<HttpResponse | object>;

/** Every endpoint that the app knows, with what its readers can't do without. */
const cases: Record<Asked, [ask: () => Reply, expected: unknown]> = {
  getSearchResults: [
    () => api.getSearchResults(search, ...identity, undefined, undefined, true, true),
    { entity: { name: 'Lisbon' }, resultsSummary: '110 hotels in Lisbon' },
  ],
  getRecommendHotels: [
    () => api.getRecommendHotels(search, ...identity, undefined, true, true),
    { guestHotels: { guessedGuest: 'couple' } },
  ],
  getAutoSuggestion: [
    () => api.getAutoSuggestion({ ...culture, searchText: 'lis' }, ...identity, 'DayView'),
    [{ entityId, suggestItem: '{strong}Lis{/strong}bon, Portugal' }, { class: 'Airport' }],
  ],
  getCurrentLocation: [
    () => api.getCurrentLocation({ ...culture, lat_lon: '38.71,-9.14' }, ...identity),
    { city: { name: 'Lisbon' }, district: { name: 'Chiado' } },
  ],
  getHoliday: [() => api.getHoliday({ ...culture, entityId }, ...identity), { status: 200 }],
  getIndiciativePricingForLocation: [
    () =>
      api.getIndiciativePricingForLocation(
        { ...culture, entityId, startDate: '2027-03-01', endDate: '2027-03-02' },
        ...identity,
      ),
    { cheap: [{ dayOfMonth: Date.UTC(2027, 2, 1) }, { dayOfMonth: Date.UTC(2027, 2, 2) }] },
  ],
  createDiscount: [
    () => api.createDiscount({ ...culture, campaignId: 'c', bookingDate: checkin }, ...identity),
    { discountPercentage: 15 },
  ],
  getDetailHotel: [
    // As after a search for the hotel by its name.
    () => api.getDetailHotel({ ...culture, hotelId, entityId: hotelId }, true, ...identity),
    { general: { name: 'Quinta do Miradouro' }, distance: '0.6 km from the centre' },
  ],
  getMultiHotels: [
    () => api.getMultiHotels({ ...search, hotelId: `${hotelId},27539793001` }, ...identity),
    { hotels: [{ hotelId }, { hotelId: '27539793001' }], meta: { status: 'PENDING' } },
  ],
  getPrices: [
    () => api.getPrices({ ...stay, entityId }, ...identity),
    { cheapestPrice: { funnelType: 'dbook', price: '€246', totalWithTaxes: '€738' } },
  ],
  getPrecheck: [
    () =>
      api.getPrecheck(
        {
          ...stay,
          partnerId: 'd_ni',
          roomId: `${hotelId}-r1`,
          rateId: `d_ni-${hotelId}-r1-flex`,
          funnelStage: 'checkout',
        },
        ...identity,
      ),
    { priceCheck: { result: 'EQUAL' }, rate: { href: { partnerPrice: 738, partnerCurrency: 'EUR' } } },
  ],
  getSimilarHotels: [
    () => api.getSimilarHotels({ ...culture, hotelId, adults: 2, rooms: 1, checkin, checkout }, ...identity),
    expect.arrayContaining([expect.objectContaining({ rating: expect.anything() })]),
  ],
  getNearbyMapInfo: [
    () =>
      api.getNearbyMapInfo(
        {
          ...culture,
          coordinate: '38.71, -9.13',
          minDistance: 2000,
          maxDistance: 5000,
          poiNumber: 20,
          entityId: '',
        },
        ...identity,
      ),
    { nearestTransportation: { nearestOne: { type: 'BusStation' } } },
  ],
  getTaxiHelper: [() => api.getTaxiHelper({ ...culture, hotelId }, ...identity), { id: hotelId }],
  getReviews: [
    () => api.getReviews({ ...culture, hotelId, offset: 0, filters: '' }, ...identity),
    { searchStatus: { completed: false, reviewPartner: [{ partnerId: 'h_vs' }, { partnerId: 'd_ct' }] } },
  ],
  getReviewLike: [
    () =>
      api.getReviewLike(
        { ...culture, reviewId: '', partnerReviewId: `p-${hotelId}-1`, operationType: 1 },
        ...identity,
      ),
    expect.stringMatching(/^[1-9]\d*$/),
  ],
  getNewReviewTranslations: [
    () =>
      api.getNewReviewTranslations(
        {
          ...culture,
          partnerReviewId: `p-${hotelId}-1`,
          partner: 'd_ct',
          targetLocale: 'en-GB',
          sourceLocale: 'de-DE',
        },
        ...identity,
      ),
    { partnerReviewId: `p-${hotelId}-1`, isShowMachineTranslation: true },
  ],
  getDescriptionTranslation: [
    () =>
      api.getDescriptionTranslation(
        { ...culture, entityId: hotelId, originalLocale: 'pt-PT', targetLocale: 'en-GB' },
        ...identity,
      ),
    { translated: true },
  ],
  getHotelPolicyTranslation: [
    () =>
      api.getHotelPolicyTranslation(
        { ...culture, hotelId, originalLocale: 'pt-PT', policyType: 'ImportantNoticeFromTheHotel' },
        ...identity,
      ),
    { key: 'ImportantNoticeFromTheHotel', translated: true },
  ],
  getCheckoutInfo: [
    () => api.getCheckoutInfo('UK', 'en-GB', 'EUR', 'd_ni', 'abc', 's'),
    { steps: [{ spec: { id: 'your_details' } }, { spec: { id: 'payment' } }] },
  ],
  checkoutEmail: [
    () => api.checkoutEmail({ ...culture, recipientEmail: 'maria@nowhere.example' }, ...identity),
    { isEmailVaild: false },
  ],
  postContactPhoneNumber: [
    () =>
      api.postContactPhoneNumber({ ...culture, countryCode: '44', phoneNumber: '1' }, undefined, ...identity),
    { status: 200 },
  ],
  cardCreate: [keepCard, { data: { token: 'card-1111' } }],
  updateCard: [() => api.updateCard({ ...culture, ...card }, 'token', ...identity), { data: { code: 200 } }],
  retrieveCard: [
    () => keepCard().then(() => api.retrieveCard(culture, 'token', ...identity)),
    {
      data: { code: 200, cardDetailsList: [{ selected: true }, { selected: false }, { token: 'card-1111' }] },
    },
  ],
  threeDSPreAuth: [
    () => api.threeDSPreAuth({ ...culture, issuercc: 'GBR', purchaseId: '1', environment }, ...identity),
    { data: { '3ds2': { enabled: false } } },
  ],
  tokenToNonce: [
    () => api.tokenToNonce({ ...culture, token: '1', environment }, ...identity),
    { data: { nonce: 'nonce-1' } },
  ],
  nonceToToken: [
    () => api.nonceToToken({ ...culture, nonce: '1', expiryDate: '', test: true }, ...identity),
    { data: { paymentToken: 'token-1' } },
  ],
  saveNonce: [
    () => api.saveNonce({ ...culture, nonce: '1', purchaseId: '1', environment }, ...identity),
    { status: 200 },
  ],
  initialUnifiedPayment: [
    () => api.initialUnifiedPayment({ ...culture, bookingId: '1', isTest: true }, ...identity),
    { sessionToken: 'session-1' },
  ],
  updateUnifiedPayment: [
    () =>
      api.updateUnifiedPayment(
        { ...culture, savedPaymentMethodToken: '1', cvvNonce: '1' },
        'session-1',
        ...identity,
      ),
    { status: 200 },
  ],
  createBookingId: [
    () => api.createBookingId('UK', 'en-GB', 'EUR', 'abc', 's', 'ip'),
    { id: expect.stringMatching(/^eu-west-1:\d+$/) },
  ],
  book: [() => book('Albuquerque'), { status: 'CONFIRMED', referenceCode: expect.stringMatching(/^SL-/) }],
  forward3dsResult: [
    async () => {
      // The bank can only be answered about a booking that is waiting for it, and the last name
      // "Challenge" leads to one. The empty answer holds no "refused", so the backend counts it as
      // passed and the booking ends as CONFIRMED.
      const { bookingId = '' } = await book('Challenge');
      return api.forward3dsResult({}, bookingId, '', 'UK', 'en-GB', 'EUR', 'abc', 's', 'ip');
    },
    { status: 'CONFIRMED' },
  ],
  getBookingDetailsV2: [
    () => api.getBookingDetailsV2({ ...culture, quorvelBookingId: 'eu-west-1:1' }, ...identity),
    { hotelInfo: { hotelId }, statusInfo: { status: 'CONFIRMED' } },
  ],
  cancelBooking: [
    () =>
      api.cancelBooking(
        { ...culture, quorvelBookingId: 'eu-west-1:2', websiteId: 'd_ni', bookingReference: '' },
        ...identity,
      ),
    { data: { cancelStatus: 'success' } },
  ],
  bookingEmail: [
    () =>
      api.bookingEmail(
        {
          ...culture,
          emailType: 'Email_Hotel_Voucher',
          websiteId: 'd_ni',
          orderID: '',
          recipientEmail: 'a@b.c',
        },
        ...identity,
      ),
    { data: { sendEmailStatus: 'Success' } },
  ],
  getRefundStatus: [
    () =>
      api.getRefundStatus({ ...culture, websiteId: 'd_ni', bookingReference: 'SL-00002-KX' }, ...identity),
    { data: { refundDetails: { refundAmount: { currency: 'EUR' } } } },
  ],
  getHotelsViewHistory: [
    () => keepView().then(() => api.getHotelsViewHistory(culture, 'token', ...identity)),
    {
      results: { filter: { cities: expect.arrayContaining([expect.objectContaining({ text: 'Lisbon' })]) } },
    },
  ],
  saveHotelsViewHistory: [keepView, { status: { code: 200 } }],
  deleteHotelsViewHistory: [
    () => api.deleteHotelsViewHistory({ ...culture, histories: [], all: true }, 'token', ...identity),
    { status: { code: 200 } },
  ],
};

// Each entry is a name with its pair of call and expectation, and `%s` puts the name into the
// title, so a failure points at its endpoint.
test.each(Object.entries(cases))('%s', async (_name, [ask, expected]) => {
  const reply = await ask();
  // Takes off one layer only. Where an expectation begins with `data` itself, as for `cardCreate`,
  // the body has a field of that name inside the response.
  const data = 'data' in reply ? reply.data : reply;
  // `toMatchObject` takes no strings, and `getReviewLike` replies with one. For objects it ignores
  // further fields, but arrays must agree in length, which is why open lists are matched with
  // `arrayContaining`.
  if (typeof data === 'string') expect(data).toEqual(expected);
  else expect(data).toMatchObject(expected as object);
});

// The stay is the same in all five, so the last name alone decides how the sample backend ends the
// booking. For "Dearer" the total rises from 1476, which is two rooms at €738, to 1624, about a
// tenth more.
test.each([
  ['Waiting', { status: 'ACCEPTED' }],
  ['gone', { status: 'INVALID', error: 'UNAVAILABLE' }],
  ['Declined', { status: 'INVALID', errorReason: 'CVV_WRONG' }],
  ['Dearer', { status: 'PRICE CHANGE', rate: { cost: { totalWithTax: { traveller: 1624 } } } }],
  ['Challenge', { status: '3DSECURE', paymentAuthChallenge: { type: '3DS_CHALLENGE' } }],
])('the booking of a guest named %s ends so', async (lastName, expected) => {
  expect(await book(lastName)).toMatchObject(expected);
});

// The phone may arrive flat or nested one level deeper under `phoneNumber`. Both shapes have to
// read "+44 7700900123" in the booking's details.
test.each([
  { dialCode: '44', phoneNumber: '7700900123' },
  { phoneNumber: { dialCode: '44', phoneNumber: '7700900123' } },
])('a booking is looked up as it was made, at the price that the checkout showed', async phone => {
  const { bookingId = '' } = await book('Albuquerque', phone);
  const { data } = await api.getBookingDetailsV2({ ...culture, quorvelBookingId: bookingId }, ...identity);
  // The price is 2 rooms × 3 nights × €246 = 1476. `taxesAndFees` must have exactly one entry, an
  // included one: a second would mean that some tax is left to pay at the hotel. The ages come
  // back as numbers although the itinerary sent them as the string "3,11".
  expect(data).toMatchObject({
    travelersInfo: { lastName: 'Albuquerque', phoneNumber: '+44 7700900123' },
    bookingInfo: { checkIn: checkin, checkOut: checkout, childrenAges: [3, 11] },
    hotelInfo: {
      roomInfo: { name: '2 × Classic double' },
      rateInfo: {
        mealDetails: expect.arrayContaining([expect.objectContaining({ mealsInfo: 'Breakfast for four' })]),
      },
      priceInfo: { price: 1476, taxesAndFees: [{ isIncluded: true }] },
    },
  });
});

// Each hotel stands for one kind of change between the price list and the pre-check. The
// campaign's price also depends on the search id, so the same id goes to both requests.
test.each([
  ['dearer', '27544008025', ''],
  ['cheaper', '27544008026', ''],
  ['under other terms', '27544008027', ''],
  ['cheaper by a campaign', '27544008004', 'search-1-campaign'],
])('a room that the pre-check finds %s is booked so', async (_, chosenHotel, searchId) => {
  const asked = { ...stay, hotelId: chosenHotel };
  const { roomTypes } = (await api.getPrices(asked, ...identity, searchId)).data;
  // Takes the last rate group of the first room type. The three references name the partner, room
  // and rate by which the pre-check finds the offer again.
  const { partnerRef, roomRef, rateRef } = roomTypes![0]!.rateGroups!.at(-1)!.rates[0]!.href;
  const { data } = await api.getPrecheck(
    { ...asked, partnerId: partnerRef, roomId: roomRef, rateId: rateRef, funnelStage: 'checkout' },
    ...identity,
    searchId,
  );
  // The booking is made from the rate that the pre-check returned, not from the one in the price
  // list, so it carries the changed price and terms.
  const { href, hrefHash, roomDetail, price } = data.rate!;
  // Names no rooms or children, and as it replaces the guest's itinerary whole, the two rooms from
  // there don't double the total.
  const hotelItinerary = { hotelId: chosenHotel, checkinDate: checkin, checkoutDate: checkout, adults: 2 };
  const { bookingId = '' } = await book('Smith', undefined, { hotelItinerary, href, hrefHash, roomDetail });
  const booked = await api.getBookingDetailsV2({ ...culture, quorvelBookingId: bookingId }, ...identity);
  const { hotelInfo, cancellationInfo } = booked.data as BookingDetails;
  // The first tax that isn't included in the price, or 0 when everything was paid with the
  // booking.
  const onArrival = hotelInfo?.priceInfo?.taxesAndFees?.find(({ isIncluded }) => !isIncluded)?.price ?? 0;
  // The details leave out of `price` what the hotel collects, while the pre-check's total includes
  // it. With a total of 300 and a city tax of 12 they show 288 and 12, and only the sum equals
  // `rawTotal`. Comparing the titles as well catches a booking that kept the old cancellation
  // terms.
  expect([
    Number(hotelInfo?.priceInfo?.price) + Number(onArrival),
    cancellationInfo?.cancelPolicy?.shortDescription,
  ]).toEqual([price?.rawTotal, roomDetail?.rates?.[0]?.rateSummary?.[0]?.title]);
});
