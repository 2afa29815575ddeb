import type { FieldConfig, FieldOptions, FieldTemplate } from '../schema/fieldOptions';
import { type FieldType, plainType } from '../schema/fieldTypes';
import { emptyValue } from '../schema/formValue';
import { ComponentAdapter, type FieldAdapter, type FieldTransformer } from './fieldProperties';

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

const canHold = (type: FieldType, value: unknown): boolean => {
  const plain = plainType(type);
  switch (plain.is) {
    case 'choice':
      return Object.hasOwn(plain.captions, String(value));
    case 'text':
    case 'number':
      return typeof value === 'string' || typeof value === 'number';
    case 'date':
      return value instanceof Date;
    case 'boolean':
      return typeof value === 'boolean';
    case 'nothing':
      return value === null;
    case 'union':
      return plain.members.some(member => canHold(member, value));
    default:
      return true;
  }
};

/** Without its dialling code, a number from another country would be somebody else's. */
const fitsMask = ({ mask }: FieldConfig, value: unknown) =>
  !mask || mask.startsWith('+') || !String(value).startsWith('+');

/** Another partner's field of the same name may have been filled in with something else: that counts as nothing here. */
const plainTransformer = (
  type: FieldType,
  { options, config = {} }: FieldOptions,
): FieldTransformer<unknown> => {
  const isOffered = (value: unknown) => !options || options.some(choice => choice.value === value);
  const fits = (value: unknown) => canHold(type, value) && isOffered(value) && fitsMask(config, value);
  return {
    format: value => (fits(value) ? value : emptyValue(type)),
    parse: value => value,
  };
};

/** What draws a field, and how its value is read. */
export const adapterOf = (
  type: FieldType,
  options: FieldOptions,
  templates: FieldTemplates,
): Required<FieldAdapter> => {
  const {
    template,
    transformer = plainTransformer(type, options),
    defaultConfig,
  } = ownField(type, templates.kinds) ?? ComponentAdapter(templateOf(type, templates));
  return { template: options.template ?? template, transformer, defaultConfig };
};
