import { culture } from './culture';
import { inTime } from './host/inTime';
import { SavedHotelsBridge } from './host/SavedHotelsBridge';

export type { SavedHotel } from './host/SavedHotelsBridge';

export interface HotelToSave {
  /** "YYYY-MM-DD" */
  checkin: string;
  checkout: string;
  hotelId: string;
  hotelName?: string;
  rawPrice: number;
  adults: number;
  rooms: number;
  /** As the search keeps them: "5,7". */
  childrenAges?: string | null;
  destination?: string;
}

const listOfAges = (ages: string | null | undefined): number[] =>
  (ages ?? '').split(',').filter(Boolean).map(Number);

/** The hotels that the traveller saved to a trip. The host keeps them. */
export const savedHotelsBridge = {
  getSavedHotels: () => SavedHotelsBridge.getSavedHotels(),

  /** True when the host's list has changed and must be read again. */
  refreshSavedHotels: () => SavedHotelsBridge.refreshSavedHotels(),

  isHotelSaved: (checkin: string, checkout: string, hotelId: string) =>
    inTime(() => SavedHotelsBridge.isHotelSaved(checkin, checkout, hotelId)),

  /** True when the hotel is saved now. */
  saveHotelToTrip: (hotel: HotelToSave) =>
    SavedHotelsBridge.saveHotelToTrip(
      hotel.checkin,
      hotel.checkout,
      hotel.hotelId,
      hotel.rawPrice,
      hotel.adults,
      hotel.rooms,
      listOfAges(hotel.childrenAges),
      hotel.hotelName ?? '',
      culture.currencyCode,
      culture.market.code,
      hotel.destination ?? '',
    ),

  /** True when the hotel is **still** saved. */
  deleteHotelFromTrip: (checkin: string, checkout: string, hotelId: string) =>
    SavedHotelsBridge.deleteHotelFromTrip(checkin, checkout, hotelId),
};
