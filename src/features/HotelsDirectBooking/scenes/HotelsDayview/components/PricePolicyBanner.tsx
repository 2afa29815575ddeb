import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';

type PricePolicyBannerProps = {
  /** What the prices include; empty to keep the room for it. */
  pricePolicyText: string;
  /** The chips of the filters follow and keep a distance. */
  hasSelectedFilters: boolean;
};

export const PricePolicyBanner = ({ pricePolicyText, hasSelectedFilters }: PricePolicyBannerProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={[styles.block, !hasSelectedFilters && styles.closeToNext]}>
      <LmrText textStyle="xs" style={styles.text}>
        {pricePolicyText}
      </LmrText>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  block: { paddingVertical: tokens.spacingMd, paddingHorizontal: tokens.spacingBase },
  closeToNext: { paddingBottom: 0 },
  text: {
    color: { light: colors.colorZephGray, dark: colors.colorWhite },
    minHeight: tokens.lineHeightXs,
    lineHeight: tokens.lineHeightXs,
  },
});
