/*
 * Sums up the deals on one page of results, split into coupons and member deals, as parallel lists
 * of hotels, ranks and amounts in page order.
 */
import { partition } from 'es-toolkit/array';
import type { DiscountAnalysis } from '@/store/model/search';
import { couponTypeOf } from '../deals';
import type { Candidate } from './candidate';

/** What the app reports of the deals on a page of results. */
export const discountsAmong = (page: Candidate[]): DiscountAnalysis => {
  // Ranks are given before hotels without a deal drop out: deals in first and fourth place keep
  // ranks 1 and 4.
  const deals = page
    .map((candidate, index) => ({ candidate, rank: index + 1 }))
    .filter(({ candidate }) => candidate.hotel.deal);
  // A deal without a coupon type counts as a member deal.
  const [coupons, members] = partition(deals, ({ candidate }) => Boolean(couponTypeOf(candidate.hotel.deal)));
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
    couponType: couponTypeOf(coupons[0]?.candidate.hotel.deal) ?? 1,
    discountPercentage: coupon.amounts[0],
    couponHotels: coupon.hotels,
    couponRanks: coupon.ranks,
    couponAmounts: coupon.amounts,
  };
};
