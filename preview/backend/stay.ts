import type { SampleStay } from './data/offers';
import { dateAfter, today } from './dates';
import type { BackendRequest } from './router';

const isDate = (text: string | null): text is string => !Number.isNaN(Date.parse(text ?? ''));

/** "3,11" → [3, 11] */
export const agesIn = (text: string | null | undefined) => text?.match(/\d+/g)?.map(Number) ?? [];

/** Dates, rooms and guests as every endpoint takes them. Without a date the stay is the coming night. */
export const stayOf = (query: BackendRequest['query']): SampleStay => {
  const asked = query.get('checkin');
  const checkin = isDate(asked) ? asked : today();
  const checkout = query.get('checkout');
  return {
    checkin,
    checkout: isDate(checkout) && checkout > checkin ? checkout : dateAfter(checkin),
    rooms: Number(query.get('rooms')) || 1,
    adults: Number(query.get('adults')) || 1,
    childrenAges: agesIn(query.get('childrenAges')),
  };
};
