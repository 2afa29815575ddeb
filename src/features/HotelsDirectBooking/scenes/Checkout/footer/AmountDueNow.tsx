import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import type { AmountDue } from './amountDue';

type AmountDueNowProps = AmountDue & {
  /** Opens or closes the price breakdown. */
  onPress: () => void;
};

export const AmountDueNow = ({ amount, lines, onPress }: AmountDueNowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrTouchable onPress={onPress}>
      <LmrText textStyle="lg" weight="emphasized" style={styles.amount}>
        {amount}
      </LmrText>
      {lines.map((line, index) => (
        <View key={line} style={styles.row}>
          <LmrText textStyle="xs" style={styles.line}>
            {line}
          </LmrText>
          {index === lines.length - 1 && <LmrIcon icon="information-circle" small style={styles.icon} />}
        </View>
      ))}
    </LmrTouchable>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  amount: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  line: { flexShrink: 1, color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
  icon: { color: ink.colorZephGrayTint03 },
});
