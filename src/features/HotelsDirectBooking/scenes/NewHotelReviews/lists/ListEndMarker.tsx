import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/** Says that a list is at its end, in the middle of a thin line. */
export const ListEndMarker = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.marker}>
      <View style={styles.line} />
      <LmrText textStyle="xs" style={styles.text}>
        {translate('hdb_hotelsbrowsed_end')}
      </LmrText>
      <View style={styles.line} />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  marker: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    paddingVertical: tokens.spacingLg,
  },
  line: { flex: 1, height: tokens.borderSizeSm, backgroundColor: colors.lineColor },
  text: { color: colors.textQuaternaryColor, lineHeight: tokens.lineHeightXs },
});
