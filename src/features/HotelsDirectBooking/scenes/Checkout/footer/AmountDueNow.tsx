/*
 * Shows the amount due with its explaining lines as one touchable area that opens or closes the
 * price breakdown.
 */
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

/**
 * Each line is its own key, so no two may be equal. The icon sits inside the last line after a
 * no-break space, which keeps it from wrapping alone; with no lines there is no icon.
 */
export const AmountDueNow = ({ amount, lines, onPress }: AmountDueNowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrTouchable onPress={onPress}>
      <LmrText textStyle="lg" weight="emphasized" style={styles.amount}>
        {amount}
      </LmrText>
      {lines.map((line, index) => (
        <LmrText key={line} textStyle="xs" style={styles.line}>
          {line}
          {index === lines.length - 1 && (
            <>
              {'\u00A0'}
              <LmrIcon icon="information-circle" small style={styles.icon} />
            </>
          )}
        </LmrText>
      ))}
    </LmrTouchable>
  );
};

/**
 * Digits of equal width keep the amount from shifting sideways when it changes.
 */
const sheet = LmrDynamicStyleSheet.create({
  amount: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  line: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
  /** In the line, and so as high as its letters. */
  icon: { color: ink.colorZephGrayTint03, fontSize: tokens.textXsFontSize },
});
