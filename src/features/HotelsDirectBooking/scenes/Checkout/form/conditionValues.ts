import type { FieldSchema, StepSchema } from '@/store/model/checkout';
import type { FormValue } from '../../../components/checkoutForms/schema/formValue';
import {
  type ConditionValues,
  conditionFields,
} from '../../../components/checkoutForms/schema/resolveConditions';
import { valueAt } from '../../../payment/valueAt';

/**
 * Values of the fields that decide which other fields there are, as soon as they say anything. Hidden ones decide
 * nothing. Those not saved yet count with their default: otherwise the form would be built twice at first.
 */
export const conditionValuesOf = (spec: StepSchema, value: FormValue): ConditionValues => {
  const fields = spec.properties as Record<string, FieldSchema | undefined> | undefined;
  const values = conditionFields(spec)
    .filter(name => !fields?.[name]?.['x-display-options']?.hidden)
    .map(name => [name, valueAt(value, name) ?? fields?.[name]?.default] as const);
  return Object.fromEntries(values.filter(([, said]) => said));
};
