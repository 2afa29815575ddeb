/*
 * Turns what happens on the details page into analytics reports. Callers pass in the query, the
 * prices or the hotel, and a function picks out the values its reports need and sends them, often
 * to several channels that expect them in different shapes. Nothing is kept between calls, so a
 * report is only as current as the arguments it gets. The values shared by several channels are
 * worked out once at the top of a function, which keeps those reports in agreement.
 */
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { HotelsContentLoadedEvents } from '@/analytics/events/HotelsContentLoadedEvents';
import { logExperimentChokePoint } from '@/analytics/events/logExperimentChokePoint';
import { SaveHotelEvents } from '@/analytics/events/SaveHotelEvents';
import { harmless } from '@/analytics/harmless';
import {
  ActionNames,
  EventDetails,
  HotelContents,
  logNewRelicEvents,
  ScreenNames,
} from '@/analytics/monitoring';
import { detailsScreenName, reporterOf, visitOf } from '@/analytics/screenEvents';
import { logAppLevelEvent } from '@/app/appLevelEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import type { HotelToSave } from '@/platform/savedHotelsBridge';
import { hotelDetailsPageKey } from '@/platform/screenKeys';
import type { CheapestPrice, Prices } from '@/store/model/prices';
import type { QueryParameters } from '@/store/slices/queryParameters';

/**
 * Both are bound to this page's key, so the calls below give just the event.
 * `log('HotelDetailsShare')` reaches the host as
 * 'Hotels_HotelOverallDetailsPage_HotelDetailsShare', with an empty object where no details are
 * given.
 */
const { log, monitor } = reporterOf(hotelDetailsPageKey);

/** Where the traveller comes from when the page is in front again. The reports know the texts, odd spelling included. */
export type ViewedEventOrigin =
  | 'External'
  | 'HotelsDayView'
  | 'Gallery'
  | 'NearbyMapPlus'
  | 'HotelPolicies'
  | 'HotelDetails'
  | 'HotelRates'
  | 'NewHotelReivews'
  | 'Amenities';

