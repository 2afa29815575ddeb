/*
 * Checks the prices answer from end to end: each test sends an address through the router's handle
 * and reads the first rate of the first room type. The cases cover how breakdown lines, deals and
 * split payments add up, how the party shapes the offer's wording, and how an extremely long stay
 * is limited.
 */
import type { Prices } from '@/store/model/prices';
import { handle } from './router';

/**
 * Checkout is fixed at 15 June 2027, so the default check-in makes three nights, which the factor
 * 3 below relies on.
 */
const firstRate = (hotelId: string, party: string, checkin = '2027-06-12') => {
  const address = `/v41/UK/en-GB/EUR/prices/${hotelId}?checkin=${checkin}&checkout=2027-06-15&${party}`;
  return (handle({ address }).body as Prices).roomTypes![0]!.rateGroups![0]!.rates[0]!;
};

test.each([
  ['a members’ deal', '27544008014'],
  ['a deal without a line of its own', '27544008003'],
  ['a coupon', '27544008007'],
  ['no deal', '27544008001'],
  ['a part to pay on arrival', '27544008002'],
  ['all to pay on arrival', '27544008009'],
])('the lines of a price breakdown add up with %s', (_deal, hotelId) => {
  const { price, cugDeal, couponDeal } = firstRate(hotelId, 'adults=2&rooms=2');
  // Drops everything but digits, so it suits whole amounts only: "1,234" becomes 1234, but "12.50"
  // would become 1250. An absent text counts as 0.
  const amount = (text = '') => Number(text.replace(/[^\d]/g, ''));
  const lines = [
    ...price!.daily!.map(line => line.price),
    ...price!.surcharges!.content!.map(line => line.amount),
  ];
  // With a saving line the nights stand at the earlier price. Say 100 before and 90 now: three
  // nights of 94 and 18 in taxes make 300, less 30 saved gives the total of 270.
  const saved = amount(couponDeal?.discount) + amount(cugDeal?.saveAmount);
  const sum = lines.reduce((total, line) => total + amount(line), 0);
  expect(sum - saved).toBe(price!.rawTotal);
  expect(price!.rawPerNight! * 3).toBe(price!.rawTotal);
  expect(amount(price!.payNow?.text) + amount(price!.payOnArrival?.text)).toBe(price!.rawTotal);
});

test.each([
  ['two adults', 'adults=2&rooms=1', 'Breakfast for two', 'Sleeps 2', undefined],
  ['a family of three', 'adults=2&rooms=1&childrenAges=4', 'Breakfast for three', 'Sleeps 4', undefined],
  [
    'a family of five',
    'adults=2&rooms=1&childrenAges=1,5,9',
    'Breakfast for five',
    'Sleeps 5',
    '1 extra bed included',
  ],
  [
    'a family in two rooms',
    'adults=2&rooms=2&childrenAges=4,9',
    'Breakfast for four',
    'Sleeps 4 in 2 rooms',
    undefined,
  ],
])('the first offer holds %s', (_party, party, meal, places, extraBed) => {
  const rate = firstRate('27544008001', party);
  const titleOf = (feature: string) => rate.rateFeatures!.find(({ key }) => key === feature)!.title;
  expect([titleOf('mealPlan'), titleOf('maxOccupancy'), rate.extraBed]).toEqual([meal, places, extraBed]);
});

// The daily list has one entry for each night that nightsOf counts, so 366 is the longest stay
// expected to be priced here.
test('a stay of two thousand years is answered at once', () => {
  const { price } = firstRate('27544008001', 'adults=2&rooms=1', '0027-06-12');
  expect(price?.daily).toHaveLength(366);
});
