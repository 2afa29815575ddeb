/*
 * Runs the checkout as a traveller would: it fills in fields by their labels, presses buttons, and
 * then looks at the screen, the store and the requests that went out. `open` builds the page from
 * the preview's opening state with a partner's form, and replaces native navigation and alerts by
 * spies. Time is faked, so nothing moves on unless a helper waits; the pauses decide what has
 * happened by the next step. Replies of the back end are swapped per endpoint, before the step
 * that triggers the request.
 */
import { handle } from '@preview/backend/router';
import { openings } from '@preview/openings';
import * as netInfo from '@react-native-community/netinfo';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { omit } from 'es-toolkit/object/omit';
import { pick } from 'es-toolkit/object/pick';
import {
  AccessibilityInfo,
  Alert,
  DeviceEventEmitter,
  Keyboard,
  Linking,
  Modal,
  Platform,
  ScrollView,
  TextInput,
  type TextProps,
  type View,
  type ViewProps,
} from 'react-native';
import { FULL_SCREEN_HORIZONTAL } from '@/app/navigation';
import { ONE_HOUR } from '@/platform/dates';
import { BraintreeBridge } from '@/platform/host/BraintreeBridge';
import { LocalisationBridge } from '@/platform/host/LocalisationBridge';
import { NativeLinks } from '@/platform/host/NativeLinks';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { bookingConfirmationPageKey, checkoutPageKey, hotelDayViewPageKey } from '@/platform/screenKeys';
import { identityManager } from '@/services/identityManager';
import { clearBookingId, setBookingError, setBookingInitialError } from '@/store/actions/booking';
import { setCheckoutError, setEmailLoadingStatus } from '@/store/actions/checkout';
import { setQueryParameters, storeRedirect } from '@/store/actions/common';
import { setCheckRatePriceDropFlag } from '@/store/actions/priceChecks';
import { setPrices } from '@/store/actions/prices';
import type { CheckoutInfo, FieldSchema } from '@/store/model/checkout';
import type { Rate } from '@/store/model/prices';
import type { FormState } from '@/store/slices/form';
import type { AppStore } from '@/store/types';
import { ask } from '@/testing/ask';
import { openDialog } from '@/testing/openDialog';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { card, guest } from '@/testing/sampleEntries';
import { turnApp } from '@/testing/turnApp';
import { wait } from '@/testing/wait';
import type { BookingModel } from '../../payment/paymentSelectors';
import { initialUnifiedPayment } from '../../payment/session/initialUnifiedPayment';

// The factory's functions return undefined until they are told otherwise, which is why `network`
// has to run before a page asks for the connection.
jest.mock('@react-native-community/netinfo', () => ({ configure: jest.fn(), refresh: jest.fn() }));
/**
 * `null` stands for a state that the library can't tell. It is a case of its own beside true and
 * false: the checkout books with it, but not with false.
 */
const network = (isConnected: boolean | null) =>
  jest.mocked(netInfo.refresh).mockResolvedValue({ isConnected } as netInfo.NetInfoState);

beforeEach(() => {
  // Months count from 0, so this is noon UTC on 1 June 2030. Expiry dates in the tests lean on it:
  // 09/24 has passed, 09/44 is still to come.
  jest.useFakeTimers({ now: Date.UTC(2030, 5, 1, 12) });
  network(true);
});
afterEach(() => jest.useRealTimers());

/**
 * The clone gives each test a form that it can rearrange. Many of them add, move or remove fields
 * in place, which must not reach the object that the handler answered with.
 */
const partnersForm = (partner = 'd_ct'): CheckoutInfo =>
  structuredClone(
    handle({ address: `/v41/UK/en-GB/GBP/partners/${partner}/checkoutconfig` }).body as CheckoutInfo,
  );

/**
 * `form` is what the partner asks for, `filledIn` what the traveller has already entered, for
 * instance with another partner. Both replace their counterparts in the opening state before the
 * page is rendered. `flags` are handed on to `openScreen`.
 */
const open = async (form = partnersForm(), flags: Record<string, boolean> = {}, filledIn: FormState = {}) => {
  const pop = jest.spyOn(NavigationBridge, 'pop').mockReturnValue();
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const opening = await openings[checkoutPageKey](ask);
  const { checkoutData, ...others } = opening.prevState!;
  const prevState = { ...others, checkoutData: { ...checkoutData!, data: form }, form: filledIn };
  const opened = await openScreen(checkoutPageKey, { prevState }, flags);
  // The requests that the page sends on opening get a second to be answered. Replies that a test
  // delays beyond that are still under way when `open` returns.
  await wait(1000);
  return { ...opened, pop, push, alert };
};

/** A press, and all that follows from it. The next one counts, too. */
const press = async (name: string, pause = 2500) => {
  // `getByRole` throws unless exactly one button has this name, so a press also proves that the
  // button is there and unambiguous.
  fireEvent.press(screen.getByRole('button', { name }));
  await wait(pause);
};
/**
 * Each field gets its whole text in one change, in the order of the object's keys, without focus
 * or blur. Tests that depend on those events fire them separately. A label that isn't on the
 * screen makes this throw.
 */
const type = (values: Record<string, string>) => {
  for (const [label, text] of Object.entries(values))
    fireEvent.changeText(screen.getByLabelText(label), text);
};
const typed = (label: string) => screen.getByLabelText(label).props.value;
/**
 * Presses the first action of the dialog that is open.
 */
const closeDialog = async () => {
  openDialog().press(0);
  await wait(2500);
};
/**
 * Android's back button reaches JavaScript as this event, so emitting it runs the handlers that
 * the page has registered.
 */
const pressBack = async () => {
  act(() => {
    DeviceEventEmitter.emit('hardwareBackPress');
  });
  await wait(500);
};

/**
 * The last name decides how the booking ends: with "Failed" it fails, with "Challenge" the bank
 * has a question, and with "Declined" or "Refused" the card is turned down. "Smith" gets a
 * confirmed booking.
 */
const goToPayment = async (lastName = 'Smith') => {
  type({ ...guest, 'Last name': lastName });
  await press('Next');
};

test('in two steps to one booking; nothing typed is lost on the way', async () => {
  const { store, push, pop } = await open();
  // The form is still empty here, so the press must bring up a message rather than the second
  // step.
  await press('Next');
  expect(screen.getByText('Please fill in: e-mail')).toBeVisible();

  await goToPayment();
  expect(typed('Name on the card')).toBe('Mary Smith');
  type({ ...card, 'Name on the card': 'John Smith' });
  await press('Back', 500);
  expect(typed('First name')).toBe('Mary');

  // The pause is cut from 2500 to 300 ms on purpose, so that the next press follows closely on the
  // change of step.
  await press('Next', 300);
  expect(typed('Card number')).toBe('4111 1111 1111 1111');
  expect(typed('Name on the card')).toBe('John Smith');
  // A press this soon after "Next" doesn't count, though the form is complete: no page is opened.
  // It keeps a double tap on "Next" from booking.
  await press('Book now');
  expect(push).not.toHaveBeenCalled();

  // Two presses 300 ms apart, and a third after the app was put away and brought back, must
  // together open one page and send one request.
  await press('Book now', 300);
  await press('Book now', 3000);
  // Before the next page has opened.
  turnApp('background');
  turnApp('active');
  await press('Book now');
  // The comparison is with the whole list of pages pushed, so a second confirmation would fail
  // here as well as a wrong one.
  expect(push.mock.calls.map(([page]) => page)).toEqual([bookingConfirmationPageKey]);
  expect(asked('createBooking')).toHaveLength(1);
  // A phone number is kept only for travellers with an account.
  expect(asked('contactPhoneNumber')).toEqual([]);
  expect(store.getState().disablePrecheck).toBe(true);
  expect(pop).not.toHaveBeenCalled();
});

