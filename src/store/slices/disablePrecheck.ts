import { DISABLE_PRECHECK_FLAG_SET } from '../actionTypes';

/** True from the press on Book until the checkout's form is back: its price isn't watched meanwhile. */
type DisablePrecheckState = boolean;

type Action = { type: typeof DISABLE_PRECHECK_FLAG_SET; disablePrecheck: boolean };

export const disablePrecheck = (state: DisablePrecheckState = false, action: Action): DisablePrecheckState =>
  action.type === DISABLE_PRECHECK_FLAG_SET ? action.disablePrecheck : state;
