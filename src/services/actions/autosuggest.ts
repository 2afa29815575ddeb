/*
 * Asks the client for places that match the typed text, stores them, and reports the call to
 * monitoring. The steps are handed to `load`: actions before the request, the request itself, and
 * what to store after a reply, an overtaken reply or a failure. `ask` passes the status and
 * duration on through two variables of the surrounding thunk, so the event can be logged only once
 * the load has been awaited.
 */
import { logExperimentChokePoint } from '@/analytics/events/logExperimentChokePoint';
import { ActionNames, EventDetails, logNewRelicEvents } from '@/analytics/monitoring';
import {
  setAutoSuggestionSearch,
  setAutoSuggestionSearchError,
  setAutoSuggestionSearchFinishedLoading,
  setAutoSuggestionSearchText,
} from '@/store/actions/autosuggest';
import type { AutoSuggestSuggestion, SuggestedPoi } from '@/store/model/autosuggest';
import { lettersSearched } from '@/store/slices/autosuggest';
import type { AppThunk } from '@/store/types';
import type { AutoSuggestionRequest } from '../endpoints/search';
import { load, type NewestRequests } from './load';

/** A place that lacks its id or name can be neither shown nor searched for. */
const isWhole = (place: SuggestedPoi | null) => Boolean(place?.entityId && place.entityName);

/**
 * A place whose `pois` are all incomplete stays, with an empty list.
 */
const wholeSuggestions = (suggestions: AutoSuggestSuggestion[]) =>
  suggestions
    .filter(isWhole)
    .map(place => (place.pois ? { ...place, pois: place.pois.filter(isWhole) } : place));

/**
 * Shared by all calls: a map made anew for each request would know of no other, and no reply would
 * count as overtaken.
 */
const newestSuggestions: NewestRequests = new WeakMap();

/** Places for what the traveller has typed so far. `screenName` is the calling screen's monitoring name. */
export const getAutoSuggestion =
  (request: AutoSuggestionRequest, screenName: string): AppThunk<Promise<void>> =>
  async dispatch => {
    // Reported as it stands, with no duration, when `ask` throws.
    let status = 500;
    let duration: number | undefined;

    await dispatch(
      load({
        newest: newestSuggestions,
        start: [
          setAutoSuggestionSearchFinishedLoading(false),
          setAutoSuggestionSearchText(request.searchText),
        ],
        recover: state => state.autosuggest.autosuggestionSearch.error && setAutoSuggestionSearchError(false),
        ask: async client => {
          const asked = Date.now();
          logExperimentChokePoint('hotel_auto_suggestion_experiment');
          const reply = await client.getAutoSuggestion(request, screenName);
          // Must come before the status is copied: a reply with status 200 that is no list then
          // counts as a failure and is reported as 500.
          if (!Array.isArray(reply.data)) throw new Error('The reply is no list');
          duration = Date.now() - asked;
          status = reply.status;
          return wholeSuggestions(reply.data);
        },
        loaded: places => [
          setAutoSuggestionSearch(places, request.searchText),
          setAutoSuggestionSearchError(false),
        ],
        // On a slow line each letter overtakes the one before: slow typists would see no place until the last.
        overtaken: (places, state) => {
          const { searchText, foundFor } = state.autosuggest.autosuggestionSearch;
          // With "Lis" typed and places for "Li" on show, a late reply for "L" is dropped. The
          // comparison is strict, so a tie changes nothing.
          const isBetter =
            lettersSearched(searchText, request.searchText) > lettersSearched(searchText, foundFor);
          return isBetter && places.length > 0 ? [setAutoSuggestionSearch(places, request.searchText)] : [];
        },
        // Sets the flag alone; the places found earlier stay in the store.
        failed: () => [setAutoSuggestionSearchError(true)],
        end: [setAutoSuggestionSearchFinishedLoading(true)],
      }),
    );

    logNewRelicEvents(
      screenName,
      'AutoSuggest',
      ActionNames.API_CALLED,
      EventDetails.AUTO_SUGGEST_SEARCH,
      { locale: request.locale, status },
      duration,
    );
  };
