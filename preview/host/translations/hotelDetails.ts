/** So many hotels of one kind are asked for. */
const MOST_RECOMMENDED = 15;

/**
 * The spread makes fourteen keys: `place` runs from 0 to 13, so the numbers run from 2
 * (`hdb_day_view_general_2_most_booked_with_us`) to 15. There is no key with a 1; the one without
 * a number is in `searchResults`. If the length changes, the `+ 2` must still fit it. The test of
 * the translations accepts a key with a computed ending as soon as one known key shares its
 * beginning, so it wouldn't notice a number missing here. When the tables are merged, a key
 * repeated here replaces the one in `searchResults`, and `rates` and later tables replace this
 * one.
 */
export const hotelDetails = {
  hdb_label_reviews: 'Reviews',
  hdb_label_location: 'Location',
  hdb_label_details: 'Details',
  hdb_see_all: 'See all',
  hdb_save: 'Save',
  hdb_aria_share: 'Share',
  hdb_done: 'Done',
  hdb_edit_details: 'Your search',
  hdb_dates: 'Dates',
  HotelStay_label_Ages_of_children: 'How old are the children?',
  hdb_rooms_1_room: '1 room',
  hdb_rooms_X_rooms: '{rooms} rooms',

  hdb_reviews_hotel_rating: 'Guest rating',
  hdb_new_reviews_title: 'What guests say',
  hdb_guests_on_social: 'Guests’ own photos',
  hdb_hotel_description: 'About this hotel',
  hdb_hotel_policies: 'Good to know',
  hdb_label_free: 'Free',
  hdb_label_pay: 'Extra charge',
  hdb_reviews_see_original: 'See original',
  hdb_reviews_see_translation: 'Translate',

  HOTELS_LABEL_DETAIL_Section_Location: 'Location',
  hdb_hotels_detail_good_location: 'Good location',
  hdb_hotels_details_excellent_location: 'Excellent location',
  hdb_hotels_details_exceptional_location: 'Exceptional location',
  Hotel_card_location_label: 'Guests love the location: {score}',

  hdb_label_recommendGeneralSimilarHotels: 'You may also like',
  hdb_label_similar_hotels_near_by: 'Similar and nearby',
  hdb_label_most_recommend_hotels: 'Most recommended',
  hdb_label_most_popular_hotels: 'Most booked',
  hdb_label_most_reviewed_hotels: 'Most reviewed',
  hdb_label_hotels_with_highest_guest_ratings: 'Rated highest',
  ...Object.fromEntries(
    Array.from({ length: MOST_RECOMMENDED - 1 }, (_, place) => [
      `hdb_day_view_general_${place + 2}_most_booked_with_us`,
      'Among the most booked with us',
    ]),
  ),

  save_hotels_onboarding_title: 'Save or share this hotel',
  save_hotels_onboarding_message:
    'Press the heart, and you find it in your trips whenever you want to compare or book.',
  TRIPS_LABEL_saved_flights_onboarding_confirm: 'Got it',

  hdb_network_error_title: 'We couldn’t load this',
  hdb_network_error_text: 'Check your connection and try again in a moment.',
  hdb_network_error_button: 'Go back',

  hdb_metaPrice_consistency_linkMessage: 'Why prices can differ',
  hdb_metaPrice_consistency_tipsDescription:
    'Prices come from booking sites and can change before we hear of it. The site that you book with has the last word.',
  hdb_metaPrice_consistency_tipsRemind: 'Check the price once more before you pay.',
  hdb_trelk_legal_disclaimer_how_affect_ranking: 'How offers are ranked, and why prices can differ',
  hdb_trelk_legal_disclaimer_deal_sorted:
    'Offers are sorted by price, the lowest first. What partners pay us doesn’t change the order.',
  hdb_trelk_legal_disclaimer_how_quorvel_works: 'How we work',
};
