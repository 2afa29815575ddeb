import type { BackendRequest } from './router';

type Culture = Pick<BackendRequest, 'locale' | 'currency'>;

export const money = (amount: number, { locale, currency }: Culture) =>
  new Intl.NumberFormat(locale, { style: 'currency', currency, maximumFractionDigits: 0 }).format(amount);

export const count = (value: number, { locale }: Pick<Culture, 'locale'>) =>
  new Intl.NumberFormat(locale).format(value);

/** Beyond what anybody walks, tenths say nothing. */
export const kilometres = (distance: number) =>
  distance < 0.1 ? '100 m' : `${distance < 10 ? distance.toFixed(1) : Math.round(distance)} km`;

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

/** "2027-06-12" → "12 June 2027" */
export const dateInWords = (date: string, locale: string) =>
  new Intl.DateTimeFormat(locale, { dateStyle: 'long', timeZone: 'UTC' }).format(Date.parse(date));
