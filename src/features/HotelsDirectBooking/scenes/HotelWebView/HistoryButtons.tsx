/*
 * Draws the back and forward arrows under the web view and keeps no state of its own.
 * `PartnerWebViewPage` passes in what the web view last reported about its history, and a press
 * goes back there to move the web view. Both flags start false, so both arrows are disabled until
 * the first report.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { spokenName } from '@/shared/translations/spokenNames';

type HistoryButtonsProps = {
  canGoBack: boolean;
  canGoForward: boolean;
  onBack: () => void;
  onForward: () => void;
};

/** Through the pages that were seen in the web view. */
export const HistoryButtons = ({ canGoBack, canGoForward, onBack, onForward }: HistoryButtonsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The colour follows the same flag as `disabled`, so an arrow looks the way it behaves.
  const iconStyle = (isEnabled: boolean) => [styles.icon, isEnabled ? styles.enabled : styles.disabled];
  return (
    <View style={styles.row}>
      <LmrIconButton
        icon="chevron-left"
        accessibilityLabel={spokenName('back')}
        disabled={!canGoBack}
        onPress={onBack}
        iconStyle={iconStyle(canGoBack)}
      />
      <LmrIconButton
        icon="chevron-right"
        accessibilityLabel={spokenName('forward')}
        disabled={!canGoForward}
        onPress={onForward}
        iconStyle={iconStyle(canGoForward)}
      />
    </View>
  );
};

/**
 * The two tints trade places between light and dark: what marks an enabled arrow in one marks a
 * disabled one in the other.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 2 * tokens.spacingXxl },
  icon: { fontSize: tokens.fontSizeXxxl },
  enabled: { color: { light: colors.colorZephGrayTint01, dark: colors.colorZephGrayTint07 } },
  disabled: { color: { light: colors.colorZephGrayTint07, dark: colors.colorZephGrayTint01 } },
});
