import type { FieldOptions, FieldTemplate } from '../schema/fieldOptions';
import { type FieldType, plainType } from '../schema/fieldTypes';
import { ComponentAdapter, type FieldAdapter } from './fieldProperties';

export interface FieldTemplates {
  /** A group of fields: the step itself, an object, an item of a list. */
  struct: FieldTemplate;
  list: FieldTemplate;
  textbox: FieldTemplate;
  select: FieldTemplate;
  datepicker: FieldTemplate;
  checkbox: FieldTemplate;
  /** Types with a field of their own, by their names. */
  kinds?: Readonly<Record<string, FieldAdapter>>;
}

const templateNames = {
  record: 'struct',
  list: 'list',
  choice: 'select',
  date: 'datepicker',
  boolean: 'checkbox',
} as const;

const ownField = (type: FieldType, kinds: FieldTemplates['kinds']): FieldAdapter | undefined => {
  if (type.is === 'optional') return ownField(type.of, kinds);
  if (type.is !== 'refined') return undefined;
  return type.field ?? kinds?.[type.name] ?? ownField(type.of, kinds);
};

const templateOf = (type: FieldType, templates: FieldTemplates) => {
  const { is } = plainType(type);
  return templates[is in templateNames ? templateNames[is as keyof typeof templateNames] : 'textbox'];
};

/** What draws a field, and how its value is read. */
export const adapterOf = (
  type: FieldType,
  { template }: FieldOptions,
  templates: FieldTemplates,
): FieldAdapter => {
  const adapter = ownField(type, templates.kinds) ?? ComponentAdapter(templateOf(type, templates));
  return template ? { ...adapter, template } : adapter;
};
