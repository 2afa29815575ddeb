import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { now, readLocalDay } from '@/platform/dates';
import { readBirthday, readDigits } from '../../../payment/cards/birthday';
import { isCardNumber } from '../../../payment/cards/cardNumberRules';
import { emailPattern, toExpression } from './patterns';

dayjs.extend(customParseFormat);

/** What a rule is given, by the names that the back end uses. */
interface RuleData {
  minage?: number;
  maxage?: number;
  ageCheckDate?: string;
  mindate?: string;
  maxdate?: string;
  /** Of dates, without separators: "DDMMYYYY". */
  format?: string | null;
  pattern?: string;
  minlength?: number;
  maxlength?: number;
  fieldNames?: string[];
}

type Test = (value: string | null, otherValues: Readonly<Record<string, unknown>>) => boolean;

/** Knows the numbers of all countries, which takes a while to load: only for the first number that is checked. */
const phoneNumbers = (): typeof import('libphonenumber-js/max') => require('libphonenumber-js/max');

const lengthOf = (value: unknown) => (typeof value === 'string' ? value.length : 0);

/** A rule about a date, which nothing can pass without a value and its format. */
const dated =
  (
    passes: (date: dayjs.Dayjs, data: RuleData & { format: string }, value: string) => boolean,
    read = readDigits,
  ) =>
  (data: RuleData = {}): Test =>
  value => {
    const { format } = data;
    return !!value && !!format && passes(read(value, format), { ...data, format }, value);
  };

const ageOf = (birth: dayjs.Dayjs, { ageCheckDate, format }: RuleData & { format: string }) => {
  const day = ageCheckDate ? readDigits(ageCheckDate, format) : dayjs(now());
  // To the date library an invalid day is 0 years away, and whoever mistypes a birthday would be young enough.
  return birth.isValid() && day.isValid() ? day.diff(birth, 'year') : Number.NaN;
};

/**
 * The checks that a schema can ask for. Each gets its data first, then the value; null is an empty field. Where the data
 * names no bound, there is none.
 */
export const validators = {
  required: () => value => String(value ?? '').trim() !== '',
  cardnumber: () => isCardNumber,
  minage: dated((birth, { minage = 0, ...data }) => ageOf(birth, data) >= minage, readBirthday),
  maxage: dated(
    (birth, { maxage = Number.POSITIVE_INFINITY, ...data }) => ageOf(birth, data) <= maxage,
    readBirthday,
  ),
  mindate: dated((date, { mindate }, value) =>
    mindate === 'month'
      ? readDigits(value, 'MMYY') >= dayjs(now()).startOf('month')
      : !mindate || date >= dayjs(mindate),
  ),
  maxdate: dated((date, { maxdate }) => !maxdate || date <= dayjs(maxdate)),
  pattern:
    ({ pattern = '' } = {}) =>
    value =>
      !value || toExpression(pattern).test(value),
  minlength:
    ({ minlength = 0 } = {}) =>
    value =>
      !value || value.length >= minlength,
  maxlength:
    ({ maxlength = Number.POSITIVE_INFINITY } = {}) =>
    value =>
      lengthOf(value) <= maxlength,
  maxCombinedLength:
    ({ fieldNames = [], maxlength } = {}) =>
    (_, otherValues) =>
      !maxlength || fieldNames.reduce((sum, name) => sum + lengthOf(otherValues[name]), 0) <= maxlength,
  date: dated(date => date.isValid()),
  email: () => value => emailPattern.test(value ?? ''),
  /** With its country code. */
  phone: () => value => !!value && phoneNumbers().isValidPhoneNumber(value),
  countryCode: () => value => /\d/.test(value ?? ''),
  cvv: () => value => /^[0-9]{3,4}$/.test(value ?? ''),
  number: () => () => true,
  simplePhone: () => value => /\d{6}/.test(value ?? ''),
  dateOfBirth: () => value => !value || readLocalDay(value) !== undefined,
  /** Its data is the pattern itself. */
  validDate: (pattern: unknown) => value => !!value && dayjs(value, String(pattern), true).isValid(),
} satisfies Record<string, (data?: RuleData) => Test>;

/** The test of a rule; nothing for a rule that this app doesn't know. */
export const findValidator = (rule: string, data: unknown): Test | undefined =>
  Object.hasOwn(validators, rule)
    ? (validators[rule as keyof typeof validators] as (data: unknown) => Test)(data ?? undefined)
    : undefined;
