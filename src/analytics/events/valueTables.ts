/*
 * Translates the words of the app and the back end into values of the generated schema
 * enumerations. Tables are written out where the words differ from the schema's names, and cut
 * from an enumeration where the names serve as words. Tables made with pick stay closed until a
 * name is added here, whereas those made with omit take in new schema names by themselves. Lookups
 * go by the exact key, so case and punctuation count, and a caller with another spelling has to
 * convert it first.
 */
import { omit } from 'es-toolkit/object/omit';
import { pick } from 'es-toolkit/object/pick';
import { TelemetryEvent_ResultType } from '@/analytics/schema/generated/enumerations/autosuggest';
import { Proposition } from '@/analytics/schema/generated/enumerations/commons';
import {
  BookingStatusType,
  ErrorSourceType,
  HotelsContentType,
  HTTPEndpointName,
  SortingColumns,
} from '@/analytics/schema/generated/enumerations/hotel';
import {
  BookingStatus,
  ClickArea,
  CugType,
  EntityType,
  FilterType,
  MessageState,
  SCThreeDS2FailedStep,
  ThreeDSBookingRedirectStatus,
} from '@/analytics/schema/generated/enumerations/hotels_frontend';

// The words by which the app and the back end call the schema's values, where they aren't all of its names. An
// event with a word that isn't listed here goes out without the field.

export {
  PriceCheckFailureType,
  PriceCheckLevel,
} from '@/analytics/schema/generated/enumerations/hotels_frontend';

/**
 * ERROR and FAILED are two separate outcomes in the schema, so neither word can stand in for the
 * other.
 */
export const ThreeDSBookingRedirectStatusEnum = {
  START: ThreeDSBookingRedirectStatus.THREEDS_BOOKING_REDIRECT_START,
  SUCCESS: ThreeDSBookingRedirectStatus.THREEDS_BOOKING_REDIRECT_SUCCESS,
  ERROR: ThreeDSBookingRedirectStatus.THREEDS_BOOKING_REDIRECT_ERROR,
  FAILED: ThreeDSBookingRedirectStatus.THREEDS_BOOKING_REDIRECT_FAILED,
};

/**
 * The keys are the same texts as the SC_3DS entries of EventDetails in monitoring.ts, including
 * SC_3DS_FLOW_END, the one in capitals throughout. A step's text can therefore serve both services
 * as long as the two tables are changed together.
 */
export const ThreeDS2FailedStepEnum = {
  SC_3DS_Flow_Start: SCThreeDS2FailedStep.SC_3DS_FLOW_START,
  SC_3DS_Pre_Auth: SCThreeDS2FailedStep.SC_3DS_PRE_AUTH,
  SC_3DS_Create_Token: SCThreeDS2FailedStep.SC_3DS_CREATE_TOKEN,
  SC_3DS_Tokenize_Card_Detail: SCThreeDS2FailedStep.SC_3DS_TOKENIZE_CARD_DETAIL,
  SC_3DS_Token_To_Nonce: SCThreeDS2FailedStep.SC_3DS_TOKEN_TO_NONCE,
  SC_3DS_Perform_Verification: SCThreeDS2FailedStep.SC_3DS_PERFORM_VERIFICATION,
  SC_3DS_Continue_Verification: SCThreeDS2FailedStep.SC_3DS_CONTINUE_VERIFICATION,
  SC_3DS_Store_Token: SCThreeDS2FailedStep.SC_3DS_STORE_TOKEN,
  SC_3DS_FLOW_END: SCThreeDS2FailedStep.SC_3DS_FLOW_END,
  SC_3DS_Flow_Error: SCThreeDS2FailedStep.SC_3DS_FLOW_ERROR,
};

/** The statuses of a booking as the back end words them. */
export const BookingStatusEnum = {
  PENDING: BookingStatus.BOOKING_PENDING,
  '3DS_PENDING': BookingStatus.BOOKING_THREE_DS_PENDING,
  '3DSECURE': BookingStatus.BOOKING_THREE_DS,
  'PRICE CHANGE': BookingStatus.BOOKING_PRICE_CHANGE,
  INVALID: BookingStatus.BOOKING_INVALID,
  CONFIRMED: BookingStatus.BOOKING_CONFIRMED,
  ACCEPTED: BookingStatus.BOOKING_ACCEPTED,
  UNCONFIRMED: BookingStatus.BOOKING_UNCONFIRMED,
  FAILED: BookingStatus.BOOKING_FAILED,
};

/**
 * "REFUNDED" finds nothing here although the schema has a value for it, so lookUp answers
 * undefined for that word.
 */
export const BookingStatusTypeEnum = omit(BookingStatusType, ['UNSET_BOOKING_STATUS_TYPE', 'REFUNDED']);

/** A place's kind in upper case and without underscores: "FIRSTADMINISTRATIVEDIVISION". */
export const EntityTypeEnum: Readonly<Record<string, EntityType>> = Object.fromEntries(
  Object.entries(EntityType).map(([name, value]) => [name.replaceAll('_', ''), value]),
);

/**
 * The ending is part of the word: "PRICE_FILTER" is found, "PRICE" is not. A filter type added to
 * the schema stays unknown until it is listed here.
 */
export const FilterTypeEnum = pick(FilterType, [
  'PRICE_FILTER',
  'STARS_FILTER',
  'PROPERTY_TYPE_FILTER',
  'CANCELLATION_FILTER',
  'MEAL_PLAN_FILTER',
  'RATING_FILTER',
  'DISCOUNT_TYPE_FILTER',
  'AMENITIES_FILTER',
  'GUEST_TYPE_FILTER',
  'CHAIN_FILTER',
  'DISTRICT_FILTER',
]);

