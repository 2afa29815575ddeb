import { GATEWAY_SERVED_BY_SET } from '../actionTypes';

/** The gateway that answered last; requests ask for it again while it is fresh. */
export interface GatewayServedBy {
  host: string | null;
  /** Milliseconds since the epoch. */
  setTime: number | null;
}

type Action = { type: typeof GATEWAY_SERVED_BY_SET; host: string | null | undefined };

const initialState: GatewayServedBy = { host: null, setTime: null };

export const gatewayServedBy = (state: GatewayServedBy = initialState, action: Action): GatewayServedBy =>
  action.type === GATEWAY_SERVED_BY_SET ? { host: action.host ?? null, setTime: Date.now() } : state;
