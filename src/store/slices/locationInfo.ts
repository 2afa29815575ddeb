/*
 * Keeps the place found for the map's centre and whether the lookup has finished.
 */
import { LOCATION_INFO_FINISHED_SET, LOCATION_INFO_SET } from '../actionTypes';
import type { LocatedPlace } from '../model/poi';
import { type LoadingState, loadingSlice } from '../slice';

/** The place under the centre of the map. */
interface LocationInfoState extends LoadingState {
  results: LocatedPlace;
  isFinished: boolean;
}

/**
 * `isFinished` starts as true, so nothing counts as loading before a lookup sets it to false.
 */
const initialState: LocationInfoState = {
  results: { district: null, city: null, lat_lon: null },
  isFinished: true,
  error: false,
};

/**
 * No failure action is listed here, so a failed lookup has no entry of its own.
 */
export const locationInfo = loadingSlice(initialState, {
  data: { type: LOCATION_INFO_SET, payload: 'results', field: 'results' },
  finished: { type: LOCATION_INFO_FINISHED_SET, payload: 'isFinished', field: 'isFinished' },
});
