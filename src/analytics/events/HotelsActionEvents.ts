/*
 * Turns actions and results on the hotel screens into 'HotelsAction' events. The loggers all end
 * in logHotelsAction, which adds the common fields and hands the event to sendMiniEvent. Actions
 * that need little detail come from three factories, log, logDbookOrMeta and logCreditCard; the
 * others build one nested object from loosely typed arguments, turning ids into integers, names
 * into enum members and prices into money. The position of trafficSource and impressionId differs
 * between loggers, and since both are Text like many of their neighbours, the compiler does not
 * notice swapped arguments.
 */
import { harmless } from '@/analytics/harmless';
import {
  ActionType,
  BookingProcessState,
  CreditCardActionStatusType,
  HotelImagePlacementType,
  PartnerId,
  PolicyChangedType,
  type PriceCheckFailureType,
  type PriceCheckLevel,
  type ThreeDSBookingRedirectStatus,
  UnifiedPaymentStepType,
} from '@/analytics/schema/generated/enumerations/hotels_frontend';
import type { MiniEvent } from '@/analytics/schema/miniEvent';
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { SearchResultHotel } from '@/store/model/search';
import { sendMiniEvent } from './sendMiniEvent';
import {
  cugTypeOf,
  currentPlatform,
  cutPrice,
  type Flag,
  lookUp,
  type Numeric,
  nearestPrice,
  type Text,
  toDay,
  toInteger,
  toNearest,
  wholeMoney,
} from './values';
import {
  BookingStatusEnum,
  EntityTypeEnum,
  FilterTypeEnum,
  MessageStateEnum,
  SortingColumnsEnum,
  ThreeDS2FailedStepEnum,
} from './valueTables';

/** At most one of these goes with an event. */
type AdditionalInformation = Omit<
  MiniEvent<'hotels_frontend', 'HotelsAction'>,
  'actionType' | 'device' | 'isBot' | 'trafficSource' | 'impressionId' | 'utmSource'
>;

/**
 * information is spread first, so the common fields win even if an object carries one of the keys
 * that its type leaves out. Without information the spread adds nothing. The platform is asked for
 * on each send, not once at load.
 */
const logHotelsAction = (
  actionType: ActionType,
  trafficSource: Text,
  impressionId: Text,
  information?: AdditionalInformation,
) =>
  sendMiniEvent('hotels_frontend', 'HotelsAction', {
    ...information,
    actionType,
    isBot: false,
    trafficSource,
    impressionId,
    device: currentPlatform(),
  });

/** An action that says all by its type. */
const log = (actionType: ActionType) => (trafficSource: Text, impressionId: Text) =>
  logHotelsAction(actionType, trafficSource, impressionId);

/**
 * The first call fixes the action type while the exported object is built; the function it returns
 * is the logger. isLowest is not sent here, unlike in logPriceSelected.
 */
const logDbookOrMeta = (actionType: ActionType) => (trafficSource: Text, impressionId: Text, isDbook: Flag) =>
  logHotelsAction(actionType, trafficSource, impressionId, { dbookOrMetaClicked: { isDbook } });

/**
 * Both names are used directly as keys of CreditCardActionStatusType, here and in
 * logUnifiedPaymentIntegrationStatus, so they must stay members of that enum.
 */
type CardStatus = 'SUCCESSFUL' | 'ERROR';

/**
 * Works in two steps like logDbookOrMeta. The status needs no lookUp or fallback, because its type
 * admits just two names that the enum has.
 */
const logCreditCard =
  (actionType: ActionType) => (trafficSource: Text, impressionId: Text, status: CardStatus) =>
    logHotelsAction(actionType, trafficSource, impressionId, {
      creditCardActionStatusInfo: { status: CreditCardActionStatusType[status] },
    });

/**
 * One object in place of a long list of positional arguments. Everything is optional: a field left
 * out goes into the event as undefined, except for the three cug lists, which become empty text.
 */
