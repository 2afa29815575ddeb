/*
 * Whole forms are opened from a schema and a starting value, then typed into, pressed and left as
 * a user would do it. The tests compare three things: the value the form holds, the "path:
 * message" texts that check returns, and what stands on the screen. These are asserted apart
 * because they may differ on purpose, for instance while a field still has the focus. Later tests
 * pass templates of their own to openForm, to count drawings or to reach a list's add and remove.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Modal, TextInput } from 'react-native';
import { setBookingError } from '@/store/actions/booking';
import { setCheckoutData } from '@/store/actions/checkout';
import type { FieldSchema } from '@/store/model/checkout';
import { UnconfirmedValue } from '../schema/confirmation';
import { leave, openForm, text, type } from '../testing';
import { ComponentAdapter, type FieldProperties, type ListProperties } from './fieldProperties';
import { PaymentMethodField, type PaymentMethodOption } from './PaymentMethodField';

const wrong = 'Please check this field';
/**
 * A validation rule that accepts one text only. The text goes into the pattern unescaped, so it
 * must hold no characters with a meaning in regular expressions.
 */
const exactly = (expected: string) => ({
  rule: 'pattern',
  data: { pattern: `^${expected}$` },
  message: wrong,
});

// Each row ends with the message expected for its value, undefined meaning none. A comma counts as
// the decimal sign, so "1,5" just meets a minimum of 1.5, while "1" fails a minimum of 1 that is
// exclusive. The masked "123.456.789-09" is 14 characters long and still passes a maxLength of 11,
// because only its eleven digits count.
test.each<[string, FieldSchema, unknown, string | undefined]>([
  ['an optional e-mail may stay empty', text('', { format: 'email' }), '', undefined],
  ['but not be wrong', text('', { format: 'email' }), 'maria@post', wrong],
  ['a number is typed as a text', { type: 'number', minimum: 1.5 }, '1,5', undefined],
  ['and has its bounds', { type: 'number', minimum: 1, exclusiveMinimum: true }, '1', wrong],
  ['a whole one has no decimals', { type: 'integer' }, '1.5', wrong],
  ['a number may be missing', { type: ['integer', 'null'] }, '2', undefined],
  ['and has its bounds all the same', { type: ['integer', 'null'], maximum: 1 }, '2', wrong],
  [
    'a mask ends a text whose digits alone were counted',
    text('', { maxLength: 11, 'x-display-options': { ui_mask: '999.999.999-99' } }),
    '123.456.789-09',
    undefined,
  ],
  ['letters are no number', { type: 'integer' }, 'x', wrong],
  [
    'a mask lays a number out in groups',
    { type: 'integer', 'x-display-options': { ui_mask: '999.999.999-99' } },
    '123.456.789-09',
    undefined,
  ],
  [
    'or in decimals',
    { type: 'number', maximum: 2.5, 'x-display-options': { ui_mask: '9,99' } },
    '1,85',
    undefined,
  ],
  ['a list may stay empty', { type: 'array', items: { type: 'integer' } }, [''], undefined],
  ['a pattern with flags holds at every check', text('', { pattern: '/^a$/gi' }), 'A', undefined],
  [
    'a rule without a text has the field’s own',
    {
      ...text(''),
      validationErrorMessage: 'Oh',
      'x-display-options': { validation: [{ rule: 'cvv', message: '' }] },
    },
    'x',
    'Oh',
  ],
  [
    'nobody can mend a hidden field',
    text('', { format: 'email', 'x-display-options': { hidden: true } }),
    'x',
    undefined,
  ],
])('%s', (_, schema, value, message) => {
  const { check } = openForm({ field: schema }, { value: { field: value } });
  const expected = message === undefined ? [] : [`field: ${message}`];
  // Two checks in a row, because a regular expression with the g flag remembers where its last
  // match ended. If one object were reused, "/^a$/gi" would accept "A" the first time and refuse
  // it the second.
  expect([check(), check()]).toEqual([expected, expected]);
});

