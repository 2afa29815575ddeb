import { ONE_DAY } from '@/platform/dates';

/** A day of the calendar: its midnight in UTC, in milliseconds. No clock change and no time zone can move it. */
export type Day = number;

export const dayOf = (date: Date | number): Day => Math.floor(Number(date) / ONE_DAY) * ONE_DAY;

export interface Month {
  first: Day;
  last: Day;
}

/** The months from one day's to another's, both included. */
export const monthsBetween = (from: Day, to: Day): Month[] => {
  const start = new Date(from);
  const monthAfter = (count: number) => Date.UTC(start.getUTCFullYear(), start.getUTCMonth() + count, 1);
  const months: Month[] = [];
  while (monthAfter(months.length) <= to) {
    months.push({ first: monthAfter(months.length), last: monthAfter(months.length + 1) - ONE_DAY });
  }
  return months;
};

export const isInMonth = (day: Day, { first, last }: Month) => day >= first && day <= last;

/** How many days of its week come before this one; weeks begin on `firstWeekday`, 0 being Sunday. */
const placeInWeek = (day: Day, firstWeekday: number) => (new Date(day).getUTCDay() - firstWeekday + 7) % 7;

/** The month as lines of seven places; those before its first and after its last day are empty. */
export const weeksOf = ({ first, last }: Month, firstWeekday: number): (Day | undefined)[][] => {
  const offset = placeInWeek(first, firstWeekday);
  const count = Math.ceil((offset + (last - first) / ONE_DAY + 1) / 7);
  return Array.from({ length: count }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = first + (week * 7 + weekday - offset) * ONE_DAY;
      return day >= first && day <= last ? day : undefined;
    }),
  );
};
