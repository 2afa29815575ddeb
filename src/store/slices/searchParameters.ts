/*
 * Merges new search parameters over the held ones: a key left out keeps its value, one given as
 * undefined loses it.
 */
import { SEARCH_PARAMETERS_SET } from '../actionTypes';
import type { SearchParameters } from '../model/search';

type Action = { type: typeof SEARCH_PARAMETERS_SET; params: SearchParameters };

export const searchParameters = (state: SearchParameters = {}, action: Action): SearchParameters =>
  action.type === SEARCH_PARAMETERS_SET ? { ...state, ...action.params } : state;