test.each([
  [text('Field'), { dialCode: '44' }],
  [text('Field', { format: 'date' }), new Date(2030, 5, 1)],
  [text('Field', { format: 'dateOfBirth' }), 'in spring'],
  [text('Field', { format: 'datetime' }), '1 June'],
  [text('Field', { format: 'nationality' }), 'French'],
  [text('Field', { enum: ['a'] }), 'b'],
  [text('Field', { 'x-display-options': { ui_mask: '(999) 999-9999' } }), '+351 912 345 678'],
])('%o takes what another partner’s field of its name was filled with as empty', (schema, value) => {
  // Being required is what makes the emptiness visible: an unusable value counts as missing, so
  // the check fails, yet nothing is red on opening. The last row's number has twelve digits for a
  // mask with ten places.
  const { check } = openForm({ field: schema }, { value: { field: value }, required: ['field'] });
  expect(screen.queryByText(wrong)).toBeNull();
  expect(check()).toEqual([`field: ${wrong}`]);
});

test.each([
  ['typed without blanks', { ui_mask: '999 999' }, '123456', '123 456'],
  ['still to be typed once more', {}, `123456${UnconfirmedValue}`, '123456'],
])('a text that another partner’s form left %s fits this one', (_, display, value, expected) => {
  // The pattern accepts the adapted text alone, so an empty result from check shows that the rules
  // see "123 456" and not the stored "123456".
  const field = text('Field', { 'x-display-options': { ...display, validation: [exactly(expected)] } });
  const form = openForm({ field }, { value: { field: value } });
  expect(form.check()).toEqual([]);
  expect(form.value).toEqual({ field: expected });
});

test('a card’s expiry is checked even where the partner asks for any text', () => {
  // The schema names no format, so the field's name alone has to bring the expiry rule.
  const { check } = openForm({ cardExpiryDate: text('Expires') }, { value: { cardExpiryDate: '13' } });
  expect(check()).toEqual([`cardExpiryDate: ${wrong}`]);
  type('Expires', '0944');
  expect(check()).toEqual([]);
});

test('a required field isn’t red before its time, and then says what is missing', () => {
  const required = text('Town', { requiredErrorMessage: 'Which town?' });
  const { check } = openForm({ town: required }, { required: ['town'] });
  expect(screen.queryByText('Which town?')).toBeNull();
  // The check reports the general text, while the field itself shows its requiredErrorMessage.
  expect(check()).toEqual([`town: ${wrong}`]);
  expect(screen.getByText('Which town?')).toBeOnTheScreen();

  fireEvent(screen.getByLabelText('Town'), 'focus');
  type('Town', ' Lisbon ');
  expect(screen.queryByText('Which town?')).toBeNull();
  // Leaving the field trims the blanks around the text.
  leave('Town', ' Lisbon ');
  expect(screen.getByLabelText('Town')).toHaveProp('value', 'Lisbon');
  expect(check()).toEqual([]);
});

// Names are split at capitals, digits and underscores. A run of capitals such as CVV stays as it
// is, while other words after the first become lower case.
test.each([
  ['firstName', 'First name'],
  ['billAddressLine2', 'Bill address line 2'],
  ['tax_number', 'Tax number'],
  ['cardCVV', 'Card CVV'],
])('without a label, %s is called "%s"', (name, label) => {
  openForm({ [name]: { type: 'string' } });
  expect(screen.getByLabelText(label)).toBeOnTheScreen();
});

test('a field that was only looked at reports nothing', () => {
  const { reports } = openForm({ town: text('Town') }, { value: { town: 'Lisbon' } });
  // The field is left with the text it already had. The form's report compares values by identity,
  // so an unchanged text must not end in a fresh copy of the whole value.
  leave('Town', 'Lisbon');
  expect(reports).toEqual([]);
});

test('a value to be confirmed is unconfirmed until both entries agree', () => {
  const display = { confirmable: true, confirmableLabel: 'Once more', ui_mask: '999 999' };
  const form = openForm({ number: text('Number', { 'x-display-options': display }) });
  type('Number', '1234');
  // The marker is appended to the masked text, so the form holds "123 4" and the marker until the
  // second entry agrees.
  expect(form.value).toEqual({ number: `123 4${UnconfirmedValue}` });
  expect(form.check()).toEqual(['number: Both entries must match']);
  // The message belongs to the second entry alone; the first one must not be blamed for it.
  expect(within(screen.getByTestId('number')).queryByText('Both entries must match')).toBeNull();
  expect(
    within(screen.getByTestId('number.secondary')).getByText('Both entries must match'),
  ).toBeOnTheScreen();

  type('Once more', '1234');
  expect(form.value).toEqual({ number: '123 4' });
  expect(form.check()).toEqual([]);
});

