import { FORM_OPTIONS_SAVE } from '../actionTypes';

/** The options of the checkout's forms, as the form builder keeps them. */
export type FormOptionsState = Record<string, unknown>;

type Action = { type: typeof FORM_OPTIONS_SAVE; formOptions: FormOptionsState };

export const formOptions = (state: FormOptionsState = {}, action: Action): FormOptionsState =>
  action.type === FORM_OPTIONS_SAVE ? { ...state, ...action.formOptions } : state;
