/*
 * Turns a header icon, a title and colours into the props of LmrNavigationBar, which does the
 * drawing. Colours are first resolved for the current appearance, then handed over as plain
 * values. A press on the icon goes through leave, which logs the event, if there is one, and then
 * calls the caller's handler.
 */
import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { type LmrDynamicValue, useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { colors } from '@/shared/kit/tokens';
import { spokenName } from '@/shared/translations/spokenNames';
import { deedOf, getIcon, type HeaderIcon } from './headerIcons';
import { LmrNavigationBar } from './LmrNavigationBar';

/**
 * Either one colour for both appearances or a light and dark pair; both kinds go through the same
 * hook.
 */
type BarColor = string | LmrDynamicValue<string>;

type NavigationBarProps = {
  icon: HeaderIcon;
  onPress: () => void;
  /** Logged before `onPress` is called. */
  onPressEventName?: string | null;
  titleText?: string;
  /** At the end of the bar: what can be done on the page. */
  trailingButton?: ReactElement | false;
  /** Draws a line under the bar. */
  shadow?: boolean;
  backgroundColor?: BarColor;
  tintColor?: BarColor;
  /**
   * Makes the bar begin below the status bar, by the top inset. Leave it off where the
   * surroundings already keep that room, or the gap is there twice.
   */
  fullScreen?: boolean;
};

const defaultBackground = { light: colors.backgroundLightColor, dark: colors.backgroundSecondaryDarkColor };
/**
 * Used for the icon and the title alike, so a caller's tintColor has to stand out from the
 * background for both.
 */
const defaultTint = { light: colors.colorZephGray, dark: colors.colorWhite };

/** The top bar of full-screen pages and modals: a button to leave and a title. */
export const NavigationBar = ({
  icon,
  onPress,
  onPressEventName,
  titleText = '',
  trailingButton,
  shadow = true,
  backgroundColor = defaultBackground,
  tintColor = defaultTint,
  fullScreen = false,
}: NavigationBarProps) => {
  const tint = useLmrDynamicValue(tintColor);
  const background = useLmrDynamicValue(backgroundColor);
  const line = useLmrDynamicValue(colors.lineColor);

  const leave = () => {
    // Null, undefined and an empty name all skip the logging, but the press still leaves the page.
    if (onPressEventName) logBackgroundEvent(onPressEventName, {});
    onPress();
  };

  // Without a shadow the line takes the background's colour instead of being left out.
  // LmrNavigationBar drops the border when it gets no colour, so this keeps the bar equally tall
  // either way.
  return (
    <LmrNavigationBar
      leadingButton={
        <LmrIconButton
          icon={getIcon(icon)}
          accessibilityLabel={spokenName(deedOf(icon))}
          iconStyle={{ color: tint }}
          onPress={leave}
        />
      }
      trailingButton={trailingButton}
      title={titleText}
      theme={{
        navigationBarBackgroundColor: background,
        navigationBarTintColor: tint,
        navigationBarShadowColor: shadow ? line : background,
        ...(Platform.OS === 'android' && {
          navigationBarStatusBarStyle: 'light-content',
          navigationBarStatusBarColor: 'transparent',
        }),
      }}
      fullscreen={fullScreen}
    />
  );
};
