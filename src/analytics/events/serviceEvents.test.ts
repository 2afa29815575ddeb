/*
 * Checks which name and which fields go out when the app's event functions are called. Most groups
 * are tables of rows, each with an event name, a function that sends and the exact fields
 * expected, which one helper turns into tests. In every test the recorder is started first, then
 * the event is sent, then the record is read in the same tick, so an event that went out only
 * after an awaited step would be missed. The last group calls the button functions by name and
 * compares in the same way. Comparisons use toEqual, which treats a field holding undefined as
 * absent.
 */
import { listenForMiniEvents } from '@/analytics/testing';
import { AppStatsErrorEvents } from './AppStatsErrorEvents';
import { AutoSuggestEvents } from './AutoSuggestEvents';
import { appsHotelEvents } from './appsHotelEvents';
import { BookingSetEvents } from './BookingSetEvents';
import { BookingSummaryBookActionEvents } from './BookingSummaryBookActionEvents';
import { BraintreeTokenizationErrorEvents } from './BraintreeTokenizationErrorEvents';
import { DayviewCrosslinkNavigationEvents } from './DayviewCrosslinkNavigationEvents';
import { HotelCardActionEvents } from './HotelCardActionEvents';
import { HotelIdsDuplicationErrorEvents } from './HotelIdsDuplicationErrorEvents';
import { HotelPricesActionEvents } from './HotelPricesActionEvents';
import { HotelsBookEvents } from './HotelsBookEvents';
import { HotelsContentLoadedEvents } from './HotelsContentLoadedEvents';
import { HTTPRequestEvents } from './HTTPRequestEvents';
import { HTTPResponseEvents } from './HTTPResponseEvents';
import { logExperimentChokePoint } from './logExperimentChokePoint';
import { PriceDifferenceEvents } from './PriceDifferenceEvents';
import { SaveHotelEvents } from './SaveHotelEvents';
import { SomethingWentWrongEvents } from './SomethingWentWrongEvents';
import { StickynavMainCtaActionEvents } from './StickynavMainCtaActionEvents';

/**
 * The send is wrapped in a function because the rows are built while the tests are still being
 * collected. Calling the event there would send it before any recorder listens.
 */
type Row = [eventName: string, send: () => unknown, fields: object];

/**
 * Registers one test per row, so it has to be called while a describe block is being set up and
 * not inside a test. The title is the event name alone, so rows for the same event share a title
 * and are told apart by their place in the table.
 */
const sendsAll = (rows: Row[]) =>
  test.each(rows)('%s', (name, send, fields) => {
    // Has to come before the send, since the recorder can't be relied on for events sent earlier.
    // Each test starts its own.
    const received = listenForMiniEvents();
    // A promise returned here isn't awaited. That works because an async function runs straight
    // through to its first await, and sendMiniEvent calls logMiniEvent before it waits for
    // anything.
    send();
    // The outer array makes this a check of the number of events too: a second event, or none,
    // fails the row. An extra field with a real value also fails it, so the rows show what is left
    // out as well as what is sent.
    expect(received()).toEqual([[name, fields]]);
  });

/**
 * Used both as input and in the expected fields, so the rows prove that the address is passed on
 * unchanged.
 */
const url = 'https://hotels.example/v1/search';

