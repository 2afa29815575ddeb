import { createUuid } from '@/platform/uuid';
import {
  clearAllSelectedFilters,
  clearFilters,
  clearSelectedFilterForDayview,
  deleteSelectedFilter,
  deleteSelectedFilterForDayview,
  setFilter,
  setSelectedAllFilters,
  setSelectedFilter,
  setSelectedFilterForDayview,
} from '@/store/actions/filters';
import { setSearchStartFinishCycleId } from '@/store/actions/search';
import { PRICE_BUCKETS } from '@/store/constants';
import { isSameValue } from '@/store/filterValues';
import type { AppliedFilter, FilterFacet, FilterFacetValue, SelectedFilter } from '@/store/model/filters';
import type { AppThunk } from '@/store/types';
import { filtersWithoutChip } from './chipsBar';
import { chipOf, chipsAfterApply, withRangeChip } from './filterChips';
import { filterEvents } from './filterEvents';
import { chosenIds, filtersAfterPress, getShownFilters } from './linkedFilters';

/**
 * Every change of a filter starts a new search cycle, whose id ties the events of the search that follows to the
 * filter used. `component` is the section's name in monitoring.
 */
export const reportFilterUse =
  (type: string, component: string): AppThunk =>
  (dispatch, getState) => {
    const cycleId = createUuid();
    dispatch(setSearchStartFinishCycleId(cycleId));
    filterEvents.used(type, component, getState().searchParameters, cycleId);
  };

/**
 * Writes what is chosen of a filter. A value that is no longer on offer is given up then, and its chip with it: it
 * would still promise it. The chip of a linked value stays, as the other filter may hold it.
 */
export const writeChoice =
  ({ type, ids }: AppliedFilter): AppThunk =>
  (dispatch, getState) => {
    const isHeld = (chip: SelectedFilter) => ids.some(id => isSameValue(type, id, chip.id));
    const chips = getState().selectedFilters.filter(
      chip => chip.type !== type || chip.linkageType || isHeld(chip),
    );
    dispatch(setSelectedAllFilters(chips));
    dispatch(setFilter({ type, ids }));
  };

/** Chooses a value, or takes it back. */
export const pressFilterValue =
  (facet: FilterFacet, value: FilterFacetValue, analyticsScreen: string): AppThunk =>
  (dispatch, getState) => {
    // Worked out before anything is written: what is shown as chosen follows the chips.
    const shown = getShownFilters(getState());
    const isSelected = !chosenIds(facet, shown[facet.type]).includes(value.id);
    const filters = filtersAfterPress(facet, value.id, shown);
    const chip = chipOf(facet.type, value);
    dispatch(isSelected ? setSelectedFilter(chip) : deleteSelectedFilter(chip));
    filterEvents.touched(analyticsScreen, { type: facet.type, isSelected });
    dispatch(reportFilterUse(facet.type, 'Buttons'));
    for (const filter of filters) dispatch(writeChoice(filter));
  };

/** Replaces the one chip of a slider; without a chip it is taken away. */
export const setRangeChip =
  (type: string, chip: SelectedFilter | undefined): AppThunk =>
  (dispatch, getState) =>
    dispatch(
      chip
        ? setSelectedAllFilters(withRangeChip(getState().selectedFilters, chip))
        : deleteSelectedFilter({ type }),
    );

/** Shows the chosen filters above the results. */
export const applyChips = (): AppThunk => (dispatch, getState) => {
  const { selectedFilters, selectedFiltersForDayview } = getState();
  const chips = chipsAfterApply(selectedFilters, selectedFiltersForDayview);
  dispatch(setSelectedFilterForDayview(chips));
  dispatch(setSelectedAllFilters(chips));
};

/** Takes back the value of a chip above the results. */
export const dismissChip =
  (chip: SelectedFilter): AppThunk =>
  (dispatch, getState) => {
    const { filters, selectedFiltersForDayview } = getState();
    const otherChips = selectedFiltersForDayview.filter(other => other !== chip);
    dispatch(deleteSelectedFilterForDayview(chip));
    dispatch(setSelectedAllFilters(otherChips));
    for (const filter of filtersWithoutChip(chip, Object.values(filters), otherChips)) {
      dispatch(setSearchStartFinishCycleId(createUuid()));
      dispatch(setFilter(filter));
    }
  };

/**
 * "Clear all" above the results. The order stays, unlike after "Clear" in the modal, and so does whether prices are for
 * a night or for the whole stay. Where distances are measured from is a filter, and goes.
 */
export const resetAllFilters = (): AppThunk => (dispatch, getState) => {
  const nightType = getState().filters[PRICE_BUCKETS]?.nightType;
  dispatch(clearFilters());
  dispatch(setFilter({ type: PRICE_BUCKETS, ids: [], nightType }));
  dispatch(clearAllSelectedFilters());
  dispatch(clearSelectedFilterForDayview());
};
