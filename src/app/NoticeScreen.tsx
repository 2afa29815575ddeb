/*
 * Draws a placeholder page: a navigation bar titled with the module's name, whose back button
 * calls popPage, above one centred sentence.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import { popPage } from './navigation';
import type { HostProperties } from './payloads';

/** Stands in for a screen that isn't built yet. */
export default function NoticeScreen({ moduleName = '' }: HostProperties) {
  // The sheet is declared further down as a const. That works because it is read while drawing,
  // after the whole module has been evaluated; reading it at module level up here would throw.
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.page}>
      <NavigationBar icon="back" titleText={moduleName} onPress={popPage} fullScreen />
      <View style={styles.notice}>
        <LmrText style={styles.text}>This page isn’t built yet.</LmrText>
      </View>
    </View>
  );
}

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundColor },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: tokens.spacingBase },
  text: { color: colors.textSecondaryColor, textAlign: 'center', lineHeight: tokens.lineHeightBase },
});
