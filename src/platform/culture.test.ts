/*
 * Checks that ISO codes are added to copies of the host's markets, and that the culture is a
 * snapshot taken when its module loads.
 */
import { culture, markets } from './culture';

test('markets carry ISO codes, in a list that its reader may sort', () => {
  const first = markets.availableMarketsWithIsoCodes;
  expect(first.slice(0, 2)).toEqual([
    { ...culture.markets[0], code: 'uk', isoCode: 'GB' },
    { ...culture.markets[1], code: 'us', isoCode: 'US' },
  ]);

  // Reversing this list must not disturb the next read, which maps the markets anew.
  first.reverse();
  expect(markets.availableMarketsWithIsoCodes[0]?.code).toBe('uk');
  expect(markets.availableMarkets[0]).not.toHaveProperty('isoCode');
});

test('the newer culture module is preferred, and read once', () => {
  jest.isolateModules(() => {
    const { NativeModules } = require('react-native') as typeof import('react-native');
    const constants = { locale: 'de', market: { code: 'de' } };
    NativeModules.CultureBridge = { locale: 'en' };
    NativeModules.Culture = { getConstants: () => constants };
    const isolated = require('./culture') as typeof import('./culture');

    // `culture` spread the constants as it loaded, so this later 'fr' must not reach it.
    constants.locale = 'fr';
    expect(isolated.culture.locale).toBe('de');
    expect(isolated.markets.currentMarket.code).toBe('de');
  });
});
