/*
 * Builds plain actions for the filters: the applied ones, the sort order, the chips, the covid
 * filter and the see-more status. Nothing here touches the store; a caller has to dispatch what a
 * creator returns. Chips come in two sets, one for the sort-and-filter screen and one above the
 * results, and each set has action types of its own.
 */
import {
  COVID_FILTER_CLEAR,
  COVID_FILTER_SET,
  DAYVIEW_FILTER_SET,
  DAYVIEW_FILTERS_CLEAR,
  DAYVIEW_SELECTED_FILTER_CLEAR,
  DAYVIEW_SELECTED_FILTER_DELETE,
  DAYVIEW_SELECTED_FILTER_SET,
  FILTER_SEEMORE_STATUS_SET,
  FILTER_SORT_TYPE_SET,
  SELECTED_FILTER_ALL_CLEAR,
  SELECTED_FILTER_ALL_SET,
  SELECTED_FILTER_CLEAR,
  SELECTED_FILTER_DELETE,
  SELECTED_FILTER_SET,
} from '../actionTypes';
import type { AppliedFilter, ChipKey, SelectedFilter } from '../model/filters';
import type { CovidFilterState } from '../slices/covidFilter';
import type { FiltersSeeMoreStatusState } from '../slices/filtersSeeMoreStatus';

export const setFilter = (filter: AppliedFilter) => ({ type: DAYVIEW_FILTER_SET, filter });
export const clearFilters = () => ({ type: DAYVIEW_FILTERS_CLEAR });
export const setFilterSortType = (sortType: string) => ({ type: FILTER_SORT_TYPE_SET, sortType });

/** The chips of the sort-and-filter screen. */
export const setSelectedFilter = (filter: SelectedFilter) => ({ type: SELECTED_FILTER_SET, filter });
/**
 * Takes a whole list, where setSelectedFilter takes a single chip; the payload keys are `filters`
 * and `filter` accordingly.
 */
export const setSelectedAllFilters = (filters: SelectedFilter[]) => ({
  type: SELECTED_FILTER_ALL_SET,
  filters,
});
/**
 * Names one chip by its ChipKey. To drop chips by filter type, use clearSelectedFilter instead.
 */
export const deleteSelectedFilter = (filter: ChipKey) => ({ type: SELECTED_FILTER_DELETE, filter });
export const clearSelectedFilter = (filterType: string) => ({ type: SELECTED_FILTER_CLEAR, filterType });
export const clearAllSelectedFilters = () => ({ type: SELECTED_FILTER_ALL_CLEAR });

/** The chips above the results. */
export const setSelectedFilterForDayview = (filters: SelectedFilter[]) => ({
  type: DAYVIEW_SELECTED_FILTER_SET,
  filters,
});
/**
 * Takes one key, although the setter for these chips takes a list.
 */
export const deleteSelectedFilterForDayview = (filter: ChipKey) => ({
  type: DAYVIEW_SELECTED_FILTER_DELETE,
  filter,
});
export const clearSelectedFilterForDayview = () => ({ type: DAYVIEW_SELECTED_FILTER_CLEAR });

export const setCovidFilter = (covidFilter: CovidFilterState) => ({ type: COVID_FILTER_SET, covidFilter });
export const clearCovidFilter = () => ({ type: COVID_FILTER_CLEAR });

export const setFiterSeeMoreStatus = (filterSeeMoreStatus: FiltersSeeMoreStatusState) => ({
  type: FILTER_SEEMORE_STATUS_SET,
  filterSeeMoreStatus,
});
