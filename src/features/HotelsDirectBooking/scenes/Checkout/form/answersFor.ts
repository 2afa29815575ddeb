import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import type { RootState } from '@/store/rootReducer';
import type { FormValues } from '@/store/slices/form';
import { adapterOf } from '../../../components/checkoutForms/fields/adapterOf';
import { checkoutFormTemplates } from '../../../components/checkoutForms/fields/templates';
import { answerOf } from '../../../components/checkoutForms/schema/answerOf';
import {
  type BuiltForm,
  buildFormFromSpec,
} from '../../../components/checkoutForms/schema/buildFormFromSpec';
import { maskOf } from '../../../components/checkoutForms/schema/maskOf';
import { cardIn } from '../../../payment/cards/formCard';
import { getForm } from '../../../payment/paymentSelectors';
import type { PaymentValues, SavedForm } from '../../../payment/savedForm';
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

/** Hidden fields that the partner leaves empty may have been filled in by the app. */
const hiddenIn = ({ options, defaultValues }: BuiltForm, saved: FormValues): FormValues =>
  mapValues(
    pickBy(options.fields ?? {}, ({ hidden }) => hidden === true),
    (_, name) => defaultValues[name] || saved[name],
  );

/** A stored card's expiry is short, even where the partner's own field asks for all four digits of the year. */
const withMaskedExpiry = ({ options }: BuiltForm, card: PaymentValues): PaymentValues => {
  const { config = {} } = options.fields?.cardExpiryDate ?? {};
  const { cardExpiryDate } = card;
  return cardExpiryDate ? { ...card, cardExpiryDate: maskOf(config)(cardExpiryDate) } : card;
};

/**
 * With the form's defaults: after a failed booking the form puts them back, but a stored card pays without it. The card
 * stays as it was typed: a security code of 012 isn't 12.
 */
const paymentIn = (built: BuiltForm, saved: FormValues): FormValues => {
  const filled = withDefaults(saved, built.defaultValues);
  return {
    ...answersIn(built, filled),
    ...withMaskedExpiry(built, cardIn(filled)),
    ...hiddenIn(built, filled),
  };
};

/**
 * The form as the chosen partner gets it. What was typed stays for the next partner's form, and isn't for everybody: not
 * even the payer's address. Of the payment, the card always goes along.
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
