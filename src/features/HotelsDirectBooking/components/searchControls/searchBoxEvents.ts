/*
 * Reports presses, focus, failed focus and the search key of the search box to analytics. Event
 * names start with one shared prefix for the page, and the details come from the caller or from
 * the current culture.
 */
import { AutoSuggestEvents } from '@/analytics/events/AutoSuggestEvents';
import { SomethingWentWrongEvents } from '@/analytics/events/SomethingWentWrongEvents';
import { ActionNames, EventDetails, logNewRelicEvents, ScreenNames } from '@/analytics/monitoring';
import { dayViewScreenName } from '@/app/appLevelEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import { culture } from '@/platform/culture';
import { describeFailure } from '@/platform/describeFailure';
import type { SearchFieldName } from './SearchField';

const pageType = `${analyticsPrefix}${dayViewScreenName}`;

/**
 * Keyed by the field's name, so a new field doesn't compile until it has an event.
 */
const deeds: Record<SearchFieldName, string> = {
  location: 'Autosuggest_Tapped',
  dates: 'Calendar_Tapped',
  guestsrooms: 'RoomsGuests_Tapped',
};

/** What the traveller does with the search box. */
export const searchBoxEvents = {
  // A press on the dates ends in "_Calendar_Tapped", and the caller's page goes along as a detail.
  fieldPressed: (field: SearchFieldName, currentPage: string) =>
    logBackgroundEvent(`${pageType}_${deeds[field]}`, { CurrentPage: currentPage }),

  inputFocused: (text: string, isRecentIncluded: boolean) => {
    // Read at the moment of the event, so a locale or currency changed since the start is the one
    // reported.
    const { currencyCode, fullLocale, market } = culture;
    AutoSuggestEvents.logAutoSuggestControlsActivated(
      text,
      isRecentIncluded,
      currencyCode,
      fullLocale,
      market.code,
      pageType,
    );
    // The same focus goes to monitoring as a second event, which carries the locale but not the
    // text.
    logNewRelicEvents(
      ScreenNames.DAYVIEW,
      'AutoSuggest',
      ActionNames.CONTROLS_ACTIVATED,
      EventDetails.AUTO_SUGGEST_CONTROLS_ACTIVATED,
      { locale: fullLocale },
    );
  },

  // Takes whatever was thrown, since a caught value needn't be an `Error`; `describeFailure` makes
  // a name and a message of it.
  focusFailed: (failure: unknown) => {
    const { name, message } = describeFailure(failure);
    SomethingWentWrongEvents.logSomethingWentWrong('0', 'SplitSearchBox', 'clientError', {
      type: name,
      message,
    });
  },

  // The key picks no suggestion, hence the null beside the typed text.
  searchKeyPressed: (currentText: string) =>
    logBackgroundEvent(`${pageType}_AutosuggestModal_Keyboard_Search_Entered`, {
      currentText,
      topSuggestion: null,
    }),
};
