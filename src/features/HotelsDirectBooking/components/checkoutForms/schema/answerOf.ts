import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { readUtcDay, toDayText } from '@/platform/dates';
import { type AdapterOf, itemType, toNumber } from './checkForm';
import type { FieldOptions } from './fieldOptions';
import { type FieldType, plainType } from './fieldTypes';

/** Not where a text would do as well: it may begin with a 0. */
const takesNumbers = (type: FieldType): boolean => {
  const plain = plainType(type);
  if (plain.is === 'union') return plain.members.every(takesNumbers);
  return plain.is === 'number';
};

/** Numbers are typed as texts. An empty one is none. */
const readNumber = (text: string, mask?: string) => {
  if (text === '') return undefined;
  const number = toNumber(text, mask);
  return Number.isNaN(number) ? text : number;
};

/** The one that the booking splits: `contact.phone` or `phone` of a step. */
const isMainPhone = ({ config }: FieldOptions) =>
  /^([^.]*\.(contact\.)?)?phone(\.phoneNumber)?$/.test(config?.currentFieldPath ?? '');

type Values = Record<string, unknown>;
const valuesOf = (value: unknown) => (isPlainObject(value) ? value : {}) as Values;

/**
 * What a partner gets of a form's value: the fields that it asks for, each as its own kind. There may be more in it, as it
 * was filled in for other partners, too. Where nobody can see or type anything, only the form's own `standard` counts.
 */
export const answerOf = (
  adapterOf: AdapterOf,
  type: FieldType,
  options: FieldOptions,
  standard: unknown,
  value: unknown,
): unknown => {
  if (options.hidden) return standard;
  if (value === undefined) return undefined;
  const plain = plainType(type);
  if (plain.is === 'record' && plain.fields) {
    const answers = mapValues(plain.fields, (field, name) =>
      answerOf(
        adapterOf,
        field,
        options.fields?.[name] ?? {},
        valuesOf(standard)[name],
        valuesOf(value)[name],
      ),
    );
    return pickBy(answers, answer => answer !== undefined);
  }
  if (plain.is === 'list' && Array.isArray(value)) {
    const [item] = Array.isArray(standard) ? standard : [];
    const answers = value.map((one, index) =>
      answerOf(adapterOf, itemType(plain.items, index), options.item ?? {}, item, one),
    );
    return answers.filter(answer => answer !== undefined && answer !== '');
  }

  const { format, parse } = adapterOf(type, options).transformer;
  const shown = format(value);
  // Sent as it is, midnight would still be the day before in UTC, east of Greenwich.
  if (shown instanceof Date) return readUtcDay(toDayText(shown));
  // Phone numbers go out as texts, but the main one stays the record that its field made of it.
  const answer = typeof value === 'object' && isMainPhone(options) ? shown : parse(shown);
  return typeof answer === 'string' && takesNumbers(type) ? readNumber(answer, options.config?.mask) : answer;
};
