import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { priceSuffix } from '../hotelCard/hotelCardRules';

type RecommendHotelPriceProps = { hotel: RecommendedHotel; isWholeStay: boolean };

/** The price after what it was without each of its deals. */
export const RecommendHotelPrice = ({ hotel, isWholeStay }: RecommendHotelPriceProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { price, cug, coupon } = hotel;
  if (!price) {
    return (
      <LmrText textStyle="sm" weight="emphasized" style={styles.notAvailable}>
        {translate('hdb_not_available')}
      </LmrText>
    );
  }
  const oldPrices = [coupon?.priceWithoutCoupon, cug?.priceWithoutDiscount].filter(Boolean);
  return (
    <View style={styles.price}>
      <View style={styles.amounts}>
        {oldPrices.map((oldPrice, place) => (
          <LmrText key={place} textStyle="sm" style={styles.oldPrice}>
            {oldPrice}
          </LmrText>
        ))}
        <LmrText textStyle="lg" weight="emphasized" style={styles.amount}>
          {price}
        </LmrText>
      </View>
      <LmrText textStyle="xs" style={[styles.suffix, styles.secondary]}>
        {priceSuffix(isWholeStay).trim()}
      </LmrText>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  price: { flexGrow: 1, alignItems: 'flex-end' },
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: tokens.spacingSm,
  },
  oldPrice: {
    color: ink.colorZephGrayTint03,
    textDecorationLine: 'line-through',
    fontVariant: ['tabular-nums'],
  },
  amount: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  suffix: { lineHeight: tokens.lineHeightXs },
  secondary: { color: colors.textSecondaryColor },
  notAvailable: { marginStart: 'auto', lineHeight: tokens.lineHeightSm },
});
