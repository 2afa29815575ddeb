/*
 * Gathers the reports of the page of viewed hotels, so that its components needn't know the
 * analytics modules. Some events go through `log` and `monitor`, which are bound to this page's
 * key, others through `HotelsActionEvents`, and several take both ways. Where a report needs the
 * visit, `visitOf` gets it from the search parameters. The whole object passes through `harmless`
 * before it is exported.
 */
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { SomethingWentWrongEvents } from '@/analytics/events/SomethingWentWrongEvents';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails, EventSeverity, logNewRelicErrorEvents } from '@/analytics/monitoring';
import { reporterOf, visitOf } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import { hotelsBrowsedKey } from '@/platform/screenKeys';
import type { BrowsedList } from '@/services/browsedHotelsStore';
import type { SearchParameters } from '@/store/model/search';

const { eventName, log, monitor } = reporterOf(hotelsBrowsedKey);

/** Many actions are reported with nothing but the visit that they belong to. */
const logAction = (
  action: (trafficSource: string, impressionId: string) => void,
  search: SearchParameters,
): void => {
  // The actions come as bare references, so inside them `this` isn't `HotelsActionEvents`: only
  // functions that do without it can be passed.
  const { trafficSource, impressionId } = visitOf(search);
  action(trafficSource, impressionId);
};

/** What the page of hotels viewed reports: one function for each thing that happens on it. */
export const hotelsBrowsedEvents = harmless({
  pageLoaded: (search: SearchParameters) => {
    const { trafficSource, impressionId } = visitOf(search);
    HotelsActionEvents.logPageLoad(trafficSource, impressionId, hotelsBrowsedKey);
    monitor(ActionNames.PAGE_LOADED, EventDetails.HOTELS_BROWSED_PAGE_LOADED, {
      trafficSource,
      impressionId,
    });
  },

  // One failure goes out three ways, each with the same error text. The visit is the last argument
  // of the third, and `undefined` holds the place before it.
  failed: (error: string, search: SearchParameters) => {
    log('SomethingWentWrong', { error });
    SomethingWentWrongEvents.logSomethingWentWrong(eventName, error, 'servicesError');
    logNewRelicErrorEvents(
      hotelsBrowsedKey,
      null,
      ActionNames.ERROR_HANDLE,
      EventDetails.BROWSED_SCREEN_ERROR_HANDLE,
      EventSeverity.ERROR,
      error,
      undefined,
      visitOf(search),
    );
  },

  // A removal by the row's screen reader action reports only the second of these two, as it skips
  // the question.
  deletePressed: () => log('SingleDeletion_Delete'),
  deletionConfirmed: () => log('SingleDeletion_Confirm'),

  /** The dialog has opened or closed: the reports count both. */
  clearDialogToggled: (search: SearchParameters) =>
    logAction(HotelsActionEvents.logViewedHotelClearModalClick, search),
  clearingCancelled: (search: SearchParameters) =>
    logAction(HotelsActionEvents.logViewedHotelClearCancelClick, search),

  // `status` is the switch's new position, true when no hotels are to be kept. Only the first
  // report carries it; the second is the same for both directions.
  neverKeepSwitched: (status: boolean, search: SearchParameters) => {
    log('Never_Keep_Viewed_Switch', { status });
    logAction(HotelsActionEvents.logViewedHotelHideClick, search);
  },
  historyCleared: (search: SearchParameters) => {
    log('Clear_History');
    logAction(HotelsActionEvents.logViewedHotelClearClick, search);
  },
  /** The reports expect two underscores in this name. */
  deviceHistoryCleared: (browsedList: BrowsedList) =>
    logBackgroundEvent(`${analyticsPrefix}_HotelsBrowsed_ClearList`, { browsedList }),

  // Comes from the button on the empty page. The dialog can turn keeping on as well, when history
  // is cleared with its switch off, but that is reported as `historyCleared` alone.
  keepingChosen: (search: SearchParameters) => {
    log('Press_Save_Viewed_Hotels');
    logAction(HotelsActionEvents.logViewedHotelShowClick, search);
  },
});
