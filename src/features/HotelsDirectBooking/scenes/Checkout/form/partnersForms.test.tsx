/*
 * Fills in whole checkout pages as a traveller would and compares what the booking request then
 * contains. Each entry of the partners table brings the schemas of both steps, the way to fill
 * them in and the expected answers, and one test runs them all; the tests after it cover a changed
 * price, the order of the card fields, the start of the booking and failing card services. The
 * open helper puts the schemas into the state of an ordinary opening of the page, and small
 * helpers type, choose, switch and press. The clock is a fake one, so the helpers wait for what
 * they set off before the next step.
 */
import { openings } from '@preview/openings';
import type * as netInfo from '@react-native-community/netinfo';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BraintreeBridge } from '@/platform/host/BraintreeBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { checkoutPageKey } from '@/platform/screenKeys';
import { identityManager } from '@/services/identityManager';
import { setMultiPaymentFlag } from '@/store/actions/payment';
import type { FieldSchema, StepSchema } from '@/store/model/checkout';
import type { Rate } from '@/store/model/prices';
import { ask } from '@/testing/ask';
import { openDialog } from '@/testing/openDialog';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { wait } from '@/testing/wait';
import type { BookingModel } from '../../../payment/paymentSelectors';

// Replaces the native module, and reports a connection every time it is asked.
jest.mock('@react-native-community/netinfo', () => ({
  configure: () => {},
  // The type is imported as a type only, so it can be used here although the mock is moved above
  // the imports.
  refresh: async () => ({ isConnected: true }) as netInfo.NetInfoState,
}));

// Months count from 0, so this is noon UTC on 1 June 2030. The calendar then has 14 June at hand
// without any turning of pages, and at noon the date is the same from twelve hours behind UTC to
// eleven ahead.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

