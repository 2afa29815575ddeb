/*
 * Reports that a hotel was saved or removed, from the results list or from the hotel's own page.
 * The four public methods only fix the intention, the view and the button, then pass the itinerary
 * to logSaveTapped, which builds the event and sends it as a TripsAction.
 */
import { harmless } from '@/analytics/harmless';
import {
  SavedItemButtonPosition,
  SavedItemType,
  SavedItemViewType,
  TappedIntention,
} from '@/analytics/schema/generated/enumerations/trips_saved_item';
import type { MiniEvent } from '@/analytics/schema/miniEvent';
import { culture } from '@/platform/culture';
import { sendMiniEvent } from './sendMiniEvent';
import { type Numeric, type Text, toDay, toInteger, toNearest, wholeMoney } from './values';

type SaveTapped = NonNullable<MiniEvent<'trips', 'TripsAction'>['saveTapped']>;

interface HotelItinerary {
  rooms?: Numeric;
  /** Adults only. */
  guests?: Numeric;
  /** "YYYY-MM-DD" */
  checkin?: Text;
  checkout?: Text;
  hotelId?: Text;
  partnerName?: Text;
  hotelName?: Text;
  rawPrice?: Numeric;
}

/**
 * The position in the results defaults to 0, which is what the two methods of the hotel page send,
 * since they pass none. A missing rawPrice is also reported as 0, in the currency that culture
 * holds at the moment of the call.
 */
const logSaveTapped = (
  tappedIntention: TappedIntention,
  viewType: SavedItemViewType,
  position: SavedItemButtonPosition,
  itinerary: HotelItinerary,
  searchResultsPosition = 0,
) => {
  const { rooms, guests, checkin, checkout, hotelId, partnerName, hotelName, rawPrice } = itinerary;
  const saveTapped: SaveTapped = {
    tappedIntention,
    type: SavedItemType.HOTEL,
    viewType,
    position,
    searchResultsPosition,
    hotelProperties: {
      hotelItinerary: {
        rooms: toInteger(rooms),
        guests: toInteger(guests),
        checkinTimestamp: toDay(checkin),
        checkoutTimestamp: toDay(checkout),
        partnerHotelId: hotelId,
        partnerName,
        hotelName,
      },
      price: wholeMoney(toNearest(rawPrice ?? 0), culture.currencyCode),
    },
  };
  // The event wraps the details in saveTapped, but the body option passes them bare, so the report
  // of a refused event shows tappedIntention and type at its top level.
  return sendMiniEvent('trips', 'TripsAction', { saveTapped }, { body: saveTapped });
};

const { SAVE, REMOVE } = TappedIntention;
const { SEARCH_RESULTS, SEARCH_DETAILS } = SavedItemViewType;
const { INLINE, HEADER } = SavedItemButtonPosition;

export const SaveHotelEvents = harmless({
  logHotelDetailsSave: (itinerary: HotelItinerary) => logSaveTapped(SAVE, SEARCH_DETAILS, HEADER, itinerary),
  logHotelDetailsRemove: (itinerary: HotelItinerary) =>
    logSaveTapped(REMOVE, SEARCH_DETAILS, HEADER, itinerary),
  // A hotel in the list has a place among the results, so both list methods require it from the
  // caller.
  logHotelsSearchSave: (itinerary: HotelItinerary, searchResultsPosition: number) =>
    logSaveTapped(SAVE, SEARCH_RESULTS, INLINE, itinerary, searchResultsPosition),
  logHotelsSearchRemove: (itinerary: HotelItinerary, searchResultsPosition: number) =>
    logSaveTapped(REMOVE, SEARCH_RESULTS, INLINE, itinerary, searchResultsPosition),
});
