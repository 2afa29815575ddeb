/*
 * Shows the total, the price before a drop beside it, and a text button for the breakdown. It
 * keeps no state: the caller says whether the breakdown is open, which turns the chevron and tells
 * screen readers, and a tap goes straight back to the caller.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { OldPrice } from '../../../components/rates/PriceLine';

type TotalPriceProps = {
  total?: string;
  /** Before the price dropped. */
  totalBefore?: string;
  isBreakdownOpen: boolean;
  onPress: () => void;
};

export const TotalPrice = ({ total, totalBefore, isBreakdownOpen, onPress }: TotalPriceProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The two prices are compared as formatted texts. With "€90" now and "€100" before, both appear;
  // with "€90" twice, or without a total, the old one is left out.
  return (
    <>
      <View style={styles.totals}>
        <LmrText textStyle="lg" weight="emphasized" style={styles.total}>
          {total}
        </LmrText>
        {total && total !== totalBefore && <OldPrice>{totalBefore}</OldPrice>}
      </View>
      <LmrTextButton
        title={translate('hdb_price_breakdown')}
        icon={isBreakdownOpen ? 'chevron-down' : 'chevron-up'}
        iconAlignment="trailing"
        accessibilityState={{ expanded: isBreakdownOpen }}
        onPress={onPress}
        style={styles.breakdown}
        testID="price_summary"
      />
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  totals: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: tokens.spacingMd },
  total: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  breakdown: { alignSelf: 'flex-start' },
});
