/*
 * Draws a pressable box with the chosen label and a downward chevron. It holds no state and opens
 * nothing itself: the press handler arrives with the other touchable props and goes straight to
 * `LmrTouchable`, so the owner opens the list and passes the new label back.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { LmrIcon } from './LmrIcon';
import { LmrText } from './LmrText';
import { LmrTouchable, type LmrTouchableProps } from './LmrTouchable';
import { colors, outline, tokens } from './tokens';

type LmrSelectFieldProps = Omit<LmrTouchableProps, 'children'> & {
  /** What is chosen; empty while nothing is. */
  label?: string;
  height?: number;
  borderBottomColor?: string;
  style?: StyleProp<ViewStyle>;
};

const sheet = LmrDynamicStyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
    borderRadius: tokens.borderRadiusXs,
    borderWidth: tokens.borderSizeSm,
    borderColor: outline,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint03 },
  },
  label: { flex: 1 },
});

/** Looks like a field, shows the choice and opens the list of choices. */
export const LmrSelectField = ({
  label = '',
  height = 48,
  borderBottomColor,
  style,
  ...rest
}: LmrSelectFieldProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Order matters here. `style` comes last in the array, so it can override `height` and the
  // border colour, and `rest` comes after the accessibility props, so a caller can replace the
  // spoken label, which would otherwise be the bare choice.
  return (
    <LmrTouchable
      accessibilityLabel={label}
      accessibilityRole="button"
      style={[styles.field, { height }, borderBottomColor !== undefined && { borderBottomColor }, style]}
      {...rest}
    >
      <LmrText numberOfLines={1} style={styles.label}>
        {label}
      </LmrText>
      <LmrIcon icon="chevron-down" small />
    </LmrTouchable>
  );
};
