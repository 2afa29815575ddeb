import { PatternMask } from '@/shared/kit/PatternMask';
import { withPlainDigits } from '@/shared/kit/plainDigits';
import type { FieldConfig } from './fieldOptions';
import { mapFormatToKeyboard, numericTypes } from './inputMaps';

const MONTH_AND_YEAR = '99/99';

/** "1/2/1991": a mask with two places for each day and month would fill them up with the digits that follow. */
export const padDays = (text: string): string => text.replace(/(^|\D)(\d)(?=\D)/g, '$10$2');

/** Autofill also writes "1/2029", which would be cut to a date long past. */
const shortenYear = (text: string) => text.replace(/(\D)20(?=\d\d$)/, '$1');

/** Lays out what is typed as the field's configuration asks. */
export const maskOf = ({ mask: pattern, format }: FieldConfig): ((text: string) => string) => {
  if (pattern) {
    const mask = new PatternMask(pattern);
    return text => mask.mask(pattern === MONTH_AND_YEAR ? shortenYear(padDays(text)) : text);
  }
  return numericTypes.includes(mapFormatToKeyboard(format)) ? withPlainDigits : text => text;
};
