/*
 * Supplies the parts of a list for a single choice: the row with its radio mark, the line between
 * rows, a search field and the text for an empty result. A row only shows the `selected` it is
 * given. The title and radio of a selected row share one colour, taken from the theme if it has
 * one and otherwise the primary colour. Colours inside the sheets are resolved there for light or
 * dark, while those needed outside a sheet go through `useLmrDynamicValue`.
 */
import type { ReactElement, ReactNode } from 'react';
import { cloneElement, memo } from 'react';
import {
  FlatList,
  type ImageStyle,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet, useLmrDynamicValue } from './appearance';
import { LmrIcon } from './LmrIcon';
import { LmrText, type LmrTextProps } from './LmrText';
import { inputDefaults } from './LmrTextInput';
import { LmrTouchable, type LmrTouchableProps } from './LmrTouchable';
import { getThemeAttributes, type LmrTheme, makeThemePropType, withTheme } from './theme';
import { colors, ink, outline, tokens } from './tokens';
import { TOUCH_SIZE } from './touchSize';

/** The framework's own list; the kit adds what is drawn inside it. */
export { FlatList as LmrFlatList };

/**
 * Used both for the prop type and for reading the theme in the row, so the two ask for the same
 * attributes.
 */
export const REQUIRED_THEME_ATTRIBUTES = ['flatListSelectedItemColor'] as const;
export const themePropType = makeThemePropType(REQUIRED_THEME_ATTRIBUTES);

type LmrFlatListItemProps = Omit<LmrTouchableProps, 'children'> & {
  /**
   * Also the row's accessible name, unless the caller passes an `accessibilityLabel`.
   */
  title: string;
  /**
   * Cloned with a margin added to its style, so the element has to pass `style` on to what it
   * draws.
   */
  image?: ReactElement<{ style?: StyleProp<ImageStyle> }>;
  selected?: boolean;
  theme?: LmrTheme;
  /** Laid over the title's own properties; a style among them replaces the title's whole style. */
  titleProps?: LmrTextProps;
};

/**
 * The row has a least height and not a fixed one, so a title that wraps makes it taller instead of
 * being cut.
 */
const itemSheet = LmrDynamicStyleSheet.create({
  row: {
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: tokens.spacingBase,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, lineHeight: tokens.lineHeightBase },
});

/**
 * Placed after the image's own style, so it wins over a `marginEnd` set there.
 */
const IMAGE_MARGIN = { marginEnd: 32 };

/**
 * `rest` is spread after the accessibility properties, so a caller can replace the label, the role
 * or the whole state. A replaced state has to carry `selected` itself.
 */
const LmrFlatListItemWithoutTheme = ({
  title,
  image,
  selected = false,
  theme,
  titleProps,
  ...rest
}: LmrFlatListItemProps) => {
  const styles = useLmrDynamicStyleSheet(itemSheet);
  const themed = getThemeAttributes(REQUIRED_THEME_ATTRIBUTES, theme);
  // The title and the radio take the colour as an inline style, outside the sheet, so it has to be
  // a plain value here.
  const primaryColor = useLmrDynamicValue(colors.primaryColor);
  // `||` and not `??`, because `selected && …` yields `false` for an unselected row, and that must
  // fall through to a real colour as well. Such a row is then handed the primary colour, but
  // neither its title nor its radio uses it.
  const selectedColor = (selected && themed?.flatListSelectedItemColor) || primaryColor;
  return (
    <LmrTouchable
      accessibilityLabel={title}
      accessibilityRole="button"
      accessibilityState={{ selected }}
      {...rest}
    >
      <View style={styles.row}>
        <View style={styles.content}>
          {image && cloneElement(image, { style: [image.props.style, IMAGE_MARGIN] })}
          <LmrText
            style={[styles.title, selected && { color: selectedColor }]}
            textStyle="base"
            {...titleProps}
          >
            {title}
          </LmrText>
        </View>
        <LmrFlatListItemRadio selected={selected} tintColor={selectedColor} />
      </View>
    </LmrTouchable>
  );
};

/** A row of a single choice. Drawn anew only when one of its properties changes. */
export const LmrFlatListItem = memo(withTheme(LmrFlatListItemWithoutTheme));

/**
 * The dot is there even when not selected, only transparent, so a choice changes colours and never
 * the layout. It has no role of its own, since the row already announces the state.
 */
const LmrFlatListItemRadio = ({ selected, tintColor }: { selected: boolean; tintColor: string }) => {
  const styles = useLmrDynamicStyleSheet(radioSheet);
  return (
    <View style={[styles.ring, selected && { borderColor: tintColor }]}>
      <View style={[styles.dot, selected && { backgroundColor: tintColor }]} />
    </View>
  );
};

