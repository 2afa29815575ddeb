/**
 * Every change of a store's state has one of these types, listed under the slice that handles it.
 * Four values differ from their names and three names are misspelled: they stay so.
 *
 * `as const` keeps the literal type when a creator puts a constant into a record; without it the record's
 * `type` would be any text.
 */

// appState
export const APP_STATE_UPDATE = 'APP_STATE_UPDATE' as const;

// booking
export const BOOKING_UPDATED_SET = 'BOOKING_UPDATED_SET' as const;
/**
 * `setBookingInitialError` sends this with a plain string at the top of the record, in
 * `bookingInitialError`, while the two types that carry a `BookingResult` nest it under `data`. A
 * handler that looks for `data` here finds nothing.
 */
export const BOOKING_INITIAL_ERROR_SET = 'BOOKING_INITIAL_ERROR_SET' as const;
/**
 * Has the same payload shape as BOOKING_UPDATED_SET, `data.bookingResult`, so the type alone tells
 * a handler which of the two it received.
 */
export const BOOKING_ERROR_SET = 'BOOKING_ERROR_SET' as const;
/**
 * Carries the flag `isPreparing`, so the same type both begins and ends the stage; there is no
 * separate type for clearing it.
 */
export const BOOKING_PREPARING_SET = 'BOOKING_PREPARING_SET' as const;

// bookingIdResponse
export const BOOKING_ID_RESULT_SET = 'BOOKING_ID_RESULT_SET' as const;
/**
 * Sent apart from the result: the headers travel under `data.bookingIdHeaders`, the result under
 * `data.bookingIdResult`. Sending one doesn't send the other.
 */
export const BOOKING_ID_HEADERS_SET = 'BOOKING_ID_HEADERS_SET' as const;
/**
 * Has no payload, and is the one clearing type for both the result and the headers.
 */
export const BOOKING_ID_CLEAR = 'BOOKING_ID_CLEAR' as const;

// checkoutData
export const CHECKOUT_ERROR_SET = 'CHECKOUT_ERROR_SET' as const;
/**
 * Has no payload. An error is taken back with this type, not by sending CHECKOUT_ERROR_SET with an
 * empty text.
 */
export const CHECKOUT_ERROR_CLEAR = 'CHECKOUT_ERROR_CLEAR' as const;
/**
 * Carries a boolean, so in spite of its name it can also say that loading has not finished:
 * `finishedLoading: false` goes out under the same type.
 */
export const CHECKOUT_FINISHED_SET = 'CHECKOUT_FINISHED_SET' as const;
export const CHECKOUT_DATA_SET = 'CHECKOUT_DATA_SET' as const;
/**
 * Carries the step number itself, not a difference: to go from step 1 to step 2 the record holds
 * 2.
 */
export const CHECKOUT_STEP_UPDATE = 'CHECKOUT_STEP_UPDATE' as const;
/**
 * Has no payload: this type and CHECKOUT_CHECK_CLEAR are the two positions of one switch, and the
 * choice of type is the whole message.
 */
export const CHECKOUT_CHECK_SET = 'CHECKOUT_CHECK_SET' as const;
export const CHECKOUT_CHECK_CLEAR = 'CHECKOUT_CHECK_CLEAR' as const;
export const CHECKOUT_EMAIL_SET = 'CHECKOUT_EMAIL_SET' as const;
/**
 * Lacks the `_SET` ending, as does CHECKOUT_EMAIL_LOADING, though both carry a value just as
 * CHECKOUT_EMAIL_SET does. The three travel separately, each with its own key.
 */
export const CHECKOUT_EMAIL_STATE = 'CHECKOUT_EMAIL_STATE' as const;
export const CHECKOUT_EMAIL_LOADING = 'CHECKOUT_EMAIL_LOADING' as const;
/**
 * Whether the choice is shown and whether the number is saved are two separate flags; the next
 * type carries the second.
 */
export const CHECKOUT_SHOW_CONTACT_NUMBER_SET = 'CHECKOUT_SHOW_CONTACT_NUMBER_SET' as const;
export const CHECKOUT_SAVE_CONTACT_NUMBER_SET = 'CHECKOUT_SAVE_CONTACT_NUMBER_SET' as const;

// sessionToken
export const SESSIONTOKEN_SET = 'SESSIONTOKEN_SET' as const;

// config
export const CONFIG_SET = 'CONFIG_SET' as const;

