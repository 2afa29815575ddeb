/*
 * Lays out the name and type of a selected point of interest, one line each, beside its picture.
 * Frame and picture come from CardOnMap. An empty image_url is turned into undefined, because
 * CardOnMap shows a no-image picture for an empty string and leaves the picture out only for
 * undefined.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { CardOnMap } from '../layout/CardOnMap';
import type { SelectedPoi } from '../visit/mapState';

/** The chosen point of interest, in the place of the hotels. */
export const MapPoiCard = ({ name, type, image_url }: SelectedPoi) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <CardOnMap picture={image_url || undefined}>
      <View style={styles.facts}>
        <LmrText numberOfLines={1} style={styles.name} weight="emphasized">
          {name}
        </LmrText>
        <LmrText numberOfLines={1} style={styles.type} textStyle="sm" weight="emphasized">
          {type}
        </LmrText>
      </View>
    </CardOnMap>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  facts: { flex: 1, justifyContent: 'center', gap: tokens.spacingSm, paddingHorizontal: tokens.spacingBase },
  name: { color: colors.textPrimaryColor },
  type: { color: colors.textSecondaryColor },
});
