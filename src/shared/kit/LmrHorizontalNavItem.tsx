/*
 * Draws a tab's title as a button and colours it by its state. Inside the row, `selected` is
 * cloned in; a chosen item then loses its press handler and takes the selected colour, unless it
 * is also disabled. The exported component is the inner one wrapped in `withTheme`, and the inner
 * one reads `theme` as a prop. `NAV_REACH` ties the item to the row: the row's scrolling area
 * grows by the same amount that the item's touch area does.
 */
import { memoize } from 'es-toolkit/function/memoize';
import { Platform, type StyleProp, type TextStyle, View } from 'react-native';
import { culture } from '@/platform/culture';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { NAV_REACH } from './LmrHorizontalNav';
import { LmrText, type TextWeight } from './LmrText';
import { LmrTouchable, type LmrTouchableProps } from './LmrTouchable';
import { getThemeAttributes, type LmrTheme, makeThemePropType, withTheme } from './theme';
import { colors, ink, tokens } from './tokens';

/**
 * One list serves both the prop type and the lookup in the component, so the two can't drift
 * apart.
 */
export const REQUIRED_THEME_ATTRIBUTES = ['horizontalNavSelectedTextColor'] as const;
export const themePropType = makeThemePropType(REQUIRED_THEME_ATTRIBUTES);

export type LmrHorizontalNavItemProps = Omit<LmrTouchableProps, 'children' | 'id' | 'onPress'> & {
  id: string;
  title: string;
  onPress: () => void;
  /** The item already chosen can't be pressed. */
  selected?: boolean;
  small?: boolean;
  weight?: TextWeight;
  textStyle?: StyleProp<TextStyle>;
  theme?: LmrTheme;
};

/** Android takes some ten milliseconds for each: too long to do it at every draw. */
const inCapitals = memoize((title: string) => title.toLocaleUpperCase(culture.fullLocale), {
  // The locale is part of the key because capitals depend on it: 'Otelin yeri' gives 'OTELIN YERI'
  // in English but 'OTELİN YERİ' under 'tr-TR'. Keyed by title alone, the first result would
  // outlive a change of locale.
  getCacheKey: title => `${culture.fullLocale} ${title}`,
});

/** The lines above and below the row take part in its height. */
const LINES = tokens.borderSizeSm + tokens.borderSizeLg;

/**
 * `smallBox` sets just a height and is laid over `box`, so the centring stays.
 */
const sheet = LmrDynamicStyleSheet.create({
  box: { height: tokens.spacingXl + tokens.spacingSm - LINES, justifyContent: 'center' },
  smallBox: { height: tokens.spacingXl - LINES },
  label: { paddingHorizontal: tokens.spacingBase, textAlign: 'center' },
  disabled: { color: ink.colorZephGrayTint04 },
  selected: { color: colors.primaryColor },
});

/**
 * What lands in `rest`, `id` included, is spread after the touchable's own props, so a caller's
 * `hitSlop` or `accessibilityState` replaces the one set here instead of merging with it.
 */
const LmrHorizontalNavItemWithoutTheme = ({
  title,
  accessibilityLabel,
  disabled = false,
  selected = false,
  small = false,
  weight,
  style,
  textStyle,
  theme,
  onPress,
  ...rest
}: LmrHorizontalNavItemProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const themed = getThemeAttributes(REQUIRED_THEME_ATTRIBUTES, theme);
  // Later styles win: the theme's colour covers the primary one, which remains when the lookup
  // gives nothing.
  const selectedStyle = [styles.selected, themed && { color: themed.horizontalNavSelectedTextColor }];
  return (
    <LmrTouchable
      accessibilityLabel={accessibilityLabel || title}
      accessibilityRole="button"
      accessibilityState={{ selected }}
      disabled={disabled}
      hitSlop={{ top: NAV_REACH, bottom: NAV_REACH }}
      // Not disabled: a screen reader would call the chosen one unavailable.
      onPress={selected ? undefined : onPress}
      {...rest}
    >
      <View style={[styles.box, small && styles.smallBox, style]}>
        <LmrText
          numberOfLines={1}
          style={[styles.label, disabled ? styles.disabled : selected && selectedStyle, textStyle]}
          textStyle={small ? 'sm' : 'base'}
          weight={weight}
        >
          {Platform.OS === 'android' ? inCapitals(title) : title}
        </LmrText>
      </View>
    </LmrTouchable>
  );
};

export const LmrHorizontalNavItem = withTheme(LmrHorizontalNavItemWithoutTheme);
