import { CORRELATION_ID_SET } from '../actionTypes';

/** Names the last search reply to the back end; undefined when the reply brought none. */
type CorrelationIdState = string | undefined;

type Action = { type: typeof CORRELATION_ID_SET; correlationId: string | undefined };

export const correlationId = (state: CorrelationIdState = '', action: Action): CorrelationIdState =>
  action.type === CORRELATION_ID_SET ? action.correlationId : state;
