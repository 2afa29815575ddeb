/*
 * Sends an app error as one mini event. The arguments become fields of the same names, but four of
 * them are `Text`, so the compiler won't notice if callers swap those.
 */
import { harmless } from '@/analytics/harmless';
import { sendMiniEvent } from './sendMiniEvent';
import type { Text } from './values';

export const AppStatsErrorEvents = harmless({
  logAppStatsError: (
    errorType: Text,
    combinedType: Text,
    severity: number | undefined,
    component: Text,
    httpStatusCode: number | undefined,
    userInfo: Record<string, string> | undefined,
    description: Text,
  ) =>
    sendMiniEvent('app_stats', 'Error', {
      errorType,
      combinedType,
      severity,
      component,
      httpStatusCode,
      userInfo,
      description,
    }),
});
