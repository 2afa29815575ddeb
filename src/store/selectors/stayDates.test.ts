/*
 * Checks that the order of the dates doesn't matter, and that an empty or missing date gives 1
 * night for prices but 0 of stay.
 */
import { stateOf } from '../testing';
import { getNights, getStayNights } from './stayDates';

test.each([
  ['2026-03-28', '2026-04-02', 5, 5],
  ['2026-04-02', '2026-03-28', 5, 5],
  ['2026-03-28', '', 1, 0],
  [undefined, undefined, 1, 0],
])('from %s to %s: %d nights for prices, %d of stay', (checkinDate, checkoutDate, nights, stayNights) => {
  const state = stateOf({ queryParameters: { checkinDate, checkoutDate } });
  expect([getNights(state), getStayNights(state)]).toEqual([nights, stayNights]);
});
