/*
 * Keeps the outcome of saving viewed hotels: the reply, a finished flag and an error, through the
 * shared slice helper.
 */
import {
  SAVE_HOTELS_VIEW_HISTORY_CLEAR,
  SAVE_HOTELS_VIEW_HISTORY_ERROR_SET,
  SAVE_HOTELS_VIEW_HISTORY_FINISHED_SET,
  SAVE_HOTELS_VIEW_HISTORY_SET,
} from '../actionTypes';
import type { ViewHistoryReply } from '../model/viewHistory';
import { type LoadingState, loadingSlice } from '../slice';

/** No part of a store's state: nothing on show depends on whether a view was saved. */
interface SaveHotelsViewHistoryState extends LoadingState {
  results: ViewHistoryReply;
  finishedLoaded: boolean;
}

/**
 * The code is 200 before any reply has come, so it does not prove that a view was saved.
 */
const initialState: SaveHotelsViewHistoryState = {
  error: false,
  errorMessage: '',
  finishedLoaded: false,
  results: { status: { code: 200 } },
};

/**
 * The action names its payload differently from the field it fills. The clear action is listed as
 * recovering from an error, not as a reset.
 */
export const saveHotelsViewHistory = loadingSlice(initialState, {
  data: { type: SAVE_HOTELS_VIEW_HISTORY_SET, payload: 'saveHotelsViewHistoryResults', field: 'results' },
  finished: {
    type: SAVE_HOTELS_VIEW_HISTORY_FINISHED_SET,
    payload: 'finishedLoaded',
    field: 'finishedLoaded',
  },
  failed: { type: SAVE_HOTELS_VIEW_HISTORY_ERROR_SET },
  recovered: { type: SAVE_HOTELS_VIEW_HISTORY_CLEAR },
});
