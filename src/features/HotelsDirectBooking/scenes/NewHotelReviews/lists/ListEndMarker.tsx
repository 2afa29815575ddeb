/*
 * Draws the translated end text between two rules that share the remaining width equally, which
 * keeps the text in the middle. It takes no props and holds no state: whoever renders it decides
 * when the list has ended. Its styles are resolved by the hook at each render.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { Rule } from '@/shared/kit/Rule';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/** Says that a list is at its end, in the middle of a thin line. */
export const ListEndMarker = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.marker}>
      <Rule style={styles.line} />
      <LmrText textStyle="xs" style={styles.text}>
        {translate('hdb_hotelsbrowsed_end')}
      </LmrText>
      <Rule style={styles.line} />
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
  line: { flex: 1 },
  text: { color: colors.textQuaternaryColor, lineHeight: tokens.lineHeightXs },
});
