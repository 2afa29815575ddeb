/*
 * Checks the English wording at the edges where rounding up carries over. One day and 23.5 hours
 * make 24 started hours, hence "2 days"; 61 seconds make "2 minutes". Zero, negative, `NaN` and
 * missing times fail the test for more than 0 and give an empty text.
 */
import { ONE_DAY, ONE_HOUR, ONE_MINUTE, ONE_SECOND } from '@/platform/dates';
import { translate } from '@/shared/translations/translate';
import { formatRemainingTime } from './remainingTime';

test.each([
  [2 * ONE_DAY, '2 days'],
  [ONE_DAY + 23 * ONE_HOUR + 30 * ONE_MINUTE, '2 days'],
  [ONE_DAY + 30 * ONE_MINUTE, '1 day and 1 hour'],
  [3 * ONE_DAY + 5 * ONE_HOUR, '3 days and 5 hours'],
  [23 * ONE_HOUR + 59 * ONE_MINUTE + 30 * ONE_SECOND, '1 day'],
  [ONE_HOUR + 59 * ONE_MINUTE + 30 * ONE_SECOND, '2 hours'],
  [2 * ONE_HOUR + 10 * ONE_SECOND, '2 hours and 1 minute'],
  [ONE_HOUR, '1 hour'],
  [59 * ONE_MINUTE + 30 * ONE_SECOND, '1 hour'],
  [61 * ONE_SECOND, '2 minutes'],
  [30 * ONE_SECOND, '1 minute'],
  [0, ''],
  [-ONE_HOUR, ''],
  [Number.NaN, ''],
  [undefined, ''],
])('%d ms are "%s"', (timeRemain, expected) => {
  expect(formatRemainingTime({ translate, timeRemain })).toBe(expected);
});