/** The last key comes by itself: a keyboard enters nothing beyond the input's length. */
const type = (label: string, text: string, place = 0) => {
  // Looked up anew for each event, since typing redraws the form. Guests share their labels, so
  // place tells which of the equal fields is meant, counted from 0.
  const entry = () => screen.getAllByLabelText(label)[place]!;
  const typed = (): string => entry().props.value;
  fireEvent(entry(), 'focus');
  // All but the last character arrive at once. For a text of one character this is an empty text,
  // and the whole of it comes with the next event.
  fireEvent.changeText(entry(), text.slice(0, -1));
  // The last character is added to what the field shows by now, which may include the separators
  // of a mask, and the whole is cut to the length that the field allows. A mask whose maxLength
  // left no room for its separators would lose that character here. Without a maxLength nothing is
  // cut.
  fireEvent.changeText(entry(), (typed() + text.at(-1)).slice(0, entry().props.maxLength));
  fireEvent(entry(), 'endEditing', { nativeEvent: { text: typed() } });
  fireEvent(entry(), 'blur');
};
const choose = async (field: string, choice: string) => {
  // Only the beginning of the name is compared, because the name can go on with the current
  // choice, and a field may be chosen from more than once.
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${field}`) }));
  await wait(500);
  fireEvent.press(screen.getByText(choice));
  await wait(500);
};
const turn = (label: string, isOn: boolean) =>
  fireEvent(screen.getByRole('switch', { name: label }), 'valueChange', isOn);
const press = async (button: string) => {
  // Looks for the exact name, so a button whose name has grown by a chosen value is no longer
  // found under its label alone.
  fireEvent.press(screen.getByRole('button', { name: button }));
  await wait(2500);
};

const text: FieldSchema = { type: 'string' };
const hidden = { 'x-display-options': { hidden: true } };
/**
 * The mask is set last, so display options given in more would be lost; type, label and the like
 * may be changed there.
 */
const masked = (ui_mask: string, more: FieldSchema = {}): FieldSchema => ({
  ...text,
  ...more,
  'x-display-options': { ui_mask },
});
/**
 * Every property is required unless more brings its own list, so a form can't be left without
 * filling in what it shows.
 */
const group = (properties: object, more: FieldSchema = {}) =>
  ({ type: 'object', properties, required: Object.keys(properties), ...more }) as FieldSchema;
/** Asks for more when a field holds one of the values. */
const whenever = (field: string, values: unknown[], properties: object) => ({
  if: { properties: { [field]: { enum: values } } },
  // biome-ignore lint/suspicious/noThenProperty: the schema's own key
  then: { properties },
});

/**
 * This length is a text while those of the card are numbers, as partners may send either.
 */
const names = { firstName: text, lastName: { ...text, maxLength: '40' } };
/**
 * The lengths count digits, not what the mask adds: 0944 has four, although it is shown with a
 * slash as five characters.
 */
const card = {
  cardToken: { ...text, label: 'Card number', format: 'cardNumber', maxLength: 16 },
  cardExpiryDate: masked('99/99', { label: 'Expires', format: 'cardExpiryDate', maxLength: 4 }),
  cardCVV: { type: 'integer' },
};
/**
 * Neither the number nor the code goes out as typed: a token and a nonce take their places. The
 * card type and the holder are sent although the schema above has no field for them.
 */
const cardSent = {
  cardToken: 'token:token-1',
  cardExpiryDate: '09/44',
  cardCVV: expect.stringMatching(/nonce/),
  cardTypeCode: 'visa',
  // The app fills it in from the first guest.
  cardHolderFullName: expect.any(String),
};

/**
 * The fillIn functions may return a promise or nothing, and are awaited either way. The payment
 * answers hold only what comes on top of the card.
 */
interface Partner {
  details: object;
  payment: object;
  fillInDetails: () => unknown;
  fillInPayment: () => unknown;
  answers: { your_details: object; payment: object };
}

/**
 * The keys complete the title of the test that runs through the table.
 */
const partners: Record<string, Partner> = {
  'in America: two names, a day from the calendar, a tax number and a phone number in masks': {
    details: {
      multipleNames: { type: 'array', minItems: 2, items: group(names) },
      contact: group({
        email: { ...text, format: 'email' },
        phone: group({
          dialCode: { ...text, default: 1, ...hidden },
          phoneNumber: masked('(999) 999-9999', { maxLength: 10 }),
        }),
      }),
      reason: { type: ['string', 'null'], enum: { B: 'Business', L: 'Leisure' } },
      arrival: { ...text, format: 'datetime' },
    },
    payment: {
      ...card,
      taxNumber: masked('999-99-9999', { maxLength: 9 }),
      instalments: { ...text, default: 3 },
    },
    fillInDetails: async () => {
      // The two guests have the same labels, so the index of the name also picks the field.
      for (const [place, name] of ['Zoë', 'Noah'].entries()) {
        type('First name', name, place);
        // Typed with a curly apostrophe, while the expected answer has a straight one.
        type('Last name', 'O’Brien', place);
      }
      type('Email', 'zoe@post.example');
      // The mask lays the ten digits out with a space after the bracket, but the number is
      // expected without it: (415)555-0132. The hidden dialling code goes along, its default 1 as
      // a text because the field is one.
      type('Phone number', '4155550132');
      // The options are given as codes with names: Leisure is what can be pressed, L is what is
      // sent.
      await choose('Reason', 'Leisure');
      await press('Arrival');
      await press('Friday, 14 June 2030');
      // Fails if there is no such button, so it checks that the chosen day is shown. It is sent as
      // midnight UTC of that day.
      screen.getByRole('button', { name: 'Arrival, 14 June 2030' });
    },
    // Goes out with its mask, as 123-45-6789. Nobody touches the instalments, whose default 3 is
    // sent as a text.
    fillInPayment: () => type('Tax number', '123456789'),
    answers: {
      your_details: {
        multipleNames: [
          { firstName: 'Zoë', lastName: "O'Brien" },
          { firstName: 'Noah', lastName: "O'Brien" },
        ],
        contact: {
          email: 'zoe@post.example',
          phone: { dialCode: '1', phoneNumber: '(415)555-0132' },
        },
        reason: 'L',
        arrival: '2030-06-14T00:00:00.000Z',
      },
      payment: { taxNumber: '123-45-6789', instalments: '3' },
    },
  },

  'in Japan: children by their number, and names by rules for another engine': {
    details: {
      multipleNames: {
        type: 'array',
        items: group({
          lastName: {
            ...text,
            'x-display-options': {
              validation: [{ rule: 'pattern', data: { pattern: '(?i)^\\p{L}+$' }, message: 'Letters only' }],
            },
          },
          firstName: { ...text, pattern: '(?i)^\\p{L}+$' },
          birthDate: { type: ['string', 'null'], format: 'dateOfBirth' },
        }),
      },
      children: { type: ['integer', 'null'] },
      conditional: [whenever('children', [1, 2, 3], { bed: text })],
    },
    payment: { ...card, points: { type: 'integer' }, billAddressTownCity: text },
    fillInDetails: () => {
      // The patterns for both names begin with (?i), which JavaScript doesn't accept in a regular
      // expression. Built from them unchanged, it would throw instead of letting these names pass.
      type('Last name', '佐藤');
      type('First name', 'さくら');
      // The day comes first: this is 1 February 1990 and goes out as 1990-02-01.
      type('Birth date', '01021990');
      // A full-width digit, as a Japanese keyboard may enter it. It has to be read as the number
      // 2, or the condition on 1, 2 and 3 wouldn't bring the field for the bed, and the next line
      // would find nothing to type in.
      type('Children', '２');
      type('Bed', '布団');
    },
    fillInPayment: () => {
      // Points are an integer and go out as the number 500; in the town, which stays a text, the
      // full-width digit becomes a plain 4.
      type('Points', '500');
      type('Bill address town city', 'ぎんざ４');
    },
    answers: {
      your_details: {
        multipleNames: [{ lastName: '佐藤', firstName: 'さくら', birthDate: '1990-02-01' }],
        children: 2,
        bed: '布団',
      },
      payment: { points: 500, billAddressTownCity: 'ぎんざ4' },
    },
  },

  'in Brazil: a phone number of each guest, and a tax number whose mask depends on who pays': {
    details: {
      multipleNames: { type: 'array', items: group({ ...names, phone: { ...text, format: 'phoneNumber' } }) },
      member: masked('9999 9999', { type: 'integer' }),
      payer: { ...text, enum: ['Person', 'Company'] },
      taxNumber: masked('999.999.999-99'),
      conditional: [whenever('payer', ['Company'], { taxNumber: masked('99.999.999/9999-99') })],
    },
    payment: card,
    fillInDetails: async () => {
      type('First name', 'João');
      type('Last name', 'Sá');
      // The spaces are only for reading, and the number goes out without them.
      type('Phone', '+351 912 345 678');
      type('Member', '12345678');
      // Eleven digits, just as many as the mask for a person has places.
      type('Tax number', '12345678909');
      await choose('Payer', 'Company');
      // The same eleven digits, laid out anew by the mask for companies, which has fourteen
      // places.
      expect(screen.getByLabelText('Tax number')).toHaveProp('value', '12.345.678/909');
      type('Tax number', '12345678000195');
      await choose('Payer', 'Person');
      // Eleven of the fourteen digits fit into the mask for a person, so the field shows only
      // those.
      expect(screen.getByLabelText('Tax number')).toHaveProp('value', '123.456.780-00');
      // Back at the longer mask all fourteen digits are expected in the booking,
      // 12.345.678/0001-95. So the shorter mask may cut what is shown, but not what is kept.
      await choose('Payer', 'Company');
    },
    fillInPayment: () => {},
    answers: {
      your_details: {
        multipleNames: [{ firstName: 'João', lastName: 'Sá', phone: '+351912345678' }],
        member: 12345678,
        payer: 'Company',
        taxNumber: '12.345.678/0001-95',
      },
      payment: {},
    },
  },

  'in Germany: an invoice that the traveller decides against': {
    details: {
      multipleNames: { type: 'array', items: group(names) },
      needsInvoice: { type: ['boolean', 'null'] },
      conditional: [
        whenever('needsInvoice', [true], { payer: { ...text, enum: ['Company', 'Myself'] } }),
        whenever('payer', ['Company'], { vatNumber: text }),
      ],
    },
    payment: card,
    fillInDetails: async () => {
      type('First name', 'Jörg');
      type('Last name', 'Weiß');
      turn('Needs invoice', true);
      await choose('Payer', 'Company');
      type('Vat number', 'DE811');
      // Takes away the payer and, with it, the VAT number that depended on it. Both were filled
      // in, and neither may be sent: the answers hold just the names and the false of this switch.
      turn('Needs invoice', false);
    },
    fillInPayment: () => {},
    answers: {
      your_details: { multipleNames: [{ firstName: 'Jörg', lastName: 'Weiß' }], needsInvoice: false },
      payment: {},
    },
  },
};

/**
 * Opens the page with the given steps in place of those that an ordinary opening brings; the rest
 * of that state stays. The flags are handed on to the screen.
 */
const open = async ({ details, payment }: Pick<Partner, 'details' | 'payment'>, flags = {}) => {
  const step = (id: string, properties: object) => ({ spec: { id, ...group(properties) } as StepSchema });
  const steps = [step('your_details', details), step('payment', payment)];
  // Keeps the page open after the booking, since nothing really navigates. Tests that care about
  // the moment of the push give this mock another implementation.
  jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  const { prevState } = await openings[checkoutPageKey](ask);
  // Copied at each level, so the state made by the opening isn't changed itself.
  const checkoutData = { ...prevState!.checkoutData!, data: { ...prevState!.checkoutData!.data, steps } };
  const opened = await openScreen(checkoutPageKey, { prevState: { ...prevState, checkoutData } }, flags);
  await wait(1000);
  return opened;
};
const typeCard = () => {
  type('Card number', '4111111111111111');
  type('Expires', '0944');
  type('Card CVV', '012');
};
/**
 * The first booking request; without one this throws, so a booking that never went out fails the
 * test here.
 */
const booked = () => (asked('createBooking')[0]!.body as { model: BookingModel }).model;

test.each(Object.entries(partners))('a partner’s form %s', async (_, partner) => {
  await open(partner);
  await partner.fillInDetails();
  await press('Next');
  typeCard();
  await partner.fillInPayment();
  await press('Book now');
  const { your_details, payment } = partner.answers;
  // The whole of both steps is compared, so a field that should have gone fails the test if it is
  // sent with a value.
  expect(booked().specs).toEqual({ your_details, payment: { ...cardSent, ...payment } });
});

test('two guests, two e-mail addresses, a new price and the partner’s news of the room, all in one booking', async () => {
  // Filled in only when the precheck is answered, so it has to be read after that, as the
  // comparison at the end does.
  let news: Pick<BookingModel, 'href' | 'hrefHash' | 'roomDetail'> = {};
  changeReplies('precheck', reply => {
    const { rate } = reply as { rate: Rate };
    // The new href lacks the paymentType besides having another price. Had the booking merged the
    // two, a paymentType of the first rate would turn up again and the comparison would fail.
    const { paymentType, ...href } = { ...rate.href, partnerPrice: '999' };
    news = { href, hrefHash: 'hash-999', roomDetail: { ...rate.roomDetail, name: 'Room by the sea' } };
    const price = { ...rate.price, rawTotal: 999, totalWithTaxes: '£999' };
    return { rate: { ...rate, ...news, price }, priceCheck: { result: 'EXPENSIVE' } };
  });
  const email: FieldSchema = { ...text, format: 'email', validationErrorMessage: 'No mail arrives there' };
  const account = { firstName: { ...text, default: 'João' }, lastName: { ...text, default: 'Reis' } };
  const phone = {
    dialCode: { ...text, default: '44', ...hidden },
    phoneNumber: { ...text, format: 'phoneNumber' },
  };
  await open({
    details: {
      multipleNames: { type: 'array', minItems: 2, items: group(account) },
      contact: group({ email, phone: group(phone) }),
      invoiceEmail: { ...email, 'x-display-options': { format: 'default' } },
    },
    payment: {
      ...card,
      phone: group(phone, {
        'x-display-options': { hidden: true, takeValueFrom: 'your_details.contact.phone' },
      }),
    },
  });
  // The dearer price is put to the traveller in a dialog, which has to be answered before the form
  // is filled in.
  openDialog().press(0);
  await wait(500);

  // The second guest; the first keeps the names that the schema has as defaults.
  type('First name', 'Zoë', 1);
  type('Last name', 'O’Brien', 1);
  type('Email', 'joao@nowhere.example');
  type('Phone number', '7700900123');
  type('Invoice email', 'office@post.example');
  await press('Next');
  // Both e-mail fields carry this message, the invoice one being a copy of the other. Exactly one
  // means that only the first address was refused, and that the page hasn't moved on.
  expect(screen.getAllByText('No mail arrives there')).toHaveLength(1);
  type('Email', 'joao@post.example');
  await press('Next');
  typeCard();
  await press('Book now');

  // Typed once but expected in both steps: the phone group of the payment is hidden and takes its
  // value from the contact.
  const sentPhone = { dialCode: '44', phoneNumber: '7700900123' };
  const { specs, href, hrefHash, roomDetail } = booked();
  expect({ href, hrefHash, roomDetail }).toEqual(news);
  // Only these parts are compared; the card fields of the payment are left to the tests of the
  // table.
  expect(specs).toMatchObject({
    your_details: {
      multipleNames: [
        { firstName: 'João', lastName: 'Reis' },
        { firstName: 'Zoë', lastName: "O'Brien" },
      ],
      contact: { email: 'joao@post.example', phone: sentPhone },
      invoiceEmail: 'office@post.example',
    },
    payment: { phone: sentPhone },
  });
});

const plainForm = { details: { multipleNames: { type: 'array', items: group(names) } }, payment: card };
const goToPayment = async () => {
  type('First name', 'Zoë');
  type('Last name', 'O’Brien');
  await press('Next');
};

test('in a group of its own, the card comes after whatever else is asked', async () => {
  const cardCVV = { ...card.cardCVV, label: 'Security code' };
  const payer = { ...text, label: 'Name on card' };
  await open({ ...plainForm, payment: { payment: group({ ...card, cardCVV, payer }) } });
  await goToPayment();
  // The entries come in the order of the screen. The schema has the payer last, yet it must be
  // first here, followed by the card in its usual order.
  const entries = screen.getAllByLabelText(/^(Card number|Expires|Security code|Name on card)$/);
  const labels = entries.map(({ props }) => props.accessibilityLabel);
  expect(labels).toEqual(['Name on card', 'Card number', 'Expires', 'Security code']);
});

test.each([
  ['before the next page is asked for, where the host wants that', true, 1],
  ['after that', false, 0],
])('a booking begins once, %s', async (_, HotelsOptimizeExecuteBookingTiming, begunBefore) => {
  await open(plainForm, { HotelsOptimizeExecuteBookingTiming });
  await goToPayment();
  typeCard();
  // What every booking begins with.
  const begin = jest.spyOn(BraintreeBridge, 'tokenizeCardDetails');
  const begunAtPush: number[] = [];
  // Notes at each push how often the booking had begun by then: 1 if it begins before the next
  // page, 0 if after it.
  jest.mocked(NavigationBridge.push).mockImplementation(() => void begunAtPush.push(begin.mock.calls.length));
  await press('Book now');
  // The button is still there, as the push is only a mock. A second press may lead to neither
  // another push nor another beginning, hence one entry in the list and a count of 1.
  await press('Book now');
  expect([begunAtPush, begin.mock.calls.length]).toEqual([[begunBefore], 1]);
});

test('whoever’s cards can’t be read types one, and has the room even if the host can’t keep that one', async () => {
  // Makes the page treat the traveller as a known one, whose stored cards are then asked for and
  // fail to load.
  jest.spyOn(identityManager, 'getTraveller').mockResolvedValue('zoe');
  changeReplies('retrieveCard', () => {
    throw new Error('Lost');
  });
  const { store } = await open(plainForm);
  await goToPayment();
  // The store is changed from outside any event, so act is needed for the page to be redrawn
  // before the radio button is looked for.
  act(() => void store.dispatch(setMultiPaymentFlag(true)));
  fireEvent.press(screen.getByRole('radio', { name: 'Card' }));
  expect(screen.getByRole('radio', { name: 'Card' })).toBeChecked();
  typeCard();
  turn('Save this card', true);
  // Fails only the keeping of the card. The booking must still get its token and nonce, as the
  // last comparison shows, and no request to create a card may be made.
  jest.spyOn(BraintreeBridge, 'tokenizeCard').mockRejectedValueOnce(new Error('Not now'));
  await press('Book now');
  expect(asked('cardCreate')).toEqual([]);
  expect(booked().specs.payment).toEqual(cardSent);
});
