import { translate } from '@/shared/translations/translate';

/** What one of so many guests is called: "Main guest", "Guest 2", or just "Guest" where there is one. */
export const guestTitle = (place: number, guests: number): string => {
  if (guests === 1) return translate('hdb_cancellation_Guest');
  return place === 0
    ? translate('hdb_checkout_main_guest')
    : translate('hdb_checkout_guest_guest_x', place + 1);
};
