/*
 * Sets up the loading state of similar hotels as a table for `loadingSlice`, which pairs action
 * types with the payload and state fields they concern.
 */
import {
  SIMILAR_HOTELS_CLEAR,
  SIMILAR_HOTELS_ERROR_CLEAR,
  SIMILAR_HOTELS_ERROR_SET,
  SIMILAR_HOTELS_FINISHED_SET,
  SIMILAR_HOTELS_SET,
} from '../actionTypes';
import type { SimilarHotel } from '../model/recommendations';
import { type LoadingState, loadingSlice } from '../slice';

export interface SimilarHotelsState extends LoadingState {
  data: SimilarHotel[];
  finishedLoading: boolean;
}

const initialState: SimilarHotelsState = {
  finishedLoading: false,
  data: [],
  error: false,
  errorMessage: null,
};

/**
 * A failure also empties `data`, so that hotels of an earlier load do not stay beside the error;
 * recovery puts `errorMessage` back to its initial null.
 */
export const similarHotels = loadingSlice(initialState, {
  data: { type: SIMILAR_HOTELS_SET, payload: 'data', field: 'data' },
  finished: { type: SIMILAR_HOTELS_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
  failed: { type: SIMILAR_HOTELS_ERROR_SET, also: { data: [] } },
  recovered: { type: SIMILAR_HOTELS_ERROR_CLEAR, also: { errorMessage: null } },
  reset: { type: SIMILAR_HOTELS_CLEAR },
});
