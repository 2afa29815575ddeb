import { maxBy } from 'es-toolkit/array/maxBy';
import type { FieldSchema } from '@/store/model/checkout';
import type { FieldOptions } from './fieldOptions';

interface Candidate {
  path: string[];
  position: number;
}

const candidatesIn = (properties: Record<string, FieldSchema>, parents: string[] = []): Candidate[] =>
  Object.entries(properties).flatMap(([name, schema]) => {
    const path = [...parents, name];
    const { position, properties: inner = {}, 'x-display-options': display } = schema;
    const itself = position === undefined || display?.hidden ? [] : [{ path, position }];
    return [...itself, ...candidatesIn(inner, path)];
  });

const mark = (field: FieldOptions, [name, ...rest]: string[]): FieldOptions => {
  // A group has no keyboard: the last of its fields has.
  const next = name ?? field.order?.findLast(inner => !field.fields?.[inner]?.hidden);
  if (next === undefined) return { ...field, config: { ...field.config, isLastFormElement: true } };
  return { ...field, fields: { ...field.fields, [next]: mark(field.fields![next]!, rest) } };
};

/** The field with the highest position ends the form: its return key closes the keyboard. */
export const markLastField = (form: FieldOptions, properties: Record<string, FieldSchema>): FieldOptions => {
  const last = maxBy(candidatesIn(properties), ({ position }) => position);
  return last ? mark(form, last.path) : form;
};