test('a half-confirmed value comes back without its marker', () => {
  const display = { confirmable: true, confirmableLabel: 'Once more' };
  // A stored marker means that the second entry never agreed. It therefore starts empty, and the
  // first shows the text alone.
  openForm(
    { name: text('Name', { 'x-display-options': display }) },
    { value: { name: `Maria${UnconfirmedValue}` } },
  );
  expect(screen.getByLabelText('Name')).toHaveProp('value', 'Maria');
  expect(screen.getByLabelText('Once more')).toHaveProp('value', '');
});

test.each([
  ['card_number', undefined, ' 3782 8224 6310 005', '3782 822463 10005'],
  ['card_number', undefined, '٤١١١١١١١١١١١١١١١', '4111 1111 1111 1111'],
  ['cardExpiryDate', '99/99', '12/2029', '12/29'],
  ['cardExpiryDate', '99/99', '1/29', '01/29'],
  ['cvv', undefined, '١٢٣', '123'],
  [undefined, undefined, ' Zoë-Marie ', 'Zoë-Marie'],
])('%s %s: what autofill or somebody’s notes hold as "%s" is "%s"', (format, mask, filledIn, expected) => {
  // Blanks and foreign digits are normalised before the text is laid out: fifteen digits beginning
  // with 37 are grouped 4-6-5, sixteen beginning with 4 in fours. An expiry date loses its
  // century, or gains a leading zero, to fit "99/99".
  const form = openForm({ field: text('Field', { format, 'x-display-options': { ui_mask: mask } }) });
  type('Field', filledIn);
  expect(form.value).toEqual({ field: expected });
  expect(screen.getByLabelText('Field')).toHaveProp('value', expected);
  // Nothing of what replaces it may be cut off before it is laid out.
  expect(screen.getByLabelText('Field').props.maxLength).toBeUndefined();
});

test.each([
  ['+55 (99) 99999-9999', '51991234567', '+55 (51) 99123-4567'],
  ['+55 (99) 99999-9999', '+5551991234567', '+55 (51) 99123-4567'],
  ['+52 99 9999 9999', '5512345678', '+52 55 1234 5678'],
  ['+44 9999 999999', '447700900123', '+44 7700 900123'],
  ['(999) 999-9999', '+14155550132', '(415) 555-0132'],
  ['9999 999999', '+447700900123', '7700 900123'],
])('into "%s", the keys %s type %s', (ui_mask, keys, expected) => {
  const form = openForm({ phone: text('Phone', { 'x-display-options': { ui_mask } }) });
  const entry = screen.getByLabelText('Phone');
  fireEvent(entry, 'focus');
  // The entry's value is read afresh for each key, so every key meets the text that the mask made
  // of the former ones. A country code is neither doubled where the mask has it nor kept where the
  // mask lacks it: "+14155550132" ends as "(415) 555-0132".
  for (const key of keys) type('Phone', entry.props.value + key);
  expect(form.value).toEqual({ phone: expected });
});

test('a number that the mask of another choice can’t take is back with the former choice', () => {
  const form = openForm({ country: text('Country'), phone: text('Phone') });
  const { phone, ...others } = form.options.fields!;
  // Plays a form whose options depend on another answer: the phone's mask is replaced, or taken
  // away, before the country is typed. The other fields keep their own option objects.
  const choose = (country: string, mask?: string) => {
    form.options = { fields: { ...others, phone: { ...phone, config: { ...phone!.config, mask } } } };
    type('Country', country);
  };
  type('Phone', '+351 912 345 678');
  // Twelve digits don't fit ten places, so the field looks empty. The text must still be
  // remembered, since the next choice, without a mask, brings it back.
  choose('Canada', '(999) 999-9999');
  expect(screen.getByLabelText('Phone')).toHaveProp('value', '');
  choose('Portugal');
  expect(screen.getByLabelText('Phone')).toHaveProp('value', '+351 912 345 678');
  expect(form.value).toMatchObject({ phone: '+351 912 345 678' });
});

