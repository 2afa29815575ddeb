import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { CugBadgePlus } from '@/shared/ui/CugBadgePlus';
import type { RateItem } from '@/store/model/prices';

type RatePriceColumnProps = {
  rate: RateItem;
  /** What the price is for. */
  nights: number;
};

/** The price to pay, after what it was without a deal, and under the deal itself. */
export const RatePriceColumn = ({ rate, nights }: RatePriceColumnProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { price, cugRate, coupon } = rate;
  const oldPrice = coupon ? coupon.priceWithoutCoupon : cugRate?.priceWithoutDiscount;
  return (
    <>
      <CugBadgePlus description={cugRate?.cugWithoutLabel} discount={cugRate?.discount} />
      <View style={styles.prices}>
        {Boolean(oldPrice) && (
          <LmrText textStyle="xs" style={styles.oldPrice}>
            {oldPrice}
          </LmrText>
        )}
        <LmrText textStyle="lg" weight="emphasized" style={styles.price}>
          {price}
        </LmrText>
      </View>
      <LmrText textStyle="xs" style={styles.nights}>
        {translate('dbook_nights', nights)}
      </LmrText>
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: tokens.spacingMd,
  },
  oldPrice: {
    color: ink.colorZephGrayTint03,
    lineHeight: tokens.lineHeightXs,
    fontVariant: ['tabular-nums'],
    textDecorationLine: 'line-through',
  },
  price: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  nights: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
});