interface FinishedSearch {
  entityId?: Numeric;
  /** "YYYY-MM-DD" */
  checkIn?: Text;
  checkOut?: Text;
  hasCugDeal?: Flag;
  hasCoupon?: Flag;
  couponType?: Numeric;
  discountPercentage?: Numeric;
  discountIncentive?: Numeric;
  /**
   * The three coupon lists are sent as arrays, so their members must already be numbers.
   */
  couponHotels?: readonly number[];
  couponRanks?: readonly number[];
  couponAmounts?: readonly number[];
  campaignId?: Text;
  requestId?: Text;
  searchId?: Text;
  trafficSource?: Text;
  impressionId?: Text;
  searchStartFinishCycleId?: Text;
  /**
   * Unlike the coupon lists, these three are joined into text with commas and may therefore hold
   * ids given as text.
   */
  cugHotels?: readonly Numeric[];
  cugRanks?: readonly Numeric[];
  cugAmounts?: readonly Numeric[];
}

/**
 * Also called by logFirstSearchResultLoaded, once per hotel. The display price merely decides
 * whether a price is sent; the amount comes from rawPrice, so '£150' with 149.5 gives 150 in the
 * given currency. The presence of hotel.cug alone makes hasCugDeal true, even if it names no type,
 * in which case cugType is reported as unset. Missing stars count as 0.
 */
const logSearchResultLoaded = (
  currency: Text,
  hotel: SearchResultHotel,
  searchStartFinishCycleId: Text,
  trafficSource: Text,
  impressionId: Text,
) =>
  logHotelsAction(ActionType.SEARCH_RESULT_LOADED, trafficSource, impressionId, {
    searchResultLoaded: {
      searchStartFinishCycleId,
      hotelId: toInteger(hotel.hotelId),
      hotelStars: hotel.stars ?? 0,
      price: hotel.price ? wholeMoney(toNearest(hotel.rawPrice), currency) : undefined,
      partnerId: hotel.cheapestOfferPartnerId,
      hasCugDeal: Boolean(hotel.cug),
      cugDealPercentage: hotel.cug?.rawDiscountPercentage,
      cugType: cugTypeOf(hotel.cug?.rawType),
    },
  });

