/*
 * Stores each new search id as it comes, even undefined. The state starts as an empty record, not
 * a text, so read it through the getter.
 */
import { SEARCH_ID_SET } from '../actionTypes';
import { type NoValue, textOf } from '../slice';

type SearchIdState = string | NoValue | undefined;

type Action = { type: typeof SEARCH_ID_SET; searchId: string | undefined };

export const searchId = (state: SearchIdState = {}, action: Action): SearchIdState =>
  action.type === SEARCH_ID_SET ? action.searchId : state;

/** The id of the current search, or "". */
export const getSearchId = (state: { searchId: SearchIdState }) => textOf(state.searchId);