// form
export const FORM_SAVE = 'FORM_SAVE' as const;
/**
 * The record holds the emptied form, not just its name: clearing `guest` sends `form: { guest: {}
 * }`.
 */
export const FORM_CLEAR = 'FORM_CLEAR' as const;
/**
 * Unlike FORM_SAVE and FORM_CLEAR, which carry a single form, this one carries every form passed
 * to `clearFormField`, with one field set to an empty text.
 */
export const FORM_FIELD_CLEAR = 'FORM_FIELD_CLEAR' as const;
/**
 * Its payload key is `forms`, in the plural, where the three types above use `form`. A reducer
 * case shared by all four would miss one of them.
 */
export const FORM_OVERRIDE = 'FORM_OVERRIDE' as const;

// formOptions
export const FORM_OPTIONS_SAVE = 'FORM_OPTIONS_SAVE' as const;

// formConfigOptions
export const FORM_CONFIG_OPTIONS_SAVE = 'FORM_CONFIG_OPTIONS_SAVE' as const;

// queryParameters
export const QUERY_PARAMETERS_SET = 'QUERY_PARAMETERS_SET' as const;

// searchParameters
export const SEARCH_PARAMETERS_SET = 'SEARCH_PARAMETERS_SET' as const;

// redirect
export const REDIRECT_STORE = 'REDIRECT_STORE' as const;

// selectedRateIndex
export const RATE_SELECT = 'RATE_SELECT' as const;

// selectedRoomIndex
export const ROOM_SELECT = 'ROOM_SELECT' as const;

// selectedRoomRateIds
export const ROOM_RATE_SELECT = 'ROOM_RATE_SELECT' as const;

// selectedGalleryCategory
export const GALLERY_FILTER_SELECT = 'GALLERY_FILTER_SELECT' as const;

// hotelStatic
export const HOTEL_SET = 'HOTEL_SET' as const;
export const HOTEL_ERROR_SET = 'HOTEL_ERROR_SET' as const;
export const HOTEL_ERROR_CLEAR = 'HOTEL_ERROR_CLEAR' as const;
export const HOTEL_SCROLL_REF_SET = 'HOTEL_SCROLL_REF_SET' as const;
/**
 * One anchor is set at a time by name, but the clearing type below is in the plural. The scroll
 * ref has no clearing type in this group.
 */
export const HOTEL_SCROLL_ANCHOR_SET = 'HOTEL_SCROLL_ANCHOR_SET' as const;
export const HOTEL_SCROLL_ANCHORS_CLEAR = 'HOTEL_SCROLL_ANCHORS_CLEAR' as const;

// multiHotels
export const MULTI_HOTELS_SET = 'MULTI_HOTELS_SET' as const;
export const MULTI_HOTELS_ERROR_SET = 'MULTI_HOTELS_ERROR_SET' as const;
/**
 * The value has a small `s` in `HOTELs`. Strings are compared case by case, so a hand-written
 * 'MULTI_HOTELS_ERROR_CLEAR' doesn't match it; compare with the constant.
 */
export const MULTI_HOTELS_ERROR_CLEAR = 'MULTI_HOTELs_ERROR_CLEAR' as const;
export const MULTI_HOTELS_CLEAR = 'MULTI_HOTELS_CLEAR' as const;

// hotelPrices
export const HOTEL_PRICES_FINISHED_SET = 'HOTEL_PRICES_FINISHED_SET' as const;
/**
 * The text of this value is also the tail of 'CHECK_HOTEL_PRICES_SET', which belongs to another
 * slice, so match types by equality and not by part of the text.
 */
export const HOTEL_PRICES_SET = 'HOTEL_PRICES_SET' as const;
export const HOTEL_PRICES_ERROR_SET = 'HOTEL_PRICES_ERROR_SET' as const;
export const HOTEL_PRICES_ERROR_CLEAR = 'HOTEL_PRICES_ERROR_CLEAR' as const;

// searchId
export const SEARCH_ID_SET = 'SEARCH_ID_SET' as const;

// userIp
export const USER_IP_SET = 'USER_IP_SET' as const;

// dayViewCheapestOfferRateId
export const DAYVIEW_CHEAPESTOFFER_RATEID_CLEAR = 'DAYVIEW_CHEAPESTOFFER_RATEID_CLEAR' as const;

// gatewayServedBy
export const GATEWAY_SERVED_BY_SET = 'GATEWAY_SERVED_BY_SET' as const;

