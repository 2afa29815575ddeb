/*
 * Keeps the place found for the device's position and whether the lookup has ended, through a
 * reducer made by loadingSlice.
 */
import { CURRENT_LOCATION_FINISHED_SET, CURRENT_LOCATION_SET } from '../actionTypes';
import type { LocatedPlace } from '../model/poi';
import { type LoadingState, loadingSlice } from '../slice';

/** The place at the device's position. */
export interface CurrentLocationState extends LoadingState {
  locationInfo: LocatedPlace;
  isFinished: boolean;
}

const initialState: CurrentLocationState = {
  locationInfo: { district: null, city: null, lat_lon: null },
  isFinished: true,
  error: false,
};

/**
 * The action carries the place as `results`, the state keeps it as `locationInfo`; renaming one
 * doesn't rename the other.
 */
export const currentLocation = loadingSlice(initialState, {
  data: { type: CURRENT_LOCATION_SET, payload: 'results', field: 'locationInfo' },
  finished: { type: CURRENT_LOCATION_FINISHED_SET, payload: 'isFinished', field: 'isFinished' },
});
