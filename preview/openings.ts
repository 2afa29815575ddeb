/*
 * Builds the properties with which each page of the app can be opened on its own. An opening asks
 * the sample back end for its replies, runs them as actions through the real `rootReducer`, and
 * hands the picked parts of the state over as `prevState`. The journeys build on one another: the
 * checkout adds the partner's form to a chosen rate, and the booked journey adds a booking to the
 * checkout. Stay, city and hotel are shared, so that the replies fit together. Pages that are
 * reached by a link get plain properties instead and start without a state.
 */
import { pick } from 'es-toolkit/object/pick';
import type { BookingDetailEmailNavigation, PageName, PageProperties } from '@/app/payloads';
import { storeStack } from '@/app/storeStack';
import { requestCulture } from '@/platform/culture';
import * as pages from '@/platform/screenKeys';
import { withPrecheckedRate } from '@/services/actions/withPrecheckedRate';
import type { BookingIdReply } from '@/services/endpoints/booking';
import { setBookingIdResult, updateBooking } from '@/store/actions/booking';
import { setCheckoutData, setCheckoutFinished } from '@/store/actions/checkout';
import { chooseRoomRate, saveForm, setQueryParameters } from '@/store/actions/common';
import { setFilter } from '@/store/actions/filters';
import { setHotel } from '@/store/actions/hotel';
import { hotelMapPlusSet, setMapPlusLodingFinished, setNearbyMapResults } from '@/store/actions/map';
import { setPrices, setPricesFinishedLoading } from '@/store/actions/prices';
import { setSimilarHotels } from '@/store/actions/recommendations';
import { setReviews } from '@/store/actions/reviews';
import { setSearchFinished, setSearchResults } from '@/store/actions/search';
import { PRICE_BUCKETS } from '@/store/constants';
import type { BookingDetails } from '@/store/model/bookingDetails';
import type { CheckoutInfo } from '@/store/model/checkout';
import type { HotelContent } from '@/store/model/hotel';
import type { NearbyPlaces } from '@/store/model/poi';
import type { PrecheckPrices, Prices } from '@/store/model/prices';
import type { SimilarHotel } from '@/store/model/recommendations';
import type { ReviewsResults } from '@/store/model/reviews';
import type { SearchResultsResponse } from '@/store/model/search';
import { createInitialState, type PrevState, type RootAction, rootReducer } from '@/store/rootReducer';
import type { BookingResult } from '@/store/slices/booking';
import { cities } from './backend/data/cities';
import { dateAfter, today } from './backend/dates';

/**
 * Reads an address of the sample back end: a request in the browser, and the back end’s `handle` in tests. With a body
 * it posts.
 */
export type Ask = <Reply>(address: string, body?: object) => Promise<Reply>;

/** A page that joins a journey starts one from `prevState` when there is none. */
export type Opening<Page extends PageName> = (PageProperties[Page] extends null
  ? object
  : PageProperties[Page]) & {
  /**
   * For a page without properties this is the one field: `object` takes the place of null there,
   * because null would turn the whole intersection into never.
   */
  prevState?: PrevState;
};

/**
 * One city serves all openings, so the hotel, its prices and the search results belong together.
 */
const city = cities[0]!;
/**
 * The city's id with 001 after it: 123 would give 123001. The sample back end must know a hotel by
 * that id.
 */
const hotelId = `${city.id}001`;
/** Three nights, a month from now. */
const stay = () => ({
  checkin: dateAfter(today(), 30),
  checkout: dateAfter(today(), 33),
  adults: 2,
  rooms: 1,
});
/**
 * Gives `checkin=…&checkout=…&adults=2&rooms=1&entityId=…`. Nothing is escaped, so a value with an
 * ampersand or a space would break the address.
 */
const stayInAddress = () =>
  Object.entries({ ...stay(), entityId: city.id })
    .map(pair => pair.join('='))
    .join('&');

/**
 * The culture is read at each call, not when the module loads. A query belongs to `endpoint` and
 * is passed along as it is.
 */
export const atBackend = (endpoint: string) =>
  `/v41/${requestCulture.market}/${requestCulture.locale}/${requestCulture.currency}/${endpoint}`;

/**
 * Flattens room types and their rate groups into one list and takes the first rate whose
 * `offerType` is `dbook`. Without such a rate, or without its `href`, the three references are
 * empty strings rather than an error.
 */
