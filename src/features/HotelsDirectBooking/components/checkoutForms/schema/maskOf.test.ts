/*
 * Checks what typed, pasted and autofilled text becomes in the function that maskOf builds from a
 * field's configuration. Expiries are known by format or field name, phone numbers lose a dialling
 * code that the pattern has no place for, and without a pattern the text is only made plain.
 */
import type { FieldConfig } from './fieldOptions';
import { maskOf } from './maskOf';

const expiries = ['0931', '931', '9/31', '09 / 31', '09/2031', '٠٩٣١', '۹/۳۱', '０９３１'];

test.each(expiries)('"%s" is one way to type an expiry', keys => {
  const mask = maskOf({ mask: '99/99', format: 'cardExpiryDate' });
  // Each key is added to text that is already laid out, as in a real input, so the mask must
  // accept its own output.
  expect([...keys].reduce((shown, key) => mask(shown + key), '')).toBe('09/31');
  expect(mask(keys)).toBe('09/31');
});

test.each(['12/2044 ', ' 12 / 2044', '122044', '2044-12', '12-44'])(
  '"%s", pasted or filled in, is an expiry',
  text => {
    const format = 'cardExpiryDate';
    expect(maskOf({ mask: '99/99', format })(text)).toBe('12/44');
    expect(maskOf({ mask: '99 / 99', format })(text)).toBe('12 / 44');
    expect(maskOf({ mask: '99-99', format })(text)).toBe('12-44');
    expect(maskOf({ mask: '99/9999', format })(text)).toBe('12/2044');
  },
);

// "99/9999" has six nines, more than four, so the year is written in full.
test.each<[FieldConfig, string]>([
  [{ fieldName: 'cardExpiryDate' }, '09/44'],
  [{ fieldName: 'expires', format: 'card_expiry_date' }, '09/44'],
  [{ fieldName: 'cardExpiryDate', mask: '99/9999' }, '09/2044'],
  [{ fieldName: 'cardExpiryDate', mask: '99-99' }, '09-44'],
  [{ fieldName: 'expirationDate', mask: '99 / 99' }, '09 / 44'],
  // A passport's.
  [{ fieldName: 'expirationDate' }, '0944'],
])('%j shows "0944" as "%s"', (config, shown) => expect(maskOf(config)('0944')).toBe(shown));

// The mask alone makes no expiry: neither name nor format matches, so 31 may stand first.
test('a day and a month are no expiry', () => {
  expect(maskOf({ mask: '99/99', fieldName: 'anniversary' })('31/12')).toBe('31/12');
});

// Only the second pattern starts with "+", so only there the leading 1 stays.
test.each([
  ['(999) 999-9999', '(415) 555-0132'],
  ['+9 999 999 9999', '+1 415 555 0132'],
])('a phone fills "%s" in as "%s"', (mask, shown) => {
  expect(maskOf({ mask })('+1 415 555 0132')).toBe(shown);
  // Copied from its contacts.
  expect(maskOf({ mask })('\u202A+1 415 555 0132\u202C')).toBe(shown);
});

test.each([
  ['the digits of any keyboard', '١٠٠ Rua Ａ, ۱۲３', '100 Rua Ａ, 123'],
  ['marks that nobody sees', '\u200Emaria@post.pt\u202C\uFEFF', 'maria@post.pt'],
  ['an address of two lines', '12 Lantern Close\r\nFlat\u00A02', '12 Lantern Close Flat 2'],
  ['an iPhone’s apostrophes', 'Aoife O’Neill-‘t Hart', "Aoife O'Neill-'t Hart"],
  ['Pinyin that is still being composed', 'bei\u2006jing', 'beijing'],
  ['a name that needs its joiner', 'علی\u200Cرضا', 'علی\u200Cرضا'],
])('partners get %s as they can read it', (_, typed, sent) => expect(maskOf({})(typed)).toBe(sent));
