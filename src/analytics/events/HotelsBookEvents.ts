/*
 * Turns the details of one booking step into a single HotelsBook event of the hotel schema and
 * hands it to sendMiniEvent. Prices, adults and rooms go through toInteger, while flags, names,
 * ids and dates pass as given. The arguments are positional and many share a type, so two swapped
 * ones, such as checkin and checkout, still compile. The currency accompanies discountedPrice
 * alone; the other two prices carry only an amount.
 */
import { harmless } from '@/analytics/harmless';
import { sendMiniEvent } from './sendMiniEvent';
import { type Flag, type Numeric, type Text, toInteger } from './values';

export const HotelsBookEvents = harmless({
  /** The traveller goes on to book, here or on a partner's site. Dates in milliseconds since the epoch. */
  logHotelsBook: (
    discountedPrice: Numeric,
    isDbookAvailable: Flag,
    partnerId: Text,
    partnerName: Text,
    priceInGbp: Numeric,
    pricePerRoom: Numeric,
    deeplinkUrl: Text,
    adults: Numeric,
    checkin: number | undefined,
    checkout: number | undefined,
    currency: Text,
    locale: Text,
    country: Text,
    rooms: Numeric,
    destinationName: Text,
    destinationId: Text,
    impressionId: Text,
  ) =>
    sendMiniEvent('hotel', 'HotelsBook', {
      discountedPrice: { currency, amount: toInteger(discountedPrice) },
      isDbookAvailable,
      partnerId,
      partnerName,
      priceInGbp: { amount: toInteger(priceInGbp) },
      pricePerRoom: { amount: toInteger(pricePerRoom) },
      deeplinkUrl,
      numberOfAdults: toInteger(adults),
      checkinDateTimestamp: { unixTimeMillis: checkin },
      checkoutDateTimestamp: { unixTimeMillis: checkout },
      numberOfRooms: toInteger(rooms),
      destination: { locationAttribute: { locationId: destinationId, locationName: destinationName } },
      cultureSettings: { country, locale },
      impressionId,
    }),
});
