/*
 * Checks what the loggers of HotelsActionEvents hand to the host, by listening for the events they
 * send. The first table gives one call for each logger with the complete event it must produce.
 * The second covers arguments that are empty, null or left out, where a field must either
 * disappear or fall back to an unset value. The last test changes the reported system name and
 * expects the device to go missing. In all of them listening starts first, then the logger runs,
 * then the received events are read.
 */
import { listenForMiniEvents } from '@/analytics/testing';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import type { SearchResultHotel } from '@/store/model/search';
import { HotelsActionEvents } from './HotelsActionEvents';
import { PriceCheckFailureType, PriceCheckLevel, ThreeDSBookingRedirectStatusEnum } from './valueTables';

/**
 * Taken from the object itself, so a changed logger signature shows up as a type error in the rows
 * below.
 */
type Events = typeof HotelsActionEvents;
type Logger = keyof Events;
/** The arguments, and what the host receives beside the fields that all events have. */
type Row<Name extends Logger> = [args: Parameters<Events[Name]>, fields: object];

/**
 * The tuple type matters: a plain string[] could not be spread into the first two parameters of a
 * logger.
 */
const origin: [string, string] = ['app', 'visit'];
/**
 * The first two values are those of origin as they come back. The other two are added by
 * logHotelsAction, and device depends on the os_name in DeviceFacts, which the last test replaces.
 */
const sentAlways = { trafficSource: 'app', impressionId: 'visit', isBot: false, device: 'ANDROID' };

/**
 * For loggers made by log. They send no further information, so an additional field with a value
 * would fail the comparison.
 */
const just = (actionType: string): [typeof origin, object] => [origin, { actionType }];
/**
 * For loggers made by logDbookOrMeta. Passing false shows that the flag still arrives as false and
 * is not dropped like a missing value. isLowest is not expected here, as only logPriceSelected
 * sends it.
 */
const dbook = (actionType: string): [[string, string, boolean], object] => [
  [...origin, false],
  { actionType, dbookOrMetaClicked: { isDbook: false } },
];
/**
 * For loggers made by logCreditCard. The status goes in as a name, is used as a key of the status
 * enum, and must arrive as the same name.
 */
const card = (actionType: string): [[string, string, 'ERROR'], object] => [
  [...origin, 'ERROR'],
  { actionType, creditCardActionStatusInfo: { status: 'ERROR' } },
];

/**
 * price is display text and rawPrice the number behind it. logSearchResultLoaded merely checks
 * that price is present and computes the amount from rawPrice, so 149.5 arrives as 150. The id is
 * text here but a number in the event.
 */
const hotel: SearchResultHotel = {
  hotelId: '46951',
  name: 'Harbour Inn',
  stars: 4,
  price: '£150',
  rawPrice: 149.5,
  cheapestOfferPartnerId: 'd_ct',
  cug: { rawType: 'MOBILE', rawDiscountPercentage: 12 },
};
/**
 * Shared by two rows: the logger for one hotel and the one for a list must produce the same event
 * when the list holds just this hotel. The currency comes from the 'GBP' argument, not from the
 * sign in the display text.
 */
const loadedHotel = {
  actionType: 'SEARCH_RESULT_LOADED',
  searchResultLoaded: {
    searchStartFinishCycleId: 'cycle',
    hotelId: 46951,
    hotelStars: 4,
    price: { currency: 'GBP', amount: '150', unit: 'WHOLE' },
    partnerId: 'd_ct',
    hasCugDeal: true,
    cugDealPercentage: 12,
    cugType: 'MOBILE',
  },
};

/**
 * The mapped type makes the compiler demand a row for every logger, with arguments that fit its
 * signature. Values show the conversions: 212.99 is cut to 212 in the price checks, but 149.5 is
 * rounded to 150 in a booking and 99.4 to 99 in loaded prices. Months in Date.UTC count from 0, so
 * 2 stands for March. An empty string in the expected fields, such as cugAmounts or poiIdThree,
 * must really be sent, and so must a zero such as roomGroupIndex.
 */