// Covers how labels become schema names and how gaps are treated. "SimilarHotels" is expected as
// SIMILAR_HOTEL, in the singular, while "threeDSPreAuth" has no entry in EndpointNameEnum, so its
// event goes out without endpointName.
describe('requests, failures and loading', () => {
  // These functions are taken off their objects and called bare, here and in the later groups, so
  // they must not depend on "this".
  const { logHTTPRequestSuccessful, logHTTPRequestError } = HTTPRequestEvents;
  const { logHTTPResponseSuccessful, logHTTPResponseError } = HTTPResponseEvents;

  // Durations are expected as text while the status stays a number: 310 becomes "310" beside
  // status 200. A duration of 0 is a real measurement and is kept as "0", whereas an undefined
  // status or address disappears from the event. The loading time is also wrapped, so 840 becomes
  // { interval: "840" }.
  sendsAll([
    [
      'hotel.HTTPRequest',
      () => logHTTPRequestSuccessful('HotelsBff', 'SimilarHotels', url, 'session'),
      {
        httpStatusType: 'HTTP_REQUEST_SUCCESSFUL',
        serviceName: 'HotelsBff',
        endpointName: 'SIMILAR_HOTEL',
        requestUrl: url,
        trackingId: 'session',
      },
    ],
    [
      'hotel.HTTPRequest',
      () => logHTTPRequestError('HotelsBff', 'threeDSPreAuth', undefined, 'session'),
      { httpStatusType: 'HTTP_REQUEST_ERROR', serviceName: 'HotelsBff', trackingId: 'session' },
    ],
    [
      'hotel.HTTPResponse',
      () => logHTTPResponseSuccessful('HotelsBff', 'nearbyMap', 200, url, 'get', 310, 'session'),
      {
        httpStatusType: 'HTTP_RESPONSE_SUCCESSFUL',
        serviceName: 'HotelsBff',
        endpointName: 'NEARBY_MAP',
        trackingId: 'session',
        response: { url, status: 200, method: 'get', responseTimeMs: '310' },
      },
    ],
    [
      'hotel.HTTPResponse',
      () => logHTTPResponseError('HotelsBff', 'Prices', undefined, url, 'get', 0, 'session'),
      {
        httpStatusType: 'HTTP_RESPONSE_ERROR',
        serviceName: 'HotelsBff',
        endpointName: 'PRICES',
        trackingId: 'session',
        response: { url, method: 'get', responseTimeMs: '0' },
      },
    ],
    [
      'hotel.SomethingWentWrong',
      () =>
        SomethingWentWrongEvents.logSomethingWentWrong('Checkout', 'in Form', 'clientError', {
          type: 'TypeError',
          message: 'no price',
          traceback: 'in Form',
        }),
      {
        position: 'Checkout',
        errorMessage: 'in Form',
        errorSourceType: 'CLIENT_ERROR',
        exceptionInfo: { type: 'TypeError', message: 'no price', traceback: 'in Form' },
      },
    ],
    [
      'hotel.SomethingWentWrong',
      () => SomethingWentWrongEvents.logSomethingWentWrong('Hotels_DayView', 'timeout', 'servicesError'),
      { position: 'Hotels_DayView', errorMessage: 'timeout', errorSourceType: 'SERVICES_ERROR' },
    ],
    [
      'app_stats.Error',
      () =>
        AppStatsErrorEvents.logAppStatsError(
          'HotelsVerticalError',
          'in Form',
          undefined,
          'CheckoutForm',
          undefined,
          undefined,
          '{}',
        ),
      {
        errorType: 'HotelsVerticalError',
        combinedType: 'in Form',
        component: 'CheckoutForm',
        description: '{}',
      },
    ],
    [
      'hotel.BraintreeTokenizationError',
      () => BraintreeTokenizationErrorEvents.logBraintreeTokenizationError('declined'),
      { errorMessage: 'declined' },
    ],
    [
      'hotel.HotelsContentLoaded',
      () => HotelsContentLoadedEvents.logHotelsContentLoaded('DayView', 'firstContent', 840, 'visit'),
      {
        screen: 'DayView',
        content: 'FIRST_CONTENT',
        loadingTimeInMs: { interval: '840' },
        impressionId: 'visit',
      },
    ],
    [
      'hotel.HotelIdsDuplicationError',
      () => HotelIdsDuplicationErrorEvents.logHotelIdsDuplicationError('search'),
      { searchId: 'search' },
    ],
    [
      'experiment_choke_point.ExperimentChokePoint',
      () => logExperimentChokePoint('dbook_price_selected'),
      { name: 'dbook_price_selected' },
    ],
  ]);
});

