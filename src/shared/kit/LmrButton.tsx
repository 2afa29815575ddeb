/*
 * Draws a button with a title, an icon or both, in the look of its type. The look is worked out
 * from type, theme and disabled state, then its colours are resolved for the current appearance.
 * Colours and radius given by the caller replace those of the look, and `style` comes after them
 * all. The exported button is the inner one wrapped by `withTheme`, so a theme set further up
 * reaches it as a property.
 */
import { StyleSheet, View } from 'react-native';
import { useLmrDynamicValue } from './appearance';
import { BUTTON_TYPES, type ButtonType, lookOfButton } from './buttonLooks';
import { DirectedIcon, type IconName } from './LmrIcon';
import { LmrText } from './LmrText';
import { LmrTouchable, type LmrTouchableProps } from './LmrTouchable';
import { type LmrTheme, withTheme } from './theme';
import { tokens } from './tokens';
import { reachAround } from './touchSize';

export { BUTTON_TYPES, type ButtonType };

export const ICON_ALIGNMENTS = { leading: 'leading', trailing: 'trailing' } as const;
export type IconAlignment = keyof typeof ICON_ALIGNMENTS;

export type LmrButtonProps = Omit<LmrTouchableProps, 'children'> & {
  type?: ButtonType;
  title?: string;
  icon?: IconName;
  iconAlignment?: IconAlignment;
  /** Draws the icon in a circle, without the title. */
  iconOnly?: boolean;
  large?: boolean;
  theme?: LmrTheme;
  borderRadius?: number;
  backgroundColor?: string;
  borderColor?: string;
};

/**
 * Used both for the least height and for the touch area around a regular button, so the two stay
 * in step when it changes.
 */
const HEIGHT = 34;
const LARGE_HEIGHT = 48;

const LmrButtonWithoutTheme = ({
  type = 'primary',
  title = '',
  icon,
  iconAlignment,
  iconOnly = false,
  disabled = false,
  large = false,
  theme,
  accessibilityLabel,
  borderRadius = iconOnly ? tokens.borderRadiusPill : tokens.borderRadiusSm,
  backgroundColor,
  borderColor,
  style,
  ...rest
}: LmrButtonProps) => {
  // Callers may pass a type that the compiler hasn't checked. It stops here with the list of valid
  // names, before a look is searched for.
  if (!Object.hasOwn(BUTTON_TYPES, type)) {
    const validTypes = Object.keys(BUTTON_TYPES).join(', ');
    throw new Error(`"${type}" is not a valid button type. Valid types are ${validTypes}`);
  }
  const look = lookOfButton(type, theme, disabled);
  const surfaceColor = useLmrDynamicValue(look.backgroundColor);
  // The look alone decides whether there is a border: a `borderColor` from the caller recolours
  // it, but the width stays 0 where the look has none.
  const outlineColor = useLmrDynamicValue(look.borderColor);
  const color = useLmrDynamicValue(look.textColor);
  const sizeStyle = large ? styles.large : styles.regular;
  // Takes the text's colour, so icon and title change together with type, theme and disabled
  // state.
  const iconView = icon && <DirectedIcon icon={icon} small={!large} style={{ color }} />;

  // With `iconOnly` the least width equals the least height, 34 or 48, and the padding goes, so
  // that the pill radius gives a circle. The title isn't drawn then but still names the button for
  // screen readers. An icon without an alignment stands in front. What remains in `rest` comes
  // last and can replace the properties set before it, such as `hitSlop`.
  return (
    <LmrTouchable
      accessibilityLabel={accessibilityLabel || title}
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={disabled}
      hitSlop={large ? undefined : reachAround(HEIGHT)}
      style={[
        styles.surface,
        sizeStyle,
        iconOnly && { minWidth: sizeStyle.minHeight, paddingHorizontal: 0, paddingVertical: 0 },
        {
          borderRadius,
          backgroundColor: backgroundColor ?? surfaceColor,
          borderColor: borderColor ?? outlineColor,
          borderWidth: look.borderColor ? tokens.borderSizeSm : 0,
        },
        style,
      ]}
      {...{ accessibilityStates: disabled ? ['disabled'] : [] }}
      {...rest}
    >
      <View style={styles.content}>
        {iconAlignment !== 'trailing' && iconView}
        {!iconOnly && title !== '' && (
          <LmrText
            emphasize
            numberOfLines={2}
            style={[styles.title, { color }]}
            textStyle={large ? 'base' : 'sm'}
          >
            {title}
          </LmrText>
        )}
        {iconAlignment === 'trailing' && iconView}
      </View>
    </LmrTouchable>
  );
};

/**
 * Heights are minimums, so a title of two lines makes the button grow instead of being cut off.
 */
const styles = StyleSheet.create({
  surface: { alignItems: 'center', justifyContent: 'center' },
  // The room above and below counts where a long title takes two lines.
  regular: {
    minHeight: HEIGHT,
    minWidth: 68,
    paddingHorizontal: tokens.spacingMd + tokens.spacingSm,
    paddingVertical: 6,
  },
  large: {
    minHeight: LARGE_HEIGHT,
    minWidth: LARGE_HEIGHT,
    paddingHorizontal: tokens.spacingBase,
    paddingVertical: tokens.spacingMd,
  },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: tokens.spacingMd },
  title: { flexShrink: 1, textAlign: 'center' },
});

export const LmrButton = withTheme(LmrButtonWithoutTheme);

/** The same button by a second name, which no screen uses. */
export { LmrButton as LmrButtonV2 };
