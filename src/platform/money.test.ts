/*
 * Checks symbols, grouping, rounding and nightly prices under several cultures. inCulture picks
 * the traveller's culture, and a currency code passed along may differ from it. The culture then
 * still decides separators and the symbol's side, while the code decides symbol and decimals.
 */
import type { CultureName } from '@preview/host/cultures';
import { culture } from './culture';
import {
  cultureAmount,
  cultureAmountIntegerCurrency,
  cultureNight,
  diffPercentage,
  formatCurrency,
  getSymbol,
} from './money';
import { inCulture } from './testing/inCulture';

// 2.5 without decimals rounds to 3. In -123456 no separator may follow the minus sign, although
// six digits come after it.
test.each<[CultureName, Parameters<typeof formatCurrency>, string]>([
  ['en-GB', [1234567.891], '£1,234,567.89'],
  ['en-GB', [999], '£999.00'],
  ['en-GB', [2.5, undefined, 0], '£3'],
  ['en-GB', [-123456, undefined, 0], '£-123,456'],
  ['en-GB', [1000, 'EUR', 0], '€1,000'],
  ['en-GB', [1000, 'CHF', 0], 'CHF1,000'],
  ['de-DE', [1234567.5], '1.234.567,50 €'],
  ['de-DE', [-12, 'GBP'], '-12,00 £'],
  ['fr-FR', [1234], '1 234,00 €'],
  ['ja-JP', [12345.6], '¥12,346'],
  ['ja-JP', [12.5, 'GBP'], '£12.50'],
  ['en-GB', [2100, 'JPY'], '¥2,100'],
  ['ar-AE', [1234.5], 'AED 1,234.50'],
  ['en-GB', ['1234.5' as never], '£1,234.50'],
])('in %s %j shows as %s', (name, amount, shown) => {
  inCulture(name);
  expect(formatCurrency(...amount)).toBe(shown);
});

test('a currency without a symbol of its own, or with an empty one, shows its code', () => {
  // replaceProperty accepts only a property that already exists, so the culture must have an entry
  // for EUR.
  jest.replaceProperty(culture as Record<string, unknown>, 'EUR', '');
  expect([getSymbol('EUR'), getSymbol('XYZ'), getSymbol('GBP'), getSymbol('')]).toEqual([
    'EUR',
    'XYZ',
    '£',
    '£',
  ]);
});

// 200 to 203 gives 300 / 200 = 1.5, cut to 1; 202 gives exactly one per cent, which counts as
// none.
test.each([
  [200, 202, 0],
  [200, 203, 1],
  [200, 150, -25],
  [200, 199, 0],
  [0, 0, 0],
])('from %d to %d the price changes by %d per cent', (previous, next, percentage) => {
  expect(diffPercentage(previous, next)).toBe(percentage);
});

test('a rise from nothing is a rise', () => {
  // 5000 / 0 is Infinity, so no exact figure is expected.
  expect(diffPercentage(0, 50)).toBeGreaterThan(0);
});

// 301 / 3 is 100.33, rounded up to 101.
test.each<[CultureName, number, boolean, string]>([
  ['en-US', 301, false, '$101'],
  ['ja-JP', 301, false, '¥101'],
  ['en-GB', 301, false, '£301'],
  ['en-GB', 301, true, '£101'],
])('in %s a stay of three nights for %d (per night: %s) shows as %s', (name, amount, perNight, shown) => {
  inCulture(name);
  expect(cultureAmountIntegerCurrency(amount, 3, perNight)).toBe(shown);
});

test('nights: one where prices are nightly, and never none', () => {
  expect(cultureNight(3)).toBe(3);
  inCulture('en-US');
  expect(cultureNight(3)).toBe(1);
  // NaN differs from 0, so it takes the finiteness check to catch it.
  for (const nights of [0, Number.NaN]) expect(() => cultureAmount(100, nights)).toThrow('Invalid nights');
});
