import { AutoSuggestEvents } from '@/analytics/events/AutoSuggestEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import {
  type ActionName,
  ActionNames,
  type EventDetail,
  EventDetails,
  logNewRelicEvents,
} from '@/analytics/monitoring';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import { culture } from '@/platform/culture';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { ChosenDestination } from './chosenDestination';

/** Where the panel stands, as its events say it. */
export interface PanelOrigin {
  /** The screen's word in event names. */
  analyticsScreen: string;
  /** The screen's name in monitoring. */
  screenName: string;
  trafficSource?: string;
  impressionId?: string;
}

export type ChoiceKind = 'autoSuggest' | 'popular' | 'recent' | 'subitem' | 'currentLocation';

/** How the traveller came to a destination. */
export interface Choice {
  kind: ChoiceKind;
  /** Counts from 1; that of its suggestion for a point of interest. */
  position?: number;
  /** What was typed. */
  query?: string;
}

const appliedEvents: Record<ChoiceKind, string> = {
  autoSuggest: 'Autosuggest_Applied',
  popular: 'Autosuggest_Applied',
  recent: 'RecentDestination_Applied',
  subitem: 'Poi_Applied',
  currentLocation: 'CurrentLocation_Applied',
};

const logPanelEvent = ({ analyticsScreen }: PanelOrigin, event: string, record: EventRecord = {}) =>
  logBackgroundEvent(`${analyticsPrefix}${analyticsScreen}_AutosuggestModal_${event}`, record);

const tellMonitoring = (
  { screenName, trafficSource, impressionId }: PanelOrigin,
  action: ActionName,
  detail: EventDetail,
  record: EventRecord = {},
) =>
  logNewRelicEvents(screenName, 'AutoSuggest', action, detail, {
    ...record,
    trafficSource,
    impressionId,
    locale: culture.fullLocale,
  });

/** The last four values of the telemetry. */
const placeInApp = ({ analyticsScreen }: PanelOrigin) =>
  [
    culture.currencyCode,
    culture.fullLocale,
    culture.market.code,
    `${analyticsPrefix}${analyticsScreen}`,
  ] as const;

export const logChosen = (
  origin: PanelOrigin,
  { values: [id, , , name] }: ChosenDestination,
  { kind, position, query }: Choice,
) => {
  logPanelEvent(origin, appliedEvents[kind]);
  AutoSuggestEvents.logAutoSuggestResultSelected(position, query, id, name, kind, ...placeInApp(origin));
  tellMonitoring(origin, ActionNames.RESULT_SELECTED, EventDetails.AUTO_SUGGEST_RESULT_SELECTED, {
    entityId: id,
  });
};

export const logSearchForChosen = (
  { trafficSource, impressionId }: PanelOrigin,
  { values: [id, , , name], hasChildren, placeClass }: ChosenDestination,
) =>
  HotelsActionEvents.logDayviewSearch(
    trafficSource,
    impressionId,
    id,
    name,
    hasChildren,
    placeClass?.toUpperCase() || 'UNSETENTITYTYPE',
  );

export const logResultsUpdated = (
  origin: PanelOrigin,
  searchText: string,
  suggestions: readonly AutoSuggestSuggestion[],
) => {
  const numResults = suggestions.length;
  const ids = suggestions.map(({ entityId }) => entityId).join(',');
  AutoSuggestEvents.logAutoSuggestResultsUpdated(numResults, searchText, ids, ...placeInApp(origin));
  tellMonitoring(origin, ActionNames.RESULTS_UPDATED, EventDetails.AUTO_SUGGEST_RESULTS_UPDATED, {
    numResults,
    searchText,
  });
};

export const logPoisShown = (
  { trafficSource, impressionId }: PanelOrigin,
  suggestion: AutoSuggestSuggestion,
) => HotelsActionEvents.logAutoSuggestPoisAppearance(trafficSource, impressionId, suggestion);

/** The traveller gives up on a text for which there was no suggestion. */
export const logUnfulfilledSearch = (origin: PanelOrigin, searchText: string) =>
  logPanelEvent(origin, 'UnfulfilledSearch', { searchText });

export const logDismissed = (origin: PanelOrigin, query: string) => {
  logPanelEvent(origin, 'Cancel_Tapped');
  AutoSuggestEvents.logAutoSuggestControlsDismissed(query, ...placeInApp(origin));
  tellMonitoring(origin, ActionNames.CONTROLS_DISMISSED, EventDetails.AUTO_SUGGEST_CONTROLS_DISMISSED);
};
