import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { Rule } from '@/shared/kit/Rule';
import { colors, tokens } from '@/shared/kit/tokens';
import { styleReplacement } from '@/shared/translations/styledText';
import { translate } from '@/shared/translations/translate';

const Title = ({ placeName }: { placeName: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const text = translate('hdb_searchPageError_label_filters_other_hotels_near_location_withTag');
  return (
    <LmrText style={styles.title}>
      {styleReplacement(
        // The function keeps a "$" in the name from being read as a reference.
        text.replace('{location}', () => placeName),
        'style0',
        styles.place,
      )}
    </LmrText>
  );
};

/** "Other hotels near Lisbon": above the first hotel outside the place, or beside the hotel, that was searched for. */
export const NearbyDivider = ({ placeName }: { placeName?: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.divider}>
      <Rule />
      {placeName && <Title placeName={placeName} />}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  divider: {
    gap: tokens.spacingBase,
    paddingTop: tokens.spacingMd,
    paddingBottom: tokens.spacingBase,
    paddingHorizontal: tokens.spacingBase,
  },
  title: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightBase },
  place: { color: colors.textPrimaryColor },
});