test('whoever reads up on everything on the way books all the same', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openUrl = jest.spyOn(NativeLinks, 'openUrl');
  await open();
  await press('Whose names do we need?', 500);
  expect(screen.getByText('You can name up to 2 guests.')).toBeVisible();
  await press('Got it', 500);

  type({ ...guest, 'E-mail': '' });
  await press('Price breakdown', 500);
  expect(screen.getByText('Taxes and fees')).toBeVisible();
  // The page below is out of reach: this one stands in the breakdown.
  await press('Next');
  expect(screen.getByText('Please fill in: e-mail')).toBeVisible();
  type(guest);
  await press('Price breakdown', 500);
  await press('Next');

  expect(screen.getByLabelText('Visa')).toBeVisible();
  // The button and the certificate's picture share one label. Only the element type tells whether
  // the picture itself is on show.
  const hasCertificate = () =>
    screen.getAllByLabelText('Secure payment').some(({ type }) => type === 'Image');
  await press('Secure payment', 500);
  expect(hasCertificate()).toBe(true);
  // This dialog is closed by a touch beside it, not by a button.
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  await wait(500);
  expect(hasCertificate()).toBe(false);
  fireEvent.press(screen.getAllByText('terms')[0]!);
  await wait(100);
  expect(openUrl.mock.calls).toEqual([['https://partner.example.com/terms']]);
  type(card);
  await press('Book now');
  expect(asked('createBooking')).toHaveLength(1);
});

/**
 * Focus comes first, as on a phone, where the return key can only be pressed in the field that has
 * the keyboard.
 */
const pressReturn = (label: string) => {
  const field = screen.getByLabelText(label);
  fireEvent(field, 'focus');
  fireEvent(field, 'submitEditing');
};

test('the return key leads through both steps, past a list that is known, into one that isn’t, and off the keyboard at the end', async () => {
  const entered: string[] = [];
  // A plain function instead of an arrow, because `this` has to be the field on which `focus` is
  // called. The mock notes its label and moves no real focus.
  jest.spyOn(TextInput.prototype as never as View, 'focus').mockImplementation(function (this: View) {
    entered.push(this.props.accessibilityLabel!);
  });
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  // With the country filled in beforehand, the return key has one list to skip and, further down,
  // the list of states still to open.
  await open(partnersForm(), {}, { payment: { billCountry: 'US' } });
  for (const label of Object.keys(guest)) pressReturn(label);
  // `splice(0)` returns the labels and empties the list, so the second step is counted from
  // nothing. Each key leads to the field after it; the last field has none, so the keyboard is
  // dismissed instead.
  expect(entered.splice(0)).toEqual(['Last name', 'E-mail', 'Mobile number']);
  expect(dismiss).toHaveBeenCalledTimes(1);

  await goToPayment();
  for (const label of ['Security code', 'Town', 'Postcode']) pressReturn(label);
  // The code leads past the known country to the street, and the town to the postcode. The
  // postcode leads to no text field but opens the list of states, which is why Alabama is on the
  // screen.
  expect(entered).toEqual(['Street and number', 'Postcode']);
  expect(screen.getByText('Alabama')).toBeOnTheScreen();
});

test('whoever books for somebody else is led to the fields for the own name, and the partner gets both', async () => {
  // The spy shows that the form scrolls when the switch is turned on, and not while the guest's
  // own fields are filled in.
  const scrollToEnd = jest.spyOn(ScrollView.prototype as never as { scrollToEnd(): void }, 'scrollToEnd');
  const { pop } = await open();
  type(guest);
  expect(scrollToEnd).not.toHaveBeenCalled();
  fireEvent(screen.getByLabelText('I’m booking for someone else'), 'valueChange', true);
  await wait(100);
  expect(scrollToEnd).toHaveBeenCalledTimes(1);
  type({ 'Your first name': 'Zoë', 'Your last name': 'Jones' });

  // Back on the first step asks whether to leave. "Continue booking" must close that question and
  // keep the form, so that the booking can go on below.
  await pressBack();
  await press('Continue booking');
  expect(screen.queryByText('Leave without booking?')).toBeNull();
  await press('Next');
  type(card);
  await press('Book now');
  expect(pop).not.toHaveBeenCalled();
  const { model } = asked('createBooking')[0]!.body as { model: BookingModel };
  expect(model.specs.your_details).toMatchObject({
    multipleNames: [{ firstName: 'Mary', lastName: 'Smith' }],
    bookingForOther: true,
    bookerFirstName: 'Zoë',
    bookerLastName: 'Jones',
  });
});

/** Two partners of one hotel: what they have each for themselves, and what they get after the other's form was filled in. */
const partners = {
  d_ct: {
    phone: { 'Mobile number': '7400123456' },
    // Nothing is left to fill in for this partner, but the function has to exist, as the test
    // calls it for either one.
    fillInRest: async () => {},
    answers: {
      multipleNames: [{ firstName: 'Mary', lastName: 'Smith' }],
      bookingForOther: false,
      contact: { email: 'mary@post.example', phone: { dialCode: '44', phoneNumber: '7400123456' } },
    },
  },
  d_ni: {
    phone: { Phone: '7400 123-456' },
    // These fields exist in this partner's form alone. The nationality is picked from a list and
    // so needs a pause for it to open, while the others take text or a switch.
    fillInRest: async () => {
      await press('Nationality', 500);
      fireEvent.press(screen.getByText('France'));
      type({ Pets: '2' });
      fireEvent(screen.getByLabelText('I need an invoice'), 'valueChange', true);
      type({ Company: 'Lantern' });
    },
    answers: {
      multipleNames: [{ title: '', firstName: 'Mary', lastName: 'Smith', birthDate: '' }],
      nationality: 'FR',
      contact: {
        email: 'mary@post.example',
        phone: { phoneNumber: { dialCode: '44', phoneNumber: '7400123456' } },
      },
      membership: '',
      arrival: '',
      pets: 2,
      needsInvoice: true,
      company: 'Lantern',
    },
  },
};

test.each([
  ['d_ct', 'd_ni'],
  ['d_ni', 'd_ct'],
] as const)('what was typed for %s stays for %s, who gets only what it asks for', async (first, second) => {
  const { store, close } = await open(partnersForm(first));
  type({ 'First name': 'Mary', 'Last name': 'Smith', 'E-mail': 'mary@post.example' });
  type(partners[first].phone);
  await partners[first].fillInRest();
  close();

  // The second page starts from the form state that the first one left in its store. That is how
  // entries travel from one partner to the next; names and e-mail address aren't typed again.
  await open(partnersForm(second), {}, store.getState().form);
  await partners[second].fillInRest();
  await press('Next');
  type(card);
  await press('Book now');
  const { model } = asked('createBooking')[0]!.body as { model: BookingModel };
  // Strict equality fails on a surplus key even if its value is undefined, so an answer meant for
  // the other partner can't slip through. The phone number has to change its shape as well: "7400
  // 123-456", typed in one form, arrives as "7400123456" in the other.
  expect(model.specs.your_details).toStrictEqual(partners[second].answers);
});

