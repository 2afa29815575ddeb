/*
 * Keeps the chosen filter chips in a Redux reducer. A single chip goes in front of the list, while
 * a whole set replaces what was there. Removal comes in three widths: one chip, every chip of a
 * type, or the entire list.
 */
import {
  SELECTED_FILTER_ALL_CLEAR,
  SELECTED_FILTER_ALL_SET,
  SELECTED_FILTER_CLEAR,
  SELECTED_FILTER_DELETE,
  SELECTED_FILTER_SET,
} from '../actionTypes';
import { GUEST_RATING, PRICE_BUCKETS, RATING } from '../constants';
import { type ChipKey, isSameChip, type SelectedFilter, withoutFirstChip } from '../model/filters';

/** The chips of the sort-and-filter screen, newest first. */
type SelectedFiltersState = SelectedFilter[];

type Action =
  | { type: typeof SELECTED_FILTER_SET; filter: SelectedFilter }
  | { type: typeof SELECTED_FILTER_ALL_SET; filters: SelectedFilter[] }
  | { type: typeof SELECTED_FILTER_DELETE; filter: ChipKey }
  | { type: typeof SELECTED_FILTER_CLEAR; filterType: string }
  | { type: typeof SELECTED_FILTER_ALL_CLEAR };

/** Ranges: moving a slider changes the id, but it is still the one chip of its type. */
const RANGE_TYPES: string[] = [PRICE_BUCKETS, GUEST_RATING, RATING];

const initialState: SelectedFiltersState = [];

export const selectedFilters = (
  state: SelectedFiltersState = initialState,
  action: Action,
): SelectedFiltersState => {
  switch (action.type) {
    case SELECTED_FILTER_SET:
      // Nothing is deduplicated here: with [A] in the state, setting B and then A gives [A, B, A].
      return [{ ...action.filter }, ...state];
    case SELECTED_FILTER_ALL_SET:
      return [...action.filters];
    case SELECTED_FILTER_DELETE: {
      const { filter } = action;
      const isRange = RANGE_TYPES.includes(filter.type);
      // Other types can have several chips at once, so matching them by type alone could take out
      // a sibling.
      return withoutFirstChip(state, chip =>
        isRange ? chip.type === filter.type : isSameChip(chip, filter),
      );
    }
    case SELECTED_FILTER_CLEAR:
      return state.filter(chip => chip.type !== action.filterType);
    case SELECTED_FILTER_ALL_CLEAR:
      // The shared constant keeps its reference, so clearing an untouched list changes nothing for
      // readers that compare by identity.
      return initialState;
    default:
      return state;
  }
};
