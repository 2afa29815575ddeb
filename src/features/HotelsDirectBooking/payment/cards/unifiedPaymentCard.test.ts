/*
 * Checks how a typed card, a stored card and a billing address become the fields and codes of the
 * payment session. `typed` wraps the payment under test in a small booking request with fixed bank
 * data and one guest, whose name is the fallback for the holder's. The market is shared state that
 * is read during the conversion, so a test has to replace it before it calls `typed`.
 */
import type { Culture } from '@/platform/culture';
import { culture } from '@/platform/culture';
import { now, toDayText } from '@/platform/dates';
import {
  getBillingAddressForUnifiedPayment,
  getCardDetials,
  getCardDetialWithModel,
  getYearAndMonthAndDate,
} from './unifiedPaymentCard';

/**
 * Swaps the code alone and keeps the other fields of the market.
 */
const inMarket = (code: string) =>
  jest.replaceProperty(culture as { market: Culture['market'] }, 'market', { ...culture.market, code });

/**
 * Text that is neither an expiry nor a day falls back to the current day, so the expected value
 * comes from the clock as well.
 */
const today = toDayText(now());

// An expiry stands for the second day of its month, so "12/25" gives 2025-12-02. Two digits of a
// year can mean the last century: "01/70" gives 1970. There is no month 13, and "01/07/1994" fits
// neither format, so both count as today.
test.each([
  ['12/25', '2025-12-02'],
  ['01/70', '1970-01-02'],
  ['1994-07-01', '1994-07-01'],
  ['13/25', today],
  ['12/2025', '2025-12-02'],
  ['12 / 25', '2025-12-02'],
  ['01/07/1994', today],
  ['', today],
])('the session reads "%s" as %s', (text, day) => {
  const [year, month, date] = day.split('-').map(Number);
  expect(getYearAndMonthAndDate(text)).toEqual({ year, month, day: date });
});

/**
 * The mixed case is deliberate input: answers are put in lower case before they are looked up, so
 * "Yes" leads to `CARDTYPE_DEBIT` and "NO" to `COMMERCIAL_NO`.
 */
const binData = { countryOfIssuance: 'GBR', debit: 'Yes', commercial: 'NO' };
const your_details = { multipleNames: [{ firstName: 'Ana', lastName: 'Reis' }] };
const typed = (payment: object = {}) =>
  getCardDetialWithModel({ specs: { your_details, payment: { cardDetail: { binData }, ...payment } } });

// The blanks of a grouped number don't count: "6310 005" ends in "0005", not in " 005".
test.each<[string, object, object]>([
  ['of one word', { cardHolderFullName: 'Mary' }, { firstName: 'Ana', lastName: 'Reis' }],
  ['of three words', { cardHolderFullName: 'Mary Ann Smith' }, { firstName: 'Mary', lastName: 'Ann Smith' }],
  ['with a grouped number', { cardNumber: '3782 8224 6310 005' }, { last4Digits: '0005' }],
  ['of a known brand', { cardTypeCode: 'diners-club' }, { cardNetwork: 'CARDNETWORK_DS' }],
  [
    'of no brand',
    {},
    { cardNetwork: 'CARDNETWORK_UNSET', cardType: 'CARDTYPE_DEBIT', commercial: 'COMMERCIAL_NO' },
  ],
])('a typed card %s', (_, payment, expected) => expect(typed(payment)).toMatchObject(expected));

// The birthday 10131 is a number that lost its leading zero: padded to "010131" it is 31 January
// 2001. The Korean code needs both the market and a local card, so "visa" in "kr" keeps its own
// network. A Brazilian document that fits neither pattern still goes out, with its type unset.
test.each<[string, object, object]>([
  [
    'kr',
    { cardTypeCode: 'shinhan-individual', dateOfBirth: '1994-07-01' },
    { cardNetwork: 'CARDNETWORK_KO', dateOfBirth: { year: 1994, month: 7, day: 1 } },
  ],
  [
    'kr',
    { cardTypeCode: 'shinhan-individual', dateOfBirth: '580131' },
    { dateOfBirth: { year: 1958, month: 1, day: 31 } },
  ],
  [
    'kr',
    { cardTypeCode: 'shinhan-individual', dateOfBirth: 10131 },
    { dateOfBirth: { year: 2001, month: 1, day: 31 } },
  ],
  ['kr', { cardTypeCode: 'visa' }, { cardNetwork: 'CARDNETWORK_VI' }],
  ['uk', { cardTypeCode: 'shinhan-individual' }, { cardNetwork: 'CARDNETWORK_UNSET' }],
  ['br', { CPForCNPJ: '123.456.789-09' }, { brazilianDocument: { documentType: 'CPF' } }],
  ['br', { CPForCNPJ: '12.345.678/0001-95' }, { brazilianDocument: { documentType: 'CNPJ' } }],
  [
    'br',
    { CPForCNPJ: '12' },
    { brazilianDocument: { documentType: 'DOCUMENT_TYPE_UNSET', documentNumber: '12' } },
  ],
])('in %s, %j is told as %j', (market, payment, expected) => {
  inMarket(market);
  expect(typed(payment)).toMatchObject(expected);
});

// A card made here is looked up by its network's name as written, a stored one by its key in lower
// case: "Diners-Club" becomes "diners-club". Whatever has no code ends as unset.
test.each([
  ['MasterCard', true, 'CARDNETWORK_CA'],
  ['Elo', true, 'CARDNETWORK_UNSET'],
  ['Diners-Club', false, 'CARDNETWORK_DS'],
  [undefined, true, 'CARDNETWORK_UNSET'],
])('the network %s of a stored card (made here: %s) is %s', (cardNetwork, isNew, code) => {
  expect(getCardDetials({ cardNetwork, cardType: 'Debit' }, isNew)).toMatchObject({
    cardNetwork: code,
    cardType: 'CARDTYPE_DEBIT',
    commercial: 'COMMERCIAL_UNSET',
  });
});

// A country alone is no address, but a phone is enough for a record, with every missing part
// filled in. The fillers are compared letter by letter, odd spellings included. Without a phone
// its fields are null, not left out.
test.each<[string, object, unknown]>([
  ['no address at all', { billCountry: 'GB' }, null],
  [
    'only a phone',
    { phone: { dialCode: '44', phoneNumber: '20' } },
    {
      country: 'CN',
      town: 'undifined',
      postCode: 'undifined',
      addressLine1: 'undefined',
      addressLine2: '',
      phoneNumber: '20',
      dialCode: '44',
      state: '',
    },
  ],
  [
    'a phone whose dialling code can be chosen',
    { phone: { phoneNumber: { dialingCode: { dialingCode: '+44' }, phoneNumber: '20' } } },
    expect.objectContaining({ phoneNumber: '20', dialCode: '44' }),
  ],
  [
    'an address',
    { billAddress: { billAddressLine1: 'Lantern Close', billAddressLine2: '2nd floor' }, billCountry: 'GB' },
    expect.objectContaining({ addressLine1: 'Lantern Close', addressLine2: '2nd floor', phoneNumber: null }),
  ],
])('a form with %s', (_, payment, expected) => {
  expect(getBillingAddressForUnifiedPayment({ specs: { payment } })).toEqual(expected);
});