test('a card’s first digits can be mended, whatever brand it seems to be meanwhile', () => {
  openForm({ card: text('Card', { format: 'card_number' }) }, { value: { card: '3782 822463 10005' } });
  const entry = screen.getByLabelText('Card');
  fireEvent(entry, 'focus');
  // Laid out anew, it would take the caret away from the gap.
  type('Card', '382 822463 10005');
  expect(entry).toHaveProp('value', '382 822463 10005');
  // A number beginning with 34 is grouped 4-6-5 like one beginning with 37, so the layout on
  // leaving changes nothing.
  leave('Card', '3482 822463 10005');
  expect(entry).toHaveProp('value', '3482 822463 10005');
});

test('a word that a Japanese keyboard still converts stays as it is, and the form has plain digits', () => {
  const form = openForm({ town: text('Town') });
  fireEvent(screen.getByLabelText('Town'), 'focus');
  type('Town', 'ぎんざ４');
  expect(screen.getByLabelText('Town')).toHaveProp('value', 'ぎんざ４');
  expect(form.value).toEqual({ town: 'ぎんざ4' });
  // With the focus gone the conversion is over, so now the field's own text gets the plain digit
  // too.
  leave('Town', '銀座４');
  expect(screen.getByLabelText('Town')).toHaveProp('value', '銀座4');
});

test('a failed payment is explained at its field, also in a group', () => {
  const properties = { bill: { type: 'object', properties: { code: text('Code'), town: text('Town') } } };
  const { store } = openForm(properties, { value: { bill: { code: '123', town: '' } } });
  // The reason's field begins with "payment", the form's path does not: "payment.bill.code" has to
  // find the field "bill.code". The booking error below picks this reason by its key, CVV.
  const reason = { key: 'The code is wrong', display_option: 'INLINE', field: 'payment.bill.code' };
  act(() => {
    store.dispatch(setCheckoutData({ steps: [], paymentErrorReasons: { CVV: reason } }));
    store.dispatch(setBookingError({ error: 'PAYMENT_FAILURE', errorReason: 'CVV' }));
  });
  fireEvent(screen.getByLabelText('Code'), 'focus');
  expect(within(screen.getByTestId('bill.code')).getByText('The code is wrong')).toBeOnTheScreen();
  // The reason stands at one field only; the town in the same group is spared.
  expect(screen.getAllByText('The code is wrong')).toHaveLength(1);
});

test('two fields that report in the same moment both keep their values', () => {
  const form = openForm({ one: text('One'), other: text('Other') });
  // Both handlers run before anything is drawn anew. If the second report started from the last
  // drawn value, it would overwrite the "1" of the first.
  act(() => {
    screen.getByLabelText('One').props.onChangeText('1');
    screen.getByLabelText('Other').props.onChangeText('2');
  });
  expect(form.value).toEqual({ one: '1', other: '2' });
});

test('typing draws one field anew', () => {
  // A bare template in place of the real text box, so that its calls tell which fields were drawn.
  const textbox = jest.fn(({ label, onChange }: FieldProperties) => (
    <TextInput accessibilityLabel={label} onChangeText={onChange} />
  ));
  const properties = { a: text('A'), group: { type: 'object', properties: { b: text('B'), c: text('C') } } };
  openForm(properties, { templates: { textbox } });
  // Forgets the first drawing of all three fields. After that, A and B are spared although the
  // group around B is drawn again, because their own properties stay equal.
  textbox.mockClear();
  type('C', 'x');
  expect(new Set(textbox.mock.calls.map(([{ label }]) => label))).toEqual(new Set(['C']));
});