describe('cards, prices and bookings', () => {
  // What both card rows have in common. The rows differ in their offers: "dbookAndMeta" unfolds
  // into DBOOK and META, while the unknown "auction" is reported as a list holding
  // UNSET_PROPOSITION and not left out. An undefined cheapest offer does drop its field.
  const tapped = { actionType: 'HOTEL_CARD_TAPPED', position: 'Hotels_DayView' };
  const { logHotelCardAction } = HotelCardActionEvents;
  // Tried once with a full record and once with an almost empty one. The full one turns the hotel
  // id "46951" into a number and "mobile" into 1, though the card event sends "mobile" as it is.
  // In the sparse one a missing click area becomes UNSET_CLICK_AREA, while the unknown deal "vip"
  // and a price difference of 0 vanish. The empty impression id and traffic source stay as empty
  // texts.
  const { logPriceSelected } = HotelPricesActionEvents;

  // Several of these calls take long lists of positional arguments, many of them texts, so a
  // swapped pair would often still compile; the distinct values in the rows are what reveals it.
  // Null isn't treated alike everywhere: a null redirect id drops its field, but a null priceInGbp
  // in the HotelsBook row still leaves an empty object. In that same row the adults given as "2"
  // become the number 2, and the dates in milliseconds become text.
  sendsAll([
    [
      'hotel.HotelCardAction',
      () => logHotelCardAction('Hotels_DayView', 'meta', 'dbookAndMeta', 'mobile'),
      { ...tapped, cheapestOffer: 'META', offerTypes: ['DBOOK', 'META'], cugType: 'mobile' },
    ],
    [
      'hotel.HotelCardAction',
      () => logHotelCardAction('Hotels_DayView', undefined, 'auction'),
      { ...tapped, offerTypes: ['UNSET_PROPOSITION'] },
    ],
    [
      'hotel.StickynavMainCallToAction',
      () =>
        StickynavMainCtaActionEvents.logStickynavMainCtaAction('Hotels_Details', false, null, true, 'd_ct'),
      {
        actionType: 'STICKYNAV_MAIN_CALL_TO_ACTION_TAPPED',
        position: 'Hotels_Details',
        isHotelDbook: false,
        isExperimentVariant: true,
        partnerId: 'd_ct',
      },
    ],
    [
      'hotel.BookingSummaryBookAction',
      () => BookingSummaryBookActionEvents.logBookingSummaryBookAction('Hotels_Checkout', 'visit'),
      { actionType: 'BOOKING_SUMMARY_BOOK_TAPPED', position: 'Hotels_Checkout', impressionId: 'visit' },
    ],
    [
      'hotel.PriceDifference',
      () =>
        PriceDifferenceEvents.logUserDiscrepancy(
          'USER_DISCREPANCY_CHEAPER_DETAILS',
          'M;GoAndroid',
          'a',
          'b',
          'UK',
          'meta',
        ),
      {
        priceDifferenceType: 'USER_DISCREPANCY_CHEAPER_DETAILS',
        device: 'M;GoAndroid',
        dayViewCheapestOfferPartnerId: 'a',
        hotelDetailsPartnerId: 'b',
        cultureSettings: { country: 'UK' },
        funnelType: 'META',
      },
    ],
    [
      'hotel.PriceDifference',
      () =>
        PriceDifferenceEvents.logPartnerDiscrepancy('PARTNER_DISCREPANCY_EQUALS', 'M;GoAndroid', 'a', 'UK'),
      {
        priceDifferenceType: 'PARTNER_DISCREPANCY_EQUALS',
        device: 'M;GoAndroid',
        dayViewCheapestOfferPartnerId: 'a',
        cultureSettings: { country: 'UK' },
      },
    ],
    [
      'hotel_prices.HotelPricesAction',
      () =>
        logPriceSelected(
          'app',
          'visit',
          {
            pageName: 'hotels_details',
            hotelId: '46951',
            partnerId: 'd_ct',
            clickArea: 'main_cta_card',
            price: '212.99',
            priceVsCheapest: 12.7,
            isDbook: true,
            cugType: 'mobile',
            cugPercentage: 10,
          },
          'GBP',
        ),
      {
        impressionId: 'visit',
        device: 'ANDROID',
        trafficSource: 'app',
        priceSelectedInfo: {
          pageName: 'hotels_details',
          hotelId: 46951,
          partnerId: 'd_ct',
          clickArea: 'MAIN_CTA_CARD',
          price: { currency: 'GBP', amount: '212', unit: 'WHOLE' },
          priceVsCheapest: { currency: 'GBP', amount: '12', unit: 'WHOLE' },
          isDbook: true,
          cugType: 1,
          cugPercentage: 10,
        },
      },
    ],
    [
      'hotel_prices.HotelPricesAction',
      () => logPriceSelected('', '', { priceVsCheapest: 0, cugType: 'vip' }, 'GBP'),
      {
        impressionId: '',
        device: 'ANDROID',
        trafficSource: '',
        priceSelectedInfo: { clickArea: 'UNSET_CLICK_AREA' },
      },
    ],
    [
      'hotel.BookingUpdate',
      () =>
        BookingSetEvents.logBookingUpdatedSet(
          'done',
          'CONFIRMED',
          'd_ct',
          '46951',
          'redirect',
          'GBP',
          'en-GB',
          'UK',
        ),
      {
        description: 'done',
        status: 'CONFIRMED',
        partnerId: 'd_ct',
        hotelId: '46951',
        redirectId: 'redirect',
        cultureSettings: { country: 'UK', currency: 'GBP', locale: 'en-GB' },
      },
    ],
    [
      'hotel.BookingError',
      () =>
        BookingSetEvents.logBookingErrorSet(
          'declined',
          'PRICE CHANGE',
          'PAYMENT_FAILURE',
          'd_ct',
          '46951',
          null,
          'GBP',
          'en-GB',
          'UK',
        ),
      {
        description: 'declined',
        error: 'PAYMENT_FAILURE',
        partnerId: 'd_ct',
        hotelId: '46951',
        cultureSettings: { country: 'UK', currency: 'GBP', locale: 'en-GB' },
      },
    ],
    [
      'hotel.HotelsBook',
      () =>
        HotelsBookEvents.logHotelsBook(
          123.9,
          true,
          'd_ct',
          'Cotravel',
          null,
          '80.5',
          null,
          '2',
          1_700_000_000_000,
          1_700_086_400_000,
          'GBP',
          'en-GB',
          'uk',
          1,
          'Harbour Inn',
          '46951',
          'visit',
        ),
      {
        discountedPrice: { currency: 'GBP', amount: '123' },
        isDbookAvailable: true,
        partnerId: 'd_ct',
        partnerName: 'Cotravel',
        priceInGbp: {},
        pricePerRoom: { amount: '80' },
        numberOfAdults: 2,
        checkinDateTimestamp: { unixTimeMillis: '1700000000000' },
        checkoutDateTimestamp: { unixTimeMillis: '1700086400000' },
        numberOfRooms: 1,
        destination: { locationAttribute: { locationId: '46951', locationName: 'Harbour Inn' } },
        cultureSettings: { country: 'uk', locale: 'en-GB' },
        impressionId: 'visit',
      },
    ],
  ]);
});

