import { BookingErrorType } from '@/analytics/schema/generated/enumerations/hotel';
import { sendMiniEvent } from './sendMiniEvent';
import { lookUp, type Text } from './values';
import { BookingStatusTypeEnum } from './valueTables';

/** What the back end answered to a booking. */
export const BookingSetEvents = {
  logBookingUpdatedSet: (
    description: Text,
    status: Text,
    partnerId: Text,
    hotelId: Text,
    redirectId: Text,
    currency: Text,
    locale: Text,
    country: Text,
  ) =>
    sendMiniEvent('hotel', 'BookingUpdate', {
      description,
      status: lookUp(BookingStatusTypeEnum, status),
      partnerId,
      hotelId,
      redirectId,
      cultureSettings: { country, currency, locale },
    }),

  logBookingErrorSet: (
    description: Text,
    status: Text,
    error: Text,
    partnerId: Text,
    hotelId: Text,
    redirectId: Text,
    currency: Text,
    locale: Text,
    country: Text,
  ) =>
    sendMiniEvent('hotel', 'BookingError', {
      description,
      status: lookUp(BookingStatusTypeEnum, status),
      error: lookUp(BookingErrorType, error),
      redirectId,
      partnerId,
      hotelId,
      cultureSettings: { country, currency, locale },
    }),
};
