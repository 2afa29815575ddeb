import { REDIRECT_STORE } from '../actionTypes';

/** The current way out to a partner, or into the checkout. */
export interface Redirect {
  id?: string;
  /** True keeps the action tracker from reporting it. */
  redirectDisableInRN?: boolean;
}

type Action = { type: typeof REDIRECT_STORE; redirect: Redirect };

export const redirect = (state: Redirect = {}, action: Action): Redirect =>
  action.type === REDIRECT_STORE ? { ...state, ...action.redirect } : state;
