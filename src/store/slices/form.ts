import { FORM_CLEAR, FORM_FIELD_CLEAR, FORM_OVERRIDE, FORM_SAVE } from '../actionTypes';

export type FormValues = Record<string, unknown>;
/** Form name → its values. Holds card number and security code: never log, store or send it elsewhere. */
export type FormState = Record<string, FormValues>;

type Action =
  | { type: typeof FORM_SAVE | typeof FORM_CLEAR | typeof FORM_FIELD_CLEAR; form: FormState }
  | { type: typeof FORM_OVERRIDE; forms: FormState };

export const form = (state: FormState = {}, action: Action): FormState => {
  switch (action.type) {
    case FORM_SAVE:
    case FORM_CLEAR:
    case FORM_FIELD_CLEAR:
      return { ...state, ...action.form };
    case FORM_OVERRIDE:
      return { ...action.forms };
    default:
      return state;
  }
};
