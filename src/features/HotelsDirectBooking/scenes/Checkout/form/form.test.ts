/*
 * Checks the steps that lead from a partner's schema to a form and from the saved form to the
 * answers that go out. Most tests hand small schemas or values straight to the functions and
 * compare plain objects; those about changeForm and answersFor go through a test store, because
 * these read or change its state. Forms are built by one helper, so that a test states only the
 * circumstances it is about. The schema formats come from an import made for its effect alone,
 * which has to stay although nothing uses a name from it.
 */
import type { FieldSchema, StepSchema } from '@/store/model/checkout';
import type { AcceptedCardOption } from '@/store/selectors/rates';
import { createTestStore } from '@/store/testing';
import { rateOf } from '@/testing/samples';
import '../../../components/checkoutForms/schema/registerFormFormatsAtStartup';
import { createFocusService } from '../../../components/checkoutForms/fields/focusService';
import type { FormValue } from '../../../components/checkoutForms/schema/formValue';
import { answersFor } from './answersFor';
import { buildStepForm, maxGuestsOf } from './buildStepForm';
import { paymentLabels } from './canadianLabels';
import { changeForm } from './changeForm';
import { conditionValuesOf } from './conditionValues';
import { replaceOptions, transformOptions, withoutViews } from './savedOptions';
import { withDefaults } from './withDefaults';

/**
 * Whatever a test gives in more is spread last and so replaces the neutral values above it. Each
 * call has its own focus service, so no fields are carried from one form to the next.
 */
const build = (properties: object, more: Partial<Parameters<typeof buildStepForm>[1]> = {}) =>
  buildStepForm({ id: 'payment', type: 'object', properties } as StepSchema, {
    maxGuests: undefined,
    focusService: createFocusService(),
    conditionValues: {},
    acceptedCards: [],
    billCountry: undefined,
    labels: {},
    onCardNumberBlur: () => {},
    ...more,
  });

// A capacity that can't be read, or of nobody, counts as one guest. A rate without the feature
// gives undefined, which means no limit of its own, not a limit of one.
test.each<[string | undefined, number | undefined]>([
  ['3', 3],
  ['many', 1],
  ['0', 1],
  [undefined, undefined],
])('a room for %s takes %s guests, and the partner’s schema stays as it was', (value, expected) => {
  // For undefined the feature is left out altogether, as a feature with an undefined value would
  // be a different case.
  const rateFeatures = value === undefined ? [] : [{ key: 'maxOccupancy', title: '', value }];
  const maxGuests = maxGuestsOf(rateOf({ rateFeatures }));
  const multipleNames = { type: 'array', maxItems: 9, items: { type: 'string' } };
  const { options } = build({ multipleNames }, { maxGuests });
  // Where the room sets no limit, the 9 of the schema has to come through; with a capacity of 3 it
  // falls from 9 to 3.
  expect([maxGuests, options.fields?.multipleNames?.config?.maxItems]).toEqual([expected, expected ?? 9]);
  // The limit belongs to the built options alone. Written into the schema, the 3 of one room would
  // still be there when a form is built for a larger one.
  expect(multipleNames.maxItems).toBe(9);
});

// The partner's minimum wins over the room: minItems 2 against maxGuests 1 raises the limit to 2,
// and the defaults hold two items, so that both names have a field from the start.
test('two names are asked for where the partner wants two, even in a room for one', () => {
  const multipleNames = { type: 'array', minItems: 2, items: { type: 'string' } };
  const { options, defaultValues } = build({ multipleNames }, { maxGuests: 1 });
  expect(options.fields?.multipleNames?.config?.maxItems).toBe(2);
  expect(defaultValues.multipleNames).toHaveLength(2);
});

test.each([
  ['US', 59, { value: 'AL', text: 'Alabama' }, undefined],
  ['AU', 8, { value: 'AC', text: 'Australian Capital Territory' }, undefined],
  ['GB', 0, undefined, true],
  [undefined, 0, undefined, true],
])(
  'the states are those of %s; where there are none, nobody is asked',
  (billCountry, count, first, hidden) => {
    // The country comes from the context, not from the schema, which has no list of its own here.
    // So the same field is built four times with nothing but the country changed.
    const { options } = build({ billState: { type: 'string' } }, { billCountry });
    const { options: states, ...field } = options.fields!.billState!;
    // Without states the list is empty, not missing, and hidden is true. With states hidden is
    // left undefined, and a false there would fail the comparison.
    expect([states?.length, states?.[0], field.hidden]).toEqual([count, first, hidden]);
  },
);