const rows: { [Name in Logger]: Row<Name> } = {
  logPageLoad: [[...origin, 'DayView'], { actionType: 'PAGE_LOAD', pageLoad: { pageName: 'DayView' } }],
  logSearchStarted: [
    ['27539733', ...origin, 'cycle'],
    {
      actionType: 'SEARCH_STARTED',
      searchStarted: { entityId: 27539733, searchStartFinishCycleId: 'cycle' },
    },
  ],
  logSearchFinished: [
    [
      {
        entityId: '27539733',
        checkIn: '2024-03-01',
        checkOut: '2024-03-04',
        hasCugDeal: true,
        hasCoupon: false,
        discountPercentage: 8,
        discountIncentive: 8,
        campaignId: 'spring',
        requestId: 'request',
        searchId: 'search',
        trafficSource: 'app',
        impressionId: 'visit',
        searchStartFinishCycleId: 'cycle',
        cugHotels: [11, 22, 33],
        cugRanks: [1, 2, 5],
      },
    ],
    {
      actionType: 'SEARCH_FINISHED',
      searchFinished: {
        entityId: 27539733,
        checkInTimestamp: { unixTimeMillis: String(Date.UTC(2024, 2, 1)), dateTimeKind: 'DAY' },
        checkOutTimestamp: { unixTimeMillis: String(Date.UTC(2024, 2, 4)), dateTimeKind: 'DAY' },
        hasCugDeal: true,
        hasCoupon: false,
        discountPercentage: 8,
        discountIncentive: 8,
        campaignId: 'spring',
        searchId: 'search',
        requestId: 'request',
        searchStartFinishCycleId: 'cycle',
        cugHotels: '11,22,33',
        cugRanks: '1,2,5',
        cugAmounts: '',
      },
    },
  ],
  logSearchResultLoaded: [['GBP', hotel, 'cycle', ...origin], loadedHotel],
  logFirstSearchResultLoaded: [['GBP', [hotel], 'cycle', ...origin], loadedHotel],
  logDayviewSearch: [
    [...origin, '7', 'Lazio', true, 'FIRSTADMINISTRATIVEDIVISION'],
    {
      actionType: 'DAY_VIEW_SEARCH',
      dayViewSearch: {
        entityId: 7,
        entityName: 'Lazio',
        isSearchWithChildren: true,
        entityType: 'FIRST_ADMINISTRATIVE_DIVISION',
      },
    },
  ],
  logAutoSuggestPoisAppearance: [
    [
      ...origin,
      {
        entityId: '7',
        pois: [
          { entityId: '8', entityName: 'Forum' },
          { entityId: '9', entityName: 'Zoo' },
        ],
      },
    ],
    {
      actionType: 'AUTO_SUGGEST_POIS_RENDER',
      autoSuggestPois: {
        cityId: '7',
        poiIdOne: '8',
        poiIdTwo: '9',
        poiIdThree: '',
        poiIdFour: '',
        poiIdFive: '',
      },
    },
  ],
  logDayviewHotelCardClicked: [
    [...origin, true, 12, 'hotel_booked', '46951', 149.5, 'd_ct', 4],
    {
      actionType: 'DAY_VIEW_HOTEL_CARD_CLICKED',
      dayViewHotelCardClicked: {
        partnerId: 'd_ct',
        stars: 4,
        hasCugDeal: true,
        cugDealPercentage: 12,
        cugType: 'HOTEL_BOOKED',
        hotelId: 46951,
        price: { amount: '150' },
        isEndEntry: false,
      },
    },
  ],
  logDayviewSearchResultSelected: [
    [...origin, false, '46951', 3, 'search', ''],
    {
      actionType: 'SEARCH_RESULT_SELECTED',
      searchResultSelected: {
        hasCoupon: false,
        hotelId: 46951,
        position: 3,
        searchId: 'search',
        partnerId: '',
      },
    },
  ],
  logDayviewHotelCardImageSwiped: just('DAY_VIEW_HOTEL_CARD_SWIPED'),
  logDayViewMapEntryClicked: just('DAY_VIEW_MAP_ENTRY_CLICK'),
  logDayViewFilterEntryClicked: just('DAY_VIEW_FILTERS_ENTRY_CLICK'),
  logDayviewFilterUsed: [
    [...origin, 'STARS_FILTER', 'cycle'],
    {
      actionType: 'DAY_VIEW_FILTERS_USED',
      dayViewFiltersUsed: { filterType: 'STARS_FILTER', searchStartFinishCycleId: 'cycle' },
    },
  ],
  logDayviewSortUsed: [
    [...origin, '7', 'Rome', 'HOTEL_RATING'],
    {
      actionType: 'DAY_VIEW_SORT_USED',
      dayViewSortUsed: { entityName: 'Rome', selectedSortingColumns: 'HOTEL_RATING', entityId: 7 },
    },
  ],
  logDayviewHotelRecommendCardClicked: just('DAY_VIEW_HOTEL_RECOMMEND_CARD_CLICKED'),
  logDayviewHotelRecommendTagClicked: just('DAY_VIEW_HOTEL_RECOMMEND_TAG_CLICKED'),
  logDayviewHotelRecommendCloseClicked: just('DAY_VIEW_HOTEL_RECOMMEND_CLOSE_CLICKED'),
  logImageOptimizationDuration: [
    [...origin, 320, 'HOTEL_DAYVIEW_HOTEL_CARD'],
    {
      actionType: 'HOTELS_IMAGE_LOAD',
      hotelsImageLoad: {
        imageLoadTimeInMilliseconds: { interval: '320' },
        placement: 'HOTEL_DAYVIEW_HOTEL_CARD',
      },
    },
  ],
  logMapHotelCardClicked: [
    [...origin, 'd_ct', '46951'],
    {
      actionType: 'MAP_HOTEL_CARD_CLICK',
      dayViewHotelCardClicked: { partnerId: 'd_ct', hotelId: 46951 },
    },
  ],
  logMapHotelCardSwiped: just('MAP_HOTEL_CARD_SWIPE'),
  logMapHotelMarkerClicked: just('MAP_HOTEL_MARKER_CLICK'),
  logViewedHotelViewEntranceClick: just('VIEWED_HOTEL_VIEW_ENTRANCE_CLICK'),
  logViewedHotelCardClick: just('VIEWED_HOTEL_CARD_CLICK'),
  logViewedHotelCardImageSwiped: just('VIEWED_HOTEL_CARD_SWIPED'),
  logViewedHotelClearModalClick: just('VIEWED_HOTEL_CLEAR_MODAL_CLICK'),
  logViewedHotelClearClick: just('VIEWED_HOTEL_CLEAR_CLICK'),
  logViewedHotelClearCancelClick: just('VIEWED_HOTEL_CLEAR_CANCEL_CLICK'),
  logViewedHotelHideClick: just('VIEWED_HOTEL_HIDE_CLICK'),
  logViewedHotelShowClick: just('VIEWED_HOTEL_SHOW_CLICK'),
  logPricesLoaded: [
    [...origin, true, false, true, false, 99.4, '46951', 'search', 'd_ct', 'HotelDetails', 'request'],
    {
      actionType: 'PRICES_LOADED',
      pricesLoaded: {
        hasCugDeal: true,
        hasCoupon: false,
        hasDbook: true,
        isDbook: false,
        price: { amount: '99' },
        hotelId: 46951,
        searchId: 'search',
        partnerId: 'd_ct',
        pageName: 'HotelDetails',
        requestId: 'request',
      },
    },
  ],
  logSimilarHotelCardClicked: just('SIMILAR_HOTEL_CARD_CLICK'),
  logDetailPageHotelRecommendCardClicked: just('HOTEL_DETAIL_RECOMMEND_CARD_CLICKED'),
  logHotelDetailAddressClick: just('HOTEL_DETAIL_ADDRESS_CLICK'),
  logHotelShareClicked: just('VIEW_BUTTON_CLICKED'),
  logDetailPageNearbyMapClick: [
    [...origin, '46951'],
    { actionType: 'DETAIL_PAGE_NEARBY_MAP_CLICK', nearbyMap: { hotelId: 46951 } },
  ],
  logPriceSelected: [
    [...origin, true, false],
    { actionType: 'PRICE_SELECTED', dbookOrMetaClicked: { isDbook: true, isLowest: false } },
  ],
  logSpecificRateSelected: dbook('SPECIFIC_RATE_BOOK_BUTTON_CLICKED'),
  logAvailRateSelected: dbook('AVAILABLE_DEALS_CLICKED'),
  logMainCTAClicked: dbook('MAIN_CTA_BUTTON_CLICKED'),
  logPopularRateSelected: dbook('MOST_POPULAR_RATE_CARD_CLICKED'),
  logRoomInfoModalClicked: [
    [...origin, 0, 2],
    { actionType: 'ROOM_INFO_MODAL_CLICKED', roomInfoModalClicked: { roomGroupIndex: 0, rateGroupIndex: 2 } },
  ],
  logPriceBreakDownModalClicked: just('PRICE_BREAK_DOWN_MODAL_CLICKED'),
  logCheckoutNextButtonClicked: just('YOUR_DETAILS_NEXT_BUTTON_CLICKED'),
  logCheckoutBookButtonClicked: just('CHECKOUT_FORM_BOOK_BUTTON_CLICKED'),
  logCheckoutPreCheckState: [
    [
      '46951',
      'room',
      'rate',
      { type: 'logged_in' },
      true,
      'cycle',
      'PRICE_CHANGED',
      'redirect',
      ...origin,
      212.99,
      'GBP',
    ],
    {
      actionType: 'PRE_CHECK_STATE',
      checkoutFormPreCheckState: {
        hotelId: 46951,
        roomId: 'room',
        rateId: 'rate',
        cugType: 'LOGGED_IN',
        isPriceConsistencyCheck: true,
        searchCycleId: 'cycle',
        preCheckState: 'PRICE_CHANGED',
        redirectId: 'redirect',
        price: { currency: 'GBP', amount: '212', unit: 'WHOLE' },
      },
    },
  ],
  logCheckPriceFailure: [
    [...origin, '46951', PriceCheckFailureType.PRICE_UP, PriceCheckLevel.RATE, '212.99', 'GBP', 'redirect'],
    {
      actionType: 'CHECK_PRICE_FAIL',
      priceCheckInfo: {
        priceCheckFailureType: 'PRICE_UP',
        hotelId: 46951,
        level: 'RATE',
        price: { currency: 'GBP', amount: '212', unit: 'WHOLE' },
        redirectId: 'redirect',
      },
    },
  ],
  logCheckPriceError: [
    [...origin, 'timeout'],
    { actionType: 'CHECK_PRICE_ERR', error: { message: 'timeout' } },
  ],
  logCheckoutPolicyChanged: [
    [...origin, 'Good', '46951'],
    {
      actionType: 'BOOKING_PROCESS_STATE',
      bookingProcessStateInfo: {
        bookingProcessState: 0,
        messageState: 'POLICY_HAS_CHANGED',
        hotelId: 46951,
        policyChangedType: 'GOOD',
      },
    },
  ],
  logHotelsCheckoutErrorRetryEvents: [
    [...origin, 503],
    { actionType: 'HOTELS_CHECKOUT_ERROR_RETRY', hotelsCheckoutErrorRetry: { response: { status: 503 } } },
  ],
  logCreditCardBookingClick: just('CREDIT_CARD_BOOKING_CLICK'),
  logBookingPerformed: [
    [
      'booking',
      '3DSECURE',
      'd_ct',
      '46951',
      'search',
      'room-rate',
      149.5,
      ...origin,
      'GBP',
      'redirect',
      12,
      'mobile',
    ],
    {
      actionType: 'BOOKING_PERFORMED',
      bookingPerformedInfo: {
        bookingId: 'booking',
        bookingStatus: 'BOOKING_THREE_DS',
        hotelId: 46951,
        partnerId: 'd_ct',
        price: { currency: 'GBP', amount: '150', unit: 'WHOLE' },
        roomRateId: 'room-rate',
        searchId: 'search',
        cugDealPercentage: 12,
        cugType: 'MOBILE',
        redirectId: 'redirect',
      },
    },
  ],
  logUnifiedPaymentIntegrationStatus: [
    ['update', 'booking', 'd_sg', 'SUCCESSFUL', ...origin],
    {
      actionType: 'UNIFIED_PAYMENT_INTEGRATION',
      unifiedPaymentIntegrationStatus: {
        currentStep: 'UPDATE',
        status: 'SUCCESSFUL',
        partnerId: 'D_SG',
        bookingId: 'booking',
      },
    },
  ],
  logAddCreditCard: card('ADD_CREDIT_CARD'),
  logUpdateCreditCard: card('UPDATE_CREDIT_CARD'),
  logRetrieveCreditCard: card('RETRIEVE_CREDIT_CARD'),
  logThreeDSBookingRedirect: [
    [...origin, ThreeDSBookingRedirectStatusEnum.START, 'd_ct'],
    {
      actionType: 'THREEDS_BOOKING_REDIRECT',
      threedsBookingRedirect: {
        status: 'THREEDS_BOOKING_REDIRECT_START',
        impressionId: 'visit',
        dBookPartnerId: 'd_ct',
        bookingId: '',
        challengeType: '',
      },
    },
  ],
  logSCThreeDSBookingRedirect: [
    [...origin, ThreeDSBookingRedirectStatusEnum.FAILED, 'd_ct', 'booking', 'FR', 'SC_3DS_Flow_Start'],
    {
      actionType: 'THREEDS_V2_BOOKING_REDIRECT',
      scThreeds2BookingRedirect: {
        status: 'THREEDS_BOOKING_REDIRECT_FAILED',
        impressionId: 'visit',
        dBookPartnerId: 'd_ct',
        bookingId: 'booking',
        countryCode: 'FR',
        failedStep: 'SC_3DS_FLOW_START',
      },
    },
  ],
};

