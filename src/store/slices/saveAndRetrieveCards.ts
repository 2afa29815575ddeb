/*
 * Follows the creating, retrieving and updating of cards. Each operation has its own error and
 * finished flags, so one can fail or run without touching the others, while all three put their
 * result into the same `cardsInfo`. No case sets more than one field, so a caller has to send the
 * finished action besides the one with the result or the error.
 */
import {
  CARD_CREATE_ERROR_CLEAN,
  CARD_CREATE_ERROR_SET,
  CARD_CREATE_FINISHED_SET,
  CARD_CREATE_RESULTS_SET,
  RETRIEVE_CARD_ERROR_CLEAN,
  RETRIEVE_CARD_ERROR_SET,
  RETRIEVE_CARD_FINISHED_SET,
  RETRIEVE_CARD_RESULTS_SET,
  UPDATE_CARD_ERROR_CLEAN,
  UPDATE_CARD_ERROR_SET,
  UPDATE_CARD_FINISHED_SET,
  UPDATE_CARD_RESULTS_SET,
} from '../actionTypes';
import type { CardsInfo } from '../model/cards';

/** Three operations, each with its own flags, on one list of cards. */
interface SaveAndRetrieveCardsState {
  /**
   * Changed only by the operation's own pair of error actions; a later result does not take the
   * error back.
   */
  createCardError: boolean;
  retrieveCardError: boolean;
  updateCardError: boolean;
  createCardFinishedLoading: boolean;
  retrieveCardFinishedLoading: boolean;
  updateCardFinishedLoading: boolean;
  /**
   * Replaced as a whole by whichever operation answered last, so each result must carry the full
   * list.
   */
  cardsInfo: CardsInfo;
}

type Action =
  | {
      type:
        | typeof CARD_CREATE_RESULTS_SET
        | typeof RETRIEVE_CARD_RESULTS_SET
        | typeof UPDATE_CARD_RESULTS_SET;
      cardsInfo: CardsInfo;
    }
  | {
      type:
        | typeof CARD_CREATE_FINISHED_SET
        | typeof RETRIEVE_CARD_FINISHED_SET
        | typeof UPDATE_CARD_FINISHED_SET;
      finishedLoading: boolean;
    }
  | {
      type: typeof CARD_CREATE_ERROR_SET | typeof RETRIEVE_CARD_ERROR_SET | typeof UPDATE_CARD_ERROR_SET;
      /**
       * Not kept in the state, which records only that the operation failed.
       */
      errorMessage: string;
    }
  | {
      type:
        | typeof CARD_CREATE_ERROR_CLEAN
        | typeof RETRIEVE_CARD_ERROR_CLEAN
        | typeof UPDATE_CARD_ERROR_CLEAN;
    };

/**
 * The finished flags start as true, so nothing reads as loading before a first request, and the
 * list can be read at once because it is empty rather than missing.
 */
const initialState: SaveAndRetrieveCardsState = {
  createCardError: false,
  retrieveCardError: false,
  updateCardError: false,
  createCardFinishedLoading: true,
  retrieveCardFinishedLoading: true,
  updateCardFinishedLoading: true,
  cardsInfo: { data: { cardDetailsList: [] } },
};

export const saveAndRetrieveCards = (
  state: SaveAndRetrieveCardsState = initialState,
  action: Action,
): SaveAndRetrieveCardsState => {
  switch (action.type) {
    case CARD_CREATE_RESULTS_SET:
    case RETRIEVE_CARD_RESULTS_SET:
    case UPDATE_CARD_RESULTS_SET:
      return { ...state, cardsInfo: action.cardsInfo };

    case CARD_CREATE_FINISHED_SET:
      return { ...state, createCardFinishedLoading: action.finishedLoading };
    case RETRIEVE_CARD_FINISHED_SET:
      return { ...state, retrieveCardFinishedLoading: action.finishedLoading };
    case UPDATE_CARD_FINISHED_SET:
      return { ...state, updateCardFinishedLoading: action.finishedLoading };

    case CARD_CREATE_ERROR_SET:
    case CARD_CREATE_ERROR_CLEAN:
      // One line serves both actions: the comparison gives true for the set type and false for the
      // clean type.
      return { ...state, createCardError: action.type === CARD_CREATE_ERROR_SET };
    case RETRIEVE_CARD_ERROR_SET:
    case RETRIEVE_CARD_ERROR_CLEAN:
      return { ...state, retrieveCardError: action.type === RETRIEVE_CARD_ERROR_SET };
    case UPDATE_CARD_ERROR_SET:
    case UPDATE_CARD_ERROR_CLEAN:
      return { ...state, updateCardError: action.type === UPDATE_CARD_ERROR_SET };
    default:
      return state;
  }
};
