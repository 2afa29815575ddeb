/**
 * The names by which the host and the app call a page. Screens are registered, opened and reported under
 * them, so the host relies on every letter, odd spellings included.
 */
export const hotelDayViewPageKey = 'HotelsDayView';
export const hotelDetailsPageKey = 'HDBHotelDetails';
export const hotelRatesPageKey = 'HDBHotelRates';
export const checkoutPageKey = 'HDBCheckout';
export const galleryPageKey = 'HDBGallery';
export const newHotelReviewsPageKey = 'NewHotelReviews';
export const hotelBookingDetailPageKey = 'HotelBookingDetail';
export const hotelsBrowsedKey = 'HotelsBrowsed';
export const hotelPoliciesPageKey = 'HotelPolicies';
export const webViewPageKey = 'HotelWebView';
export const hotelAmenitiesPageKey = 'HotelAmenities';
export const hotelBookingDetailEmailKey = 'HotelBookingDetailEmail';
export const hotelMapplusKey = 'HotelMapplus';
export const hotelTaxiHelperKey = 'HotelTaxiHelperKey';
export const nearbyMapPlusPageKey = 'nearbyMapPlusPageKey';
export const bookingConfirmationPageKey = 'HDBBookingConfirmation';

/** Registered on iOS only; both open the hotel details. */
export const similarHotelsPageKey = 'HDBSimilarHotel';
export const hotelRecommendPageKey = 'HDBHotelRecommend';

/** Pages that the host draws itself. */
export const hotelDetailsShare = 'HotelDetailsShare';
export const bookingDetailEntryKey = 'BookingDetailEntry';
export const bookingDetailEntryIOSPageKey = 'BookingDetailsEntry';

/** No page: names the map in monitoring events. */
export const hotelsMapKey = 'HotelsMapKey';
