import { mapValues } from 'es-toolkit/object/mapValues';
import type { RootState } from '@/store/rootReducer';
import type { FormValues } from '@/store/slices/form';
import { adapterOf } from '../../../components/checkoutForms/fields/adapterOf';
import { checkoutFormTemplates } from '../../../components/checkoutForms/fields/templates';
import { answerOf } from '../../../components/checkoutForms/schema/answerOf';
import {
  type BuiltForm,
  buildFormFromSpec,
} from '../../../components/checkoutForms/schema/buildFormFromSpec';
import { getForm } from '../../../payment/paymentSelectors';
import type { SavedForm } from '../../../payment/savedForm';
import { conditionValuesOf } from './conditionValues';

const answersIn = ({ type, options, defaultValues }: BuiltForm, saved: FormValues) =>
  answerOf(
    (field, settings) => adapterOf(field, settings, checkoutFormTemplates),
    type,
    options,
    defaultValues,
    saved,
  ) as FormValues;

/** Hidden fields that the partner leaves empty may have been filled in by the app. */
const withConstants = ({ options, defaultValues }: BuiltForm, saved: FormValues): FormValues =>
  mapValues(saved, (value, name) => {
    const constant = options.fields?.[name]?.hidden ? defaultValues[name] : undefined;
    return constant || value;
  });

/**
 * The form as the chosen partner gets it. What was typed about the guests stays for the next partner's form, and isn't
 * for everybody. The payment goes as it is, but for the partner's own constants: the app adds fields of its own to it.
 */
export const answersFor = (state: RootState): SavedForm => {
  const form = getForm(state);
  const answers = state.checkoutData.data.steps.map(({ spec }) => {
    const { id = '' } = spec;
    const saved = form[id] ?? {};
    const built = buildFormFromSpec(spec, undefined, {}, conditionValuesOf(spec, saved));
    return [id, id === 'payment' ? withConstants(built, saved) : answersIn(built, saved)];
  });
  return Object.fromEntries(answers);
};
