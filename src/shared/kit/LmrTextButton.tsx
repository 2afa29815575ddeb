/*
 * Draws a pressable title in the look of a link, with an optional icon before or after it. One
 * colour is worked out for both, so icon and title match unless `textProps` restyles the title.
 * What is left in `rest` reaches the touchable after its defaults, so a caller can replace the
 * label, the role or the touch margin.
 */
import { StyleSheet } from 'react-native';
import { useLmrDynamicValue } from './appearance';
import type { IconAlignment } from './LmrButton';
import { DirectedIcon, type IconName } from './LmrIcon';
import { LmrText, type LmrTextProps } from './LmrText';
import { LmrTouchable, type LmrTouchableProps } from './LmrTouchable';
import { getThemeAttributes, type LmrTheme, withTheme } from './theme';
import { colors, ink, tokens } from './tokens';
import { reachAround } from './touchSize';

export type LmrTextButtonProps = Omit<LmrTouchableProps, 'children'> & {
  title: string;
  icon?: IconName;
  iconAlignment?: IconAlignment;
  weight?: LmrTextProps['weight'];
  /**
   * Changes only what is drawn: the touchable's label keeps the title as it was written.
   */
  uppercase?: boolean;
  /** For the title alone: its size, line limit or style. */
  textProps?: LmrTextProps;
  theme?: LmrTheme;
};

const LmrTextButtonWithoutTheme = ({
  title,
  icon,
  iconAlignment = 'leading',
  weight = 'emphasized',
  uppercase = false,
  disabled = false,
  textProps,
  theme,
  style,
  ...rest
}: LmrTextButtonProps) => {
  const themed = getThemeAttributes(['buttonLinkTextColor'], theme);
  // Disabled outranks the theme, and the theme outranks the blue.
  const color = useLmrDynamicValue(
    disabled ? colors.textQuaternaryColor : (themed?.buttonLinkTextColor ?? ink.colorZephBlue),
  );
  const iconView = icon && <DirectedIcon icon={icon} small style={{ color }} />;
  return (
    <LmrTouchable
      accessibilityLabel={title}
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={reachAround(tokens.spacingBase)}
      style={[styles.row, style]}
      {...rest}
    >
      {iconAlignment === 'leading' && iconView}
      <LmrText
        textStyle="sm"
        weight={weight}
        {...textProps}
        style={[styles.title, { color }, textProps?.style]}
      >
        {uppercase ? title.toUpperCase() : title}
      </LmrText>
      {iconAlignment === 'trailing' && iconView}
    </LmrTouchable>
  );
};

/**
 * Native views don't shrink by default: without `flexShrink` a long title would run past the end
 * of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1 },
});

/** An action written as a link, with or without an icon. */
export const LmrTextButton = withTheme(LmrTextButtonWithoutTheme);

export { LmrTextButton as LinkButton };
