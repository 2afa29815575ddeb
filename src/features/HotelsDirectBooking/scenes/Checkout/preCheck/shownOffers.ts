import { sortBy } from 'es-toolkit/array/sortBy';
import { shouldPernightWithNightType } from '@/platform/money';
import type { NightType } from '@/store/model/filters';
import type { CheapestPrice, Prices, Rate, RateAttribute, RateItem } from '@/store/model/prices';
import { partnerOfferOf } from '../../../components/rates/cheapestOffer/bestOffer';
import { cugDealOf } from '../../../components/rates/cugDealOf';
import { pickFeatures } from '../../../components/rates/rateCard/rateFeatures';
import { shownPrice } from '../../../components/rates/shownPrice';

// Beside its rooms, the hotel's page shows what is booked here in three more places: as the best offer of all, among
// the popular rates, and in the list of all partners.

export interface StayLength {
  /** Prices are shown per night or for the whole stay. */
  nightType: NightType | undefined;
  nights: number;
}

/** Rates, their groups and the rooms stand in the order of this number. */
export const totalOf = (rate: Rate | undefined) => rate?.price?.rawTotal ?? 0;

const highlightsOf = (rate: Rate): RateAttribute[] =>
  pickFeatures(rate, 'groupHeading')
    .filter(({ baselineDelta }) => baselineDelta === 'positive')
    .map(({ key, title, value = title }) => ({ key, value, title, baselineDelta: 'positive' }));

/** Beside offers that say whether they can be cancelled, one that doesn't would pass for free. */
const policiesOf = (rate: Rate) =>
  pickFeatures(rate, 'groupHeading')
    .filter(({ key, baselineDelta }) => key === 'cancellationPolicy' || baselineDelta === 'positive')
    .map(({ title }) => title)
    .join(' · ');

type Offer = Omit<RateItem, 'partnerName'>;

/** A rate as lists of offers show it, at the price of its own card. */
const offerOf = (rate: Rate, { nightType, nights }: StayLength): Offer => ({
  partnerId: rate.href.partnerRef,
  funnelType: 'dbook',
  price: shownPrice(rate.price, nightType),
  rawPrice: shouldPernightWithNightType(nightType)
    ? (rate.price?.rawPerNight ?? Math.ceil(totalOf(rate) / nights))
    : totalOf(rate),
  roomPolicies: policiesOf(rate),
  cugRate: cugDealOf(rate),
  coupon: rate.couponDeal,
  href: rate.href,
});

const asBestOffer = (offer: Offer, { nightType }: StayLength): CheapestPrice => ({
  price: offer.price,
  rawPrice: offer.rawPrice,
  rawLowestPrice: offer.rawPrice,
  perNight: shouldPernightWithNightType(nightType) ? offer.price : undefined,
  partnerId: offer.partnerId,
  funnelType: offer.funnelType,
  cugDeal: offer.cugRate,
  couponDeal: offer.coupon,
});

/** The cheapest rate that is booked here, or the partners' best offer where that costs less. */
const bestOffer = (prices: Prices, rate: Rate | undefined, stay: StayLength) => {
  const { cheapestPrice, metaInfo } = prices;
  // What was booked here for less may cost more on its partner's own site.
  const partnerOffer = partnerOfferOf(cheapestPrice?.funnelType === 'dbook' ? { metaInfo } : prices);
  const offers = [
    rate && {
      ...asBestOffer(offerOf(rate, stay), stay),
      totalWithTaxes: rate.price?.totalWithTaxes,
      rateAttributes: highlightsOf(rate),
    },
    partnerOffer && asBestOffer(partnerOffer, stay),
  ];
  const [best] = sortBy(
    offers.filter(offer => offer !== undefined),
    ['rawPrice'],
  );
  // The back end's own record says more: it stays for as long as it holds. A night may cost the same at another total.
  const totals = [best?.totalWithTaxes, cheapestPrice?.totalWithTaxes].filter(Boolean);
  const holds =
    best?.partnerId === cheapestPrice?.partnerId &&
    best?.rawPrice === cheapestPrice?.rawPrice &&
    new Set(totals).size < 2;
  return holds ? cheapestPrice : best;
};

/** Renews the first offer that is meant; it goes when its partner has nothing left. The lowest price comes first. */
const renewFirst = (
  offers: RateItem[],
  isMeant: (offer: RateItem) => boolean,
  renewed: Partial<RateItem> | undefined,
): RateItem[] => {
  const meant = offers.find(isMeant);
  if (!meant) return offers;
  const left = renewed ? [{ ...meant, ...renewed }] : [];
  return sortBy(
    offers.flatMap(offer => (offer === meant ? left : offer)),
    ['rawPrice'],
  );
};

const updatePopularRatesFromRoomType = (
  prices: Prices,
  partnerId: string,
  offer: Partial<RateItem> | undefined,
): Prices => {
  const { mostPopularRates = [] } = prices;
  const rates = renewFirst(mostPopularRates, rate => rate.partnerId === partnerId, offer);
  const isShorter = rates.length < mostPopularRates.length;
  return {
    ...prices,
    mostPopularRates: rates,
    ...(isShorter && { isShowMostPopularSeeAll: rates.length > 3 }),
  };
};

/** Brings the three places in line with the rooms, once this rate has changed or gone. */
export const withShownOffers = (prices: Prices, { href }: Rate, stay: StayLength): Prices => {
  const { roomTypes = [], otaRates } = prices;
  const rates = sortBy(
    roomTypes.flatMap(roomType =>
      (roomType.rateGroups ?? []).flatMap(group => group.rates.map(rate => ({ rate, roomType }))),
    ),
    [({ rate }) => totalOf(rate)],
  );
  // In the lists a partner stands with its own cheapest room.
  const ofPartner = rates.find(({ rate }) => rate.href.partnerRef === href.partnerRef);
  const offer = ofPartner && { ...offerOf(ofPartner.rate, stay), roomType: ofPartner.roomType };
  const isItsOffer = (item: RateItem) =>
    item.href?.partnerRef === href.partnerRef && item.href.rateRef === href.rateRef;
  return {
    ...updatePopularRatesFromRoomType(prices, href.partnerRef, offer),
    cheapestPrice: bestOffer(prices, rates[0]?.rate, stay),
    otaRates: otaRates && renewFirst(otaRates, isItsOffer, offer),
  };
};
