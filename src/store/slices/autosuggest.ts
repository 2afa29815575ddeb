import {
  DAYVIEW_SUGGESTION_SELECT,
  SUGGESTION_SEARCH_ERROR_SET,
  SUGGESTION_SEARCH_FINISH_SET,
  SUGGESTION_SEARCH_SET,
  SUGGESTION_SEARCH_TEXT_SET,
} from '../actionTypes';
import type { AutoSuggestSuggestion } from '../model/autosuggest';

export interface AutosuggestionSearch {
  error: boolean;
  finishedLoading: boolean;
  /** As typed. */
  searchText: string;
  data: AutoSuggestSuggestion[];
}

interface AutosuggestState {
  selectedSuggestion: AutoSuggestSuggestion | null;
  autosuggestionSearch: AutosuggestionSearch;
}

type Action =
  | { type: typeof DAYVIEW_SUGGESTION_SELECT; suggestion: AutoSuggestSuggestion | null }
  | { type: typeof SUGGESTION_SEARCH_SET; suggestions: AutoSuggestSuggestion[] }
  | { type: typeof SUGGESTION_SEARCH_TEXT_SET; text: string }
  | { type: typeof SUGGESTION_SEARCH_ERROR_SET; errorStatus: boolean }
  | { type: typeof SUGGESTION_SEARCH_FINISH_SET; finishedLoading: boolean };

const initialState: AutosuggestState = {
  selectedSuggestion: null,
  autosuggestionSearch: { error: false, finishedLoading: false, searchText: '', data: [] },
};

export const autosuggest = (state: AutosuggestState = initialState, action: Action): AutosuggestState => {
  const withSearch = (change: Partial<AutosuggestionSearch>): AutosuggestState => ({
    ...state,
    autosuggestionSearch: { ...state.autosuggestionSearch, ...change },
  });

  switch (action.type) {
    case DAYVIEW_SUGGESTION_SELECT:
      return { ...state, selectedSuggestion: action.suggestion };
    case SUGGESTION_SEARCH_SET:
      return withSearch({ data: action.suggestions });
    case SUGGESTION_SEARCH_TEXT_SET:
      return withSearch({ searchText: action.text });
    case SUGGESTION_SEARCH_ERROR_SET:
      return withSearch({ error: action.errorStatus });
    case SUGGESTION_SEARCH_FINISH_SET:
      return withSearch({ finishedLoading: action.finishedLoading });
    default:
      return state;
  }
};
