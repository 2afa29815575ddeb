import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { LazyImage } from '@/shared/ui/LazyImage';
import { pictureAddress } from '@/shared/ui/pictureAddress';
import { cardOnMapShadow } from '../layout/cardOnMapShadow';
import type { SelectedPoi } from '../visit/mapState';

const HEIGHT = 5.5 * tokens.spacingBase;

/** The chosen point of interest, in the place of the hotels. */
export const MapPoiCard = ({ name, type, image_url }: SelectedPoi) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.card}>
      {Boolean(image_url) && (
        <View style={styles.picture}>
          <LazyImage
            alt=""
            height={HEIGHT}
            image={pictureAddress(image_url!, HEIGHT, HEIGHT)}
            style={styles.image}
          />
        </View>
      )}
      <View style={styles.facts}>
        <LmrText numberOfLines={1} style={styles.name} weight="emphasized">
          {name}
        </LmrText>
        <LmrText numberOfLines={1} style={styles.type} textStyle="sm" weight="emphasized">
          {type}
        </LmrText>
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  card: {
    flexDirection: 'row',
    height: HEIGHT,
    borderRadius: tokens.borderRadiusSm,
    boxShadow: cardOnMapShadow,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint02 },
  },
  picture: {
    width: HEIGHT,
    overflow: 'hidden',
    borderTopStartRadius: tokens.borderRadiusSm,
    borderBottomStartRadius: tokens.borderRadiusSm,
  },
  image: { width: '100%', height: '100%' },
  facts: { flex: 1, justifyContent: 'center', gap: tokens.spacingSm, paddingHorizontal: tokens.spacingBase },
  name: { color: colors.textPrimaryColor },
  type: { color: colors.textSecondaryColor },
});
