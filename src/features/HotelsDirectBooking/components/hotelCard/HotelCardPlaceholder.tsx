/*
 * Draws a still card of the same width and photo height as a real one, both from the hook that
 * follows the window. The photo area holds one bar for the name at its foot, and the description
 * below it holds the other bars. Each bar takes the shared bar style first and its own after it,
 * so that its own width, height or colour wins.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { cardMargin, photoOverlap, useCardSize } from './cardSize';

/** A card without a hotel: bars in the places of its lines. Put the two side by side when either changes. */
export const HotelCardPlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { width, photoHeight } = useCardSize();
  return (
    <View style={[styles.card, { width }, style]}>
      <View style={[styles.photo, { height: photoHeight }]}>
        <View style={[styles.bar, styles.name]} />
      </View>
      <View style={styles.description}>
        <View style={[styles.bar, styles.rating]} />
        <View style={styles.offer}>
          <View style={[styles.bar, styles.distance]} />
          <View style={[styles.bar, styles.price]} />
        </View>
        <View style={[styles.bar, styles.features]} />
      </View>
    </View>
  );
};

/**
 * The margins above and below fill a bar up to the extra small line height: were that 16, each
 * would be 2. Changing this number therefore leaves the room taken by an ordinary bar as it is.
 */
const BAR = 12;

/**
 * The description is drawn up over the photo by the overlap, and the photo's bottom padding
 * contains the same overlap, so the name bar stays clear of it. Change both together. The name and
 * price bars set a height of their own but keep the shared margins.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: {
    marginHorizontal: cardMargin,
    borderRadius: tokens.borderRadiusSm,
    overflow: 'hidden',
    backgroundColor: colors.backgroundColor,
  },
  photo: {
    justifyContent: 'flex-end',
    paddingHorizontal: tokens.spacingBase,
    paddingBottom: photoOverlap + tokens.spacingMd + 1.5 * tokens.spacingSm,
    backgroundColor: colors.photoGroundColor,
  },
  description: {
    marginTop: -photoOverlap,
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundColor,
  },
  /** The lines are as high as the card's, the bars in them a little lower. */
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: tokens.lineHeightLg,
    marginTop: tokens.spacingMd,
  },
  bar: {
    height: BAR,
    marginVertical: (tokens.lineHeightXs - BAR) / 2,
    borderRadius: tokens.spacingSm,
    backgroundColor: colors.softGroundColor,
  },
  name: {
    width: '50%',
    height: tokens.lineHeightXs,
    backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlackTint04 },
  },
  rating: { width: '40%' },
  distance: { width: '36%' },
  price: { width: '30%', height: tokens.lineHeightSm },
  features: { top: tokens.spacingSm / 2, width: '45%', alignSelf: 'flex-end' },
});
