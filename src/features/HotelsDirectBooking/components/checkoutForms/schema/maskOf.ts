import { PatternMask } from '@/shared/kit/PatternMask';
import { withPlainDigits } from '@/shared/kit/plainDigits';
import type { FieldConfig } from './fieldOptions';

const MONTH_AND_YEAR = '99/99';

/** "1/2/1991": a mask with two places for each day and month would fill them up with the digits that follow. */
export const padDays = (text: string): string => text.replace(/(^|\D)(\d)(?=\D)/g, '$10$2');

/** "931": no month begins with a 9. */
const padMonth = (text: string) => text.replace(/^([2-9])(?=\d)/, '0$1');

/** "1/2029", as autofill and some people write it, would be cut to a date long past. */
const shortenYear = (text: string) => text.replace(/(\D)20(?=\d\d?$)/, '$1');

const fitExpiry = (text: string) => shortenYear(padMonth(padDays(withPlainDigits(text))));

/** Lays out what is typed as the field's configuration asks. Partners know plain digits only, also in a postcode. */
export const maskOf = ({ mask: pattern }: FieldConfig): ((text: string) => string) => {
  if (!pattern) return withPlainDigits;
  const mask = new PatternMask(pattern);
  return text => mask.mask(pattern === MONTH_AND_YEAR ? fitExpiry(text) : text);
};

/** How long a text may grow while it is typed. */
export const longestTextOf = ({ mask: pattern }: FieldConfig): number | undefined =>
  pattern === MONTH_AND_YEAR ? 'MM/YYYY'.length : pattern?.length;
