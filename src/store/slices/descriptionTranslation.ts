/*
 * Keeps the translation of a description, with its loading and error state, in a reducer that
 * loadingSlice builds from the exported initial state and a table of action types.
 */
import {
  DESCRIPTION_TRANSLATION_ERROR_SET,
  DESCRIPTION_TRANSLATION_FINISHED_SET,
  DESCRIPTION_TRANSLATION_RESULT_CLEAR,
  DESCRIPTION_TRANSLATION_SET,
} from '../actionTypes';
import type { DescriptionTranslation } from '../model/reviews';
import { type LoadingState, loadingSlice } from '../slice';

interface DescriptionTranslationState extends LoadingState {
  data: DescriptionTranslation;
  finishedLoading: boolean;
}

/** Finished from the start: nothing loads until a translation is asked for. */
export const descriptionTranslationInitialState: DescriptionTranslationState = {
  error: false,
  errorMessage: '',
  finishedLoading: true,
  data: { content: '', translated: false },
};

/**
 * Mind the two spellings: the action says `finishLoading`, the state `finishedLoading`. The clear
 * action is entered as `reset`, where other slices enter theirs as `recovered`.
 */
export const descriptionTranslation = loadingSlice(descriptionTranslationInitialState, {
  data: { type: DESCRIPTION_TRANSLATION_SET, payload: 'translationResult', field: 'data' },
  finished: {
    type: DESCRIPTION_TRANSLATION_FINISHED_SET,
    payload: 'finishLoading',
    field: 'finishedLoading',
  },
  failed: { type: DESCRIPTION_TRANSLATION_ERROR_SET },
  reset: { type: DESCRIPTION_TRANSLATION_RESULT_CLEAR },
});
