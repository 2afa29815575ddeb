import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { NAV_REACH } from '@/shared/kit/LmrHorizontalNav';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { useLmrTheme } from '@/shared/kit/theme';
import { colors, ink, tokens } from '@/shared/kit/tokens';

type CrosslinkNavItemProps = {
  id: string;
  onPress: () => void;
  title: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  /** Set by the navigation. The item already chosen can't be pressed. */
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Gives way to the colours of a chosen or disabled item. */
  textStyle?: StyleProp<TextStyle>;
  small?: boolean;
};

/** A way to the results of another kind of search. */
export const CrosslinkNavItem = ({
  onPress,
  title,
  accessibilityLabel = title,
  disabled = false,
  selected = false,
  style,
  textStyle,
  small = false,
}: CrosslinkNavItemProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { horizontalNavSelectedTextColor: themed } = useLmrTheme() ?? {};
  return (
    <LmrTouchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      accessibilityState={{ selected }}
      disabled={disabled}
      hitSlop={{ top: NAV_REACH, bottom: NAV_REACH }}
      // Not disabled: a screen reader would call the chosen one unavailable.
      onPress={selected ? undefined : onPress}
    >
      <View style={[styles.box, small && styles.smallBox, style]}>
        <LmrText
          numberOfLines={1}
          style={[
            styles.label,
            textStyle,
            selected && [styles.selected, themed && { color: themed }],
            disabled && styles.disabled,
          ]}
          textStyle={small ? 'sm' : 'base'}
          weight="emphasized"
        >
          {Platform.OS === 'android' ? title.toUpperCase() : title}
        </LmrText>
      </View>
    </LmrTouchable>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  box: {
    height: tokens.spacingXl + tokens.spacingSm - tokens.borderSizeLg,
    alignItems: 'center',
    justifyContent: 'center',
  },
  smallBox: { height: tokens.spacingXl - tokens.borderSizeSm - tokens.borderSizeLg },
  label: { paddingHorizontal: tokens.spacingBase },
  selected: { color: colors.primaryColor },
  disabled: { color: ink.colorZephGrayTint04 },
});