test('a partner that wants to know nothing of the payer gets the card alone, as the brand that it is', async () => {
  const curious = partnersForm();
  // Adds fields to the second step of this test's own copy, in place.
  const askFor = (fields: object) => Object.assign(curious.steps[1]!.spec.properties!, fields);
  askFor({
    CPForCNPJ: { type: 'string', label: 'Tax number' },
    cardTypeCode: { type: 'string', label: 'Brand' },
  });
  const { store, close } = await open(curious);
  await goToPayment();
  type({ ...card, 'Tax number': '123' });
  await press('Brand', 500);
  fireEvent.press(screen.getByText('Visa'));
  close();

  const modest = partnersForm();
  const { spec } = modest.steps[1]!;
  // What remains is number, expiry date and code. The name, the brand and the tax number typed
  // before have no field any more.
  spec.properties = pick(spec.properties!, ['cardToken', 'cardExpiryDate', 'cardCVV']);
  await open(modest, {}, store.getState().form);
  await press('Next');
  type({ 'Card number': '5555555555554444', Expires: card.Expires, 'Security code': '737' });
  await press('Book now');
  const { model } = asked('createBooking')[0]!.body as { model: BookingModel };
  // The brand follows the new number, not the one picked from the earlier partner's list, and the
  // name falls back to the guest's. The tax number is gone, since strict equality would reveal it.
  expect(model.specs.payment).toStrictEqual({
    cardHolderFullName: 'Mary Smith',
    cardToken: 'token:token-1',
    cardExpiryDate: '09/44',
    cardCVV: expect.stringMatching(/nonce/),
    cardTypeCode: 'master-card',
  });
});

/** What a screen reader reads out after a press: the field to which it is led, and its message. */
const hear = async (button: string) => {
  // Spying again on a spied method returns the same spy, so `mockClear` is needed to leave out
  // what earlier presses led to.
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  await press(button);
  return lead.mock.calls.map(([field]) => {
    // The event's first argument is the component it is aimed at. Its label and hint together are
    // what the traveller gets to hear.
    const { accessibilityLabel, accessibilityHint } = (field as unknown as { props: ViewProps }).props;
    return `${accessibilityLabel}: ${accessibilityHint}`;
  });
};

test('by ear, each refused press leads to what is wrong, however often that was read out', async () => {
  await open(partnersForm('d_ni'));
  // The second round changes nothing in between. It proves that the reader is led to the field
  // again although the message is already there.
  for (const _ of ['first', 'second'])
    expect(await hear('Next')).toEqual(['First name: Please tell us the first name']);
  type({ 'First name': 'Mary', 'Last name': 'Smith' });
  expect(await hear('Next')).toEqual(['Nationality: Please choose a nationality']);
  await press('Nationality', 500);
  fireEvent.press(screen.getByText('France'));
  type({ 'E-mail': 'mary@nowhere.example', Phone: '7400123456' });
  // Android says the address in place of the field’s name: its message names it once more.
  expect(await hear('Next')).toEqual(['E-mail: E-mail. Please check this address']);
});

test('a touch of an iPhone’s clock is answered by the step in front alone', async () => {
  await open();
  // A scroll view answers unless the prop is false, so a missing prop counts as an answer. iOS
  // scrolls to the top only if a single view on the screen does so, hence one `true` at most.
  const answers = () =>
    screen.UNSAFE_getAllByType(ScrollView).map(({ props }) => props.scrollsToTop !== false);
  expect(answers()).toEqual([true]);
  await goToPayment();
  expect(answers()).toEqual([false, true]);
});

test('by ear, “Next” leads to what the next step begins with', async () => {
  await open();
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  await goToPayment();
  // The heading of the new step is read out with some delay; going back before that would leave
  // the first announcement out.
  await wait(500);
  await pressBack();
  // Headings carry their text as children rather than as a label, so `hear` wouldn't serve here.
  const heard = lead.mock.calls.map(
    ([heading]) => (heading as unknown as { props: TextProps }).props.children,
  );
  expect(heard).toEqual(['You can pay with', 'Main guest']);
});

test('by ear, “Next” leads to the reason why names from a larger room are too many', async () => {
  // Three names are filled in beforehand, one more than the room takes. The message has to be
  // about their number, since each name by itself is complete.
  const multipleNames = ['Ana', 'Bia', 'Caetano'].map(firstName => ({ firstName, lastName: 'Reis' }));
  await open(partnersForm('d_ni'), {}, { your_details: { multipleNames } });
  expect(await hear('Next')).toEqual([expect.stringMatching(/^You can name up to 2 guests/)]);
});

test.each([
  ['the missing code of a stored card', '09/44', /^Security code: Three digits/],
  ['the way to add a card where those stored have expired', '09/24', /^Add a card/],
])('by ear, “Book now” leads to %s', async (_, expirationDate, heard) => {
  jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('mary');
  const cardDetails = { cardNetwork: 'visa', expirationDate, last4Digits: '4242' };
  const cardDetailsList = [{ token: 'marys', cardDetails }];
  // The traveller has one stored card, whose expiry date makes the difference. In June 2030, a
  // card valid until 09/44 just lacks its code, while one that ended with 09/24 can't be used and
  // another has to be added.
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList } }));
  await open();
  await goToPayment();
  // The new step is read out first.
  await wait(500);
  for (const _ of ['first', 'second']) expect(await hear('Book now')).toEqual([expect.stringMatching(heard)]);
});

test('“Next” leads to an address that gets no mail, wherever the partner asks for it', async () => {
  const form = partnersForm();
  const { contact, multipleNames } = form.steps[0]!.spec.properties!;
  const { email, ...others } = contact!.properties!;
  // The address moves from the contact group into the fields of each guest. The group's `required`
  // list is cut to the phone, as it no longer holds an address.
  Object.assign(contact!, { properties: others, required: ['phone'] });
  Object.assign((multipleNames!.items as FieldSchema).properties!, { email });
  await open(form);
  type({ ...guest, 'E-mail': 'mary@nowhere.example' });
  expect(await hear('Next')).toEqual([expect.stringMatching(/^E-mail: /)]);
});

test.each([
  ['holds nobody up', false, 1],
  ['counts as refused where a flag says so', true, 0],
])('an address that nobody could check %s', async (_, HotelsCheckEmailFailedForError, step) => {
  // The check itself breaks down, which is different from an answer that the address is bad. By
  // default that lets the traveller pass to step 1; with the flag, step 0 stays.
  changeReplies('checkoutemail', () => {
    throw new Error('Lost');
  });
  const { store, close } = await open(partnersForm(), { HotelsCheckEmailFailedForError });
  type({ ...guest, 'Last name': 'Smith', 'E-mail': 'mary@unknown.example' });
  await press('Next');
  expect(store.getState().checkoutData.currentStep).toBe(step);

  // The same entries are opened once more with a check that works. Passing now shows that the
  // earlier failure wasn't kept as a verdict on the address.
  const { form } = store.getState();
  close();
  changeReplies('checkoutemail', reply => reply);
  const next = await open(partnersForm(), { HotelsCheckEmailFailedForError }, form);
  await press('Next');
  expect(next.store.getState().checkoutData.currentStep).toBe(1);
});

