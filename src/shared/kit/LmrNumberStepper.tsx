/*
 * Shows a number between a minus and a plus button and reports the wanted value through
 * `onChange`. It keeps no state: the number on screen changes when the parent passes a new
 * `value`. Both buttons come from one inner helper, which is told the next value and whether its
 * limit has been reached.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { LiveText } from './LiveText';
import { LmrIcon } from './LmrIcon';
import { LmrTouchable } from './LmrTouchable';
import { colors, ink, outline, tokens } from './tokens';
import { reachAround } from './touchSize';

type LmrNumberStepperProps = {
  /**
   * Both limits are inclusive: a value equal to one can be shown, and the button leading past it
   * is disabled.
   */
  min: number;
  max: number;
  value: number;
  /**
   * Receives the whole new value, already held within the limits, not the step.
   */
  onChange: (value: number) => void;
  /** What is counted. It isn't drawn: a screen reader says it with each button and with the number. */
  label?: string;
  /** What a screen reader calls the buttons. */
  decreaseButtonLabel: string;
  increaseButtonLabel: string;
};

/**
 * Shared by the buttons, their touch reach and the number's least width, which with equally wide
 * digits keeps the plus button from shifting between, say, 9 and 10.
 */
const SIZE = 36;

const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: tokens.borderRadiusPill,
    borderWidth: tokens.borderSizeSm,
    borderColor: outline,
  },
  disabledButton: { borderColor: colors.lineColor },
  icon: { color: ink.colorZephBlue },
  disabledIcon: { color: { light: colors.colorZephGrayTint05, dark: colors.colorBlackTint04 } },
  value: { minWidth: SIZE, textAlign: 'center', fontVariant: ['tabular-nums'] },
});

/** A number between two buttons. A value outside the limits is shown as it is until it is changed. */
export const LmrNumberStepper = ({
  min,
  max,
  value,
  onChange,
  label = '',
  decreaseButtonLabel,
  increaseButtonLabel,
}: LmrNumberStepperProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // With no label the joined text would start with a space; trimming turns ' 2' into '2'.
  const spoken = (text: string | number) => `${label} ${text}`.trim();
  // Clamping matters for a value that starts outside the limits. With limits 1 to 9 and a value of
  // 12, plus is disabled, and minus asks for 11 and reports 9, so one press brings it back into
  // range.
  const button = (icon: 'minus' | 'plus', name: string, next: number, disabled: boolean) => (
    <LmrTouchable
      accessibilityLabel={spoken(name)}
      disabled={disabled}
      hitSlop={reachAround(SIZE)}
      onPress={() => onChange(clamp(next, min, max))}
      style={[styles.button, disabled && styles.disabledButton]}
    >
      <LmrIcon icon={icon} small style={[styles.icon, disabled && styles.disabledIcon]} />
    </LmrTouchable>
  );
  return (
    <View style={styles.row}>
      {button('minus', decreaseButtonLabel, value - 1, value <= min)}
      <LiveText quietAtFirst accessibilityLabel={spoken(value)} style={styles.value} weight="emphasized">
        {value}
      </LiveText>
      {button('plus', increaseButtonLabel, value + 1, value >= max)}
    </View>
  );
};

export { LmrNumberStepper as LmrStepper };
