/*
 * Checks which kinds of guest keep their tabs and lists, and which reason or review count is put
 * into words. Small builders make the guest data, and tables of cases run through the real
 * functions, with the English texts as the expected results.
 */
import type { GuestHotels, RecommendedHotel } from '@/store/model/recommendations';
import { parseGeneralReviewCount, reviewCountText, withEnoughHotels } from './recommendedHotels';

const hotels = (count: number): RecommendedHotel[] =>
  Array.from({ length: count }, (_, place) => ({ hotelId: `${place}`, name: '' }));

/**
 * Tabs and lists come from the same record and so share its order. Passing null for the selection
 * leaves the flag undefined on each tab, which is not the same as false.
 */
const guests = (counts: Record<string, number>, selected?: string | null): GuestHotels => ({
  guestHotelsTitle: 'Like you',
  guestHotelsTabs: Object.keys(counts).map(type => ({
    type,
    title: type,
    // The back end may leave it out.
    selected: (selected === null ? undefined : type === selected) as boolean,
  })),
  guestHotelsList: Object.entries(counts).map(([type, count]) => ({ type, hotels: hotels(count) })),
});

// In the second case couple has 2 hotels and goes, solo and family are both unselected, and solo
// as the first becomes selected. Undefined flags don't count as unselected, so there no tab is
// chosen.
test.each([
  ['three hotels are enough', guests({ couple: 3, solo: 2 }, 'couple'), { couple: true }],
  [
    'the selected tab goes',
    guests({ couple: 2, solo: 3, family: 4 }, 'couple'),
    { solo: true, family: false },
  ],
  [
    'no tab says whether it is selected',
    guests({ couple: 3, solo: 3 }, null),
    { couple: undefined, solo: undefined },
  ],
  ['nothing is left', guests({ couple: 1 }, 'couple'), {}],
  ['nothing has loaded', {}, {}],
])('tabs: %s', (_, guestHotels, expected) => {
  const { guestHotelsTabs = [], guestHotelsList = [] } = withEnoughHotels(guestHotels);
  // An undefined flag equals a missing one here; the line below proves which kinds remain, and in
  // what order.
  expect(Object.fromEntries(guestHotelsTabs.map(({ type, selected }) => [type, selected]))).toEqual(expected);
  expect(guestHotelsList.map(({ type }) => type)).toEqual(Object.keys(expected));
});

// Counts of 9 and 1204 lie on either side of the switch to the shared text. The recommend cases
// differ in count and positiveCount to show that the latter is used.
test.each([
  ['popular', { count: 1 }, 'Reviewed by 1 traveller'],
  ['popular', { count: 9 }, 'Reviewed by 9 travellers'],
  ['popular', { count: 1204 }, 'Reviewed by 1,204 travellers'],
  ['popular', { count: 0 }, null],
  ['popular', undefined, null],
  ['highest', undefined, 'Rated highest by travellers'],
  ['recommend', { count: 50, positiveCount: 10 }, '10 positive reviews'],
  ['recommend', { count: 50, positiveCount: 1 }, '1 positive review'],
  ['recommend', { count: 50, positiveCount: 0 }, null],
  ['booked', undefined, 'Booked most with us'],
  ['anything else', { count: 50, positiveCount: 50 }, null],
])('recommended as %s with %j: %s', (generalType, reviewSummary, expected) => {
  // The index is 1 throughout, as booked gives its text for that index alone.
  expect(parseGeneralReviewCount({ reviewSummary }, generalType, 1)).toBe(expected);
});

test('the review count has a text of its own up to nine', () => {
  expect([1, 9, 10].map(reviewCountText)).toEqual(['1 review', '9 reviews', '10 reviews']);
});
