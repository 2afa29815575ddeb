import { Platform } from 'react-native';
import * as pages from '@/platform/screenKeys';
import { registerScreen, type ScreenRegistration } from './registerScreen';

interface ScreenRow {
  page: string;
  /** Only loads the module; a row without it opens a notice until its screen is built. */
  load?: ScreenRegistration['screenProvider'];
  only?: 'ios';
}

/** Every page that the host can open, in the order in which it learns of them. */
const screens: readonly ScreenRow[] = [
  {
    page: pages.hotelDayViewPageKey,
    load: () => require('@/features/HotelsDirectBooking/scenes/HotelsDayview/HotelsDayViewScreen').default,
  },
  { page: pages.hotelDetailsPageKey },
  { page: pages.hotelRatesPageKey },
  { page: pages.checkoutPageKey },
  { page: pages.hotelMapplusKey },
  { page: pages.galleryPageKey },
  { page: pages.newHotelReviewsPageKey },
  { page: pages.hotelBookingDetailPageKey },
  { page: pages.hotelsBrowsedKey },
  { page: pages.hotelPoliciesPageKey },
  { page: pages.webViewPageKey },
  { page: pages.hotelAmenitiesPageKey },
  { page: pages.hotelBookingDetailEmailKey },
  { page: pages.hotelTaxiHelperKey },
  { page: pages.nearbyMapPlusPageKey },
  { page: pages.bookingConfirmationPageKey },
  { page: pages.similarHotelsPageKey, only: 'ios' },
  { page: pages.hotelRecommendPageKey, only: 'ios' },
];

const loadNotice = () => require('./NoticeScreen').default;

export const registerScreens = () => {
  for (const { page, load = loadNotice, only = Platform.OS } of screens) {
    if (only === Platform.OS) registerScreen({ name: page, screenProvider: load });
  }
};
