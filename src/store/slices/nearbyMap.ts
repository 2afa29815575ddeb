/*
 * Keeps the places and transport around a hotel with the flags of their request, using the
 * transitions of `loadingSlice`.
 */
import {
  NEARBY_MAP_ERROR_CLEAN,
  NEARBY_MAP_ERROR_SET,
  NEARBY_MAP_FINISHED_SET,
  NEARBY_MAP_RESULTS_SET,
} from '../actionTypes';
import type { NearbyPlaces } from '../model/poi';
import { type LoadingState, loadingSlice } from '../slice';

/** The surroundings of the hotel on show. */
interface NearbyMapState extends LoadingState {
  finishedLoading: boolean;
  results: NearbyPlaces;
}

/**
 * Nested objects exist from the start, so `nearestOne.coordinate` can be read before a reply; its
 * 0, 0 is then not a place that was found.
 */
const initialState: NearbyMapState = {
  error: false,
  errorMessage: '',
  finishedLoading: false,
  results: {
    poiInfo: [],
    transportations: [],
    nearestTransportation: {
      description: '',
      nearestOne: {
        id: '',
        type: '',
        coordinate: { longitude: 0, latitude: 0 },
        name: '',
        linearDistance: 0,
        distanceFromHotel: '',
      },
    },
    attractionsSummary: '',
  },
};

/**
 * A failure does not set `finishedLoading` here, so that needs its own action. Recovery also
 * empties the message.
 */
export const nearbyMap = loadingSlice(initialState, {
  data: { type: NEARBY_MAP_RESULTS_SET, payload: 'results', field: 'results' },
  finished: { type: NEARBY_MAP_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
  failed: { type: NEARBY_MAP_ERROR_SET },
  recovered: { type: NEARBY_MAP_ERROR_CLEAN, also: { errorMessage: '' } },
});
