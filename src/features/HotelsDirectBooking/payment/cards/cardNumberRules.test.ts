/*
 * Checks what is read from a card number or an expiry date as typed, and what a surcharge costs.
 * Expiry depends on today's date, so those cases run under a frozen clock; the others need none.
 */
import {
  calculateSurcharge,
  createMaskFromCardNumber,
  DEFAULT_CARD_MASK,
  getExpectedCvvLength,
  isCardExpired,
  isCardNumber,
  isExpiryDate,
} from './cardNumberRules';
import { getCardType } from './getCardType';

test.each([
  ['4', 'visa'],
  ['5555 5555 5555 4444', 'master-card'],
  ['3782 822463 10005', 'american-express'],
  ['6011', 'discover'],
  // Of a brand that the host doesn't know.
  ['9792', null],
  ['  ', null],
  ['', null],
  [undefined, null],
])('the brand of "%s" is %s', (number, brand) => {
  expect(getCardType(number)).toBe(brand);
});

// The mask is as long as the brand's longest number: 19 digits for Visa, hence the last group of
// seven. Five blanks are long enough but match no brand, so the default comes back.
test.each([
  ['3782', '9999 999999 99999'],
  ['4111 1', '9999 9999 9999 9999999'],
  ['378', DEFAULT_CARD_MASK],
  ['     ', DEFAULT_CARD_MASK],
  ['9999', DEFAULT_CARD_MASK],
  [null, DEFAULT_CARD_MASK],
])('"%s" is written as %s', (number, mask) => {
  expect(createMaskFromCardNumber(number)).toBe(mask);
});

// The length of the code follows from the brand alone, so a wrong check digit still gives 3.
test('numbers need the right check digit, and tell how long the security code is', () => {
  const check = (number: string) => [isCardNumber(number), getExpectedCvvLength(number)];
  expect(check('4111 1111 1111 1111')).toEqual([true, 3]);
  expect(check('4111 1111 1111 1112')).toEqual([false, 3]);
  expect(check('3782 822463 10005')).toEqual([true, 4]);
  expect(check('')).toEqual([false, null]);
});

// Months count from 0, so 5 is June. "06/30" is good until 1 July, while "01/69" is read as 1969.
describe('in the middle of June 2030', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 15) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['06/30', false],
    ['05/30', true],
    ['0730', false],
    ['07/2030', false],
    ['05/2030', true],
    ['07 / 30', false],
    ['13/35', true],
    ['01/69', true],
    ['', true],
    [undefined, true],
  ])('a card that expires "%s" has expired: %s', (expiry, expired) => {
    expect(isCardExpired(expiry)).toBe(expired);
  });

  test.each([
    ['06/30', true],
    ['05/30', false],
    ['06-30', true],
    ['06/', false],
    [null, false],
  ])('"%s" can be entered as expiry: %s', (expiry, valid) => {
    expect(isExpiryDate(expiry)).toBe(valid);
  });
});

// Percentages are rounded to cents: 1% of 12.5 is 0.125, which gives 0.13. A fixed amount wins
// over a percentage and isn't rounded; a cap of null counts as 0.
test.each([
  [{ percentage_surcharge: 1 }, 12.5, 0.13],
  [{ percentage_surcharge: 2 }, 250.75, 5.01],
  [{ percentage_surcharge: 3 }, 123.45, 3.7],
  [{ percentage_surcharge: 3, max_surcharge: null }, 100, 0],
  [{ fixed_surcharge: 15, max_surcharge: 10 }, 0, 10],
  [{ fixed_surcharge: 2.345, percentage_surcharge: 3 }, 100, 2.345],
  [{}, 100, 0],
  [undefined, 100, 0],
])('%j on %d costs %d', (surcharge, total, cost) => {
  expect(calculateSurcharge(surcharge, total)).toBe(cost);
});
