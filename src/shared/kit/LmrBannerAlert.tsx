/*
 * Draws a strip with an icon and a message that can either open to show more or be dismissed. The
 * caller holds the state: a press only calls `onToggleExpanded` or `onDismiss`, and the banner
 * changes when `expanded` or `show` comes back changed. One row is built for both forms and is
 * wrapped in a touchable only if there is content to open. In development, contradictory
 * properties are also reported on the console.
 */
import { type ReactNode, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnimateAndFade, type AnimateAndFadeProps } from './AnimateAndFade';
import { AnimatedHeight } from './AnimatedHeight';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from './appearance';
import { ALERT_TYPES, propTypes } from './bannerAlertChecks';
import { LiveText } from './LiveText';
import { type IconName, LmrIcon } from './LmrIcon';
import { LmrTextButton } from './LmrTextButton';
import { LmrTouchable } from './LmrTouchable';
import { colors, ink, tokens } from './tokens';

export { ALERT_TYPES, propTypes };

export type AlertType = keyof typeof ALERT_TYPES;

type LmrBannerAlertProps = Omit<AnimateAndFadeProps, 'children' | 'show'> & {
  /**
   * On iOS only a plain string is announced when it appears or changes, as `LiveText` takes other
   * nodes for no news.
   */
  message: ReactNode;
  type: AlertType;
  show?: boolean;
  /** Opens below the strip; with it, a press on the strip asks for more or less. */
  children?: ReactNode;
  expanded?: boolean;
  onToggleExpanded?: () => void;
  toggleExpandedButtonLabel?: string;
  dismissable?: boolean;
  dismissButtonLabel?: string;
  onDismiss?: () => void;
  bannerStyle?: StyleProp<ViewStyle>;
};

/**
 * `satisfies` makes the compiler ask for an entry here when an alert type is added, yet keeps the
 * exact icon names.
 */
const looks = {
  primary: { icon: 'information-circle', color: ink.colorZephBlue },
  success: { icon: 'tick-circle', color: ink.colorFern },
  warn: { icon: 'information-circle', color: colors.colorOchre },
  error: { icon: 'information-circle', color: ink.colorCrimson },
  neutral: { icon: 'information-circle', color: colors.textSecondaryColor },
  event: { icon: 'information-circle', color: ink.colorMidnight },
} as const satisfies Record<AlertType, { icon: IconName; color: unknown }>;

const sheet = LmrDynamicStyleSheet.create({
  strip: {
    minHeight: 1,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: colors.backgroundSecondaryColor,
  },
  row: {
    minHeight: 3 * tokens.spacingBase,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: tokens.spacingLg,
    paddingVertical: tokens.spacingMd,
  },
  icon: { marginEnd: tokens.spacingMd },
  message: { flex: 1, lineHeight: tokens.lineHeightSm },
  trailing: { marginStart: tokens.spacingMd },
  content: { paddingBottom: tokens.spacingBase, paddingHorizontal: tokens.spacingLg },
});

export const LmrBannerAlert = (props: LmrBannerAlertProps) => {
  const {
    message,
    type,
    show = true,
    children = null,
    expanded = false,
    onToggleExpanded,
    toggleExpandedButtonLabel,
    dismissable = false,
    dismissButtonLabel,
    onDismiss,
    bannerStyle,
    animateOnLeave = false,
    ...rest
  } = props;
  const styles = useLmrDynamicStyleSheet(sheet);
  // An unknown type gives no look: the icon is left out and the rest is drawn. The colour is still
  // asked for below, because hooks have to run in the same order on every render.
  const look = Object.hasOwn(looks, type) ? looks[type] : undefined;
  const iconColor = useLmrDynamicValue(look?.color);
  // Gets the properties as the caller gave them, before defaults are filled in, so that a check
  // can tell a missing one.
  useContradictionWarnings(props);

  // Missing or null children mean that there is nothing to open, and so no chevron. The dismiss
  // button needs all three: `dismissable`, a label that isn't empty, and a callback.
  const row = (
    <View style={styles.row}>
      {look && <LmrIcon icon={look.icon} small style={[styles.icon, { color: iconColor }]} />}
      <LiveText style={styles.message} textStyle="sm">
        {message}
      </LiveText>
      {children !== null && (
        <LmrIcon icon={expanded ? 'chevron-up' : 'chevron-down'} small style={styles.trailing} />
      )}
      {dismissable && dismissButtonLabel && onDismiss && (
        <LmrTextButton onPress={onDismiss} style={styles.trailing} title={dismissButtonLabel} />
      )}
    </View>
  );

  // A dismissable banner animates on leaving even if the caller has set `animateOnLeave` to false.
  return (
    <AnimateAndFade animateOnLeave={dismissable || animateOnLeave} show={show} {...rest}>
      <View style={[styles.strip, bannerStyle]}>
        {children === null ? (
          row
        ) : (
          <>
            <LmrTouchable
              accessibilityLabel={toggleExpandedButtonLabel}
              accessibilityRole="button"
              accessibilityState={{ expanded }}
              onPress={onToggleExpanded}
            >
              {row}
            </LmrTouchable>
            <AnimatedHeight innerStyle={styles.content} open={expanded}>
              {children}
            </AnimatedHeight>
          </>
        )}
      </View>
    </AnimateAndFade>
  );
};

/** Tells developers of properties that don't go together; the banner is drawn all the same. */
const useContradictionWarnings = (props: LmrBannerAlertProps) => {
  // A check returns false or an error; the empty list in place of false lets `flatMap` drop it.
  // Production builds skip the checks.
  const warnings = __DEV__
    ? Object.entries(propTypes).flatMap(([name, check]) => check(props, name, 'LmrBannerAlert') || [])
    : [];
  // The errors are new objects on every render, so the effect depends on their joined text. The
  // same warning is then printed once, and again only after the text has changed.
  const text = warnings.map(warning => warning.message).join('\n');
  useEffect(() => {
    if (text) console.warn(text);
  }, [text]);
};
