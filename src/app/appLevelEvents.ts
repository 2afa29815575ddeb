import { logBackgroundEvent } from '@/platform/analyticsBridge';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';

/** An event of the whole application rather than of one page. */
export const logAppLevelEvent = (name: string, record: EventRecord): void =>
  logBackgroundEvent(name, { ...record, eventType: 'application', platform: 'app' });
