/*
 * Reads, deletes and saves the hotels view history through `load`, each operation with its own
 * loading, result and error actions, so that the state of one does not overwrite that of another.
 * Every request lowers its finished flag at the start and names the action that raises it at the
 * end. A reply is stored and the error of the same operation cleared; a failure becomes a message.
 */
import {
  clearDeleteHotelsViewHistoryError,
  clearHotelsViewHistoryError,
  clearSaveHotelsViewHistoryError,
  setDeleteHotelsViewHistoryErrorMessage,
  setDeleteHotelsViewHistoryFinishedLoaded,
  setDeleteHotelsViewHistoryResults,
  setHotelsViewHistoryErrorMessage,
  setHotelsViewHistoryFinishedLoaded,
  setHotelsViewHistoryResults,
  setSaveHotelsViewHistoryErrorMessage,
  setSaveHotelsViewHistoryFinishedLoaded,
  setSaveHotelsViewHistoryResults,
} from '@/store/actions/viewHistory';
import type { Culture } from '../endpoints/culture';
import type { DeleteViewHistoryRequest, SaveViewHistoryRequest } from '../endpoints/viewHistory';
import { load } from './load';

/** The hotels that the traveller has looked at, as the back end keeps them. */
export const getHotelsViewHistory = (culture: Culture) =>
  load({
    start: [setHotelsViewHistoryFinishedLoaded(false)],
    recover: state => state.getHotelsViewHistory.error && clearHotelsViewHistoryError(),
    ask: client => client.getHotelsViewHistory(culture),
    loaded: ({ data }) => [setHotelsViewHistoryResults(data), clearHotelsViewHistoryError()],
    // `||` replaces an empty message as well as a missing one: '' becomes 'Get hotels view history
    // endpoint error', so the error set here is never an empty string.
    failed: message => [
      setHotelsViewHistoryErrorMessage(message || 'Get hotels view history endpoint error'),
    ],
    end: [setHotelsViewHistoryFinishedLoaded(true)],
  });

export const deleteHotelsViewHistory = (request: DeleteViewHistoryRequest) =>
  load({
    start: [setDeleteHotelsViewHistoryFinishedLoaded(false)],
    recover: state => state.deleteHotelsViewHistory.error && clearDeleteHotelsViewHistoryError(),
    ask: client => client.deleteHotelsViewHistory(request),
    loaded: ({ data }) => [setDeleteHotelsViewHistoryResults(data), clearDeleteHotelsViewHistoryError()],
    failed: message => [
      setDeleteHotelsViewHistoryErrorMessage(message || 'Delete hotels view history endpoint error'),
    ],
    end: [setDeleteHotelsViewHistoryFinishedLoaded(true)],
  });

/** Records that the traveller has looked at a hotel. No slice holds the outcome: nothing on show depends on it. */
export const saveHotelsViewHistory = (request: SaveViewHistoryRequest) =>
  load({
    start: [setSaveHotelsViewHistoryFinishedLoaded(false)],
    // Unlike reading and deleting, saving names no `recover` step, so among the actions given here
    // an earlier save error is cleared only by a reply that arrives.
    ask: client => client.saveHotelsViewHistory(request),
    loaded: ({ data }) => [setSaveHotelsViewHistoryResults(data), clearSaveHotelsViewHistoryError()],
    failed: message => [
      setSaveHotelsViewHistoryErrorMessage(message || 'Save hotels view history endpoint error'),
    ],
    end: [setSaveHotelsViewHistoryFinishedLoaded(true)],
  });