/**
 * Unlike the filters, these words have no ending, so the two tables can't share keys: sorting by
 * stars is "STARS", filtering by them "STARS_FILTER".
 */
export const SortingColumnsEnum = pick(SortingColumns, [
  'RELEVANCE',
  'PRICE',
  'DISTANCE',
  'STARS',
  'HOTEL_RATING',
]);

/**
 * cugTypeOf raises a word to upper case before it looks here, so "mobile" is found as MOBILE.
 * UNSET_CUG_TYPE must stay in the table, since cugTypeOf returns it when the type is missing. The
 * two package deals are taken out and so count as unknown words.
 */
export const CugTypeEnum = omit(CugType, ['FLIGHT_CUSTOMER_PKG', 'FLIGHT_BOOKED_PKG']);

/**
 * The three states taken out behave like words the schema has never heard of. Any other state is
 * found under its schema name.
 */
export const MessageStateEnum = omit(MessageState, [
  'CREATE_BOOKING_FAILED',
  'PAYMENT_BACK_FAILED',
  'BOOKING_UNKNOWN_STATUS',
]);

/**
 * UNSET_CLICK_AREA is kept because price events report a missing click area with it. The keys are
 * in upper case, so a word such as "main_cta_card" has to be raised before the lookup.
 */
export const ClickAreaEnum = pick(ClickArea, [
  'UNSET_CLICK_AREA',
  'DETAIL_RATE_CARD_CTA_BOOK',
  'DETAIL_RATE_DETAILS_MODAL_BOOK',
  'DETAIL_RATE_PRICE_MODAL_BOOK',
  'MOST_POPULAR_RATE_CARD',
  'MAIN_CTA_CARD',
  'RATE_CARD_IN_MODAL',
]);

/** How an offer is booked. */
export const PropositionEnum = {
  dbook: Proposition.DBOOK,
  qvr: Proposition.QVR,
  pbook: Proposition.PBOOK,
  meta: Proposition.META,
};

/**
 * These are the camel-case words, as in "firstContent". The texts of HotelContents in
 * monitoring.ts, such as "FIRST_CONTENT", are not keys of this table.
 */
export const HotelsContentTypeEnum = {
  static: HotelsContentType.STATIC,
  dynamic: HotelsContentType.DYNAMIC,
  firstContent: HotelsContentType.FIRST_CONTENT,
  fullContent: HotelsContentType.FULL_CONTENT,
};

/**
 * There is no entry for an unset source, so a missing or unknown word has no value to fall back
 * on.
 */
export const ErrorSourceTypeEnum = {
  clientError: ErrorSourceType.CLIENT_ERROR,
  servicesError: ErrorSourceType.SERVICES_ERROR,
};

/**
 * unsetResultType has to be named to be sent; lookUp doesn't fall back on it for a missing word.
 * Case matters: "autoSuggest" is found, "AutoSuggest" isn't.
 */
export const AutoSuggestSelectedResultTypeEnum = {
  unsetResultType: TelemetryEvent_ResultType.UNSET_RESULT_TYPE,
  autoSuggest: TelemetryEvent_ResultType.AUTO_SUGGEST,
  popular: TelemetryEvent_ResultType.POPULAR,
  recent: TelemetryEvent_ResultType.RECENT,
  currentLocation: TelemetryEvent_ResultType.CURRENT_LOCATION,
  subitem: TelemetryEvent_ResultType.SUBITEM,
};

/** The labels of the HTTP clients. Some clients have no value in the schema. */
export const EndpointNameEnum = {
  SearchResults: HTTPEndpointName.SEARCH_RESULTS,
  Hotel: HTTPEndpointName.HOTEL,
  HotelMap: HTTPEndpointName.HOTEL_MAP,
  Prices: HTTPEndpointName.PRICES,
  Reviews: HTTPEndpointName.REVIEWS,
  Translations: HTTPEndpointName.TRANSLATIONS,
  RoomsRates: HTTPEndpointName.ROOMS_RATES,
  RoomRateDetails: HTTPEndpointName.ROOM_RATE_DETAILS,
  Checkout: HTTPEndpointName.CHECKOUT,
  RateAvailability: HTTPEndpointName.RATE_AVAILABILITY,
  Bookings: HTTPEndpointName.BOOKINGS,
  CurrentLocation: HTTPEndpointName.CURRENT_LOCATION,
  Precheck: HTTPEndpointName.PRECHECK,
  Rooms: HTTPEndpointName.ROOMS,
  Identity: HTTPEndpointName.IDENTITY,
  BookingDetail: HTTPEndpointName.BOOKING_DETAIL,
  MultiHotels: HTTPEndpointName.MULTI_HOTELS,
  RefundStatus: HTTPEndpointName.REFUND_STATUS,
  Holiday: HTTPEndpointName.HOLIDAY,
  SimilarHotels: HTTPEndpointName.SIMILAR_HOTEL,
  RecommendGuestHotels: HTTPEndpointName.RECOMMEND_GUEST_HOTELS,
  ReviewLike: HTTPEndpointName.REVIEW_LIKE,
  TaxiHelper: HTTPEndpointName.TAXI_HELPER,
  BffBookings: HTTPEndpointName.BFF_BOOKINGS,
  nearbyMap: HTTPEndpointName.NEARBY_MAP,
  detailHotel: HTTPEndpointName.DETAIL_HOTEL,
  CreateDiscount: HTTPEndpointName.CREATE_DISCOUNT,
  cardCreate: HTTPEndpointName.CARD_CREATE,
  updateCard: HTTPEndpointName.UPDATE_CARD,
  retrieveCard: HTTPEndpointName.RETRIEVE_CARD,
  AutoSuggestion: HTTPEndpointName.AUTO_SUGGESTION,
};
