/*
 * Sends what happens on the results screen to the analytics channels, with one function per event
 * and no state kept between calls. The caller passes the search, or the whole results state where
 * the reply matters too. The function picks out the values it needs and hands them on, often to
 * several channels at once, each with its own names and shape. Most take the traffic source and
 * impression id through visitOf, so the channels agree on the visit. Failures also go through one
 * shared error report.
 */
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { HotelsContentLoadedEvents } from '@/analytics/events/HotelsContentLoadedEvents';
import { SomethingWentWrongEvents } from '@/analytics/events/SomethingWentWrongEvents';
import { TrustedFunnelEvents } from '@/analytics/events/TrustedFunnelEvents';
import { harmless } from '@/analytics/harmless';
import {
  ActionNames,
  EventDetails,
  EventSeverity,
  HotelContents,
  logNewRelicErrorEvents,
  ScreenNames,
} from '@/analytics/monitoring';
import { dayViewScreenName, reporterOf, visitOf } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import { describeFailure } from '@/platform/describeFailure';
import { tracePerformance } from '@/platform/host/PerformanceTrace';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import type { SearchParameters } from '@/store/model/search';
import type { PreFilters } from './openingSearch';
import type { ResultsState } from './resultsScreen';

/**
 * Bound to this page's key once, when the module loads, so the events below share one name and
 * needn't pass the key themselves.
 */
const { eventName, log, monitor } = reporterOf(hotelDayViewPageKey);

/**
 * The arguments go by position: without a stack, undefined holds its place so that the visit still
 * arrives last.
 */
const reportFailure = (message: string, search: SearchParameters, stack?: string) =>
  logNewRelicErrorEvents(
    ScreenNames.DAYVIEW,
    null,
    ActionNames.ERROR_HANDLE,
    EventDetails.DAYVIEW_SCREEN_ERROR_HANDLE,
    EventSeverity.ERROR,
    message,
    stack,
    visitOf(search),
  );

/**
 * Empty until a reply has brought a status, so the events that use it send a string in any case.
 */
const searchId = ({ searchResults }: ResultsState) => searchResults.searchStatus?.searchId ?? '';

export type Content = 'firstContent' | 'fullContent';