test('nobody has to choose a card type where the rate names none', () => {
  const isHidden = (acceptedCards: AcceptedCardOption[]) =>
    build({ cardTypeCode: { type: 'string' } }, { acceptedCards }).options.fields?.cardTypeCode?.hidden;
  // One accepted card is enough for the field to be shown; it is hidden only for the empty list.
  expect([isHidden([]), isHidden([{ title: 'Visa', key: 'visa' }])]).toEqual([true, undefined]);
});

test('another country has other states', () => {
  const { dispatch, getState } = createTestStore();
  // The whole form value goes in each time, along with the path of the field that was changed.
  // That path makes the difference here: AL is given in both calls, stays when the state itself
  // was changed, and is emptied when the country was.
  const choose = (billCountry: string, changed: string) =>
    dispatch(changeForm('payment', { billCountry, billState: 'AL' }, [changed]));
  choose('US', 'billState');
  expect(getState().form.payment).toEqual({ billCountry: 'US', billState: 'AL' });
  choose('CA', 'billCountry');
  expect(getState().form.payment).toEqual({ billCountry: 'CA', billState: '' });
});

test('the phone number begins with the partner’s dialling code', () => {
  // Builds a phone group whose code is a default of the schema, and gives back the defaults of the
  // form. Anything in phoneNumber is spread over the plain text field, so a case can add a known
  // number, a mask or a format.
  const phoneWith = (dialCode: string, phoneNumber: FieldSchema = {}) => {
    const properties = {
      dialCode: { type: 'string', default: dialCode },
      phoneNumber: { type: 'string', ...phoneNumber },
    };
    const contact = { type: 'object', properties: { phone: { type: 'object', properties } } };
    return build({ contact }).defaultValues.contact;
  };
  // The plus sign is added only where it is missing: 44 becomes +44, +1 stays as it is, and an
  // empty code leaves the number empty instead of a lone plus.
  expect(phoneWith('44')).toEqual({ phone: { dialCode: '44', phoneNumber: '+44' } });
  expect(phoneWith('+1')).toEqual({ phone: { dialCode: '+1', phoneNumber: '+1' } });
  expect(phoneWith('')).toEqual({ phone: { dialCode: '', phoneNumber: '' } });
  // The partner knows a number of ten digits here, and the places in the mask decide in which form
  // it fits.
  const known = (ui_mask: string, format?: string) =>
    phoneWith('1', { default: '4155550132', format, 'x-display-options': { ui_mask } });
  // Eleven places hold the code 1 and the ten digits, so the number is given with its code.
  expect(known('+9 999 999 9999')).toEqual({ phone: { dialCode: '1', phoneNumber: '+14155550132' } });
  // Ten places hold just the ten digits, so the code is left off; it still stands in dialCode.
  expect(known('(999) 999-9999')).toEqual({ phone: { dialCode: '1', phoneNumber: '4155550132' } });
  // This mask writes the +1 itself and has ten places besides, yet the form's value still includes
  // the code.
  expect(known('+1 (0) 999 9999999')).toEqual({ phone: { dialCode: '1', phoneNumber: '+14155550132' } });
  // Cut short, it would be another one.
  expect(known('999 999 999')).toEqual({ phone: { dialCode: '1', phoneNumber: '' } });
  // Shows the code itself.
  expect(known('(999) 999-9999', 'phone')).toEqual({ phone: { dialCode: '1', phoneNumber: '+14155550132' } });
});

