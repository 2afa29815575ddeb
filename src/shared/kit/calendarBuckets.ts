import type { LmrDynamicValue } from './appearance';
import { type Day, dayOf } from './calendarDays';
import { colors, ink } from './tokens';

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

type MarkColor = string | LmrDynamicValue<string>;

/** Marks the days that its matcher accepts. A day in several buckets carries all their colours. */
export interface ColorBucket {
  color: MarkColor;
  matches: DateMatcher;
}

export const colorBucket = (color: MarkColor, matches: DateMatcher): ColorBucket => ({ color, matches });

/** The marks are small: in the dark they take the lighter colours of writing, or the band of a stay would hide them. */
export const colorBucketPositive = { light: colors.colorBucketPositive, dark: ink.colorFern.dark };
export const { colorBucketNeutral } = colors;
export const colorBucketNegative = { light: colors.colorBucketNegative, dark: ink.colorCoral.dark };
export const colorBucketHighlight = { light: colors.colorBucketHighlight, dark: colors.colorBlackTint05 };

export interface HighlightedDay {
  /** The day isn't marked, only described. */
  descriptionOnly: boolean;
  /** The description stands under the month that this lies in. */
  date: Date | number;
  description: string;
  color: MarkColor;
}

export type HighlightedDaysFooter = readonly HighlightedDay[];

/** Notes on single days, such as public holidays. */
export const highlightedDaysFooterView = ({ days }: { days: HighlightedDaysFooter }) => days;
