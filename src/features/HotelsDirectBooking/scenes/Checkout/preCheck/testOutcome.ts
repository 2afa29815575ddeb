import isEmpty from 'es-toolkit/compat/isEmpty';
import { getPriceDiff } from '@/platform/money';
import type { PrecheckPrices, Prices, Rate, RateReference } from '@/store/model/prices';
import { getRoomAndRateIndex, removeRateFromHotelPrices } from './priceChanges';
import type { StayLength } from './shownOffers';

export const TEST_STATUS = {
  TEST_SUCCEEDED: 'testSucceeded',
  ENTITY_UNAVAILABLE: 'entityUnavailable',
  PRICE_INCREASED: 'priceIncreased',
  PRICE_DECREASED: 'priceDecreased',
} as const;
export type TestStatus = (typeof TEST_STATUS)[keyof typeof TEST_STATUS];

/** What an outcome is about. */
export const CHECK_LEVEL = { HOTEL: 'hotel', DBOOK: 'dbook', ROOM: 'room', RATE: 'rate' } as const;
export type CheckLevel = (typeof CHECK_LEVEL)[keyof typeof CHECK_LEVEL];

/** What a check has found. */
export interface Outcome {
  status: TestStatus;
  level: 'hotel' | 'rate';
  /** The prices to go on with; missing when those on show still hold. */
  prices?: Prices;
  /** The rate in these prices, where the partner itself has named it. */
  href?: RateReference;
  /** What the partner itself says about the new price. */
  details?: { price?: string; currency?: string; rateRef?: string };
}

/**
 * What an answer about the rate alone leaves to the hotel's prices: what the room costs now, or what is left when it has
 * gone.
 */
export type LeftOpen = 'price' | 'gone';

const { TEST_SUCCEEDED, ENTITY_UNAVAILABLE, PRICE_INCREASED, PRICE_DECREASED } = TEST_STATUS;
const unchanged: Outcome = { status: TEST_SUCCEEDED, level: 'rate' };

const isSoldOut = ({ roomTypes, metaInfo }: Prices) => isEmpty(roomTypes) && isEmpty(metaInfo);

/** Compares the hotel's fresh prices with the rate on show. `isGone`: the partner has just said that it has no such room. */
export const hotelOutcome = (
  prices: Prices,
  selectedRate: Rate,
  isGone: boolean,
  stay: StayLength,
): Outcome => {
  const soldOut: Outcome = { status: ENTITY_UNAVAILABLE, level: 'hotel' };
  if (isSoldOut(prices)) return soldOut;

  const { roomTypeIndex, rateGroupIndex, rateIndex } = getRoomAndRateIndex(prices, selectedRate);
  const found = prices.roomTypes?.[roomTypeIndex]?.rateGroups?.[rateGroupIndex]?.rates[rateIndex];
  if (!found) return { status: ENTITY_UNAVAILABLE, level: 'rate', prices };
  if (isGone) {
    const others = removeRateFromHotelPrices(prices, selectedRate, stay);
    return isSoldOut(others) ? soldOut : { status: ENTITY_UNAVAILABLE, level: 'rate', prices: others };
  }

  // That it costs something else is no news without the price.
  const total = found.price?.rawTotal;
  if (total === undefined) return unchanged;
  const { rate: difference } = getPriceDiff(selectedRate.price?.rawTotal ?? 0, total);
  if (difference === 0) return unchanged;
  return { status: difference > 0 ? PRICE_INCREASED : PRICE_DECREASED, level: 'rate', prices };
};

const changes = { EXPENSIVE: PRICE_INCREASED, CHEAPER: PRICE_DECREASED } as const;

/** Reads the partner's answer about one rate. Undefined for an answer that the app doesn't know. */
export const rateOutcome = (
  { rate, priceCheck }: PrecheckPrices,
  pricesWithIt: () => Prices,
): Outcome | LeftOpen | undefined => {
  const result = priceCheck?.result;
  if (result === 'EQUAL') return unchanged;
  if (result !== 'EXPENSIVE' && result !== 'CHEAPER') return undefined;
  if (rate?.price?.rawTotal === undefined) return 'price';
  const { partnerPrice, partnerCurrency, rateRef } = rate.href;
  return {
    status: changes[result],
    level: 'rate',
    prices: pricesWithIt(),
    href: rate.href,
    details: { price: partnerPrice?.toString(), currency: partnerCurrency, rateRef },
  };
};
