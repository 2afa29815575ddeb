import { readLocalDay } from '@/platform/dates';
import { withPlainDigits } from '@/shared/kit/plainDigits';

/** The month first, with two digits. It may still be half typed: "9/3" becomes "09/3", "2044-12" becomes "12/2044". */
const spellExpiry = (text: string): string =>
  withPlainDigits(text)
    .replace(/\D+/g, '/')
    .replace(/^\//, '')
    .replace(/^(20\d\d)\/?(0[1-9]|1[0-2])\/?$/, '$2/$1')
    // No month begins with a 2 or more.
    .replace(/^(?=\d\/|[2-9]\d)/, '0');

/** The same for a mask with two digits for the year: "12 / 2044" and "2044-12" both become "12/44". */
export const fitExpiry = (text: string): string => spellExpiry(text).replace(/^(\d\d\/?)20(?=\d)/, '$1');

/** And for one with four: "09/44" becomes "09/2044". No card has been good since 2020: there the year is only half typed. */
export const fitLongExpiry = (text: string): string =>
  spellExpiry(text).replace(/^(\d\d)\/?(?!20)(\d\d)$/, '$1/20$2');

/** "MM/YY"; nothing for a text that names no month. */
export const readExpiry = (text: string | null | undefined): string | undefined => {
  const [, month, year] = /^(0[1-9]|1[0-2])\/?(\d\d)\/?$/.exec(fitExpiry(text ?? '')) ?? [];
  return month && `${month}/${year}`;
};

/** The second day of the month, so that no time zone moves it into the month before. */
export const dayOfExpiry = (text: string | null | undefined): Date | undefined => {
  const expiry = readExpiry(text);
  if (!expiry) return undefined;
  const [month, year] = expiry.split('/');
  return readLocalDay(`${Number(year) > 68 ? 19 : 20}${year}-${month}-02`);
};
