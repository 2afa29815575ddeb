import type { ReactNode } from 'react';
import type { FieldConfig, FieldOptions, FieldTemplate } from '../schema/fieldOptions';

type Settings = Omit<FieldOptions, 'config' | 'template' | 'fields' | 'order' | 'item'>;

/** What the form hands to every field, beside the field's own options. */
export interface FieldProperties<Value = string> extends Settings {
  value: Value;
  /**
   * Takes the new value as the field keeps it. Nobody is judged yet for what only prepares an answer, such as the dialling
   * code of a number that is still to be typed.
   */
  onChange: (value: Value, isAnswer?: boolean) => void;
  /** The value is wrong, and it is time to say so: something was typed, or the whole form was checked. */
  hasError: boolean;
  /**
   * What is wrong; empty without an error. As long as nothing is typed, the field shows `config.requiredErrorMessage`
   * instead: only the field knows.
   */
  error: string;
  /** Why the last payment failed, when this field is to blame. It goes before all other errors. */
  refusal?: string;
  /** Names from the step down to this field, with the places in lists: `['multipleNames', '0', 'firstName']`. */
  path: readonly string[];
  config: FieldConfig;
}

export interface GroupProperties {
  path: readonly string[];
  label?: string;
  /** Names of the fields, as they stand on the screen. */
  order: readonly string[];
  inputs: Readonly<Record<string, ReactNode>>;
}

export interface ListProperties extends Omit<FieldProperties<readonly unknown[]>, 'value' | 'onChange'> {
  /** `key` stays with an item when others before it go. */
  items: readonly { key: number; input: ReactNode; remove: () => void }[];
  /** Appends an empty item. */
  add: () => void;
}

/** Between the value that the form keeps and edits, and what is checked. */
export interface FieldTransformer<Value> {
  /** What the field gets, from the form's value: a default, a saved one or one that the field itself reported. */
  format: (value: unknown) => Value;
  /** What the checks get, from the field's value. */
  parse: (value: Value) => unknown;
}

export interface FieldAdapter {
  template: FieldTemplate;
  /** Without one, the field edits the form's value as it is. */
  transformer?: FieldTransformer<unknown>;
  /** Wins over the field's own configuration. */
  defaultConfig: () => Partial<FieldConfig>;
}

interface AdapterSettings<Value> {
  transformer?: FieldTransformer<Value>;
  defaultConfig?: FieldAdapter['defaultConfig'];
}

const nothing = () => ({});

/** A component as the field of one kind of value. */
export const ComponentAdapter = <Value>(
  template: FieldTemplate,
  { transformer, defaultConfig = nothing }: AdapterSettings<Value> = {},
): FieldAdapter => ({
  template,
  transformer: transformer as FieldTransformer<unknown> | undefined,
  defaultConfig,
});
