/*
 * Pins the threshold of priceDifference: exactly one per cent counts, 0.99 per cent doesn't.
 */
import { priceDifference } from './priceDifference';

test.each([
  [100, 99, 'CHEAPER_DETAILS'],
  [100, 99.5, 'EQUALS'],
  [100, 100.99, 'EQUALS'],
  [100, 101, 'CHEAPER_DAYVIEW'],
])('%d on the list, %d on the details: %s', (onList, onDetails, expected) => {
  expect(priceDifference(onList, onDetails)).toBe(expected);
});
