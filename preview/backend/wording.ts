/*
 * Writes amounts, counts, distances, scores and dates as the texts of the replies. Both money
 * functions share one writer and differ in their decimals: the culture places the symbol, and Intl
 * writes the digits. Distances, praise and number words stay English in every locale.
 */
import { type CultureName, cultures, symbolOf } from '../host/cultures';
import type { BackendRequest } from './router';

type Culture = Pick<BackendRequest, 'locale' | 'currency'>;

/**
 * An unknown locale borrows only the symbol's place and the decimals from en-GB; its digits still
 * follow the locale itself.
 */
const cultureOf = (locale: string) => cultures[locale as CultureName] ?? cultures['en-GB'];

const write = (amount: number, { locale, currency }: Culture, decimals: number) => {
  const { currencySymbolOnLeft, currencySpaceBetweenAmountAndSymbol } = cultureOf(locale);
  const digits = new Intl.NumberFormat(locale, {
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  }).format(amount);
  const symbol = symbolOf(currency) ?? currency;
  const parts = currencySymbolOnLeft ? [symbol, digits] : [digits, symbol];
  // The space does not break, so an amount and its symbol stay on one line.
  return parts.join(currencySpaceBetweenAmountAndSymbol ? '\u00a0' : '');
};

/** Like the amounts that the app writes itself, in the host's manner. */
export const money = (amount: number, culture: Culture) => write(amount, culture, 0);

/** With the smallest coins, as bills have it. */
export const moneyToTheCoin = (amount: number, culture: Culture) =>
  write(amount, culture, cultureOf(culture.locale).currencyDecimalDigits);

export const count = (value: number, { locale }: Pick<Culture, 'locale'>) =>
  new Intl.NumberFormat(locale).format(value);

/** Beyond what anybody walks, tenths say nothing. */
export const kilometres = (distance: number) =>
  `${distance < 10 ? Math.max(0.1, distance).toFixed(1) : Math.round(distance)} km`;

/**
 * Highest bound first, because the first one reached wins: 4.6 misses 4.7 and becomes 'Excellent'.
 * A score below 0 would find no entry and throw.
 */
const praise: [from: number, text: string][] = [
  [4.7, 'Exceptional'],
  [4.5, 'Excellent'],
  [4, 'Very good'],
  [3.5, 'Good'],
  [3, 'Fair'],
  [0, 'Mixed'],
];

export const scoreInWords = (score: number) => praise.find(([from]) => score >= from)![1];

export const numbered = (amount: number, one: string, more = `${one}s`) =>
  `${amount} ${amount === 1 ? one : more}`;

const numbers = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine'];

/**
 * 3 gives 'three', while 0 and anything above nine stay digits.
 */
export const numberInWords = (amount: number) => numbers[amount - 1] ?? String(amount);

/** "2027-06-12" → "12 June 2027" */
export const dateInWords = (date: string, locale: string) =>
  new Intl.DateTimeFormat(locale, { dateStyle: 'long', timeZone: 'UTC' }).format(Date.parse(date));

/** "2027-06-12" → "12 June" */
export const dayInWords = (date: string, locale: string) =>
  new Intl.DateTimeFormat(locale, { day: 'numeric', month: 'long', timeZone: 'UTC' }).format(
    Date.parse(date),
  );
