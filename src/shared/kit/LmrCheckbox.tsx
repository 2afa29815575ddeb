/*
 * Draws a square checkbox that shows whatever `checked` says and keeps no state: a press only asks
 * for the opposite value, and the tick changes once the owner passes it back.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { LmrIcon } from './LmrIcon';
import { colors, outline, tokens } from './tokens';
import { reachAround } from './touchSize';

type LmrCheckboxProps = {
  checked: boolean;
  onChange?: (checked: boolean) => void;
  /**
   * Required, because the box has no text of its own that could be read out.
   */
  accessibilityLabel: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * `reachAround` works out from this how far outside the box a press still counts, so the two stay
 * in step.
 */
const SIZE = 24;

const sheet = LmrDynamicStyleSheet.create({
  box: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: tokens.borderRadiusXs,
    borderWidth: tokens.borderSizeLg,
    borderColor: outline,
    backgroundColor: colors.backgroundColor,
  },
  checked: { borderColor: colors.primaryColor, backgroundColor: colors.primaryColor },
  disabled: {
    borderColor: { light: colors.colorZephGrayTint05, dark: colors.colorBlackTint04 },
    backgroundColor: colors.softGroundColor,
  },
  tick: { color: { light: colors.colorWhite, dark: colors.colorBlack } },
  disabledTick: { color: colors.textQuaternaryColor },
});

/**
 * Later styles win. A box that is both checked and disabled takes the disabled colours but keeps
 * its tick, in `disabledTick`, and the caller's `style` has the last word.
 */
export const LmrCheckbox = ({
  checked,
  onChange,
  accessibilityLabel,
  disabled = false,
  style,
  testID,
}: LmrCheckboxProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      hitSlop={reachAround(SIZE)}
      onPress={() => onChange?.(!checked)}
      style={[styles.box, checked && styles.checked, disabled && styles.disabled, style]}
      testID={testID}
    >
      {checked && <LmrIcon icon="tick" small style={[styles.tick, disabled && styles.disabledTick]} />}
    </Pressable>
  );
};
