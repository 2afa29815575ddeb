import { ActionNames, EventDetails, EventSeverity, logNewRelicErrorEvents } from '@/analytics/monitoring';
import { visitOf } from '@/analytics/screenEvents';
import type { AppThunk } from '@/store/types';
import type { HttpFailure } from '../http';
import type { ClientResponse } from '../unwrapResponse';

/** Some failures come as a success that holds only a code, and would pass for a hotel that has sold out. */
export const expectAnyOf = <Data extends object>(parts: string[], reply: ClientResponse<Data>) => {
  if (parts.some(part => Object.hasOwn(reply.data, part))) return reply;
  throw new Error(`The reply holds none of these: ${parts.join(', ')}`);
};

/**
 * A call that fails is reported by itself. One whose reply is empty or can't be used is reported as successful: only this
 * says why the screen has nothing to show.
 */
export const reportUnusableReply =
  (screen: string, operation: string, message: string, failure: unknown): AppThunk =>
  (_dispatch, getState) => {
    if ((failure as HttpFailure).config) return;
    logNewRelicErrorEvents(
      screen,
      operation,
      ActionNames.ERROR_HANDLE,
      EventDetails.SCENE_SCREEN_ERROR_HANDLE,
      EventSeverity.ERROR,
      message,
      null,
      visitOf(getState().queryParameters),
    );
  };