// filters
export const DAYVIEW_FILTER_SET = 'DAYVIEW_FILTER_SET' as const;
/**
 * In the plural, while the type that sets is in the singular. The DAYVIEW_SELECTED_FILTER types
 * further down belong to a different slice, in spite of the shared prefix.
 */
export const DAYVIEW_FILTERS_CLEAR = 'DAYVIEW_FILTERS_CLEAR' as const;

// selectedFilters
export const SELECTED_FILTER_SET = 'SELECTED_FILTER_SET' as const;
/**
 * The `ALL` pair stands beside the types without `ALL`, so this slice has three distinct types for
 * removal: DELETE, CLEAR and ALL_CLEAR. They aren't interchangeable, since a reducer tells them
 * apart by the exact value.
 */
export const SELECTED_FILTER_ALL_SET = 'SELECTED_FILTER_ALL_SET' as const;
export const SELECTED_FILTER_DELETE = 'SELECTED_FILTER_DELETE' as const;
export const SELECTED_FILTER_CLEAR = 'SELECTED_FILTER_CLEAR' as const;
export const SELECTED_FILTER_ALL_CLEAR = 'SELECTED_FILTER_ALL_CLEAR' as const;

// selectedFiltersForDayview
export const DAYVIEW_SELECTED_FILTER_SET = 'DAYVIEW_SELECTED_FILTER_SET' as const;
/**
 * The day view has set, delete and clear, but no counterpart to the `ALL` types of
 * `selectedFilters`.
 */
export const DAYVIEW_SELECTED_FILTER_DELETE = 'DAYVIEW_SELECTED_FILTER_DELETE' as const;
export const DAYVIEW_SELECTED_FILTER_CLEAR = 'DAYVIEW_SELECTED_FILTER_CLEAR' as const;

// filtersSeeMoreStatus
export const FILTER_SEEMORE_STATUS_SET = 'FILTER_SEEMORE_STATUS_SET' as const;

// searchStartFinishCycleId
export const SEARCH_START_FINISH_CYCLE_ID_SET = 'SEARCH_START_FINISH_CYCLE_ID_SET' as const;

// filterSortType
export const FILTER_SORT_TYPE_SET = 'FILTER_SORT_TYPE_SET' as const;

// covidFilter
export const COVID_FILTER_SET = 'COVID_FILTER_SET' as const;
export const COVID_FILTER_CLEAR = 'COVID_FILTER_CLEAR' as const;

// poiFilter
export const POI_FILTER_SET = 'POI_FILTER_SET' as const;
export const POI_QUICKSELECT_OPTION_SET = 'POI_QUICKSELECT_OPTION_SET' as const;
/**
 * RESET concerns the quick-select option, while POI_FILTER_CLEAR is a type of its own; a handler
 * for one doesn't see the other.
 */
export const POI_QUICKSELECT_OPTION_RESET = 'POI_QUICKSELECT_OPTION_RESET' as const;
export const POI_FILTER_CLEAR = 'POI_FILTER_CLEAR' as const;

// autosuggest
export const DAYVIEW_SUGGESTION_SELECT = 'DAYVIEW_SUGGESTION_SELECT' as const;
/**
 * Carries the list together with `foundFor`, so the result arrives with the text it belongs to.
 * The text of SUGGESTION_SEARCH_TEXT_SET is sent separately and may differ by then.
 */
export const SUGGESTION_SEARCH_SET = 'SUGGESTION_SEARCH_SET' as const;
export const SUGGESTION_SEARCH_TEXT_SET = 'SUGGESTION_SEARCH_TEXT_SET' as const;
/**
 * Carries a boolean `errorStatus` rather than a message. That is why the group can do without an
 * ERROR_CLEAR type: `false` goes out under this one.
 */
export const SUGGESTION_SEARCH_ERROR_SET = 'SUGGESTION_SEARCH_ERROR_SET' as const;
/**
 * Spelled FINISH, where the similar types of other slices say FINISHED; a text search for
 * FINISHED_SET passes over it.
 */
export const SUGGESTION_SEARCH_FINISH_SET = 'SUGGESTION_SEARCH_FINISH_SET' as const;

// searchResults
export const SEARCH_RESULTS_SET = 'SEARCH_RESULTS_SET' as const;
/**
 * Lacks the `SEARCH_RESULTS_` prefix of the other types in this group. The reverse holds too:
 * SEARCH_RESULTS_FILTERS_SET and its UPDATE have the prefix but belong to `searchResultsFilters`.
 */
export const SEARCH_FINISHED_SET = 'SEARCH_FINISHED_SET' as const;
/**
 * A type apart from SEARCH_RESULTS_SET, so a reducer or listener that handles just that one
 * doesn't notice records of this type.
 */
