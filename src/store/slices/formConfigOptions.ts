import { FORM_CONFIG_OPTIONS_SAVE } from '../actionTypes';

/** Field name → the options of that field on the checkout form on show. */
export type FormConfigOptionsState = Record<string, unknown>;

type Action = { type: typeof FORM_CONFIG_OPTIONS_SAVE; formConfigOptions: FormConfigOptionsState };

export const formConfigOptions = (
  state: FormConfigOptionsState = {},
  action: Action,
): FormConfigOptionsState =>
  action.type === FORM_CONFIG_OPTIONS_SAVE ? { ...state, ...action.formConfigOptions } : state;
