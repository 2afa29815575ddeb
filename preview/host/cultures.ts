/*
 * Builds the culture constants that a phone's host would hand to the app. `culture` joins a
 * market, a currency and the rules for writing amounts; its defaults are the English ones, so the
 * other cultures name only what differs.
 */
import type { CultureConstants, Market } from '@/platform/host/CultureBridge';

const markets: Market[] = [
  { code: 'uk', name: 'United Kingdom', domain: 'www.example.co.uk' },
  { code: 'us', name: 'United States', domain: 'www.example.com' },
  { code: 'ca', name: 'Canada', domain: 'www.example.ca' },
  { code: 'de', name: 'Germany', domain: 'www.example.de' },
  { code: 'fr', name: 'France', domain: 'www.example.fr' },
  { code: 'es', name: 'Spain', domain: 'www.example.es' },
  { code: 'pt', name: 'Portugal', domain: 'www.example.pt' },
  { code: 'jp', name: 'Japan', domain: 'www.example.jp' },
  { code: 'kr', name: 'South Korea', domain: 'www.example.co.kr' },
  { code: 'cn', name: 'China', domain: 'www.example.cn' },
  { code: 'ae', name: 'United Arab Emirates', domain: 'ae.example.com' },
  // Two more that share a dialling code, and one whose code begins like that of others.
  { code: 'it', name: 'Italy', domain: 'www.example.it' },
  { code: 'va', name: 'Vatican City', domain: 'va.example.com' },
  { code: 'bs', name: 'Bahamas', domain: 'bs.example.com' },
];

/**
 * The keys make up `CurrencyCode`, so a currency has to be added here before a culture can use it.
 */
const currencySymbols = { EUR: '€', GBP: '£', USD: '$', JPY: '¥', KRW: '₩', AED: 'AED', CNY: 'CN¥' };

type CurrencyCode = keyof typeof currencySymbols;

/**
 * Takes any string: 'JPY' gives '¥', while a currency that isn't listed, such as 'CHF', gives
 * undefined.
 */
export const symbolOf = (currency: string): string | undefined => currencySymbols[currency as CurrencyCode];

/**
 * `marketCode` must be in `markets`: the `!` hides a miss from the type checker, and `market`
 * would be undefined. The language is the first two letters, 'en' for 'en-GB'. The symbols are
 * spread first, so that the named fields win.
 */
const culture = (
  fullLocale: string,
  marketCode: string,
  currencyCode: CurrencyCode,
  {
    locale = fullLocale.slice(0, 2),
    onLeft = true,
    spaced = false,
    decimals = 2,
    thousands = ',',
    decimal = '.',
  } = {},
): CultureConstants & Record<string, unknown> => ({
  ...currencySymbols,
  locale,
  fullLocale,
  market: markets.find(({ code }) => code === marketCode)!,
  markets,
  currencyCode,
  currencySymbol: currencySymbols[currencyCode],
  currencyDecimalDigits: decimals,
  currencyThousandsSeparator: thousands,
  currencyDecimalSeparator: decimal,
  currencySpaceBetweenAmountAndSymbol: spaced,
  currencySymbolOnLeft: onLeft,
});

/**
 * Writes 1234.5 as "1.234,50 €".
 */
const continental = { onLeft: false, spaced: true, thousands: '.', decimal: ',' };

/** Cultures that the preview and the tests can start in. */
export const cultures = {
  'en-GB': culture('en-GB', 'uk', 'GBP'),
  'en-US': culture('en-US', 'us', 'USD'),
  'de-DE': culture('de-DE', 'de', 'EUR', continental),
  'fr-FR': culture('fr-FR', 'fr', 'EUR', { ...continental, thousands: ' ' }),
  'ja-JP': culture('ja-JP', 'jp', 'JPY', { decimals: 0 }),
  'ar-AE': culture('ar-AE', 'ae', 'AED', { spaced: true }),
} as const;

export type CultureName = keyof typeof cultures;
