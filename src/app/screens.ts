/*
 * Holds the table that ties each page name to the module of its screen, and registers the rows
 * that fit the phone. `registerScreens` loads no screen itself: it hands `registerScreen` a
 * function for each row, and the screen's module is required when that function is called. The row
 * types check at compile time that a page and its component agree on their properties. The order
 * of the rows is the order of registration.
 */
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import * as pages from '@/platform/screenKeys';
import type { HostProperties, PageName, PageProperties } from './payloads';
import { registerScreen } from './registerScreen';

/** The screen takes what its page is opened with, or the row doesn't compile. */
interface RowOf<Page extends PageName> {
  /**
   * A single page name, not the whole union: it picks the properties against which `load` is
   * checked.
   */
  page: Page;
  /**
   * `NonNullable` drops the null or undefined of a page that may be opened with nothing, so the
   * component's own properties are compared with the record alone.
   */
  load(): { default: ComponentType<NonNullable<PageProperties[Page]> & HostProperties> };
  /**
   * Left out, the page is registered on every platform.
   */
  only?: 'ios';
}

/**
 * Builds one row type for each page and joins them in a union. A plain `RowOf<PageName>` would
 * lose the tie between a page and its own properties.
 */
type ScreenRow = { [Page in PageName]: RowOf<Page> }[PageName];

/** Three pages show a hotel: iOS knows them by where they are opened from. */
const loadHotelDetails =
  (): typeof import('@/features/HotelsDirectBooking/scenes/HotelOverallDetails/HotelDetailsPage') =>
    require('@/features/HotelsDirectBooking/scenes/HotelOverallDetails/HotelDetailsPage');

/** Every page that the host can open, in the order in which it learns of them. */
const screens: readonly ScreenRow[] = [
  {
    page: pages.hotelDayViewPageKey,
    // The path stands twice in each loader, and both must name the same module. `typeof import` is
    // only a type and loads nothing, while `require` alone would give `any` and switch off the
    // check of the row. Nothing compares the two paths.
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelsDayview/HotelsDayViewScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelsDayview/HotelsDayViewScreen'),
  },
  { page: pages.hotelDetailsPageKey, load: loadHotelDetails },
  {
    page: pages.hotelRatesPageKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelRates/HotelRatesScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelRates/HotelRatesScreen'),
  },
  {
    page: pages.checkoutPageKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/Checkout/CheckoutScreen') =>
      require('@/features/HotelsDirectBooking/scenes/Checkout/CheckoutScreen'),
  },
  {
    page: pages.hotelMapplusKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelMapPlus/HotelMapPlusScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelMapPlus/HotelMapPlusScreen'),
  },
  {
    page: pages.galleryPageKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HDBGallery/HDBGalleryScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HDBGallery/HDBGalleryScreen'),
  },
  {
    page: pages.newHotelReviewsPageKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/NewHotelReviews/NewHotelReviewsScreen') =>
      require('@/features/HotelsDirectBooking/scenes/NewHotelReviews/NewHotelReviewsScreen'),
  },
  {
    page: pages.hotelBookingDetailPageKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelBookingDetail/HotelBookingDetailScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelBookingDetail/HotelBookingDetailScreen'),
  },
  {
    page: pages.hotelsBrowsedKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelsBrowsed/HotelsBrowsedScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelsBrowsed/HotelsBrowsedScreen'),
  },
  {
    page: pages.hotelPoliciesPageKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelPolicies/HotelPoliciesScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelPolicies/HotelPoliciesScreen'),
  },
  {
    page: pages.webViewPageKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelWebView/HotelWebViewScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelWebView/HotelWebViewScreen'),
  },
  {
    page: pages.hotelAmenitiesPageKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelAmenities/HotelAmenitiesScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelAmenities/HotelAmenitiesScreen'),
  },
  {
    page: pages.hotelBookingDetailEmailKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelBookingDetailEmail/HotelBookingDetailEmailScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelBookingDetailEmail/HotelBookingDetailEmailScreen'),
  },
  {
    page: pages.hotelTaxiHelperKey,
    // The host knows a page by the value of its key, which needn't look like the component's name:
    // this one is 'HotelTaxiHelperKey', and the next is 'nearbyMapPlusPageKey'. Renaming a
    // component is harmless to the host, changing a value isn't.
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/HotelTaxiHelper/HotelTaxiHelperScreen') =>
      require('@/features/HotelsDirectBooking/scenes/HotelTaxiHelper/HotelTaxiHelperScreen'),
  },
  {
    page: pages.nearbyMapPlusPageKey,
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/NearbyMap/NearbyMapScreen') =>
      require('@/features/HotelsDirectBooking/scenes/NearbyMap/NearbyMapScreen'),
  },
  {
    page: pages.bookingConfirmationPageKey,
    // The last of the sixteen pages that both phones have. The iOS rows follow it, so the list for
    // Android is the beginning of the one for iOS.
    load: (): typeof import('@/features/HotelsDirectBooking/scenes/BookingConfirmation/BookingConfirmationScreen') =>
      require('@/features/HotelsDirectBooking/scenes/BookingConfirmation/BookingConfirmationScreen'),
  },
  { page: pages.similarHotelsPageKey, load: loadHotelDetails, only: 'ios' },
  { page: pages.hotelRecommendPageKey, load: loadHotelDetails, only: 'ios' },
];

export const registerScreens = () => {
  // A row without `only` takes the current platform and so passes the test below. On Android the
  // checkout gets 'android' and is registered, while the page of similar hotels keeps 'ios' and is
  // skipped.
  for (const { page, load, only = Platform.OS } of screens) {
    if (only === Platform.OS) {
      // The arrow function puts off `load()` until the screen is asked for; calling it here would
      // load every screen at the start. The cast is needed because the loop sees a union of
      // components with different properties, each already checked in its row.
      registerScreen({ name: page, screenProvider: () => load().default as ComponentType });
    }
  }
};
