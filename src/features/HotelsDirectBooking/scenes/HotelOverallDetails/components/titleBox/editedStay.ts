import type { QueryParameters } from '@/store/slices/queryParameters';
import type { Stay } from '../../../../components/rates/changeStay';

export interface EditedStay extends Stay {
  adults: number;
  rooms: number;
}

/** The stay on show, to be changed. Numbers that come from a link are texts. */
export const editableStay = (query: QueryParameters): EditedStay => ({
  adults: Number(query.adults) || 1,
  rooms: Number(query.rooms) || 1,
  checkinDate: query.checkinDate ?? '',
  checkoutDate: query.checkoutDate ?? '',
  childrenAges: query.childrenAges ?? '',
});

// Every room needs an adult, so a change of one number can change the other.

export const withAdults = (stay: EditedStay, adults: number): EditedStay => ({
  ...stay,
  adults,
  rooms: Math.min(stay.rooms, adults),
});

export const withRooms = (stay: EditedStay, rooms: number): EditedStay => ({
  ...stay,
  adults: Math.max(stay.adults, rooms),
  rooms,
});