/** What travellers do, and what screens reach, along the booking funnel. */
export const HotelsActionEvents = harmless({
  // The page name is free text and is not checked against a table.
  logPageLoad: (trafficSource: Text, impressionId: Text, pageName: Text) =>
    logHotelsAction(ActionType.PAGE_LOAD, trafficSource, impressionId, { pageLoad: { pageName } }),

  // Search and results

  /** A search without a place counts as place 0. */
  logSearchStarted: (
    entityId: Numeric,
    trafficSource: Text,
    impressionId: Text,
    searchStartFinishCycleId: Text,
  ) =>
    logHotelsAction(ActionType.SEARCH_STARTED, trafficSource, impressionId, {
      searchStarted: { entityId: toInteger(entityId) ?? 0, searchStartFinishCycleId },
    }),

  // A missing entityId stays out, whereas logSearchStarted turns it into 0. Dates become midnight
  // UTC of their day: "2024-03-01" gives the milliseconds of 1 March 2024. Joining [11, 22, 33]
  // gives '11,22,33'; a missing or empty list gives ''. A null member leaves an empty place, as in
  // '1,,3', so hotels, ranks and amounts can still be matched by position.
  logSearchFinished: (search: FinishedSearch) =>
    logHotelsAction(ActionType.SEARCH_FINISHED, search.trafficSource, search.impressionId, {
      searchFinished: {
        entityId: toInteger(search.entityId),
        checkInTimestamp: toDay(search.checkIn),
        checkOutTimestamp: toDay(search.checkOut),
        hasCugDeal: search.hasCugDeal,
        hasCoupon: search.hasCoupon,
        couponType: toInteger(search.couponType),
        discountPercentage: toInteger(search.discountPercentage),
        discountIncentive: toInteger(search.discountIncentive),
        couponHotels: search.couponHotels,
        couponRanks: search.couponRanks,
        couponAmounts: search.couponAmounts,
        campaignId: search.campaignId,
        searchId: search.searchId,
        requestId: search.requestId,
        searchStartFinishCycleId: search.searchStartFinishCycleId,
        cugHotels: search.cugHotels?.join(',') ?? '',
        cugRanks: search.cugRanks?.join(',') ?? '',
        cugAmounts: search.cugAmounts?.join(',') ?? '',
      },
    }),

  logSearchResultLoaded,

  // Sends one event for each hotel in the list, in order, and none for an empty list. Nothing here
  // stops at the first hotel, so the caller's list decides how many events go out.
  logFirstSearchResultLoaded: (
    currency: Text,
    hotels: readonly SearchResultHotel[],
    searchStartFinishCycleId: Text,
    trafficSource: Text,
    impressionId: Text,
  ): void => {
    for (const hotel of hotels)
      logSearchResultLoaded(currency, hotel, searchStartFinishCycleId, trafficSource, impressionId);
  },

  // The entity type is looked up in a table because its text differs from the schema's name:
  // 'FIRSTADMINISTRATIVEDIVISION' becomes FIRST_ADMINISTRATIVE_DIVISION.
  logDayviewSearch: (
    trafficSource: Text,
    impressionId: Text,
    entityId: Numeric,
    entityName: Text,
    isSearchWithChildren: Flag,
    entityType: Text,
  ) =>
    logHotelsAction(ActionType.DAY_VIEW_SEARCH, trafficSource, impressionId, {
      dayViewSearch: {
        entityId: toInteger(entityId),
        entityName,
        isSearchWithChildren,
        entityType: lookUp(EntityTypeEnum, entityType),
      },
    }),

  /** For a suggestion that has points of interest. */
  logAutoSuggestPoisAppearance: (
    trafficSource: Text,
    impressionId: Text,
    { entityId, pois = [] }: Pick<AutoSuggestSuggestion, 'entityId' | 'pois'>,
  ) =>
    logHotelsAction(ActionType.AUTO_SUGGEST_POIS_RENDER, trafficSource, impressionId, {
      autoSuggestPois: {
        cityId: entityId,
        poiIdOne: pois[0]?.entityId,
        poiIdTwo: pois[1]?.entityId ?? '',
        poiIdThree: pois[2]?.entityId ?? '',
        poiIdFour: pois[3]?.entityId ?? '',
        poiIdFive: pois[4]?.entityId ?? '',
      },
    }),

  // A rawPrice of 0 counts as no price, just like null. Otherwise it is rounded, 149.5 to 150, and
  // sent without a currency, since the caller gives none. An empty partnerId is left out, while
  // logDayviewSearchResultSelected sends it as it is. isEndEntry is false unless the caller says
  // otherwise.
  logDayviewHotelCardClicked: (
    trafficSource: Text,
    impressionId: Text,
    hasCugDeal: Flag,
    cugDealPercentage: Numeric,
    cugType: Text,
    hotelId: Numeric,
    rawPrice: number | null | undefined,
    partnerId: Text,
    stars: Numeric,
    isEndEntry = false,
  ) =>
    logHotelsAction(ActionType.DAY_VIEW_HOTEL_CARD_CLICKED, trafficSource, impressionId, {
      dayViewHotelCardClicked: {
        hasCugDeal,
        cugDealPercentage: toInteger(cugDealPercentage),
        cugType: cugTypeOf(cugType),
        hotelId: toInteger(hotelId),
        price: rawPrice ? { amount: toNearest(rawPrice) } : undefined,
        partnerId: partnerId || undefined,
        stars: toInteger(stars),
        isEndEntry,
      },
    }),

  // position is sent unchanged, so whether counting starts at 0 or 1 is up to the caller.
  logDayviewSearchResultSelected: (
    trafficSource: Text,
    impressionId: Text,
    hasCoupon: Flag,
    hotelId: Numeric,
    position: number,
    searchId: Text,
    partnerId: Text,
  ) =>
    logHotelsAction(ActionType.SEARCH_RESULT_SELECTED, trafficSource, impressionId, {
      searchResultSelected: { hasCoupon, hotelId: toInteger(hotelId), position, searchId, partnerId },
    }),

  logDayviewHotelCardImageSwiped: log(ActionType.DAY_VIEW_HOTEL_CARD_SWIPED),
  logDayViewMapEntryClicked: log(ActionType.DAY_VIEW_MAP_ENTRY_CLICK),
  logDayViewFilterEntryClicked: log(ActionType.DAY_VIEW_FILTERS_ENTRY_CLICK),

  // Needs the cycle id that the caller also passes to logSearchStarted and logSearchFinished if
  // the events are to be matched. The filter has no fallback value.
  logDayviewFilterUsed: (
    trafficSource: Text,
    impressionId: Text,
    filterType: Text,
    searchStartFinishCycleId: Text,
  ) =>
    logHotelsAction(ActionType.DAY_VIEW_FILTERS_USED, trafficSource, impressionId, {
      dayViewFiltersUsed: { filterType: lookUp(FilterTypeEnum, filterType), searchStartFinishCycleId },
    }),

  // selectedSortingColumns takes a single looked-up value in spite of its plural name.
  logDayviewSortUsed: (
    trafficSource: Text,
    impressionId: Text,
    entityId: Numeric,
    entityName: Text,
    sort: Text,
  ) =>
    logHotelsAction(ActionType.DAY_VIEW_SORT_USED, trafficSource, impressionId, {
      dayViewSortUsed: {
        entityName,
        entityId: toInteger(entityId),
        selectedSortingColumns: lookUp(SortingColumnsEnum, sort),
      },
    }),

  logDayviewHotelRecommendCardClicked: log(ActionType.DAY_VIEW_HOTEL_RECOMMEND_CARD_CLICKED),
  logDayviewHotelRecommendTagClicked: log(ActionType.DAY_VIEW_HOTEL_RECOMMEND_TAG_CLICKED),
  logDayviewHotelRecommendCloseClicked: log(ActionType.DAY_VIEW_HOTEL_RECOMMEND_CLOSE_CLICKED),

  // The placement must be a key of the enum, so it is indexed directly without lookUp. The
  // duration is wrapped in an object because the schema field holds an interval, not a bare
  // number.
  logImageOptimizationDuration: (
    trafficSource: Text,
    impressionId: Text,
    milliseconds: number,
    placement: keyof typeof HotelImagePlacementType,
  ): void => {
    logHotelsAction(ActionType.HOTELS_IMAGE_LOAD, trafficSource, impressionId, {
      hotelsImageLoad: {
        imageLoadTimeInMilliseconds: { interval: milliseconds },
        placement: HotelImagePlacementType[placement],
      },
    });
  },

  // Map

  logMapHotelCardClicked: (trafficSource: Text, impressionId: Text, partnerId: Text, hotelId: Numeric) =>
    logHotelsAction(ActionType.MAP_HOTEL_CARD_CLICK, trafficSource, impressionId, {
      dayViewHotelCardClicked: { partnerId, hotelId: toInteger(hotelId) },
    }),

  logMapHotelCardSwiped: log(ActionType.MAP_HOTEL_CARD_SWIPE),
  logMapHotelMarkerClicked: log(ActionType.MAP_HOTEL_MARKER_CLICK),

  // Browsed hotels

  logViewedHotelViewEntranceClick: log(ActionType.VIEWED_HOTEL_VIEW_ENTRANCE_CLICK),
  logViewedHotelCardClick: log(ActionType.VIEWED_HOTEL_CARD_CLICK),
  logViewedHotelCardImageSwiped: log(ActionType.VIEWED_HOTEL_CARD_SWIPED),
  logViewedHotelClearModalClick: log(ActionType.VIEWED_HOTEL_CLEAR_MODAL_CLICK),
  logViewedHotelClearClick: log(ActionType.VIEWED_HOTEL_CLEAR_CLICK),
  logViewedHotelClearCancelClick: log(ActionType.VIEWED_HOTEL_CLEAR_CANCEL_CLICK),
  logViewedHotelHideClick: log(ActionType.VIEWED_HOTEL_HIDE_CLICK),
  logViewedHotelShowClick: log(ActionType.VIEWED_HOTEL_SHOW_CLICK),

  // Hotel details and rates

  logPricesLoaded: (
    trafficSource: Text,
    impressionId: Text,
    hasCugDeal: Flag,
    hasCoupon: Flag,
    hasDbook: Flag,
    isDbook: Flag,
    price: Numeric,
    hotelId: Numeric,
    searchId: Text,
    partnerId: Text,
    pageName: Text,
    requestId: Text,
  ) =>
    logHotelsAction(ActionType.PRICES_LOADED, trafficSource, impressionId, {
      pricesLoaded: {
        hasCugDeal,
        hasCoupon,
        hasDbook,
        isDbook,
        price: { amount: toNearest(price) },
        hotelId: toInteger(hotelId),
        searchId,
        partnerId,
        pageName,
        requestId,
      },
    }),

  logSimilarHotelCardClicked: log(ActionType.SIMILAR_HOTEL_CARD_CLICK),
  logDetailPageHotelRecommendCardClicked: log(ActionType.HOTEL_DETAIL_RECOMMEND_CARD_CLICKED),
  logHotelDetailAddressClick: log(ActionType.HOTEL_DETAIL_ADDRESS_CLICK),
  logHotelShareClicked: log(ActionType.VIEW_BUTTON_CLICKED),

  logDetailPageNearbyMapClick: (trafficSource: Text, impressionId: Text, hotelId: Numeric) =>
    logHotelsAction(ActionType.DETAIL_PAGE_NEARBY_MAP_CLICK, trafficSource, impressionId, {
      nearbyMap: { hotelId: toInteger(hotelId) },
    }),

  // Sends isLowest beside isDbook, which the loggers made by logDbookOrMeta cannot do, so it is
  // written out in full.
  logPriceSelected: (trafficSource: Text, impressionId: Text, isDbook: Flag, isLowest: Flag) =>
    logHotelsAction(ActionType.PRICE_SELECTED, trafficSource, impressionId, {
      dbookOrMetaClicked: { isDbook, isLowest },
    }),

  logSpecificRateSelected: logDbookOrMeta(ActionType.SPECIFIC_RATE_BOOK_BUTTON_CLICKED),
  logAvailRateSelected: logDbookOrMeta(ActionType.AVAILABLE_DEALS_CLICKED),
  logMainCTAClicked: logDbookOrMeta(ActionType.MAIN_CTA_BUTTON_CLICKED),
  logPopularRateSelected: logDbookOrMeta(ActionType.MOST_POPULAR_RATE_CARD_CLICKED),

  // An index of 0 is a real position and must reach the event, so neither index may be tested for
  // truth.
  logRoomInfoModalClicked: (
    trafficSource: Text,
    impressionId: Text,
    roomGroupIndex: number,
    rateGroupIndex: number,
  ) =>
    logHotelsAction(ActionType.ROOM_INFO_MODAL_CLICKED, trafficSource, impressionId, {
      roomInfoModalClicked: { roomGroupIndex, rateGroupIndex },
    }),

  logPriceBreakDownModalClicked: log(ActionType.PRICE_BREAK_DOWN_MODAL_CLICKED),

  // Checkout

  logCheckoutNextButtonClicked: log(ActionType.YOUR_DETAILS_NEXT_BUTTON_CLICKED),
  logCheckoutBookButtonClicked: log(ActionType.CHECKOUT_FORM_BOOK_BUTTON_CLICKED),

  // The origin comes near the end here, before price and currency. An empty preCheckState is
  // reported as UNSET_MESSAGE_STATE; a state that is given but unknown gets no such fallback.
  // Likewise, no deal gives the unset type, while a deal of type 'vip' leaves cugType out. The
  // price is cut, not rounded: 212.99 becomes 212, and a price of 0 is not sent at all.
  logCheckoutPreCheckState: (
    hotelId: Numeric,
    roomId: Text,
    rateId: Text,
    deal: { type?: string } | null | undefined,
    isPriceConsistencyCheck: Flag,
    searchCycleId: Text,
    preCheckState: Text,
    redirectId: Text,
    trafficSource: Text,
    impressionId: Text,
    price: Numeric,
    currency: Text,
  ) =>
    logHotelsAction(ActionType.PRE_CHECK_STATE, trafficSource, impressionId, {
      checkoutFormPreCheckState: {
        hotelId: toInteger(hotelId),
        roomId,
        rateId,
        cugType: cugTypeOf(deal?.type),
        isPriceConsistencyCheck,
        searchCycleId,
        redirectId,
        preCheckState: preCheckState
          ? lookUp(MessageStateEnum, preCheckState)
          : MessageStateEnum.UNSET_MESSAGE_STATE,
        price: cutPrice(price, currency),
      },
    }),

  // The failure type and level arrive as enum members, so they need no lookup. The price is cut as
  // in logCheckoutPreCheckState, which keeps the amounts of the two events comparable: '212.99'
  // gives 212 in both.
  logCheckPriceFailure: (
    trafficSource: Text,
    impressionId: Text,
    hotelId: Numeric,
    priceCheckFailureType: PriceCheckFailureType | undefined,
    level: PriceCheckLevel | undefined,
    price: Numeric,
    currency: Text,
    redirectId: Text,
  ) =>
    logHotelsAction(ActionType.CHECK_PRICE_FAIL, trafficSource, impressionId, {
      priceCheckInfo: {
        hotelId: toInteger(hotelId),
        priceCheckFailureType,
        level,
        price: cutPrice(price, currency),
        redirectId,
      },
    }),

  logCheckPriceError: (trafficSource: Text, impressionId: Text, message: Text) =>
    logHotelsAction(ActionType.CHECK_PRICE_ERR, trafficSource, impressionId, { error: { message } }),

  // The message state is fixed and the process state is sent as unset, so the change itself is
  // told by policyChangedType alone. Upper case is needed to match the enum's names: 'Good' is
  // looked up as 'GOOD'.
  logCheckoutPolicyChanged: (trafficSource: Text, impressionId: Text, change: Text, hotelId: Numeric) =>
    logHotelsAction(ActionType.BOOKING_PROCESS_STATE, trafficSource, impressionId, {
      bookingProcessStateInfo: {
        bookingProcessState: BookingProcessState.UNSET_BOOKING_PROCESS_STATE,
        messageState: MessageStateEnum.POLICY_HAS_CHANGED,
        hotelId: toInteger(hotelId),
        policyChangedType: lookUp(PolicyChangedType, change?.toUpperCase()),
      },
    }),

  // The status may be undefined; the response object is then still built, without a status in it.
  logHotelsCheckoutErrorRetryEvents: (trafficSource: Text, impressionId: Text, status: number | undefined) =>
    logHotelsAction(ActionType.HOTELS_CHECKOUT_ERROR_RETRY, trafficSource, impressionId, {
      hotelsCheckoutErrorRetry: { response: { status } },
    }),

  // Payment

  logCreditCardBookingClick: log(ActionType.CREDIT_CARD_BOOKING_CLICK),

  // The price is rounded to the nearest whole amount, not cut as in the checkout checks: 149.5
  // becomes 150, and 212.99 would be 213 here but 212 there. The status is translated by a table,
  // for example '3DSECURE' to BOOKING_THREE_DS. The origin stands between price and currency, so
  // take care with the order of arguments.
  logBookingPerformed: (
    bookingId: Text,
    bookingStatus: Text,
    partnerId: Text,
    hotelId: Numeric,
    searchId: Text,
    roomRateId: Text,
    price: Numeric,
    trafficSource: Text,
    impressionId: Text,
    currency: Text,
    redirectId: Text,
    cugDealPercentage: Numeric,
    cugType: Text,
  ) =>
    logHotelsAction(ActionType.BOOKING_PERFORMED, trafficSource, impressionId, {
      bookingPerformedInfo: {
        bookingId,
        bookingStatus: lookUp(BookingStatusEnum, bookingStatus),
        hotelId: toInteger(hotelId),
        partnerId,
        price: nearestPrice(price, currency),
        roomRateId,
        searchId,
        redirectId,
        cugDealPercentage: toInteger(cugDealPercentage),
        cugType: cugTypeOf(cugType),
      },
    }),

  // The partner is sent as an enum member, not as the text that other loggers pass on: 'd_sg' is
  // looked up as 'D_SG'. An empty partner is reported as unset, but an unknown one has no
  // fallback. The step is put in upper case for the same reason, 'update' becoming 'UPDATE'.
  logUnifiedPaymentIntegrationStatus: (
    step: 'init' | 'update',
    bookingId: Text,
    partnerId: Text,
    status: CardStatus,
    trafficSource: Text,
    impressionId: Text,
  ) =>
    logHotelsAction(ActionType.UNIFIED_PAYMENT_INTEGRATION, trafficSource, impressionId, {
      unifiedPaymentIntegrationStatus: {
        currentStep: lookUp(UnifiedPaymentStepType, step.toUpperCase()),
        status: CreditCardActionStatusType[status],
        partnerId: partnerId ? lookUp(PartnerId, partnerId.toUpperCase()) : PartnerId.UNSET_PARTNER_ID,
        bookingId,
      },
    }),

  logAddCreditCard: logCreditCard(ActionType.ADD_CREDIT_CARD),
  logUpdateCreditCard: logCreditCard(ActionType.UPDATE_CREDIT_CARD),
  logRetrieveCreditCard: logCreditCard(ActionType.RETRIEVE_CREDIT_CARD),

  // impressionId goes out twice, among the common fields and inside the nested object. The
  // defaults replace arguments that are undefined, not null, and the resulting empty strings are
  // sent.
  logThreeDSBookingRedirect: (
    trafficSource: Text,
    impressionId: Text,
    status: ThreeDSBookingRedirectStatus,
    dBookPartnerId: Text = '',
    bookingId: Text = '',
    challengeType: Text = '',
  ) =>
    logHotelsAction(ActionType.THREEDS_BOOKING_REDIRECT, trafficSource, impressionId, {
      threedsBookingRedirect: { status, impressionId, dBookPartnerId, bookingId, challengeType },
    }),

  // Like logThreeDSBookingRedirect, but with a country and a failed step in place of the challenge
  // type. The step is looked up, 'SC_3DS_Flow_Start' giving SC_3DS_FLOW_START; when it is left
  // out, the lookup finds nothing and the event has no failedStep, whereas the other omitted texts
  // are sent empty.
  logSCThreeDSBookingRedirect: (
    trafficSource: Text,
    impressionId: Text,
    status: ThreeDSBookingRedirectStatus,
    dBookPartnerId: Text = '',
    bookingId: Text = '',
    countryCode: Text = '',
    failedStep: Text = '',
  ) =>
    logHotelsAction(ActionType.THREEDS_V2_BOOKING_REDIRECT, trafficSource, impressionId, {
      scThreeds2BookingRedirect: {
        status,
        impressionId,
        dBookPartnerId,
        bookingId,
        countryCode,
        failedStep: lookUp(ThreeDS2FailedStepEnum, failedStep),
      },
    }),
});