test('a phone number that its mask has laid out isn’t a new one to keep', () => {
  const contactWith = (phoneNumber: string) => ({ contact: { phone: { dialCode: '1', phoneNumber } } });
  const { dispatch, getState } = createTestStore({ form: { your_details: contactWith('4155550132') } });
  // Both numbers go to one store, the one that differs only in its layout first, while no offer
  // has been made yet. Its digits are those saved, so nothing is offered; the last digit 3 instead
  // of 2 makes a new number.
  const offersAfter = (phoneNumber: string) => {
    dispatch(changeForm('your_details', contactWith(phoneNumber), ['contact', 'phone', 'phoneNumber']));
    return getState().checkoutData.isShowSaveContactNumber;
  };
  expect([offersAfter('(415) 555-0132'), offersAfter('(415) 555-0133')]).toEqual([false, true]);
});

test('a bill in Canada asks for a province, elsewhere for what the partner calls it, until the card is known', () => {
  const labelOf = (country: string, isCardKnown: boolean) =>
    build({ billState: { type: 'string', label: 'Region' } }, { labels: paymentLabels(country, isCardKnown) })
      .options.fields?.billState?.label;
  // For Canada the label replaces the partner's Region even before the card is known. For the US,
  // Region stays until then and gives way to State afterwards.
  expect([labelOf('CA', false), labelOf('US', false), labelOf('US', true)]).toEqual([
    'Province',
    'Region',
    'State',
  ]);
});

test('an unknown kind of field can’t be built', () => {
  // The message has to name the format, so that whoever meets the error can tell which field of a
  // schema caused it.
  expect(() => build({ iris: { type: 'string', format: 'irisScan' } })).toThrow('irisScan');
});

const hidden: FieldSchema = { type: 'string', 'x-display-options': { hidden: true } };
const visible: FieldSchema = { type: 'string' };

test('fields decide about others only while they can be seen', () => {
  // The condition names both fields and both hold the value it asks for, so the result can differ
  // only by what is visible. It stands right among the properties here, while the next test keeps
  // its conditions in a list.
  const condition = { if: { properties: { a: { enum: [1] }, b: { enum: [1] } } } };
  const spec: StepSchema = { properties: { a: visible, b: hidden, ...condition } };
  expect(conditionValuesOf(spec, { a: 1, b: 1 })).toEqual({ a: 1 });
});

test('a field that has gone decides about none', () => {
  const block = (name: string, said: string | boolean, properties: Record<string, FieldSchema>) => ({
    if: { properties: { [name]: { enum: [said] } } },
    // biome-ignore lint/suspicious/noThenProperty: the schema's own key
    then: { properties },
  });
  // The order is the difficult one: the first block asks about payer, which exists only once the
  // second has been met. A single pass would not find payer. With two deciding names there are two
  // rounds: the first finds needsInvoice, the second payer.
  const conditional = [
    // The field that this one asks about comes with the next.
    block('payer', 'company', { taxNumber: visible }),
    block('needsInvoice', true, { payer: { ...visible, default: 'company' } }),
  ];
  const spec: StepSchema = { properties: { needsInvoice: { type: 'boolean' }, conditional } };
  // With an invoice payer isn't saved yet, so its default has to count. Without one, company is
  // left over from before and must not count, as its field is gone.
  const decisive = (needsInvoice: boolean) =>
    conditionValuesOf(spec, { needsInvoice, payer: needsInvoice ? undefined : 'company' });
  expect(decisive(true)).toEqual({ needsInvoice: true, payer: 'company' });
  // The false of needsInvoice is dropped, too, since only values that say something are kept.
  expect(decisive(false)).toEqual({});
});

/**
 * Hidden and with a default, which is what makes a constant; hidden by itself has no value from
 * the partner.
 */
const constant: FieldSchema = { ...hidden, default: 'ours' };
const of = (items: Record<string, FieldSchema>): FieldSchema => ({
  type: 'array',
  items: { type: 'object', properties: items },
});

