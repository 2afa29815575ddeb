/*
 * Checks the wording of dates and the count of guests. The stay lies in 2030, and en-AU, which has
 * no short format of its own, shows the year that "ll" brings.
 */
import { culture } from '@/platform/culture';
import { countGuests, labelStay } from './searchLabels';

const stay = { checkin: '2030-06-12', checkout: '2030-07-01' };

test.each([
  ['en-GB', stay, ['12 Jun', '1 Jul']],
  ['en-AU', stay, ['12 Jun 2030', '1 Jul 2030']],
  ['pt-BR', stay, ['12 de jun', '1 de jul']],
  ['pt-BR', {}, ['check-in', 'check-out']],
])('days in %s', (fullLocale, search, expected) => {
  jest.replaceProperty(culture, 'fullLocale', fullLocale);
  expect(Object.values(labelStay(search))).toEqual(expected);
});

// Two adults and the ages "4,7" make 4. NaN adults count as one, and an empty text adds no child.
test.each([
  [{ adults: 2, childrenAges: '4,7' }, 4],
  [{ childrenAges: '5' }, 2],
  [{ adults: Number.NaN, childrenAges: '' }, 1],
])('guests of %j', (search, expected) => expect(countGuests(search)).toBe(expected));
