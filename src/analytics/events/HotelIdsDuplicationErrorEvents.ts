import { harmless } from '@/analytics/harmless';
import { sendMiniEvent } from './sendMiniEvent';
import type { Text } from './values';

export const HotelIdsDuplicationErrorEvents = harmless({
  /** A further page of results repeated hotels that were already listed. */
  logHotelIdsDuplicationError: (searchId: Text) =>
    sendMiniEvent('hotel', 'HotelIdsDuplicationError', { searchId }),
});
