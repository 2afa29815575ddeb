import type { DiscountAnalysis } from '@/store/model/search';
import type { Candidate } from './candidate';

const isCoupon = ({ hotel }: Candidate) => hotel.deal?.kind === 'coupon' || hotel.deal?.kind === 'flight';

/** What the app reports of the deals on a page of results. */
export const discountsAmong = (page: Candidate[]): DiscountAnalysis => {
  const deals = page
    .map((candidate, index) => ({ candidate, rank: index + 1 }))
    .filter(({ candidate }) => candidate.hotel.deal);
  const members = deals.filter(({ candidate }) => !isCoupon(candidate));
  const coupons = deals.filter(({ candidate }) => isCoupon(candidate));
  const summaryOf = (some: typeof deals) => ({
    hotels: some.map(({ candidate }) => Number(candidate.hotel.id)),
    ranks: some.map(({ rank }) => rank),
    amounts: some.map(({ candidate }) => candidate.hotel.deal!.percentage),
  });
  const cug = summaryOf(members);
  const coupon = summaryOf(coupons);
  return {
    hasCugDeal: members.length > 0,
    cugHotels: cug.hotels,
    cugRanks: cug.ranks,
    cugAmounts: cug.amounts,
    couponType: coupons[0]?.candidate.hotel.deal?.kind === 'flight' ? 2 : 1,
    discountPercentage: coupon.amounts[0],
    couponHotels: coupon.hotels,
    couponRanks: coupon.ranks,
    couponAmounts: coupon.amounts,
  };
};