const ofDirectBooking = ({ roomTypes = [] }: Prices) => {
  const rates = roomTypes.flatMap(({ rateGroups = [] }) => rateGroups.flatMap(({ rates = [] }) => rates));
  const {
    partnerRef = '',
    roomRef = '',
    rateRef = '',
  } = rates.find(({ offerType }) => offerType === 'dbook')?.href ?? {};
  // The order is that of the arguments of `chooseRoomRate`, and `as const` keeps it a tuple of
  // three, which can be spread into them.
  return [partnerRef, roomRef, rateRef] as const;
};

/** As the requests here ask for them. */
const pricesByTheNight = setFilter({ type: PRICE_BUCKETS, ids: [], nightType: 'per' });

/** The journey of somebody who has looked at a hotel and chosen a rate. */
const journey = async (ask: Ask, ...more: RootAction[]) => {
  const { checkin, checkout, adults, rooms } = stay();
  // None of the three needs another's reply, so they run side by side. If one fails, the whole
  // opening fails.
  const [hotel, prices, reviews] = await Promise.all([
    ask<HotelContent>(atBackend(`detailHotels/${hotelId}?entityId=${city.id}`)),
    ask<Prices>(atBackend(`prices/${hotelId}?${stayInAddress()}`)),
    ask<ReviewsResults>(atBackend(`reviews/${hotelId}?offset=0`)),
  ]);
  // The order counts, since each action is reduced on the state that the one before has left. The
  // prices come before the mark that they have finished loading, and the chosen rate is taken from
  // that same reply.
  const actions = [
    setQueryParameters({
      hotelId,
      entityId: city.id,
      checkinDate: checkin,
      checkoutDate: checkout,
      adults,
      rooms,
      priceRepresentation: 'totalprice',
    }),
    setHotel(hotel),
    setReviews(reviews),
    setPrices(prices),
    setPricesFinishedLoading(true),
    chooseRoomRate(...ofDirectBooking(prices)),
    pricesByTheNight,
    ...more,
  ];
  // Just the parts that this journey has filled are handed on. A new action that changes another
  // part has no effect on the page until that part is named here.
  return pick(actions.reduce(rootReducer, createInitialState()), [
    'queryParameters',
    'hotelStatic',
    'hotelReviews',
    'hotelPrices',
    'selectedRoomRateIds',
    'booking',
    'filters',
  ]);
};

/** The same with the partner’s form, as the choice of the rate has loaded it. */
const checkoutJourney = async (ask: Ask) => {
  // The form depends on the partner of the chosen rate, so this has to finish before the next
  // request.
  const chosen = await journey(ask);
  const { partnerId } = chosen.selectedRoomRateIds;
  const redirect = { id: 'sample-redirect' };
  const form = await ask<CheckoutInfo>(atBackend(`partners/${partnerId}/checkoutconfig`));
  // Reduced on a fresh state from which `checkoutData` alone is kept, so the chosen journey stays
  // as it was. The redirect's id goes into both parts, and they have to agree.
  const { checkoutData } = [setCheckoutData(form, redirect.id), setCheckoutFinished(true)].reduce(
    rootReducer,
    createInitialState(),
  );
  return { ...chosen, redirect, checkoutData };
};

const guest = {
  multipleNames: [{ firstName: 'Maria', lastName: 'Albuquerque' }],
  contact: {
    email: 'maria@post.example',
    phone: { phoneNumber: { dialCode: '351', phoneNumber: '912 345 678' } },
  },
};

/** Of its own for each opening: a sample booking that was cancelled would stay so. */
const newBooking = async (ask: Ask) => {
  // The empty body matters: it is what makes this request a post. The details can be asked for
  // only once the id is known.
  const { id } = await ask<BookingIdReply>(atBackend('createBookingId'), {});
  const details = await ask<BookingDetails>(atBackend(`bookingDetailsV2?quorvelBookingId=${id}`));
  return { id, details };
};

const challenge = { type: '3DS_CHALLENGE', url: 'https://bank.example.com/challenge', method: 'POST' };

