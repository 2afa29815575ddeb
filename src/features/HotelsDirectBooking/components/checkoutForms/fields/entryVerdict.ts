import type { FieldVerdict } from '@/shared/kit/FieldFrame';
import type { FieldProperties } from './fieldProperties';

/** The second one is there where a value is typed twice. */
export type Entry = 'primary' | 'secondary';

/** Whose error it is: the entry's, or that of the entry in which the value is typed again. */
export const getErrorField = ({
  hasError,
  error,
  config,
}: Pick<FieldProperties, 'hasError' | 'error' | 'config'>): Entry | 'none' => {
  if (!hasError) return 'none';
  return error && error === config.confirm_message ? 'secondary' : 'primary';
};

/** The entry beside a wrong one gets no tick either. */
export const isValid = (errorField: ReturnType<typeof getErrorField>, entry: Entry): boolean | null => {
  if (errorField === 'none') return true;
  return errorField === entry ? false : null;
};

/** A refused payment is shown at its field until something changes, whatever the checks say. */
export const withRefusal = (refusal: string | undefined, verdict: FieldVerdict): FieldVerdict =>
  refusal === undefined ? verdict : { valid: false, validationMessage: refusal };
