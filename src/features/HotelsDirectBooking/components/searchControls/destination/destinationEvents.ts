/*
 * Reports what the traveller does while looking for a destination, from focusing the box to
 * choosing a place or giving up. Each handler turns its arguments into calls to one or more
 * analytics channels: background events, typed event loggers and monitoring. The small helpers
 * above the handlers add what the events share, taken from the SearchOrigin that callers pass in
 * and from the platform's culture. No state is kept between calls.
 */
import { AutoSuggestEvents } from '@/analytics/events/AutoSuggestEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { SomethingWentWrongEvents } from '@/analytics/events/SomethingWentWrongEvents';
import { harmless } from '@/analytics/harmless';
import {
  type ActionName,
  ActionNames,
  type EventDetail,
  EventDetails,
  logNewRelicEvents,
} from '@/analytics/monitoring';
import { eventNameOn } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import { culture } from '@/platform/culture';
import { describeFailure } from '@/platform/describeFailure';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { ChosenDestination } from './chosenDestination';

/** Where a destination is searched for, as the events say it. */
export interface SearchOrigin {
  /** The screen's word in event names. */
  analyticsScreen: string;
  /** The screen's name in monitoring. */
  screenName: string;
  trafficSource?: string;
  impressionId?: string;
}

/**
 * Goes out unchanged with the selected result, and picks the name of the applied event.
 */
type ChoiceKind = 'autoSuggest' | 'popular' | 'recent' | 'subitem' | 'currentLocation';

/** How the traveller came to a destination. */
export interface Choice {
  kind: ChoiceKind;
  /** Counts from 1; that of its suggestion for a point of interest. */
  position?: number;
  /** What was typed. */
  query?: string;
}

/**
 * Suggestions and popular destinations share an event name; the kind sent with the selected result
 * still tells them apart. The Record type demands an entry for every kind, so a new one doesn't
 * compile without its name here.
 */
const appliedEvents: Record<ChoiceKind, string> = {
  autoSuggest: 'Autosuggest_Applied',
  popular: 'Autosuggest_Applied',
  recent: 'RecentDestination_Applied',
  subitem: 'Poi_Applied',
  currentLocation: 'CurrentLocation_Applied',
};

/**
 * Puts the common prefix before the name: Poi_Applied is passed on as
 * AutosuggestModal_Poi_Applied.
 */
const log = ({ analyticsScreen }: SearchOrigin, event: string, record: EventRecord = {}) =>
  logBackgroundEvent(eventNameOn(analyticsScreen, `AutosuggestModal_${event}`), record);

/**
 * The locale is spread in last, so it wins over one in the record.
 */
const tellMonitoring = (
  { screenName }: SearchOrigin,
  action: ActionName,
  detail: EventDetail,
  record: EventRecord = {},
) => logNewRelicEvents(screenName, 'AutoSuggest', action, detail, { ...record, locale: culture.fullLocale });

/**
 * Picks out these two fields, so that the screen names don't end up in the monitoring record.
 */
const visitOf = ({ trafficSource, impressionId }: SearchOrigin) => ({ trafficSource, impressionId });

/** The last four values of the telemetry. */
const placeInApp = ({ analyticsScreen }: SearchOrigin) =>
  [
    culture.currencyCode,
    culture.fullLocale,
    culture.market.code,
    `${analyticsPrefix}${analyticsScreen}`,
  ] as const;

/** What the traveller does to find a destination, in the search box and in the panel below it. */
export const destinationEvents = harmless({
  // The shared values are spread into the last four arguments, so their order in placeInApp has to
  // match the logger's parameters.
  inputFocused: (origin: SearchOrigin, text: string, isRecentIncluded: boolean) => {
    AutoSuggestEvents.logAutoSuggestControlsActivated(text, isRecentIncluded, ...placeInApp(origin));
    tellMonitoring(origin, ActionNames.CONTROLS_ACTIVATED, EventDetails.AUTO_SUGGEST_CONTROLS_ACTIVATED);
  },

  // Needs no origin: the event names the search box itself, and only the name and message of the
  // failure are sent.
  focusFailed: (failure: unknown) => {
    const { name, message } = describeFailure(failure);
    SomethingWentWrongEvents.logSomethingWentWrong('0', 'SplitSearchBox', 'clientError', {
      type: name,
      message,
    });
  },

  searchKeyPressed: (origin: SearchOrigin, currentText: string) =>
    log(origin, 'Keyboard_Search_Entered', { currentText, topSuggestion: null }),

  // An empty list is reported as well, with 0 results and an empty text for the ids.
  resultsUpdated: (
    origin: SearchOrigin,
    searchText: string,
    suggestions: readonly AutoSuggestSuggestion[],
  ) => {
    const numResults = suggestions.length;
    // In the order of the list: entities 1 and 8 become "1,8".
    const ids = suggestions.map(({ entityId }) => entityId).join(',');
    AutoSuggestEvents.logAutoSuggestResultsUpdated(numResults, searchText, ids, ...placeInApp(origin));
    tellMonitoring(origin, ActionNames.RESULTS_UPDATED, EventDetails.AUTO_SUGGEST_RESULTS_UPDATED, {
      numResults,
      searchText,
      ...visitOf(origin),
    });
  },

  poisShown: ({ trafficSource, impressionId }: SearchOrigin, suggestion: AutoSuggestSuggestion) =>
    HotelsActionEvents.logAutoSuggestPoisAppearance(trafficSource, impressionId, suggestion),

  // The id and the name are read by their places in the values, 0 and 3, past the two coordinates.
  // That works for a point of interest too, whose values end with the name. Changing the order of
  // ChosenValues would change what is reported here and in searchStarted.
  chosen: (
    origin: SearchOrigin,
    { values: [id, , , name] }: ChosenDestination,
    { kind, position, query }: Choice,
  ) => {
    // One choice is told three times: as an event named after its kind, as a selected result with
    // position and query, and to monitoring with the id.
    log(origin, appliedEvents[kind]);
    AutoSuggestEvents.logAutoSuggestResultSelected(position, query, id, name, kind, ...placeInApp(origin));
    tellMonitoring(origin, ActionNames.RESULT_SELECTED, EventDetails.AUTO_SUGGEST_RESULT_SELECTED, {
      entityId: id,
      ...visitOf(origin),
    });
  },

  /** The choice has reached the search. */
  searchStarted: (
    { trafficSource, impressionId }: SearchOrigin,
    { values: [id, , , name], hasChildren, placeClass }: ChosenDestination,
  ) =>
    HotelsActionEvents.logDayviewSearch(
      trafficSource,
      impressionId,
      id,
      name,
      hasChildren,
      placeClass?.toUpperCase() || 'UNSETENTITYTYPE',
    ),

  /** The traveller gives up on a text for which there was no suggestion. */
  searchUnfulfilled: (origin: SearchOrigin, searchText: string) =>
    log(origin, 'UnfulfilledSearch', { searchText }),

  // Takes the query only for the telemetry; the background event carries no record, and monitoring
  // gets just the details of the visit.
  dismissed: (origin: SearchOrigin, query: string) => {
    log(origin, 'Cancel_Tapped');
    AutoSuggestEvents.logAutoSuggestControlsDismissed(query, ...placeInApp(origin));
    tellMonitoring(
      origin,
      ActionNames.CONTROLS_DISMISSED,
      EventDetails.AUTO_SUGGEST_CONTROLS_DISMISSED,
      visitOf(origin),
    );
  },
});
