import type { MessageName, MiniEvent, PackageName } from '@/analytics/schema/miniEvent';
import { logBackgroundEvent, logMiniEvent } from '@/platform/analyticsBridge';
import { describeFailure } from '@/platform/describeFailure';

interface FailureReport {
  name?: string;
  /** What to show of the event, when that is not the whole. */
  body?: object;
}

/**
 * The one road of every mini event to the host. Answers the event's GUID, or nothing when the event was
 * refused: that is reported, and never disturbs whoever sent the event.
 */
export const sendMiniEvent = async <P extends PackageName, M extends MessageName<P>>(
  packageName: P,
  messageName: M,
  event: MiniEvent<P, M>,
  { name = 'MiniEventLogFailed', body = event as object }: FailureReport = {},
): Promise<string | undefined> => {
  try {
    return await logMiniEvent(packageName, messageName, event as object);
  } catch (failure) {
    logBackgroundEvent(name, {
      eventName: messageName,
      eventBody: JSON.stringify(body),
      error: JSON.stringify(describeFailure(failure)),
    });
    return undefined;
  }
};
