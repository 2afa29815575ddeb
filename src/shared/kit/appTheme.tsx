/*
 * Holds the app's colours and font as one theme object and puts it around components, either as a
 * provider in the tree or as a wrapper for a whole screen.
 */
import type { ComponentType, ReactNode } from 'react';
import { CHIP_TYPES } from './LmrChip';
import { type LmrTheme, LmrThemeProvider } from './theme';
import { colors, ink, tokens } from './tokens';

/**
 * `satisfies` checks the entries against `LmrTheme`, while `as const` keeps their exact types for
 * readers.
 */
export const appTheme = {
  dayviewHeaderBackgroundColor: colors.colorZephGray,
  dayviewHeaderTextColor: colors.colorWhite,
  dayviewLoadingBarColor: colors.colorCoral,
  dayviewBorderWidth: 0,
  dayviewBorderColor: 'transparent',
  dayviewChipBorderColor: colors.colorZephGrayTint02,
  dayviewChipType: CHIP_TYPES.outline,
  dayviewListBackground: colors.colorWhite,
  dayviewListGreyColor: colors.colorZephGrayTint04,
  dayviewChipSelectedBackgroundColor: colors.colorFern,
  dayviewChipSelectedTextColor: colors.colorWhite,
  dayviewChipOutlineSelectedBackgroundColor: colors.colorFern,
  dayviewChipOutlineSelectedTextColor: colors.colorWhite,
  dayviewProgressFillBackgroundColor: colors.colorCoral,
  dayviewProgressTrackBackgroundColor: colors.colorZephGray,
  // An icon on the dark header, where fern itself is hard to see.
  dayviewSortMapResultsLinkTextColour: ink.colorFern.dark,
  textFontFamily: tokens.fontFamily,
  secondaryColor: colors.colorFern,
  primaryColor: colors.colorZephBlue,
} as const satisfies LmrTheme;

/**
 * The theme is a module constant, so every render passes the same object on.
 */
export const AppThemeProvider = ({ children }: { children: ReactNode }) => (
  <LmrThemeProvider theme={appTheme}>{children}</LmrThemeProvider>
);

/** Draws a screen under the app's theme. */
export const withLmrTheme = <Props extends object>(Component: ComponentType<Props>) => {
  // Each call of `withLmrTheme` makes a new component type. Call it at module level: during a
  // render, it would make React remount the screen and lose its state.
  const WithLmrTheme = (props: Props) => (
    <AppThemeProvider>
      <Component {...props} />
    </AppThemeProvider>
  );
  WithLmrTheme.displayName = `withLmrTheme(${Component.displayName || Component.name})`;
  return WithLmrTheme;
};
