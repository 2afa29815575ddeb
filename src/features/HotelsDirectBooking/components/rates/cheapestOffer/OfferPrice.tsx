/*
 * Draws the amounts of one offer from top to bottom: badges for a coupon and for a `cugDeal`, then
 * old prices, the price to pay and its unit. It only formats what it is given; amounts arrive as
 * finished text, and nothing is calculated here. `isTotalCostUpfront` changes sizes and colours,
 * not which amounts appear.
 */
import { detailsScreenName } from '@/analytics/screenEvents';
import { analyticsPrefix } from '@/platform/configuration';
import { shouldPernightWithNightType } from '@/platform/money';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { CouponBadge } from '@/shared/ui/CouponBadge';
import { CugBadgePlus } from '@/shared/ui/CugBadgePlus';
import { DISCOUNT_TYPE } from '@/store/constants';
import type { NightType } from '@/store/model/filters';
import type { CheapestPrice } from '@/store/model/prices';
import { OldPrice, PriceLine } from '../PriceLine';

/** Longer amounts are written smaller: on the narrowest phone the partner's logo stands beside them. */
const USUAL_LENGTH = 10;

type OfferPriceProps = {
  offer: CheapestPrice;
  /**
   * Goes to the coupon's badge and is used nowhere else here.
   */
  partnerName?: string;
  nightType?: NightType;
  /** The total cost leads: all amounts are in the colour of the text, the old ones small. */
  isTotalCostUpfront: boolean;
};

/** The price to pay, after what it was without the deals, and under the deals that made it so. */
export const OfferPrice = ({ offer, partnerName, nightType, isTotalCostUpfront }: OfferPriceProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The empty default keeps `price.length` below from failing on an offer without a price. Ten
  // characters are still written in `xxl`; the eleventh brings the size down to `xl`.
  const { price = '', couponDeal, cugDeal } = offer;
  // A `cugDeal` gives an old price only with a discount: at a discount of 0, its
  // `priceWithoutDiscount` is dropped. Both places stay in the list even when undefined, so the
  // index is a steady key for each.
  const oldPrices = [
    couponDeal?.priceWithoutCoupon,
    cugDeal?.discount ? cugDeal.priceWithoutDiscount : undefined,
  ];
  return (
    <>
      {couponDeal?.discountType === DISCOUNT_TYPE.directDiscount && (
        <CouponBadge
          couponDiscount={couponDeal.discountPercentage ?? 0}
          partnerName={partnerName}
          expirationDateTime={couponDeal.expirationDateTime}
          analyticsPrefix={analyticsPrefix}
          analyticsScreen={detailsScreenName}
        />
      )}
      <CugBadgePlus description={cugDeal?.cugWithoutLabel} discount={cugDeal?.discount} />
      <PriceLine style={styles.prices}>
        {oldPrices.map((oldPrice, index) => (
          <OldPrice
            key={index}
            textStyle={isTotalCostUpfront ? 'xs' : 'base'}
            weight={isTotalCostUpfront ? 'regular' : 'emphasized'}
            style={isTotalCostUpfront && styles.primary}
          >
            {oldPrice}
          </OldPrice>
        ))}
        <PriceLine>
          <LmrText
            textStyle={price.length > USUAL_LENGTH ? 'xl' : 'xxl'}
            weight="emphasized"
            style={styles.price}
          >
            {price}
          </LmrText>
          <LmrText textStyle="xs" style={[styles.unit, isTotalCostUpfront && styles.primary]}>
            {translate(
              shouldPernightWithNightType(nightType)
                ? 'hdb_dayview_hotel_card_a_night'
                : 'hdb_dayview_hotel_card_total',
            )}
          </LmrText>
        </PriceLine>
      </PriceLine>
    </>
  );
};

/**
 * The price keeps one line height for both of its sizes, so a long amount doesn't change the
 * height of the row. `primary` has to come after `unit` in a style list to win over its colour.
 */
const sheet = LmrDynamicStyleSheet.create({
  prices: { columnGap: tokens.spacingMd },
  price: { lineHeight: tokens.lineHeightXxl, fontVariant: ['tabular-nums'] },
  unit: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
  primary: { color: colors.textPrimaryColor },
});
