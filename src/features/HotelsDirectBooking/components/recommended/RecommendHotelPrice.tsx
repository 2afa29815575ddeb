/*
 * Shows a hotel's price with its earlier prices and what it is for, or says that the hotel is not
 * available.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { priceSuffix } from '../hotelCard/hotelCardRules';
import { OldPrice, PriceLine } from '../rates/PriceLine';

/**
 * The card decides isWholeStay once and uses it for its spoken label too, so what is read out and
 * what is shown agree.
 */
type RecommendHotelPriceProps = { hotel: RecommendedHotel; isWholeStay: boolean };

/** The price after what it was without each of its deals. */
export const RecommendHotelPrice = ({ hotel, isWholeStay }: RecommendHotelPriceProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { price, cug, coupon } = hotel;
  // A missing or empty price ends here, so no old price or suffix can stand without an amount.
  if (!price) {
    return (
      <LmrText textStyle="sm" weight="emphasized" style={styles.notAvailable}>
        {translate('hdb_not_available')}
      </LmrText>
    );
  }
  // The price without the coupon comes first, then the one without the cug discount, then what is
  // paid now. The suffix has a line of its own, so spaces meant to part it from an amount are
  // trimmed.
  return (
    <View style={styles.price}>
      <PriceLine>
        <OldPrice>{coupon?.priceWithoutCoupon}</OldPrice>
        <OldPrice>{cug?.priceWithoutDiscount}</OldPrice>
        <LmrText textStyle="lg" weight="emphasized" style={styles.amount}>
          {price}
        </LmrText>
      </PriceLine>
      <LmrText textStyle="xs" style={[styles.suffix, styles.secondary]}>
        {priceSuffix(isWholeStay).trim()}
      </LmrText>
    </View>
  );
};

/**
 * Growing and aligning to the end keep the price at the card's far edge, also when it wraps below
 * the reviews.
 */
const sheet = LmrDynamicStyleSheet.create({
  price: { flexGrow: 1, alignItems: 'flex-end' },
  amount: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  suffix: { lineHeight: tokens.lineHeightXs },
  secondary: { color: colors.textSecondaryColor },
  notAvailable: { marginStart: 'auto', lineHeight: tokens.lineHeightSm },
});
