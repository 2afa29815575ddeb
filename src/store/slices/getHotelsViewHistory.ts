/*
 * Keeps the reply with the hotels' view history next to its loading flags, with all transitions
 * built by `loadingSlice`. A reply replaces `results`, while `finishedLoaded` moves only through
 * its own action.
 */
import {
  HOTELS_VIEW_HISTORY_CLEAR,
  HOTELS_VIEW_HISTORY_ERROR_SET,
  HOTELS_VIEW_HISTORY_FINISHED_SET,
  HOTELS_VIEW_HISTORY_SET,
} from '../actionTypes';
import type { ViewHistoryReply } from '../model/viewHistory';
import { type LoadingState, loadingSlice } from '../slice';

interface GetHotelsViewHistoryState extends LoadingState {
  results: ViewHistoryReply;
  finishedLoaded: boolean;
}

const initialState: GetHotelsViewHistoryState = {
  error: false,
  errorMessage: '',
  finishedLoaded: false,
  results: { isOpen: true, status: { code: 200 } },
};

/**
 * Recovery turns `error` off but leaves the text of the last failure in `errorMessage`, so read
 * `error` first.
 */
export const getHotelsViewHistory = loadingSlice(initialState, {
  data: { type: HOTELS_VIEW_HISTORY_SET, payload: 'hotelsViewHistoryResults', field: 'results' },
  finished: { type: HOTELS_VIEW_HISTORY_FINISHED_SET, payload: 'finishedLoaded', field: 'finishedLoaded' },
  failed: { type: HOTELS_VIEW_HISTORY_ERROR_SET },
  recovered: { type: HOTELS_VIEW_HISTORY_CLEAR },
});
