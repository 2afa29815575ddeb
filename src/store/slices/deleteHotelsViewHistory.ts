/*
 * Keeps the reply to deleting hotels from the view history, with its loading and error state, in a
 * reducer made by loadingSlice.
 */
import {
  DELETE_HOTELS_VIEW_HISTORY_CLEAR,
  DELETE_HOTELS_VIEW_HISTORY_ERROR_SET,
  DELETE_HOTELS_VIEW_HISTORY_FINISHED_SET,
  DELETE_HOTELS_VIEW_HISTORY_SET,
} from '../actionTypes';
import type { ViewHistoryReply } from '../model/viewHistory';
import { type LoadingState, loadingSlice } from '../slice';

interface DeleteHotelsViewHistoryState extends LoadingState {
  results: ViewHistoryReply;
  finishedLoaded: boolean;
}

/**
 * The reply starts with code 200 although nothing was deleted yet, so the code means something
 * only once `finishedLoaded` is true.
 */
const initialState: DeleteHotelsViewHistoryState = {
  error: false,
  errorMessage: '',
  finishedLoaded: false,
  results: { status: { code: 200 } },
};

/**
 * The general clear action is entered as `recovered`, not as `reset`.
 */
export const deleteHotelsViewHistory = loadingSlice(initialState, {
  data: { type: DELETE_HOTELS_VIEW_HISTORY_SET, payload: 'deleteHotelsViewHistoryResults', field: 'results' },
  finished: {
    type: DELETE_HOTELS_VIEW_HISTORY_FINISHED_SET,
    payload: 'finishedLoaded',
    field: 'finishedLoaded',
  },
  failed: { type: DELETE_HOTELS_VIEW_HISTORY_ERROR_SET },
  recovered: { type: DELETE_HOTELS_VIEW_HISTORY_CLEAR },
});
