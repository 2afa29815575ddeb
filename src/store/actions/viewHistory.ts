/*
 * Builds the actions for three requests about the hotels viewed: loading the history, deleting
 * from it and saving to it. Each has the same four creators (results, finished flag, error
 * message, clearing) over action types of its own, so a failed delete isn't reported as a failed
 * load. The results are a ViewHistoryReply each time, but under a different key for each request.
 */
import {
  DELETE_HOTELS_VIEW_HISTORY_CLEAR,
  DELETE_HOTELS_VIEW_HISTORY_ERROR_SET,
  DELETE_HOTELS_VIEW_HISTORY_FINISHED_SET,
  DELETE_HOTELS_VIEW_HISTORY_SET,
  HOTELS_VIEW_HISTORY_CLEAR,
  HOTELS_VIEW_HISTORY_ERROR_SET,
  HOTELS_VIEW_HISTORY_FINISHED_SET,
  HOTELS_VIEW_HISTORY_SET,
  SAVE_HOTELS_VIEW_HISTORY_CLEAR,
  SAVE_HOTELS_VIEW_HISTORY_ERROR_SET,
  SAVE_HOTELS_VIEW_HISTORY_FINISHED_SET,
  SAVE_HOTELS_VIEW_HISTORY_SET,
} from '../actionTypes';
import type { ViewHistoryReply } from '../model/viewHistory';

export const setHotelsViewHistoryResults = (hotelsViewHistoryResults: ViewHistoryReply) => ({
  type: HOTELS_VIEW_HISTORY_SET,
  hotelsViewHistoryResults,
});
/**
 * The key is `finishedLoaded`, in all three requests, not the `finishedLoading` that the price
 * actions use.
 */
export const setHotelsViewHistoryFinishedLoaded = (finishedLoaded: boolean) => ({
  type: HOTELS_VIEW_HISTORY_FINISHED_SET,
  finishedLoaded,
});
export const setHotelsViewHistoryErrorMessage = (errorMessage: string) => ({
  type: HOTELS_VIEW_HISTORY_ERROR_SET,
  errorMessage,
});
export const clearHotelsViewHistoryError = () => ({ type: HOTELS_VIEW_HISTORY_CLEAR });

/**
 * Accepts the same reply type as a load, so the type checker won't notice a reply handed to the
 * wrong creator; only the action's type and key tell them apart.
 */
export const setDeleteHotelsViewHistoryResults = (deleteHotelsViewHistoryResults: ViewHistoryReply) => ({
  type: DELETE_HOTELS_VIEW_HISTORY_SET,
  deleteHotelsViewHistoryResults,
});
export const setDeleteHotelsViewHistoryFinishedLoaded = (finishedLoaded: boolean) => ({
  type: DELETE_HOTELS_VIEW_HISTORY_FINISHED_SET,
  finishedLoaded,
});
export const setDeleteHotelsViewHistoryErrorMessage = (errorMessage: string) => ({
  type: DELETE_HOTELS_VIEW_HISTORY_ERROR_SET,
  errorMessage,
});
export const clearDeleteHotelsViewHistoryError = () => ({ type: DELETE_HOTELS_VIEW_HISTORY_CLEAR });

export const setSaveHotelsViewHistoryResults = (saveHotelsViewHistoryResults: ViewHistoryReply) => ({
  type: SAVE_HOTELS_VIEW_HISTORY_SET,
  saveHotelsViewHistoryResults,
});
export const setSaveHotelsViewHistoryFinishedLoaded = (finishedLoaded: boolean) => ({
  type: SAVE_HOTELS_VIEW_HISTORY_FINISHED_SET,
  finishedLoaded,
});
export const setSaveHotelsViewHistoryErrorMessage = (errorMessage: string) => ({
  type: SAVE_HOTELS_VIEW_HISTORY_ERROR_SET,
  errorMessage,
});
export const clearSaveHotelsViewHistoryError = () => ({ type: SAVE_HOTELS_VIEW_HISTORY_CLEAR });
