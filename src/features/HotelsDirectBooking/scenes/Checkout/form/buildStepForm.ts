import { mapValues } from 'es-toolkit/object/mapValues';
import type { FieldSchema, StepSchema } from '@/store/model/checkout';
import type { Rate } from '@/store/model/prices';
import type { AcceptedCardOption } from '@/store/selectors/rates';
import { checkoutTemplateProvider } from '../../../components/checkoutForms/fields/checkoutTemplateProvider';
import type { FocusService } from '../../../components/checkoutForms/fields/focusService';
import { SelectPicker } from '../../../components/checkoutForms/fields/SelectPicker';
import {
  type BuiltForm,
  buildFormFromSpec,
} from '../../../components/checkoutForms/schema/buildFormFromSpec';
import type {
  Choice,
  FieldConfig,
  FieldOptions,
} from '../../../components/checkoutForms/schema/fieldOptions';
import { maskOf } from '../../../components/checkoutForms/schema/maskOf';
import {
  type ConditionValues,
  resolveConditions,
} from '../../../components/checkoutForms/schema/resolveConditions';
import { billingStateTables } from '../billingStates';
import type { FieldLabels } from './canadianLabels';

const billingStateOptions = mapValues(billingStateTables, states =>
  states.map(({ name, code }): Choice => ({ value: code, text: name })),
);

const statesOf = (country: unknown): readonly Choice[] => billingStateOptions[`${country}_STATES`] ?? [];

/** How many guests the room takes, as far as the partner says so. */
export const maxGuestsOf = ({ rateFeatures }: Rate): number | undefined => {
  const limit = rateFeatures?.find(({ key }) => key === 'maxOccupancy');
  if (!limit) return undefined;
  return Number(limit.value) > 0 ? Number(limit.value) : 1;
};

const hide = (field: FieldSchema): FieldSchema => ({
  ...field,
  'x-display-options': { ...field['x-display-options'], hidden: true },
});

/** The step's fields as this room and this country need them. It is a copy: the configuration belongs to the store. */
const fieldsFor = (
  spec: StepSchema,
  { maxGuests, conditionValues, acceptedCards, billCountry }: StepFormSettings,
): StepSchema => {
  const { properties, ...step } = resolveConditions(spec, conditionValues);
  const { multipleNames, cardTypeCode, billState } = properties!;
  const changed = {
    // A partner may want more names than the room is said to take.
    ...(multipleNames &&
      maxGuests !== undefined && {
        multipleNames: { ...multipleNames, maxItems: Math.max(maxGuests, multipleNames.minItems ?? 0) },
      }),
    // Without a list nobody could choose a state, and a required one would stop the payment.
    ...(billState && statesOf(billCountry).length === 0 && { billState: hide(billState) }),
    ...(cardTypeCode && acceptedCards.length === 0 && { cardTypeCode: hide(cardTypeCode) }),
  };
  return { ...step, properties: { ...properties, ...changed } };
};

interface Phone {
  dialCode?: unknown;
  phoneNumber?: unknown;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The account's phone number, begun with its dialling code. */
const phoneTextFor = (config: FieldConfig, { dialCode, phoneNumber }: Phone) => {
  const number = String(phoneNumber ?? '');
  const withCode = String(dialCode).replace(/^\+?/, '+') + number;
  // Fields with a phone's format have no mask.
  if (!config.mask || /phone/i.test(config.format ?? '')) return withCode;
  // One for national numbers has no place for their code.
  const text = config.mask.startsWith('+') ? withCode : number;
  // Cut short, it would be somebody else's.
  return digitsOf(maskOf(config)(text)).endsWith(digitsOf(number)) ? text : '';
};

/** The partner keeps the dialling code in a hidden field. */
const withDialCode = (
  defaultValues: BuiltForm['defaultValues'],
  { fields }: BuiltForm['options'],
): BuiltForm['defaultValues'] => {
  const field = fields?.contact?.fields?.phone?.fields?.phoneNumber;
  const contact = defaultValues.contact as { phone?: Phone } | undefined;
  if (!contact?.phone?.dialCode) return defaultValues;
  const phone = { ...contact.phone, phoneNumber: phoneTextFor(field?.config ?? {}, contact.phone) };
  return { ...defaultValues, contact: { ...contact, phone } };
};

interface StepFormSettings {
  maxGuests: number | undefined;
  focusService: FocusService;
  conditionValues: ConditionValues;
  acceptedCards: readonly AcceptedCardOption[];
  billCountry: unknown;
  labels: FieldLabels;
  onCardNumberBlur: () => void;
}

/**
 * A step's form, for the chosen rate and what has been filled in so far. Throws at a kind of field that the app doesn't
 * know.
 */
export const buildStepForm = (spec: StepSchema, settings: StepFormSettings): BuiltForm => {
  const { focusService, acceptedCards, billCountry, labels, onCardNumberBlur } = settings;
  const { type, options, defaultValues } = buildFormFromSpec(
    fieldsFor(spec, settings),
    checkoutTemplateProvider,
    { focusService },
  );

  const additions: Record<string, FieldOptions> = {
    cardToken: { onBlur: onCardNumberBlur },
    cardTypeCode: {
      options: acceptedCards.map(({ key, title }) => ({ value: key, text: title })),
      template: SelectPicker,
    },
    billState: { options: statesOf(billCountry), template: SelectPicker },
  };
  const fields = mapValues(options.fields ?? {}, (field, name) => {
    const { label = field.label, requiredErrorMessage } = labels[name] ?? {};
    const config = requiredErrorMessage ? { ...field.config, requiredErrorMessage } : field.config;
    return { ...field, ...additions[name], label, config };
  });
  return { type, options: { ...options, fields }, defaultValues: withDialCode(defaultValues, options) };
};
