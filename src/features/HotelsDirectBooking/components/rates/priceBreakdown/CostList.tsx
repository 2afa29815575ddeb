/*
 * Lists the costs behind one payment in a tinted box with a small arrow on its top edge. Each cost
 * is drawn according to its kind: a members' deal as a badge with its saving, a coupon through
 * CouponRow, anything else as a name and an amount with an optional line below. The order is that
 * of the array, and an empty one would still draw the box, so PaymentScheduleSections leaves the
 * list out in that case.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { CugBadgePlus } from '@/shared/ui/CugBadgePlus';
import { AmountRow } from './AmountRow';
import { CouponRow } from './CouponRow';
import type { Cost } from './costSections';

/** What a payment is for, in a box that points up at its amount. */
export const CostList = ({ costs }: { costs: Cost[] }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.box}>
      <View style={styles.pointer} />
      {costs.map((cost, index) => (
        <CostRow key={index} cost={cost} />
      ))}
    </View>
  );
};

const CostRow = ({ cost }: { cost: Cost }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Narrows the cost to the fields of its kind. There is no default, so a new kind in Cost needs a
  // case here or its row has nothing to show.
  switch (cost.kind) {
    case 'cug': {
      const { cugWithoutLabel, discount, saveAmount } = cost.deal;
      return (
        <AmountRow
          textStyle="base"
          name={
            <CugBadgePlus
              description={cugWithoutLabel}
              discount={discount}
              align="left"
              secondaryStyle={styles.secondBadge}
            />
          }
          amount={saveAmount}
        />
      );
    }
    case 'coupon':
      // No partnerName is passed, so the badge doesn't explain itself on a press here, unlike in
      // PriceBreakdown.
      return <CouponRow textStyle="base" coupon={cost.coupon} />;
    case 'text':
      // Boolean() turns an empty subtitle into false. A bare string must not land in a View, since
      // React Native takes text only inside a text component.
      return (
        <View style={styles.cost}>
          <AmountRow textStyle="base" name={cost.name} amount={cost.amount} />
          {Boolean(cost.subtitle) && (
            <LmrText textStyle="sm" style={styles.subtitle}>
              {cost.subtitle}
            </LmrText>
          )}
        </View>
      );
  }
};

/**
 * Side of the square before it is turned. Moved up by half, 6, its centre lies on the box's top
 * edge; its diagonal is about 17, so the tip stands some 8.5 above the edge, within the margin
 * over the box.
 */
const pointerSize = 12;
/**
 * Shared by box and pointer: with two different colours the lower half of the square would show
 * inside the box.
 */
const boxColor = { light: colors.canvasContrastDay, dark: colors.surfaceElevatedNight };

const sheet = LmrDynamicStyleSheet.create({
  box: {
    gap: tokens.spacingBase,
    marginTop: tokens.spacingBase,
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: boxColor,
  },
  /** A square on its corner, half of it behind the box. */
  pointer: {
    position: 'absolute',
    top: -pointerSize / 2,
    end: tokens.spacingLg,
    width: pointerSize,
    height: pointerSize,
    transform: [{ rotate: '45deg' }],
    backgroundColor: boxColor,
  },
  cost: { gap: tokens.spacingSm },
  subtitle: { lineHeight: tokens.lineHeightSm, color: colors.textSecondaryColor },
  secondBadge: { backgroundColor: { light: colors.surfaceDefaultDay, dark: colors.surfaceDefaultNight } },
});
