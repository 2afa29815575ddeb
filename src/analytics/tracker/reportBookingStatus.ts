/*
 * Sends the outcome of a booking to two places: first to the booking events, as a row of
 * positional arguments, then to monitoring, as a record with named fields. Both exported functions
 * follow this path; the failed booking adds its error.
 */
import {
  ActionNames,
  type EventDetail,
  EventDetails,
  logNewRelicEvents,
  ScreenNames,
} from '@/analytics/monitoring';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import type { Services } from '@/store/types';
import type { Journey } from './reportHotelsBook';
import type { BookingErrorPayload, BookingStatusPayload } from './trackerEvent';

/**
 * The order of this tuple is the order of the last six parameters of both log functions, so the
 * two must change together.
 */
const bookedOffer = ({ PartnerID, HotelId, RedirectId, currency, locale, market }: BookingStatusPayload) =>
  [PartnerID, HotelId, RedirectId, currency, locale, market] as const;

/**
 * `more` is spread last, so a field in it would win over one of the same name above.
 */
const monitor = (detail: EventDetail, payload: BookingStatusPayload, more: EventRecord) =>
  logNewRelicEvents(ScreenNames.CHECKOUT, 'Tracker', ActionNames.BOOKING_STATUS_SET, detail, {
    detail: payload.description,
    status: payload.status,
    partnerId: payload.PartnerID,
    hotelId: payload.HotelId,
    redirectId: payload.RedirectId,
    currency: payload.currency,
    locale: payload.locale,
    market: payload.market,
    ...more,
  });

export const reportBookingUpdate = (
  payload: BookingStatusPayload,
  journey: Journey,
  { logBookingUpdatedSet }: Services['BookingSetEvents'],
) => {
  logBookingUpdatedSet(payload.description, payload.status, ...bookedOffer(payload));
  monitor(EventDetails.BOOKING_UPDATED_SET, payload, journey);
};

export const reportBookingError = (
  payload: BookingErrorPayload,
  journey: Journey,
  { logBookingErrorSet }: Services['BookingSetEvents'],
) => {
  // The error stands between the status and the offer, unlike in the update.
  logBookingErrorSet(payload.description, payload.status, payload.error, ...bookedOffer(payload));
  monitor(EventDetails.BOOKING_ERROR_SET, payload, { errorType: payload.error, ...journey });
};
