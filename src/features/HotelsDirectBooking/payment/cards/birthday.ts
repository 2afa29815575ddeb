import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { now } from '@/platform/dates';

dayjs.extend(customParseFormat);

/** The digits must fill the format; an invalid date fails each comparison. */
export const readDigits = (text: string, format: string) => dayjs(text.replace(/\D/g, ''), format, true);

/** A year of two digits never lies ahead: Koreans write "580131", which the date library takes for a day of 2058. */
export const readBirthday = (text: string, format: string) => {
  const day = readDigits(text, format);
  return !format.includes('YYYY') && day.isAfter(now()) ? day.subtract(100, 'year') : day;
};
