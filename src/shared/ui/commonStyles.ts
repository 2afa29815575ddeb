/*
 * Holds the sizes and styles that pages share. The plain entries go into two sheets: a static one,
 * and one that follows the appearance and adds some entries of its own.
 */
import { Platform, StyleSheet } from 'react-native';
import { LmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';

export const headerBarHeight = Platform.OS === 'ios' ? 44 : 64;
export const headerButtonSize = tokens.fontSizeXxxl;
export const contentContainerPadding = tokens.spacingBase;
/**
 * A pair of colours, which needs a dynamic sheet to choose between them.
 */
export const borderBottomColor = { light: colors.colorZephGrayTint07, dark: colors.lineDarkColor };

/**
 * Goes into the static sheet as well, so an entry here takes single colours, not pairs of light
 * and dark.
 */
const shared = {
  contentContainer: { marginTop: tokens.spacingBase, paddingHorizontal: contentContainerPadding },
  spinnerPosition: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  checkoutMainContainer: { flex: 1, flexDirection: 'column', justifyContent: 'space-between' },
  green: { color: colors.colorFern },
  blue: { color: colors.colorZephBlue },
  overlayBackground: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
} as const;

export const commonStyles = StyleSheet.create(shared);

export const commonDynamicStyles = LmrDynamicStyleSheet.create({
  ...shared,
  bottomLine: {
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor,
    paddingBottom: tokens.spacingLg,
  },
  secondaryText: { color: colors.textSecondaryColor },
  gray: { color: colors.textSecondaryColor },
});
