import { translate } from '@/shared/translations/translate';
import type { Guest, TravelersInfo } from '@/store/model/bookingDetails';

const nameOf = ({ firstName, lastName }: Partial<Guest>) => [firstName, lastName].filter(Boolean).join(' ');

/** Everybody who stays, the main guest first, and how each is called. */
export const guestsOf = ({ firstName, lastName, otherGuests = [] }: Partial<TravelersInfo>) => {
  const guests = [{ firstName, lastName }, ...otherGuests].filter(nameOf);
  const titleOf = (place: number) => {
    if (guests.length === 1) return translate('hdb_cancellation_Guest');
    if (place === 0) return translate('hdb_checkout_main_guest');
    return translate('hdb_checkout_guest_guest_x', place + 1);
  };
  return guests.map((guest, place) => ({ title: titleOf(place), name: nameOf(guest) }));
};
