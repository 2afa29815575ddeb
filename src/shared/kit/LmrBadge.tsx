/*
 * Draws a short message in a coloured pill, and rows of small icons that can stand beside such a
 * message. The type picks a pair of ground and text colour, and the text colour is handed on to
 * the accessory so that both match. Icons and accessories come in as finished elements and are
 * cloned to add size or colour.
 */
import { cloneElement, Fragment, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { LmrIconProps } from './LmrIcon';
import { LmrText } from './LmrText';
import { colors, ink, tokens } from './tokens';

export const BADGE_TYPES = {
  normal: 'normal',
  success: 'success',
  warning: 'warning',
  destructive: 'destructive',
} as const;

export type BadgeType = keyof typeof BADGE_TYPES;

export const BADGE_ACCESSORY_VIEW_ALIGNMENTS = { leading: 'leading', trailing: 'trailing' } as const;

/** The same in both appearances: callers who bring a ground of their own count on the colour of the text. */
const looks: Record<BadgeType, { backgroundColor: string; color: string }> = {
  normal: { backgroundColor: colors.colorZephGrayTint06, color: colors.colorZephGray },
  success: { backgroundColor: '#D8F2E6', color: colors.colorFern },
  warning: { backgroundColor: '#F6ECDA', color: ink.colorAmber.light },
  destructive: { backgroundColor: colors.colorCrimson, color: colors.colorWhite },
};

/**
 * The element must take a `style`, since the badge passes its colour on through that.
 */
type AccessoryView = ReactElement<{ style?: StyleProp<TextStyle> }>;

type LmrBadgeProps = {
  message: string;
  /** A type that the kit doesn't know, as the back end may send one, is drawn as `normal`. */
  type?: BadgeType;
  style?: StyleProp<ViewStyle>;
  /** Drawn in the text's colour. */
  accessoryView?: AccessoryView;
  accessoryViewAlignment?: keyof typeof BADGE_ACCESSORY_VIEW_ALIGNMENTS;
  testID?: string;
};

export const LmrBadge = ({
  message,
  type = 'normal',
  style,
  accessoryView,
  accessoryViewAlignment = 'leading',
  testID,
}: LmrBadgeProps) => {
  // Asks for an own key, as a plain lookup of a name such as "constructor" would find something
  // inherited and no colours.
  const { backgroundColor, color } = Object.hasOwn(looks, type) ? looks[type] : looks.normal;
  // The badge's colour comes first in the list, so a colour that the accessory brings itself wins.
  // Without an accessory this stays undefined and nothing is drawn.
  const accessory =
    accessoryView && cloneElement(accessoryView, { style: [{ color }, accessoryView.props.style] });
  return (
    <View style={[styles.badge, { backgroundColor }, style]} testID={testID}>
      {accessoryViewAlignment === 'leading' && accessory}
      <LmrText emphasize numberOfLines={1} style={[styles.message, { color }]} textStyle="xs">
        {message}
      </LmrText>
      {accessoryViewAlignment === 'trailing' && accessory}
    </View>
  );
};

type LmrBadgeIconsProps = {
  icons: ReactElement<LmrIconProps>[];
  /** Stands between the icons, such as "+". */
  separator?: string;
  style?: StyleProp<TextStyle>;
};

/**
 * Separators stand before every icon but the first: three icons get two. `style` goes to the
 * separators and the icons alike, while an icon's own style still overrides it. `small` is set
 * last and can't be overridden by the icon.
 */
export const LmrBadgeIcons = ({ icons, separator, style }: LmrBadgeIconsProps) => (
  <View style={styles.icons}>
    {icons.map((icon, index) => (
      <Fragment key={index}>
        {index > 0 && separator && (
          <LmrText emphasize style={style} textStyle="xs">
            {separator}
          </LmrText>
        )}
        {cloneElement(icon, { small: true, style: [style, icon.props.style] })}
      </Fragment>
    ))}
  </View>
);

/**
 * The badge is as wide as its content, up to the width of its parent; from there on the message
 * shrinks and is cut to its one line.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: tokens.spacingSm,
    height: 24,
    maxWidth: '100%',
    paddingHorizontal: tokens.spacingMd,
    borderRadius: tokens.borderRadiusXs,
  },
  message: { flexShrink: 1 },
  icons: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
