import { cloneElement, isValidElement, type ReactElement } from 'react';
import {
  type AccessibilityValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { LmrText } from './LmrText';
import { LmrTouchable } from './LmrTouchable';
import { colors, tokens } from './tokens';
import { reachAround } from './touchSize';

/** `outline` stands on a page or a card, `fill` where an outline would be one line too many. */
export const CHIP_TYPES = { outline: 'outline', fill: 'fill' } as const;

type AccessoryView = ReactElement<{ style?: StyleProp<TextStyle> }>;

type LmrChipProps = {
  label: string;
  accessibilityLabel?: string;
  /** For a label that leaves out what the chip says. */
  accessibilityValue?: AccessibilityValue;
  onPress?: () => void;
  selected?: boolean;
  disabled?: boolean;
  type?: keyof typeof CHIP_TYPES;
  /** The outer box: margins. */
  style?: StyleProp<ViewStyle>;
  /** The pill itself. */
  innerChipStyle?: StyleProp<ViewStyle>;
  /** Usually a small icon. It takes the colour of the label unless it brings its own. */
  leadingAccessoryView?: AccessoryView | null;
  trailingAccessoryView?: AccessoryView | null;
  testID?: string;
};

const HEIGHT = 32;
/** How far around a chip a finger may land: a row that scrolls mustn't cut it off. */
export const CHIP_REACH = reachAround(HEIGHT);

const sheet = LmrDynamicStyleSheet.create({
  /** Gives the keyboard's focus ring the shape of the pill. */
  outer: { borderRadius: tokens.borderRadiusPill },
  pill: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1.5 * tokens.spacingSm,
    paddingHorizontal: tokens.spacingBase,
    borderRadius: tokens.borderRadiusPill,
    borderWidth: tokens.borderSizeSm,
  },
  outline: {
    backgroundColor: colors.backgroundColor,
    borderColor: { light: colors.colorZephGrayTint05, dark: colors.colorBlackTint04 },
  },
  fill: {
    backgroundColor: { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint03 },
    borderColor: 'transparent',
  },
  selected: { backgroundColor: colors.colorFern, borderColor: colors.colorFern },
  label: { color: colors.textPrimaryColor, flexShrink: 1 },
  selectedLabel: { color: colors.colorWhite },
  disabledLabel: { color: colors.textQuaternaryColor },
});

const accessory = (view: AccessoryView | null | undefined, color: string) =>
  isValidElement(view) ? cloneElement(view, { style: [{ color }, view.props.style] }) : null;

export const LmrChip = ({
  label,
  accessibilityLabel = label,
  accessibilityValue,
  onPress,
  selected = false,
  disabled = false,
  type = 'outline',
  style,
  innerChipStyle,
  leadingAccessoryView,
  trailingAccessoryView,
  testID,
}: LmrChipProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const labelStyle = StyleSheet.flatten([
    styles.label,
    disabled && styles.disabledLabel,
    selected && styles.selectedLabel,
  ]);
  return (
    <LmrTouchable
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected }}
      accessibilityValue={accessibilityValue}
      disabled={disabled}
      hitSlop={CHIP_REACH}
      onPress={onPress}
      style={[styles.outer, style]}
      testID={testID}
    >
      <View style={[styles.pill, styles[type], selected && styles.selected, innerChipStyle]}>
        {accessory(leadingAccessoryView, labelStyle.color)}
        <LmrText numberOfLines={1} style={labelStyle} textStyle="sm">
          {label}
        </LmrText>
        {accessory(trailingAccessoryView, labelStyle.color)}
      </View>
    </LmrTouchable>
  );
};
