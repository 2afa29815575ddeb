import type { ComponentType } from 'react';
import { AppStatsErrorEvents } from '@/analytics/events/AppStatsErrorEvents';
import { SomethingWentWrongEvents } from '@/analytics/events/SomethingWentWrongEvents';
import { ActionNames, EventDetails, EventSeverity, logNewRelicErrorEvents } from '@/analytics/monitoring';
import { describeFailure } from '@/platform/describeFailure';

/** Names by which a crash report finds its screen in the component path; the first one found counts. */
const crashScreenNames = [
  'HotelsDayview',
  'HotelMapView',
  'HotelMapPlus',
  'HotelsBrowsed',
  'HotelsDetailsContainer',
  'CheckoutForm',
  'HotelBookingDetail',
  'TaxiHelper',
  'NearbyMapPlus',
  'HotelReviewsScreen',
] as const;

export type CrashScreenName = (typeof crashScreenNames)[number];

/**
 * Makes a screen's body recognisable in crash reports. The bundle's names are shortened and a `displayName` isn't
 * part of the path. Name the function or class itself, before `connect` or `memo` wraps it.
 */
export const nameInCrashReports = <Body extends ComponentType<never>>(
  name: CrashScreenName,
  body: Body,
): Body => Object.defineProperty(body, 'name', { value: name });

export const crashedScreen = (componentPath: string): CrashScreenName | undefined =>
  crashScreenNames.find(name => componentPath.includes(name));

const logSceneFailure = (page: string | undefined, message: string, stackTrace?: string) =>
  logNewRelicErrorEvents(
    page,
    null,
    ActionNames.PAGE_CRASHED,
    EventDetails.SCENE_SCREEN_ERROR_HANDLE,
    EventSeverity.ERROR,
    message,
    stackTrace,
  );

export const reportCrash = (page: string | undefined, failure: unknown, componentPath: string): void => {
  const { name = '', message = '' } = describeFailure(failure);
  const screen = crashedScreen(componentPath);
  const exception = { type: name, message, traceback: componentPath };
  AppStatsErrorEvents.logAppStatsError(
    'HotelsVerticalError',
    componentPath,
    undefined,
    screen,
    undefined,
    undefined,
    JSON.stringify(exception),
  );
  SomethingWentWrongEvents.logSomethingWentWrong(screen, componentPath, 'clientError', exception);
  // The path names only components: which line has failed stands in the error's own.
  const stack = failure instanceof Error ? `${failure.stack}\n` : '';
  logSceneFailure(page, message, stack + componentPath);
};

export const reportFailedStart = (page: string | undefined, failure: unknown): void =>
  logSceneFailure(page, describeFailure(failure).message ?? '');
