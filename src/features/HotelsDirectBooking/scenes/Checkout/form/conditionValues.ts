import type { FieldSchema, StepSchema } from '@/store/model/checkout';
import type { FormValue } from '../../../components/checkoutForms/schema/formValue';
import {
  type ConditionValues,
  conditionFields,
  resolveConditions,
} from '../../../components/checkoutForms/schema/resolveConditions';
import { namesIn, valueAt } from '../../../payment/valueAt';

const isShown = (field: FieldSchema | undefined) =>
  field !== undefined && !field['x-display-options']?.hidden;

/**
 * Values of the fields that decide which other fields there are, as soon as they say anything. Hidden ones decide
 * nothing, nor do those that have gone themselves. Those not saved yet count with their default: otherwise the form would
 * be built twice at first.
 */
export const conditionValuesOf = (spec: StepSchema, value: FormValue): ConditionValues => {
  const names = conditionFields(spec);
  const saidIn = ({ properties }: StepSchema): ConditionValues => {
    const fields = properties!;
    const values = names
      .filter(name => isShown(fields[namesIn(name)[0]!]))
      .map(name => [name, valueAt(value, name) ?? fields[name]?.default] as const);
    return Object.fromEntries(values.filter(([, said]) => said));
  };
  // Each round finds the fields that those of the round before have brought.
  return names.reduce<ConditionValues>(said => saidIn(resolveConditions(spec, said)), {});
};