test('an address that is still being mended when the one before is refused isn’t taken as it stands', async () => {
  // The answer takes 3000 ms. The press on "Next" waits 1000 of them, then the address is changed,
  // and the refusal of the old one comes in while the new one is half typed. The page must stay on
  // step 0 instead of moving on with the unfinished address.
  changeReplies('checkoutemail', reply => new Promise(resolve => setTimeout(resolve, 3000, reply)));
  const { store } = await open();
  type({ ...guest, 'Last name': 'Smith', 'E-mail': 'mary@nowhere.example' });
  await press('Next', 1000);
  fireEvent(screen.getByLabelText('E-mail'), 'focus');
  type({ 'E-mail': 'mary@post.exa' });
  await wait(3000);
  expect(store.getState().checkoutData.currentStep).toBe(0);
});

test('an address that is refused once it is taken back holds nobody up', async () => {
  const form = partnersForm();
  const { contact } = form.steps[0]!.spec.properties!;
  // The address becomes optional here, so an empty field is a valid entry.
  Object.assign(contact!, { required: ['phone'] });
  changeReplies('checkoutemail', reply => new Promise(resolve => setTimeout(resolve, 1000, reply)));
  const { store } = await open(form);
  type({ ...guest, 'Last name': 'Smith', 'E-mail': 'mary@nowhere.example' });
  // The field is emptied before the refusal arrives after 1000 ms. The press then waits 2500, so
  // the late answer is in by the time the step is checked, and it mustn't count against an empty
  // field.
  type({ 'E-mail': '' });
  await press('Next');
  expect(store.getState().checkoutData.currentStep).toBe(1);
});

test('a security code that was right for one card is wrong for the next one at once', async () => {
  await open();
  await goToPayment();
  const mistake = () => screen.queryByText(/^Three digits on the back/);
  // The first number belongs to a kind of card with four-digit codes, so 7373 fits. The next
  // number wants three digits, and the message must appear without the code being touched again.
  type({ 'Card number': '378282246310005', 'Security code': '7373' });
  expect(mistake()).toBeNull();
  type({ 'Card number': '4111111111111111' });
  expect(mistake()).toBeVisible();
});

test('the back button asks before it leaves, and takes the question back', async () => {
  const { pop, store, close } = await open();
  await goToPayment();
  type(card);
  // On the payment step, back returns to step 0 without a question. From there it asks, and
  // pressed once more it withdraws the question.
  await pressBack();
  expect(store.getState().checkoutData.currentStep).toBe(0);
  await pressBack();
  expect(screen.getByText('Leave without booking?')).toBeOnTheScreen();
  await pressBack();
  expect(screen.queryByText('Leave without booking?')).toBeNull();

  await pressBack();
  await press('Leave');
  expect(pop).toHaveBeenCalledTimes(1);
  close();
  const { your_details, payment } = store.getState().form;
  expect(your_details).toMatchObject({ multipleNames: [{ firstName: 'Mary' }] });
  expect(payment).toMatchObject({ billPostCode: 'N1 1AA', cardHolderFullName: 'Mary Smith' });
  // After the page is closed, the payer's name and postcode remain in the store, but number,
  // expiry date and code must not outlive it.
  for (const secret of ['cardToken', 'cardExpiryDate', 'cardCVV']) expect(payment).not.toHaveProperty(secret);
});

test('one press on Next is enough while the address is being checked, unless the traveller turns back', async () => {
  const { store } = await open();
  // Sets the state of the address check by hand, so the test decides how long it runs.
  const check = (isRunning: boolean) => act(() => void store.dispatch(setEmailLoadingStatus(isRunning)));
  const step = () => store.getState().checkoutData.currentStep;
  type({ ...guest, 'Last name': 'Smith' });
  await wait(500);
  check(true);
  await press('Next', 6000);
  // Even after 6000 ms the step hasn't changed, since the check is still running. The press is
  // remembered, not refused.
  expect(step()).toBe(0);
  // Turning back withdraws the waiting "Next": when the check ends, the step stays 0.
  await pressBack();
  check(false);
  await wait(500);
  expect(step()).toBe(0);

  // Takes back the question that the first back raised. The second "Next" then waits undisturbed
  // and goes through as soon as the check is over.
  await pressBack();
  check(true);
  await press('Next', 6000);
  check(false);
  await wait(500);
  expect(step()).toBe(1);
});

/** The back end answers this endpoint only so much later. */
const delay = (endpoint: string, milliseconds: number) =>
  changeReplies(endpoint, reply => new Promise(resolve => setTimeout(resolve, milliseconds, reply)));

test('a booking that still lacks its number goes out once it has one', async () => {
  // Measured from the opening, the presses come well before 9000 ms: 1000 for the page, 2500 for
  // "Next" and 2500 for "Book now". So the confirmation opens while the request has to wait for
  // its number, and the further 5000 ms bring both.
  delay('createBookingId', 9000);
  const { push, store } = await open();
  await goToPayment();
  type(card);
  await press('Book now');
  expect([push.mock.calls.length, asked('createBooking')]).toEqual([1, []]);
  await wait(5000);
  expect(asked('createBooking')).toHaveLength(1);
  expect(store.getState().booking.result.status).toBe('CONFIRMED');
});

test('a phone that is put away before a booking has its number books no room for last night', async () => {
  delay('createBookingId', 9000);
  const { store } = await open();
  await goToPayment();
  type(card);
  await press('Book now');
  // Moves the clock nine hours on without running the timers in between, as on a phone that slept.
  // The booking's number still arrives during the wait below, but by then the booking must have
  // been given up.
  jest.setSystemTime(Date.now() + 9 * ONE_HOUR);
  await wait(5000);
  expect([store.getState().booking.result.status, asked('createBooking')]).toEqual(['FAILED', []]);
});

test('once another room is chosen, a booking that still lacks its number doesn’t go out', async () => {
  delay('createBookingId', 9000);
  const { store } = await open();
  await goToPayment();
  type(card);
  await press('Book now');
  act(() => void store.dispatch(storeRedirect({ id: 'another choice' })));
  await wait(10_000);
  // Makes sure that the number did arrive. Otherwise the missing request would prove nothing, as a
  // booking doesn't go out without one.
  expect(store.getState().bookingIdResponse.data.id).not.toBe('');
  expect(asked('createBooking')).toEqual([]);
});

test('what prevented a booking is forgotten once the next one has its number', async () => {
  changeReplies('createBookingId', async () => {
    await new Promise(resolve => setTimeout(resolve, 5000));
    throw new Error('No number');
  });
  const { alert, store, turn } = await open();
  await goToPayment();
  type(card);
  await press('Book now', 500);
  // The page is in the background when the failure comes in after 5000 ms, so the alert is held
  // back until it is in front again.
  turn('background');
  await wait(5000);
  expect(store.getState().booking.result.status).toBe('FAILED');
  // Clearing the number drops the failure with it, before the page returns. Nothing is left to
  // tell by then.
  act(() => void store.dispatch(clearBookingId()));
  turn('foreground');
  expect(alert).not.toHaveBeenCalled();
});

