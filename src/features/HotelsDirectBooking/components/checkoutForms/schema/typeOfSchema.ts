import { without } from 'es-toolkit/array/without';
import { mapValues } from 'es-toolkit/object/mapValues';
import { omit } from 'es-toolkit/object/omit';
import type { FieldSchema } from '@/store/model/checkout';
import { isExpiryDate } from '../../../payment/cards/cardNumberRules';
import { type FieldType, plainType, type RecordType, refine, text } from './fieldTypes';
import { typeOfFormat } from './formats';
import { isMasked } from './maskOf';
import { toExpression } from './patterns';

/** Either the bare expression or one between slashes. "g" and "y" make an expression remember its last place. */
export const readPattern = (pattern: string) => {
  const [, source = pattern, flags = ''] = /^\/(.*)\/([gimuy]*)$/s.exec(pattern) ?? [];
  return toExpression(source, flags.replace(/[gy]/g, ''));
};

type Refinement<Value> = [name: string, accepts: false | undefined | ((value: Value) => boolean)];

const refineBy = <Value>(type: FieldType, refinements: Refinement<Value>[]) =>
  refinements.reduce(
    (refined, [name, accepts]) => (accepts ? refine<Value>(refined, name, accepts) : refined),
    type,
  );

const ofLength = ([minimum, maximum]: [number?, number?]): Refinement<{ length: number }>[] => [
  ['minimum length', minimum !== undefined && (({ length }) => length >= minimum)],
  ['maximum length', maximum !== undefined && (({ length }) => length <= maximum)],
];

const textType = ({ enum: choices, format, pattern, minLength, maxLength }: FieldSchema): FieldType => {
  if (choices) {
    const captions = Array.isArray(choices)
      ? Object.fromEntries(choices.map(choice => [choice, String(choice)]))
      : choices;
    return { is: 'choice', captions };
  }
  if (format) return typeOfFormat(format);
  const expression = pattern === undefined ? undefined : readPattern(pattern);
  return refineBy<string>(text, [
    ...ofLength([minLength, maxLength]),
    ['pattern', expression && (value => expression.test(value))],
  ]);
};

const numberType = (schema: FieldSchema, isWhole = schema.integer): FieldType => {
  const { minimum, maximum, exclusiveMinimum, exclusiveMaximum } = schema;
  return refineBy<number>({ is: 'number' }, [
    ['whole', isWhole && Number.isInteger],
    ['minimum', minimum !== undefined && (value => (exclusiveMinimum ? value > minimum : value >= minimum))],
    ['maximum', maximum !== undefined && (value => (exclusiveMaximum ? value < maximum : value <= maximum))],
  ]);
};

/** A mask ends its text, and the partner may have counted without its blanks and hyphens. */
const withoutLengthOfMask = (schema: FieldSchema, name: string): FieldSchema => {
  const { format, 'x-display-options': display } = schema;
  const hasMask = isMasked({ mask: display?.ui_mask, format, fieldName: name });
  return hasMask ? omit(schema, ['maxLength']) : schema;
};

/** Known by its name, too: a half-typed one would get a tick, and only the booking would fail. */
const withExpiry = (type: FieldType, name: string) =>
  name === 'cardExpiryDate' && plainType(type).is === 'text' ? refine(type, 'expiry', isExpiryDate) : type;

/** A field that isn't required may be empty. A switch never is. */
export const recordType = ({ properties, required = [], description }: FieldSchema): RecordType => ({
  is: 'record',
  name: description,
  fields:
    properties &&
    mapValues(properties, (schema, name) => {
      const type = withExpiry(typeOfSchema(withoutLengthOfMask(schema, name)), name);
      return required.includes(name) || schema.type === 'boolean' ? type : { is: 'optional', of: type };
    }),
});

/** Schema types by name; any other is a mistake of the partner that no form can make up for. */
const typeMakers: Record<string, (schema: FieldSchema) => FieldType> = {
  string: textType,
  number: schema => numberType(schema),
  integer: schema => numberType(schema, true),
  boolean: () => ({ is: 'boolean' }),
  object: recordType,
  array: ({ items = {}, minItems, maxItems }) => {
    // A list begins with an item to fill in. Where none is wanted, that may stay empty, but not a group such as a guest.
    const itemOf = (schema: FieldSchema): FieldType =>
      Number(minItems) > 0 || schema.properties
        ? typeOfSchema(schema)
        : { is: 'optional', of: typeOfSchema(schema) };
    return refineBy<{ length: number }>(
      { is: 'list', items: Array.isArray(items) ? items.map(itemOf) : itemOf(items) },
      ofLength([minItems, maxItems]),
    );
  },
  null: () => ({ is: 'nothing' }),
};

export const typeOfSchema = (schema: FieldSchema): FieldType => {
  const { type } = schema;
  if (type === undefined) return { is: 'any' };
  if (Array.isArray(type)) {
    const members = without(type, 'null').map(member => typeOfSchema({ ...schema, type: member }));
    const of: FieldType = members.length === 1 ? members[0]! : { is: 'union', members };
    // "null" beside the others only says that the field may be empty.
    return type.includes('null') ? { is: 'optional', of } : of;
  }
  if (!Object.hasOwn(typeMakers, type)) throw new Error(`There is no field of type "${type}"`);
  return typeMakers[type]!(schema);
};