/**
 * Declared below the component that uses it, which works because it is read only when a row is
 * drawn, after the module has loaded. Inside the border the ring leaves 18, so the dot of 10 has 4
 * around it.
 */
const radioSheet = LmrDynamicStyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    marginStart: tokens.spacingMd,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: outline,
  },
  dot: { width: 10, height: 10, borderRadius: 10, backgroundColor: 'transparent' },
});

/**
 * The platform is asked once, as the module loads. On iOS the line is inset at its start alone and
 * runs to the far edge; elsewhere it is inset on both sides.
 */
const separatorSheet = LmrDynamicStyleSheet.create({
  line: {
    height: 1,
    backgroundColor: colors.lineColor,
    ...(Platform.OS === 'ios' ? { marginStart: tokens.spacingBase } : { marginHorizontal: tokens.spacingMd }),
  },
});

export const LmrFlatListItemSeparator = () => <View style={useLmrDynamicStyleSheet(separatorSheet).line} />;

/**
 * Kept out of the sheet because the input takes its placeholder's colour as a property and not as
 * a style.
 */
const searchPlaceholder = { light: colors.colorZephGrayTint03, dark: colors.colorBlackTint06 };

/**
 * What both platforms share. The wide padding at the start keeps the typed text clear of the icon,
 * which lies over the input.
 */
const searchInput = {
  flex: 1,
  minHeight: TOUCH_SIZE,
  borderRadius: tokens.spacingMd,
  color: colors.textPrimaryColor,
  fontFamily: tokens.fontFamily,
  fontSize: tokens.fontSizeBase,
  paddingStart: tokens.spacingXxl,
  paddingEnd: tokens.spacingMd,
  paddingVertical: tokens.spacingMd,
};

/**
 * The icon is taken out of the row's flow, so the input fills the full width. As it accepts no
 * pointer events, a press on it lands in the input below.
 */
const searchSheet = LmrDynamicStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: tokens.spacingBase,
    marginBottom: tokens.spacingMd,
  },
  input:
    Platform.OS === 'ios'
      ? {
          ...searchInput,
          backgroundColor: {
            light: setOpacity(colors.colorZephGrayTint03, 0.12),
            dark: setOpacity(colors.colorZephGrayTint06, 0.12),
          },
        }
      : {
          ...searchInput,
          marginTop: 2,
          backgroundColor: { light: colors.colorWhite, dark: colors.backgroundTertiaryDarkColor },
          elevation: { light: tokens.elevationSm, dark: 0 },
          // On white ground the elevation alone hardly shows where the field is.
          boxShadow: { light: '0px 1px 3px rgba(12,40,48,0.24)', dark: 'none' },
        },
  icon: {
    position: 'absolute',
    pointerEvents: 'none',
    start: tokens.spacingMd,
    // On Android the input is raised: without a higher place of its own the icon would vanish behind it.
    ...(Platform.OS === 'ios'
      ? { color: ink.colorZephGrayTint03 }
      : { color: colors.primaryColor, zIndex: 100, elevation: tokens.elevationBase }),
  },
});

/**
 * The style is that of the row around the input, for margins and the like; the input's own can't
 * be set from outside.
 */
type LmrFlatListSearchFieldProps = Omit<TextInputProps, 'style'> & { style?: StyleProp<ViewStyle> };

/**
 * `rest` comes last, so a caller can replace the defaults, such as `autoCorrect` or the label.
 * Unless replaced, the label is the placeholder, which keeps the field named after typing has
 * hidden it.
 */
export const LmrFlatListSearchField = ({ style, ...rest }: LmrFlatListSearchFieldProps) => {
  const styles = useLmrDynamicStyleSheet(searchSheet);
  const placeholderColor = useLmrDynamicValue(searchPlaceholder);
  return (
    <View style={[styles.row, style]}>
      <TextInput
        {...inputDefaults}
        accessibilityLabel={rest.placeholder}
        autoCorrect={false}
        placeholderTextColor={placeholderColor}
        style={styles.input}
        {...rest}
      />
      <LmrIcon icon="search" style={styles.icon} />
    </View>
  );
};

/**
 * `style` belongs to the centring box, while the remaining properties go to the text inside it.
 */
type LmrFlatListNoResultsTextProps = Omit<LmrTextProps, 'style'> & {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export const LmrFlatListNoResultsText = ({ children, style, ...rest }: LmrFlatListNoResultsTextProps) => (
  <View style={[noResultsStyles.row, style]}>
    <LmrText {...rest}>{children}</LmrText>
  </View>
);

/**
 * An ordinary style sheet is enough, as nothing in it differs between light and dark.
 */
const noResultsStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: tokens.spacingBase },
});
