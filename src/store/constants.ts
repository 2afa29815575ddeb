/** Filter keys: the `type` of an applied filter, and its key in the `filters` slice. */
export const PRICE_BUCKETS = 'price_buckets';
export const STARS = 'stars';
export const RATING = 'rating';
export const GUEST_RATING = 'guest_rating';
export const GUEST_TYPE = 'guest_type';
export const MEAL_PLAN = 'meal_plan';
export const CANCELLATION = 'cancellation';
export const AMENITIES = 'amenities';
export const PROPERTY_TYPE = 'property_type';
export const CHAIN = 'chain';
export const DISTRICT = 'district';
export const COVID = 'covid';
export const POI = 'poi';
export const PAY_TYPE = 'pay_type';
export const DISCOUNTS = 'discounts';

/** The filter types that a search may bring along as prefilters. */
export const ALLFILTERTYPES: readonly string[] = [
  STARS,
  PROPERTY_TYPE,
  MEAL_PLAN,
  RATING,
  GUEST_RATING,
  GUEST_TYPE,
  CANCELLATION,
  DISCOUNTS,
  AMENITIES,
];

/** Filter key → the filter's name in analytics events. */
export const FILTER_TYPE = {
  [STARS]: 'STARS_FILTER',
  [PRICE_BUCKETS]: 'PRICE_FILTER',
  [PROPERTY_TYPE]: 'PROPERTY_TYPE_FILTER',
  [CANCELLATION]: 'CANCELLATION_FILTER',
  [MEAL_PLAN]: 'MEAL_PLAN_FILTER',
  [RATING]: 'RATING_FILTER',
  [GUEST_RATING]: 'RATING_FILTER',
  [DISCOUNTS]: 'DISCOUNT_TYPE_FILTER',
  [AMENITIES]: 'AMENITIES_FILTER',
  [GUEST_TYPE]: 'GUEST_TYPE_FILTER',
  [CHAIN]: 'CHAIN_FILTER',
  [DISTRICT]: 'DISTRICT_FILTER',
} as const;

/** Sort key → the sort's name in analytics events. */
export const SORTING_TYPE = {
  relevance: 'RELEVANCE',
  price: 'PRICE',
  distance: 'DISTANCE',
  hotel_rating: 'HOTEL_RATING',
  stars: 'STARS',
} as const;

/** How many options a filter group shows before the traveller asks for more. */
export const FILTER_ITEM_NUMBER = 4;
export const POI_FILTER_ITEM_NUMBER = 4;

/** Fewer make no carousel. */
export const MIN_RECOMMENDED_HOTELS = 3;

export const HOTELSTRAFFICSOURCE = {
  flightPQS: 'FLIGHT_PQS',
  combinedSearch: 'combined_search',
  notificationPush: 'notification_push',
} as const;

/** A search keeps its campaign only when it came from one of these. */
export const DISCOUNT_TRAFFICSOURCES: readonly string[] = Object.values(HOTELSTRAFFICSOURCE);

export const DISCOUNT_TYPE = { coupon: 1, directDiscount: 2 } as const;

/** Closed-user-group deals with a picture of their own; the others show the deal's icons. */
export const CUG_TYPE_IMAGE: readonly string[] = [
  'fly_stay_save',
  'hotel_booked',
  'hotel_customer',
  'car_booked',
  'car_customer',
  'loyalty',
];

/** Where a hotel image is placed, as image-load events report it. */
export const PLACEMENT_TYPEENUM = {
  unsetHotelImage: 'UNSET_HOTEL_IMAGE_PLACEMENT_TYPE',
  dayviewHotelCard: 'HOTEL_DAYVIEW_HOTEL_CARD',
  hotelDetailFirstImage: 'HOTEL_DETAIL_FIRST_IMAGE',
  HotelDetailDeals: 'HOTEL_DETAIL_DEALS',
} as const;

export const PAYMENT_METHODS = { CardPay: 'cardPay', ApplePay: 'applePay' } as const;

export const APPLE_PAY_CARD_NETWORKS_MAPPINGS: readonly { cardCode: string; cardNetwork: string }[] = [
  { cardCode: 'visa', cardNetwork: 'VI' },
  { cardCode: 'master-card', cardNetwork: 'CA' },
  { cardCode: 'jcb', cardNetwork: 'JC' },
  { cardCode: 'american-express', cardNetwork: 'AX' },
  { cardCode: 'maestro', cardNetwork: 'SW' },
  { cardCode: 'discover', cardNetwork: 'DS' },
];

export const BookingStatus = Object.freeze({
  STATUS_PENDING: 'PENDING',
  STATUS_CONFIRMED: 'CONFIRMED',
  STATUS_ACCEPTED: 'ACCEPTED',
  STATUS_UNCONFIRMED: 'UNCONFIRMED',
  STATUS_INVALID: 'INVALID',
  STATUS_FAILED: 'FAILED',
  STATUS_PRICE_CHANGE: 'PRICE CHANGE',
  STATUS_3DSECURE: '3DSECURE',
});

/** Where the gallery takes its pictures from. */
export const HOTEL_DETAILS_IMAGE_DATA_SOURCE_NAME = 'hotelDetails';
export const HOTEL_ROOM_MAPPING_IMAGE_DATA_SOURCE_NAME = 'hotelRoomMapping';
export const BOOKING_DETAILS_IMAGE_DATA_SOURCE_NAME = 'bookingDetails';
export const HOTEL_REVIEWS_IMAGE_DATA_SOURCE_NAME = 'hotelReviews';

/** The gallery category that shows every picture. */
export const GALLERY_FILTER_ALL = 'All';
/** Categories of pictures that aren't the hotel's own photos. A video comes as its still picture. */
export const GALLERY_CATEGORY_TRAVELLER = 'Traveller';
export const GALLERY_CATEGORY_VIDEO = 'Video';

export const TRANSLATED_BY_GOOGLE_LINK = 'https://translate.google.com/';

/** The booking partner's help page, for as long as no reply names a better one. */
export const PARTNER_SUPPORT_ADDRESS = 'https://partner.example.com/help/';
