/*
 * Reports one 'HotelsBook' payload, from a partner or from the app, in three forms: positional
 * arguments for the mini event, a nested record for monitoring and flat fields for marketing. The
 * calls run one after the other, so if one throws, those after it are not made.
 */
import { ActionNames, EventDetails, logNewRelicEvents, ScreenNames } from '@/analytics/monitoring';
import { readUtcDay } from '@/platform/dates';
import type { QueryParameters } from '@/store/slices/queryParameters';
import type { Services } from '@/store/types';
import type { HotelsBookPayload } from './trackerEvent';

/** What brought the traveller to the hotel. */
export type Journey = Pick<QueryParameters, 'trafficSource' | 'impressionId'>;

/**
 * Takes only the traffic source from the journey. The impression id is read from the payload,
 * where the event for a partner's site puts it.
 */
export const reportHotelsBook = (
  payload: HotelsBookPayload,
  { trafficSource }: Journey,
  HotelsBookEvents: Services['HotelsBookEvents'],
  MarketingAnalyticsBridge: Services['MarketingAnalyticsBridge'],
) => {
  // A day such as '2030-03-30' becomes midnight UTC. The result may be missing, so the uses below
  // go through `?.` and pass undefined on.
  const checkin = readUtcDay(payload.checkinDate);
  const checkout = readUtcDay(payload.checkoutDate);
  // Partner events fill `DeeplinkURL`; in-app events lack it and hold null in `deeplink`, so the
  // result for them is null.
  const deeplink = payload.DeeplinkURL ?? payload.deeplink;

  // The arguments count by position, and several neighbours have the same type, so a swap could
  // pass the compiler. The total price isn't among them: after the choice of a rate, which knows
  // only a total, the price per room is undefined here.
  HotelsBookEvents.logHotelsBook(
    payload.DiscountedPrice,
    payload.dbookAvailable,
    payload.PartnerID,
    payload.PartnerName,
    payload.PriceInGBP,
    payload.PricePerRoom,
    deeplink,
    payload.adults,
    checkin?.getTime(),
    checkout?.getTime(),
    payload.currency,
    payload.locale,
    payload.market,
    payload.rooms,
    payload.DestinationPlaceName,
    payload.DestinationPlaceId,
    payload.impressionId,
  );

  logNewRelicEvents(
    ScreenNames.HOTEL_DETAILS,
    'Tracker',
    ActionNames.HOTELS_BOOK,
    EventDetails.HOTELS_DETAILS_HOTELS_BOOK,
    {
      discountedPrice: { currency: payload.currency, amount: payload.DiscountedPrice },
      isDbookAvailable: payload.dbookAvailable,
      partnerId: payload.PartnerID,
      partnerName: payload.PartnerName,
      priceInGbp: { amount: payload.PriceInGBP },
      pricePerRoom: { amount: payload.PricePerRoom },
      deeplinkUrl: deeplink,
      numberOfAdults: payload.adults,
      checkinDateTimestamp: { unixTimeMillis: checkin?.getTime() },
      checkoutDateTimestamp: { unixTimeMillis: checkout?.getTime() },
      numberOfRooms: payload.rooms,
      destination: {
        locationAttribute: {
          locationName: payload.DestinationPlaceName,
          locationId: payload.DestinationPlaceId,
        },
      },
      cultureSettings: { locale: payload.locale, country: payload.market },
      trafficSource,
      impressionId: payload.impressionId,
    },
  );

  // The one report of the three that carries the total price, the children and the redirect's id.
  // It reads `DeeplinkURL` directly, so an in-app booking has an undefined `redirect_url` here,
  // not null.
  MarketingAnalyticsBridge.logMarketingEvent({
    hotel_id: payload.DestinationPlaceId,
    hotel_name: payload.DestinationPlaceName,
    price: payload.PriceInGBP,
    discounted_price: payload.DiscountedPrice,
    price_per_room: payload.PricePerRoom,
    price_per_room_total: payload.PricePerRoomTotal,
    check_in_date: checkin?.toISOString(),
    check_out_date: checkout?.toISOString(),
    number_adults: payload.adults,
    number_children: payload.children,
    currency: payload.currency,
    rooms: payload.rooms,
    redirect_url: payload.DeeplinkURL,
    redirect_id: payload.RedirectId,
    is_dbook: payload.dbookAvailable,
  });
};
