/*
 * Reports what travellers do in the sort-and-filter modal and its sections. Most events go through
 * one helper, which completes the event name for the screen and hands the record to the analytics
 * bridge. Sorting is also reported to the hotels' action events and to monitoring; the use of a
 * filter goes to those two alone, and a change of price type to the apps' hotel events.
 */
import { appsHotelEvents } from '@/analytics/events/appsHotelEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { lookUp } from '@/analytics/events/values';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails, logNewRelicEvents, ScreenNames } from '@/analytics/monitoring';
import { eventNameOn, visitOf } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { culture } from '@/platform/culture';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import { AMENITIES, FILTER_TYPE, SORTING_TYPE } from '@/store/constants';
import type { NightType } from '@/store/model/filters';
import type { SearchParameters } from '@/store/model/search';

/**
 * Callers pass only the middle of the name: New_Tapped_Apply becomes
 * FilterModal_New_Tapped_Apply_RealTime before the screen is taken into account.
 */
const eventName = (analyticsScreen: string, name: string) =>
  eventNameOn(analyticsScreen, `FilterModal_${name}_RealTime`);

const log = (analyticsScreen: string, name: string, record: EventRecord) =>
  logBackgroundEvent(eventName(analyticsScreen, name), record);

/** The name by which the modal calls itself. The misspelling is what the reports look for. */
export const MODAL = 'filtere_modal';

/** Names of the events that the bars at the top of a modal send themselves. */
export const closingEvents = {
  modal: (analyticsScreen: string) => eventName(analyticsScreen, 'New_Tapped_Close'),
  // Goes straight to eventNameOn, as eventName would put FilterModal_ in front of the picker's own
  // prefix.
  amenities: (analyticsScreen: string) => eventNameOn(analyticsScreen, 'AmenitiesModal_CloseTapped_RealTime'),
};

/** What the sort-and-filter modal and its sections report. */
export const filterEvents = harmless({
  /** `type` is the filter's, or `MODAL`. */
  applied: (analyticsScreen: string, type: string) => log(analyticsScreen, 'New_Tapped_Apply', { type }),
  cleared: (analyticsScreen: string, type: string) => log(analyticsScreen, 'New_Tapped_Clear', { type }),

  sorted: (
    analyticsScreen: string,
    { trafficSource, impressionId, entityId, entityName }: SearchParameters,
    sortType: string,
  ) => {
    // A leading minus is part of the sort type, so -relevance becomes relevance for the lookup and
    // for monitoring. The modal's own event below keeps the sign.
    const sortBy = sortType.replace(/^-/, '');
    log(analyticsScreen, 'New_Tapped_Sort', { type: sortType });
    HotelsActionEvents.logDayviewSortUsed(
      trafficSource,
      impressionId,
      entityId ?? '',
      entityName ?? '',
      lookUp(SORTING_TYPE, sortBy),
    );
    logNewRelicEvents(
      ScreenNames.DAYVIEW,
      'FilterModal',
      ActionNames.OPTION_SELECTED,
      EventDetails.DAYVIEW_SORT_USED,
      { trafficSource, impressionId, sortBy },
    );
  },

  /** `type` is the filter's; chips add whether they are chosen now. */
  touched: (analyticsScreen: string, filter: { type: string; isSelected?: boolean; amenity?: string }) =>
    log(analyticsScreen, 'Tapped_Type', filter),

  // Shares its event name with amenitiesToggled, whose record has no isShowMax.
  viewMorePressed: (analyticsScreen: string, filterName: string, isShowMax: boolean) =>
    log(analyticsScreen, 'Tapped_New_ViewMore', { filterName, isShowMax }),

  /** The picker has been opened or closed. */
  amenitiesToggled: (analyticsScreen: string) =>
    log(analyticsScreen, 'Tapped_New_ViewMore', { filterName: AMENITIES }),

  // The market is read at each call, so the event carries the one in force when it is sent.
  priceWritten: (analyticsScreen: string, selectedOptionType: NightType) =>
    log(analyticsScreen, 'Tapped_New_PriceFilter_DropDownBox', {
      selectedOptionType,
      marketCode: culture.market.code,
    }),

  // The source is derived from the target: per means that it was total, and any other target that
  // it was per. Call this only on a real change, or it reports a switch that did not happen.
  priceTypeChanged: (
    pageName: string,
    search: SearchParameters,
    targetType: NightType,
    searchNights: number,
  ) =>
    appsHotelEvents.logPriceTypeChanged({
      ...visitOf(search),
      pageName,
      sourceType: targetType === 'per' ? 'total' : 'per',
      targetType,
      searchNights,
    }),

  // The cycle id has to be the one already put in the store for the coming search, as
  // reportFilterUse does. Only the action event carries it; monitoring gets the filter's plain
  // type instead of the looked-up one.
  used: (type: string, component: string, search: SearchParameters, cycleId: string) => {
    const { trafficSource, impressionId } = visitOf(search);
    HotelsActionEvents.logDayviewFilterUsed(trafficSource, impressionId, lookUp(FILTER_TYPE, type), cycleId);
    logNewRelicEvents(
      ScreenNames.DAYVIEW,
      component,
      ActionNames.OPTION_SELECTED,
      EventDetails.DAYVIEW_FILTER_USED,
      { trafficSource, impressionId, filterType: type },
    );
  },
});
