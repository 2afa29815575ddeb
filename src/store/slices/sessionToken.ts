import { SESSIONTOKEN_SET } from '../actionTypes';

/** Token of the payment session; "" before there is one. */
type SessionTokenState = string;

type Action = { type: typeof SESSIONTOKEN_SET; sessionToken: string };

export const sessionToken = (state: SessionTokenState = '', action: Action): SessionTokenState =>
  action.type === SESSIONTOKEN_SET ? action.sessionToken : state;
