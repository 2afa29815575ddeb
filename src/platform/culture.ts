import { type CultureConstants, type Market, readCultureConstants } from './host/CultureBridge';

export type { Market };

type MarketWithIsoCode = Market & { isoCode: string };
export type Culture = Readonly<CultureConstants>;

/**
 * The traveller's language, market and currency format, read from the host once. A change in the host shows
 * at the next start, so that one screen never mixes two cultures.
 */
export const culture: Culture = { ...readCultureConstants() };

/** How requests and events name the culture: market in upper case, full locale, currency code. */
export const requestCulture = {
  market: culture.market.code.toUpperCase(),
  locale: culture.fullLocale,
  currency: culture.currencyCode,
} as const;

const isoCodeOf = ({ code }: Market) => {
  const upper = code.toUpperCase();
  return upper === 'UK' ? 'GB' : upper;
};

export const markets = {
  get currentMarket(): Market {
    return culture.market;
  },
  get availableMarkets(): readonly Market[] {
    return culture.markets;
  },
  /** A new list at every read, free to be sorted. */
  get availableMarketsWithIsoCodes(): MarketWithIsoCode[] {
    return culture.markets.map(market => ({ ...market, isoCode: isoCodeOf(market) }));
  },
};
