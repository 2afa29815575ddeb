/*
 * Reports what happens in the header around the hotel search. A press on a field is named after
 * the page that its origin gives, while the calendar and remembered searches go through the
 * reporter of the hotel page. `onResults` is the origin that `SplitSearchBox` falls back on.
 */
import { DayviewCrosslinkNavigationEvents } from '@/analytics/events/DayviewCrosslinkNavigationEvents';
import { harmless } from '@/analytics/harmless';
import { ScreenNames } from '@/analytics/monitoring';
import { dayViewScreenName, eventNameOn, reporterOf } from '@/analytics/screenEvents';
import { logBackgroundEvent, logUIEvent } from '@/platform/analyticsBridge';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import type { SearchOrigin } from './destination/destinationEvents';
import type { SearchFieldName } from './searchBox/SearchField';

const { log } = reporterOf(hotelDayViewPageKey);

/** The page that search controls stand on unless they are told another. */
export const onResults: SearchOrigin = {
  analyticsScreen: dayViewScreenName,
  screenName: ScreenNames.DAYVIEW,
};

/**
 * The type asks for an entry for each field, so a new field can't be left without an event.
 */
const pressedEvents: Record<SearchFieldName, string> = {
  location: 'Autosuggest_Tapped',
  dates: 'Calendar_Tapped',
  guestsrooms: 'RoomsGuests_Tapped',
};

/** What the traveller does in the header. Its panels report for themselves. */
export const searchControlsEvents = harmless({
  // Only the origin's analytics screen is used here; `currentPage` travels as a detail and doesn't
  // change the event's name.
  fieldPressed: (field: SearchFieldName, currentPage: string, { analyticsScreen }: SearchOrigin) =>
    logBackgroundEvent(eventNameOn(analyticsScreen, pressedEvents[field]), { CurrentPage: currentPage }),

  calendarOpened: (currentPage: string) => log('CalendarModal_CTA_Tapped', { currentPage }),

  searchRemembered: () => log('Autosuggest_Save_Recent_Searches'),

  // One press sends two events, a general one for the interface and one for the change from hotels
  // to flights.
  flightsPressed: () => {
    logUIEvent('HotelsToFlightsNavigation_Tapped', {});
    DayviewCrosslinkNavigationEvents.logHotelsToFlightsNavigation();
  },
});
