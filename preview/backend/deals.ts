import type { CouponDeal, CugDeal } from '@/store/model/prices';
import type { HotelCardCoupon, HotelCardCug } from '@/store/model/search';
import type { SampleDeal, SampleHotel } from './data/hotels';
import { randomFrom } from './data/random';
import { day } from './dates';

/** A campaign's search has an id of its own kind, so that the prices asked for later know of its discount. */
const campaignMark = '-campaign';

export const searchIdOf = (search: string, hasCampaign: boolean) =>
  `search-${search}${hasCampaign ? campaignMark : ''}`;

export const isCampaignSearch = (searchId = '') => searchId.endsWith(campaignMark);

/** Who came by a campaign gets a direct discount at many of the hotels, in place of coupons. */
export const withCampaign = (hotel: SampleHotel): SampleHotel => {
  const takesPart = hotel.deal
    ? hotel.deal.kind === 'coupon'
    : randomFrom(`campaign ${hotel.id}`).chance(0.6);
  return takesPart ? { ...hotel, deal: { kind: 'flight', percentage: 15 } } : hotel;
};

const couponTypes: Partial<Record<SampleDeal['kind'], number>> = { coupon: 1, flight: 2 };

/** Missing for a deal that needs no coupon. */
export const couponTypeOf = (deal: SampleDeal | undefined) => deal && couponTypes[deal.kind];

/** The end of the day after tomorrow: the countdown must have something to count. */
const expiry = () => new Date((Math.floor(Date.now() / day) + 3) * day).toISOString();

interface Before {
  /** The price without the deal, as shown. */
  price: string;
  /** On the whole stay. */
  saved: string;
}

export const couponOf = (deal: SampleDeal | undefined, before: Before): CouponDeal | undefined => {
  const discountType = couponTypeOf(deal);
  if (!deal || !discountType) return undefined;
  return {
    discountType,
    discount: before.saved,
    discountPercentage: deal.percentage,
    priceWithoutCoupon: before.price,
    expirationDateTime: expiry(),
    saveAmount: before.saved,
  };
};

const texts = {
  member: (percentage: number) => ({
    type: 'logged_in',
    icons: ['account'],
    cugWithoutLabel: 'Members’ price',
    discount: `−${percentage}%`,
    description: 'For signed-in travellers',
  }),
  mobile: (percentage: number) => ({
    type: 'mobile',
    icons: ['mobile'],
    cugWithoutLabel: `−${percentage}% on mobile`,
    discount: '',
    description: 'For bookings made in the app',
  }),
};

export const cugOf = (deal: SampleDeal | undefined, before: Before): CugDeal | undefined =>
  deal && (deal.kind === 'member' || deal.kind === 'mobile')
    ? {
        ...texts[deal.kind](deal.percentage),
        discountPercentage: deal.percentage,
        priceWithoutDiscount: before.price,
        // The nights of a mobile deal are listed at the lower price: there is nothing to take off.
        saveAmount: deal.kind === 'mobile' ? undefined : `−${before.saved}`,
      }
    : undefined;

/** The same deals as the cards of a list tell them. */
export const cardDeals = (
  deal: SampleDeal | undefined,
  before: Before,
): { cug?: HotelCardCug; coupon?: HotelCardCoupon } => {
  const cug = cugOf(deal, before);
  return {
    cug: cug && { ...cug, rawType: cug.type, rawDiscountPercentage: cug.discountPercentage },
    coupon: couponOf(deal, before),
  };
};
