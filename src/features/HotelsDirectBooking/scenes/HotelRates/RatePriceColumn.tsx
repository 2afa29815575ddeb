/*
 * Stacks the deal's badge, the old and the new price, and the number of nights, all from one rate.
 * It returns a fragment, so the parent's column sets the alignment and the gaps between the parts.
 */
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { CugBadgePlus } from '@/shared/ui/CugBadgePlus';
import type { RateItem } from '@/store/model/prices';
import { OldPrice, PriceLine } from '../../components/rates/PriceLine';

type RatePriceColumnProps = {
  rate: RateItem;
  /** What the price is for. */
  nights: number;
};

/** The price to pay, after what it was without a deal, and under the deal itself. */
export const RatePriceColumn = ({ rate, nights }: RatePriceColumnProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // A coupon takes precedence for the old price: with £120 before the coupon and £110 before the
  // discount, £120 is shown. The badge still describes the discount. With neither deal the old
  // price gets no content.
  const { price, cugRate, coupon } = rate;
  return (
    <>
      <CugBadgePlus description={cugRate?.cugWithoutLabel} discount={cugRate?.discount} />
      <PriceLine style={styles.prices}>
        <OldPrice textStyle="xs">
          {coupon ? coupon.priceWithoutCoupon : cugRate?.priceWithoutDiscount}
        </OldPrice>
        <LmrText textStyle="lg" weight="emphasized" style={styles.price}>
          {price}
        </LmrText>
      </PriceLine>
      <LmrText textStyle="xs" style={styles.nights}>
        {translate('dbook_nights', nights)}
      </LmrText>
    </>
  );
};

/**
 * Tabular figures have equal widths, so the digits of prices in neighbouring tiles line up.
 */
const sheet = LmrDynamicStyleSheet.create({
  prices: { columnGap: tokens.spacingMd },
  price: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  nights: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
});
