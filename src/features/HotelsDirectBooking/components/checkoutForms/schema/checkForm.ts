import type { ValidationRule } from '@/store/model/checkout';
import type { FieldAdapter } from '../fields/fieldProperties';
import { removeUnconfirmedMarker } from './confirmation';
import type { FieldOptions } from './fieldOptions';
import { type FieldType, plainType } from './fieldTypes';
import { findValidator } from './validators';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Groups and lists are judged by themselves here; the fields inside them have their own say. */
const accepts = (type: FieldType, value: unknown): boolean => {
  switch (type.is) {
    case 'any':
      return true;
    case 'nothing':
      return value === null;
    case 'text':
      return typeof value === 'string';
    case 'number':
      return Number.isFinite(value);
    case 'boolean':
      // A switch that nobody touched is off.
      return typeof value === 'boolean' || value === null;
    case 'date':
      return value instanceof Date && !Number.isNaN(value.getTime());
    case 'choice':
      return typeof value === 'string' && Object.hasOwn(type.captions, value);
    case 'refined':
      return accepts(type.of, value) && type.accepts(value as never);
    case 'optional':
      return value === null || accepts(type.of, value);
    case 'record':
      return isRecord(value);
    case 'list':
      return Array.isArray(value);
    case 'union':
      return type.members.some(member => accepts(member, value));
  }
};

const messageOf = (type: FieldType, value: unknown): string | undefined => {
  if (type.is === 'optional') return messageOf(type.of, value);
  return type.is === 'refined' && value !== null ? type.message?.(value as never) : undefined;
};

const DECIMAL_MASK = /^9+[.,]9{1,2}$/;

/** Typed with either sign before its decimals. Any other sign of a mask only lays the digits out in groups. */
export const toNumber = (text: string, mask?: string) =>
  Number(mask && !DECIMAL_MASK.test(mask) ? text.replace(/\D/g, '') : text.trim().replace(',', '.'));

/** What a value may mean to a partner: numbers are typed as texts. */
export const readingsOf = (value: unknown, mask?: string): unknown[] =>
  typeof value === 'string' ? [value, toNumber(value, mask)] : [value];

/** The rules are about texts: days, switches and lists pass. */
const findBrokenRule = (rules: unknown, value: unknown): ValidationRule | undefined => {
  if (!Array.isArray(rules) || (value !== null && typeof value !== 'string')) return undefined;
  return rules.find(({ rule, data }) => findValidator(rule, data)?.(value, {}) === false);
};

/** What is wrong with a field's value, as the checks get it; nothing when it is right. */
export const findError = (
  type: FieldType,
  { config = {} }: FieldOptions,
  value: unknown,
): string | undefined => {
  const { validation, confirm, confirm_message = '', defaultErrorMessage = '' } = config;
  const confirmed = removeUnconfirmedMarker(value);
  const checked = confirmed === '' || confirmed === undefined ? null : confirmed;

  const broken = findBrokenRule(validation, checked);
  if (broken) return broken.message || defaultErrorMessage;
  if (confirm && confirmed !== value) return confirm_message;

  if (readingsOf(checked, config.mask).some(reading => accepts(type, reading))) return undefined;
  return messageOf(type, checked) ?? defaultErrorMessage;
};

export interface FormError {
  path: string[];
  message: string;
}

export type AdapterOf = (type: FieldType, options: FieldOptions) => Required<FieldAdapter>;

/** All that is wrong, in the order on the screen. Nobody can mend a field that isn't shown: those are left out. */
export const findErrors = (
  adapterOf: AdapterOf,
  type: FieldType,
  options: FieldOptions,
  value: unknown,
  path: string[] = [],
): FormError[] => {
  if (options.hidden) return [];
  const plain = plainType(type);
  if (plain.is === 'record' && plain.fields) {
    if (type.is === 'optional' && !isRecord(value)) return [];
    const { fields } = plain;
    const values = isRecord(value) ? value : {};
    return (options.order ?? Object.keys(fields)).flatMap(name =>
      findErrors(adapterOf, fields[name]!, options.fields?.[name] ?? {}, values[name], [...path, name]),
    );
  }
  const { format, parse } = adapterOf(type, options).transformer;
  const message = findError(type, options, parse(format(value)));
  const own = message === undefined ? [] : [{ path, message }];
  if (plain.is !== 'list' || !Array.isArray(value)) return own;
  const items = value.flatMap((item, index) =>
    findErrors(adapterOf, itemType(plain.items, index), options.item ?? {}, item, [...path, String(index)]),
  );
  return [...own, ...items];
};

export const itemType = (items: FieldType | FieldType[], index: number): FieldType =>
  Array.isArray(items) ? (items[index] ?? { is: 'any' }) : items;