test('a card that is to be kept doesn’t hold up its booking', async () => {
  jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('mary');
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList: [] } }));
  // Storing the card takes a minute, far longer than the test waits. Both requests must be out all
  // the same, which shows that the booking doesn't wait for this answer.
  delay('cardCreate', 60_000);
  await open();
  await goToPayment();
  type(card);
  fireEvent(screen.getByRole('switch', { name: /card/ }), 'valueChange', true);
  await press('Book now');
  expect([asked('cardCreate').length, asked('createBooking').length]).toEqual([1, 1]);
});

test('a card is kept without the address that an earlier partner asked for: it may be another card’s', async () => {
  jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('mary');
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList: [] } }));
  const modest = partnersForm();
  const { spec } = modest.steps[1]!;
  spec.properties = omit(spec.properties!, ['billAddress']);
  // The address stands in the form from before, although this partner's form has no field for it.
  await open(modest, {}, { payment: { billAddress: { billAddressLine1: '12 Lantern Close' } } });
  await goToPayment();
  // The street is left out because `type` would throw on a label that isn't there.
  type(omit(card, ['Street and number']));
  fireEvent(screen.getByRole('switch', { name: /card/ }), 'valueChange', true);
  await press('Book now');
  // The stored address is null rather than the one left over, while the names come from the card
  // holder typed here.
  expect(asked('cardCreate')[0]!.body).toMatchObject({
    billingAddress: null,
    cardDetails: { expirationDate: '09/44', firstName: 'Mary', lastName: 'Smith' },
  });
});

test('a partner with other masks, a phone number in one line and no list of cards gets its booking', async () => {
  const form = partnersForm();
  const { cardExpiryDate, ...fields } = form.steps[1]!.spec.properties!;
  form.steps[1]!.spec.properties = {
    ...fields,
    cardTypeCode: { type: 'string', label: 'Brand' },
    cardExpiryDate: { ...cardExpiryDate, 'x-display-options': { ui_mask: '99 / 9999' } },
    phone: { type: 'string', label: 'Phone' },
  };
  const { store } = await open(form);
  const { prices } = store.getState().hotelPrices;
  // The replacer turns each list of accepted cards into null, at whatever depth it stands in the
  // prices.
  const withoutCards = JSON.stringify(prices, (key, value) => (key === 'acceptedCards' ? null : value));
  act(() => void store.dispatch(setPrices(JSON.parse(withoutCards))));

  await goToPayment();
  type({ ...card, Expires: '092044', Phone: '+44 20 7946 0000' });
  await press('Book now');
  const { model } = asked('createBooking')[0]!.body as { model: BookingModel };
  // The partner gets the date in its own mask: the digits 092044 become "09 / 2044". The phone
  // number stays the one line that was typed.
  expect(model.specs.payment).toMatchObject({
    cardExpiryDate: '09 / 2044',
    cardTypeCode: 'visa',
    phone: '+44 20 7946 0000',
  });
  // The same date goes to the payment service in two other shapes, "09/44" and year 2044 with
  // month 9. The phone number is split for it into dialling code 44 and 2079460000.
  expect(asked('nonceToToken')[0]!.body).toMatchObject({ expiryDate: '09/44' });
  expect(asked('unifiedPayment').at(-1)).toMatchObject({
    headers: { 'grpc-metadata-x-payment-session-token': 'session-1' },
    body: {
      savedPaymentMethodToken: 'token-1',
      cvvNonce: 'sample-nonce-1111',
      billingAddress: { dialCode: '44', phoneNumber: '2079460000' },
      cardDetails: { expirationDate: { year: 2044, month: 9 } },
    },
  });
});

test('a price for members is checked and booked with its groups', async () => {
  const { store } = await open();
  await changeRates(store, () => ({ closedUserGroups: [3, 27] }));
  await goToPayment();
  type(card);
  await press('Book now');
  // Looks at the latest request of each kind, as the price was already checked before the groups
  // were added. The numbers 3 and 27 are joined by a comma in the query.
  const groupsIn = (endpoint: string) => asked(endpoint).at(-1)!.query.get('cugOverride');
  expect(['precheck', 'createBooking'].map(groupsIn)).toEqual(['3,27', '3,27']);
});

test.each([
  ['is kept', true, [{ countryCode: '+44', phoneNumber: '7700900123' }]],
  ['isn’t kept where that is declined', false, []],
])('the phone number of a traveller with an account %s', async (_, isToBeKept, expected) => {
  jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('mary');
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList: [] } }));
  await open();
  const offer = () => screen.queryByRole('switch', { name: 'Save this number' });
  // The offer depends on a number having been entered; with an empty field there is no switch.
  expect(offer()).toBeNull();
  // All at once, as phones fill it in.
  type({ 'Mobile number': guest['Mobile number'] });
  // The switch starts out on, so a number is kept unless the traveller turns it off.
  expect(offer()).toBeChecked();
  if (!isToBeKept) fireEvent(offer()!, 'valueChange', false);
  await goToPayment();
  type(card);
  await press('Book now');
  expect(asked('createBooking')).toHaveLength(1);
  expect(asked('contactPhoneNumber').map(({ body }) => body)).toEqual(expected);
});

test('whoever signs in on the payment step wasn’t asked, and so the phone number isn’t kept', async () => {
  const getTraveller = jest.spyOn(identityManager, 'getTraveller').mockResolvedValue(null);
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList: [] } }));
  const { turn } = await open();
  await goToPayment();
  // The traveller is looked up again when the page returns to the front, which is how signing in
  // elsewhere is noticed. The step with the offer has passed by then, and a choice that was never
  // shown mustn't count as consent.
  turn('background');
  getTraveller.mockResolvedValue('mary');
  turn('foreground');
  await wait(1000);
  type(card);
  await press('Book now');
  expect([asked('createBooking').length, asked('contactPhoneNumber')]).toEqual([1, []]);
});

test('a price that has dropped is still told after a card was stored meanwhile', async () => {
  jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('mary');
  const cardDetailsList = [{ token: 'card-1', selected: true, cardDetails: { last4Digits: '4242' } }];
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList } }));
  const { store } = await open();
  await goToPayment();
  // The price drop is known before the card is added. Storing a card changes the payment step, and
  // this message has to survive that.
  act(() => {
    store.dispatch(setCheckRatePriceDropFlag(true));
  });
  fireEvent.press(screen.getByText('Add a card'));
  type({ 'Card number': '4111111111111111', Expires: '0931', 'First name': 'Mary', 'Last name': 'Smith' });
  await press('Done');
  screen.getByText('•••• 1111');
  screen.getByText('Good news: the price has just dropped.');
});

test('a deposit for a stay that is paid on arrival is told before anybody pays, and explained on a press', async () => {
  // Renames the button's text in the translations, so that the press below finds it by the changed
  // wording and proves which key the button takes.
  jest.replaceProperty(LocalisationBridge.translations, 'hdb_reviews_got_it', 'Understood');
  const { store } = await open();
  await changeRates(store, ({ href }) => ({
    href: { ...href, paymentType: 'PayOnArrival' },
    guaranteePolicy: { depositAmount: '£179' },
  }));
  await goToPayment();
  expect(screen.getByText('Your card only guarantees the booking. You pay at the hotel.')).toBeVisible();
  expect(screen.getByText('£179')).toBeVisible();
  fireEvent.press(screen.getByText(/^You pay £537 at the hotel/));
  expect(screen.getByText(/^The hotel holds £179 on your card/)).toBeOnTheScreen();
  await press('Understood', 500);
  expect(screen.queryByText(/^The hotel holds/)).toBeNull();
});

