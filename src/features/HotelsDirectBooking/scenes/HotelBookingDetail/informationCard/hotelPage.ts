/*
 * Turns a booking into the navigation payload of its hotel's page, with dates that can still be
 * searched and the same guests and rooms.
 */
import type { HotelDetailsNavigation } from '@/app/payloads';
import { addDays, now, readUtcDay, toDayText } from '@/platform/dates';
import type { BookingDetails } from '@/store/model/bookingDetails';

/** The booked dates while they are still to come, or else tonight. */
const stayToOpen = (checkIn: string | undefined, checkOut: string | undefined) => {
  // The clock is read once, so both days of tonight's stay come from the same moment, even at
  // midnight.
  const moment = now();
  // Without a check-in day that can be read, tonight is used as well. A booking from 1 June opened
  // that evening has begun too, and gives 1 to 2 June.
  const begins = readUtcDay(checkIn);
  return begins && begins >= moment
    ? { checkinDate: checkIn, checkoutDate: checkOut }
    : { checkinDate: toDayText(moment), checkoutDate: toDayText(addDays(moment, 1)) };
};

/** What the page of the booked hotel is opened with. */
export const hotelPageOf = ({ hotelInfo, bookingInfo }: BookingDetails): HotelDetailsNavigation => {
  // Without children the default joins to an empty text; ages 3 and 7 become 3,7.
  const { checkIn, checkOut, adults, rooms, childrenAges = [] } = bookingInfo;
  return {
    prevState: {
      queryParameters: {
        entityId: '',
        hotelId: hotelInfo.hotelId,
        ...stayToOpen(checkIn, checkOut),
        adults,
        rooms,
        childrenAges: childrenAges.join(','),
        priceRepresentation: 'totalprice',
      },
      appState: { navigationStartTimestamp: Date.now() },
      openedFromHotelsDayView: false,
    },
  };
};
