/*
 * Sends payment's reports to the monitoring service under the checkout screen, and picks from the
 * state the journey fields that accompany them. `monitorPayment` fixes the component once, so its
 * callers pass only what differs from report to report.
 */
import {
  type ActionName,
  type EventDetail,
  EventSeverity,
  logNewRelicErrorEvents,
  logNewRelicEvents,
  ScreenNames,
} from '@/analytics/monitoring';
import { describeFailure } from '@/platform/describeFailure';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import type { RootState } from '@/store/rootReducer';

/** How payment reports to the monitoring service. */
export const monitorPayment = (component: string | null) => ({
  tell: (action: ActionName, detail: EventDetail, record: EventRecord) =>
    logNewRelicEvents(ScreenNames.CHECKOUT, component, action, detail, record),

  // The message is derived from the failure only if the caller gives none; an empty text counts as
  // given. A thrown value that is no `Error` is reported with a null stack.
  tellFailure: (
    action: ActionName,
    detail: EventDetail,
    failure: unknown,
    record: EventRecord,
    message = describeFailure(failure).message ?? '',
  ) =>
    logNewRelicErrorEvents(
      ScreenNames.CHECKOUT,
      component,
      action,
      detail,
      EventSeverity.ERROR,
      message,
      failure instanceof Error ? failure.stack : null,
      record,
    ),
});

/** What every report says of the traveller's way here. */
export const journeyOf = ({ queryParameters: { trafficSource, impressionId } }: RootState) => ({
  trafficSource,
  impressionId,
});
export type Journey = ReturnType<typeof journeyOf>;
