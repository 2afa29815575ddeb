import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { now } from '@/platform/dates';

dayjs.extend(customParseFormat);

/**
 * The digits must fill the format; any other text is an invalid date. A year of two digits never lies ahead: Koreans write
 * "580131", which the date library takes for a day of 2058.
 */
export const readBirthday = (text: string, format: string) => {
  const day = dayjs(text.replace(/\D/g, ''), format, true);
  return format.includes('YYYY') || day <= dayjs(now()) ? day : day.subtract(100, 'year');
};
