import { PatternMask } from '@/shared/kit/PatternMask';
import { toPlainText } from '@/shared/kit/toPlainText';
import { fitExpiry, fitLongExpiry } from '../../../payment/cards/expiryDate';
import { LONGEST_CODE, splitPhoneNumber } from '../../../payment/phone/dialCodes';
import type { FieldConfig } from './fieldOptions';

const MONTH_AND_YEAR = '99/99';
const EXPIRY_NAMES: readonly (string | undefined)[] = ['cardExpiryDate', 'card_expiry_date'];

const isExpiry = ({ mask, format, fieldName }: FieldConfig) =>
  [format, fieldName].some(name => EXPIRY_NAMES.includes(name)) ||
  // That of a passport has a day, and so another mask. Some partners put blanks around the stroke.
  (fieldName === 'expirationDate' && mask?.replaceAll(' ', '') === MONTH_AND_YEAR);

export const patternOf = (config: FieldConfig): string | undefined =>
  config.mask || (isExpiry(config) ? MONTH_AND_YEAR : undefined);

const hasFullYear = (pattern: string) => pattern.replace(/[^9]/g, '').length > 4;

/** Lays out what is typed as the field's configuration asks. */
export const maskOf = (config: FieldConfig): ((text: string) => string) => {
  const pattern = patternOf(config);
  if (!pattern) return toPlainText;
  const mask = new PatternMask(pattern);
  if (isExpiry(config)) {
    const spell = hasFullYear(pattern) ? fitLongExpiry : fitExpiry;
    return text => mask.mask(spell(text));
  }
  // Phones fill in numbers with their dialling code, which would take the places of the first digits.
  const withoutCode = (text: string) => {
    if (!text.startsWith('+') || pattern.startsWith('+')) return text;
    const { dialCode, phoneNumber } = splitPhoneNumber(text);
    // "+4" is no number yet, but half of a code.
    return dialCode || phoneNumber.length >= LONGEST_CODE ? phoneNumber : '';
  };
  return text => mask.mask(withoutCode(toPlainText(text).trimStart()));
};

export const isMasked = (config: FieldConfig): boolean => patternOf(config) !== undefined;
