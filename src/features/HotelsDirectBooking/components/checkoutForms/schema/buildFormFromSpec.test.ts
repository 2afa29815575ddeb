/*
 * Small step schemas go through `buildFormFromSpec`, and the tests compare the options, the type
 * and the default values that come out. Each group of tests varies one thing: paths and order,
 * display options, the last field, conditions or defaults. The formats are registered by an import
 * that is there for its effect alone. That registry is shared by the whole module, so what one
 * test registers stays for those after it.
 */
import { checkoutInfo } from '@preview/backend/checkoutForm';
import type { FieldSchema, StepSchema } from '@/store/model/checkout';
import { buildFormFromSpec } from './buildFormFromSpec';
import './registerFormFormatsAtStartup';
import { registerCustomFormat } from './formats';

/**
 * The id turns up in the paths of nested fields, so the expectations below depend on it.
 */
const step = (properties: Record<string, unknown>, required: string[] = []) =>
  ({ id: 'your_details', type: 'object', properties, required }) as StepSchema;
const text: FieldSchema = { type: 'string' };

test('fields know their paths, and a group stands in the order of its positions', () => {
  const names = { type: 'array', items: { type: 'object', properties: { firstName: text } } };
  const contact = {
    type: 'object',
    properties: { note: text, phone: { ...text, position: 3 }, email: { ...text, position: 1 } },
  };
  // A field of the step itself has its bare name as path, and one further down begins with the
  // step's id. An item of a list adds no index: all guests share `your_details.names.firstName`.
  const { fields } = buildFormFromSpec(step({ cardToken: text, names, contact })).options;
  expect(fields!.cardToken!.config!.currentFieldPath).toBe('cardToken');
  expect(fields!.contact!.fields!.email!.config!.currentFieldPath).toBe('your_details.contact.email');
  expect(fields!.names!.item!.fields!.firstName!.config!.currentFieldPath).toBe(
    'your_details.names.firstName',
  );
  // `note` has no position and comes after 1 and 3, although it is written first.
  expect(fields!.contact!.order).toEqual(['email', 'phone', 'note']);
});

test('a schema’s keys find their way to the field, display options win', () => {
  const schema: FieldSchema = {
    type: 'number',
    format: 'cvv',
    label: 'Code',
    description: 'On the back',
    'x-display-options': {
      ui_mask: '999',
      confirmable: true,
      capitalization: 'characters',
      placeholder: '123',
      colour: 'red',
    },
  };
  const focusService = {} as never;
  // `config` is taken out so that both halves can be compared whole: a setting that lands in the
  // wrong half fails one of them.
  const { config, ...options } = buildFormFromSpec(step({ code: schema }), undefined, { focusService })
    .options.fields!.code!;
  expect(options).toEqual({ label: 'Code', help: 'On the back', placeholder: '123' });
  // The type decides the format here: `cvv` gives way to `number`. `ui_mask` and `confirmable` get
  // new names on the way, while a key that the builder doesn't know, like `colour`, passes through
  // unchanged.
  expect(config).toEqual({
    format: 'number',
    mask: '999',
    confirm: true,
    confirm_message: 'Both entries must match',
    currentFieldPath: 'code',
    defaultErrorMessage: 'Please check this field',
    nativeDoneButton: true,
    fieldName: 'code',
    description: 'On the back',
    capitalization: 'characters',
    colour: 'red',
    focusService,
  });
});

test('a length written as a text is a number, and a number that may be null has the keyboard of one', () => {
  const { length, number } = buildFormFromSpec(
    step({ length: { ...text, maxLength: '40' }, number: { type: ['number', 'null'] } }),
  ).options.fields!;
  expect([length!.maxLength, number!.config!.format]).toEqual([40, 'number']);
});

/**
 * Collects the dotted paths of the marked fields, going down into groups but not into the items of
 * lists.
 */
const markedFields = (fields: object = {}, path = ''): string[] =>
  Object.entries(fields).flatMap(([name, field]) => [
    ...(field.config.isLastFormElement ? [path + name] : []),
    ...markedFields(field.fields, `${path}${name}.`),
  ]);
const at = (position: number, more: object = {}) => ({ ...text, position, ...more });

// Positions count across groups: `b` at 2 in a group without a position beats `a` at 1. A hidden
// field is passed over even if its position is the highest.
test.each([
  ['the highest position', { a: at(2), b: at(1), c: text }, ['a']],
  ['the first of several', { a: at(2), b: at(2) }, ['a']],
  ['no hidden one', { a: at(1), b: at(2, { 'x-display-options': { hidden: true } }) }, ['a']],
  ['one in a group', { a: at(1), group: { type: 'object', properties: { b: at(2) } } }, ['group.b']],
  [
    'the last in a group that is itself the last',
    { group: { type: 'object', position: 9, properties: { b: at(2), c: at(1) } } },
    ['group.b'],
  ],
  ['none without positions', { a: text }, []],
])('the form ends with %s', (_, properties, last) => {
  expect(markedFields(buildFormFromSpec(step(properties)).options.fields)).toEqual(last);
});

