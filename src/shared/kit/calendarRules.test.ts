/*
 * Checks the calendar's rules without drawing a calendar: how a press changes the choice, which
 * days a matcher accepts, and how a span of days falls into months and weeks. A selection keeps no
 * state of its own, so each case hands in the days chosen so far instead of pressing them one
 * after the other. The tables hold plain day numbers, which `june` turns into the midnights in UTC
 * that the rules compare.
 */
import { DateMatchers } from './calendarBuckets';
import { type Day, dayOf, monthsBetween, weeksOf } from './calendarDays';
import { makeMultipleSelection, makeRangeSelection } from './calendarSelection';

/**
 * `Date.UTC` counts months from 0, so 5 is June.
 */
const june = (day: number): Day => Date.UTC(2030, 5, day);

const texts = {
  startDateSelectHint: 'choose the start',
  endDateSelectHint: 'choose the end',
  startDateSelectedState: 'start',
  endDateSelectedState: 'end',
  endAndStartDateSelectedState: 'start and end',
  dateBetweenStartAndEndSelectedState: 'between',
  makeNextSelectionPrompt: '_',
};

describe('a range', () => {
  const range = makeRangeSelection(texts);

  test.each([
    ['the first press chooses the start', [], 12, [12]],
    ['a later day completes it', [12], 15, [12, 15]],
    ['the start again leaves it alone', [12], 12, [12]],
    ['an earlier day becomes the start', [12], 10, [10]],
    ['a complete range gives way to a new start', [12, 15], 20, [20]],
  ])('%s', (_, selected, pressed, expected) => {
    expect(range.choose(selected.map(june), june(pressed))).toEqual(expected.map(june));
  });

  // `choose` completes a range with a later day only, so [12, 12] has to come from a caller. Its
  // place is "alone", as for [12], but the second entry is set and changes the words to "start and
  // end".
  test.each([
    [[12], 12, 'alone', 'start'],
    [[12], 13, undefined, undefined],
    [[12, 12], 12, 'alone', 'start and end'],
    [[12, 15], 12, 'start', 'start'],
    [[12, 15], 14, 'between', 'between'],
    [[12, 15], 15, 'end', 'end'],
    [[], 12, undefined, undefined],
  ])('of %j: day %i is %s', (selected, day, place, spoken) => {
    expect(range.placeOf(selected.map(june), june(day))).toBe(place);
    expect(range.describe?.(selected.map(june), june(day))).toBe(spoken);
  });

  // With both ends set, `prompt` takes `makeNextSelectionPrompt`, whose "_" becomes undefined.
  test.each([
    [[], 'choose the start'],
    [[12], 'choose the end'],
    [[12, 15], undefined],
  ])('of %j: the next press is announced as "%s"; a missing text is not', (selected, prompt) => {
    expect(range.prompt?.(selected.map(june))).toBe(prompt);
  });
});

test('several days are chosen and dropped one by one', () => {
  const { choose } = makeMultipleSelection();
  // The later day was chosen first: the result is sorted by date, not by press.
  expect(choose([june(12)], june(3))).toEqual([june(3), june(12)]);
  expect(choose([june(3), june(12)], june(3))).toEqual([june(12)]);
});

test.each([
  ['any, by date or milliseconds', DateMatchers.any(june(3), new Date(june(5))), [3, 5]],
  ['after: the day itself is not', DateMatchers.after(june(4)), [5, 6]],
])('matches %s', (_, matches, expected) => {
  expect([2, 3, 4, 5, 6].filter(day => matches(june(day)))).toEqual(expected);
});

test('lists every month that a span of days touches', () => {
  const months = monthsBetween(Date.UTC(2030, 11, 31), Date.UTC(2031, 1, 1));
  expect(
    months.map(({ first, last }) => [first, last].map(day => new Date(day).toISOString().slice(0, 10))),
  ).toEqual([
    ['2030-12-01', '2030-12-31'],
    ['2031-01-01', '2031-01-31'],
    ['2031-02-01', '2031-02-28'],
  ]);
});

// With Monday first, Saturday has five places before it: 5 + 30 days fill exactly 5 lines. With
// Sunday first it has six, and the 36th place needs a sixth line.
test.each([
  ['Monday', 1, 5, [undefined, undefined, undefined, undefined, undefined, 1, 2]],
  ['Saturday', 6, 5, [1, 2, 3, 4, 5, 6, 7]],
  ['Sunday', 0, 6, [undefined, undefined, undefined, undefined, undefined, undefined, 1]],
])('June 2030 begins on a Saturday; in weeks from %s', (_, firstWeekday, count, firstWeek) => {
  const [month] = monthsBetween(june(12), june(12));
  const weeks = weeksOf(month!, firstWeekday);
  expect(weeks).toHaveLength(count);
  // `&&` lets the empty places through as undefined.
  expect(weeks[0]).toEqual(firstWeek.map(day => day && june(day)));
  expect(weeks.flat().filter(day => day !== undefined)).toHaveLength(30);
});

test('a time of day belongs to its day in UTC', () => {
  expect(dayOf(new Date('2030-06-12T23:59:00Z'))).toBe(june(12));
});