export const SEARCH_RESULTS_APPEND = 'SEARCH_RESULTS_APPEND' as const;
export const SEARCH_RESULTS_END_REACHED_SET = 'SEARCH_RESULTS_END_REACHED_SET' as const;
export const SEARCH_RESULTS_STALE_SET = 'SEARCH_RESULTS_STALE_SET' as const;
export const SEARCH_RESULTS_CLEAR = 'SEARCH_RESULTS_CLEAR' as const;
export const SEARCH_RESULTS_ERROR_SET = 'SEARCH_RESULTS_ERROR_SET' as const;
export const SEARCH_RESULTS_ERROR_CLEAR = 'SEARCH_RESULTS_ERROR_CLEAR' as const;

// checkPricesAndAvailability
export const CHECK_HOTEL_PRICES_SET = 'CHECK_HOTEL_PRICES_SET' as const;
/**
 * The value is 'CHECK_HOTEL_PRICES_ERROR', without `_SET`, and that is what an action log shows.
 * It is also the beginning of the next type's value, so a test by prefix would take the clearing
 * of an error for an error.
 */
export const CHECK_HOTEL_PRICES_ERROR_SET = 'CHECK_HOTEL_PRICES_ERROR' as const;
export const CHECK_HOTEL_PRICES_ERROR_CLEAR = 'CHECK_HOTEL_PRICES_ERROR_CLEAR' as const;
/**
 * Hotel, room and rate each have their own types for setting an error, clearing it and clearing
 * the ready flag. Clearing at one level therefore takes a record of that level's type.
 */
export const CHECK_HOTEL_PRICES_READY_FLAG_CLEAR = 'CHECK_HOTEL_PRICES_READY_FLAG_CLEAR' as const;
export const CHECK_ROOM_RATES_PRICES_SET = 'CHECK_ROOM_RATES_PRICES_SET' as const;
/**
 * Easily confused with CHECK_ROOM_RATES_PRICES_SET above: ROOMS here, ROOM_RATES there. Both are
 * valid exports, so an import of the wrong one resolves without complaint.
 */
export const CHECK_ROOMS_PRICES_SET = 'CHECK_ROOMS_PRICES_SET' as const;
export const CHECK_ROOM_PRICES_ERROR_SET = 'CHECK_ROOM_PRICES_ERROR_SET' as const;
export const CHECK_ROOM_PRICES_ERROR_CLEAR = 'CHECK_ROOM_PRICES_ERROR_CLEAR' as const;
export const CHECK_ROOM_PRICES_READY_FLAG_CLEAR = 'CHECK_ROOM_PRICES_READY_FLAG_CLEAR' as const;
export const CHECK_RATE_PRICES_SET = 'CHECK_RATE_PRICES_SET' as const;
/**
 * The precheck has this one type in the group, with no error or ready-flag types under its own
 * name.
 */
export const CHECK_PRECHECK_PRICES_SET = 'CHECK_PRECHECK_PRICES_SET' as const;
/**
 * The value is 'CHECK_RATE_PRICES_ERROR', shortened like that of the hotel error, while
 * CHECK_ROOM_PRICES_ERROR_SET keeps its ending. The values can't be worked out from a pattern; use
 * the constants.
 */
export const CHECK_RATE_PRICES_ERROR_SET = 'CHECK_RATE_PRICES_ERROR' as const;
export const CHECK_RATE_PRICES_ERROR_CLEAR = 'CHECK_RATE_PRICES_ERROR_CLEAR' as const;
export const CHECK_RATE_PRICES_READY_FLAG_CLEAR = 'CHECK_RATE_PRICES_READY_FLAG_CLEAR' as const;
/**
 * This type and the next end in `_FLAG` with neither SET nor CLEAR, so the name doesn't tell which
 * way the flag goes.
 */
export const CHECK_RATE_PRICE_DROP_FLAG = 'CHECK_RATE_PRICE_DROP_FLAG' as const;
export const CHECK_RATE_POLICY_CHANGE_FLAG = 'CHECK_RATE_POLICY_CHANGE_FLAG' as const;

// hotelReviews
export const REVIEWS_SET = 'REVIEWS_SET' as const;
export const REVIEWS_APPEND = 'REVIEWS_APPEND' as const;
export const REVIEWS_END_REACHED_SET = 'REVIEWS_END_REACHED_SET' as const;
/**
 * In the singular, so the prefix `REVIEWS_` doesn't find it. That prefix does find the
 * REVIEWS_FILTER types, which belong to another slice.
 */
