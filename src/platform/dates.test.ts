/*
 * Checks how texts become days or moments and how the distances between them are counted. Reading
 * comes first, since the differences build on it: a value that can't be read must end as
 * not-a-number. Many dates lie around clock changes, where a day doesn't last 24 hours.
 */
import {
  addDays,
  addMinutes,
  daysBetweenDates,
  diffInSeconds,
  getDaysDifference,
  getMillisecondsDifference,
  readDate,
  readLocalDay,
  readUtcDay,
  toDayText,
} from './dates';

test('a day is read as its start, here or in UTC', () => {
  expect(readLocalDay('2030-06-03')).toEqual(new Date(2030, 5, 3));
  expect(readUtcDay('2030-06-03')).toEqual(new Date('2030-06-03T00:00:00.000Z'));
  // One minute before midnight is still the 9th, because the local fields are read and not the UTC
  // ones.
  expect(toDayText(new Date(2030, 0, 9, 23, 59))).toBe('2030-01-09');
});

test.each([
  '2030-02-30',
  '2030-13-01',
  '2030-6-3',
  '03/06/2030',
  '2030-06-03T10:00',
  'soon',
  '',
  null,
  undefined,
])('%j is no day', text => {
  expect(readLocalDay(text)).toBeUndefined();
  expect(readUtcDay(text)).toBeUndefined();
});

test.each<[Parameters<typeof readDate>, Date | undefined]>([
  [['2030-06-03T10:00:00Z'], new Date(Date.UTC(2030, 5, 3, 10))],
  [['2030-06-03T10:00:00+02:00', 'utc'], new Date(Date.UTC(2030, 5, 3, 8))],
  [['2030-06-03T10:00:00', 'utc'], new Date(Date.UTC(2030, 5, 3, 10))],
  [['2030-06-03 10:00'], new Date(2030, 5, 3, 10)],
  [['2030-06-03'], new Date(2030, 5, 3)],
  [['2030-06-03', 'utc'], new Date(Date.UTC(2030, 5, 3))],
  [[0], new Date(0)],
  [['2030-02-30T10:00:00Z'], undefined],
  [['2030-06-03T99:00'], undefined],
  [[new Date(Number.NaN)], undefined],
  [[null], undefined],
])('%j names the moment %s', (value, moment) => {
  // A zone in the text outranks the 'utc' argument. The day is checked before the time is parsed,
  // so 30 February can't roll into March.
  expect(readDate(...value)).toEqual(moment);
});

// Clocks change on 31 March in Europe, on 10 March in America, and in Egypt, where the tests run, at the very
// beginning of 26 April: that day has no midnight.
test.each([
  ['2030-03-30', '2030-04-02', 3],
  ['2030-04-02', '2030-03-30', 3],
  ['2030-03-09', '2030-03-11', 2],
  ['2030-03-30', '2030-03-30', 0],
  ['2030-04-25', '2030-04-26', 1],
  ['2030-04-26', '2030-04-28', 2],
  ['2030-04-25', '2030-04-27', 2],
  [new Date(2030, 5, 1, 0), new Date(2030, 5, 2, 12), 1.5],
  ['2030-02-30', '2030-03-30', Number.NaN],
])('between %s and %s lie %d days', (first, second, days) => {
  // Day texts are compared as UTC midnights, so 25 to 26 April is exactly 1. `toBe` also accepts
  // not-a-number as equal to itself.
  expect(getDaysDifference(first, second)).toBe(days);
});

test('calendar days count midnights, not hours', () => {
  const thisMorning = new Date(2030, 2, 31, 7);
  // Only eight hours or fewer lie between the two, but one midnight does.
  expect(daysBetweenDates(new Date(2030, 2, 30, 23), thisMorning)).toBe(1);
  expect(daysBetweenDates(new Date(2030, 2, 31), thisMorning)).toBe(0);
  expect(daysBetweenDates(new Date(2030, 1, 28), thisMorning)).toBe(31);
});

test('a day later the clock shows the same time', () => {
  // The date field is moved, 30 + 2 March becoming 1 April; adding 48 hours would shift the clock
  // time where clocks change in between.
  expect(addDays(new Date(2030, 2, 30, 9), 2)).toEqual(new Date(2030, 3, 1, 9));
});

test('differences of time', () => {
  const start = new Date(2030, 5, 3, 10);
  const later = addMinutes(start, 1.5);
  expect(getMillisecondsDifference(start, later)).toBe(90_000);
  expect(getMillisecondsDifference(later, start)).toBe(90_000);
  // 90,999 milliseconds are cut to 90 seconds, not rounded to 91.
  expect(diffInSeconds(later.getTime() + 999, start)).toBe(90);
});