/** What the details page reports: one function for each thing that happens on it. */
export const detailsEvents = harmless({
  pageLoaded: (query: QueryParameters) => {
    const visit = visitOf(query);
    logExperimentChokePoint('hotel_app_details_page_loaded');
    HotelsActionEvents.logPageLoad(visit.trafficSource, visit.impressionId, detailsScreenName);
    monitor(ActionNames.PAGE_LOADED, EventDetails.HOTELS_DETAILS_PAGE_LOADED, visit);
  },

  // `createOperations` hands the same origin texts to `leaveFor` just before it opens another
  // page.
  viewed: ({ hotelId }: QueryParameters, origin: ViewedEventOrigin) =>
    logAppLevelEvent('hotel_details__viewed', { hotel_id: hotelId, origin }),

  // One loading time, in milliseconds, goes unchanged to three reports. The first two take single
  // values of the visit, the last one the whole visit with the kind of content added.
  contentLoaded: (query: QueryParameters, loadingTimeInMs: number) => {
    const visit = visitOf(query);
    logBackgroundEvent(`${analyticsPrefix}ContentLoaded`, {
      screen: detailsScreenName,
      content: 'static',
      trafficSource: visit.trafficSource,
      loadingTimeInMs,
    });
    HotelsContentLoadedEvents.logHotelsContentLoaded(
      detailsScreenName,
      'static',
      loadingTimeInMs,
      visit.impressionId,
    );
    logNewRelicEvents(
      ScreenNames.HOTEL_DETAILS,
      null,
      ActionNames.CONTENT_LOADED,
      EventDetails.HOTELS_DETAILS_CONTENT_LOADED,
      { ...visit, content: HotelContents.STATIC },
      loadingTimeInMs,
    );
  },

  pricesLoaded: (query: QueryParameters, prices: Prices, cheapest: CheapestPrice) => {
    const { trafficSource, impressionId } = visitOf(query);
    const { searchId, requestId } = prices;
    const { partnerId } = cheapest;
    // The query holds the id as text, the reports take a number: '46951' goes out as 46951.
    const hotelId = Number(query.hotelId);
    const hasCugDeal = Boolean(cheapest.cugDeal);
    const hasCoupon = Boolean(cheapest.couponDeal);
    // This is about the whole answer, `isDbook` about the cheapest offer alone. They can differ:
    // with room types listed but a cheapest offer from another funnel, `hasDbook` is true and
    // `isDbook` false.
    const hasDbook = Boolean(prices.roomTypes?.length);
    const isDbook = cheapest.funnelType === 'dbook';
    // Reported in whole units: 89.6 becomes 90, and a missing price counts as 0.
    const amount = Math.round(cheapest.rawPrice ?? 0);
    // The arguments are told apart by position alone, with four flags side by side, so their order
    // has to be kept.
    HotelsActionEvents.logPricesLoaded(
      trafficSource,
      impressionId,
      hasCugDeal,
      hasCoupon,
      hasDbook,
      isDbook,
      amount,
      hotelId,
      searchId,
      partnerId,
      detailsScreenName,
      requestId,
    );
    // The same values again, now by name, and with the amount nested under `price`.
    monitor(ActionNames.PRICES_LOADED, EventDetails.HOTELS_DETAILS_PRICES_LOADED, {
      trafficSource,
      impressionId,
      hasCugDeal,
      hasCoupon,
      hasDbook,
      isDbook,
      price: { amount },
      hotelId,
      searchId,
      partnerId,
      requestId,
    });
  },

  // The header

  backPressed: () => log('Navigation_BackToDayview'),

  /** The reports expect the heart under the event name of the back button. */
  heartPressed: (isHotelSaved: boolean, { adults, ...hotel }: HotelToSave, partnerId: string | null) => {
    log('Navigation_BackToDayview');
    // The save reports call the adults `guests`, and get the partner's id as its name. The rest of
    // the hotel goes along as it is.
    const itinerary = { ...hotel, guests: adults, partnerName: partnerId };
    // `isHotelSaved` is the state before the press, so a saved hotel is reported as removed. The
    // button calls this before it asks the host: the report tells what was intended, even if the
    // host then fails.
    if (isHotelSaved) SaveHotelEvents.logHotelDetailsRemove(itinerary);
    else SaveHotelEvents.logHotelDetailsSave(itinerary);
  },

  sharePressed: ({ trafficSource, impressionId }: QueryParameters) => {
    log('HotelDetailsShare');
    HotelsActionEvents.logHotelShareClicked(trafficSource, impressionId);
    monitor(
      ActionNames.BUTTON_CLICKED,
      EventDetails.HOTELS_DETAILS_SHARE_BUTTON_CLICKED,
      { trafficSource, impressionId },
      'ShareButton',
    );
  },

  // The sections

  reviewsBarPressed: () => log('ReviewBar_Tapped'),

  addressPressed: (trafficSource?: string, impressionId?: string) => {
    log('MenuAddress_Tapped');
    HotelsActionEvents.logHotelDetailAddressClick(trafficSource, impressionId);
  },

  // The `type` goes into the page's own log only; the other two reports get the hotel's id
  // instead.
  nearbyMapOpened: (type: string, { trafficSource, impressionId, hotelId }: QueryParameters) => {
    log('enter_new_detail_map', { type });
    HotelsActionEvents.logDetailPageNearbyMapClick(trafficSource, impressionId, hotelId);
    monitor(
      ActionNames.BUTTON_CLICKED,
      EventDetails.HOTELS_DETAILS_NEARBY_MAP_CLICK,
      { trafficSource, impressionId, hotelId },
      'LocationPlus',
    );
  },

  otherHotelPressed: (
    hotelName: string,
    isSimilar: boolean,
    { trafficSource, impressionId }: QueryParameters,
  ) => {
    // Logged for both kinds of card. Only the action event below tells similar hotels from
    // recommended ones.
    log('RecommendHotels_Tapped', { hotelName });
    if (isSimilar) HotelsActionEvents.logSimilarHotelCardClicked(trafficSource, impressionId);
    else HotelsActionEvents.logDetailPageHotelRecommendCardClicked(trafficSource, impressionId);
  },

  // Editing the stay

  editClosed: () => log('EditDetails_CloseTapped'),
  editSaved: () => log('EditDetails_Save_Tapped'),
});