export const REVIEW_LIKE_SET = 'REVIEW_LIKE_SET' as const;

// reviewsFilters
export const REVIEWS_FILTER_SET = 'REVIEWS_FILTER_SET' as const;
export const REVIEWS_FILTER_CLEAR = 'REVIEWS_FILTER_CLEAR' as const;

// hotelMap
export const HOTEL_MAP_SET = 'HOTEL_MAP_SET' as const;
/**
 * LODING is misspelled in the name and the value alike, so the two agree. A correction has to
 * reach every import of the name and every place that compares the text.
 */
export const MAP_LODING_FINISHED_SET = 'MAP_LODING_FINISHED_SET' as const;
/**
 * The plain `MAP_` prefix means `hotelMap` alone; `nearbyMap` and `hotelMapPlus` have error types
 * under their own prefixes.
 */
export const MAP_ERROR_SET = 'MAP_ERROR_SET' as const;
export const MAP_ERROR_CLEAR = 'MAP_ERROR_CLEAR' as const;
export const HOTEL_MAP_FROM_SEARCHRESULTS = 'HOTEL_MAP_FROM_SEARCHRESULTS' as const;

// reviewTranslations
export const REVIEW_TRANSLATIONS_SET = 'REVIEW_TRANSLATIONS_SET' as const;

// newReviewTranslations
export const REVIEW_TRANSLATIONS_FINISHED_SET = 'REVIEW_TRANSLATIONS_FINISHED_SET' as const;

// currentLocation
export const CURRENT_LOCATION_SET = 'CURRENT_LOCATION_SET' as const;
export const CURRENT_LOCATION_FINISHED_SET = 'CURRENT_LOCATION_FINISHED_SET' as const;

// indiciativePricing
export const INDICATIVE_PRICING_RESULT_SET = 'INDICATIVE_PRICING_RESULT_SET' as const;
/**
 * Spelled INDICATIVE here, while the payload key that goes with the result is
 * `indiciativePricingResult`.
 */
export const INDICATIVE_PRICING_RESULT_CLEAR = 'INDICATIVE_PRICING_RESULT_CLEAR' as const;

// payment
export const PAYMENT_MULTI_PAYMENTS_SET = 'PAYMENT_MULTI_PAYMENTS_SET' as const;
export const PAYMENT_METHOD_SET = 'PAYMENT_METHOD_SET' as const;
export const PAYMENT_PAY_RSP_SUCCESS_SET = 'PAYMENT_PAY_RSP_SUCCESS_SET' as const;
/**
 * Shortened to ERR, so a search for ERROR finds neither this type nor the one that clears it.
 */
export const PAYMENT_PAY_ERR_SET = 'PAYMENT_PAY_ERR_SET' as const;
export const PAYMENT_PAY_ERR_CLEAR = 'PAYMENT_PAY_ERR_CLEAR' as const;
/**
 * The value contains APPLE, which the name doesn't. Search for 'PAYMENT_APPLE_PAY_RSP_SET' when
 * following this type through a log. PAYMENT_PAY_RSP_SUCCESS_SET is a separate type whose value
 * does equal its name.
 */
export const PAYMENT_PAY_RSP_SET = 'PAYMENT_APPLE_PAY_RSP_SET' as const;

// bookingDetailV2
export const BOOKINGDETAIL_V2_FINISHED_SET = 'BOOKINGDETAIL_V2_FINISHED_SET' as const;
/**
 * BOOKINGDETAIL is one word here, as are BOOKINGCANCEL, BOOKINGEMAIL and REFUNDSTATUS below. A
 * search for `BOOKING_` finds none of them.
 */
export const BOOKINGDETAIL_V2_ERROR_CLEAR = 'BOOKINGDETAIL_V2_ERROR_CLEAR' as const;
export const BOOKINGDETAIL_V2_ERROR_SET = 'BOOKINGDETAIL_V2_ERROR_SET' as const;
export const BOOKINGDETAIL_V2_SET = 'BOOKINGDETAIL_V2_SET' as const;

// bookingCancelInfo
export const BOOKINGCANCEL_SET = 'BOOKINGCANCEL_SET' as const;
export const BOOKINGCANCEL_FINISHED_SET = 'BOOKINGCANCEL_FINISHED_SET' as const;
export const BOOKINGCANCEL_ERROR_CLEAR = 'BOOKINGCANCEL_ERROR_CLEAR' as const;
export const BOOKINGCANCEL_ERROR_SET = 'BOOKINGCANCEL_ERROR_SET' as const;