// Each row gives the step, the schema of its one field, what is saved and what goes out. The step
// matters for a hidden field without a default: it goes out empty for the guests, but as saved in
// the payment. Numbers are read only where a text isn't allowed: 07 becomes 7 for an integer and
// stays 07 where string is among the types. The dates are local midnights and go out as midnight
// UTC of the same calendar day, whatever the time zone of the machine.
test.each<[string, string, FieldSchema, unknown, unknown]>([
  ['a constant is the partner’s own', 'guests', constant, 'theirs', 'ours'],
  [
    'for each guest, too',
    'guests',
    of({ a: constant }),
    [{ a: 'theirs' }, {}],
    [{ a: 'ours' }, { a: 'ours' }],
  ],
  ['what isn’t asked for isn’t told', 'guests', hidden, '1990-12-31', ''],
  ['the payment has its constants', 'payment', constant, 'theirs', 'ours'],
  ['also before its form is filled in', 'payment', constant, undefined, 'ours'],
  ['and what the app has put there', 'payment', hidden, 'visa', 'visa'],
  [
    'a day stays that day in UTC',
    'guests',
    { type: 'string', format: 'datetime' },
    new Date(2030, 5, 1),
    new Date('2030-06-01T00:00:00Z'),
  ],
  [
    'even of the payer',
    'payment',
    { type: 'string', format: 'datetime' },
    new Date(2030, 5, 1),
    new Date('2030-06-01T00:00:00Z'),
  ],
  ['a number is one', 'guests', { type: ['integer', 'null'] }, '07', 7],
  ['in the payment, too', 'payment', { type: 'integer' }, '07', 7],
  [
    'even in groups',
    'guests',
    { type: 'integer', 'x-display-options': { ui_mask: '999 999' } },
    '123 456',
    123456,
  ],
  ['unless it may be a text', 'guests', { type: ['integer', 'string'] }, '07', '07'],
  ['of a list, what was filled in', 'guests', { type: 'array', items: { type: 'integer' } }, ['7', ''], [7]],
  ['a dialling code alone is no phone number', 'guests', { type: 'string', format: 'telephone' }, '+44', ''],
  [
    'a guest’s own phone number is a text even once it was touched',
    'guests',
    of({ phone: { type: 'string', format: 'telephone' } }),
    [{ phone: { dialCode: '44', phoneNumber: '7700900123' } }, { phone: '+447700900124' }],
    [{ phone: '+447700900123' }, { phone: '+447700900124' }],
  ],
])('what a partner gets: %s', (_, id, field, saved, expected) => {
  const steps = [{ spec: { id, properties: { field } } }];
  // The saved value lies under the id of its step, and the answers come back under that id as
  // well, so the schema and the form must use the same one.
  const { getState } = createTestStore({
    checkoutData: { data: { steps } },
    form: { [id]: { field: saved } },
  });
  expect(answersFor(getState())).toEqual({ [id]: { field: expected } });
});

test('a card goes out as it was typed, even where the partner calls its code a number', () => {
  // Read as an integer, 012 would become 12 and lose a digit of the code. The token isn't in this
  // schema at all and still goes out, spaces included.
  const spec: StepSchema = { id: 'payment', properties: { cardCVV: { type: 'integer' } } };
  const payment = { cardToken: '4111 1111 1111 1111', cardCVV: '012' };
  const { getState } = createTestStore({ checkoutData: { data: { steps: [{ spec }] } }, form: { payment } });
  expect(answersFor(getState())).toEqual({ payment });
});

test('a stored card’s expiry goes out as the partner’s mask has it', () => {
  // The mask has four places for the year, so 09/44 is to go out as 09/2044, with the century
  // added.
  const cardExpiryDate: FieldSchema = { type: 'string', 'x-display-options': { ui_mask: '99/9999' } };
  const spec = { id: 'payment', properties: { cardExpiryDate } };
  const payment = { storedToken: 'card-1', cardExpiryDate: '09/44' };
  const { getState } = createTestStore({ checkoutData: { data: { steps: [{ spec }] } }, form: { payment } });
  expect(answersFor(getState())).toEqual({ payment: { ...payment, cardExpiryDate: '09/2044' } });
});

