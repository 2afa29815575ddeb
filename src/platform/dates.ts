/** How dates are stored, passed between screens and sent to the back end, whatever the traveller's language. */
export const DATES_FORMAT = 'YYYY-MM-DD';
export const DATES_LANGUAGE = 'en';

/** A "YYYY-MM-DD" or full ISO text, a point in time, or milliseconds since the epoch. */
export type DateValue = string | number | Date;

export const ONE_SECOND = 1000;
export const ONE_MINUTE = 60 * ONE_SECOND;
export const ONE_HOUR = 60 * ONE_MINUTE;
export const ONE_DAY = 24 * ONE_HOUR;

const isReal = (date: Date) => !Number.isNaN(date.getTime());

/** Midnight UTC of the day; nothing for a text that names no day of the calendar. */
export const readUtcDay = (text: string | null | undefined): Date | undefined => {
  if (!text || !/^\d{4}-\d{2}-\d{2}$/.test(text)) return undefined;
  const date = new Date(`${text}T00:00:00Z`);
  // Engines differ on 30 February: some refuse it, some roll it into March.
  return isReal(date) && date.toISOString().startsWith(text) ? date : undefined;
};

/** The start of the day on this device; nothing for a text that names no day of the calendar. */
export const readLocalDay = (text: string | null | undefined): Date | undefined =>
  readUtcDay(text) && new Date(`${text}T00:00:00`);

/**
 * The point in time that a value names; nothing when it names none. A text with a time of day but without a
 * zone counts as the device's own time, or as UTC where that is asked for.
 */
export const readDate = (
  value: DateValue | null | undefined,
  zone: 'local' | 'utc' = 'local',
): Date | undefined => {
  const readDay = zone === 'utc' ? readUtcDay : readLocalDay;
  if (typeof value !== 'string') {
    const date = new Date(value ?? Number.NaN);
    return isReal(date) ? date : undefined;
  }
  const [day = '', time] = value.split(/[T ]/);
  if (!time || !readDay(day)) return readDay(value);
  const hasZone = /(Z|[+-]\d{2}:?\d{2})$/i.test(time);
  return readDate(Date.parse(`${day}T${time}${zone === 'utc' && !hasZone ? 'Z' : ''}`));
};

const padded = (value: number, length: number) => String(value).padStart(length, '0');

/** "YYYY-MM-DD" of the day that it is on this device at that moment. */
export const toDayText = (date: Date): string =>
  [padded(date.getFullYear(), 4), padded(date.getMonth() + 1, 2), padded(date.getDate(), 2)].join('-');

export const now = () => new Date();

/** As `readDate`, with an invalid date for a value that names none: what is worked out from that is not-a-number. */
export const wrapDate = (value: DateValue | null | undefined): Date =>
  readDate(value) ?? new Date(Number.NaN);

/** The point's wall-clock time, counted as if no clock were ever changed. */
const wallClock = (date: Date) => date.getTime() - date.getTimezoneOffset() * ONE_MINUTE;

/** A day by itself counts in UTC: where clocks change at midnight, some days begin at one o'clock. */
const clockOf = (value: DateValue) =>
  (typeof value === 'string' && readUtcDay(value)?.getTime()) || wallClock(wrapDate(value));

/** Days between two dates, whichever comes first. A change of the clocks between them doesn't count. */
export const getDaysDifference = (first: DateValue, second: DateValue): number =>
  Math.abs(clockOf(first) - clockOf(second)) / ONE_DAY;

/** Milliseconds between two points in time, whichever comes first. */
export const getMillisecondsDifference = (first: DateValue, second: DateValue): number =>
  Math.abs(wrapDate(first).getTime() - wrapDate(second).getTime());

export const addMinutes = (date: Date | number, minutes: number): Date =>
  new Date(Number(date) + minutes * ONE_MINUTE);

/** The same time of day so many days later, even when the clocks change in between. */
export const addDays = (date: Date, days: number): Date => {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
};

/** Later minus earlier: negative when the arguments stand the other way round. */
export const diffInMilliseconds = (later: Date | number, earlier: Date | number): number =>
  Number(later) - Number(earlier);

/** Whole seconds, the begun one not counted. */
export const diffInSeconds = (later: Date | number, earlier: Date | number): number =>
  Math.trunc(diffInMilliseconds(later, earlier) / ONE_SECOND);

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** Midnights from the first date to the second: 0 within a day, 1 from yesterday evening to this morning. */
export const daysBetweenDates = (first: Date, second: Date): number =>
  Math.round((wallClock(startOfDay(second)) - wallClock(startOfDay(first))) / ONE_DAY);
