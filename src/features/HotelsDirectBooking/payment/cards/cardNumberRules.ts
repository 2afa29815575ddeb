import cardValidator from 'card-validator';
import { now } from '@/platform/dates';
import { dayOfExpiry, readExpiry } from './expiryDate';
// Also tells the validator which brands there are.
import { findCardBrand } from './getCardType';

/** Each 9 is a digit. */
export const DEFAULT_CARD_MASK = '9999 9999 9999 9999';

/** Groups the digits as they stand on cards of this brand. */
export const createMaskFromCardNumber = (cardNumber: unknown, minimumLength = 4): string => {
  if (typeof cardNumber !== 'string' || cardNumber.length < minimumLength) return DEFAULT_CARD_MASK;
  const brand = findCardBrand(cardNumber);
  if (!brand?.lengths.length) return DEFAULT_CARD_MASK;
  return Array.from({ length: Math.max(...brand.lengths) }, (_, place) =>
    brand.gaps.includes(place) ? ' 9' : '9',
  ).join('');
};

export const isCardNumber = (cardNumber: string | null | undefined): boolean =>
  !!cardNumber && cardValidator.number(cardNumber).isValid;

/** Digits of the security code; null while the brand isn't known. */
export const getExpectedCvvLength = (cardNumber: string | null | undefined): number | null =>
  (cardNumber && cardValidator.number(cardNumber).card?.code.size) || null;

export const isExpiryDate = (expiry: string | null | undefined): boolean =>
  cardValidator.expirationDate(readExpiry(expiry)).isValid;

/** A card is good to the end of its month. A text that can't be read counts as expired. */
export const isCardExpired = (expiry: string | null | undefined): boolean => {
  const day = dayOfExpiry(expiry);
  return !day || now() > new Date(day.getFullYear(), day.getMonth() + 1, 1);
};

export interface Surcharge {
  fixed_surcharge?: number | null;
  /** Of the total price. */
  percentage_surcharge?: number | null;
  /** null lets nothing through. */
  max_surcharge?: number | null;
}

/** What a payment method adds to the price. */
export const calculateSurcharge = (surcharge: Surcharge | null | undefined, total = 0): number => {
  if (!surcharge) return 0;
  const { fixed_surcharge: fixed, percentage_surcharge: percentage, max_surcharge: cap } = surcharge;
  const most = cap === undefined ? Number.MAX_VALUE : Number(cap);
  if (fixed) return Math.min(fixed, most);
  return percentage ? Math.min(Number((total * (percentage / 100)).toFixed(2)), most) : 0;
};