/** The checkout after the press on “Book”. */
const bookedJourney = async (ask: Ask, { status = 'CONFIRMED', error }: BookingResult) => {
  // Without a wanted status the booking is `CONFIRMED`. `prop.status=3DSECURE` also adds the
  // bank's challenge, which no other status gets.
  const checkout = await checkoutJourney(ask);
  const { partnerId, roomId, rateId } = checkout.selectedRoomRateIds;
  // Checks the very rate that the checkout holds, for the same stay, so that the reply can be
  // worked into the prices already loaded.
  const { rate } = await ask<PrecheckPrices>(
    atBackend(`precheck/${partnerId}/${hotelId}/${roomId}/${rateId}?${stayInAddress()}`),
  );
  const { id, details } = await newBooking(ask);
  const result = {
    status,
    error,
    bookingId: id,
    referenceCode: details.bookingInfo?.reference,
    ...(status === '3DSECURE' && { paymentAuthChallenge: challenge }),
  };
  // Starts from the checkout's state, not from an empty one, so that the reducers see the journey
  // so far. The id in `setBookingIdResult` and the `bookingId` in `result` are the same booking.
  const { booking, hotelPrices, form, bookingIdResponse } = [
    setPrices(withPrecheckedRate(checkout.hotelPrices.prices, rate!)),
    saveForm('your_details', guest),
    setBookingIdResult({ id }),
    updateBooking(result),
  ].reduce(rootReducer, createInitialState(checkout));
  // The new parts come after the spread, or the checkout's older `booking` and `hotelPrices` would
  // win.
  return { ...checkout, booking, hotelPrices, form, bookingIdResponse };
};

/** The same while the details know already what lies around the hotel. */
const journeyAround = async (ask: Ask) => {
  const chosen = await journey(ask);
  // The places are searched around the hotel's own coordinates, so the journey must be there
  // first. A sample hotel without a location makes this throw.
  const { latitude, longitude } = chosen.hotelStatic.hotel.location!.coordinates!;
  const [places, hotels] = await Promise.all([
    ask<NearbyPlaces>(atBackend('nearbyMap'), { coordinate: `${latitude},${longitude}` }),
    ask<SimilarHotel[]>(atBackend(`similarhotels/${hotelId}?${stayInAddress()}`)),
  ]);
  const { nearbyMap, similarHotels } = [setNearbyMapResults(places), setSimilarHotels(hotels)].reduce(
    rootReducer,
    createInitialState(),
  );
  return { ...chosen, nearbyMap, similarHotels };
};

/** A page that a hotel’s details open while they are scrolled all the way up. */
const fromDetails =
  <Properties extends object>(propertiesOf: (state: Awaited<ReturnType<typeof journey>>) => Properties) =>
  async (ask: Ask) => {
    // `prevState` is set last, so no page's properties can replace it, whereas they may replace
    // the scroll position.
    const prevState = await journey(ask);
    return { HDScrollPosition: 0, ...propertiesOf(prevState), prevState };
  };

const search = () => ({
  entityId: city.id,
  entityName: city.name,
  searchText: city.name,
  childrenAges: '',
  ...stay(),
});

/**
 * A link spells the stay differently: `checkin` becomes `checkindate`, `adults` becomes `guests`,
 * and the numbers become texts, 2 turning into '2'.
 */
const stayInLink = () => {
  const { checkin, checkout, adults, rooms } = stay();
  return { checkindate: checkin, checkoutdate: checkout, guests: String(adults), rooms: String(rooms) };
};
const hotelLink = async () => ({ hotelid: hotelId, ...stayInLink() });

/**
 * A detail that the booking lacks becomes an empty text, so the page still opens. The fields of
 * `requestCulture` are spread in last and would win over a field of the same name.
 */
const emailOf = ({
  travelersInfo,
  bookingInfo,
  partnerInfo,
}: BookingDetails): BookingDetailEmailNavigation => ({
  title: 'Booking confirmation',
  content: 'We’ll send it to this address.',
  recipientEmail: travelersInfo?.email ?? '',
  isShowCompanyName: false,
  websiteId: partnerInfo?.partnerId ?? '',
  orderID: bookingInfo?.reference ?? '',
  emailType: 'Email_Hotel_Voucher',
  ...requestCulture,
});

/** A journey that a joining page had to start outlives it, and the next page to be opened alone would join it. */
export const endJourneys = () => {
  // The top is read again after each end, until none is left. The loop relies on `end` taking away
  // the journey it gets; otherwise it would never stop.
  for (let left = storeStack.top(); left; left = storeStack.top()) storeStack.end(left);
};

