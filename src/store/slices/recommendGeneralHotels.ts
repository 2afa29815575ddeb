/*
 * Keeps the general part of a recommendations reply with its loading and error flags. The action
 * with the reply is handled in the exported reducer, which picks out that part; the others go to
 * the reducer made by the shared slice helper.
 */
import {
  RECOMMEND_GENERAL_HOTELS_CLEAR,
  RECOMMEND_GENERAL_HOTELS_ERROR_CLEAR,
  RECOMMEND_GENERAL_HOTELS_ERROR_SET,
  RECOMMEND_GENERAL_HOTELS_FINISHED_SET,
  RECOMMEND_GENERAL_HOTELS_SET,
} from '../actionTypes';
import { keepUnchanged } from '../keepUnchanged';
import type { GeneralHotels, RecommendationsReply } from '../model/recommendations';
import { type LoadingState, loadingSlice } from '../slice';

interface RecommendGeneralHotelsState extends LoadingState {
  generalHotels: GeneralHotels;
  finishedLoading: boolean;
}

const initialState: RecommendGeneralHotelsState = {
  finishedLoading: false,
  generalHotels: {},
  error: false,
  errorMessage: null,
};

/**
 * There is no `data` entry, because the reply holds more than this slice keeps. A failure also
 * empties the hotels, so none from an earlier reply stand beside the error.
 */
const loading = loadingSlice(initialState, {
  finished: {
    type: RECOMMEND_GENERAL_HOTELS_FINISHED_SET,
    payload: 'finishedLoading',
    field: 'finishedLoading',
  },
  failed: { type: RECOMMEND_GENERAL_HOTELS_ERROR_SET, also: { generalHotels: {} } },
  recovered: { type: RECOMMEND_GENERAL_HOTELS_ERROR_CLEAR, also: { errorMessage: null } },
  reset: { type: RECOMMEND_GENERAL_HOTELS_CLEAR },
});

type Action =
  { type: typeof RECOMMEND_GENERAL_HOTELS_SET; data: RecommendationsReply } | Parameters<typeof loading>[1];

/**
 * A reply without `generalHotels` counts as an empty record, so the field never becomes undefined
 * here.
 */
export const recommendGeneralHotels = (
  state: RecommendGeneralHotelsState = initialState,
  action: Action,
): RecommendGeneralHotelsState =>
  action.type === RECOMMEND_GENERAL_HOTELS_SET
    ? { ...state, generalHotels: keepUnchanged(state.generalHotels, action.data.generalHotels ?? {}) }
    : loading(state, action);
