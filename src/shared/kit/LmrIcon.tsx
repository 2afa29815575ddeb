import type { ComponentType } from 'react';
import { I18nManager, type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import iconGlyphMap from './iconGlyphMap.json';
import { colors, tokens } from './tokens';

type GlyphName = keyof typeof iconGlyphMap;

/** The names of the regular icons; the font holds a small form of nearly each, drawn by `small`. */
export type IconName = Exclude<GlyphName, `${string}-sm`>;

export type LmrIconProps = Omit<TextProps, 'style' | 'children'> & {
  icon: IconName;
  small?: boolean;
  /** How often it stands in a row, as a rating's stars do: one text costs less than several. */
  count?: number;
  style?: StyleProp<TextStyle>;
};

const sheet = LmrDynamicStyleSheet.create({
  icon: {
    fontFamily: 'LmrIcon',
    fontSize: tokens.spacingLg,
    includeFontPadding: false,
    color: colors.textPrimaryColor,
  },
  small: { fontSize: tokens.spacingBase },
});

const hasGlyph = (name: string): name is GlyphName => Object.hasOwn(iconGlyphMap, name);

/** For names that come from outside: whether the kit has an icon of that name. */
export const isIconName = (name: string | undefined): name is IconName =>
  name !== undefined && hasGlyph(name) && !name.endsWith('-sm');

/** A name without a glyph gives a character that shows nothing. */
const characterOf = (name: string) =>
  String.fromCharCode(hasGlyph(name) ? Number.parseInt(iconGlyphMap[name], 16) : 0);

export const LmrIcon = ({ icon, small = false, count = 1, style, ...rest }: LmrIconProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // A screen reader can't say the character: without a name or a deed of its own an icon is decoration.
  const decorative = !rest.accessibilityLabel && !rest.onPress;
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={decorative || undefined}
      style={[styles.icon, small && styles.small, style]}
      {...rest}
    >
      {characterOf(small ? `${icon}-sm` : icon).repeat(count)}
    </Text>
  );
};

/** Icons that point along the line of reading, and so the other way in a right-to-left layout. */
const directed: ReadonlySet<string> = new Set<IconName>([
  'arrow-left',
  'arrow-right',
  'chevron-left',
  'chevron-right',
  'depart',
  'direct',
  'flight-landing',
  'flight-takeoff',
  'list',
  'logout',
  'long-arrow-left',
  'long-arrow-right',
  'native-android--back',
  'native-android--forward',
  'new-window',
  'redo',
  'return',
  'send-message',
  'trend--steady',
  'undo',
]);

/** The same icon component; in right-to-left layouts it mirrors the icons that show a direction. */
export const withRtlSupport = <Props extends LmrIconProps>(Icon: ComponentType<Props>) => {
  const IconWithRtlSupport = (props: Props) =>
    I18nManager.isRTL && directed.has(props.icon) ? (
      <Icon {...props} style={[props.style, { transform: [{ scaleX: -1 }] }]} />
    ) : (
      <Icon {...props} />
    );
  IconWithRtlSupport.displayName = `withRtlSupport(${Icon.displayName || Icon.name})`;
  return IconWithRtlSupport;
};

/** For icons that may show a direction. */
export const DirectedIcon = withRtlSupport(LmrIcon);
