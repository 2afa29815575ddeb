import { mapValues } from 'es-toolkit/object/mapValues';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import type { FormValue } from '../../../components/checkoutForms/schema/formValue';

/** What the partner knows of the traveller is true of the first guest alone. */
const emptied = (standard: unknown): unknown => {
  if (isPlainObject(standard)) return mapValues(standard, emptied);
  if (Array.isArray(standard)) return [];
  return typeof standard === 'boolean' ? false : '';
};

const fillIn = (saved: unknown, defaults: unknown): unknown => {
  if (saved === undefined) return defaults;
  // Another partner may have asked for a text where this one has a group of fields, or a list.
  if (isPlainObject(defaults)) return isPlainObject(saved) ? withDefaults(saved, defaults) : defaults;
  if (Array.isArray(defaults)) {
    if (!Array.isArray(saved)) return defaults;
    const items = [
      ...saved.map((item, index) => fillIn(item, defaults[index] ?? emptied(defaults[0]))),
      ...defaults.slice(saved.length),
    ];
    return items.some((item, index) => item !== saved[index]) ? items : saved;
  }
  return saved;
};

/**
 * Adds a form's defaults, even those of hidden fields, to what was typed for this partner or the one before. Where
 * nothing is missing, the result is the same object.
 */
export const withDefaults = (saved: FormValue, defaults: FormValue): FormValue => {
  const filled = mapValues(defaults, (standard, name) => fillIn(saved[name], standard));
  const isComplete = Object.entries(filled).every(([name, value]) => value === saved[name]);
  return isComplete ? saved : { ...saved, ...filled };
};
