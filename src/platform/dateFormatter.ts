import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { culture } from './culture';
import { chooseDateLocale, type DateLocale, loadDateLocale } from './dateLocale';
import { rangeLayouts } from './dateRange';
import { type DateValue, readDate, readLocalDay } from './dates';

dayjs.extend(utc);
dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);

/** A missing or unreadable date shows as an empty text. */
type Shown = DateValue | null | undefined;

interface DateOptions {
  /** Shows the point's time in UTC. */
  withUtc?: boolean;
  /** Formats in the traveller's language; otherwise in `locale`, when that is given. */
  withLocale?: boolean;
  locale?: DateLocale;
}

const readTime = (time: string): Date | undefined => {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(time) ?? [];
  return minutes && Number(hours) < 24 && Number(minutes) < 60
    ? new Date(2000, 0, 1, Number(hours), Number(minutes))
    : undefined;
};

const joinShown = (sign: string, texts: string[]) => texts.filter(Boolean).join(sign);

/** Where English dates are typed with the month first. */
const MONTH_FIRST = ['US', 'PH', 'CA'];

const typedLayoutOf = (locale: DateLocale, fullLocale: string) => {
  const [, region = 'US'] = fullLocale.split('-');
  // Arabic writes invisible direction marks into its layout, which no keyboard types.
  if (locale === 'ar') return 'D/M/YYYY';
  // English without data of its own is written the American way, but few of its regions type dates so.
  if (locale === 'en' && !MONTH_FIRST.includes(region.toUpperCase())) return 'DD/MM/YYYY';
  return loadDateLocale(locale).L;
};

/** "Wed 12th Jun" in English. Other languages have an order of their own: "Mi., 12. Juni", "6月12日(水)". */
const weekDayLayoutOf = (locale: DateLocale) => {
  if (locale.startsWith('en')) return 'ddd Do MMM';
  const { LLLL = '', llll = LLLL } = loadDateLocale(locale);
  const [withoutYearAndTime = ''] = /^[^Y]*M|M.*d\)?/.exec(llll) ?? [];
  return withoutYearAndTime.replace(/dddd|MMMM/g, name => name.slice(1));
};

/** Shows dates in one language. */
export const createDateFormatter = (locale: DateLocale, fullLocale: string = locale) => {
  const layouts = loadDateLocale(locale);
  const mediumLayout = layouts.ll ?? layouts.LL.replace('MMMM', 'MMM');
  const typedLayout = typedLayoutOf(locale, fullLocale);
  const weekDayLayout = weekDayLayoutOf(locale);

  const formatWithOptions = (value: Shown, pattern = 'LL', options: DateOptions = {}): string => {
    const date = readDate(value);
    if (!date) return '';
    const language = (!options.withLocale && options.locale) || locale;
    loadDateLocale(language);
    return (options.withUtc ? dayjs.utc(date) : dayjs(date)).locale(language).format(pattern);
  };

  const formatTime = (time: string) => formatWithOptions(readTime(time), 'LT');

  return {
    getLocale: () => locale,

    formatWithOptions,

    format: (value: Shown, pattern?: string, withLocale = true) =>
      formatWithOptions(value, pattern, { withLocale }),

    /** A stay, as short as the language allows: "12 – 15 Jun 2030". */
    formatRange: (start: Shown, end: Shown) => {
      const [from, to] = [readDate(start), readDate(end)];
      if (!from || !to || dayjs(from).isSame(to, 'day')) return formatWithOptions(from ?? to, mediumLayout);
      const [fromLayout, toLayout] = rangeLayouts(mediumLayout, dayjs(from), dayjs(to));
      return `${formatWithOptions(from, fromLayout)} – ${formatWithOptions(to, toLayout)}`;
    },

    /** Both dates with their weekdays: "Wed 12th Jun - Sat 15th Jun". */
    formatDateRange: (start: Shown, end: Shown) =>
      joinShown(' - ', [formatWithOptions(start, weekDayLayout), formatWithOptions(end, weekDayLayout)]),

    /** Takes "HH:mm". */
    formatTime,
    formatTimeRange: (start: string, end: string) => joinShown(' – ', [formatTime(start), formatTime(end)]),

    /** Date and time on the traveller's clock; the back end's times are UTC, even where they don't say so. */
    getDateTime: (value: Shown) => formatWithOptions(readDate(value, 'utc'), 'LLL'),

    /** How a date is typed: "DD/MM/YYYY". */
    getPlaceholder: () => typedLayout,
    /** The same for an input mask, where 9 stands for a digit. Days and months take two, or the 15th wouldn't fit. */
    getMask: () => typedLayout.replace(/D+|M+|Y+/g, field => '9'.repeat(Math.max(2, field.length))),

    /** A typed date as "YYYY-MM-DD"; an empty text when there is no such day. */
    toISOString: (typed: string, pattern = 'DD/MM/YYYY') => {
      const numbers = typed.match(/\d+/g) ?? [];
      const fields = pattern.match(/Y+|M+|D+/g) ?? [];
      const numberOf = (unit: string) => numbers[fields.findIndex(field => field.startsWith(unit))] ?? '';
      const text = ['Y', 'M', 'D'].map(unit => numberOf(unit).padStart(2, '0')).join('-');
      return readLocalDay(text) ? text : '';
    },
  };
};

const locale = chooseDateLocale(culture.locale, culture.fullLocale);

/** Dates in the traveller's language. */
export const dateFormatter = createDateFormatter(locale, culture.fullLocale);

// Whatever formats a date without naming a language writes it in the traveller's. Stored dates are digits only.
dayjs.locale(locale);