// Splits the price into £500 now and £37 on arrival, with a coupon of £84 and a deposit of £179.
// The first step sums this up in a line that opens the breakdown; the second lists the parts and
// has a button of its own for it.
test('with the whole cost first, a price in two parts is told on both steps, with its coupon and deposit, and explained on a press', async () => {
  const { store } = await open(partnersForm(), { HotelsTotalCostUpfrontEnabledOnAndroid: true });
  await changeRates(store, ({ price }) => ({
    price: { ...price, payNow: { text: '£500' }, payOnArrival: { text: '£37' } },
    couponDeal: { discountType: 1, discount: '£84' },
    guaranteePolicy: { depositAmount: '£179' },
  }));
  // The sentence itself is pressed, not a button, which is why this goes by text.
  fireEvent.press(screen.getByText(/^and £37 on arrival/));
  await wait(500);
  expect(screen.getByText('Average per night')).toBeVisible();
  expect(screen.getByText('-£84')).toBeVisible();
  await press('Close', 500);

  await goToPayment();
  for (const part of ['Pay now', 'Charged by NIDO', 'Pay on arrival', '£37', '£179 is held on your card'])
    expect(screen.getByText(part)).toBeVisible();
  await press('View more', 500);
  expect(screen.getByText('Average per night')).toBeVisible();
});

test('without a network nothing is booked, until there is one again', async () => {
  const { push } = await open();
  await goToPayment();
  type(card);
  network(false);
  // Offline, the press must end in a dialog: no page is opened and no request is sent, so nothing
  // has to be undone.
  await press('Book now');
  expect(openDialog().title).toBe('We couldn’t connect');
  expect([push.mock.calls, asked('createBooking')]).toEqual([[], []]);

  await closeDialog();
  // An unknown state doesn't hold up a booking. The same press that failed before goes through
  // now, with the form still filled in.
  network(null);
  await press('Book now');
  expect(asked('createBooking')).toHaveLength(1);
  // The library can test on its own whether the internet is reachable. The checkout configures it
  // so that this test doesn't run.
  expect(jest.mocked(netInfo.configure).mock.calls[0]?.[0].reachabilityShouldRun?.()).toBe(false);
});

test('“Book now” doesn’t wait until Android has looked for its network', async () => {
  // "Unknown" together with `isConnected: false` means that the phone hasn't looked yet, not that
  // it is offline. Taking the flag at its word would turn down a press with a working network.
  const notYet = { type: 'unknown', isConnected: false } as netInfo.NetInfoState;
  jest.mocked(netInfo.refresh).mockResolvedValueOnce(notYet);
  const { push } = await open();
  await goToPayment();
  type(card);
  // The pause of 100 ms proves that the page opens at once instead of after a second look.
  await press('Book now', 100);
  expect(push).toHaveBeenCalledTimes(1);
  // Or the next test couldn’t open a page.
  await wait(1000);
});

// Each case changes something while the press is waiting for the network. The press was made under
// conditions that no longer hold, so it must lapse even though the network turns out to be there.
test.each<[string, (opened: Awaited<ReturnType<typeof open>>) => unknown]>([
  ['the traveller goes back', pressBack],
  ['the hotel’s page finds a higher price', ({ store }) => changePrices(store, 1.2)],
  [
    'the partner asks for more',
    async () => {
      // The reply makes the next check of the price come back dearer, and the minute that follows
      // gives that check time to happen.
      changeReplies('precheck', reply => ({ ...(reply as object), priceCheck: { result: 'EXPENSIVE' } }));
      await wait(60_000);
      expect(openDialog().title).toBe('The price has changed');
    },
  ],
  [
    'somebody else signs in',
    async ({ turn }) => {
      turn('background');
      jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('anna');
      turn('foreground');
      await wait(100);
    },
  ],
])('nothing is booked when, after “Book now” and before the network is known, %s', async (_, change) => {
  jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('mary');
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList: [] } }));
  const opened = await open();
  await goToPayment();
  type(card);
  const online = { isConnected: true } as netInfo.NetInfoState;
  jest
    .mocked(netInfo.refresh)
    .mockReturnValueOnce(new Promise(resolve => setTimeout(resolve, 90_000, online)));
  await press('Book now');
  await change(opened);
  await wait(90_000);
  expect([opened.push.mock.calls, asked('createBooking')]).toEqual([[], []]);
});

test('a refused card can be tried again once something has changed', async () => {
  const { turn, push } = await open();
  await goToPayment('Unexplained');
  type(card);
  await press('Book now');
  // Stands in for the confirmation page covering this one: the refusal arrives while the checkout
  // isn't in front, and is on show when it returns.
  turn('background');
  await wait(5000);
  turn('foreground');
  expect(screen.getByText(/Your card wasn’t charged/)).toBeVisible();
  // The button stays off as long as the entries are those that were refused. A changed security
  // code is enough to turn it on again, and the second press opens the confirmation anew, which
  // makes two pushes.
  expect(screen.getByRole('button', { name: 'Book now' })).toBeDisabled();
  type({ 'Security code': '738' });
  await press('Book now');
  expect(push).toHaveBeenCalledTimes(2);
});

test.each([
  ['at the field that is to blame', 'Declined', [], 'Security code'],
  ['at the code of a stored card', 'Declined', ['4242'], 'Security code'],
  ['above the form', 'Refused', [], 'top'],
  ['above the stored cards', 'Refused', ['4242'], 'top'],
])('each refusal leads once to its reason: %s', async (_, lastName, storedCards, reason) => {
  jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('mary');
  const cardDetails = { cardNetwork: 'visa', expirationDate: '09/44' };
  const cardDetailsList = storedCards.map(token => ({ token, cardDetails }));
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList } }));
  const { turn, store } = await open();
  await goToPayment(lastName);
  if (storedCards.length === 0) type(card);

  // Records where the page scrolls to: "top" for the head of the form, or the label of the field
  // whose position is measured on the way to it.
  const ledTo: string[] = [];
  jest.spyOn(ScrollView.prototype as never as { scrollTo(): void }, 'scrollTo').mockImplementation(() => {
    ledTo.push('top');
  });
  jest.spyOn(TextInput.prototype as never as View, 'measureLayout').mockImplementation(function (this: View) {
    ledTo.push(this.props.accessibilityLabel!);
  });
  // Two rounds with different codes, as a second refusal has to lead to its reason again and not
  // be taken for the first.
  for (const code of ['737', '738']) {
    type({ 'Security code': code });
    await press('Book now');
    turn('background');
    await wait(5000);
    // As the confirmation does before it goes back.
    act(() => void store.dispatch(initialUnifiedPayment()));
    await wait(1000);
    // Nothing may move while the page is hidden, since the traveller wouldn't see it.
    expect(ledTo).toEqual([]);
    turn('foreground');
    await wait(100);
    // Leaves and returns once more without a new refusal. The list below must still have one
    // entry, so this return scrolls nothing.
    turn('background');
    turn('foreground');
    await wait(100);
    expect(ledTo.splice(0)).toEqual([reason]);
  }
});

