import { USER_IP_SET } from '../actionTypes';
import { type NoValue, textOf } from '../slice';

type UserIpState = string | NoValue;

type Action = { type: typeof USER_IP_SET; userIp: string | undefined };

export const userIp = (state: UserIpState = {}, action: Action): UserIpState =>
  action.type === USER_IP_SET ? action.userIp || '' : state;

/** The traveller's address as the back end saw it, or "". */
export const getUserIp = (state: { userIp: UserIpState }) => textOf(state.userIp);
