import { type Day, dayOf } from './calendarDays';
import { colors } from './tokens';

export type DateMatcher = (day: Day) => boolean;

/** Rules that accept some days. Days are given as midnight UTC, as a date or in milliseconds. */
export const DateMatchers = {
  any: (...days: readonly (Date | number)[]): DateMatcher => {
    const accepted = new Set(days.map(dayOf));
    return day => accepted.has(day);
  },
  after: (limit: Date | number): DateMatcher => {
    const last = dayOf(limit);
    return day => day > last;
  },
};

/** Marks the days that its matcher accepts. A day in several buckets carries all their colours. */
export interface ColorBucket {
  color: string;
  matches: DateMatcher;
}

export const colorBucket = (color: string, matches: DateMatcher): ColorBucket => ({ color, matches });

export const { colorBucketHighlight, colorBucketNegative, colorBucketNeutral, colorBucketPositive } = colors;

export interface HighlightedDay {
  /** The day isn't marked, only described. */
  descriptionOnly: boolean;
  /** The description stands under the month that this lies in. */
  date: Date | number;
  description: string;
  color: string;
}

export type HighlightedDaysFooter = readonly HighlightedDay[];

/** Notes on single days, such as public holidays. */
export const highlightedDaysFooterView = ({ days }: { days: HighlightedDaysFooter }) => days;
