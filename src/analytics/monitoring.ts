/*
 * Sends named events and errors to the monitoring service through the host's analytics bridge.
 * Callers choose a screen, an action and a detail from the tables here, and the two logging
 * functions add the event type and the source before they pass everything on by position. The
 * order of arguments is thus a contract with the host, and it differs between the two: events
 * carry a duration, errors a severity and a message. Both hand the bridge call to quietly as a
 * function, so it runs inside that wrapper and not before it.
 */
import { NewRelicEventSeverity } from '@/platform/analyticsBridge';
import { CoreAnalyticsBridge, type EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import { quietly } from '@/platform/quietly';
import {
  checkoutPageKey,
  galleryPageKey,
  hotelBookingDetailPageKey,
  hotelDayViewPageKey,
  hotelDetailsPageKey,
  hotelMapplusKey,
  hotelRatesPageKey,
  hotelsBrowsedKey,
  hotelsMapKey,
  nearbyMapPlusPageKey,
  newHotelReviewsPageKey,
  webViewPageKey,
} from '@/platform/screenKeys';

/**
 * Passed on under a shorter name, so that callers of the error function can get the severities
 * from the same module. ERROR, for one, reaches the host as "Error".
 */
export { NewRelicEventSeverity as EventSeverity };

/**
 * The names are the app's own screen keys, so changing a key also changes the name under which
 * that screen is reported: CHECKOUT is sent as "HDBCheckout". HTTP_INTERCEPTOR is the exception, a
 * fixed text for reports that come from no screen. The logging functions accept any string as a
 * screen, so the compiler doesn't hold callers to this table.
 */
export const ScreenNames = {
  DAYVIEW: hotelDayViewPageKey,
  HOTEL_DETAILS: hotelDetailsPageKey,
  HOTEL_RATES: hotelRatesPageKey,
  NEARBY_MAP: nearbyMapPlusPageKey,
  CHECKOUT: checkoutPageKey,
  GALLERY: galleryPageKey,
  HOTEL_MAP: hotelsMapKey,
  HOTEL_MAPPLUS: hotelMapplusKey,
  HOTEL_REVIEWS: newHotelReviewsPageKey,
  WEB_VIEW: webViewPageKey,
  BOOKING_DETAILS: hotelBookingDetailPageKey,
  HOTELS_BROWSED: hotelsBrowsedKey,
  HTTP_INTERCEPTOR: 'HttpInterceptor',
} as const;

/**
 * "as const" keeps each text as its own type. Without it ActionName would widen to string, and a
 * mistyped action would compile. The values are what gets sent, so a key can be renamed freely
 * within the code but a text can't.
 */
export const ActionNames = {
  PAGE_LOADED: 'Page_Loaded',
  CONTENT_LOADED: 'Content_Loaded',
  PAGE_SCROLLED: 'Page_Scrolled',
  PAGE_CRASHED: 'Page_Crashed',
  CARD_TAPPED: 'Card_Tapped',
  CARD_SWIPED: 'Card_Swiped',
  BUTTON_CLICKED: 'Button_Clicked',
  OPTION_SELECTED: 'Option_Selected',
  RESULT_SELECTED: 'Result_Selected',
  RESULTS_UPDATED: 'Results_Updated',
  CONTROLS_ACTIVATED: 'Controls_Activated',
  CONTROLS_DISMISSED: 'Controls_Dismissed',
  API_CALLED: 'Api_Called',
  PRICES_LOADED: 'Prices_Loaded',
  USER_DISCREPANCY: 'User_Discrepancy',
  PARTNER_DISCREPANCY: 'Partner_Discrepancy',
  PRICES_SELECTED: 'Prices_Selected',
  HOTELS_BOOK: 'Hotels_Book',
  RETRIEVE_CREDIT_CARD: 'Retrieve_Credit_Card',
  ADD_CREDIT_CARD: 'Add_Credit_Card',
  UPDATE_CREDIT_CARD: 'Update_Credit_Card',
  CHECK_PRICE: 'Check_Price',
  BOOKING_STATUS_SET: 'Booking_Status_Set',
  THREEDS_BOOKING_REDIRECT: 'ThreeDS_Booking_Redirect',
  BRAINTREE_TOKENIZATION: 'Braintree_Tokenization',
  BOOKING_PERFORMED: 'Booking_Performed',
  REQUEST_HANDLER: 'Request_Handler',
  RESPONSE_HANDLER: 'Response_Handler',
  ERROR_HANDLE: 'Error_Handle',
  SC_3DS_ACTION: 'SC_3DS_Action',
  UNIFIED_PAYMENT_STATUS_SET: 'Unified_Payment_Status_Set',
  POLICY_CHECK: 'Policy_Check',
} as const;

/** The monitoring service knows the events by these texts, odd spellings included. */
export const EventDetails = {
  HOTELS_DAYVIEW_PAGE_LOADED: 'Hotels_Dayview_Page_Loaded',
  HOTEL_SEARCH: 'Hotel_Search',
  DAYVIEW_CONTENT_LOADED: 'Dayview_Content_Loaded',
  AUTO_SUGGEST_SEARCH: 'Auto_Suggest_Search',
  AUTO_SUGGEST_RESULT_SELECTED: 'Auto_Suggest_Result_Selected',
  AUTO_SUGGEST_RESULTS_UPDATED: 'Auto_Suggest_Results_Updated',
  AUTO_SUGGEST_CONTROLS_ACTIVATED: 'Auto_Suggest_Controls_Activated',
  AUTO_SUGGEST_CONTROLS_DISMISSED: 'Auto_Suggest_Controls_Dismissed',
  VIEWED_HOTELS_ENTRY_CLICKED: 'Viewed_Hotels_Entry_Clicked',
  DAYVIEW_MAP_ENTRY_CLICKED: 'Dayview_Map_Entry_Clicked',
  DAYVIEW_FILTER_ENTRY_CLICKED: 'Dayview_Filter_Entry_Clicked',
  DAYVIEW_FILTER_USED: 'Dayview_Filter_Used',
  DAYVIEW_SORT_USED: 'Dayview_Sort_Used',
  DAYVIEW_CARD_TAPPED: 'Dayview_Card_Tapped',
  DAYVIEW_SCREEN_ERROR_HANDLE: 'Dayview_Screen_Error_Handle',

  HOTELS_BROWSED_PAGE_LOADED: 'Hotels_Browsed_Page_Loaded',
  VIEWED_HOTEL_CARD_CLICK: 'Viewed_Hotel_Card_Click',
  BROWSED_SCREEN_ERROR_HANDLE: 'Browsed_Screen_Error_Handle',

  MAP_VIEW_PAGE_LOADED: 'Map_View_Page_Loaded',
  MAP_CARD_CLICKED: 'Hotel_Map_Card_Clicked',

  HOTELS_DETAILS_PAGE_LOADED: 'Hotels_Details_Page_Loaded',
  HOTELS_DETAILS_CONTENT_LOADED: 'Hotel_Details_Content_Loaded',
  HOTELS_DETAILS_PRICES_LOADED: 'Hotels_Details_Prices_Loaded',
  HOTELS_DETAILS_USER_DISCREPANCY: 'Hotels_Details_User_Discrepancy',
  HOTELS_DETAILS_PARTNER_DISCREPANCY: 'Hotels_Details_Partner_Discrepancy',
  HOTELS_DETAILS_NEARBY_MAP_CLICK: 'Hotels_Details_Nearby_Map_Click',
  HOTELS_DETAILS_PRICES_SELECTED: 'Hotels_Details_Prices_Selected',
  HOTELS_DETAILS_HOTELS_BOOK: 'Hotels_Details_Hotels_Book',
  HOTELS_DETAILS_MAIN_CALL_TO_ACTION: 'Hotels_Details_Main_Call_To_Action',
  NEARBY_MAP_PAGE_LOADED: 'Nearby_Map_Page_Loaded',
  HOTELS_DETAILS_SHARE_BUTTON_CLICKED: 'Hotels_Details_Share_Button_Clicked',

  CHECKOUT_PAGE_LOADED: 'Checkout_Page_Loaded',
  CHECKOUT_RETRIEVE_CREDIT_CARD: 'Checkout_Retrieve_Credit_Card',
  CHECKOUT_ADD_CREDIT_CARD: 'Checkout_Add_Credit_Card',
  CHECKOUT_UPDATE_CREDIT_CARD: 'Checkout_Update_Credit_Card',
  CHECKOUT_NEXT_BUTTON_CLICKED: 'Checkout_Next_Button_Clicked',
  CHECKOUT_BOOK_BUTTON_CLICKED: 'Checkout_Book_Button_Clicked',
  CHECKOUT_CREDIT_CARD_BOOKING_CLICKED: 'Checkout_Credit_Card_Booking_Clicked',
  CHECKOUT_CHECK_PRICE: 'Checkout_Check_Price',
  CHECKOUT_CHECK_PRICE_FAILURE: 'Checkout_Check_Price_Failure',
  CHECKOUT_CHECK_PRICE_UPDATE: 'Checkout_Check_Price_Update',
  CHECKOUT_CHECK_PRICE_ERROR: 'Checkout_Check_Price_Error',
  CHECKOUT_BOOKING_PERFORMED: 'Checkout_Booking_Performed',

  BOOKING_ID_CREATING: 'Booking_Id_Creating',
  BOOKING_DETAILS_PAGE_LOADED: 'Booking_Detail_Page_Loaded',
  BOOKING_UPDATED_SET: 'Booking_Updated_Set',
  BOOKING_ERROR_SET: 'Booking_Error_Set',
  BRAINTREE_TOKENIZATION_ERROR: 'Braintree_Tokenization_Error',
  BOOKING_ERROR_HANDLER: 'Booking_Error_Handler',
  CONTACT_PHONE_NUMBER_SCREEN_ERROR_HANDLE: 'Contact_Phone_Number_Screen_Error_Handle',

  UNIFIED_PAYMENT_INIT_SUCCESSFUL: 'Unified_Payment_Init_Successful',
  UNIFIED_PAYMENT_INIT_ERROR: 'Unified_Payment_Init_Error',
  UNIFIED_PAYMENT_UPDATE_SUCCESSFUL: 'Unified_Payment_Update_Successful',
  UNIFIED_PAYMENT_UPDATE_ERROR: 'Unified_Payment_Update_Error',
  UNIFIED_PAYMENT_UPDATE_RETRY: 'Unified_Payment_Update_Retry',

  SAVE_CONTACT_NUMBER_CONTENT_LOADED: 'Save_Contact_Number_Content_Loaded',
  SAVE_CONTACT_NUMBER_STATUS_SET: 'Save_Contact_Number_Status_Set',
  POLICY_HAS_CHANGED: 'Policy_Has_Changed',

  THREEDS_FLOW_START: 'ThreeDS_Flow_Start',
  THREEDS_FORM_COMPLETION: 'ThreeDS_Form_Completion',
  THREEDS_FORM_LOAD_START: 'ThreeDS_Form_Load_Start',
  THREEDS_FORM_LOAD_END: 'ThreeDS_Form_Load_End',
  THREEDS_FORM_LOAD_ERROR: 'ThreeDS_Form_Load_Error',
  THREEDS_FORM_INVALID_MESSAGE: 'ThreeDS_Form_Invalid_Message',
  THREEDS_FORM_NAVIGATION_CHANGE: 'ThreeDS_Form_Navigation_Change',
  THREEDS_UNEXPRCT_STATUS: 'ThreeDS_Unexpect_Status',
  THREEDS_FLOW_END: 'ThreeDS_Flow_End',

  SC_3DS_FLOW_START: 'SC_3DS_Flow_Start',
  SC_3DS_PRE_AUTH: 'SC_3DS_Pre_Auth',
  SC_3DS_CREATE_TOKEN: 'SC_3DS_Create_Token',
  SC_3DS_TOKENIZE_CARD_DETAIL: 'SC_3DS_Tokenize_Card_Detail',
  SC_3DS_TOKEN_TO_NONCE: 'SC_3DS_Token_To_Nonce',
  SC_3DS_PERFORM_VERIFICATION: 'SC_3DS_Perform_Verification',
  SC_3DS_CONTINUE_VERIFICATION: 'SC_3DS_Continue_Verification',
  SC_3DS_STORE_TOKEN: 'SC_3DS_Store_Token',
  SC_3DS_FLOW_END: 'SC_3DS_FLOW_END',
  SC_3DS_FLOW_ERROR: 'SC_3DS_Flow_Error',

  PAGE_CRASHED: 'Page_Crashed',
  HTTP_REQUEST_ERROR: 'HTTPRequestError',
  HTTP_REQUEST_SUCCESSFUL: 'HTTPRequestSuccessful',
  HTTP_RESPONSE_ERROR: 'HTTPResponseError',
  HTTP_RESPONSE_SUCCESSFUL: 'HTTPResponseSuccessful',
  SCENE_SCREEN_ERROR_HANDLE: 'Scene_Screen_Error_Handle',
} as const;

/**
 * Upper-case texts, unlike the camel-case words that HotelsContentTypeEnum takes as keys:
 * "FIRST_CONTENT" here, "firstContent" there.
 */
export const HotelContents = {
  FIRST_CONTENT: 'FIRST_CONTENT',
  FULL_CONTENT: 'FULL_CONTENT',
  STATIC: 'STATIC',
  DYNAMIC: 'DYNAMIC',
} as const;

/**
 * The union of a table's values, not of its keys. Adding an entry to a table widens the matching
 * type with no further change.
 */
type ValueOf<Table> = Table[keyof Table];
/**
 * Accepts "Page_Loaded" but not the key "PAGE_LOADED".
 */
export type ActionName = ValueOf<typeof ActionNames>;
/**
 * Key and text may differ by more than case, as with MAP_CARD_CLICKED, which is sent as
 * "Hotel_Map_Card_Clicked". Callers should therefore go through the table and not spell out the
 * text from the key.
 */
export type EventDetail = ValueOf<typeof EventDetails>;

/**
 * Goes second in both bridge calls, right after the event type, so events and errors carry the
 * same source.
 */
const SOURCE = 'tarvin-app-events';
/**
 * Lies outside the range of real durations, so it can't be confused with a step that took 0 ms. As
 * a parameter default it replaces only an undefined duration: a call without one sends -1, a call
 * with 0 sends 0.
 */
const NOT_MEASURED = -1;

/** Tells the monitoring service what happened, and where. The host takes the duration before the record. */
export const logNewRelicEvents = (
  screen: string,
  component: string | null,
  action: ActionName,
  detail: EventDetail,
  data: EventRecord = {},
  durationMs: number = NOT_MEASURED,
): void =>
  quietly(() =>
    CoreAnalyticsBridge.logNewRelicEvents(
      'HotelsVerticalEvents',
      SOURCE,
      screen,
      component,
      action,
      detail,
      durationMs,
      data,
    ),
  );

/**
 * Reports an error with its severity and message in place of a duration. The bridge call has no
 * argument of its own for the stack trace, so a trace travels inside the record: { status: 1 }
 * with the trace "at Form" becomes { status: 1, reactNativeStacktrace: "at Form" }. The record is
 * copied for this, so the caller's object doesn't change, and the trace replaces any entry already
 * under that key. With a null or empty trace the record is passed on as it is.
 */
export const logNewRelicErrorEvents = (
  screen: string | undefined,
  component: string | null,
  action: ActionName,
  detail: EventDetail,
  severity: NewRelicEventSeverity,
  message: string,
  stacktrace: string | null = null,
  data: EventRecord = {},
): void =>
  quietly(() =>
    CoreAnalyticsBridge.logNewRelicErrorEvents(
      'HotelsVerticalErrorEvents',
      SOURCE,
      screen,
      component,
      action,
      detail,
      severity,
      message,
      stacktrace ? { ...data, reactNativeStacktrace: stacktrace } : data,
    ),
  );
