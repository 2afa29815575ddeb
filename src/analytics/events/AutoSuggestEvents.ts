/*
 * Reports the steps of a place search, from opening the field to leaving it, as one kind of
 * telemetry event. Each logger takes its own values first and the four of `Origin` last, and hands
 * both to `logTelemetry`, which adds what all these events share. The loggers keep no state and
 * don't check that they are called in any order.
 */
import { harmless } from '@/analytics/harmless';
import {
  Programme,
  TelemetryEvent_TelemetryEventType,
} from '@/analytics/schema/generated/enumerations/autosuggest';
import type { MiniEvent } from '@/analytics/schema/miniEvent';
import { sendMiniEvent } from './sendMiniEvent';
import { currentPlatform, type Flag, lookUp, type Text } from './values';
import { AutoSuggestSelectedResultTypeEnum } from './valueTables';

/**
 * The four parts, of which each logger fills just the one that belongs to its event type.
 */
type SubEvent = Pick<
  MiniEvent<'autosuggest', 'TelemetryEvent'>,
  'controlsActivated' | 'resultsUpdated' | 'resultSelected' | 'controlsDismissed'
>;

/**
 * Spread as rest parameters, so callers pass these four in this order at the end of every call.
 */
type Origin = [currency: Text, locale: Text, country: Text, pageType: Text];

/**
 * Nothing in the types ties `eventType` to `subEvent`; callers must pair them, as RESULTS_SELECTED
 * with `resultSelected`.
 */
const logTelemetry = (
  eventType: TelemetryEvent_TelemetryEventType,
  [currency, locale, country, pageType]: Origin,
  subEvent: SubEvent,
) =>
  sendMiniEvent('autosuggest', 'TelemetryEvent', {
    cultureSettings: { country, currency, locale },
    programme: Programme.HOTELS,
    eventType,
    platform: currentPlatform(),
    pageType,
    ...subEvent,
  });

const { CONTROLS_ACTIVATED, RESULTS_UPDATED, RESULTS_SELECTED, CONTROLS_DISMISSED } =
  TelemetryEvent_TelemetryEventType;

/** What the traveller does in the search for a place. */
export const AutoSuggestEvents = harmless({
  logAutoSuggestControlsActivated: (prefilledQuery: Text, isRecentIncluded: Flag, ...origin: Origin) =>
    logTelemetry(CONTROLS_ACTIVATED, origin, { controlsActivated: { prefilledQuery, isRecentIncluded } }),

  /** The ids are joined by commas. */
  logAutoSuggestResultsUpdated: (
    numResults: number,
    query: Text,
    suggestedEntityIds: Text,
    ...origin: Origin
  ) => logTelemetry(RESULTS_UPDATED, origin, { resultsUpdated: { query, numResults, suggestedEntityIds } }),

  /** The position counts from 1. */
  logAutoSuggestResultSelected: (
    position: number | null | undefined,
    query: Text,
    selectedEntityId: Text,
    selectedValue: Text,
    resultType: Text,
    ...origin: Origin
  ) =>
    logTelemetry(RESULTS_SELECTED, origin, {
      resultSelected: {
        query,
        selectedValue,
        selectedEntityId,
        position,
        selectedResultType: lookUp(AutoSuggestSelectedResultTypeEnum, resultType),
      },
    }),

  logAutoSuggestControlsDismissed: (query: Text, ...origin: Origin) =>
    logTelemetry(CONTROLS_DISMISSED, origin, { controlsDismissed: { query } }),
});
