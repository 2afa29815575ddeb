import { FILTER_SORT_TYPE_SET } from '../actionTypes';

/** The sort key sent with a search; a leading "-" belongs to it. */
export type FilterSortTypeState = string;

type Action = { type: typeof FILTER_SORT_TYPE_SET; sortType: string };

export const filterSortType = (
  state: FilterSortTypeState = '-relevance',
  action: Action,
): FilterSortTypeState => (action.type === FILTER_SORT_TYPE_SET ? action.sortType : state);
