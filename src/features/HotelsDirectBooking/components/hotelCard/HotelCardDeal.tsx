/*
 * Picks the one badge that explains a low price: the members' deal first, then a direct discount,
 * otherwise nothing. The partner's name goes only to the coupon badge.
 */
import { dayViewScreenName } from '@/analytics/screenEvents';
import { analyticsPrefix } from '@/platform/configuration';
import { CouponBadge } from '@/shared/ui/CouponBadge';
import { CugBadgePlus } from '@/shared/ui/CugBadgePlus';
import { DISCOUNT_TYPE } from '@/store/constants';
import type { HotelCardCoupon, HotelCardCug } from '@/store/model/search';

type HotelCardDealProps = {
  cug?: HotelCardCug | null;
  coupon?: HotelCardCoupon | null;
  partnerName?: string;
};

/** Why the price is low. Of two deals the members' one counts; an ordinary coupon has no badge. */
export const HotelCardDeal = ({ cug, coupon, partnerName }: HotelCardDealProps) => {
  if (cug) return <CugBadgePlus description={cug.cugWithoutLabel} discount={cug.discount} />;
  // A missing coupon ends here too, as undefined is not the wanted type. So does a percentage of 0
  // or none, which keeps a badge without a saving off the card.
  if (coupon?.discountType !== DISCOUNT_TYPE.directDiscount || !coupon.discountPercentage) return null;
  return (
    <CouponBadge
      couponDiscount={coupon.discountPercentage}
      partnerName={partnerName}
      analyticsPrefix={analyticsPrefix}
      analyticsScreen={dayViewScreenName}
      expirationDateTime={coupon.expirationDateTime}
    />
  );
};
