import { StyleSheet } from 'react-native';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/** Stands at the end of a modal's bar, its text in line with the page below. */
export const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <LmrTextButton onPress={onPress} style={styles.button} title={translate('hdb_clear')} />
);

const styles = StyleSheet.create({ button: { marginEnd: tokens.spacingMd } });