// bookingEmailResult
export const BOOKINGEMAIL_SET = 'BOOKINGEMAIL_SET' as const;
export const BOOKINGEMAIL_ERROR_SET = 'BOOKINGEMAIL_ERROR_SET' as const;
export const BOOKINGEMAIL_ERROR_CLEAR = 'BOOKINGEMAIL_ERROR_CLEAR' as const;
export const BOOKINGEMAIL_FINISHED_SET = 'BOOKINGEMAIL_FINISHED_SET' as const;

// refundStatus
export const REFUNDSTATUS_SET = 'REFUNDSTATUS_SET' as const;
export const REFUNDSTATUS_FINISHED_SET = 'REFUNDSTATUS_FINISHED_SET' as const;
export const REFUNDSTATUS_ERROR_SET = 'REFUNDSTATUS_ERROR_SET' as const;
export const REFUNDSTATUS_ERROR_CLEAR = 'REFUNDSTATUS_ERROR_CLEAR' as const;

// holidays
export const HOLIDAY_RESULT_SET = 'HOLIDAY_RESULT_SET' as const;
export const HOLIDAY_FINISHED_SET = 'HOLIDAY_FINISHED_SET' as const;
/**
 * `clearHolidayResults` imports this under the misspelled name, so a rename has to change both
 * places together.
 */
export const HOLIDAY_RESEULT_CLEAR = 'HOLIDAY_RESEULT_CLEAR' as const;
/**
 * The group has no ERROR_CLEAR type; HOLIDAY_RESEULT_CLEAR is the only one here that clears.
 */
export const HOLIDAY_ERROR_SET = 'HOLIDAY_ERROR_SET' as const;

// descriptionTranslation
export const DESCRIPTION_TRANSLATION_SET = 'DESCRIPTION_TRANSLATION_SET' as const;
export const DESCRIPTION_TRANSLATION_FINISHED_SET = 'DESCRIPTION_TRANSLATION_FINISHED_SET' as const;
/**
 * Says RESULT, though the type that sets is plain DESCRIPTION_TRANSLATION_SET. As with the
 * holidays, no type of this group clears just the error.
 */
export const DESCRIPTION_TRANSLATION_RESULT_CLEAR = 'DESCRIPTION_TRANSLATION_RESULT_CLEAR' as const;
export const DESCRIPTION_TRANSLATION_ERROR_SET = 'DESCRIPTION_TRANSLATION_ERROR_SET' as const;

// similarHotels
export const SIMILAR_HOTELS_FINISHED_SET = 'SIMILAR_HOTELS_FINISHED_SET' as const;
export const SIMILAR_HOTELS_SET = 'SIMILAR_HOTELS_SET' as const;
export const SIMILAR_HOTELS_CLEAR = 'SIMILAR_HOTELS_CLEAR' as const;
export const SIMILAR_HOTELS_ERROR_SET = 'SIMILAR_HOTELS_ERROR_SET' as const;
export const SIMILAR_HOTELS_ERROR_CLEAR = 'SIMILAR_HOTELS_ERROR_CLEAR' as const;

// recommendGeneralHotels
export const RECOMMEND_GENERAL_HOTELS_FINISHED_SET = 'RECOMMEND_GENERAL_HOTELS_FINISHED_SET' as const;
export const RECOMMEND_GENERAL_HOTELS_SET = 'RECOMMEND_GENERAL_HOTELS_SET' as const;
/**
 * The similar, general and guest hotels have the same five endings each, and the last two groups
 * differ by a single word. Check GENERAL against GUEST when copying a line from one to the other.
 */
export const RECOMMEND_GENERAL_HOTELS_CLEAR = 'RECOMMEND_GENERAL_HOTELS_CLEAR' as const;
export const RECOMMEND_GENERAL_HOTELS_ERROR_SET = 'RECOMMEND_GENERAL_HOTELS_ERROR_SET' as const;
export const RECOMMEND_GENERAL_HOTELS_ERROR_CLEAR = 'RECOMMEND_GENERAL_HOTELS_ERROR_CLEAR' as const;

