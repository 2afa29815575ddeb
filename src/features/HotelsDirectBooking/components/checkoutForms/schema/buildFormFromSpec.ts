/*
 * Turns the schema of a checkout step into a form: its type, the options of its fields and the
 * values it starts with. Conditions are resolved first, and all three parts come from that
 * resolved step, so they agree on which fields there are. `fieldOptions` and `optionsByName` call
 * each other down through groups and list items, and the names on the way become each field's
 * path.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isNotNil } from 'es-toolkit/predicate/isNotNil';
import { translate } from '@/shared/translations/translate';
import type { FieldSchema, StepSchema } from '@/store/model/checkout';
import type { FieldConfig, FieldOptions, FieldOptionsByName, FieldTemplate } from './fieldOptions';
import type { RecordType } from './fieldTypes';
import type { FormValue } from './formValue';
import { getDefaults } from './getDefaults';
import { markLastField } from './markLastField';
import { type ConditionValues, resolveConditions } from './resolveConditions';
import { recordType } from './typeOfSchema';

/** May draw a field in another way than its type would. */
export type TemplateProvider = (path: string, schema: FieldSchema) => FieldTemplate | undefined;

/**
 * What stays the same on the way down, while names and schema change with each field.
 */
interface Build {
  stepId: string;
  provideTemplate: TemplateProvider | undefined;
  extraConfig: Partial<FieldConfig>;
}

/** Partners may write numbers as texts, and a text as `maxLength` ends the app on Android. */
const lengthOf = (bound: number | undefined) => (bound === undefined ? undefined : Number(bound));

/** "null" beside it only says that the field may be empty. */
const isNumber = ({ type }: FieldSchema) => [type].flat().every(name => name === 'number' || name === 'null');

/**
 * Leaves out what is null or undefined, so that a setting the partner didn't give is absent.
 * False, 0 and empty texts stay.
 */
const set = <Settings extends object>(settings: Settings) => pickBy(settings, isNotNil) as Settings;

const fieldOptions = (build: Build, names: string[], schema: FieldSchema): FieldOptions => {
  const { label, description, minLength, maxLength, minItems, maxItems, properties, items } = schema;
  const {
    placeholder,
    help = description,
    hidden,
    takeValueFrom,
    showOnlyIf,
    ui_mask: mask,
    confirmable: confirm,
    confirmableLabel,
    ...display
  } = schema['x-display-options'] ?? {};
  // `cardToken` stays as it is, but `contact` and `email` become `your_details.contact.email`.
  // `answerOf` finds the main phone by this path, so its form can't change here alone.
  const path = names.length === 1 ? names[0]! : [build.stepId, ...names].join('.');
  // A list with a schema for each place has no common item, and so gets no `item` options.
  const item = Array.isArray(items) ? undefined : items;

  // Later entries win in `config`: display options over the settings above them, and `extraConfig`
  // over both. An item without properties is built under the list's own names, so it has the same
  // path, and it takes the list's label unless it has its own.
  return set({
    label,
    minLength: lengthOf(minLength),
    maxLength: lengthOf(maxLength),
    placeholder,
    help,
    hidden,
    takeValueFrom,
    showOnlyIf,
    template: build.provideTemplate?.(path, schema),
    config: set<FieldConfig>({
      format: isNumber(schema) ? 'number' : schema.format,
      mask,
      confirm,
      confirm_label: confirmableLabel,
      confirm_message: confirm ? translate('hdb_form_confirm_value') : undefined,
      currentFieldPath: path,
      defaultErrorMessage: schema.validationErrorMessage || translate('hdb_form_invalid_value'),
      requiredErrorMessage: schema.requiredErrorMessage,
      nativeDoneButton: true,
      fieldName: names.at(-1),
      maxItems: lengthOf(maxItems),
      minItems: lengthOf(minItems),
      description,
      ...display,
      ...build.extraConfig,
    }),
    fields: properties && optionsByName(build, names, properties),
    order: properties && namesByPosition(properties),
    item:
      item &&
      (item.properties
        ? { fields: optionsByName(build, names, item.properties) }
        : fieldOptions(build, names, { label, ...item })),
  });
};

/**
 * Appends each name to its parents', which is how paths grow with depth. The schema's order is
 * kept; the order to show is in `order`.
 */
const optionsByName = (
  build: Build,
  parents: string[],
  properties: Record<string, FieldSchema>,
): FieldOptionsByName =>
  mapValues(properties, (schema, name) => fieldOptions(build, [...parents, name], schema));

/** Fields without a position come last. */
const namesByPosition = (properties: Record<string, FieldSchema>) => {
  // `Number.MAX_VALUE` less itself is 0, so several fields without a position keep the schema's
  // order. `Infinity` would give NaN there. With `note` at none, `phone` at 3 and `email` at 1,
  // the result is email, phone, note.
  const positionOf = (name: string) => properties[name]!.position ?? Number.MAX_VALUE;
  return Object.keys(properties).sort((one, other) => positionOf(one) - positionOf(other));
};

/**
 * `type` and `options` are parallel trees, matched by field name: `answerOf` goes down both at
 * once.
 */
export interface BuiltForm {
  type: RecordType;
  options: Pick<FieldOptions, 'fields'>;
  defaultValues: FormValue;
}

/** A step's form: what it takes, how its fields look, and what they hold at first. */
export const buildFormFromSpec = (
  spec: StepSchema,
  provideTemplate?: TemplateProvider,
  extraConfig: Partial<FieldConfig> = {},
  conditionValues: ConditionValues = {},
): BuiltForm => {
  // From here on only the resolved step is used. If one part were built from `spec`, it would lack
  // the fields that conditions add.
  const step = resolveConditions(spec, conditionValues);
  const properties = step.properties!;
  // Without an id nested paths begin with a dot, as in `.contact.phone`, which `answerOf` still
  // takes for the main phone.
  const build = { stepId: step.id ?? '', provideTemplate, extraConfig };
  return {
    type: recordType(step),
    options: markLastField({ fields: optionsByName(build, [], properties) }, properties),
    defaultValues: getDefaults(step) as FormValue,
  };
};
