import { pick } from 'es-toolkit/object/pick';
import type { BookingDetailEmailNavigation, PageName, PageProperties } from '@/app/payloads';
import { storeStack } from '@/app/storeStack';
import { requestCulture } from '@/platform/culture';
import * as pages from '@/platform/screenKeys';
import { updateBooking } from '@/store/actions/booking';
import { chooseRoomRate, setQueryParameters } from '@/store/actions/common';
import { setHotel } from '@/store/actions/hotel';
import { setPrices, setPricesFinishedLoading } from '@/store/actions/prices';
import { setReviews } from '@/store/actions/reviews';
import type { BookingDetails } from '@/store/model/bookingDetails';
import type { HotelContent } from '@/store/model/hotel';
import type { Prices } from '@/store/model/prices';
import type { ReviewsResults } from '@/store/model/reviews';
import type { SearchResultsResponse } from '@/store/model/search';
import { createInitialState, type PrevState, type RootAction, rootReducer } from '@/store/rootReducer';
import { cities } from './backend/data/cities';
import { dateAfter, today } from './backend/dates';

/** Reads an address of the sample back end: a request in the browser, and the back end’s `handle` in tests. */
export type Ask = <Reply>(address: string) => Promise<Reply>;

/** A page that joins a journey starts one from `prevState` when there is none. */
export type Opening<Page extends PageName> = (PageProperties[Page] extends null
  ? object
  : PageProperties[Page]) & {
  prevState?: PrevState;
};

const city = cities[0]!;
const hotelId = `${city.id}001`;
/** Three nights, a month from now. */
const stay = () => ({
  checkin: dateAfter(today(), 30),
  checkout: dateAfter(today(), 33),
  adults: 2,
  rooms: 1,
});
const stayInAddress = () =>
  Object.entries({ ...stay(), entityId: city.id })
    .map(pair => pair.join('='))
    .join('&');

const atBackend = (endpoint: string) =>
  `/v41/${requestCulture.market}/${requestCulture.locale}/${requestCulture.currency}/${endpoint}`;

const ofDirectBooking = ({ roomTypes = [] }: Prices) => {
  const rates = roomTypes.flatMap(({ rateGroups = [] }) => rateGroups.flatMap(({ rates = [] }) => rates));
  const {
    partnerRef = '',
    roomRef = '',
    rateRef = '',
  } = rates.find(({ offerType }) => offerType === 'dbook')?.href ?? {};
  return [partnerRef, roomRef, rateRef] as const;
};

/** The journey of somebody who has looked at a hotel and chosen a rate. */
const journey = async (ask: Ask, ...more: RootAction[]) => {
  const { checkin, checkout, adults, rooms } = stay();
  const [hotel, prices, reviews] = await Promise.all([
    ask<HotelContent>(atBackend(`detailHotels/${hotelId}?entityId=${city.id}`)),
    ask<Prices>(atBackend(`prices/${hotelId}?${stayInAddress()}`)),
    ask<ReviewsResults>(atBackend(`reviews/${hotelId}?offset=0`)),
  ]);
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
    ...more,
  ];
  return pick(actions.reduce(rootReducer, createInitialState()), [
    'queryParameters',
    'hotelStatic',
    'hotelReviews',
    'hotelPrices',
    'selectedRoomRateIds',
    'booking',
  ]);
};

/** A page that a hotel’s details open while they are scrolled all the way up. */
const fromDetails =
  <Properties extends object>(propertiesOf: (state: Awaited<ReturnType<typeof journey>>) => Properties) =>
  async (ask: Ask) => {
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

const stayInLink = () => {
  const { checkin, checkout, adults, rooms } = stay();
  return { checkindate: checkin, checkoutdate: checkout, guests: String(adults), rooms: String(rooms) };
};
const hotelLink = async () => ({ hotelid: hotelId, ...stayInLink() });

const bookingId = 'eu-west-1:48301';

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
  for (let left = storeStack.top(); left; left = storeStack.top()) storeStack.remove(left);
};

/**
 * What the host, or the page before, would hand to each page. It is made from the sample back end, so that any page
 * can be opened alone.
 */
export const openings: { [Page in PageName]: (ask: Ask) => Promise<Opening<Page>> } = {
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
  [pages.nearbyMapPlusPageKey]: fromDetails(() => ({})),
  [pages.checkoutPageKey]: async ask => ({ prevState: await journey(ask) }),
  [pages.bookingConfirmationPageKey]: async ask => ({
    disablePanGesture: true,
    prevState: await journey(
      ask,
      updateBooking({ status: 'CONFIRMED', bookingId, referenceCode: 'SL-48301-KX' }),
    ),
  }),
  [pages.hotelMapplusKey]: async () => ({
    searchParameters: search(),
    filters: {},
    PriceOption: 'totalprice',
    filtersSortOption: '-relevance',
  }),
  [pages.hotelTaxiHelperKey]: async () => ({ hotelId }),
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
    };
  },
  [pages.hotelBookingDetailPageKey]: async () => ({ hotelIds: { quorvelBookingId: bookingId } }),
  [pages.hotelBookingDetailEmailKey]: async ask =>
    emailOf(await ask<BookingDetails>(atBackend(`bookingDetailsV2?quorvelBookingId=${bookingId}`))),
  [pages.webViewPageKey]: async () => ({
    url: 'https://partner.example.com/rooms',
    identity: { firstName: 'Maria', lastName: 'Albuquerque', email: 'maria@post.example' },
    partnerId: 'h_vs',
  }),
};
