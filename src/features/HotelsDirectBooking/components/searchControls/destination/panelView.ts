import { type AutosuggestionSearch, lettersSearched } from '@/store/slices/autosuggest';

export type PanelView = 'lostConnection' | 'loading' | 'suggestions' | 'startingPoints';

interface PanelState {
  search: Pick<AutosuggestionSearch, 'error' | 'finishedLoading' | 'data' | 'foundFor'>;
  /** The text that the panel goes by. */
  searchText: string;
  /** Another text was searched for since the panel was last closed. */
  hasNewText: boolean;
  /** The destination of the search that the panel is to change. */
  entityId: string | null | undefined;
}

export const choosePanelView = ({ search, searchText, hasNewText, entityId }: PanelState): PanelView => {
  if (search.error) return 'lostConnection';
  if (!searchText) return 'startingPoints';
  // What was found for the beginning of the text can be chosen until there is more.
  const areForBeginning = search.data.length > 0 && lettersSearched(searchText, search.foundFor) > 0;
  if (!search.finishedLoading && !areForBeginning) return 'loading';
  // Nothing was found: there are other ways to a place.
  if (search.data.length === 0) return 'startingPoints';
  // Suggestions for a text that isn't of this search are left over from another one.
  return hasNewText || entityId ? 'suggestions' : 'startingPoints';
};