test('removing the second of three guests leaves the third as it was', () => {
  const list = jest.fn(({ items }: ListProperties) => items.map(({ input }) => input));
  // Read anew before each use: add and remove belong to one drawing, and remove holds the index
  // its item had then.
  const drawnList = () => list.mock.lastCall![0];
  const guests = { type: 'array', items: { type: 'object', properties: { name: text('Name') } } };
  const form = openForm({ guests }, { templates: { list } });
  act(() => drawnList().add());
  act(() => drawnList().add());
  const entries = () => screen.getAllByLabelText('Name');
  for (const [index, name] of ['Ana', 'Bia', 'Caetano'].entries())
    fireEvent.changeText(entries()[index]!, name);
  const third = entries()[2]!;
  act(() => drawnList().items[1]!.remove());

  expect(form.value).toEqual({ guests: [{ name: 'Ana' }, { name: 'Caetano' }] });
  expect(entries().map(entry => entry.props.value)).toEqual(['Ana', 'Caetano']);
  // The very same mounted input, not just an equal text. Of the item keys 0, 1 and 2 the middle
  // one goes, so Caetano keeps key 2 while his path moves from guests.2.name to guests.1.name.
  expect(entries()[1]).toBe(third);
  // The refs have to follow the new paths, with nothing left behind under guests.2.name.
  expect(Object.keys(form.focusService.refs).sort()).toEqual(['guests.0.name', 'guests.1.name']);
});

test('a guest needs a name even in a list that asks for no least number of them', () => {
  const guest: FieldSchema = { type: 'object', properties: { name: text('Name') }, required: ['name'] };
  // A null item counts as a guest with nothing filled in, so the missing name is reported below
  // it.
  const { check } = openForm({ guests: { type: 'array', items: guest } }, { value: { guests: [null] } });
  expect(check()).toEqual([`guests.0.name: ${wrong}`]);
});

test('a list of single values says what is wrong with one', () => {
  const ages = { type: 'array', label: 'Ages of children', items: { type: 'integer' } };
  const { check } = openForm({ ages });
  // The single item is called 0, which is no name for a reader, so it is found by the label of its
  // list. The check still reports its full path, ages.0.
  type('Ages of children', 'seven');
  expect(screen.getByText(wrong)).toBeOnTheScreen();
  expect(check()).toEqual([`ages.0: ${wrong}`]);
});

test('an option is chosen from a list that opens over the form', async () => {
  const form = openForm(
    { country: text('Country', { format: 'countrySelector', requiredErrorMessage: 'Where from?' }) },
    { required: ['country'] },
  );
  // Called for its effect: after a check even an untouched field shows its message.
  form.check();
  expect(screen.getByText('Where from?')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Country' }));
  fireEvent.press(screen.getByText('Portugal'));
  expect(screen.getByRole('button', { name: 'Country, Portugal' })).toBeOnTheScreen();
  expect(screen.queryByText('Where from?')).toBeNull();
  // One report in all: opening the list tells the form nothing, only the choice does.
  expect(form.reports).toEqual(['country']);
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(Modal).length).toBe(0));
});

test('a day chosen from the calendar begins at midnight where the traveller is', () => {
  const arrival = text('Arrival', { format: 'datetime' });
  // Months count from 0, so 5 is June. Both the starting day and the expected one are local
  // midnights.
  const form = openForm({ arrival }, { value: { arrival: new Date(2030, 5, 12) } });
  fireEvent.press(screen.getByRole('button', { name: 'Arrival, 12 June 2030' }));
  fireEvent.press(screen.getByRole('button', { name: 'Friday, 14 June 2030' }));
  // In America, midnight in UTC would be the day before.
  expect(form.value).toEqual({ arrival: new Date(2030, 5, 14) });
});

test('each way to pay says what it adds to the price', () => {
  const ways: PaymentMethodOption[] = [
    { value: 'card', data: { name: 'Card', percentage_surcharge: 2 } },
    { value: 'transfer', data: { name: 'Bank transfer' } },
  ];
  // The adapter supplies what the schema can't: the ways to pay and the total price. Two per cent
  // of 250 makes the £5.00 below, and a way without a surcharge shows £0.00 with no plus sign.
  const PaymentMethod = ComponentAdapter((field: FieldProperties) => (
    <PaymentMethodField {...field} options={ways} totalPrice={250} />
  ));
  const form = openForm(
    { way: text('How to pay', { format: 'payment_methods' }) },
    { templates: { kinds: { PaymentMethod } } },
  );
  fireEvent.press(screen.getByRole('button', { name: 'How to pay' }));
  expect(screen.getByText('Bank transfer £0.00')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Card +£5.00'));
  expect(screen.getByRole('button', { name: 'How to pay, Card, +£5.00' })).toBeOnTheScreen();
  // The form gets the option's value, not the name or the price on the button.
  expect(form.value).toEqual({ way: 'card' });
});
