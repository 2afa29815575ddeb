/*
 * Decides the background, border and text colours of a button from its type, the theme and whether
 * it is disabled. A theme's colours come before the built-in ones, and the disabled state is laid
 * over the result. Colours may still be light and dark pairs, which the caller has to resolve.
 */
import type { LmrDynamicValue } from './appearance';
import type { LmrTheme } from './theme';
import { getThemeAttributes } from './theme';
import { colors, ink, outline } from './tokens';

export const BUTTON_TYPES = {
  primary: 'primary',
  secondary: 'secondary',
  destructive: 'destructive',
  featured: 'featured',
  outline: 'outline',
} as const;

export type ButtonType = keyof typeof BUTTON_TYPES;

type Color = string | LmrDynamicValue<string>;
type ButtonLook = { backgroundColor: Color; borderColor?: Color; textColor: Color };

const filled: ButtonLook = { backgroundColor: colors.colorFern, textColor: colors.colorWhite };

const outlined: ButtonLook = {
  backgroundColor: colors.backgroundColor,
  borderColor: outline,
  textColor: ink.colorZephBlue,
};

/**
 * Being a full record, this makes the compiler ask for a look whenever a type is added.
 */
const looks: Record<ButtonType, ButtonLook> = {
  primary: filled,
  featured: filled,
  secondary: outlined,
  outline: outlined,
  destructive: { ...outlined, textColor: ink.colorCrimson },
};

const disabledGround = { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint03 };

/** The types that a theme can recolour, as its attributes name them. */
const themedTypes: { readonly [Type in ButtonType]?: 'Secondary' | 'Destructive' } = {
  secondary: 'Secondary',
  destructive: 'Destructive',
};

/** The colours that the theme brings for a type, when it has all of them. */
const themedLook = (type: ButtonType, theme: LmrTheme | undefined): ButtonLook | undefined => {
  const name = themedTypes[type];
  if (!name) return undefined;
  // For `secondary` this is `buttonSecondaryBackgroundColor`; `as const` keeps the exact name as a
  // type, so it can index the theme's attributes.
  const background = `button${name}BackgroundColor` as const;
  const border = `button${name}BorderColor` as const;
  const text = `button${name}TextColor` as const;
  const themed = getThemeAttributes([background, border, text], theme);
  return (
    themed && {
      backgroundColor: themed[background],
      borderColor: themed[border],
      textColor: themed[text],
    }
  );
};

export const lookOfButton = (
  type: ButtonType,
  theme: LmrTheme | undefined,
  disabled: boolean,
): ButtonLook => {
  // The theme replaces the look as a whole or not at all; colours of the two are never mixed.
  const look = themedLook(type, theme) ?? looks[type];
  // A disabled button keeps from its look only whether there is a border: `primary` stays without
  // one, while `outline` gets one in the colour of its ground.
  if (!disabled) return look;
  return {
    backgroundColor: disabledGround,
    borderColor: look.borderColor && disabledGround,
    textColor: colors.textQuaternaryColor,
  };
};
