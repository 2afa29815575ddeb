import { DayviewCrosslinkNavigationEvents } from '@/analytics/events/DayviewCrosslinkNavigationEvents';
import { reporterOf } from '@/analytics/screenEvents';
import { logUIEvent } from '@/platform/analyticsBridge';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import type { SearchFieldName } from './searchBox/SearchField';

const { log } = reporterOf(hotelDayViewPageKey);

const pressedEvents: Record<SearchFieldName, string> = {
  location: 'Autosuggest_Tapped',
  dates: 'Calendar_Tapped',
  guestsrooms: 'RoomsGuests_Tapped',
};

/** What the traveller does in the header. Its panels report for themselves. */
export const searchControlsEvents = {
  fieldPressed: (field: SearchFieldName, currentPage: string) =>
    log(pressedEvents[field], { CurrentPage: currentPage }),

  calendarOpened: (currentPage: string) => log('CalendarModal_CTA_Tapped', { currentPage }),

  searchRemembered: () => log('Autosuggest_Save_Recent_Searches'),

  flightsPressed: () => {
    logUIEvent('HotelsToFlightsNavigation_Tapped', {});
    DayviewCrosslinkNavigationEvents.logHotelsToFlightsNavigation();
  },
};
