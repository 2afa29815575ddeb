import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { LazyImage } from '@/shared/ui/LazyImage';
import { pictureAddress } from '@/shared/ui/pictureAddress';

const HEIGHT = 5.5 * tokens.spacingBase;

type CardOnMapProps = {
  /** Address template; an empty one shows the no-image picture, none leaves the card without. */
  picture?: string;
  /** Beside the picture. */
  children: ReactNode;
};

/** What was chosen on the map, in short. */
export const CardOnMap = ({ picture, children }: CardOnMapProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.card}>
      {picture !== undefined && (
        <View style={styles.picture}>
          <LazyImage
            alt=""
            height={HEIGHT}
            image={pictureAddress(picture, HEIGHT, HEIGHT)}
            style={styles.image}
          />
        </View>
      )}
      {children}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: HEIGHT,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint02 },
    // In the dark, card and map have one colour, and a line parts them.
    boxShadow: {
      light: [{ offsetX: 0, offsetY: 2, blurRadius: 12, color: 'rgba(12,40,48,0.24)' }],
      dark: `0px 0px 0px 1px ${colors.colorBlackTint04}`,
    },
  },
  picture: {
    width: HEIGHT,
    overflow: 'hidden',
    backgroundColor: colors.softGroundColor,
    borderTopStartRadius: tokens.borderRadiusSm,
    borderBottomStartRadius: tokens.borderRadiusSm,
  },
  /** Has no say in the card's height: phones could stretch it to that of the page around it. */
  image: { position: 'absolute', width: '100%', height: '100%' },
});