test('a stored card that pays again after a failed booking brings along what it did before', async () => {
  jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('maria');
  const cardDetails = { cardNetwork: 'visa', expirationDate: '09/44', firstName: 'Maria', lastName: 'Silva' };
  const cardDetailsList = [{ token: 'marias', cardDetails }];
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList } }));
  // The postcode comes from an earlier entry and not from the stored card. It has to reach the
  // partner with the first try and again with the second.
  const { store, turn } = await open(partnersForm(), {}, { payment: { billPostCode: 'N1 1AA' } });
  await goToPayment('Failed');
  const pay = async () => {
    type({ 'Security code': '123' });
    await press('Book now', 5000);
  };
  await pay();
  turn('background');
  // Begins a new payment session, which resets the payment part of the form. The second request
  // must nevertheless equal the first, with country and postcode included.
  act(() => void store.dispatch(initialUnifiedPayment()));
  await wait(1000);
  turn('foreground');
  await wait(1000);
  await pay();
  const [first, second] = asked('createBooking').map(({ body }) => (body as { model: BookingModel }).model);
  expect(first!.specs.payment).toMatchObject({ billCountry: 'GB', billPostCode: 'N1 1AA' });
  expect(second!.specs.payment).toEqual(first!.specs.payment);
});

// After a failure or a question from the bank, the payer's name and postcode stay for the next
// try. After a confirmed booking the form goes back to the guest's name. Number, expiry date and
// code are emptied in each case.
test.each([
  ['fails', 'Failed', ['John Payer', 'N1 1AA']],
  ['waits for the bank’s question', 'Challenge', ['John Payer', 'N1 1AA']],
  ['is confirmed', 'Smith', ['Mary Smith', '']],
])('when a booking %s, the form begins anew without the card, for this payer', async (_, lastName, payer) => {
  await open();
  await goToPayment(lastName);
  type({ ...card, 'Name on the card': 'John Payer' });
  await press('Book now', 5000);
  expect(['Name on the card', 'Postcode'].map(typed)).toEqual(payer);
  expect(['Card number', 'Expires', 'Security code'].map(typed)).toEqual(['', '', '']);
});

test('why a card was refused is told at its field, of whatever kind that is, or else above the form', async () => {
  const form = partnersForm();
  const { spec } = form.steps[1]!;
  // One field for each format, so that the message is tried in each kind of input.
  const kinds: Record<string, FieldSchema> = {
    day: { type: 'string', format: 'datetime' },
    birth: { type: 'string', format: 'dateOfBirth' },
    email: { type: 'string', format: 'email' },
    phone: { type: 'string', format: 'telephone' },
    mobile: { type: 'string', format: 'phoneNumber' },
    nationality: { type: 'string', format: 'nationality' },
    consent: { type: 'boolean' },
  };
  spec.properties = { ...spec.properties, ...kinds };
  const fields = ['cardHolderFullName', 'cardToken', 'billCountry', 'billAddress.billAddressLine1'];
  const inForm = [...fields, ...Object.keys(kinds)];
  // None of these can show a message itself: they are missing from the form or, like
  // `billAddress`, a group around other fields. Their reasons belong above the form.
  const elsewhere = ['billState', 'billAddress', 'iris', ''];
  const reasonFor = (field: string) => [
    `at ${field}`,
    { key: `Wrong: ${field}`, display_option: 'INLINE', field: field && `payment.${field}` },
  ];
  form.paymentErrorReasons = Object.fromEntries([...inForm, ...elsewhere].map(reasonFor));

  const { store } = await open(form);
  await goToPayment();
  // Puts a refusal into the store and returns the field, how often its message is on the screen,
  // and where. The count has to be 1, so a message shown both at the field and above the form
  // fails.
  const placesOf = (field: string) => {
    const refusal = { error: 'PAYMENT_FAILURE', errorReason: `at ${field}` };
    act(() => void store.dispatch(setBookingError(refusal)));
    expect(screen.getByRole('button', { name: 'Book now' })).toBeDisabled();
    const above = screen.queryByTestId('CheckoutFormContainer_LmrBannerAlert_paymentError');
    return [field, screen.queryAllByText(`Wrong: ${field}`).length, above ? 'above' : 'at the field'];
  };
  expect(inForm.map(placesOf)).toEqual(inForm.map(field => [field, 1, 'at the field']));
  expect(elsewhere.map(placesOf)).toEqual(elsewhere.map(field => [field, 1, 'above']));
});

test('the bill goes where the card comes from, unless the traveller says otherwise', async () => {
  const binData = { countryOfIssuance: 'CAN', debit: 'No', commercial: 'No' };
  jest.spyOn(BraintreeBridge, 'tokenizeCardDetails').mockResolvedValue({ nonce: '', binData });
  await open(partnersForm(), { HotelsCanadianPaymentLabelOnAndroid: true });
  await goToPayment();
  // The blur is what has the number looked up, so typing alone wouldn't change the country.
  const typeCard = async (number: string) => {
    type({ 'Card number': number });
    fireEvent(screen.getByLabelText('Card number'), 'blur');
    await wait(100);
  };
  await typeCard('4111111111111111');
  expect(screen.getByRole('button', { name: 'Country, Canada' })).toBeVisible();
  expect(screen.getByText('Province')).toBeVisible();

  await press('Country, Canada', 500);
  fireEvent.press(screen.getByText('France'));
  await typeCard('5555555555554444');
  // France was picked by hand and therefore stays, although the second number is reported as
  // Canadian too. With the country, the label of its regions goes as well.
  expect(screen.getByRole('button', { name: 'Country, France' })).toBeVisible();
  expect(screen.queryByText('Province')).toBeNull();

  type(card);
  await press('Book now', 5000);
  // The finished booking has reset the form and the choice made by hand with it, so the card's
  // country counts again.
  await typeCard('4111111111111111');
  expect(screen.getByRole('button', { name: 'Country, Canada' })).toBeVisible();
});

test('what prevents a booking is told once, and only by the page in front', async () => {
  const { store, alert, turn } = await open();
  turn('background');
  // Two separate errors are set while the page is hidden. Returning to it must bring up one alert
  // for both, not two in a row.
  act(() => {
    store.dispatch(setBookingInitialError('no session'));
    store.dispatch(setCheckoutError('no form'));
  });
  expect(alert).not.toHaveBeenCalled();
  turn('foreground');
  await wait(100);
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a filled-in form stays when the next try gets no number, until there is one', async () => {
  const { store, alert, pop } = await open();
  await goToPayment();
  type(card);
  changeReplies('createBookingId', () => {
    throw new Error('No number');
  });
  // Starts the next try while the form is filled in. The request for a number fails, and that
  // raises the first alert.
  await act(async () => void store.dispatch(initialUnifiedPayment()));
  await wait(1000);
  const tryAgain = async () => {
    // The third argument of `Alert.alert` is its list of buttons. The mock shows no alert, so the
    // button's handler is called directly.
    act(() => alert.mock.lastCall![2]!.find(({ text }) => text === 'Try again')!.onPress!());
    await wait(1000);
  };
  await tryAgain();
  changeReplies('createBookingId', reply => reply);
  await tryAgain();
  // Two alerts came from two failed requests, the first and the one after "Try again". The third
  // request succeeded, and in between the page was never closed, so the card is still there to
  // book with.
  expect([alert.mock.calls.length, pop.mock.calls.length]).toEqual([2, 0]);
  await press('Book now');
  expect(asked('createBooking')).toHaveLength(1);
});

