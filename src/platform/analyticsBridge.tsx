import { type ComponentType, useLayoutEffect, useRef } from 'react';
import { CoreAnalyticsBridge, type EventRecord } from './host/CoreAnalyticsBridge';
import { quietly } from './quietly';

export const NewRelicEventSeverity = {
  CRITICAL: 'Critical',
  ERROR: 'Error',
  WARNING: 'Warning',
  INFO: 'Info',
} as const;

export type NewRelicEventSeverity = (typeof NewRelicEventSeverity)[keyof typeof NewRelicEventSeverity];

/** Pages on the screen, the one in front last. All stores share it: the traveller sees one page. */
const pageStack: string[] = [];

/** The page that is being drawn for the first time. It joins the stack once it is mounted. */
let openingPage: string | undefined;

export const getLastPage = (): string | undefined => openingPage ?? pageStack.at(-1);

export const logBackgroundEvent = (name: string, record: EventRecord): void =>
  quietly(() => CoreAnalyticsBridge.logBackgroundEvent(name, record));

export const logUIEvent = (name: string, record: EventRecord): void => {
  const page = getLastPage();
  if (page)
    quietly(() => CoreAnalyticsBridge.logUIEvent(`${page}_${name}`, { ...record, CurrentPage: page }));
};

export const logError = (message: string, record: EventRecord, kind = 'GeneralError'): void =>
  quietly(() => CoreAnalyticsBridge.logError(message, record, kind));

interface EventSchema {
  encodeMiniEvent(packageName: string, messageName: string, record: object): Uint8Array;
}

/**
 * The schema is the largest single piece of the app. It is loaded with the first event, so that no screen
 * waits for it, and by name only: this folder stands below the analytics and must not depend on it.
 */
const loadEventSchema = () => require('@/analytics/schema/encode') as EventSchema;

/** Not by spreading the bytes: phones take ten times as long for that. */
const toBase64 = (bytes: Uint8Array) => btoa(Reflect.apply(String.fromCharCode, undefined, bytes));

/** Resolves to the GUID that the host gave the event; rejects when the schema knows no such message. */
export const logMiniEvent = async (
  packageName: string,
  messageName: string,
  record: object,
): Promise<string> => {
  const bytes = loadEventSchema().encodeMiniEvent(packageName, messageName, record);
  return CoreAnalyticsBridge.logMiniEvent(`${packageName}.${messageName}`, toBase64(bytes));
};

/** What the host adds to the properties of every screen that it opens. Times in milliseconds since the epoch. */
export interface HostScreenProperties {
  reactNativeScreenStartTime?: number;
  deepLinkCreationTimeStamp?: number;
  rootTag?: number;
}

const logPageDidLoad = (page: string, startTime: number, deepLinkTime?: number) => {
  const loaded = Date.now();
  // The host's reports expect both intervals added up, although they overlap.
  const sinceDeepLink = deepLinkTime ? loaded - deepLinkTime : 0;
  quietly(() =>
    CoreAnalyticsBridge.logPageDidLoad(page, loaded - startTime + sinceDeepLink, Boolean(deepLinkTime)),
  );
};

/** Wraps a screen so that it is the current page while it is mounted, and reports how long it took to appear. */
export const analyticsProvider =
  (page: string) =>
  <Properties extends object>(Screen: ComponentType<Properties>) => {
    const ScreenWithAnalytics = (properties: Properties & HostScreenProperties) => {
      const { reactNativeScreenStartTime, rootTag, ...screenProperties } = properties;
      const isOnStack = useRef(false);
      const isReported = useRef(false);

      // While rendering, not in an effect: events that the screen sends when it first draws name their page. It
      // isn't pushed yet, because React draws a new screen once more when something in it fails.
      if (!isOnStack.current) openingPage = page;

      // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time the screen is mounted
      useLayoutEffect(() => {
        pageStack.push(page);
        openingPage = undefined;
        isOnStack.current = true;
        if (reactNativeScreenStartTime && !isReported.current) {
          isReported.current = true;
          logPageDidLoad(page, reactNativeScreenStartTime, properties.deepLinkCreationTimeStamp);
        }
        return () => {
          // Pages that close together do so in any order. Taking off the last one each time leaves the right ones.
          pageStack.pop();
          isOnStack.current = false;
        };
      }, []);

      return <Screen {...(screenProperties as Properties)} />;
    };
    return ScreenWithAnalytics;
  };
