import { type Ref, useContext, useEffect, useImperativeHandle, useRef } from 'react';
import {
  I18nManager,
  type Insets,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { HeadingsAround, PressedLast } from './leadReader';
import { useRowActions } from './rowActions';

export type LmrTouchableProps = Omit<ViewProps, 'style' | 'hitSlop'> &
  Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onLongPress' | 'hitSlop'> & {
    ref?: Ref<View>;
    /** Hears of no finger: a screen reader presses without one. */
    onPress?: () => void;
    disabled?: boolean;
    /** How far beyond its edges a finger may move and still press. */
    pressRetentionOffset?: Insets;
    style?: StyleProp<ViewStyle>;
    /** How much of the content stays visible under the finger. */
    activeOpacity?: number;
  };

/**
 * Where lines run from right to left, an iPhone takes what a row holds to lie beside the row, and a press would end as
 * soon as the finger trembles. Can go when React Native mends its #55153.
 */
const anywhereSideways = () =>
  Platform.OS === 'ios' &&
  I18nManager.isRTL && { left: Number.POSITIVE_INFINITY, right: Number.POSITIVE_INFINITY };

/** A finger that starts to scroll doesn’t press: without this, Android lets all that it touches flicker. */
const PRESS_DELAY = 50;

/** An area that answers a press by fading a little. With neither `onPress` nor a role it is plain content. */
export const LmrTouchable = ({
  ref,
  activeOpacity = 0.6,
  style,
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  hitSlop,
  pressRetentionOffset,
  disabled = false,
  accessibilityState,
  ...rest
}: LmrTouchableProps) => {
  const rowActions = useRowActions();
  const area = useRef<View>(null);
  useImperativeHandle(ref, () => area.current!);
  const pressedLast = useContext(PressedLast);
  const press = () => {
    if (pressedLast) pressedLast.current = area;
    onPress?.();
  };
  const isPlain = !onPress && !onLongPress && !disabled && !rest.accessibilityRole;
  const headings = useContext(HeadingsAround);
  useEffect(() => (isPlain ? undefined : headings?.noteButton(area)), [isPlain, headings]);
  // Not a disabled `Pressable`: that would announce everything in it as one disabled control.
  if (isPlain) {
    return <View ref={area} accessibilityState={accessibilityState} style={style} {...rest} />;
  }
  return (
    <Pressable
      ref={area}
      accessibilityRole="button"
      accessibilityState={disabled ? { ...accessibilityState, disabled } : accessibilityState}
      disabled={disabled}
      hitSlop={hitSlop}
      onLongPress={onLongPress}
      onPress={onPress && press}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      pressRetentionOffset={{ ...pressRetentionOffset, ...anywhereSideways() }}
      unstable_pressDelay={PRESS_DELAY}
      style={({ pressed }) => [style, pressed && (onPress || onLongPress) && { opacity: activeOpacity }]}
      // Else a double tap touches the middle of what VoiceOver has read, and a header may lie over that.
      {...(Platform.OS === 'ios' && onPress && !disabled && { onAccessibilityTap: press })}
      {...rowActions}
      {...rest}
    />
  );
};
