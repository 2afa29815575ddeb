import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isNotNil } from 'es-toolkit/predicate/isNotNil';
import type { FieldSchema } from '@/store/model/checkout';
import { emptyValue } from './formValue';
import { typeOfSchema } from './typeOfSchema';

const defaultsOf = (properties: Record<string, FieldSchema>) =>
  pickBy(mapValues(properties, getDefaults), isNotNil);

/** What a field holds before anybody touches it. A list begins with as many items as it needs, a switch is off. */
export const getDefaults = (schema: FieldSchema): unknown => {
  if (schema.properties) return defaultsOf(schema.properties);
  const item = Array.isArray(schema.items) ? schema.items[0] : schema.items;
  if (item) {
    // What the partner knows of the traveller is true of the first guest alone.
    const others = Array(Math.max(1, schema.minItems ?? 0) - 1).fill(emptyValue(typeOfSchema(item)));
    return [getDefaults(item), ...others];
  }
  const { type, default: standard = type === 'boolean' ? false : '' } = schema;
  // A number would be no text to the checks.
  return typeof standard === 'number' && [type].flat().includes('string') ? String(standard) : standard;
};
