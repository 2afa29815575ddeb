import type { Guest, TravelersInfo } from '@/store/model/bookingDetails';
import { guestTitle } from '../../../components/checkoutForms/guest/guestTitle';

const nameOf = ({ firstName, lastName }: Partial<Guest>) => [firstName, lastName].filter(Boolean).join(' ');

/** Everybody who stays, the main guest first, and how each is called. */
export const guestsOf = ({ firstName, lastName, otherGuests = [] }: Partial<TravelersInfo>) => {
  const guests = [{ firstName, lastName }, ...otherGuests].filter(nameOf);
  return guests.map((guest, place) => ({ title: guestTitle(place, guests.length), name: nameOf(guest) }));
};
