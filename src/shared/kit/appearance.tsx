import { mapValues } from 'es-toolkit/object/mapValues';
import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import {
  Appearance,
  type ImageStyle,
  processColor,
  StyleSheet,
  type TextStyle,
  useColorScheme,
} from 'react-native';
// The device takes a moment to say whether it wants less motion: ask with the first screen, before anything moves.
import './motion';

export type LmrColorScheme = 'light' | 'dark';

/** What the current appearance is. Components hand it on to `unpackLmrDynamicValue` and don't look inside. */
export type LmrAppearance = { readonly colorScheme: LmrColorScheme };

/** One value for each colour scheme; resolved when a component draws. */
export type LmrDynamicValue<Value> = { readonly light: Value; readonly dark: Value };

/** `Value` after its dynamic members were resolved. */
type Unpacked<Value> = Value extends LmrDynamicValue<infer Member> ? Member : Value;

type PlainStyle = TextStyle & Omit<ImageStyle, keyof TextStyle>;
type DynamicStyle = {
  [Property in keyof PlainStyle]: PlainStyle[Property] | LmrDynamicValue<PlainStyle[Property]>;
};
type NamedDynamicStyles = Record<string, DynamicStyle>;
type UnpackedStyle<Style> = { [Property in keyof Style]: Unpacked<Style[Property]> };
type UnpackedStyles<Styles> = { [Name in keyof Styles]: UnpackedStyle<Styles[Name]> };

const appearances: Record<LmrColorScheme, LmrAppearance> = {
  light: { colorScheme: 'light' },
  dark: { colorScheme: 'dark' },
};

const appearanceOf = (scheme: string | null | undefined) =>
  scheme === 'dark' ? appearances.dark : appearances.light;

const isDynamic = (value: unknown): value is LmrDynamicValue<unknown> =>
  typeof value === 'object' && value !== null && 'light' in value && 'dark' in value;

const unpackValue = (value: unknown, scheme: LmrColorScheme) => (isDynamic(value) ? value[scheme] : value);

const unpackStyle = <Style extends object>(style: Style, scheme: LmrColorScheme) =>
  mapValues(style, value => unpackValue(value, scheme)) as UnpackedStyle<Style>;

class DynamicStyleSheet<Styles extends NamedDynamicStyles> {
  private readonly resolved: Partial<Record<LmrColorScheme, UnpackedStyles<Styles>>> = {};

  constructor(private readonly styles: Styles) {}

  /** Resolved once per scheme: every draw gets the same objects, so that memoised children stay put. */
  resolve(scheme: LmrColorScheme): UnpackedStyles<Styles> {
    this.resolved[scheme] ??= StyleSheet.create(
      mapValues(this.styles, style => unpackStyle(style, scheme)),
    ) as UnpackedStyles<Styles>;
    return this.resolved[scheme];
  }
}

export const LmrDynamicStyleSheet = {
  /** Call it once per module; draws only resolve the sheet. */
  create: <const Styles extends NamedDynamicStyles>(styles: Styles & NamedDynamicStyles) =>
    new DynamicStyleSheet<Styles>(styles),
};

export function unpackLmrDynamicValue<Styles extends NamedDynamicStyles>(
  sheet: DynamicStyleSheet<Styles>,
  appearance: LmrAppearance,
): UnpackedStyles<Styles>;
export function unpackLmrDynamicValue<Value>(value: Value, appearance: LmrAppearance): Unpacked<Value>;
export function unpackLmrDynamicValue(value: unknown, { colorScheme }: LmrAppearance): unknown {
  return value instanceof DynamicStyleSheet ? value.resolve(colorScheme) : unpackValue(value, colorScheme);
}

export const unpackLmrDynamicStyle = <Style extends object>(style: Style, appearance: LmrAppearance) =>
  unpackStyle(style, appearance.colorScheme);

export const LmrAppearanceContext = createContext<LmrAppearance | undefined>(undefined);

type LmrAppearanceProviderProps = {
  /** Fixes the scheme of everything below; without it the device's setting holds. */
  colorScheme?: LmrColorScheme;
  children: ReactNode;
};

export const LmrAppearanceProvider = ({ colorScheme, children }: LmrAppearanceProviderProps) => {
  const deviceScheme = useColorScheme();
  return (
    <LmrAppearanceContext value={appearanceOf(colorScheme ?? deviceScheme)}>{children}</LmrAppearanceContext>
  );
};

/**
 * The appearance that the screen around the component has. Every screen listens to the device once, for all its
 * parts; what is drawn outside any screen gets the setting of the moment.
 */
export const useLmrAppearance = (): LmrAppearance =>
  useContext(LmrAppearanceContext) ?? appearanceOf(Appearance.getColorScheme());

export const useLmrColorScheme = (): LmrColorScheme => useLmrAppearance().colorScheme;

export const useLmrDynamicStyleSheet = <Styles extends NamedDynamicStyles>(
  sheet: DynamicStyleSheet<Styles>,
) => sheet.resolve(useLmrColorScheme());

export const useLmrDynamicStyle = <Style extends object>(style: Style) =>
  unpackStyle(style, useLmrColorScheme());

export const useLmrDynamicValue = <Value,>(value: Value): Unpacked<Value> =>
  unpackLmrDynamicValue(value, useLmrAppearance());

/** Hands the appearance to a component as `lmrAppearance`, and supplies it to everything below. */
export const withLmrAppearance = <Props extends object>(Component: ComponentType<Props>) => {
  const WithLmrAppearance = (props: Omit<Props, 'lmrAppearance'>) => {
    const appearance = useContext(LmrAppearanceContext);
    if (!appearance) {
      return (
        <LmrAppearanceProvider>
          <WithLmrAppearance {...props} />
        </LmrAppearanceProvider>
      );
    }
    const allProps = { ...props, lmrAppearance: appearance };
    return <Component {...(allProps as Omit<Props, 'lmrAppearance'> as Props)} />;
  };
  WithLmrAppearance.displayName = `withLmrAppearance(${Component.displayName || Component.name})`;
  return WithLmrAppearance;
};

type LmrAppearanceConsumerProps = { children: (value: { lmrAppearance: LmrAppearance }) => ReactNode };

export const LmrAppearanceConsumer = ({ children }: LmrAppearanceConsumerProps) =>
  children({ lmrAppearance: useLmrAppearance() });

/** The same colour with another opacity, from 0 to 1. */
export const setOpacity = (color: string, opacity: number): string => {
  const argb = processColor(color);
  if (typeof argb !== 'number') return color;
  return `rgba(${(argb >>> 16) & 255},${(argb >>> 8) & 255},${argb & 255},${opacity})`;
};
