/*
 * Checks the arithmetic behind the detail pages without rendering them: when a scrolled page
 * counts as ended, which lowest price is shown, and where the hotel details scroll to. Plain
 * objects stand for scroll events, store states and measured views, so each table row is one input
 * with its expected answer.
 */
import { inCulture } from '@/platform/testing/inCulture';
import type { HotelStaticState, SectionView } from '@/store/slices/hotelStatic';
import { type SomeState, stateOf } from '@/store/testing';
import { isAtEnd } from './DetailSubPageLayout';
import { scrollHotelDetails } from './scrollHotelDetails';
import { lowestPriceText } from './ViewDealsBar';

const scrolled = (y: number, contentHeight: number) => ({
  contentOffset: { x: 0, y },
  contentSize: { width: 390, height: contentHeight },
  layoutMeasurement: { width: 390, height: 800 },
});

test.each([
  [1079, 2000, 0.1, false],
  [1080, 2000, 0.1, true],
  [1199, 2000, 0, false],
  [0, 500, 0, true],
])('at %i of %i, %f from the end counting as the end: %s', (y, height, threshold, expected) => {
  expect(isAtEnd(scrolled(y, height) as never, threshold)).toBe(expected);
});

/**
 * Without an argument there is a price text but no raw number, and then no lowest price is given.
 */
const price = (rawPrice?: number) => ({ prices: { cheapestPrice: { price: '£301', rawPrice } } });
const stay = (checkinDate?: string, checkoutDate?: string) => ({
  queryParameters: { checkinDate, checkoutDate },
});
const twoNights = stay('2030-06-12', '2030-06-14');

// Two nights for 301 are 150.5 each, shown as $151. The 151 of the traveller's own choice is a
// night's price already; dividing it again would give $76. Where the nights are 0 or can't be
// counted, the price stays whole.
test.each<[string, 'en-GB' | 'en-US', SomeState, string | undefined]>([
  ['a stay', 'en-GB', { hotelPrices: price(301), ...twoNights }, '£301'],
  ['a night, where nights are compared', 'en-US', { hotelPrices: price(301), ...twoNights }, '$151'],
  [
    'a night, as the traveller chose',
    'en-US',
    {
      filters: { price_buckets: { type: 'price_buckets', ids: [], nightType: 'per' } },
      hotelPrices: { prices: { cheapestPrice: { price: '$151', perNight: '$151', rawPrice: 151 } } },
      ...twoNights,
    },
    '$151',
  ],
  ['a stay of unknown length', 'en-US', { hotelPrices: price(301), ...stay() }, '$301'],
  ['a stay of no night', 'en-US', { hotelPrices: price(301), ...stay('2030-06-12', '2030-06-12') }, '$301'],
  ['a stay with unreadable dates', 'en-US', { hotelPrices: price(301), ...stay('soon', 'later') }, '$301'],
  ['a price that is only a text', 'en-GB', { hotelPrices: price(), ...twoNights }, undefined],
  ['no price', 'en-GB', { hotelPrices: { prices: {} }, ...twoNights }, undefined],
  ['prices that failed', 'en-GB', { hotelPrices: { ...price(301), error: true }, ...twoNights }, undefined],
])('the lowest price of %s, in %s', (_, culture, state, expected) => {
  // Comes before the price is worked out, since the currency and the division by nights both
  // follow the culture.
  inCulture(culture);
  expect(lowestPriceText(stateOf(state))).toBe(expected);
});

/**
 * Answers at once, so that the scroll can be checked right after the call. Without `pageY` the sum
 * becomes NaN, which must not reach `scrollTo`.
 */
const sectionAt = (pageY?: number): SectionView => ({
  measure: onMeasured => onMeasured(0, 0, 390, 100, 0, pageY as number),
});

// The boolean says whether the section could be asked for its place, not whether a scroll
// followed: one that has just gone gives true and no call.
test.each<[string, HotelStaticState['scrollAnchors'], boolean, object[]]>([
  // Above it remain the status bar with 24 points, the header of the details with 64 and a gap of 36.
  ['to the section', { seeRates: sectionAt(900) }, true, [{ x: 0, y: 400 + 900 - 124, animated: true }]],
  ['nowhere when the section has just gone', { seeRates: sectionAt() }, true, []],
  ['nowhere without the section', { location: sectionAt(900) }, false, []],
])('the details are scrolled %s', (_, scrollAnchors, expected, positions) => {
  const scrollTo = jest.fn();
  expect(scrollHotelDetails({ scrollRef: { scrollTo }, scrollAnchors }, 'seeRates', 400)).toBe(expected);
  expect(scrollTo.mock.calls.flat()).toEqual(positions);
});
