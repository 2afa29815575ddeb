/*
 * Reports a tap on the booking summary's book button. The action type is fixed here, so callers
 * give only the position, as text, and the impression's id.
 */
import { harmless } from '@/analytics/harmless';
import { BookingSummaryBookActionType } from '@/analytics/schema/generated/enumerations/hotel';
import { sendMiniEvent } from './sendMiniEvent';
import type { Text } from './values';

export const BookingSummaryBookActionEvents = harmless({
  logBookingSummaryBookAction: (position: Text, impressionId: Text) =>
    sendMiniEvent('hotel', 'BookingSummaryBookAction', {
      actionType: BookingSummaryBookActionType.BOOKING_SUMMARY_BOOK_TAPPED,
      position,
      impressionId,
    }),
});
