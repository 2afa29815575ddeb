/*
 * Builds the records that report suggestions, the search text and the state of the search. Nothing
 * is dispatched here: the caller sends each record, and a result doesn't bring the finished flag
 * with it.
 */
import {
  DAYVIEW_SUGGESTION_SELECT,
  SUGGESTION_SEARCH_ERROR_SET,
  SUGGESTION_SEARCH_FINISH_SET,
  SUGGESTION_SEARCH_SET,
  SUGGESTION_SEARCH_TEXT_SET,
} from '../actionTypes';
import type { AutoSuggestSuggestion } from '../model/autosuggest';

/**
 * `null` is passed on as it stands, so the same type can also say that no suggestion is selected.
 */
export const selectSuggestion = (suggestion: AutoSuggestSuggestion | null) => ({
  type: DAYVIEW_SUGGESTION_SELECT,
  suggestion,
});
export const setAutoSuggestionSearch = (suggestions: AutoSuggestSuggestion[], foundFor: string) => ({
  type: SUGGESTION_SEARCH_SET,
  suggestions,
  foundFor,
});
export const setAutoSuggestionSearchText = (text: string) => ({ type: SUGGESTION_SEARCH_TEXT_SET, text });
export const setAutoSuggestionSearchError = (errorStatus: boolean) => ({
  type: SUGGESTION_SEARCH_ERROR_SET,
  errorStatus,
});
export const setAutoSuggestionSearchFinishedLoading = (finishedLoading: boolean) => ({
  type: SUGGESTION_SEARCH_FINISH_SET,
  finishedLoading,
});
