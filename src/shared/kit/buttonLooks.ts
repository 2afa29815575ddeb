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

const looks: Record<ButtonType, ButtonLook> = {
  primary: filled,
  featured: filled,
  secondary: outlined,
  outline: outlined,
  destructive: { ...outlined, textColor: ink.colorCrimson },
};

const disabledGround = { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint03 };

/** The colours that the theme brings for a type, when it has all of them. */
const themedLook = (type: ButtonType, theme: LmrTheme | undefined): ButtonLook | undefined => {
  if (type === 'secondary') {
    const themed = getThemeAttributes(
      ['buttonSecondaryTextColor', 'buttonSecondaryBackgroundColor', 'buttonSecondaryBorderColor'],
      theme,
    );
    return (
      themed && {
        backgroundColor: themed.buttonSecondaryBackgroundColor,
        borderColor: themed.buttonSecondaryBorderColor,
        textColor: themed.buttonSecondaryTextColor,
      }
    );
  }
  if (type === 'destructive') {
    const themed = getThemeAttributes(
      ['buttonDestructiveTextColor', 'buttonDestructiveBackgroundColor', 'buttonDestructiveBorderColor'],
      theme,
    );
    return (
      themed && {
        backgroundColor: themed.buttonDestructiveBackgroundColor,
        borderColor: themed.buttonDestructiveBorderColor,
        textColor: themed.buttonDestructiveTextColor,
      }
    );
  }
  return undefined;
};

export const lookOfButton = (
  type: ButtonType,
  theme: LmrTheme | undefined,
  disabled: boolean,
): ButtonLook => {
  const look = themedLook(type, theme) ?? looks[type];
  if (!disabled) return look;
  return {
    backgroundColor: disabledGround,
    borderColor: look.borderColor && disabledGround,
    textColor: colors.textQuaternaryColor,
  };
};
