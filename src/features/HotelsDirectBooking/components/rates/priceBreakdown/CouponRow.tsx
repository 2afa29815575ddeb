import { View } from 'react-native';
import { CouponBadge } from '@/shared/ui/CouponBadge';
import { DISCOUNT_TYPE } from '@/store/constants';
import type { CouponDeal } from '@/store/model/prices';
import { AmountRow, type AmountRowProps } from './AmountRow';

type CouponRowProps = Pick<AmountRowProps, 'textStyle' | 'color' | 'style'> & {
  coupon: CouponDeal;
  /** With a name, a press on the badge explains the discount. */
  partnerName?: string;
};

/** What a coupon saves. Only a direct discount has a badge with its percentage. */
export const CouponRow = ({ coupon, partnerName, ...row }: CouponRowProps) => {
  const { discountType, discountPercentage = 0, discount, expirationDateTime } = coupon;
  return (
    <AmountRow
      name={
        discountType === DISCOUNT_TYPE.directDiscount && (
          <View style={{ alignItems: 'flex-start' }}>
            <CouponBadge
              couponDiscount={discountPercentage}
              partnerName={partnerName}
              expirationDateTime={expirationDateTime}
            />
          </View>
        )
      }
      amount={discount && `-${discount}`}
      {...row}
    />
  );
};
