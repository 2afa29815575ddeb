import type { ComponentType } from 'react';
import type { ValidationRule } from '@/store/model/checkout';
import type { FocusService } from '../fields/focusService';

/** What the schema says about a field. Display options that nobody here knows stand in it too, by their names. */
export interface FieldConfig {
  [displayOption: string]: unknown;
  format?: string;
  /** "99/99": each 9 is a digit. */
  mask?: string;
  /** The value is typed twice. */
  confirm?: boolean;
  confirm_label?: string;
  confirm_message?: string;
  /** Without the place in a list: "your_details.multipleNames.firstName". */
  currentFieldPath?: string;
  fieldName?: string;
  /** For a wrong value that no rule has a text for. */
  defaultErrorMessage?: string;
  /** For an empty one. */
  requiredErrorMessage?: string;
  nativeDoneButton?: boolean;
  isLastFormElement?: boolean;
  capitalization?: string;
  description?: string;
  minItems?: number;
  maxItems?: number;
  validation?: ValidationRule[];
  focusService?: FocusService;
}

export interface Choice {
  value: string;
  text: string;
}

/** Each field takes its own kind of value. */
// biome-ignore lint/suspicious/noExplicitAny: see above
export type FieldTemplate = ComponentType<any>;

export interface FieldOptions {
  label?: string;
  help?: string;
  placeholder?: string;
  minLength?: number;
  maxLength?: number;
  hidden?: boolean;
  /** For a hidden field: the path in the whole form whose value it takes when the booking is sent. */
  takeValueFrom?: string;
  showOnlyIf?: unknown;
  /** Draws the field in place of what its type would choose. */
  template?: FieldTemplate;
  /** What there is to choose from, in place of the type's own choices. */
  options?: readonly Choice[];
  onBlur?: () => void;
  config?: FieldConfig;
  /** Of a group. */
  fields?: FieldOptionsByName;
  order?: string[];
  /** Of a list. */
  item?: FieldOptions;
}

export type FieldOptionsByName = Record<string, FieldOptions>;