// recommendGuestHotels
export const RECOMMEND_GUEST_HOTELS_FINISHED_SET = 'RECOMMEND_GUEST_HOTELS_FINISHED_SET' as const;
export const RECOMMEND_GUEST_HOTELS_SET = 'RECOMMEND_GUEST_HOTELS_SET' as const;
export const RECOMMEND_GUEST_HOTELS_CLEAR = 'RECOMMEND_GUEST_HOTELS_CLEAR' as const;
export const RECOMMEND_GUEST_HOTELS_ERROR_SET = 'RECOMMEND_GUEST_HOTELS_ERROR_SET' as const;
export const RECOMMEND_GUEST_HOTELS_ERROR_CLEAR = 'RECOMMEND_GUEST_HOTELS_ERROR_CLEAR' as const;

// locationInfo
export const LOCATION_INFO_SET = 'LOCATION_INFO_SET' as const;
export const LOCATION_INFO_FINISHED_SET = 'LOCATION_INFO_FINISHED_SET' as const;

// hasCoupon
export const HAS_COUPON_SET = 'HAS_COUPON_SET' as const;

// taxiHelper
export const TAXI_HELPER_RESULTS_SET = 'TAXI_HELPER_RESULTS_SET' as const;
export const TAXI_HELPER_FINISHED_SET = 'TAXI_HELPER_FINISHED_SET' as const;
export const TAXI_HELPER_ERROR_SET = 'TAXI_HELPER_ERROR_SET' as const;
export const TAXI_HELPER_ERROR_CLEAR = 'TAXI_HELPER_ERROR_CLEAR' as const;

// hotelMapPlus
export const HOTEL_MAPPLUS_SET = 'HOTEL_MAPPLUS_SET' as const;
/**
 * Carries the same misspelling as MAP_LODING_FINISHED_SET, again in both name and value.
 */
export const HOTEL_MAPPLUS_LODING_FINISHED_SET = 'HOTEL_MAPPLUS_LODING_FINISHED_SET' as const;
export const HOTEL_MAPPLUS_ERROR_SET = 'HOTEL_MAPPLUS_ERROR_SET' as const;
export const HOTEL_MAPPLUS_ERROR_CLEAR = 'HOTEL_MAPPLUS_ERROR_CLEAR' as const;
/**
 * Differs by PLUS alone from the reserved HOTEL_MAP_ENTITY_SET at the end. A record sent under
 * that other name would reach no reducer.
 */
export const HOTEL_MAPPLUS_ENTITY_SET = 'HOTEL_MAPPLUS_ENTITY_SET' as const;

// searchResultsFilters
export const SEARCH_RESULTS_FILTERS_SET = 'SEARCH_RESULTS_FILTERS_SET' as const;
export const SEARCH_RESULTS_FILTERS_UPDATE = 'SEARCH_RESULTS_FILTERS_UPDATE' as const;

// nearbyMap
export const NEARBY_MAP_RESULTS_SET = 'NEARBY_MAP_RESULTS_SET' as const;
export const NEARBY_MAP_FINISHED_SET = 'NEARBY_MAP_FINISHED_SET' as const;
export const NEARBY_MAP_ERROR_SET = 'NEARBY_MAP_ERROR_SET' as const;
/**
 * From here on, several types end in CLEAN where earlier ones end in CLEAR. A search for
 * ERROR_CLEAR misses this one, those of the cards and that of the policy translation.
 */
export const NEARBY_MAP_ERROR_CLEAN = 'NEARBY_MAP_ERROR_CLEAN' as const;

// saveAndRetrieveCards
export const CARD_CREATE_RESULTS_SET = 'CARD_CREATE_RESULTS_SET' as const;
export const CARD_CREATE_FINISHED_SET = 'CARD_CREATE_FINISHED_SET' as const;
export const CARD_CREATE_ERROR_SET = 'CARD_CREATE_ERROR_SET' as const;
export const CARD_CREATE_ERROR_CLEAN = 'CARD_CREATE_ERROR_CLEAN' as const;
export const RETRIEVE_CARD_FINISHED_SET = 'RETRIEVE_CARD_FINISHED_SET' as const;
export const RETRIEVE_CARD_RESULTS_SET = 'RETRIEVE_CARD_RESULTS_SET' as const;
export const RETRIEVE_CARD_ERROR_SET = 'RETRIEVE_CARD_ERROR_SET' as const;
export const RETRIEVE_CARD_ERROR_CLEAN = 'RETRIEVE_CARD_ERROR_CLEAN' as const;
/**
 * The word order changes within the group: CARD_CREATE, but RETRIEVE_CARD and UPDATE_CARD. Each of
 * the three requests has its own results, finished and error types, so they don't overwrite one
 * another's type.
 */
