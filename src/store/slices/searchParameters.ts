import { SEARCH_PARAMETERS_SET } from '../actionTypes';
import type { SearchParameters } from '../model/search';

export type SearchParametersState = SearchParameters;

type Action = { type: typeof SEARCH_PARAMETERS_SET; params: SearchParameters };

export const searchParameters = (state: SearchParametersState = {}, action: Action): SearchParametersState =>
  action.type === SEARCH_PARAMETERS_SET ? { ...state, ...action.params } : state;
