import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import * as pages from '@/platform/screenKeys';
import { type ActionName, type EventDetail, logNewRelicEvents } from './monitoring';

/** What background events call a page. The reports know these names, so they stay apart from the page names. */
export const screenEventNames = {
  [pages.hotelDayViewPageKey]: 'DayView',
  [pages.hotelDetailsPageKey]: 'HotelOverallDetailsPage',
  [pages.hotelRatesPageKey]: 'RatesScreen',
  [pages.checkoutPageKey]: 'Checkout',
  [pages.hotelMapplusKey]: 'HotelMapPlus',
  [pages.hotelsBrowsedKey]: 'HotelsBrowsed',
  [pages.hotelBookingDetailPageKey]: 'HotelBookingDetailV2Page',
  [pages.hotelBookingDetailEmailKey]: 'HotelBookingDetailEmail',
  [pages.hotelTaxiHelperKey]: 'TaxiHelper',
  [pages.newHotelReviewsPageKey]: 'newHotelReviews',
  [pages.hotelPoliciesPageKey]: 'HotelPoliciesPage',
  [pages.hotelAmenitiesPageKey]: 'HotelAmenitiesPage',
  [pages.nearbyMapPlusPageKey]: 'HotelNearbyMap',
} as const;

export const dayViewScreenName = screenEventNames[pages.hotelDayViewPageKey];
export const detailsScreenName = screenEventNames[pages.hotelDetailsPageKey];

/** The full name of a background event, for shared components that are told the screen they stand on. */
export const eventNameOn = (analyticsScreen: string, name: string) =>
  `${analyticsPrefix}${analyticsScreen}_${name}`;

/**
 * How a screen reports. `log('Loaded')` sends "Hotels_DayView_Loaded"; some names go on with a second
 * underscore, because the reports know them so. `monitor` goes to the monitoring service.
 */
export const reporterOf = (page: keyof typeof screenEventNames) => ({
  /** What names the screen as a whole: "Hotels_DayView". */
  eventName: `${analyticsPrefix}${screenEventNames[page]}`,
  log: (name: string, record: EventRecord = {}) =>
    logBackgroundEvent(eventNameOn(screenEventNames[page], name), record),
  monitor: (
    action: ActionName,
    detail: EventDetail,
    data: EventRecord = {},
    component: string | null = null,
  ) => logNewRelicEvents(page, component, action, detail, data),
});

/** The visit that a search or a hotel on show belongs to, as most reports ask for it. */
export const visitOf = ({
  trafficSource = '',
  impressionId = '',
}: {
  trafficSource?: string;
  impressionId?: string;
}) => ({ trafficSource, impressionId });
