/*
 * Reports a booking's new status or its error. Both loggers take the offer's six values as
 * trailing arguments, which `describeOffer` turns into the fields the two messages have in common.
 */
import { harmless } from '@/analytics/harmless';
import { BookingErrorType } from '@/analytics/schema/generated/enumerations/hotel';
import { sendMiniEvent } from './sendMiniEvent';
import { lookUp, type Text } from './values';
import { BookingStatusTypeEnum } from './valueTables';

/**
 * The order is the callers' contract: all six are `Text`, so swapped ones still compile.
 */
type BookedOffer = [
  partnerId: Text,
  hotelId: Text,
  redirectId: Text,
  currency: Text,
  locale: Text,
  country: Text,
];

/**
 * Currency, locale and country move into `cultureSettings`; the three ids stay at the top level.
 */
const describeOffer = ([partnerId, hotelId, redirectId, currency, locale, country]: BookedOffer) => ({
  partnerId,
  hotelId,
  redirectId,
  cultureSettings: { country, currency, locale },
});

/** What the back end answered to a booking. */
export const BookingSetEvents = harmless({
  logBookingUpdatedSet: (description: Text, status: Text, ...offer: BookedOffer) =>
    sendMiniEvent('hotel', 'BookingUpdate', {
      description,
      status: lookUp(BookingStatusTypeEnum, status),
      ...describeOffer(offer),
    }),

  // Status and error arrive as text and are looked up in separate tables.
  logBookingErrorSet: (description: Text, status: Text, error: Text, ...offer: BookedOffer) =>
    sendMiniEvent('hotel', 'BookingError', {
      description,
      status: lookUp(BookingStatusTypeEnum, status),
      error: lookUp(BookingErrorType, error),
      ...describeOffer(offer),
    }),
});
