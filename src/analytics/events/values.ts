import { DateTime_Precision, Money_Unit, Platform } from '@/analytics/schema/generated/enumerations/commons';
import { readUtcDay } from '@/platform/dates';
import { getDeviceType } from '@/platform/deviceIdentity';
import { CugTypeEnum } from './valueTables';

export type Text = string | null | undefined;
export type Flag = boolean | null | undefined;
/** Ids and amounts are digits in some replies and links, and numbers in others. */
export type Numeric = number | string | null | undefined;

/** The schema's value for a word; an unknown word leaves its field out. */
export const lookUp = <Value>(table: Readonly<Record<string, Value>>, word: Text): Value | undefined =>
  word ? table[word] : undefined;

/** The deal's type in any letters. A missing one is reported as such, an unknown one left out. */
export const cugTypeOf = (type: Text) =>
  type ? lookUp(CugTypeEnum, type.toUpperCase()) : CugTypeEnum.UNSET_CUG_TYPE;

export const currentPlatform = () => lookUp(Platform, getDeviceType());

/** The digits before the decimal point; nothing for a text that starts with none. */
export const toInteger = (value: Numeric): number | undefined => {
  const integer = typeof value === 'number' ? Math.trunc(value) : Number.parseInt(value ?? '', 10);
  return Number.isFinite(integer) ? integer : undefined;
};

/** The nearest whole number, halves rounded up; nothing for a missing one. */
export const toNearest = (value: Numeric): number | undefined => {
  const nearest = Math.round(Number(value ?? Number.NaN));
  return Number.isFinite(nearest) ? nearest : undefined;
};

export const wholeMoney = (amount: number | undefined, currency: Text) => ({
  currency,
  amount,
  unit: Money_Unit.WHOLE,
});

const hasPrice = (price: Numeric) => Boolean(Number(price));

/** A price that is missing or 0 is left out. */
export const nearestPrice = (price: Numeric, currency: Text) =>
  hasPrice(price) ? wholeMoney(toNearest(price), currency) : undefined;

/** As `nearestPrice`, with the fraction cut off. */
export const cutPrice = (price: Numeric, currency: Text) =>
  hasPrice(price) ? wholeMoney(toInteger(price), currency) : undefined;

/** A "YYYY-MM-DD" day as midnight UTC: midnight on this device can be the day before or after. */
export const toDay = (day: Text) => {
  const midnight = readUtcDay(day);
  return midnight && { unixTimeMillis: midnight.getTime(), dateTimeKind: DateTime_Precision.DAY };
};
