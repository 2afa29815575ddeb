import { logBackgroundEvent } from '@/platform/analyticsBridge';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';

/** The results screen in its event names, after `analyticsPrefix`. */
export const dayViewScreenName = 'DayView';

/** An event of the whole application rather than of one page. */
export const logAppLevelEvent = (name: string, record: EventRecord): void =>
  logBackgroundEvent(name, { ...record, eventType: 'application', platform: 'app' });
