/*
 * Draws the kit's fields and checks them as a user, a screen reader or the system's autofill meets
 * them: by label, role, hint and native props. Text field, phone number, select and stepper are
 * each drawn alone, and mocks stand in for the caller. Where a test needs the native input, it
 * gets hold of it through `inputRef` and puts a mock in place of one of its methods.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Image, Keyboard, Platform } from 'react-native';
import { LmrNumberStepper } from './LmrNumberStepper';
import { LmrPhoneNumberInput } from './LmrPhoneNumberInput';
import { LmrTextInput } from './LmrTextInput';
import { OptionSelect } from './OptionSelect';
import { PageInFront } from './pageInFront';
import { SelectButton } from './SelectButton';

// Null means no verdict yet, which must not look like a failure: the message waits for false.
test.each([
  [null, false],
  [true, false],
  [false, true],
])('with the verdict %s the message is shown: %s', (valid, isShown) => {
  render(<LmrTextInput label="E-mail" valid={valid} validationMessage="Not complete yet" />);
  expect(screen.queryByText('Not complete yet') !== null).toBe(isShown);
});

// React calls a ref function again whenever it is a different one, first with null and then with
// the view. Both draws here pass a new arrow function, so handing it straight on would count more
// than one call.
test('the caller gets the native input once, also when it hands in a new function at each draw', () => {
  const inputRef = jest.fn();
  render(<LmrTextInput inputRef={input => inputRef(input)} />);
  screen.rerender(<LmrTextInput inputRef={input => inputRef(input)} />);
  expect(inputRef).toHaveBeenCalledTimes(1);
  expect(inputRef).toHaveBeenCalledWith(expect.objectContaining({ focus: expect.any(Function) }));
});

test('a field that is taken away first lets go of the keyboard', () => {
  const blur = jest.fn();
  render(<LmrTextInput inputRef={input => Object.assign(input, { blur })} />);
  expect(blur).not.toHaveBeenCalled();
  screen.unmount();
  expect(blur).toHaveBeenCalledTimes(1);
});

// `answer` is shared by all three fields and its count runs on: the text field makes it 1, the
// read-only one leaves it at 1, and the list makes it 2.
test('a press on its tick leads into a field, unless that is only to be read, or opens its list', async () => {
  const answer = jest.fn();
  const inputRef = (input: object) => Object.assign(input, { focus: answer });
  for (const [field, answers] of [
    [<LmrTextInput inputRef={inputRef} key="text" valid />, 1],
    [<LmrTextInput editable={false} inputRef={inputRef} key="read only" valid />, 1],
    [<SelectButton key="list" label="Mrs" onPress={answer} valid />, 2],
  ] as const) {
    render(field);
    // Icons are characters of a font in Unicode's private use area. They are hidden from screen
    // readers, so the query has to ask for hidden elements as well.
    const icons = screen.getAllByText(/[\ue000-\uf8ff]/, { includeHiddenElements: true });
    await userEvent.press(icons.at(-1)!);
    expect(answer).toHaveBeenCalledTimes(answers);
  }
});

// The second name has 23 characters, more than the limit of 20. The limit gives way to the value
// already there, which would otherwise not fit its own field.
test.each([
  ['Ana', 20],
  ['Maximiliana Konstantina', 23],
])('"%s" fits into a field for 20 characters, which takes %d', (value, maxLength) => {
  render(<LmrTextInput label="First name" maxLength={20} value={value} />);
  expect(screen.getByLabelText('First name')).toHaveProp('maxLength', maxLength);
});

// On Android the label joins the hint once the field shows something else: a value, or an example
// that differs from the label. An empty field, or one whose example is the label itself, goes
// without, or the name would be heard twice. On iOS the hint is the description alone.
test.each([
  ['ios', 'Smith', 'Jones', 'As in your passport', 'As in your passport'],
  ['android', '', undefined, 'As in your passport', 'As in your passport'],
  ['android', '', 'Last name', 'As in your passport', 'As in your passport'],
  ['android', '', 'Jones', 'As in your passport', 'Last name. As in your passport'],
  ['android', 'Smith', undefined, 'As in your passport', 'Last name. As in your passport'],
  ['android', 'Smith', undefined, undefined, 'Last name.'],
] as const)(
  'on %s, a field with "%s" and the example "%s" is named once: hint %s → %s',
  (os, value, placeholder, description, hint) => {
    jest.replaceProperty(Platform, 'OS', os);
    render(
      <LmrTextInput description={description} label="Last name" placeholder={placeholder} value={value} />,
    );
    expect(screen.getByLabelText('Last name')).toHaveProp('accessibilityHint', hint);
  },
);

// Autofill is left on "auto" when two things hold: the page is in front and the field doesn't
// refuse it with "off". Either one missing gives "no".
test.each([
  ['the page in front', 'auto', true, 'name-given'],
  ['a covered page', 'no', false, 'name-given'],
  ['the page in front, for a security code', 'no', true, 'off'],
] as const)('Android fills in a field of %s: %s', (_, importance, isInFront, autoComplete) => {
  render(
    <PageInFront value={isInFront}>
      <LmrTextInput autoComplete={autoComplete} label="First name" />
    </PageInFront>,
  );
  expect(screen.getByLabelText('First name')).toHaveProp('importantForAutofill', importance);
});

test('a phone number is typed on the phone keyboard, with the country code in front', () => {
  const onDialingCodePress = jest.fn();
  const input = {
    dialingCode: { id: 'PT', dialingCode: '+351', name: 'Portugal' },
    label: 'Mobile number',
    onDialingCodePress,
    // The flag sets no `resizeMode` of its own: the "contain" expected below is added by the
    // input.
    renderFlag: () => <Image source={{ uri: 'pt.png' }} testID="flag" />,
  };
  render(<LmrPhoneNumberInput {...input} />);
  expect(screen.getByLabelText('Mobile number')).toHaveProp('keyboardType', 'phone-pad');
  expect(screen.getByTestId('flag')).toHaveProp('resizeMode', 'contain');
  fireEvent.press(screen.getByRole('button', { name: '+351 Portugal' }));
  expect(onDialingCodePress).toHaveBeenCalledTimes(1);

  // A field that is only to be read locks its country code too, and a keyboard named by the caller
  // wins over the phone keyboard.
  screen.rerender(<LmrPhoneNumberInput {...input} editable={false} keyboardType="number-pad" />);
  expect(screen.getByRole('button', { name: '+351 Portugal' })).toBeDisabled();
  expect(screen.getByLabelText('Mobile number')).toHaveProp('keyboardType', 'number-pad');
});

test('a select reports the option chosen from its list, also when values are records', () => {
  const onChange = jest.fn();
  const dismissKeyboard = jest.spyOn(Keyboard, 'dismiss');
  // Value and label are the same in both options, so neither could tell which one was pressed.
  // Only `pickerLabel` differs, and the last expectation rests on it.
  const options = [
    { value: { dialCode: '44' }, label: '+44', pickerLabel: 'Guernsey +44' },
    { value: { dialCode: '44' }, label: '+44', pickerLabel: 'United Kingdom +44' },
  ];
  render(<OptionSelect defaultLabel="Country code" onChange={onChange} options={options} />);
  fireEvent.press(screen.getByRole('button', { name: 'Country code' }));
  // Opening the list puts the keyboard away, before any option is chosen.
  expect(dismissKeyboard).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'United Kingdom +44' }));
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(onChange).toHaveBeenCalledWith(options[1]);
});

/**
 * Holds the number as a page would: the stepper shows the `value` it is given, so without this
 * state a press would change nothing on screen.
 */
const Adults = () => {
  const [adults, setAdults] = useState(2);
  return (
    <LmrNumberStepper
      decreaseButtonLabel="-"
      increaseButtonLabel="+"
      max={3}
      min={1}
      onChange={setAdults}
      value={adults}
    />
  );
};

// From 2, the first "+" reaches the limit of 3 and the second leaves it there. Three presses on
// "-" then give 2, 1 and again 1.
test('a stepper stays within its limits', () => {
  render(<Adults />);
  for (const [button, expected] of [
    ['+', '3'],
    ['+', '3'],
    ['-', '2'],
    ['-', '1'],
    ['-', '1'],
  ] as const) {
    fireEvent.press(screen.getByRole('button', { name: button }));
    expect(screen.getByText(expected)).toBeOnTheScreen();
  }
});
