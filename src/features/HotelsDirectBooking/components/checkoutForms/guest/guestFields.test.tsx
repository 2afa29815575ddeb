/*
 * Checkout forms are opened from small schemas and driven the way a phone drives them: focus,
 * typing, leaving, pressing, autofill. What comes of it is read in three places: `form.value` for
 * what the fields report, `form.check()` for the messages that stop the form, and the screen for
 * what the traveller sees. Where mail addresses are checked, a fake `checkoutEmail` decides what
 * is answered and when, and `checkoutData` in the store holds the state of the check. The kinds of
 * fields are registered once, before the first form opens.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { registerCheckoutKinds } from '../fields/checkoutKinds';
import { leave, openForm, text, type } from '../testing';

registerCheckoutKinds();

test('an address that mail doesn’t reach is refused until another one has been checked', async () => {
  // Each address with "nowhere" in it is refused, any other accepted, so the address alone decides
  // the outcome of a check.
  const checkoutEmail = jest.fn(async ({ recipientEmail }: { recipientEmail: string }) => ({
    data: { isEmailVaild: !recipientEmail.includes('nowhere') },
  }));
  const form = openForm(
    { email: text('E-mail', { format: 'email', validationErrorMessage: 'No mail arrives there' }) },
    { hotelsClient: { checkoutEmail } as never },
  );
  const leaveWith = async (address: string) => {
    fireEvent(screen.getByLabelText('E-mail'), 'focus');
    type('E-mail', address);
    leave('E-mail', address);
    // The flag may never have been set, as no request goes out for an incomplete address.
    // `not.toBe(true)` accepts that as well as a check that has ended.
    await waitFor(() => expect(form.store.getState().checkoutData.isShowEmailLoading).not.toBe(true));
  };

  await leaveWith('maria@post');
  // An address without a full domain is sorted out before the server is asked.
  expect(checkoutEmail).not.toHaveBeenCalled();

  // Copied, with a mark that nobody sees.
  await leaveWith(' \u200Emaria@nowhere.pt ');
  // The spaces on both sides and the U+200E mark are gone from the request, and the next line
  // finds them gone from the form's value, too.
  expect(checkoutEmail).toHaveBeenCalledWith(
    expect.objectContaining({ recipientEmail: 'maria@nowhere.pt', locale: 'en', market: 'uk' }),
  );
  expect(form.value).toEqual({ email: 'maria@nowhere.pt' });
  expect(screen.getByText('No mail arrives there')).toBeOnTheScreen();

  fireEvent(screen.getByLabelText('E-mail'), 'focus');
  type('E-mail', 'maria@post.pt');
  // The verdict on the address before stays in the store while a new one is typed. Only leaving
  // the entry has the new one checked, and then the message goes.
  expect(form.store.getState().checkoutData.isEmailValid).toBe(false);
  await leaveWith('maria@post.pt');
  expect(screen.queryByText('No mail arrives there')).toBeNull();

  await leaveWith('maria@nowhere.pt');
  await leaveWith('');
  // The address refused last is no longer in the entry, and an empty entry is fine because the
  // field isn't required. A refusal that outlived its address would block the form here.
  expect(form.check()).toEqual([]);

  // Autofill writes into it without entering it.
  type('E-mail', 'maria@nowhere.pt ');
  // There is neither focus nor leaving here, so the change of text alone has to clean the value
  // and start the check.
  expect(form.value).toEqual({ email: 'maria@nowhere.pt' });
  expect(await screen.findByText('No mail arrives there')).toBeOnTheScreen();
});

test('each address has a verdict of its own, whichever reply comes first', async () => {
  // Keeps the way to answer the latest request for each address. A second request for the same
  // address takes the place of the first, and answering an address that nobody asked about throws.
  const replies: Record<string, (isEmailVaild: boolean) => void> = {};
  const checkoutEmail = ({ recipientEmail }: { recipientEmail: string }) =>
    new Promise(resolve => {
      replies[recipientEmail] = isEmailVaild => resolve({ data: { isEmailVaild } });
    });
  const email = { format: 'email', validationErrorMessage: 'No mail arrives there' };
  const form = openForm(
    { email: text('E-mail', email), invoice: text('For the invoice', email) },
    { hotelsClient: { checkoutEmail } as never },
  );
  const answer = async (address: string, isEmailVaild: boolean) => {
    await act(async () => replies[address]!(isEmailVaild));
    return screen.queryAllByText('No mail arrives there').length;
  };

  // Both at once, as phones fill them in.
  type('E-mail', 'ana@nowhere.pt');
  type('For the invoice', 'office@post.pt');
  await answer('office@post.pt', true);
  // One of two checks has been answered. If any reply switched the flag off, it would be false
  // here while the other address is still being checked.
  expect(form.store.getState().checkoutData.isShowEmailLoading).toBe(true);
  expect(await answer('ana@nowhere.pt', false)).toBe(1);
  expect(form.check()).toEqual(['email: No mail arrives there']);

  type('For the invoice', 'ana@nowhere.pt');
  // The refused address now stands in both fields, and the message appears under each of them.
  expect(await answer('ana@nowhere.pt', false)).toBe(2);
  // Mail arrives there again.
  leave('E-mail', 'ana@nowhere.pt');
  // A promise settles only once, and the earlier ones for this address were settled with false. So
  // the count can fall to 0 only if leaving the entry has sent a new request. Its verdict clears
  // the invoice field as well, though only the first entry was left.
  expect(await answer('ana@nowhere.pt', true)).toBe(0);
  expect(form.check()).toEqual([]);
});

test('a check ends although its form has been left', async () => {
  // Does nothing until a request is made, which puts the resolver of its promise here.
  let answer = (_: object) => {};
  const checkoutEmail = () => new Promise<object>(resolve => (answer = resolve));
  const form = openForm(
    { email: text('E-mail', { format: 'email' }) },
    { hotelsClient: { checkoutEmail } as never },
  );
  const isChecking = () => form.store.getState().checkoutData.isShowEmailLoading;
  type('E-mail', 'maria@post.pt');
  screen.unmount();
  // The store outlives the form. If only a mounted field could end the check, this flag would stay
  // true after the reply.
  expect(isChecking()).toBe(true);
  answer({ data: { isEmailVaild: true } });
  await waitFor(() => expect(isChecking()).toBe(false));
});

test('a birth date is reported once it is whole and past, and taken back when it no longer is', () => {
  const form = openForm(
    { birth: text('Born', { format: 'dateOfBirth' }) },
    { value: { birth: '1990-12-31' } },
  );
  // The value is an ISO day throughout. At rest the entry shows it with the month's name, and with
  // focus as digits that can be edited.
  expect(screen.getByLabelText('Born')).toHaveProp('value', '31 Dec 1990');
  fireEvent(screen.getByLabelText('Born'), 'focus');
  expect(screen.getByLabelText('Born')).toHaveProp('value', '31/12/1990');

  // The order matters: the unfinished year, 31 February and the year 2999 each follow a valid
  // date, so an empty report shows that the earlier date was taken back. `1/2/1991` is read with
  // the day first and becomes 1 February.
  for (const [typed, reported] of [
    ['31/12/199', ''],
    ['31/12/1991', '1991-12-31'],
    ['31/02/1991', ''],
    ['1/2/1991', '1991-02-01'],
    ['01/01/2999', ''],
    ['', ''],
  ] as const) {
    type('Born', typed);
    // The typed text stands on both sides only so that a failure names its row.
    expect([typed, form.value.birth]).toEqual([typed, reported]);
  }
  type('Born', '31/02/1991');
  leave('Born', '31/02/1991');
  expect(screen.getByText('Please check this field')).toBeOnTheScreen();
  // The wrong entry stays as it was typed, to be corrected, and isn't turned into another date.
  expect(screen.getByLabelText('Born')).toHaveProp('value', '31/02/1991');
});

test('a number with its dialling code changes the code; another can be chosen from the list', () => {
  const form = openForm({ phone: text('Mobile', { format: 'phoneNumber' }) }, { value: { phone: '+44' } });
  // Shortens the reported record to code, number and country, so that one comparison covers all
  // three.
  const phone = () => {
    const { dialCode, phoneNumber, dialingCode } = form.value.phone as Record<string, unknown>;
    return [dialCode, phoneNumber, (dialingCode as { id: string }).id];
  };
  fireEvent(screen.getByLabelText('Mobile'), 'focus');
  type('Mobile', '00');
  // `00` only opens a dialling code, so it stays in the entry. With `0033` the code is complete
  // and moves beside the entry, and what is typed next is the number alone.
  expect(screen.getByLabelText('Mobile')).toHaveProp('value', '00');
  type('Mobile', '0033');
  type('Mobile', '612345678');
  expect(phone()).toEqual(['33', '612345678', 'fr']);

  // A code put in front of a number that begins like another country's.
  type('Mobile', '512345678');
  // The code is put in from the front: `+`, then a 3, then another 3. On the way the text begins
  // like +51 and +351, codes of other countries. Each step must stay in the entry as typed, or the
  // number would lose digits to the wrong code.
  for (const typed of ['+512345678', '+3512345678', '+33512345678']) {
    type('Mobile', typed);
    expect(screen.getByLabelText('Mobile')).toHaveProp('value', typed);
  }
  expect(phone()).toEqual(['33', '512345678', 'fr']);
  type('Mobile', '612345678');

  fireEvent.press(screen.getByRole('button', { name: '+33 France' }));
  // The search takes Arabic-Indic digits and a space at the end: this is 351.
  fireEvent.changeText(screen.getByPlaceholderText(/country/i), '٣٥١ ');
  fireEvent.press(screen.getByText('+351 Portugal'));
  expect(phone()).toEqual(['351', '612345678', 'pt']);
  expect(form.check()).toEqual([]);
});

test.each(['phoneNumber', 'telephone'])(
  '%s: a number pasted over another one keeps all its digits',
  format => {
    const form = openForm(
      { phone: text('Mobile', { format, maxLength: 15 }) },
      { value: { phone: '+44770090' } },
    );
    // An input cuts what is pasted to its length.
    const pasted = '+49 (0) 151 2345 6789';
    // The text has 21 characters, and the schema's 15 would cut it to `+49 (0) 151 234`. The input
    // therefore has to allow more than the schema does. Without any `maxLength`, `slice` keeps the
    // whole text.
    type('Mobile', pasted.slice(0, screen.getByLabelText('Mobile').props.maxLength));
    // The code replaces the +44 from before, and the 0 in brackets stays part of the number.
    expect(form.value.phone).toMatchObject({ dialCode: '49', phoneNumber: '015123456789' });
  },
);

test('a number copied from the phone’s contacts has marks around it that nobody sees', () => {
  const form = openForm({ phone: text('Mobile', { format: 'telephone' }) });
  type('Mobile', '\u202A020 7946 0000\u202C');
  expect(form.check()).toEqual([]);
});

test.each([
  ['phoneNumber', '+44 United Kingdom', '+34 Spain'],
  ['telephone', 'Mobile, +44', 'Spain +34'],
])('%s: who chooses the dialling code first hasn’t left out the number yet', (format, code, other) => {
  const wrong = 'Please check this field';
  const form = openForm({ phone: text('Mobile', { format }) }, { required: ['phone'] });
  fireEvent.press(screen.getByRole('button', { name: code }));
  fireEvent.press(screen.getByText(other));
  // Choosing a code already reports a record, though its number is empty. The required field is
  // not judged for that until the whole form is checked.
  expect(form.value.phone).toMatchObject({ dialCode: '34', phoneNumber: '' });
  expect(screen.queryByText(wrong)).toBeNull();
  form.check();
  expect(screen.getByText(wrong)).toBeOnTheScreen();
  // The list is still closing.
  screen.unmount();
});

describe('guests', () => {
  const guests = (maxItems?: number, minItems?: number) => ({
    guests: {
      type: 'array',
      minItems,
      maxItems,
      items: { type: 'object', properties: { name: text('Name') } },
    },
  });

  test('as many as the room takes are added, and each but the first can go', () => {
    const told = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
    const form = openForm(guests(2));
    const add = () => fireEvent.press(screen.getByRole('button', { name: 'Add a guest' }));
    add();
    expect(screen.getByText('Guest 2')).toBeOnTheScreen();
    // The room is full, so this press adds nobody and brings up the notice instead. It is reported
    // all the same, as the second event below shows.
    add();
    expect(screen.getByText('You can name up to 2 guests.')).toBeOnTheScreen();
    expect(form.value.guests).toHaveLength(2);

    // `getByRole` throws if several buttons match, so this also shows that only one of the two
    // guests can be removed.
    fireEvent.press(screen.getByRole('button', { name: /^Remove/ }));
    expect(form.value.guests).toHaveLength(1);
    // Totals are those before each press: 1 at the first, 2 at the refused one, and 2 again when
    // the guest at place 2 goes.
    expect(told.mock.calls.map(([name, data]) => [name, data])).toEqual([
      ['Hotels_Checkout_CheckoutPage_AddGuest_Tapped', { maxGuests: 2, total: 1 }],
      ['Hotels_Checkout_CheckoutPage_AddGuest_Tapped', { maxGuests: 2, total: 2 }],
      ['Hotels_Checkout_CheckoutPage_MinusGuest_Tapped', { maxGuests: 2, total: 2, currentIndex: 2 }],
    ]);
  });

  test.each([2, undefined])('two are asked for where the partner wants two, and neither can go', maxItems => {
    openForm(guests(maxItems, 2));
    // No value is given, so both guests come from `minItems` alone, with or without an upper
    // bound.
    expect(screen.getAllByLabelText('Name')).toHaveLength(2);
    expect(screen.getByText('Guest 2')).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: /^Remove/ })).toBeNull();
  });

  test('who is added is named whenever the traveller likes', () => {
    jest.useFakeTimers();
    const item = { type: 'object', properties: { name: text('Name') }, required: ['name'] };
    openForm({ guests: { type: 'array', maxItems: 3, items: item } });
    fireEvent.press(screen.getByRole('button', { name: 'Add a guest' }));
    // Whatever adding a guest has scheduled must run before the real timers return, since timers
    // set on the fake clock would not fire afterwards.
    jest.runAllTimers();
    jest.useRealTimers();
    const passOver = () => {
      // The second entry is that of the guest just added. The first time it is passed over empty
      // nothing is said, the second time the missing name is shown.
      const name = screen.getAllByLabelText('Name')[1]!;
      for (const event of ['focus', 'endEditing', 'blur'])
        fireEvent(name, event, { nativeEvent: { text: '' } });
    };
    passOver();
    expect(screen.queryByText('Please check this field')).toBeNull();
    passOver();
    expect(screen.getByText('Please check this field')).toBeOnTheScreen();
  });

  test('names kept from a larger room are too many, and the list says so', () => {
    const names = ['Ana', 'Bia', 'Caetano'].map(name => ({ name }));
    const form = openForm(guests(2), { value: { guests: names } });
    expect(form.check()).toHaveLength(1);
    expect(screen.getByText('You can name up to 2 guests.')).toBeOnTheScreen();
    // The first guest has no such button, so the first one found belongs to the second guest: Bia
    // goes, and Ana and Caetano stay in their order.
    fireEvent.press(screen.getAllByRole('button', { name: /^Remove/ })[0]!);
    expect(form.value.guests).toEqual([{ name: 'Ana' }, { name: 'Caetano' }]);
    expect(form.check()).toEqual([]);
  });

  test('autofill writes the name of one guest only, and never a security code, which is typed in digits', () => {
    const firstName = text('First name');
    const properties = {
      guests: { type: 'array', maxItems: 2, items: { type: 'object', properties: { firstName } } },
      cardCVV: text('Security code', { format: 'cardCvv' }),
    };
    openForm(properties, { value: { guests: [{}, {}] } });
    const autofill = (label: string) =>
      screen
        .getAllByLabelText(label)
        .map(({ props: { autoComplete, textContentType } }) => [autoComplete, textContentType]);
    // If the second guest had the same hints, a phone would write the traveller's own name there
    // as well.
    expect(autofill('First name')).toEqual([
      ['name-given', 'givenName'],
      ['off', 'none'],
    ]);
    expect(autofill('Security code')).toEqual([['off', 'none']]);
    expect(screen.getByLabelText('Security code')).toHaveProp('keyboardType', 'numeric');
  });
});
