/*
 * Holds a list of chips of its own, apart from `selectedFilters`. It is replaced as a whole,
 * shortened or emptied; no action adds a single chip.
 */
import {
  DAYVIEW_SELECTED_FILTER_CLEAR,
  DAYVIEW_SELECTED_FILTER_DELETE,
  DAYVIEW_SELECTED_FILTER_SET,
} from '../actionTypes';
import { type ChipKey, isSameChip, type SelectedFilter, withoutFirstChip } from '../model/filters';

/** The chips above the results. */
type SelectedFiltersForDayviewState = SelectedFilter[];

type Action =
  | { type: typeof DAYVIEW_SELECTED_FILTER_SET; filters: SelectedFilter[] }
  | { type: typeof DAYVIEW_SELECTED_FILTER_DELETE; filter: ChipKey }
  | { type: typeof DAYVIEW_SELECTED_FILTER_CLEAR };

const initialState: SelectedFiltersForDayviewState = [];

export const selectedFiltersForDayview = (
  state: SelectedFiltersForDayviewState = initialState,
  action: Action,
): SelectedFiltersForDayviewState => {
  switch (action.type) {
    case DAYVIEW_SELECTED_FILTER_SET:
      // The array is copied, so a later push to the caller's list does not reach the state; the
      // chip objects are still shared.
      return [...action.filters];
    case DAYVIEW_SELECTED_FILTER_DELETE:
      // Ranges get no exception here: whatever its type, a chip has to pass `isSameChip`.
      return withoutFirstChip(state, chip => isSameChip(chip, action.filter));
    case DAYVIEW_SELECTED_FILTER_CLEAR:
      return initialState;
    default:
      return state;
  }
};