export const UPDATE_CARD_RESULTS_SET = 'UPDATE_CARD_RESULTS_SET' as const;
export const UPDATE_CARD_FINISHED_SET = 'UPDATE_CARD_FINISHED_SET' as const;
export const UPDATE_CARD_ERROR_SET = 'UPDATE_CARD_ERROR_SET' as const;
export const UPDATE_CARD_ERROR_CLEAN = 'UPDATE_CARD_ERROR_CLEAN' as const;

// createDiscount
export const CREATE_DISCOUNT_FINISHED_SET = 'CREATE_DISCOUNT_FINISHED_SET' as const;
export const CREATE_DISCOUNT_RESULTS_SET = 'CREATE_DISCOUNT_RESULTS_SET' as const;

// policyTranslation
export const HOTEL_POLICY_TRANSLATION_SET = 'HOTEL_POLICY_TRANSLATION_SET' as const;
/**
 * Cleans the translation, while HOTEL_POLICY_TRANSLATION_ERROR_CLEAN below is the separate type
 * for its error.
 */
export const HOTEL_POLICY_TRANSLATION_CLEAN = 'HOTEL_POLICY_TRANSLATION_CLEAN' as const;
export const HOTEL_POLICY_TRANSLATION_FINISHED_SET = 'HOTEL_POLICY_TRANSLATION_FINISHED_SET' as const;
export const HOTEL_POLICY_TRANSLATION_ERROR_SET = 'HOTEL_POLICY_TRANSLATION_ERROR_SET' as const;
export const HOTEL_POLICY_TRANSLATION_ERROR_CLEAN = 'HOTEL_POLICY_TRANSLATION_ERROR_CLEAN' as const;

// disablePrecheck
export const DISABLE_PRECHECK_FLAG_SET = 'DISABLE_PRECHECK_FLAG_SET' as const;

// getHotelsViewHistory
export const HOTELS_VIEW_HISTORY_ERROR_SET = 'HOTELS_VIEW_HISTORY_ERROR_SET' as const;
export const HOTELS_VIEW_HISTORY_SET = 'HOTELS_VIEW_HISTORY_SET' as const;
export const HOTELS_VIEW_HISTORY_FINISHED_SET = 'HOTELS_VIEW_HISTORY_FINISHED_SET' as const;
/**
 * This text is contained in the DELETE and SAVE types below, which end in the same four ways.
 * Compare whole values, since a test with `includes` would match all three.
 */
export const HOTELS_VIEW_HISTORY_CLEAR = 'HOTELS_VIEW_HISTORY_CLEAR' as const;

// deleteHotelsViewHistory
export const DELETE_HOTELS_VIEW_HISTORY_ERROR_SET = 'DELETE_HOTELS_VIEW_HISTORY_ERROR_SET' as const;
export const DELETE_HOTELS_VIEW_HISTORY_SET = 'DELETE_HOTELS_VIEW_HISTORY_SET' as const;
export const DELETE_HOTELS_VIEW_HISTORY_FINISHED_SET = 'DELETE_HOTELS_VIEW_HISTORY_FINISHED_SET' as const;
export const DELETE_HOTELS_VIEW_HISTORY_CLEAR = 'DELETE_HOTELS_VIEW_HISTORY_CLEAR' as const;

// correlationId
export const CORRELATION_ID_SET = 'CORRELATION_ID_SET' as const;

// No slice holds these: the answer to saving a viewed hotel changes nothing on show.
export const SAVE_HOTELS_VIEW_HISTORY_ERROR_SET = 'SAVE_HOTELS_VIEW_HISTORY_ERROR_SET' as const;
export const SAVE_HOTELS_VIEW_HISTORY_SET = 'SAVE_HOTELS_VIEW_HISTORY_SET' as const;
export const SAVE_HOTELS_VIEW_HISTORY_FINISHED_SET = 'SAVE_HOTELS_VIEW_HISTORY_FINISHED_SET' as const;
export const SAVE_HOTELS_VIEW_HISTORY_CLEAR = 'SAVE_HOTELS_VIEW_HISTORY_CLEAR' as const;

// No slice: the action tracker turns it into the event of leaving for a partner.
export const GO_TO_SITE = 'GO_TO_SITE' as const;

// Reserved: nothing sends or handles them.
export const HOTEL_MAP_ENTITY_SET = 'HOTEL_MAP_ENTITY_SET' as const;
export const IDENTITY_SET = 'IDENTITY_SET' as const;
