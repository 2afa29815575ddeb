import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isNotNil } from 'es-toolkit/predicate/isNotNil';
import type { FieldSchema } from '@/store/model/checkout';

const defaultsOf = (properties: object) =>
  pickBy(mapValues(properties as Record<string, FieldSchema>, getDefaults), isNotNil);

/** What a field holds before anybody touches it. A list begins with one item, a switch is off. */
export const getDefaults = (schema: FieldSchema): unknown => {
  if (schema.properties) return defaultsOf(schema.properties);
  const items = Array.isArray(schema.items) ? schema.items[0] : schema.items;
  if (items) return [items.properties ? defaultsOf(items.properties) : getDefaults(items)];
  if ('default' in schema) return schema.default;
  return schema.type === 'boolean' ? false : '';
};
