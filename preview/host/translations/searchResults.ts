/*
 * Supplies the English texts around a list of found hotels: cards, sorting, empty results, notices
 * and what a screen reader says. Fixed texts stand beside families of keys that `oneToNineTexts`
 * generates, one key for each count from 1 to 9, and each family has one more key for other
 * counts. The result is a plain object, built once when the module loads and then merged into
 * `translations`. There it replaces equal keys of `common`, `filters` and `searchControls`, and
 * gives way to the tables spread after it.
 */
import { oneToNineTexts } from './counts';

/**
 * The keys must match the app's letter for letter, and the families end differently: `X_reviews`
 * on the cards, a small `x` for positive reviews and travellers, `Other` after `show_hotels`,
 * which has no underscore before its number either. `oneToNineTexts` replaces just `{count}`, so
 * `{num}` and `{hotels}` stay in the text: `hdb_dayview_hotel_card_1_reviews` is “1 review”, but
 * the key with 2 still reads “{num} reviews”. Names in braces are part of the contract with the
 * caller and can't be reworded like the rest. Some texts end in a space, a comma or a colon, which
 * keeps them apart from whatever is put after them.
 */
export const searchResults = {
  hdb_dayview_sort_filter_button: 'Sort and filter',
  hdb_hotelsbrowsed_page_title: 'Hotels you’ve viewed',
  hdb_more_info_search_results: 'About these results',
  hdb_dayview_searchingProvider_text: 'Searching {partner}',
  hdb_current_location: 'Your location',
  hdb_label_city_centre: 'City centre',

  hdb_dayview_hotel_card_a_night: 'a night',
  hdb_dayview_hotel_card_total: 'total',
  hdb_not_available: 'Not available',
  ...oneToNineTexts(count => `hdb_dayview_hotel_card_${count}_reviews`, '1 review', '{num} reviews'),
  hdb_dayview_hotel_card_X_reviews: '{num} reviews',

  hdb_aria_option: 'Hotel {position}:',
  hdb_aria_discount: 'Save {discount}%',
  hdb_aria_partner: 'with {partner},',
  hdb_aria_originPriceOneNight: 'was {price} a night',
  hdb_aria_originPriceTotal: 'was {price} for the whole stay',
  hdb_aria_trip_advisor_reviews_and_ratings: 'Rated {rating} out of 5 in {reviews} reviews',
  hdb_aria_oneAmenity: '{amenity}.',
  hdb_aria_multiAmenity: '{amenities} and {amenity}.',

  hdb_day_view_general_highest_rated_by_travellers: 'Rated highest by travellers',
  hdb_day_view_general_most_booked_with_us: 'Booked most with us',
  ...oneToNineTexts(
    count => `hdb_day_view_general_${count}_positive_reviews`,
    '1 positive review',
    '{num} positive reviews',
  ),
  hdb_day_view_general_x_positive_reviews: '{num} positive reviews',
  ...oneToNineTexts(
    count => `hdb_day_view_general_reviewed_by_${count}_travellers`,
    'Reviewed by 1 traveller',
    'Reviewed by {num} travellers',
  ),
  hdb_day_view_general_reviewed_by_x_travellers: 'Reviewed by {num} travellers',

  hdb_label_room_filter: 'Narrow it down',
  hdb_only_show_discounts: 'Deals only',
  hdb_filters_value_show_deals: 'Deals only',

  hdb_no_hotels_available: 'No rooms left here for these dates',
  hdb_change_date_or_location: 'Try other dates or a place nearby.',
  hdb_searchPageError_label_filters_no_hotels_view_other_options:
    'This hotel has no rooms for your dates. Here are others nearby.',
  hdb_searchPageError_label_filters_not_find_search_any: 'No hotel matches all your filters.',
  hdb_searchPageError_label_filters_not_find_search_any_more: 'No more hotels match your filters',
  hdb_searchPageError_label_filters_not_find_any_more_near_location: 'No more hotels near {location}',
  hdb_searchPageError_label_filters_other_hotels_near_location_withTag:
    'Other hotels near <style0>{location}</style0>',
  hdb_searchPageError_label_filters_remove_try_again: 'Remove a filter to see more',
  hdb_searchPageError_label_filters_remove_see_more_options: 'Remove a filter to see more hotels',
  ...oneToNineTexts(
    count => `hdb_searchPageError_label_filters_clear_show_hotels${count}`,
    'Clear filters and show {hotels} hotel',
    'Clear filters and show {hotels} hotels',
  ),
  hdb_searchPageError_label_filters_clear_show_hotelsOther: 'Clear filters and show {hotels} hotels',

  HOTELS_LABEL_DAYVIEW_About_Results: 'About these results. ',
  hdb_searchResults_label_aboutBestOrderTitle: 'How we sort',
  hdb_searchResults_label_aboutBestOrderDesc1:
    '“Best” weighs price, guest rating, distance and how often travellers choose a hotel.',
  hdb_searchResults_label_aboutBestOrderDesc2:
    'What partners pay us never moves a hotel up. Choose another order whenever you like.',
  hdb_searchResults_label_aboutWhereTitle: 'Where prices come from',
  hdb_searchResults_label_searchResultsDescription4:
    'We compare offers from hotels and booking sites. Some of them pay us when you book. ',
  hdb_searchResults_label_searchResultsDescription5:
    'Other sites may have offers that we don’t show, and prices can change until you book.',

  hdb_lets_get_started: 'Where would you like to stay?',
  hdb_search_to_see_best_deals: 'Search to see today’s prices.',
  hdb_search_hotels: 'Search hotels',

  hdb_crimea_warning_title: 'Before you book',
  hdb_label_crimea_banner:
    'Check your government’s travel advice for this region. Some services may be limited there.',

  hdb_directDiscount_banner_description:
    'Because you booked a flight: {strong}{discount}% off{/strong} selected hotels for another {strong}{time}{/strong}.',
  hdb_DirectDiscount_banner_link_show_all_deals: 'Show me all deals',
  hdb_directDiscount_loading_content: 'Looking up your deals',

  hdb_priceChange_modal_title: 'Prices may have changed',
  hdb_priceChange_modal_description_refresh: 'Refresh your search to see the latest prices.',
  hdb_button_refreshSearch: 'Refresh search',
  hdb_priceAlerts_label_successButtonText: 'Back to results',
  hdb_welcome_back: 'Welcome back',
  hdb_search_expired_15_mins: 'Your search is more than 15 minutes old. Refresh it to see the latest prices.',
};
