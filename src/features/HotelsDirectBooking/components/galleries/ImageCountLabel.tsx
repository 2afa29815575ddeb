/*
 * Draws the position as white text on a half-transparent pill, and exports the function that words
 * it. The pill itself is kept from screen readers; `PhotoGallery` puts the same wording into the
 * label of each photo.
 */
import { StyleSheet, View } from 'react-native';
import { setOpacity } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';

type ImageCountLabelProps = {
  /** Counted from 1. */
  currentItem?: number;
  totalItems?: number;
};

/** "3/12": which photo is in view, and how many there are. */
export const ImageCountLabel = ({ currentItem = 1, totalItems = 1 }: ImageCountLabelProps) => (
  <View style={styles.pill}>
    {/* Each photo tells a screen reader its own number. */}
    <LmrText
      accessible={false}
      importantForAccessibility="no"
      textStyle="xs"
      weight="emphasized"
      style={styles.text}
    >
      {countText(currentItem, totalItems)}
    </LmrText>
  </View>
);

/**
 * Adds nothing to `current`: a caller with an index from 0 must pass index + 1, so index 2 of 12
 * cells becomes "3/12".
 */
export const countText = (current: number, total: number) => `${current}/${total}`;

/**
 * Tabular digits are equally wide, so the pill keeps its width from 3/12 to 4/12 and grows only
 * with another digit, as from 9/12 to 10/12.
 */
const styles = StyleSheet.create({
  pill: {
    paddingVertical: tokens.spacingSm / 2,
    paddingHorizontal: tokens.spacingMd,
    borderRadius: 10,
    backgroundColor: setOpacity(colors.colorZephGray, 0.8),
  },
  text: { color: colors.colorWhite, lineHeight: tokens.lineHeightXs, fontVariant: ['tabular-nums'] },
});
