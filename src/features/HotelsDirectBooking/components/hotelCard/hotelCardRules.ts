import { translate } from '@/shared/translations/translate';
import type { HotelCardCoupon, HotelCardCug, SearchProgress } from '@/store/model/search';

/** How far a search has got with the prices of its first page. */
export type PriceStage = 'notStarted' | 'loading' | 'settled';

/** Variant "A" shows nothing before it has the prices, so there they are always settled. */
export const priceStageOf = (
  firstPageStatus: SearchProgress | undefined,
  searchVariant: string | undefined,
): PriceStage => {
  if (searchVariant === 'A' || firstPageStatus === 'COMPLETED') return 'settled';
  return firstPageStatus === 'PENDING' ? 'loading' : 'notStarted';
};

export const isWholeStayPrice = (priceType: string | undefined, nights: number) =>
  priceType === 'total' && nights > 1;

/** Follows the price without a gap of its own: "€148 a night", "€444/total". */
export const priceSuffix = (isWholeStay: boolean) =>
  isWholeStay
    ? `/${translate('hdb_dayview_hotel_card_total')}`
    : ` ${translate('hdb_dayview_hotel_card_a_night')}`;

interface Priced {
  price?: string;
  searchCompleted?: boolean;
}

/** What stands in the price's place. While a price can still come, its absence means nothing yet. */
export const priceSlot = ({ price, searchCompleted }: Priced, stage: PriceStage) => {
  if (price || stage !== 'settled') return 'price';
  return searchCompleted ? 'notAvailable' : 'placeholder';
};

interface Deals {
  cug?: HotelCardCug | null;
  coupon?: HotelCardCoupon | null;
}

/** A members' price is final only with the first page; a coupon's is known from the start. */
export const oldPriceOf = ({ cug, coupon }: Deals, stage: PriceStage): string | undefined => {
  if (!coupon && stage !== 'settled') return undefined;
  return cug ? cug.priceWithoutDiscount : coupon?.priceWithoutCoupon;
};

/** The reason for the price and its size make a pair of badges, which needs more room than one. */
export const hasBadgePair = (cug: HotelCardCug | null | undefined) =>
  Boolean(cug?.discount && cug.cugWithoutLabel);

interface Place {
  distance?: string;
  relevantPoiDistance?: string;
}

export const locationText = ({ distance, relevantPoiDistance }: Place, isPoiFilterEnabled?: boolean) =>
  (isPoiFilterEnabled && relevantPoiDistance) || distance;

/** A cleared search, or one that has just started anew, leaves the card as it is. */
export const mayRedraw = (before: SearchProgress | undefined, after: SearchProgress | undefined) =>
  Boolean(before && after) && !(before === 'COMPLETED' && after === 'PENDING');
