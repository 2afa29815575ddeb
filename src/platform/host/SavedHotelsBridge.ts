import { hostModule } from './hostModule';

export interface SavedHotel {
  hotelId: string;
  /** "YYYY-MM-DD" */
  startDate: string;
  endDate: string;
}

export interface SavedHotelsModule {
  getSavedHotels(): Promise<SavedHotel[]>;
  /** True when the list has changed and must be read again. */
  refreshSavedHotels(): Promise<boolean>;
  isHotelSaved(checkin: string, checkout: string, hotelId: string): Promise<boolean>;
  saveHotelToTrip(
    checkin: string,
    checkout: string,
    hotelId: string,
    rawPrice: number,
    adults: number,
    rooms: number,
    childrenAges: number[],
    hotelName: string,
    currencyCode: string,
    marketCode: string,
    destination: string,
  ): Promise<boolean>;
  /** True when the hotel is **still** saved. */
  deleteHotelFromTrip(checkin: string, checkout: string, hotelId: string): Promise<boolean>;
}

export const SavedHotelsBridge = hostModule<SavedHotelsModule>('SavedHotelsBridge');