describe('conditions', () => {
  const condition = (enumeration: unknown[], then: object, otherwise?: object) => ({
    if: { properties: { other: { enum: enumeration } } },
    // biome-ignore lint/suspicious/noThenProperty: the schema's own key
    then: { properties: then },
    else: otherwise && { properties: otherwise },
  });
  const labelled = (label: string) => ({ ...text, label });
  // `other` is no field of the step. Its value comes in through the last argument, as an answer
  // given elsewhere would. The label is added to the name to tell apart two fields of the same
  // name.
  const fieldsFor = (properties: object, other: unknown) => {
    const spec = step({ name: text, ...properties });
    const { options, type } = buildFormFromSpec(spec, undefined, {}, { other });
    // Type and options are built separately, and a field in only one of them, or in another order,
    // would fail here.
    expect(Object.keys(type.fields!)).toEqual(Object.keys(options.fields!));
    return Object.entries(options.fields!).map(([name, { label = '' }]) => name + label);
  };

  // The comparison is strict: neither a missing value nor the text "yes" counts as true, so both
  // get the `else` fields.
  test.each([
    [true, ['name', 'booker']],
    [false, ['name', 'guest']],
    [undefined, ['name', 'guest']],
    ['yes', ['name', 'guest']],
  ])('with %s the form has %j', (value, fields) => {
    expect(fieldsFor(condition([true, false], { booker: text }, { guest: text }), value)).toEqual(fields);
  });

  // `Number(' ')` is 0, and 0 is in the list. A blank entry must nevertheless not count as that
  // number, or the chair would be asked for before anything is typed.
  test.each([
    ['2', ['name', 'chair']],
    ['3', ['name']],
    [' ', ['name']],
  ])('numbers are typed as texts: with "%s" the form has %j', (typed, fields) => {
    expect(fieldsFor(condition([0, 1, 2], { chair: text }), typed)).toEqual(fields);
  });

  test('a block without conditions adds nothing', () => {
    expect(fieldsFor({ conditional: [{ ...condition([], { a: text }), if: undefined }] }, 'x')).toEqual([
      'name',
    ]);
  });

  test('of several blocks the later one wins, and what they add is required', () => {
    // Both blocks match and add the same field. The label 2 shows that the later definition is the
    // one kept.
    const conditional = [condition(['x'], { a: labelled('1') }), condition(['x'], { a: labelled('2') })];
    expect(fieldsFor({ conditional }, 'x')).toEqual(['name', 'a2']);
    const { type } = buildFormFromSpec(step({ name: text, conditional }), undefined, {}, { other: 'x' });
    // Nothing is listed as required. `name` is therefore optional, while `a` is not, because a
    // condition added it.
    expect(type.fields).toEqual({ name: { is: 'optional', of: { is: 'text' } }, a: { is: 'text' } });
  });
});

test('a form starts with the guests it needs, switches off and what the schema names', () => {
  const { defaultValues } = buildFormFromSpec(
    step({
      guests: { type: 'array', items: { type: 'object', properties: { firstName: text } } },
      couple: {
        type: 'array',
        minItems: 2,
        items: { type: 'object', properties: { firstName: { ...text, default: 'João' } } },
      },
      invoice: { type: 'boolean' },
      letters: { type: 'boolean', default: true },
      country: { ...text, default: 'PT' },
      nothing: { ...text, default: null },
    }),
  );
  // A list without `minItems` still starts with one guest, and `couple` with two, of whom only the
  // first takes the default name. A default of null is left out altogether.
  expect(defaultValues).toEqual({
    guests: [{ firstName: '' }],
    couple: [{ firstName: 'João' }, { firstName: '' }],
    invoice: false,
    letters: true,
    country: 'PT',
  });
});

test('the partner’s schema stays as it came', () => {
  // An unknown format makes the build throw, as the next test shows, so this one has to be known
  // first.
  registerCustomFormat('phoneNumber', { is: 'text' });
  const [{ spec }] = checkoutInfo('staylark', { market: 'UK' }).steps as [{ spec: StepSchema }];
  // The copy has to be made before the build. Afterwards it would hold any change, too, and the
  // comparison could not fail.
  const before = structuredClone(spec);
  buildFormFromSpec(spec, undefined, {}, { bookingForOther: true });
  expect(spec).toEqual(before);
});

test('what no form can be made of is refused by name', () => {
  expect(() => buildFormFromSpec(step({ a: { type: 'string', format: 'colour' } }))).toThrow('"colour"');
  expect(() => buildFormFromSpec(step({ a: { type: 'colour' } }))).toThrow('"colour"');
  // A custom format can't take the place of `email`, and the error names the format concerned.
  expect(() => registerCustomFormat('email', { is: 'text' })).toThrow('"email"');
});
