import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { cardMargin, cardWidth, photoHeight, photoOverlap } from '../../../components/hotelCard/cardSize';

/** Three cards without a hotel, where the first results will stand. */
export const HotelCardPlaceholders = () => (
  <>
    <HotelCardPlaceholder />
    <HotelCardPlaceholder />
    <HotelCardPlaceholder />
  </>
);

/** Bars in the places of a card's lines: put the two side by side when either changes. */
const HotelCardPlaceholder = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.card}>
      <View style={styles.photo}>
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

const BAR = 12;

const sheet = LmrDynamicStyleSheet.create({
  card: {
    width: cardWidth,
    marginTop: tokens.spacingBase,
    marginHorizontal: cardMargin,
    borderRadius: tokens.borderRadiusSm,
    overflow: 'hidden',
    backgroundColor: colors.backgroundColor,
  },
  photo: {
    height: photoHeight,
    justifyContent: 'flex-end',
    paddingHorizontal: tokens.spacingBase,
    paddingBottom: photoOverlap + tokens.spacingMd + 1.5 * tokens.spacingSm,
    backgroundColor: { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint03 },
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
    backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlackTint03 },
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
