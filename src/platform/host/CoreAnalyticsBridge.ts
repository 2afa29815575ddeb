/*
 * Types the host's logging calls and fetches the module on import, which throws where the host
 * lacks it. Only logMiniEvent answers; the others return nothing to wait for.
 */
import { hostModule } from './hostModule';

export type EventRecord = Record<string, unknown>;

export interface CoreAnalyticsModule {
  logBackgroundEvent(name: string, record: EventRecord): void;
  logUIEvent(name: string, record: EventRecord): void;
  logError(message: string, record: EventRecord, kind: string): void;
  /** Takes "package.Message" with the encoded message in base64, and answers the event's GUID. */
  logMiniEvent(name: string, base64: string): Promise<string>;
  logPageDidLoad(page: string, milliseconds: number, isDeepLink: boolean): void;
  logNewRelicEvents(
    type: string,
    source: string,
    screen: string,
    component: string | null,
    action: string,
    detail: string,
    durationMs: number,
    record: EventRecord,
  ): void;
  /**
   * Arguments go by position, and the compiler won't notice two swapped strings. After `detail`
   * the order departs from logNewRelicEvents: severity and message come in place of the duration.
   */
  logNewRelicErrorEvents(
    type: string,
    source: string,
    screen: string | undefined,
    component: string | null,
    action: string,
    detail: string,
    severity: string,
    message: string,
    record: EventRecord,
  ): void;
}

export const CoreAnalyticsBridge = hostModule<CoreAnalyticsModule>('CoreAnalyticsBridge');