/**
 * For a generic Name the compiler cannot tie the chosen function to its own parameters, so the
 * cast restates the signature. The pairing of name and arguments has already been checked by the
 * type of rows.
 */
const call = <Name extends Logger>(name: Name, args: Parameters<Events[Name]>) =>
  (HotelsActionEvents[name] as (...args: Parameters<Events[Name]>) => unknown)(...args);

// Object.entries forgets which row belongs to which key, hence the cast to the union of all
// loggers. The logger's name becomes the title of its test.
test.each(Object.entries(rows) as [Logger, Row<Logger>][])('%s', (name, [args, fields]) => {
  const received = listenForMiniEvents();
  call(name, args);
  // The whole list is compared, so a logger that sends nothing, or sends twice, fails as well. The
  // event name is the schema and the event joined by a dot. The row's fields are spread last and
  // would win over the common ones.
  expect(received()).toEqual([['hotels_frontend.HotelsAction', { ...sentAlways, ...fields }]]);
});

/**
 * Called without their object in the cases below, so these loggers must not depend on being called
 * as its members.
 */
const { logDayviewHotelCardClicked, logSearchResultLoaded, logCheckoutPreCheckState } = HotelsActionEvents;

// Two outcomes are kept apart here. A missing deal type is reported as UNSET_CUG_TYPE, but 'vip',
// which the schema lacks, leaves cugType out. Missing stars are left out for a clicked card, yet
// count as 0 for a loaded hotel. A null price, a missing one, or a 0 in the pre-check gives no
// price field, while a discount of 0 is still sent as 0. A deal object without a type still makes
// hasCugDeal true.
test.each<[given: string, send: () => unknown, information: object]>([
  [
    'a card without a deal, price and partner',
    () => logDayviewHotelCardClicked('', '', false, 0, null, '1', null, null, undefined, true),
    {
      dayViewHotelCardClicked: {
        hasCugDeal: false,
        cugDealPercentage: 0,
        cugType: 'UNSET_CUG_TYPE',
        hotelId: 1,
        isEndEntry: true,
      },
    },
  ],
  [
    'a search without a place',
    () => HotelsActionEvents.logSearchStarted('', '', '', 'cycle'),
    { searchStarted: { entityId: 0, searchStartFinishCycleId: 'cycle' } },
  ],
  [
    'a loaded hotel with a deal of no known name and no price',
    () => logSearchResultLoaded('GBP', { hotelId: '1', name: '', cug: { discount: '5%' } }, 'cycle', '', ''),
    {
      searchResultLoaded: {
        searchStartFinishCycleId: 'cycle',
        hotelId: 1,
        hotelStars: 0,
        hasCugDeal: true,
        cugType: 'UNSET_CUG_TYPE',
      },
    },
  ],
  [
    'a pre-check that has no state yet, for a deal that the schema lacks',
    () => logCheckoutPreCheckState('1', 'r', 't', { type: 'vip' }, false, '', '', '', '', '', 0, 'GBP'),
    {
      checkoutFormPreCheckState: {
        hotelId: 1,
        roomId: 'r',
        rateId: 't',
        isPriceConsistencyCheck: false,
        searchCycleId: '',
        preCheckState: 'UNSET_MESSAGE_STATE',
        redirectId: '',
      },
    },
  ],
  [
    'a card check that did not fail',
    () => HotelsActionEvents.logSCThreeDSBookingRedirect('', '', ThreeDSBookingRedirectStatusEnum.SUCCESS),
    {
      scThreeds2BookingRedirect: {
        status: 'THREEDS_BOOKING_REDIRECT_SUCCESS',
        impressionId: '',
        dBookPartnerId: '',
        bookingId: '',
        countryCode: '',
      },
    },
  ],
])('fields that are left out or sent empty: %s', (_, send, information) => {
  // The table holds functions, not results, so that nothing is sent while the table is being
  // built. Each case sends only after its own listener is in place.
  const received = listenForMiniEvents();
  send();
  // The event name is skipped, as the first table covers it. If nothing was received, the
  // destructuring throws and the test fails.
  const [, fields] = received()[0]!;
  // Order matters: the empty origin comes after sentAlways to replace 'app' and 'visit', because
  // all cases here pass empty strings for both. The action type may be any text, since the first
  // table checks its exact value. toEqual treats a field holding undefined like an absent one, so
  // the table simply omits such fields.
  expect(fields).toEqual({
    actionType: expect.any(String),
    ...sentAlways,
    trafficSource: '',
    impressionId: '',
    ...information,
  });
});

test('a system that the schema does not know goes out without a device', () => {
  // The cast is needed because the type of os_name has no 'Harmony'. The name has to be replaced
  // before the logger runs, as logHotelsAction asks for the platform during the send.
  jest.replaceProperty(DeviceFacts, 'os_name', 'Harmony' as 'Android');
  const received = listenForMiniEvents();
  HotelsActionEvents.logHotelShareClicked('app', 'visit');
  // Stricter than toEqual: a device key that is present but undefined would fail too. If no event
  // arrived, the matcher gets undefined and throws even under not, so the test cannot pass by
  // sending nothing.
  expect(received()[0]?.[1]).not.toHaveProperty('device');
});
