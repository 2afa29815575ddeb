import { PatternMask } from '@/shared/kit/PatternMask';
import { withPlainDigits } from '@/shared/kit/plainDigits';
import { fitExpiry, spellExpiry } from '../../../payment/cards/expiryDate';
import { splitPhoneNumber } from '../../../payment/phone/dialCodes';
import type { FieldConfig } from './fieldOptions';

const MONTH_AND_YEAR = '99/99';
const EXPIRY_NAMES: readonly (string | undefined)[] = ['cardExpiryDate', 'card_expiry_date'];

const isExpiry = ({ mask = '', format, fieldName }: FieldConfig) =>
  // Some partners put blanks around the stroke.
  mask.replaceAll(' ', '') === MONTH_AND_YEAR ||
  [format, fieldName].some(name => EXPIRY_NAMES.includes(name));

const patternOf = (config: FieldConfig): string | undefined =>
  config.mask || (isExpiry(config) ? MONTH_AND_YEAR : undefined);

const hasFullYear = (pattern: string) => pattern.replace(/[^9]/g, '').length > 4;

/**
 * They come along with a copied text, and nobody sees why it is refused. The joiners U+200C and U+200D aren't among them:
 * Persian and Indian names need those.
 */
const hiddenMarks = /[\u200B\u200E\u200F\u202A-\u202E\u2060\u2066-\u2069\uFEFF]/g;
const otherBlanks = /[\t\n\r\u00A0\u2007\u202F]+/g;

const toPlainText = (text: string) =>
  withPlainDigits(text).replace(hiddenMarks, '').replace(otherBlanks, ' ');

/** Lays out what is typed as the field's configuration asks. Partners know plain digits only, even in a postcode. */
export const maskOf = (config: FieldConfig): ((text: string) => string) => {
  const pattern = patternOf(config);
  if (!pattern) return toPlainText;
  const mask = new PatternMask(pattern);
  if (isExpiry(config)) {
    const spell = hasFullYear(pattern) ? spellExpiry : fitExpiry;
    return text => mask.mask(spell(text));
  }
  // Phones fill in numbers with their dialling code, which would take the places of the first digits.
  const withoutCode = (text: string) =>
    text.startsWith('+') && !pattern.startsWith('+') ? splitPhoneNumber(text).phoneNumber : text;
  return text => mask.mask(withoutCode(text));
};

export const isMasked = (config: FieldConfig): boolean => patternOf(config) !== undefined;
