import { StyleSheet, View } from 'react-native';
import { analyticsPrefix } from '@/platform/configuration';
import { tokens } from '@/shared/kit/tokens';
import { CouponBadge } from '@/shared/ui/CouponBadge';
import { CugBadgePlus } from '@/shared/ui/CugBadgePlus';
import { DISCOUNT_TYPE } from '@/store/constants';
import type { Rate } from '@/store/model/prices';
import { cugDealOf } from '../cugDealOf';

type RateDealsProps = {
  rate: Rate;
  /** Named in the events of the coupon badge. */
  analyticsScreen?: string;
  /** Beside the price there is room for a row; beside the terms there isn't. */
  isRow?: boolean;
};

/** Why the rate is cheaper than usual. Only a direct discount has a badge of its own. */
export const RateDeals = ({ rate, analyticsScreen, isRow = false }: RateDealsProps) => {
  const { couponDeal, partner } = rate;
  const cugDeal = cugDealOf(rate);
  const hasCouponBadge = couponDeal?.discountType === DISCOUNT_TYPE.directDiscount;
  return (
    (hasCouponBadge || cugDeal) && (
      <View style={[styles.deals, isRow && styles.row]}>
        {hasCouponBadge && (
          <CouponBadge
            couponDiscount={couponDeal.discountPercentage ?? 0}
            partnerName={partner?.name}
            expirationDateTime={couponDeal.expirationDateTime}
            analyticsPrefix={analyticsPrefix}
            analyticsScreen={analyticsScreen}
          />
        )}
        {cugDeal && <CugBadgePlus description={cugDeal.cugWithoutLabel} discount={cugDeal.discount} />}
      </View>
    )
  );
};

const styles = StyleSheet.create({
  deals: { flexShrink: 1, alignItems: 'flex-end', gap: tokens.spacingSm },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end' },
});
