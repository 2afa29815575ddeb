import type { SampleStay } from './data/offers';
import type { BackendRequest } from './router';

const day = 24 * 60 * 60 * 1000;
const isDate = (text: string | null): text is string => !Number.isNaN(Date.parse(text ?? ''));
const dateAfter = (date: string) => new Date(Date.parse(date) + day).toISOString().slice(0, 10);

/** Dates, rooms and guests as every endpoint takes them. Without a date the stay is the coming night. */
export const stayOf = (query: BackendRequest['query']): SampleStay => {
  const asked = query.get('checkin');
  const checkin = isDate(asked) ? asked : new Date().toISOString().slice(0, 10);
  const checkout = query.get('checkout');
  return {
    checkin,
    checkout: isDate(checkout) && checkout > checkin ? checkout : dateAfter(checkin),
    rooms: Number(query.get('rooms')) || 1,
    adults: Number(query.get('adults')) || 1,
  };
};
