/*
 * Reports how long one kind of content took to load on a screen; the caller names the kind by its
 * key in HotelsContentTypeEnum, and the schema's value is sent.
 */
import { harmless } from '@/analytics/harmless';
import { sendMiniEvent } from './sendMiniEvent';
import type { Text } from './values';
import { HotelsContentTypeEnum } from './valueTables';

export const HotelsContentLoadedEvents = harmless({
  logHotelsContentLoaded: (
    screen: Text,
    content: keyof typeof HotelsContentTypeEnum,
    milliseconds: number,
    impressionId: Text,
  ) =>
    sendMiniEvent('hotel', 'HotelsContentLoaded', {
      screen,
      content: HotelsContentTypeEnum[content],
      loadingTimeInMs: { interval: milliseconds },
      impressionId,
    }),
});
