import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { SomethingWentWrongEvents } from '@/analytics/events/SomethingWentWrongEvents';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails, EventSeverity, logNewRelicErrorEvents } from '@/analytics/monitoring';
import { reporterOf } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import { hotelsBrowsedKey } from '@/platform/screenKeys';
import type { BrowsedList } from '@/services/browsedHotelsStore';
import type { SearchParameters } from '@/store/model/search';

const { eventName, log, monitor } = reporterOf(hotelsBrowsedKey);

const visitOf = ({ trafficSource = '', impressionId = '' }: SearchParameters) => ({
  trafficSource,
  impressionId,
});

/** Sends one of the screen's actions for the visit that a search belongs to. */
const action =
  (send: (trafficSource: string, impressionId: string) => void) =>
  (search: SearchParameters): void => {
    const { trafficSource, impressionId } = visitOf(search);
    send(trafficSource, impressionId);
  };

const neverKeepSwitched = action(HotelsActionEvents.logViewedHotelHideClick);
const cleared = action(HotelsActionEvents.logViewedHotelClearClick);
const keepingChosen = action(HotelsActionEvents.logViewedHotelShowClick);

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

  deletePressed: () => log('SingleDeletion_Delete'),
  deletionConfirmed: () => log('SingleDeletion_Confirm'),

  /** The dialog has opened or closed: the reports count both. */
  clearDialogToggled: action(HotelsActionEvents.logViewedHotelClearModalClick),
  clearingCancelled: action(HotelsActionEvents.logViewedHotelClearCancelClick),

  neverKeepSwitched: (status: boolean, search: SearchParameters) => {
    log('Never_Keep_Viewed_Switch', { status });
    neverKeepSwitched(search);
  },
  historyCleared: (search: SearchParameters) => {
    log('Clear_History');
    cleared(search);
  },
  /** The reports know it with two underscores. */
  deviceHistoryCleared: (browsedList: BrowsedList) =>
    logBackgroundEvent(`${analyticsPrefix}_HotelsBrowsed_ClearList`, { browsedList }),

  keepingChosen: (search: SearchParameters) => {
    log('Press_Save_Viewed_Hotels');
    keepingChosen(search);
  },
});
