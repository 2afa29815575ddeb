import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import type { RootState } from '@/store/rootReducer';
import type { FormValues } from '@/store/slices/form';
import { adapterOf } from '../../../components/checkoutForms/fields/adapterOf';
import { checkoutFormTemplates } from '../../../components/checkoutForms/fields/templates';
import { answerOf } from '../../../components/checkoutForms/schema/answerOf';
import {
  type BuiltForm,
  buildFormFromSpec,
} from '../../../components/checkoutForms/schema/buildFormFromSpec';
import type { FieldOptions } from '../../../components/checkoutForms/schema/fieldOptions';
import { cardIn } from '../../../payment/cards/formCard';
import { getForm } from '../../../payment/paymentSelectors';
import type { SavedForm } from '../../../payment/savedForm';
import { conditionValuesOf } from './conditionValues';
import { withDefaults } from './withDefaults';

const answersIn = ({ type, options, defaultValues }: BuiltForm, saved: FormValues) =>
  answerOf(
    (field, settings) => adapterOf(field, settings, checkoutFormTemplates),
    type,
    options,
    defaultValues,
    saved,
  ) as FormValues;

/** What was typed for the form's own fields, in groups, too. */
const typedFor = ({ fields }: FieldOptions, saved: unknown): unknown => {
  if (!fields || !isPlainObject(saved)) return saved;
  const typed = mapValues(fields, (field, name) => typedFor(field, saved[name]));
  return pickBy(typed, value => value !== undefined);
};

/** Hidden fields that the partner leaves empty may have been filled in by the app. */
const withConstants = ({ options, defaultValues }: BuiltForm, saved: FormValues): FormValues =>
  mapValues(saved, (value, name) => {
    const constant = options.fields?.[name]?.hidden ? defaultValues[name] : undefined;
    return constant || value;
  });

/** A stored card may pay without the form, which would have put its defaults back after a failed booking. */
const paymentIn = (built: BuiltForm, saved: FormValues): FormValues => {
  const typed = typedFor(built.options, withDefaults(saved, built.defaultValues)) as FormValues;
  return withConstants(built, { ...cardIn(saved), ...typed });
};

/**
 * The form as the chosen partner gets it. What was typed stays for the next partner's form, and isn't for everybody: not
 * even the payer's address. Of the payment, the card always goes along, and each value as it is.
 */
export const answersFor = (state: RootState): SavedForm => {
  const form = getForm(state);
  const answers = state.checkoutData.data.steps.map(({ spec }) => {
    const { id = '' } = spec;
    const saved = form[id] ?? {};
    const built = buildFormFromSpec(spec, undefined, {}, conditionValuesOf(spec, saved));
    return [id, id === 'payment' ? paymentIn(built, saved) : answersIn(built, saved)];
  });
  return Object.fromEntries(answers);
};
