import { type ComponentType, createContext, type ReactNode, useContext } from 'react';

/** Attributes by which a theme recolours components; each component names those that it needs. */
export type LmrTheme = {
  readonly [Attribute in
    | 'dayviewHeaderBackgroundColor'
    | 'dayviewHeaderTextColor'
    | 'dayviewLoadingBarColor'
    | 'dayviewBorderColor'
    | 'dayviewChipBorderColor'
    | 'dayviewChipType'
    | 'dayviewListBackground'
    | 'dayviewListGreyColor'
    | 'dayviewChipSelectedBackgroundColor'
    | 'dayviewChipSelectedTextColor'
    | 'dayviewChipOutlineSelectedBackgroundColor'
    | 'dayviewChipOutlineSelectedTextColor'
    | 'dayviewProgressFillBackgroundColor'
    | 'dayviewProgressTrackBackgroundColor'
    | 'dayviewSortMapResultsLinkTextColour'
    | 'textFontFamily'
    | 'primaryColor'
    | 'secondaryColor'
    | 'buttonLinkTextColor'
    | 'buttonSecondaryTextColor'
    | 'buttonSecondaryBackgroundColor'
    | 'buttonSecondaryBorderColor'
    | 'buttonDestructiveTextColor'
    | 'buttonDestructiveBackgroundColor'
    | 'buttonDestructiveBorderColor'
    | 'flatListSelectedItemColor'
    | 'horizontalNavSelectedTextColor'
    | 'navigationBarTintColor'
    | 'navigationBarDisabledTintColor'
    | 'navigationBarBackgroundColor'
    | 'navigationBarPrimaryColor'
    | 'navigationBarShadowColor'
    | 'navigationBarStatusBarColor'
    | 'progressFillBackgroundColor'
    | 'progressTrackBackgroundColor'
    | 'spinnerPrimaryColor']?: string;
} & { readonly dayviewBorderWidth?: number };

type ThemeAttribute = keyof LmrTheme;

const LmrThemeContext = createContext<LmrTheme | undefined>(undefined);

type LmrThemeProviderProps = { theme: LmrTheme; children: ReactNode };

/** Replaces the theme for everything below it; attributes of themes further up no longer count there. */
export const LmrThemeProvider = ({ theme, children }: LmrThemeProviderProps) => (
  <LmrThemeContext value={theme}>{children}</LmrThemeContext>
);

export const useLmrTheme = () => useContext(LmrThemeContext);

/** Hands the current theme to a component as `theme`; a theme given by the caller goes first. */
export const withTheme = <Props extends { theme?: LmrTheme }>(Component: ComponentType<Props>) => {
  const WithTheme = (props: Props) => {
    const theme = useLmrTheme();
    return <Component {...props} theme={props.theme ?? theme} />;
  };
  WithTheme.displayName = `withTheme(${Component.displayName || Component.name})`;
  return WithTheme;
};

/** All the named attributes, or nothing when the theme lacks one: half a theme would mix two colour sets. */
export const getThemeAttributes = <Attribute extends ThemeAttribute>(
  names: readonly Attribute[],
  theme: LmrTheme | undefined,
): { [Name in Attribute]: NonNullable<LmrTheme[Name]> } | undefined => {
  if (!theme || names.some(name => theme[name] === undefined)) return undefined;
  return Object.fromEntries(names.map(name => [name, theme[name]])) as {
    [Name in Attribute]: NonNullable<LmrTheme[Name]>;
  };
};

/** Lays the overrides' properties over the styles of the same name. */
export const mergeThemeIntoStyle = <
  Styles extends Record<string, object>,
  Overrides extends Record<string, object>,
>(
  styles: Styles,
  overrides?: Overrides,
): Styles & Partial<Overrides> => {
  if (!overrides) return styles as Styles & Partial<Overrides>;
  const merged: Record<string, object> = { ...styles };
  for (const [name, override] of Object.entries(overrides)) merged[name] = { ...merged[name], ...override };
  return merged as Styles & Partial<Overrides>;
};

/** The check of a component's `theme` property: an error for a theme that lacks an attribute, else nothing. */
export const makeThemePropType =
  (names: readonly ThemeAttribute[]) =>
  (props: Record<string, unknown>, propName: string, componentName: string): Error | null => {
    const theme = props[propName] as LmrTheme | undefined;
    if (!theme || getThemeAttributes(names, theme)) return null;
    return new Error(
      `Invalid prop \`${propName}\` supplied to \`${componentName}\`. Needed: ${names.join(', ')}.`,
    );
  };
