import { memoize } from 'es-toolkit/function/memoize';
import { culture } from './culture';
import { dateFormatter } from './dateFormatter';

/** A date in the traveller's language, in the long form "12 June 2030" unless a pattern is given. */
export const formatDate = dateFormatter.format;

/** A stay: "12 – 15 Jun 2030". */
export const formatDateRange = dateFormatter.formatRange;

/** A stay with its weekdays: "Wed 12th Jun - Sat 15th Jun". */
export const formatWeekDayRange = dateFormatter.formatDateRange;

/** Times of day, given as "HH:mm". */
export const formatTime = dateFormatter.formatTime;
export const formatTimeRange = dateFormatter.formatTimeRange;

/** Android takes some ten milliseconds to make one, and `toLocaleString` would do so for each number. */
const numberFormatOf = memoize(
  (decimals: number) =>
    new Intl.NumberFormat(culture.fullLocale, {
      minimumFractionDigits: decimals,
      maximumFractionDigits: decimals,
    }),
  { getCacheKey: decimals => `${culture.fullLocale} ${decimals}` },
);

export const formatNumber = (value: number, decimals = 0): string => numberFormatOf(decimals).format(value);
