/*
 * Checks how a pair of day texts turns into a stay and how far ahead the calendar then reaches,
 * with the clock held at noon on 2 April 2024 by the device's own time.
 */
import { chooseStay, isComplete, openStay } from './chosenStay';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-04-02T12:00:00') }));

/**
 * 365 days after the held date; 29 February 2024 is already past, so the day of the month stays
 * the same.
 */
const yearAhead = '2025-04-02';

test.each([
  ['two days are a stay', ['2024-04-07', '2024-04-26'], ['2024-04-07', '2024-04-26', yearAhead, true]],
  ['a check-in leaves 30 nights', ['2024-04-07'], ['2024-04-07', undefined, '2024-05-07', false]],
  [
    'one day twice is a check-in',
    ['2024-04-26', '2024-04-26'],
    ['2024-04-26', undefined, '2024-05-26', false],
  ],
  [
    'an unreadable check-out counts as none',
    ['2024-04-26', 'soon'],
    ['2024-04-26', undefined, '2024-05-26', false],
  ],
])('%s', (_, [start, end], [checkin, checkout, lastDay, complete]) => {
  const stay = chooseStay(start, end)!;
  // With a check-in alone the result has no checkout key at all; toEqual treats that like the
  // undefined in the table.
  expect(stay).toEqual({ checkin, checkout, lastDay });
  expect(isComplete(stay)).toBe(complete);
});

test('without a check-in there is no choice', () => {
  expect(chooseStay(undefined, '2024-04-07')).toBeUndefined();
  expect(chooseStay('2024-02-30', '2024-04-07')).toBeUndefined();
});

test('the calendar opens without a limit, also with a check-in alone', () => {
  expect(openStay('2024-04-07')).toEqual({ checkin: '2024-04-07', checkout: undefined, lastDay: yearAhead });
});

// Late in the evening and early in the morning, UTC has another date than most devices.
test.each(['2024-04-02T00:30:00', '2024-04-02T23:30:00'])('at %s it is the device’s own day', time => {
  // A time without a zone is read as the device's own, so both texts fall on 2 April wherever the
  // test runs.
  jest.setSystemTime(new Date(time));
  expect(openStay().lastDay).toBe(yearAhead);
});
