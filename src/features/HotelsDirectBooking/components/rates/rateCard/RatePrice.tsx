/*
 * Makes the price of a rate one touchable: the old price on top, then the present price, its unit
 * and an information icon in a line. The night type goes to shownPrice and priceUnit alike, so the
 * figure and its unit speak of the same thing. Nothing is opened here; a press goes to onPress.
 */
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import type { NightType } from '@/store/model/filters';
import type { Rate } from '@/store/model/prices';
import { cugDealOf } from '../cugDealOf';
import { OldPrice, PriceLine } from '../PriceLine';
import { priceUnit, shownPrice } from '../shownPrice';

export type RatePriceProps = {
  rate: Rate;
  nightType?: NightType;
  /**
   * Matters for the unit; the price itself is picked without it.
   */
  totalNights: number;
  /** Opens what the price is made of. */
  onPress: () => void;
};

/**
 * A deal from cugDealOf goes before a coupon: with £100 from the first and £90 from the second,
 * the old price is £100. If that deal has no old price, the coupon's isn't tried. Without deals
 * the result is undefined.
 */
const priceBefore = (rate: Rate) => {
  const cugDeal = cugDealOf(rate);
  return cugDeal ? cugDeal.priceWithoutDiscount : rate.couponDeal?.priceWithoutCoupon;
};

/** The price to pay, under what it was without the deal. */
export const RatePrice = ({ rate, nightType, totalNights, onPress }: RatePriceProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrTouchable
      accessibilityHint={translate('hdb_bottom_sheet_price_breakdown')}
      hitSlop={reachAround(tokens.lineHeightXl)}
      onPress={onPress}
      style={styles.prices}
    >
      <OldPrice textStyle="base">{priceBefore(rate)}</OldPrice>
      <PriceLine>
        <LmrText textStyle="xl" weight="emphasized" style={styles.price}>
          {shownPrice(rate.price, nightType)}
        </LmrText>
        <LmrText textStyle="xs" style={styles.unit}>
          {priceUnit(nightType, totalNights)}
        </LmrText>
        <LmrIcon icon="information-circle" small style={styles.info} />
      </PriceLine>
    </LmrTouchable>
  );
};

/**
 * Tabular figures share one width, so prices of the same length take the same room.
 */
const sheet = LmrDynamicStyleSheet.create({
  prices: { flexShrink: 1, alignItems: 'flex-end' },
  price: { lineHeight: tokens.lineHeightXl, fontVariant: ['tabular-nums'] },
  unit: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
  info: { color: ink.colorZephGrayTint03 },
});
