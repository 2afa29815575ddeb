import { ActionNames, EventDetails, EventSeverity, logNewRelicErrorEvents } from '@/analytics/monitoring';
import { visitOf } from '@/analytics/screenEvents';
import type { AppThunk } from '@/store/types';
import type { HttpFailure } from '../http';

/**
 * A call that fails is reported by itself. One whose reply is empty or can't be used is reported as successful: only this
 * tells why the screen has nothing to show.
 */
export const reportUnusableReply =
  (screen: string, message: string, failure: unknown): AppThunk =>
  (_dispatch, getState) => {
    if ((failure as HttpFailure).config) return;
    logNewRelicErrorEvents(
      screen,
      null,
      ActionNames.ERROR_HANDLE,
      EventDetails.SCENE_SCREEN_ERROR_HANDLE,
      EventSeverity.ERROR,
      message,
      null,
      visitOf(getState().queryParameters),
    );
  };
