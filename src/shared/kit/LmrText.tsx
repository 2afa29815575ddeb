import { type ReactNode, use } from 'react';
import { Platform, type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { HeadingsAround } from './leadReader';
import { type LmrTheme, useLmrTheme } from './theme';
import { colors, tokens } from './tokens';

export const TEXT_STYLES = {
  caps: 'caps',
  xs: 'xs',
  sm: 'sm',
  base: 'base',
  lg: 'lg',
  xl: 'xl',
  xxl: 'xxl',
  xxxl: 'xxxl',
} as const;

export const WEIGHT_STYLES = { regular: 'regular', emphasized: 'emphasized', heavy: 'heavy' } as const;

export type TextStyleName = keyof typeof TEXT_STYLES | 'inherit';
export type TextWeight = keyof typeof WEIGHT_STYLES;

export type LmrTextProps = Omit<TextProps, 'style'> & {
  children?: ReactNode;
  textStyle?: TextStyleName;
  weight?: TextWeight;
  emphasize?: boolean;
  style?: StyleProp<TextStyle>;
  theme?: LmrTheme;
};

/** A size reads the three tokens that bear its name. */
const sizeStyle = (size: 'Caps' | 'Xs' | 'Sm' | 'Base' | 'Lg' | 'Xl' | 'Xxl' | 'Xxxl') => ({
  color: colors.textPrimaryColor,
  // The start of the line: right-to-left layouts turn it round.
  textAlign: 'left' as const,
  // On iPhones a 0 ends kerning: "Y our booking".
  letterSpacing: tokens[`text${size}LetterSpacing`] || undefined,
  fontFamily: tokens.fontFamily,
  fontSize: tokens[`text${size}FontSize`],
  fontWeight: tokens[`text${size}FontWeight`],
});

const sizes = LmrDynamicStyleSheet.create({
  caps: sizeStyle('Caps'),
  xs: sizeStyle('Xs'),
  sm: sizeStyle('Sm'),
  base: sizeStyle('Base'),
  lg: sizeStyle('Lg'),
  xl: sizeStyle('Xl'),
  xxl: sizeStyle('Xxl'),
  xxxl: sizeStyle('Xxxl'),
  inherit: {},
});

/** Android picks a weight by the font family's name, every other platform by the font weight. */
const weightStyles: Record<TextWeight, TextStyle | undefined> =
  Platform.OS === 'android'
    ? {
        regular: undefined,
        emphasized: { fontFamily: tokens.fontFamilyEmphasize },
        heavy: { fontFamily: tokens.fontFamilyHeavy },
      }
    : {
        regular: undefined,
        emphasized: { fontWeight: tokens.textEmphasizedFontWeight },
        heavy: { fontWeight: tokens.textHeavyFontWeight },
      };

const androidFamilySuffix: Record<TextWeight, string> = { regular: '', emphasized: '_bold', heavy: '_black' };

const themedFamily = (family: string, weight: TextWeight) =>
  Platform.OS === 'android' ? family + androidFamilySuffix[weight] : family;

/**
 * Lets Korean lines end between words only, and keeps the last line of a paragraph: iPhones lay it out once more to draw
 * it, in a box that rounding can make lower than its lines by a trace. React Native 0.89 no longer needs lower lines.
 */
const forIphones = (styles: StyleProp<TextStyle>[]) => {
  const style = StyleSheet.flatten(styles);
  if (style.lineHeight) style.lineHeight -= 0.01;
  return { style, lineBreakStrategyIOS: 'hangul-word' } as const;
};

/** Reads the theme itself, as no component is drawn as often: a wrapper would show in every figure. */
export const LmrText = ({
  children,
  textStyle = 'base',
  weight = 'regular',
  emphasize = false,
  style,
  theme,
  ...rest
}: LmrTextProps) => {
  const sizeStyles = useLmrDynamicStyleSheet(sizes);
  const acceptedWeight = weight in WEIGHT_STYLES ? weight : 'regular';
  const drawnWeight = emphasize ? 'emphasized' : acceptedWeight;
  const screenTheme = useLmrTheme();
  // Unlike other hooks, `use` may be left out: most texts are no headings.
  const headings = rest.accessibilityRole === 'header' ? use(HeadingsAround) : undefined;
  const family = (theme ?? screenTheme)?.textFontFamily;
  const styles = [
    sizeStyles[textStyle],
    weightStyles[drawnWeight],
    family && { fontFamily: themedFamily(family, drawnWeight) },
    style,
  ];

  return (
    <Text
      ref={headings?.note}
      allowFontScaling={false}
      style={styles}
      {...(Platform.OS === 'ios' && forIphones(styles))}
      {...rest}
    >
      {children}
    </Text>
  );
};