test('the booking learns which fields are hidden, and forgets those of the partner before', () => {
  const repeated = { 'x-display-options': { hidden: true, takeValueFrom: 'your_details.email' } };
  const { options } = build({
    email: { type: 'string', ...repeated },
    bill: { type: 'object', properties: { town: visible } },
    phone: {
      type: 'object',
      properties: { number: visible },
      'x-display-options': { hidden: true, takeValueFrom: 'your_details.phone' },
    },
  });
  // One saved entry belongs to the step that is replaced, the other to another step, which must be
  // left alone and so doesn't appear in the result.
  const saved = { 'payment.old': { hidden: true, takeValueFrom: 'x' }, 'your_details.a': { hidden: true } };
  // A strict comparison, because toEqual would take a key set to undefined for a missing one. Here
  // payment.old has to be present as undefined to overwrite the saved entry. The group bill has no
  // entry of its own, only its town, while phone has one because it is copied as a whole.
  expect(replaceOptions('payment', saved, transformOptions('payment', options))).toStrictEqual({
    'payment.old': undefined,
    'payment.email': { hidden: true, takeValueFrom: 'your_details.email' },
    'payment.bill.town': { hidden: undefined },
    'payment.phone': { hidden: true, takeValueFrom: 'your_details.phone' },
    'payment.phone.number': { hidden: undefined },
  });
});

test('what is stored of the fields leads to no view', () => {
  const { options } = build({ bill: { type: 'object', properties: { town: visible } } });
  const configsOf = (fields: typeof options) => [fields.fields?.bill, fields.fields?.bill?.fields?.town];
  // Makes sure that the service is there to begin with, in the group and in the field inside it;
  // otherwise its absence below would prove nothing.
  for (const field of configsOf(options)) expect(field?.config).toHaveProperty('focusService');
  for (const field of configsOf(withoutViews(options))) {
    // Only the service is taken out; the rest of the config has to survive at both depths.
    expect(field?.config).toHaveProperty('currentFieldPath');
    expect(field?.config).not.toHaveProperty('focusService');
  }
  // What a page does then knows the page, too.
  const { cardToken } = withoutViews(build({ cardToken: visible }).options).fields!;
  expect(cardToken).not.toHaveProperty('onBlur');
});

// Each row gives what is saved, the defaults, and what the form then holds. An empty text counts
// as an answer, so only missing keys are filled in. A single default item fills in the first guest
// and lends the others just its shape: Mr becomes an empty text and the list with gold an empty
// one. Where there is a default item for the second guest, that one is used.
test.each<[string, FormValue, FormValue, FormValue]>([
  ['what was typed stays', { a: 'Mary' }, { a: '' }, { a: 'Mary' }],
  ['also when it was emptied', { a: '' }, { a: 'x' }, { a: '' }],
  ['what is missing is filled in', { a: 'Mary' }, { b: '44' }, { a: 'Mary', b: '44' }],
  ['in groups, too', { g: { a: 1 } }, { g: { a: 2, b: 3 } }, { g: { a: 1, b: 3 } }],
  [
    'and in every item of a list, but what the partner knows is true of the first guest alone',
    { l: [{ a: 1 }, { a: 2 }] },
    { l: [{ a: '', b: 'Mr', c: ['gold'] }] },
    {
      l: [
        { a: 1, b: 'Mr', c: ['gold'] },
        { a: 2, b: '', c: [] },
      ],
    },
  ],
  [
    'a list has as many items as this partner wants',
    { l: [{ a: 1 }] },
    { l: [{ a: '' }, { a: '' }] },
    { l: [{ a: 1 }, { a: '' }] },
  ],
  [
    'where the partner knows the first guest’s name, the second one keeps theirs to fill in',
    { l: [{ a: 1 }, { a: 2 }] },
    { l: [{ b: 'João' }, { b: '' }] },
    {
      l: [
        { a: 1, b: 'João' },
        { a: 2, b: '' },
      ],
    },
  ],
  ['a text is no group', { g: '7' }, { g: { a: '' } }, { g: { a: '' } }],
  ['and no list', { l: '7' }, { l: [{ a: '' }] }, { l: [{ a: '' }] }],
  [
    'a phone record isn’t a text with gaps',
    { p: { phoneNumber: '7' } },
    { p: '+44' },
    { p: { phoneNumber: '7' } },
  ],
])('%s', (_, saved, defaults, expected) => {
  const filled = withDefaults(saved, defaults);
  expect(filled).toEqual(expected);
  // The same object, or the form would be saved and drawn without end.
  expect(withDefaults(filled, defaults)).toBe(filled);
});
