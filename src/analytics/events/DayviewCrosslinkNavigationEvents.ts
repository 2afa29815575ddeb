/*
 * Reports the way from the hotels' day view to the flights'. Both pages are fixed, and the braces
 * drop what `sendMiniEvent` returns.
 */
import { harmless } from '@/analytics/harmless';
import { Page } from '@/analytics/schema/generated/enumerations/dayview_crosslink';
import { sendMiniEvent } from './sendMiniEvent';

export const DayviewCrosslinkNavigationEvents = harmless({
  logHotelsToFlightsNavigation: (): void => {
    sendMiniEvent('dayview_crosslink', 'UserCrosslinkNavigation', {
      fromPage: Page.HOTELS_DAYVIEW,
      toPage: Page.FLIGHTS_DAYVIEW,
    });
  },
});
