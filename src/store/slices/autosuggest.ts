/*
 * Holds the picked suggestion next to the state of the text search, so that a change to one leaves
 * the other alone. The typed text and the suggestions arrive in separate actions, and `foundFor`
 * records which text the suggestions belong to. Comparing it with `searchText` tells whether the
 * list is still up to date.
 */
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
  /** The text that `data` answers. It isn't `searchText` while that one's answer is on its way. */
  foundFor: string;
}

interface AutosuggestState {
  selectedSuggestion: AutoSuggestSuggestion | null;
  autosuggestionSearch: AutosuggestionSearch;
}

/** How many of the typed letters had been searched for: none where the text begins otherwise. */
export const lettersSearched = (typed: string, searchText: string) =>
  typed.toLowerCase().startsWith(searchText.toLowerCase()) ? searchText.length : 0;

type Action =
  | { type: typeof DAYVIEW_SUGGESTION_SELECT; suggestion: AutoSuggestSuggestion | null }
  | { type: typeof SUGGESTION_SEARCH_SET; suggestions: AutoSuggestSuggestion[]; foundFor: string }
  | { type: typeof SUGGESTION_SEARCH_TEXT_SET; text: string }
  | { type: typeof SUGGESTION_SEARCH_ERROR_SET; errorStatus: boolean }
  | { type: typeof SUGGESTION_SEARCH_FINISH_SET; finishedLoading: boolean };

const initialState: AutosuggestState = {
  selectedSuggestion: null,
  autosuggestionSearch: { error: false, finishedLoading: false, searchText: '', data: [], foundFor: '' },
};

export const autosuggest = (state: AutosuggestState = initialState, action: Action): AutosuggestState => {
  // Merges one level deeper than the state; spreading `change` over the state itself would lose
  // the other search fields.
  const withSearch = (change: Partial<AutosuggestionSearch>): AutosuggestState => ({
    ...state,
    autosuggestionSearch: { ...state.autosuggestionSearch, ...change },
  });

  switch (action.type) {
    case DAYVIEW_SUGGESTION_SELECT:
      return { ...state, selectedSuggestion: action.suggestion };
    case SUGGESTION_SEARCH_SET:
      // Both are set in one step, so the list can't be paired with another text. The finished and
      // error flags wait for their own actions.
      return withSearch({ data: action.suggestions, foundFor: action.foundFor });
    case SUGGESTION_SEARCH_TEXT_SET:
      // The old suggestions stay: after "ber" becomes "berl", `data` still answers "ber" until the
      // next result.
      return withSearch({ searchText: action.text });
    case SUGGESTION_SEARCH_ERROR_SET:
      // The same action raises and clears the error, and the suggestions survive either way.
      return withSearch({ error: action.errorStatus });
    case SUGGESTION_SEARCH_FINISH_SET:
      return withSearch({ finishedLoading: action.finishedLoading });
    default:
      return state;
  }
};
