import { FILTER_SORT_TYPE_SET } from '../actionTypes';

/** The sort key sent with a search; a leading "-" belongs to it. */
type FilterSortTypeState = string;

/** The best first, as the back end sees it. */
export const DEFAULT_SORT = '-relevance';

type Action = { type: typeof FILTER_SORT_TYPE_SET; sortType: string };

export const filterSortType = (
  state: FilterSortTypeState = DEFAULT_SORT,
  action: Action,
): FilterSortTypeState => (action.type === FILTER_SORT_TYPE_SET ? action.sortType : state);
