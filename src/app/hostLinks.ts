import type { BookingDetailEntryNavigation, HotelShareNavigation } from './payloads';

const HOTEL_LINK = 'quorvel://hotelsdetails';
const BOOKING_LINK = 'quorvel://bookingdetails';

/** Link keys of a hotel's stay. The host's links call the adults "guests". */
const hotelLinkKeys: Partial<Record<keyof HotelShareNavigation, string>> = {
  checkinDate: 'checkindate',
  checkoutDate: 'checkoutdate',
  rooms: 'rooms',
  adults: 'guests',
  priceRepresentation: 'pricerepresentation',
  hotelId: 'hotelid',
  childrenAges: 'childrenages',
};

/**
 * Values may come from a deep link. Commas stay, because the host splits children's ages at them; and colons, because it
 * looks for a booking by its number as it stands in the link.
 */
const encode = (value: unknown) => encodeURIComponent(String(value)).replace(/%2C|%3A/g, decodeURIComponent);

const linkValue = (key: string, value: unknown) =>
  key === 'priceRepresentation' && value === 'totalprice' ? 'total' : encode(value);

/** The link by which a shared hotel opens in the app, with the keys in the order of the record. */
export const hotelLink = (share: HotelShareNavigation): string => {
  const pairs = Object.entries(share)
    .filter(([key, value]) => key in hotelLinkKeys && value)
    .map(([key, value]) => `${hotelLinkKeys[key as keyof HotelShareNavigation]}=${linkValue(key, value)}`);
  return pairs.length > 0 ? `${HOTEL_LINK}?${pairs.join('&')}` : HOTEL_LINK;
};

export const bookingLink = ({ bookingId, bookingType, source }: BookingDetailEntryNavigation): string =>
  `${BOOKING_LINK}?quorvelbookingid=${encode(bookingId)}&bookingtype=${encode(bookingType)}&source=${encode(source)}`;
