/*
 * Draws one line of the payment schedule, a label and its amount, set at the end of the row. A
 * payment that carries an explanation gets an information icon and becomes pressable; the press
 * hands the text to the parent, which shows it. The colour comes from the back end and applies
 * only when the payment differs from its baseline.
 */
import { StyleSheet } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import type { ScheduledPayment } from '@/store/model/prices';
import { inkByName } from '../inkByName';

type PayItemProps = {
  label: string;
  payment: ScheduledPayment;
  /** A press explains the payment, where it comes with an explanation. */
  onExplain: (explanation: string) => void;
};

/** What is paid now, or on arrival. */
export const PayItem = ({ label, payment, onExplain }: PayItemProps) => {
  const { text, color, baselineDelta = 'neutral', info } = payment;
  const scheme = useLmrColorScheme();
  // A payment without baselineDelta counts as neutral, so its colour is ignored even if one was
  // sent. For the others inkByName may still find no colour, and the text then keeps its default.
  const shownColor = baselineDelta === 'neutral' ? undefined : inkByName(color, scheme);
  // Used for label and amount alike, so both change colour together. False in a style array is
  // skipped.
  const style = [styles.text, shownColor !== undefined && { color: shownColor }];
  // Decides both the press and the icon, so the icon doesn't promise a text that isn't there.
  // Holding it in a constant also lets TypeScript know inside the closure that it is a string.
  const explanation = info?.text;

  return (
    <LmrTouchable
      style={styles.row}
      hitSlop={reachAround(tokens.lineHeightSm)}
      onPress={explanation ? () => onExplain(explanation) : undefined}
    >
      <LmrText textStyle="sm" style={[style, styles.label]}>
        {label}
      </LmrText>
      <LmrText textStyle="sm" style={style}>
        {text}
      </LmrText>
      {explanation && (
        <LmrIcon
          icon="information-circle"
          small
          style={[styles.icon, { color: ink.colorZephGrayTint02[scheme] }]}
        />
      )}
    </LmrTouchable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    marginTop: tokens.spacingMd,
  },
  text: { lineHeight: tokens.lineHeightSm, fontVariant: ['tabular-nums'] },
  label: { flexShrink: 1, marginEnd: tokens.spacingBase },
  icon: { marginStart: tokens.spacingSm },
});