// Covers events that share a block of culture settings, then the saving of hotels and the link to
// flights. Query texts show the difference between empty and missing: an empty query is sent as an
// empty text, a null one is left out.
describe('the search for a place, saved hotels and the way to the flights', () => {
  // The order is currency, locale, country, page, matching the last parameters of the four search
  // functions. "as const" makes this a tuple of known length; TypeScript refuses to spread a plain
  // array into fixed parameters.
  const culture = ['GBP', 'en-GB', 'UK', 'Hotels_DayView'] as const;
  // What the culture values must turn into, in every search event. The programme and the platform
  // aren't among the arguments in the rows, so the event functions have to add them on their own.
  const telemetry = {
    cultureSettings: { country: 'UK', currency: 'GBP', locale: 'en-GB' },
    programme: 'HOTELS',
    platform: 'ANDROID',
    pageType: 'Hotels_DayView',
  };
  // Each takes its own values first and the shared culture values last, which is why the rows can
  // end their calls with the same spread.
  const {
    logAutoSuggestControlsActivated,
    logAutoSuggestResultsUpdated,
    logAutoSuggestResultSelected,
    logAutoSuggestControlsDismissed,
  } = AutoSuggestEvents;

  // Has no rawPrice on purpose: the two rows for the details page add one, and the two for the
  // search results send the record as it stands.
  const itinerary = {
    rooms: 1,
    guests: 2,
    checkin: '2024-03-01',
    checkout: '2024-03-04',
    hotelId: '46951',
    partnerName: 'Cotravel',
    hotelName: 'Harbour Inn',
  };
  // The expected form of the itinerary, with the price as a parameter because only that differs
  // between rows. Date.UTC counts months from 0, so 2 is March: "2024-03-01" must arrive as the
  // text "1709251200000", midnight UTC whatever the time zone of the machine. The hotel's id moves
  // to partnerHotelId.
  const saved = (price: string) => ({
    type: 'HOTEL',
    hotelProperties: {
      hotelItinerary: {
        rooms: 1,
        guests: 2,
        checkinTimestamp: { unixTimeMillis: String(Date.UTC(2024, 2, 1)), dateTimeKind: 'DAY' },
        checkoutTimestamp: { unixTimeMillis: String(Date.UTC(2024, 2, 4)), dateTimeKind: 'DAY' },
        partnerHotelId: '46951',
        partnerName: 'Cotravel',
        hotelName: 'Harbour Inn',
      },
      price: { currency: 'GBP', amount: price, unit: 'WHOLE' },
    },
  });
  // The 4 is the second argument of the search calls in the rows below and must come back as the
  // position in the results.
  const fromResults = { viewType: 'SEARCH_RESULTS', position: 'INLINE', searchResultsPosition: 4 };
  // The details functions are given no position, and 0 is expected in its place.
  const fromDetails = { viewType: 'SEARCH_DETAILS', position: 'HEADER', searchResultsPosition: 0 };

  // Two rules are pinned by near misses. Result types are matched by exact case, so "autoSuggest"
  // gives AUTO_SUGGEST while "AutoSuggest" loses the field. Saved prices go to the nearest whole
  // number, 149.5 to "150" and 149.4 to "149", and a missing price is sent as "0" instead of being
  // left out.
  sendsAll([
    [
      'autosuggest.TelemetryEvent',
      () => logAutoSuggestControlsActivated('Rom', false, ...culture),
      {
        ...telemetry,
        eventType: 'CONTROLS_ACTIVATED',
        controlsActivated: { prefilledQuery: 'Rom', isRecentIncluded: false },
      },
    ],
    [
      'autosuggest.TelemetryEvent',
      () => logAutoSuggestResultsUpdated(2, 'Rom', '7,8', ...culture),
      {
        ...telemetry,
        eventType: 'RESULTS_UPDATED',
        resultsUpdated: { query: 'Rom', numResults: 2, suggestedEntityIds: '7,8' },
      },
    ],
    [
      'autosuggest.TelemetryEvent',
      () => logAutoSuggestResultSelected(1, 'Rom', '7', 'Rome', 'autoSuggest', ...culture),
      {
        ...telemetry,
        eventType: 'RESULTS_SELECTED',
        resultSelected: {
          query: 'Rom',
          selectedValue: 'Rome',
          selectedEntityId: '7',
          position: 1,
          selectedResultType: 'AUTO_SUGGEST',
        },
      },
    ],
    [
      'autosuggest.TelemetryEvent',
      () => logAutoSuggestResultSelected(null, null, '7', 'Rome', 'AutoSuggest', ...culture),
      {
        ...telemetry,
        eventType: 'RESULTS_SELECTED',
        resultSelected: { selectedValue: 'Rome', selectedEntityId: '7' },
      },
    ],
    [
      'autosuggest.TelemetryEvent',
      () => logAutoSuggestControlsDismissed('', ...culture),
      { ...telemetry, eventType: 'CONTROLS_DISMISSED', controlsDismissed: { query: '' } },
    ],
    [
      'trips.TripsAction',
      () => SaveHotelEvents.logHotelDetailsSave({ ...itinerary, rawPrice: 149.5 }),
      { saveTapped: { tappedIntention: 'SAVE', ...fromDetails, ...saved('150') } },
    ],
    [
      'trips.TripsAction',
      () => SaveHotelEvents.logHotelDetailsRemove({ ...itinerary, rawPrice: 149.4 }),
      { saveTapped: { tappedIntention: 'REMOVE', ...fromDetails, ...saved('149') } },
    ],
    [
      'trips.TripsAction',
      () => SaveHotelEvents.logHotelsSearchSave(itinerary, 4),
      { saveTapped: { tappedIntention: 'SAVE', ...fromResults, ...saved('0') } },
    ],
    [
      'trips.TripsAction',
      () => SaveHotelEvents.logHotelsSearchRemove(itinerary, 4),
      { saveTapped: { tappedIntention: 'REMOVE', ...fromResults, ...saved('0') } },
    ],
    [
      'dayview_crosslink.UserCrosslinkNavigation',
      () => DayviewCrosslinkNavigationEvents.logHotelsToFlightsNavigation(),
      { fromPage: 'HOTELS_DAYVIEW', toPage: 'FLIGHTS_DAYVIEW' },
    ],
  ]);
});

