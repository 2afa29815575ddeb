import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { type AdapterOf, itemType, toNumber } from './checkForm';
import { type FieldType, plainType } from './fieldTypes';

const takesNumbers = (type: FieldType): boolean => {
  const plain = plainType(type);
  return plain.is === 'number' || (plain.is === 'union' && plain.members.some(takesNumbers));
};

/** Numbers are typed as texts. An empty one is none. */
const readNumber = (text: string) => {
  if (text === '') return undefined;
  const number = toNumber(text);
  return Number.isNaN(number) ? text : number;
};

/**
 * What a partner gets of a form's value: the fields that it asks for, each as its own kind. There may be more in it, as it
 * was filled in for other partners, too.
 */
export const answerOf = (adapterOf: AdapterOf, type: FieldType, value: unknown): unknown => {
  if (value === undefined) return undefined;
  const plain = plainType(type);
  if (plain.is === 'record' && plain.fields) {
    const values = isPlainObject(value) ? value : {};
    const answers = mapValues(plain.fields, (field, name) => answerOf(adapterOf, field, values[name]));
    return pickBy(answers, answer => answer !== undefined);
  }
  if (plain.is === 'list' && Array.isArray(value))
    return value.map((item, index) => answerOf(adapterOf, itemType(plain.items, index), item));

  const shown = adapterOf(type, {}).transformer.format(value);
  // A phone number that nobody has touched stays the text that the form began with.
  const answer = typeof value === 'string' && typeof shown === 'object' ? value : shown;
  return typeof answer === 'string' && takesNumbers(type) ? readNumber(answer) : answer;
};
