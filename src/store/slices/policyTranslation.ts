/*
 * Keeps a translated policy with its loading and error flags. The exported reducer handles the
 * cleaning action itself and passes the rest to a reducer built by the shared slice helper, which
 * is told which action fills which field.
 */
import {
  HOTEL_POLICY_TRANSLATION_CLEAN,
  HOTEL_POLICY_TRANSLATION_ERROR_CLEAN,
  HOTEL_POLICY_TRANSLATION_ERROR_SET,
  HOTEL_POLICY_TRANSLATION_FINISHED_SET,
  HOTEL_POLICY_TRANSLATION_SET,
} from '../actionTypes';
import type { PolicyTranslation } from '../model/reviews';
import { type LoadingState, loadingSlice } from '../slice';

export interface PolicyTranslationState extends LoadingState {
  results: PolicyTranslation;
  finishedLoading: boolean;
}

/**
 * `finishedLoading` starts as true, so the state does not read as loading before a first request.
 * Cleaning puts back the `results` object from here, with its one blank entry.
 */
export const policyTranslationInitialState: PolicyTranslationState = {
  results: { translated: false, key: '', values: [{ content: '' }] },
  error: false,
  errorMessage: '',
  finishedLoading: true,
};

const loading = loadingSlice(policyTranslationInitialState, {
  data: { type: HOTEL_POLICY_TRANSLATION_SET, payload: 'results', field: 'results' },
  finished: {
    type: HOTEL_POLICY_TRANSLATION_FINISHED_SET,
    payload: 'finishedLoading',
    field: 'finishedLoading',
  },
  failed: { type: HOTEL_POLICY_TRANSLATION_ERROR_SET },
  recovered: { type: HOTEL_POLICY_TRANSLATION_ERROR_CLEAN, also: { errorMessage: '' } },
});

/**
 * Taken from the second parameter of `loading`, so this union follows whatever actions that
 * reducer accepts.
 */
type Action = { type: typeof HOTEL_POLICY_TRANSLATION_CLEAN } | Parameters<typeof loading>[1];

/** Cleaning the translation leaves an error standing: it has an action of its own. */
export const policyTranslation = (
  state: PolicyTranslationState = policyTranslationInitialState,
  action: Action,
): PolicyTranslationState =>
  action.type === HOTEL_POLICY_TRANSLATION_CLEAN
    ? { ...state, results: policyTranslationInitialState.results }
    : loading(state, action);