test('a kind of field that the app doesn’t know is told like a missing form', async () => {
  const form = partnersForm();
  // A format that the app has no input for. The field can't be shown, so the form as a whole
  // counts as not loaded.
  const iris: FieldSchema = { type: 'string', format: 'irisScan' };
  form.steps[0]!.spec.properties = { ...form.steps[0]!.spec.properties, iris };
  const { alert } = await open(form);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['We couldn’t load this']);
});

test('whoever can’t be identified books without an account', async () => {
  // Rejects the first lookup only. The payment session is opened nonetheless, but no stored cards
  // are asked for, as there is no account to ask with.
  jest.spyOn(identityManager, 'getTraveller').mockRejectedValueOnce(new Error('Nobody knows'));
  await open();
  expect([asked('unifiedPayment'), asked('retrieveCard')].map(requests => requests.length)).toEqual([1, 0]);
});

test('the room card names the room and all who come, and leads to the rate’s details', async () => {
  const { store } = await open();
  // The ages "5,8" have to turn up as "2 children" in the line that is pressed.
  act(() => void store.dispatch(setQueryParameters({ childrenAges: '5,8' })));
  expect(screen.getByText('Classic double')).toBeVisible();
  expect(screen.queryByText('About this rate')).toBeNull();
  fireEvent.press(screen.getByText('2 adults, 2 children, 1 room'));
  expect(screen.getByText('About this rate')).toBeOnTheScreen();
});

test('the form of the rate chosen before isn’t shown', async () => {
  const { store } = await open();
  // The chosen rate no longer matches the form in the store. Its fields disappear at once, while
  // the header with the way back remains.
  act(() => void store.dispatch(storeRedirect({ id: 'another choice' })));
  expect(screen.queryByLabelText('First name')).toBeNull();
  expect(screen.getByRole('button', { name: 'Back' })).toBeVisible();
});

/** Newer prices come in, which the hotel's page below has loaded. */
const changeRates = async ({ dispatch, getState }: AppStore, change: (rate: Rate) => Partial<Rate>) => {
  // The prices belong to the store and mustn't be changed in place, so a copy is edited and
  // dispatched as new.
  const prices = structuredClone(getState().hotelPrices.prices);
  // Changes every rate of every room. `Object.assign` replaces whole top-level fields, so a caller
  // that alters one part of `price` or `href` has to spread the rest.
  for (const { rateGroups = [] } of prices.roomTypes ?? [])
    for (const { rates = [] } of rateGroups) for (const rate of rates) Object.assign(rate, change(rate));
  act(() => void dispatch(setPrices(prices)));
  await wait(100);
};
/**
 * Scales the raw amount and leaves the price's texts as they are, so what is compared must be the
 * number.
 */
const changePrices = (store: AppStore, factor: number) =>
  changeRates(store, ({ price }) => ({ price: { ...price, rawTotal: price!.rawTotal! * factor } }));

test('newer prices of the hotel’s page are told, too, when the room has become dearer', async () => {
  const { store } = await open();
  const refresh = async (factor: number) => {
    await changePrices(store, factor);
    return openDialog();
  };
  // The factors build on each other. After 0.8 the price is lower, and nothing is asked; 1.2 then
  // gives 0.96 of the first price. That is still told as a rise, so the comparison is with the
  // latest price, not with the one at the opening. The last rise, of 0.5 %, is too small to be
  // told.
  expect((await refresh(0.8)).title).toBeUndefined();
  const dialog = await refresh(1.2);
  expect(dialog.title).toBe('The price has changed');
  await closeDialog();
  expect((await refresh(1.005)).title).toBeUndefined();
});

test('an opening of a booking that fails after the checkout was left doesn’t close the next one', async () => {
  changeReplies('createBookingId', () => {
    throw new Error('Too late');
  });
  // Uses `openScreen` itself, without the second that `open` waits, so that the page is closed
  // before the failed reply has been dealt with.
  const { store, close } = await openScreen(checkoutPageKey);
  expect(asked('createBookingId')).toHaveLength(1);
  close();
  await wait(1000);
  expect(store.getState().booking.bookingInitialError).toBe('');
});

test('a room that vanishes from newer prices stays on show until that is told', async () => {
  const { store, pop } = await open();
  // These prices contain no rooms, so the chosen rate can't be found any more. The page has to go
  // on showing the one it had until the dialog is closed, and then leaves once.
  act(() => void store.dispatch(setPrices({ metaInfo: { rates: [] } })));
  expect(screen.getByText('Your booking')).toBeOnTheScreen();
  expect(openDialog().title).toBe('This room has just sold out');
  await closeDialog();
  expect(pop).toHaveBeenCalledTimes(1);
  expect(openDialog().title).toBeUndefined();
});

test('on an iPhone, a question about the price gives way to the news that the room is gone', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { store } = await open();
  changeReplies('precheck', reply => ({ ...(reply as object), priceCheck: { result: 'EXPENSIVE' } }));
  await wait(60_000);
  expect(screen.getByText('The price has changed')).toBeOnTheScreen();
  // iOS reports when a modal has appeared, and the test renderer doesn't. The event is fired by
  // hand, so that the page takes the first dialog as open before the second is due.
  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  act(() => void store.dispatch(setPrices({ metaInfo: { rates: [] } })));
  await wait(500);
  await wait(500);
  // The question must be gone before the news is there, since the two would otherwise compete for
  // the screen.
  expect(screen.queryByText('The price has changed')).toBeNull();
  expect(screen.getByText('This room has just sold out')).toBeOnTheScreen();
});

// The rest of each row is the pair of arguments that `popToPage` should get. If the results are
// already open, they are named as the page to return to; if not, the search tab is selected and
// the results are opened from there.
test.each([
  ['the results that are open', true, hotelDayViewPageKey, {}],
  [
    'new results',
    false,
    '',
    {
      selectTab: 'search',
      pageOptions: { name: hotelDayViewPageKey, options: { navigationMode: FULL_SCREEN_HORIZONTAL } },
    },
  ],
])('on an iPhone, a hotel that has sold out leads back to %s', async (_, openedFromHotelsDayView, ...way) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const popToPage = jest.spyOn(NavigationBridge, 'popToPage').mockReturnValue();
  // The check finds no rate, and the new prices hold no rooms either. Together they mean that the
  // whole hotel is sold out, not just this room, hence the other title and the way back to the
  // results.
  changeReplies('precheck', reply => ({ ...(reply as object), rate: null }));
  changeReplies('prices', () => ({ searchId: 'sold out' }));
  const { prevState } = await openings[checkoutPageKey](ask);
  await openScreen(checkoutPageKey, { prevState: { ...prevState, openedFromHotelsDayView } });
  await wait(1000);
  expect(screen.getByText('This hotel has just sold out')).toBeOnTheScreen();
  await press('Choose another');
  expect(popToPage.mock.calls).toEqual([way]);
});
