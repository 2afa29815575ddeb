import { maskOf } from './maskOf';

const expiries = ['0931', '931', '9/31', '09 / 31', '09/2031', '٠٩٣١', '۹/۳۱', '０９３１'];

test.each(expiries)('"%s" is one way to type an expiry', keys => {
  const mask = maskOf({ mask: '99/99' });
  expect([...keys].reduce((shown, key) => mask(shown + key), '')).toBe('09/31');
  expect(mask(keys)).toBe('09/31');
});

test('partners get plain digits, whatever the keyboard writes', () => {
  expect(maskOf({})('١٠٠ Rua Ａ, ۱۲３')).toBe('100 Rua Ａ, 123');
});
