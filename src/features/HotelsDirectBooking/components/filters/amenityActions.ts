/*
 * Thunks that change the amenities filter and its chips together and report the change to
 * analytics. One handles a single press, the other clears every chosen amenity.
 */
import {
  clearSelectedFilter,
  deleteSelectedFilter,
  setFilter,
  setSelectedFilter,
} from '@/store/actions/filters';
import { AMENITIES } from '@/store/constants';
import type { FilterFacetValue } from '@/store/model/filters';
import type { AppThunk } from '@/store/types';
import { reportFilterUse, writeChoice } from './filterActions';
import { chipOf } from './filterChips';
import { filterEvents } from './filterEvents';

interface AmenityPress {
  amenity: FilterFacetValue;
  /** All chosen amenities after the press. */
  ids: string[];
  /** The component's name in monitoring. */
  component: string;
  analyticsScreen: string;
}

/**
 * The caller works out the new list of ids first; this thunk doesn't toggle anything itself.
 */
export const pressAmenity =
  ({ amenity, ids, component, analyticsScreen }: AmenityPress): AppThunk =>
  dispatch => {
    // As ids is the list after the press, finding the amenity in it means that it has just been
    // added, and its chip is set rather than deleted.
    const isSelected = ids.includes(amenity.id);
    const chip = chipOf(AMENITIES, amenity);
    filterEvents.touched(analyticsScreen, { amenity: amenity.label, isSelected, type: AMENITIES });
    dispatch(reportFilterUse(AMENITIES, component));
    dispatch(isSelected ? setSelectedFilter(chip) : deleteSelectedFilter(chip));
    dispatch(writeChoice({ type: AMENITIES, ids }));
  };

/**
 * Empties the filter and the chips in turn, since they are kept apart in the store.
 */
export const clearAmenities =
  (analyticsScreen: string): AppThunk =>
  dispatch => {
    filterEvents.cleared(analyticsScreen, AMENITIES);
    dispatch(setFilter({ type: AMENITIES, ids: [] }));
    dispatch(clearSelectedFilter(AMENITIES));
  };