// The functions here share one event name, so the action type is what tells their events apart.
describe('buttons outside the booking funnel', () => {
  // Expected back unchanged, including the empty traffic source, which must not be dropped as if
  // it were missing.
  const origin = { trafficSource: '', impressionId: 'visit', pageName: 'HotelMapPlus' };
  // The change of price type needs more input than the shared origin, so it is split off and
  // tested below. The rest can then all be called with the same argument.
  const { logPriceTypeChanged, ...buttons } = appsHotelEvents;

  // Keyed by the functions themselves, so the type check fails when a button function is added to
  // appsHotelEvents without its action type here. The values are written out because they can't be
  // derived from the names: logRefreshSearchButtonClick sends REFRESH_SEARCH, without the ending
  // that most others keep.
  const actionTypes: Record<keyof typeof buttons, string> = {
    logMapManualSearchButtonAppear: 'MAP_MANUAL_SEARCH_BUTTON_APPEAR',
    logMapManualSearchButtonClick: 'MAP_MANUAL_SEARCH_BUTTON_CLICK',
    logRefreshSearchButtonClick: 'REFRESH_SEARCH',
    logBackToResultsButtonClick: 'BACK_TO_RESULTS',
    logManageBookingButtonClick: 'MANAGE_BOOKING_BUTTON_CLICK',
    logBookingDetailCheckRefundButtonClick: 'BOOKING_DETAIL_CHECK_REFUND_BUTTON_CLICK',
    logBookingDetailViewHotelButtonClick: 'BOOKING_DETAIL_VIEW_HOTEL_BUTTON_CLICK',
    logBookingDetailTaxiHelpButtonClick: 'BOOKING_DETAIL_TAXI_HELP_BUTTON_CLICK',
    logBookingDetailCancelBookingButtonClick: 'BOOKING_DETAIL_CANCEL_BOOKING_BUTTON_CLICK',
    logBookingDetailSendConfirmationEmailButtonClick: 'BOOKING_DETAIL_SEND_CONFIRMATION_EMAIL_BUTTON_CLICK',
    logBookingDetailSendBookingVoucherButtonClick: 'BOOKING_DETAIL_SEND_BOOKING_VOUCHER_BUTTON_CLICK',
    logBookingDetailSendEReceiptButtonClick: 'BOOKING_DETAIL_SEND_E_RECEIPT_BUTTON_CLICK',
  };

  // Object.entries types its keys as plain strings; the cast restores the function names so that
  // they can index the buttons. Each pair becomes one test, titled by the function's name.
  test.each(Object.entries(actionTypes) as [keyof typeof buttons, string][])('%s', (name, actionType) => {
    const received = listenForMiniEvents();
    buttons[name](origin);
    expect(received()).toEqual([['apps_hotel.AppsHotelEvent', { actionType, ...origin }]]);
  });

  // A known source type is translated, "total" to TOTAL. An unknown one, "weekly", costs only its
  // own field: the event still goes out with the target type and the nights.
  test.each([
    ['total', { sourceType: 'TOTAL', targetType: 'PER_NIGHT', searchNights: 3 }],
    ['weekly', { targetType: 'PER_NIGHT', searchNights: 3 }],
  ])('a change from %s to per-night prices', (sourceType, priceTypeChangeInfo) => {
    const received = listenForMiniEvents();
    // The target word is "per", not "per_night", and is expected as PER_NIGHT in both rows.
    logPriceTypeChanged({ ...origin, sourceType, targetType: 'per', searchNights: 3 });
    // The three values of the change are nested in priceTypeChangeInfo, while the origin stays at
    // the top level of the event.
    const fields = { actionType: 'PRICE_TYPE_CHANGED', ...origin, priceTypeChangeInfo };
    expect(received()).toEqual([['apps_hotel.AppsHotelEvent', fields]]);
  });
});