/** What the results screen reports: one function for each thing that happens on it. */
export const dayviewEvents = harmless({
  // Opening

  pageLoaded: (search: SearchParameters) => {
    const visit = visitOf(search);
    HotelsActionEvents.logPageLoad(visit.trafficSource, visit.impressionId, dayViewScreenName);
    // This event carries the traffic source as it stands in the search; the other two take what
    // visitOf returns.
    log('Loaded', { trafficSource: search.trafficSource });
    monitor(ActionNames.PAGE_LOADED, EventDetails.HOTELS_DAYVIEW_PAGE_LOADED, visit);
  },

  presetsUnreadable: (failure: Error, search: SearchParameters) => {
    // An Error's message and stack aren't enumerable, so JSON.stringify on the failure itself
    // would usually give just "{}". It is described as plain data first.
    const description = JSON.stringify(describeFailure(failure));
    SomethingWentWrongEvents.logSomethingWentWrong(`${eventName}_prefilter`, description, 'servicesError');
    reportFailure(failure.message, search, failure.stack);
  },

  searchMissing: () => log('_StartPage_Auto_Modal_SearchControl'),
  // A shallow copy is logged, so a field added to or replaced on the event's object doesn't reach
  // the search.
  searchUnusable: (search: SearchParameters) => log('WrongSearchParametersDates', { ...search }),
  searchTakenUp: (searchParameters: SearchParameters) =>
    log('_Auto_Triggered_Recent_Search', { searchParameters }),

  // The funnel of a search

  cycleStarted: ({ searchParameters }: ResultsState, searchStartFinishCycleId: string) => {
    // The cycle id is an argument here, while searchFinished reads it from the state. A start can
    // be matched with its finish only if both carry the same id.
    const { trafficSource, impressionId } = visitOf(searchParameters);
    const entityId = searchParameters.entityId ?? '';
    HotelsActionEvents.logSearchStarted(entityId, trafficSource, impressionId, searchStartFinishCycleId);
  },

  /** The request hasn't gone out yet: its predecessor's id is the only one there is. */
  searched: ({ searchParameters, searchResults, selectedSuggestion, filterSortType }: ResultsState) => {
    const { entityId, entityName, checkin, checkout, adults, rooms, childrenAges } = searchParameters;
    const { requestId } = searchResults;
    TrustedFunnelEvents.logSearch(searchParameters, selectedSuggestion, requestId);
    logBackgroundEvent('Search', {
      AnalyticsNameList: [ScreenNames.DAYVIEW],
      CurrentPage: ScreenNames.DAYVIEW,
      DestinationPlaceName: entityName,
      DestinationPlaceId: entityId,
      CheckInDate: checkin,
      CheckOutDate: checkout,
      NumberOfGuests: adults,
      NumberOfRooms: rooms,
      StringOfChildrenAges: childrenAges,
      FiltersSortOption: filterSortType,
    });
    // The order of the keys counts: the visit is spread over the search's values, and requestId
    // comes last, so nothing in the visit can replace it.
    monitor(ActionNames.API_CALLED, EventDetails.HOTEL_SEARCH, {
      entityId,
      checkin,
      checkout,
      adults,
      rooms,
      childrenAges,
      ...visitOf(searchParameters),
      requestId,
    });
  },

  contentLoaded: (content: Content, loadingTimeInMs: number, search: SearchParameters) => {
    const visit = visitOf(search);
    logBackgroundEvent(`${analyticsPrefix}ContentLoaded`, {
      screen: dayViewScreenName,
      content,
      trafficSource: visit.trafficSource,
      loadingTimeInMs,
    });
    HotelsContentLoadedEvents.logHotelsContentLoaded(
      dayViewScreenName,
      content,
      loadingTimeInMs,
      visit.impressionId,
    );
    // Monitoring has its own names for the content and gets no loading time. Whatever isn't
    // 'firstContent' is reported as full, so a third kind added to Content would pass as full
    // content without a type error.
    monitor(ActionNames.CONTENT_LOADED, EventDetails.DAYVIEW_CONTENT_LOADED, {
      ...visit,
      content: content === 'firstContent' ? HotelContents.FIRST_CONTENT : HotelContents.FULL_CONTENT,
    });
  },

  // Logs false as well as true, so searches without coupons are counted too. The caller decides
  // which it is; searchFinished works it out from the reply instead.
  couponsSeen: ({ searchParameters, cultureParameters, filterSortType }: ResultsState, hasCoupon: boolean) =>
    log('HasCoupon', {
      currentPage: ScreenNames.DAYVIEW,
      market: cultureParameters.market,
      hasCoupon,
      destinationPlaceName: searchParameters.entityName,
      destinationPlaceId: searchParameters.entityId,
      checkInDate: searchParameters.checkin,
      checkOutDate: searchParameters.checkout,
      numberOfGuests: searchParameters.adults,
      numberOfRooms: searchParameters.rooms,
      stringOfChildrenAges: searchParameters.childrenAges,
      filtersSortOption: filterSortType,
    }),

  searchFinished: (state: ResultsState) => {
    const { searchParameters, searchResults, searchStartFinishCycleId } = state;
    // Defaults in a destructuring replace undefined but not null. The entity id can be null, so it
    // gets its own ?? '' below.
    const { entityId, checkin = '', checkout = '', campaignId = '' } = searchParameters;
    // The empty default lets a reply without an analysis through: reading couponHotels from
    // undefined would throw.
    const { discountAnalysis: deals = {}, requestId } = searchResults;
    // Later keys win: the visit overrides the analysis, and the fields named here override both.
    // An empty couponHotels has length 0 and gives hasCoupon false, as a missing one does; two
    // hotels give true.
    HotelsActionEvents.logSearchFinished({
      ...deals,
      ...visitOf(searchParameters),
      entityId: entityId ?? '',
      checkIn: checkin,
      checkOut: checkout,
      hasCoupon: Boolean(deals.couponHotels?.length),
      discountIncentive: deals.discountPercentage,
      campaignId,
      requestId,
      searchId: searchId(state),
      searchStartFinishCycleId,
    });
    // Both marks are made in the same call, after the event, so receiving the last result and
    // displaying it count as one moment.
    tracePerformance('onLastResultReceived');
    tracePerformance('onResultDisplayed');
  },

  searchFailed: (error: string, search: SearchParameters) => {
    // The failure comes as text without a stack. The same text goes to all three reports, so they
    // can be matched by it.
    log('SomethingWentWrong', { error });
    SomethingWentWrongEvents.logSomethingWentWrong(eventName, error, 'servicesError');
    reportFailure(error, search);
  },

  // Filters

  preFiltersApplied: (preFilters: PreFilters) => log('Set_Pre_Filter', { preFilters }),
  filtersOpened: (search: SearchParameters) => {
    const visit = visitOf(search);
    log('FilterModal_Tapped_New');
    HotelsActionEvents.logDayViewFilterEntryClicked(visit.trafficSource, visit.impressionId);
    monitor(ActionNames.BUTTON_CLICKED, EventDetails.DAYVIEW_FILTER_ENTRY_CLICKED, visit);
  },

  // Leaving for other screens

  mapPressed: (search: SearchParameters) => {
    const visit = visitOf(search);
    log('Map_Tapped');
    HotelsActionEvents.logDayViewMapEntryClicked(visit.trafficSource, visit.impressionId);
    monitor(ActionNames.BUTTON_CLICKED, EventDetails.DAYVIEW_MAP_ENTRY_CLICKED, visit);
  },

  hotelsBrowsedPressed: (state: ResultsState) => {
    const visit = visitOf(state.searchParameters);
    // The search id comes from the reply, which is why this function takes the whole state where
    // mapPressed needs just the search.
    logBackgroundEvent(`${analyticsPrefix}_EnterHotelsBrowsed`, { searchId: searchId(state) });
    HotelsActionEvents.logViewedHotelViewEntranceClick(visit.trafficSource, visit.impressionId);
    monitor(ActionNames.BUTTON_CLICKED, EventDetails.VIEWED_HOTELS_ENTRY_CLICKED, visit);
  },

  nativeCardSwiped: (search: SearchParameters) => {
    const { trafficSource, impressionId } = visitOf(search);
    HotelsActionEvents.logDayviewHotelCardImageSwiped(trafficSource, impressionId);
  },
});
