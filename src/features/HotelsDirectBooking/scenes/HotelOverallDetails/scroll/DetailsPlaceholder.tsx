/*
 * Draws grey blocks where the photos, name, stay, rating, address and price will appear. It takes
 * no props and reads nothing from the store, so it can be shown before any data is there. The
 * photo block uses the real gallery's height, and the body is pulled up over it with rounded
 * corners, as on the loaded page.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { GALLERY_HEIGHT } from './galleryHeight';

/** The outline of the page until its content is there. */
export const DetailsPlaceholder = () => {
  // `sheet` is declared further down, which works because it is read only when the component
  // renders.
  const styles = useLmrDynamicStyleSheet(sheet);
  // In each style pair the specific style comes second, so that its height replaces that of
  // `line`.
  return (
    <View style={styles.page} testID="details_placeholder" aria-hidden>
      <View style={styles.photo} />
      <View style={styles.body}>
        <View style={[styles.line, styles.name]} />
        <View style={[styles.line, styles.stay]} />
        <View style={[styles.line, styles.rating]} />
        <View style={[styles.line, styles.message]} />
        <View style={[styles.line, styles.address]} />
        <View style={[styles.line, styles.title]} />
        <View style={styles.price} />
      </View>
    </View>
  );
};

const grey = colors.softGroundColor;

/**
 * The body's gap applies between all blocks; the negative top margin of `stay` moves it closer to
 * the name.
 */
const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  photo: { height: GALLERY_HEIGHT, backgroundColor: grey },
  body: {
    flexGrow: 1,
    gap: tokens.spacingBase,
    marginTop: -tokens.spacingLg,
    paddingHorizontal: tokens.spacingBase,
    paddingTop: tokens.spacingLg,
    borderTopStartRadius: tokens.borderRadiusLg,
    borderTopEndRadius: tokens.borderRadiusLg,
    backgroundColor: colors.backgroundColor,
  },
  line: { height: tokens.spacingBase, borderRadius: tokens.borderRadiusXs, backgroundColor: grey },
  name: { width: '70%', height: tokens.spacingLg, marginTop: tokens.spacingSm },
  stay: { width: '65%', marginTop: -tokens.spacingMd },
  rating: { width: '45%', height: tokens.spacingLg },
  message: { width: '55%', height: tokens.spacingLg },
  address: { width: '70%', marginTop: tokens.spacingLg },
  title: { width: '65%', height: tokens.spacingLg, marginTop: tokens.spacingLg + tokens.spacingSm },
  price: {
    height: 4 * tokens.spacingXl,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: grey,
  },
});
