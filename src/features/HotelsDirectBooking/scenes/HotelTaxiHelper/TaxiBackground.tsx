/*
 * Fills the area behind the card with the hotel's picture under a veil in the theme's colour,
 * which keeps the text readable. It is positioned absolutely and takes no room in the layout, so
 * it must be rendered before what should lie on top of it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { colors } from '@/shared/kit/tokens';
import { pictureAddress } from '@/shared/ui/pictureAddress';

/** The hotel, just visible behind the writing; a plain ground without a picture. */
export const TaxiBackground = ({ picture }: { picture: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The picture is requested for the window's width, and again when that changes, as on rotation.
  const { width } = useWindowDimensions();
  if (!picture) return <View style={[StyleSheet.absoluteFill, styles.plain]} />;
  return (
    <View style={StyleSheet.absoluteFill}>
      <LmrImage
        alt=""
        resizeMode="cover"
        source={{ uri: pictureAddress(picture, width) }}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
    </View>
  );
};

/**
 * The opacity is the veil's, not the picture's: 0.9 lets a tenth of the picture through in light
 * mode, 0.7 almost a third in dark.
 */
const sheet = LmrDynamicStyleSheet.create({
  plain: { backgroundColor: { light: colors.colorWhite, dark: colors.colorBlack } },
  veil: {
    backgroundColor: {
      light: setOpacity(colors.colorWhite, 0.9),
      dark: setOpacity(colors.colorBlackTint01, 0.7),
    },
  },
});
