import { mapValues } from 'es-toolkit/object/mapValues';
import { type FieldType, plainType } from './fieldTypes';

/** A step's values by the names of its fields. */
export type FormValue = Record<string, unknown>;

/** A copy with the value at the path changed. What stays the same is the same object, up to the whole form. */
export const changeAt = (
  form: unknown,
  [name, ...rest]: readonly string[],
  change: (value: unknown) => unknown,
): unknown => {
  if (name === undefined) return change(form);
  const before = ((form ?? {}) as FormValue)[name];
  const after = changeAt(before, rest, change);
  if (after === before) return form;
  if (Array.isArray(form)) return form.map((item, index) => (index === Number(name) ? after : item));
  return { ...(form as FormValue), [name]: after };
};

/** What a field starts with that nobody has a value for. */
export const emptyValue = (type: FieldType): unknown => {
  const plain = plainType(type);
  if (plain.is === 'record') return mapValues(plain.fields ?? {}, emptyValue);
  if (plain.is === 'list') return [];
  return plain.is === 'boolean' ? false : '';
};
