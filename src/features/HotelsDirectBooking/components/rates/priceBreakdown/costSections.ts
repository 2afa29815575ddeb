/*
 * Turns a price and its deals into at most two sections, first what is paid now, then what is paid
 * on arrival. Payments without a text are dropped before the room and the discounts are placed, so
 * these move to the arrival when nothing is paid now.
 */
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { translate } from '@/shared/translations/translate';
import type { CostItem, CouponDeal, CugDeal, Price } from '@/store/model/prices';

export type Cost =
  ({ kind: 'text' } & CostItem) | { kind: 'cug'; deal: CugDeal } | { kind: 'coupon'; coupon: CouponDeal };

export interface CostSection {
  when: 'now' | 'onArrival';
  total: string;
  costs: Cost[];
}

interface Discounts {
  cugInfo?: CugDeal | null;
  couponDeal?: CouponDeal | null;
}

/**
 * The subtitle needs several nights, a price without taxes and a known average: 3 nights at £72
 * have one, 1 night has none.
 */
const roomCost = (price: Price, nights: number): Cost => ({
  kind: 'text',
  name: translate('hdb_nights', nights),
  amount: price.baseTotal ?? '',
  subtitle:
    nights > 1 && !price.isPriceIncludeTaxes && price.perNightWithoutTaxes
      ? translate('hotels_price_break_down_average_price_room', price.perNightWithoutTaxes)
      : undefined,
});

/**
 * An empty object counts as no deal, just as null does.
 */
const discountCosts = ({ cugInfo, couponDeal }: Discounts): Cost[] => [
  ...(cugInfo && !isEmptyObject(cugInfo) ? [{ kind: 'cug' as const, deal: cugInfo }] : []),
  ...(couponDeal && !isEmptyObject(couponDeal) ? [{ kind: 'coupon' as const, coupon: couponDeal }] : []),
];

/** What is paid when, and for what. The room and its discounts go with the first payment. */
export const costSections = (price: Price, nights: number, discounts: Discounts): CostSection[] =>
  [
    { when: 'now' as const, payment: price.payNow },
    { when: 'onArrival' as const, payment: price.payOnArrival },
  ]
    .flatMap(({ when, payment }) =>
      payment?.text ? [{ when, total: payment.text, surcharges: payment.surcharges ?? [] }] : [],
    )
    .map(({ surcharges, ...section }, index) => {
      const extras = surcharges.map((cost): Cost => ({ kind: 'text', ...cost }));
      // The index counts the payments left after the filter, so 0 may be the arrival.
      const costs = index === 0 ? [roomCost(price, nights), ...extras, ...discountCosts(discounts)] : extras;
      return { ...section, costs };
    });
