import { readUtcDay } from '@/platform/dates';
import {
  type ColorBucket,
  colorBucket,
  colorBucketHighlight,
  colorBucketNegative,
  colorBucketNeutral,
  colorBucketPositive,
  DateMatchers,
  type HighlightedDaysFooter,
  highlightedDaysFooterView,
} from '@/shared/kit/calendarBuckets';
import type { HolidaysState } from '@/store/slices/holidays';
import type { IndiciativePricingState } from '@/store/slices/indiciativePricing';

/** The dearest first: that is the order in which a day's price is looked up, too. */
const priceLevels = [
  { level: 'expensive', color: colorBucketNegative },
  { level: 'cheap', color: colorBucketPositive },
  { level: 'moderate', color: colorBucketNeutral },
] as const;

/** What hotels around the searched place usually cost that night, given as "YYYY-MM-DD". */
export const medianPriceOf = (
  day: string | undefined,
  pricing: IndiciativePricingState | undefined,
): number | undefined => {
  if (!day) return undefined;
  const prices = priceLevels.map(
    ({ level }) =>
      pricing?.priceBucket?.[level]?.find(({ dayOfMonth }) => dayOfMonth === Date.parse(day))?.medianPrice,
  );
  return prices.find(Boolean);
};

export const markPrices = (pricing: IndiciativePricingState | undefined): ColorBucket[] =>
  priceLevels.flatMap(({ level, color }) => {
    const days = pricing?.priceBucket?.[level] ?? [];
    return days.length > 0
      ? colorBucket(color, DateMatchers.any(...days.map(({ dayOfMonth }) => dayOfMonth)))
      : [];
  });

const loadedDates = (holidays: HolidaysState | undefined) =>
  holidays?.finishedLoading && !holidays.error ? holidays.data : undefined;

/** A month comes as its first day or without one. */
const readHoliday = (text: string) => readUtcDay(`${text}-01`.slice(0, 10));

export const markHolidays = (holidays: HolidaysState | undefined): ColorBucket[] => {
  const days = Object.keys(loadedDates(holidays)?.dayrange ?? {}).flatMap(day => readHoliday(day) ?? []);
  return days.length > 0 ? [colorBucket(colorBucketHighlight, DateMatchers.any(...days))] : [];
};

/** The holidays by name, to stand under their months. */
export const listHolidays = (holidays: HolidaysState | undefined): HighlightedDaysFooter =>
  highlightedDaysFooterView({
    days: Object.entries(loadedDates(holidays)?.monthrange ?? {}).flatMap(([month, days]) => {
      const date = readHoliday(month);
      if (!date) return [];
      return days.map(({ date: day, name }) => ({
        descriptionOnly: true,
        date,
        description: `  ${day}  ${name}`,
        color: colorBucketHighlight,
      }));
    }),
  });
