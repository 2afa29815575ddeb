/*
 * Keeps the id from the latest action, replacing the one before; it is an empty text until a first
 * one is set.
 */
import { SEARCH_START_FINISH_CYCLE_ID_SET } from '../actionTypes';

/** Ties the events of one search together. */
type SearchStartFinishCycleIdState = string;

type Action = { type: typeof SEARCH_START_FINISH_CYCLE_ID_SET; searchStartFinishCycleId: string };

export const searchStartFinishCycleId = (
  state: SearchStartFinishCycleIdState = '',
  action: Action,
): SearchStartFinishCycleIdState =>
  action.type === SEARCH_START_FINISH_CYCLE_ID_SET ? action.searchStartFinishCycleId : state;