/**
 * What the host, or the page before, would hand to each page. It is made from the sample back end, so that any page
 * can be opened alone.
 */
export const openings: {
  /** `wanted` is what the preview’s address says of the page: `prop.status=ACCEPTED` opens an accepted booking. */
  [Page in PageName]: (ask: Ask, wanted?: Record<string, unknown>) => Promise<Opening<Page>>;
} = {
  [pages.hotelDayViewPageKey]: async () => ({
    placeid: city.id,
    placename: city.name,
    ...stayInLink(),
  }),
  [pages.hotelDetailsPageKey]: hotelLink,
  [pages.similarHotelsPageKey]: hotelLink,
  [pages.hotelRecommendPageKey]: hotelLink,
  [pages.hotelRatesPageKey]: fromDetails(() => ({ seeRates: true })),
  [pages.galleryPageKey]: fromDetails(() => ({
    analyticsScreen: 'HotelDetails',
    imageSource: 'hotelDetails',
  })),
  [pages.newHotelReviewsPageKey]: fromDetails(({ hotelReviews, hotelStatic }) => ({
    hotelReviews: hotelReviews.results,
    reviewRatingSummary: hotelStatic.hotel.reviewRatingSummary,
  })),
  [pages.hotelPoliciesPageKey]: fromDetails(({ hotelStatic }) => ({
    hotelPolicies: hotelStatic.hotel.goodToKnow?.policies ?? {},
  })),
  [pages.hotelAmenitiesPageKey]: fromDetails(({ hotelStatic }) => ({
    amenities: hotelStatic.hotel.amenities?.contentV2 ?? [],
  })),
  [pages.nearbyMapPlusPageKey]: async ask => ({ HDScrollPosition: 0, prevState: await journeyAround(ask) }),
  [pages.checkoutPageKey]: async ask => ({ prevState: await checkoutJourney(ask) }),
  // `wanted` reaches `bookedJourney` as the result of the booking, which reads just `status` and
  // `error` from it.
  [pages.bookingConfirmationPageKey]: async (ask, wanted = {}) => ({
    disablePanGesture: true,
    prevState: await bookedJourney(ask, wanted),
  }),
  // One reply fills both the list and the map, so the two show the same hotels. Each is also
  // marked as finished, as it would be after a real search.
  [pages.hotelMapplusKey]: async ask => {
    const results = await ask<SearchResultsResponse>(atBackend(`search?${stayInAddress()}`));
    return {
      searchParameters: search(),
      filters: {},
      PriceOption: 'totalprice',
      filtersSortOption: '-relevance',
      prevState: pick(
        [
          setSearchResults(results),
          setSearchFinished(true),
          hotelMapPlusSet(results),
          setMapPlusLodingFinished(true),
          pricesByTheNight,
        ].reduce(rootReducer, createInitialState()),
        ['searchResults', 'hotelMapPlus', 'filters'],
      ),
    };
  },
  [pages.hotelTaxiHelperKey]: async () => ({ hotelId }),
  // `entityId` and `priceRepresentation` follow the spread of `search()`, since the city's own id
  // would otherwise replace the blank one. The state carries only the filters, with prices by the
  // night.
  [pages.hotelsBrowsedKey]: async ask => {
    const results = await ask<SearchResultsResponse>(atBackend(`search?${stayInAddress()}`));
    return {
      appliedFilters: {},
      gatewayServedBy: { host: null, setTime: null },
      searchParameters: { ...search(), entityId: '', priceRepresentation: 'totalprice' },
      searchId: results.searchStatus.searchId,
      availableFilters: results.filters ?? [],
      selectedSortType: '-relevance',
      searchingCityInfo: results.entity ?? {},
      prevState: pick(rootReducer(createInitialState(), pricesByTheNight), ['filters']),
    };
  },
  [pages.hotelBookingDetailPageKey]: async ask => ({
    hotelIds: { quorvelBookingId: (await newBooking(ask)).id },
  }),
  // Takes the details of the new booking, where the page above gets just its id.
  [pages.hotelBookingDetailEmailKey]: async ask => emailOf((await newBooking(ask)).details),
  [pages.webViewPageKey]: async () => ({
    url: 'https://partner.example.com/rooms',
    identity: { firstName: 'Maria', lastName: 'Albuquerque', email: 'maria@post.example' },
    partnerId: 'h_vs',
  }),
};
