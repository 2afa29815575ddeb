import { oneToNineTexts } from './counts';

/** Texts that several screens share: counts, buttons, deals. */
export const common = {
  LABEL_COMMON_Cancel: 'Cancel',
  LABEL_CARHIRE_DBOOK_Payment_Leave_Modal_Button_Cancel: 'Cancel',
  BC_error_ok_button: 'OK',
  hdb_apply: 'Apply',
  hdb_button_select: 'Select',
  hdb_aria_back: 'Back',
  hdb_aria_forward: 'Forward',
  hdb_cancellation_close_button: 'Close',
  hdb_clear: 'Clear',
  hdb_label_viewLess: 'View less',
  hdb_label_viewMore: 'View more',
  hdb_map: 'Map',
  hdb_refresh: 'Refresh',
  hdb_reviews_got_it: 'Got it',
  hdb_see_less: 'See less',
  hdb_see_more: 'See more',
  hdb_something_went_wrong: 'Something went wrong',
  hdb_working_hard_to_fix: 'We’re working on a fix. Please try again in a moment.',

  LABEL_COMMON_night: '{nights} night',
  LABEL_COMMON_nightsX: '{nights} nights',

  hdb_label_common_guests_0: '{guests} guests',
  hdb_label_common_guest: '{guests} guest',
  hdb_label_common_guests_2: '{guests} guests',
  hdb_label_common_guests_3: '{guests} guests',
  hdb_label_common_guests_4: '{guests} guests',
  hdb_label_common_guests: '{guests} guests',

  ...oneToNineTexts(count => `hdb_adult_num_${count}`, '{adults} adult', '{adults} adults'),
  hdb_adult_num_X: '{adults} adults',

  hdb_children_num_0: '{children} children',
  ...oneToNineTexts(count => `hdb_children_num_${count}`, '{children} child', '{children} children'),
  hdb_children_num_X: '{children} children',
  hdb_children_1_children: '{children} child',
  hdb_children_2_children: '{children} children',
  hdb_children_3_children: '{children} children',
  hdb_children_4_children: '{children} children',
  hdb_children_5_children: '{children} children',

  hdb_children_age_0: 'Under 1',
  ...oneToNineTexts(count => `hdb_children_age_${count}`, '{age} year', '{age} years'),
  hdb_children_age_X: '{age} years',

  ...oneToNineTexts(
    count => (count === 1 ? 'hdb_total_for_1_night' : `hdb_total_for_${count}_nights`),
    'Total for {nights} night',
    'Total for {nights} nights',
  ),
  hdb_total_for_X_nights: 'Total for {nights} nights',

  ...oneToNineTexts(
    count => (count === 1 ? 'hdb_from_1_site' : `hdb_from_${count}_sites`),
    'Lowest price from {sites} site',
    'Lowest price from {sites} sites',
  ),
  hdb_from_x_sites: 'Lowest price from {sites} sites',

  ...oneToNineTexts(count => `hdb_${count}_reviews`, '{reviews} review', '{reviews} reviews'),
  hdb_X_reviews: '{reviews} reviews',
  ...oneToNineTexts(count => `hdb_Reviews_label_${count}`, '{reviews} review', '{reviews} reviews'),
  hdb_Reviews_label_X: '{reviews} reviews',

  hdb_hotelCard_label_savePercentage: 'Save {discount}%',
  hdb_exclusive_you_save_amt: 'You save {tag}{amount}{/tag}',
  hdb_exclusive_you_save_percent: 'You save {tag}{percent}%{/tag}',
  hdb_label_fromPrice: 'from {tag}{price}{/tag}',

  hdb_directDiscount_badge_tooltipModal_header: 'Save {discount}% on this stay',
  hdb_directDiscount_badge_tooltipModal_content:
    'Because you booked a flight with us, {partnerName} takes this off the price. The offer ends in {strong}{time}{/strong}.',
  hdb_directDiscount_days1: '{days} day',
  hdb_directDiscount_daysOther: '{days} days',
  hdb_DirectDiscount_banner_hour: '@@hours@@ hour',
  hdb_DirectDiscount_banner_hours: '@@hours@@ hours',
  hdb_DirectDiscount_banner_time_day_hour: '{days} day and {hours} hour',
  hdb_DirectDiscount_banner_time_day_hours: '{days} day and {hours} hours',
  hdb_DirectDiscount_banner_time_days_hour: '{days} days and {hours} hour',
  hdb_DirectDiscount_banner_time_days_hours: '{days} days and {hours} hours',
  hdb_DirectDiscount_banner_time_hour_minute: '{hours} hour and {minutes} minute',
  hdb_DirectDiscount_banner_time_hour_minutes: '{hours} hour and {minutes} minutes',
  hdb_DirectDiscount_banner_time_hours_minute: '{hours} hours and {minutes} minute',
  hdb_DirectDiscount_banner_time_hours_minutes: '{hours} hours and {minutes} minutes',
  hdb_DirectDiscount_banner_time_minute: '1 minute',
  hdb_DirectDiscount_banner_time_minutes: '{minutes} minutes',

  hdb_room_rates_details_partner_provides: 'Booked here, provided by {partner}',
  hdb_meta_room_rate_detail_partner_info: 'You book this on the website of {partner}',
  hdb_hotel_details_copied: '<style0>{detail}</style0> copied',
  Partner_reviews_title: 'Reviews from {partner_name}',
  hbd_booking_details_partner: 'Booked with {partner_name}',
  hdb_confirmation_label_contact_unconfirmed_link: 'Questions? Ask {partner_name}.',
};
