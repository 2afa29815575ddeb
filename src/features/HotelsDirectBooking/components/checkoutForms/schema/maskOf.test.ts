import type { FieldConfig } from './fieldOptions';
import { longestTextOf, maskOf } from './maskOf';

const expiries = ['0931', '931', '9/31', '09 / 31', '09/2031', '٠٩٣١', '۹/۳۱', '０９３１'];

test.each(expiries)('"%s" is one way to type an expiry', keys => {
  const mask = maskOf({ mask: '99/99' });
  expect([...keys].reduce((shown, key) => mask(shown + key), '')).toBe('09/31');
  expect(mask(keys)).toBe('09/31');
});

test.each(['12/2044 ', ' 12 / 2044', '122044', '2044-12', '12-44'])(
  '"%s", pasted or filled in, is an expiry',
  text => {
    expect(maskOf({ mask: '99/99' })(text)).toBe('12/44');
    expect(maskOf({ mask: '99 / 99' })(text)).toBe('12 / 44');
    expect(longestTextOf({ mask: '99/99' })).toBeGreaterThanOrEqual(text.length);
  },
);

test.each<[FieldConfig, string]>([
  [{ fieldName: 'cardExpiryDate' }, '09/44'],
  [{ fieldName: 'expires', format: 'card_expiry_date' }, '09/44'],
  [{ fieldName: 'cardExpiryDate', mask: '99/9999' }, '09/44'],
  [{ fieldName: 'cardExpiryDate', mask: '99-99' }, '09-44'],
  // A passport's.
  [{ fieldName: 'expirationDate' }, '0944'],
])('%j shows "0944" as "%s"', (config, shown) => expect(maskOf(config)('0944')).toBe(shown));

test('partners get plain digits, whatever the keyboard writes', () => {
  expect(maskOf({})('١٠٠ Rua Ａ, ۱۲３')).toBe('100 Rua Ａ, 123');
});
