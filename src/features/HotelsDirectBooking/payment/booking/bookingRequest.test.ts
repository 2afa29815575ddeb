/*
 * Checks the pure steps that turn the saved form into a booking request: which card was entered,
 * what the tokeniser gets, how phone numbers are split and how hidden fields are filled. No store
 * or back end is involved, and the form's options are given as plain objects keyed by field path.
 */
import type { StoredCard } from '@/store/model/cards';
import { readPhone } from '../phone/readPhone';
import type { SavedForm } from '../savedForm';
import {
  cardDataOf,
  enteredPaymentOf,
  transformPhoneNumber,
  transformTakeValuesFrom,
} from './bookingRequest';

const stored: StoredCard[] = [{ token: 'card-1', cardDetails: { last4Digits: '1111' } }];
/**
 * Ends in the four digits of card-1, so it passes for that card's number.
 */
const number = '4111 1111 1111 1111';

// A stored card keeps a typed number only if the last four digits agree: 5454 against 1111 empties
// it, 1111 against 1111 leaves it. The leftover `expirationDate` of the other card is dropped, and
// the stored card's own expiry stays.
test.each([
  ['a form that calls the expiry otherwise', { expirationDate: '08/27' }, { cardExpiryDate: '08/27' }],
  [
    'a stored card after another one was added',
    {
      storedToken: 'card-1',
      cardExpiryDate: '09/29',
      expirationDate: '08/27',
      cardToken: '5454 5454 5454 5454',
    },
    { storedToken: 'card-1', cardExpiryDate: '09/29', cardToken: '' },
  ],
  [
    'a stored card whose number was typed',
    { storedToken: 'card-1', cardExpiryDate: '09/29', cardToken: number },
    { storedToken: 'card-1', cardExpiryDate: '09/29', cardToken: number },
  ],
])('%s', (_, payment, entered) => expect(enteredPaymentOf(payment, stored)).toEqual(entered));

const card = { cardToken: number, cardExpiryDate: '08/27' };
const shownCard = { cardNumber: number, expirationMonth: '08', expirationYear: '27' };

// `toStrictEqual` tells a missing `cvv` from an undefined one: for a hidden or empty field the key
// must be absent.
test.each([
  ['as typed', '737', false, { ...shownCard, cvv: '737' }],
  ['in a hidden field', '737', true, shownCard],
  ['left empty', '', false, shownCard],
])('the tokeniser gets a security code %s', (_, cardCVV, hidden, expected) => {
  expect(cardDataOf({ 'payment.cardCVV': { hidden } }, { ...card, cardCVV })).toStrictEqual(expected);
});

/**
 * Numbers are split only when no contact shows its dialling code, so it has to be hidden here.
 */
const hidden = { 'your_details.contact.phone.dialCode': { hidden: true } };
const guest = (phone: object) => ({ your_details: { contact: { email: 'a@b.example', phone } } });

test.each([
  ['with the code beside it', { dialCode: '44', phoneNumber: '20 7946 0000' }],
  ['with the code in it', { dialCode: '44', phoneNumber: '+442079460000' }],
  ['with the code in it, as people dial it', { dialCode: '351', phoneNumber: '0044 20 7946 0000' }],
  ['with a “+” in both places', { dialCode: '+44', phoneNumber: '+442079460000' }],
  ['chosen with its code', { phoneNumber: { dialCode: '44', phoneNumber: '2079460000' } }],
  [
    'chosen from the list',
    { phoneNumber: { dialingCode: { dialingCode: '+44' }, phoneNumber: '2079460000' } },
  ],
])('a phone number %s is split', (_, phone) => {
  // The same entry stands in a contact and directly in the payment step, as both places are
  // converted.
  const specs: SavedForm = { ...guest(phone), payment: { phone } };
  const split = { dialCode: '44', phoneNumber: '2079460000' };
  expect(transformPhoneNumber(hidden, specs)).toEqual({ ...guest(split), payment: { phone: split } });
  // Without options the dialling code counts as shown, and the very same object comes back.
  expect(transformPhoneNumber({}, specs)).toBe(specs);
});

// A plain string is left as typed in the request, whatever `readPhone` makes of it. Without "+" or
// "00" no dialling code is guessed, and the spaces stay.
test.each([
  ['+44 20 7946 0000', { dialCode: '44', phoneNumber: '2079460000' }],
  ['0044 20 7946 0000', { dialCode: '44', phoneNumber: '2079460000' }],
  ['415 555 0132', { phoneNumber: '415 555 0132' }],
])('"%s" in one line of text goes out as typed, and can be read', (phone, read) => {
  const specs: SavedForm = { your_details: { contact: { phone } }, payment: { phone } };
  expect(transformPhoneNumber(hidden, specs)).toEqual(specs);
  expect(readPhone(phone)).toEqual(read);
});

test('hidden fields repeat others, and stay empty when those are missing', () => {
  const your_details = { contact: { email: 'a@b.example' }, multipleNames: [{ firstName: 'Zoë' }] };
  const specs = { your_details, payment: { cardToken: 'nonce:1' } };
  // Source paths work with brackets and with dots. `receipt` doesn't exist yet and has to be
  // created, the missing title becomes an empty string, and `cardToken`, hidden but with no
  // source, keeps its nonce.
  const options = {
    'payment.receipt.email': { takeValueFrom: 'your_details.contact.email' },
    'payment.firstName': { takeValueFrom: 'your_details.multipleNames[0].firstName' },
    'payment.title': { takeValueFrom: 'your_details.multipleNames.0.title' },
    'payment.cardToken': { hidden: true },
  };
  expect(transformTakeValuesFrom(options, specs).payment).toEqual({
    cardToken: 'nonce:1',
    receipt: { email: 'a@b.example' },
    firstName: 'Zoë',
    title: '',
  });
  // The form passed in must stay untouched, as the filled one is a copy.
  expect(specs.payment).toEqual({ cardToken: 'nonce:1' });
});
