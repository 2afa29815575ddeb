import type { StepSchema } from '@/store/model/checkout';
import type { RootState } from '@/store/rootReducer';
import type { FormValues } from '@/store/slices/form';
import { adapterOf } from '../../../components/checkoutForms/fields/adapterOf';
import { checkoutFormTemplates } from '../../../components/checkoutForms/fields/templates';
import { answerOf } from '../../../components/checkoutForms/schema/answerOf';
import { resolveConditions } from '../../../components/checkoutForms/schema/resolveConditions';
import { recordType } from '../../../components/checkoutForms/schema/typeOfSchema';
import { getForm } from '../../../payment/paymentSelectors';
import type { SavedForm } from '../../../payment/savedForm';
import { conditionValuesOf } from './conditionValues';

const answersIn = (spec: StepSchema, value: FormValues = {}) =>
  answerOf(
    (type, options) => adapterOf(type, options, checkoutFormTemplates),
    recordType(resolveConditions(spec, conditionValuesOf(spec, value))),
    value,
  ) as FormValues;

/**
 * The form as the chosen partner gets it. What was typed about the guests stays for the next partner's form, and isn't
 * for everybody. The payment goes as it is: the app adds fields of its own to it.
 */
export const answersFor = (state: RootState): SavedForm => {
  const { payment, ...form } = getForm(state);
  const guests = state.checkoutData.data.steps
    .filter(({ spec }) => spec.id !== 'payment')
    .map(({ spec }) => [spec.id, answersIn(spec, form[spec.id ?? ''])]);
  return { ...Object.fromEntries(guests), payment };
};
