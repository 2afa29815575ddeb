import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';

type ImageCountDotsProps = {
  totalItems?: number;
  /** Counted from 0. */
  currentItem?: number;
  style?: StyleProp<ViewStyle>;
};

/** Says how many photos there are, and which one is in view. */
export const ImageCountDots = ({ totalItems = 1, currentItem = 1, style }: ImageCountDotsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View pointerEvents="none" style={[styles.row, style]}>
      {Array.from({ length: totalItems }, (_, item) => (
        <View key={item} style={[styles.dot, item === currentItem && styles.current]} />
      ))}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: 1.5 * tokens.spacingSm,
    height: 1.5 * tokens.spacingSm,
    marginHorizontal: tokens.spacingSm / 2,
    borderRadius: tokens.spacingSm,
    // A thin edge parts it from a bright photo: a shadow under each would be dear.
    borderWidth: tokens.borderSizeSm / 2,
    borderColor: setOpacity(colors.colorBlack, 0.3),
    backgroundColor: setOpacity(colors.colorWhite, 0.7),
  },
  current: { width: tokens.spacingMd, height: tokens.spacingMd, backgroundColor: colors.colorWhite },
});
