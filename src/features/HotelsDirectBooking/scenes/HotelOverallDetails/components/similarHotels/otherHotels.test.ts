/*
 * Checks which tabs `otherHotels` makes, in which order, and which hotels are left in them.
 * Similar hotels come first, then the recommendations in the order of `displayGeneralTypeSort`.
 */
import type { GeneralHotels } from '@/store/model/recommendations';
import { otherHotels } from './otherHotels';

const hotels = [{ hotelId: '1', name: 'One' }];
const similar = { finishedLoading: true, error: false, data: hotels };
/**
 * Each kind gets the same single hotel, so only the kinds make a difference.
 */
const recommended = (...types: string[]): GeneralHotels => ({
  displayGeneralTypeSort: types,
  generalHotelsList: Object.fromEntries(types.map(type => [type, { hotels }])),
});

// Only the first two kinds are looked at, so 'booked' drops out as the third. An unknown kind
// still uses up its place: 'cheap' is second, and 'highest' doesn't move up.
test.each([
  ['all', similar, recommended('popular', 'highest', 'booked'), 'similarHotels popular highest'],
  ['similar ones that failed', { ...similar, error: true }, recommended('popular'), 'popular'],
  [
    'a kind that the app doesn’t know',
    similar,
    recommended('popular', 'cheap', 'highest'),
    'similarHotels popular',
  ],
  ['nothing', { ...similar, data: [] }, {}, ''],
])('tabs of other hotels with %s', (_, similar, recommended, expected) => {
  expect(
    otherHotels(similar, recommended)
      .map(({ type }) => type)
      .join(' '),
  ).toBe(expected);
});

test('the hotel on show isn’t recommended, and the others keep their rank', () => {
  // Some lists have numbers for ids.
  const booked = {
    hotels: [
      { hotelId: 1 as never, name: 'One' },
      { hotelId: '2', name: 'Two' },
    ],
  };
  // 'popular' holds nothing but the hotel on show and loses its tab; in 'booked' the second hotel
  // keeps rank 2.
  const recommended = {
    displayGeneralTypeSort: ['popular', 'booked'],
    generalHotelsList: { popular: { hotels }, booked },
  };
  expect(otherHotels({ ...similar, data: [] }, recommended, '1')).toEqual([
    expect.objectContaining({ type: 'booked', hotels: [{ hotelId: '2', name: 'Two', rank: 2 }] }),
  ]);
});
