/*
 * Checks which pairs of filter ids isSameValue takes for one value.
 */
import { isSameValue } from './filterValues';

// '12' shares characters but no brand with '1,2'. Stars have no comparison of their own, so '4'
// and '4.0' differ.
test.each([
  ['chain', '1,2', '1,2', true],
  ['chain', '1,2', '1', true],
  ['chain', '1,2', '3,2,1', true],
  ['chain', '1,2', '2,5', false],
  ['chain', '1,2', '12', false],
  ['rating', '4', '4.0', true],
  ['guest_rating', '4.5', '4', false],
  ['stars', '4', '4.0', false],
])('%s: %s and %s are one value: %s', (type, id, other, expected) => {
  expect(isSameValue(type, id, other)).toBe(expected);
  // The answer mustn't depend on which id comes first.
  expect(isSameValue(type, other, id)).toBe(expected);
});
