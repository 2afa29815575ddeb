import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { dateFormatter } from '@/platform/dateFormatter';
import { chooseDateLocale, loadDateLocale } from '@/platform/dateLocale';
import type { Day } from './calendarDays';

dayjs.extend(utc);
dayjs.extend(localizedFormat);

/**
 * The day of the month with the signs and the word that belong to it: "D.", "D [de] ", "D日"; and the ending that a
 * month only has after a day: "MMMM[ta]".
 */
const DAY_OF_MONTH = /D+[^\s[YMD]*(\s*\[[^\]]*\])?\s*|(?<=MMMM)\[[^\]]*\]/g;

const withCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Dates don't know the language of "zh-HK", which leaves out the script: then that of all other dates counts. */
const languageOf = (fullLocale: string) => {
  const language = chooseDateLocale(fullLocale);
  return language === 'en' && !fullLocale.startsWith('en') ? dateFormatter.getLocale() : language;
};

/** How a language writes months and days, and which day its weeks begin on. */
export const createCalendarTexts = (fullLocale: string) => {
  const locale = languageOf(fullLocale);
  const monthLayout = loadDateLocale(locale).LL.replace(DAY_OF_MONTH, '').trim();
  const write = (day: Day, layout: string) => dayjs.utc(day).locale(locale).format(layout);
  const firstWeekday = dayjs.Ls[locale]?.weekStart ?? 0;

  return {
    firstWeekday,
    weekdays: Array.from({ length: 7 }, (_, index) =>
      // 1 January 2023 was a Sunday.
      write(Date.UTC(2023, 0, 1 + firstWeekday + index), 'dd'),
    ),
    /** "June 2030" */
    month: (day: Day) => withCapital(write(day, monthLayout)),
    /** "Wednesday, 12 June 2030", to be read out. */
    day: (day: Day) => write(day, 'dddd, LL'),
  };
};

export type CalendarTexts = ReturnType<typeof createCalendarTexts>;
