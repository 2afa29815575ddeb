import {
  Programme,
  TelemetryEvent_TelemetryEventType,
} from '@/analytics/schema/generated/enumerations/autosuggest';
import type { MiniEvent } from '@/analytics/schema/miniEvent';
import { sendMiniEvent } from './sendMiniEvent';
import { currentPlatform, type Flag, lookUp, type Text } from './values';
import { AutoSuggestSelectedResultTypeEnum } from './valueTables';

type SubEvent = Pick<
  MiniEvent<'autosuggest', 'TelemetryEvent'>,
  'controlsActivated' | 'resultsUpdated' | 'resultSelected' | 'controlsDismissed'
>;

const logTelemetry = (
  eventType: TelemetryEvent_TelemetryEventType,
  currency: Text,
  locale: Text,
  country: Text,
  pageType: Text,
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
export const AutoSuggestEvents = {
  logAutoSuggestControlsActivated: (
    prefilledQuery: Text,
    isRecentIncluded: Flag,
    currency: Text,
    locale: Text,
    country: Text,
    pageType: Text,
  ) =>
    logTelemetry(CONTROLS_ACTIVATED, currency, locale, country, pageType, {
      controlsActivated: { prefilledQuery, isRecentIncluded },
    }),

  /** The ids are joined by commas. */
  logAutoSuggestResultsUpdated: (
    numResults: number,
    query: Text,
    suggestedEntityIds: Text,
    currency: Text,
    locale: Text,
    country: Text,
    pageType: Text,
  ) =>
    logTelemetry(RESULTS_UPDATED, currency, locale, country, pageType, {
      resultsUpdated: { query, numResults, suggestedEntityIds },
    }),

  /** The position counts from 1. */
  logAutoSuggestResultSelected: (
    position: number | null | undefined,
    query: Text,
    selectedEntityId: Text,
    selectedValue: Text,
    resultType: Text,
    currency: Text,
    locale: Text,
    country: Text,
    pageType: Text,
  ) =>
    logTelemetry(RESULTS_SELECTED, currency, locale, country, pageType, {
      resultSelected: {
        query,
        selectedValue,
        selectedEntityId,
        position,
        selectedResultType: lookUp(AutoSuggestSelectedResultTypeEnum, resultType),
      },
    }),

  logAutoSuggestControlsDismissed: (
    query: Text,
    currency: Text,
    locale: Text,
    country: Text,
    pageType: Text,
  ) =>
    logTelemetry(CONTROLS_DISMISSED, currency, locale, country, pageType, { controlsDismissed: { query } }),
};
