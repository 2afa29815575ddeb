/*
 * Fills the panel with a spinner and a line of text while places are being searched for; it takes
 * no props and holds no state, so the caller decides when it comes and goes.
 */
import { StyleSheet, View } from 'react-native';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

export const SearchingPlaces = () => (
  <View style={styles.area}>
    <LmrSpinner />
    <LmrText style={styles.text} weight="emphasized">
      {translate('hdb_searching_for_destinations')}
    </LmrText>
  </View>
);

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: tokens.spacingBase, paddingVertical: tokens.spacingXxl },
  text: { lineHeight: tokens.lineHeightBase, textAlign: 'center' },
});
