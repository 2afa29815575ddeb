/*
 * Shows the price of a rate beside its select button, with the other way of counting it (a night
 * or the whole stay) where there is one, and a line on what is included. All values come in as
 * props, so the bar follows whatever rate its parent passes. An empty policyInfo leaves its line
 * out.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import type { NightType } from '@/store/model/filters';
import type { Price } from '@/store/model/prices';
import { SeparatedRow } from '../SeparatedRow';
import { priceUnit, shownPrice } from '../shownPrice';
import { otherPrice } from './otherPrice';
import { SheetSelectButton } from './SheetSelectButton';

type RateDetailsBookBarProps = {
  /**
   * A rate without a price is treated as an empty one, so the fields can be read without a check.
   */
  price?: Price;
  /** What the price includes. */
  policyInfo?: string | null;
  nightType?: NightType;
  /**
   * Expected to be at least 1: RateToBook leaves the bar out for a stay of 0 nights.
   */
  totalNights: number;
  onSelect: () => void;
};

/** Stands at the foot of a rate's details: its price, and the button that books it. */
export const RateDetailsBookBar = ({
  price = {},
  policyInfo,
  nightType,
  totalNights,
  onSelect,
}: RateDetailsBookBarProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // For 1 night both prices would be the same, so this is undefined. When prices are compared by
  // night, a stay of 3 nights gives the total with the text for exactly 3; from 9 nights on, one
  // text takes the number as an argument.
  const other = otherPrice(price, nightType, totalNights);
  return (
    <View style={styles.bar}>
      <View style={styles.texts}>
        <SeparatedRow>
          <LmrText weight="emphasized" style={styles.price}>
            {shownPrice(price, nightType)}{' '}
            <LmrText textStyle="xs" style={styles.secondary}>
              {priceUnit(nightType, totalNights)}
            </LmrText>
          </LmrText>
          {other && (
            <LmrText textStyle="xs" style={styles.secondary}>
              {other}
            </LmrText>
          )}
        </SeparatedRow>
        {Boolean(policyInfo) && (
          <LmrText textStyle="xs" style={styles.secondary}>
            {policyInfo}
          </LmrText>
        )}
      </View>
      <SheetSelectButton spinnerLocation="rateDetailSticky" testID="goToDBookBtn" onSelect={onSelect} />
    </View>
  );
};

/**
 * The texts take the width that the button leaves and wrap within it. Digits of equal width keep
 * the price from shifting when it changes.
 */
const sheet = LmrDynamicStyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingBase,
    paddingHorizontal: tokens.spacingBase,
    paddingVertical: tokens.spacingMd,
    borderTopWidth: tokens.borderSizeSm,
    borderTopColor: colors.lineColor,
  },
  texts: { flex: 1 },
  price: { lineHeight: tokens.lineHeightBase, fontVariant: ['tabular-nums'] },
  secondary: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
});
