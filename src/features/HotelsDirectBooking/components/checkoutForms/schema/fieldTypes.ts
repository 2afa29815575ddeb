import type { FieldAdapter } from '../fields/fieldProperties';

/** What the value of a field may be. */
export type FieldType =
  | { is: 'any' | 'text' | 'number' | 'boolean' | 'date' | 'nothing' }
  /** One of the values, each with its caption. */
  | { is: 'choice'; captions: Record<string, string> }
  | RefinedType
  /** The same, or nothing. */
  | { is: 'optional'; of: FieldType }
  | RecordType
  /** Several types in `items` are those of a list with so many places. */
  | { is: 'list'; items: FieldType | FieldType[] }
  | { is: 'union'; members: FieldType[] };

export interface RecordType {
  is: 'record';
  name?: string;
  /** Without them any record will do. */
  fields?: Record<string, FieldType>;
}

/** A type with a further test. Its name may choose the field that draws it. */
export interface RefinedType {
  is: 'refined';
  of: FieldType;
  name: string;
  accepts: (value: never) => boolean;
  /** Says more about a wrong value than the field's own message. */
  message?: (value: never) => string | undefined;
  /** Draws fields of this type, whatever the templates say. */
  field?: FieldAdapter;
}

export const text: FieldType = { is: 'text' };

export const refine = <Value = string>(
  of: FieldType,
  name: string,
  accepts: (value: Value) => boolean,
  further: { message?: (value: Value) => string | undefined; field?: FieldAdapter } = {},
): RefinedType => ({ is: 'refined', of, name, accepts, ...further });

/** The type that decides about the drawing: without tests, and whether or not the field may stay empty. */
export const plainType = (type: FieldType): Exclude<FieldType, { is: 'optional' | 'refined' }> =>
  type.is === 'optional' || type.is === 'refined' ? plainType(type.of) : type;
