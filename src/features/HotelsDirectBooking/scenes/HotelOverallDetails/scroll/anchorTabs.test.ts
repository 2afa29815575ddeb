/*
 * Checks which tabs a page gets for the parts it has, and which tab is marked at a given scroll
 * offset.
 */
import type { ScrollAnchor } from '@/store/slices/hotelStatic';
import { coveredHeight } from '../../../components/subPage/scrollHotelDetails';
import { anchorTabs, tabInView } from './anchorTabs';

// Parts without a tab, such as `availableDeals`, are left out. "Details" leads to `location` when
// there are reviews, otherwise to `hotelDescription`.
test.each<[string, ScrollAnchor[], string]>([
  [
    'reviews',
    ['seeRates', 'availableDeals', 'hotelRating', 'location', 'hotelDescription'],
    'seeRates Deals, hotelRating Reviews, location Details',
  ],
  [
    'no reviews',
    ['seeRates', 'location', 'hotelDescription'],
    'seeRates Deals, location Location, hotelDescription Details',
  ],
  [
    'neither reviews nor a place',
    ['seeRates', 'hotelDescription'],
    'seeRates Deals, hotelDescription Details',
  ],
])('tabs of a hotel with %s', (_, anchors, expected) => {
  expect(
    anchorTabs(anchors)
      .map(({ anchorName, name }) => `${anchorName} ${name}`)
      .join(', '),
  ).toBe(expected);
});

test('the tab of the part that has reached the header is marked; above the prices there are none', () => {
  const tabs = anchorTabs(['seeRates', 'hotelRating', 'location']);
  const places = { seeRates: 600, hotelRating: 2000, location: 3000 };
  // Taking off the covered height cancels it out, so a tab counts from one point before its place:
  // 599 for 600, 1999 for 2000.
  const shown = (offset: number) => tabInView(tabs, places, offset - coveredHeight())?.anchorName;
  expect([598, 599, 1998, 1999, 5000].map(shown)).toEqual([
    undefined,
    'seeRates',
    'seeRates',
    'hotelRating',
    'location',
  ]);
  // A part that hasn't been measured counts as infinitely far down.
  expect(tabInView(tabs, {}, 5000)).toBeUndefined();
  // The parts may stand in another order than their tabs.
  expect(tabInView(tabs, { ...places, hotelRating: 4000 }, 3500)?.anchorName).toBe('location');
  // All three are reached, and the largest place wins: 4000 over 3000, though `location` is the
  // later tab.
  expect(tabInView(tabs, { ...places, hotelRating: 4000 }, 5000)?.anchorName).toBe('hotelRating');
});
