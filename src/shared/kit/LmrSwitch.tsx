/*
 * Draws a switch whose state belongs to the owner. A press only reports the opposite of `value`;
 * colours and knob change after the owner passes the new value in. The colours then switch at
 * once, while an effect slides the knob by animating `position` between 0 for off and 1 for on.
 */
import { useEffect } from 'react';
import {
  Animated,
  I18nManager,
  Pressable,
  type StyleProp,
  useAnimatedValue,
  type ViewStyle,
} from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from './appearance';
import { colors, tokens } from './tokens';
import { reachAround } from './touchSize';

type LmrSwitchProps = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  accessibilityLabel: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const WIDTH = 44;
const HEIGHT = 26;
const KNOB = 20;
/**
 * Leaves (26 - 20) / 2 = 3 points around the knob. It is also the track's padding, so the knob's
 * travel below has to count it twice.
 */
const INSET = (HEIGHT - KNOB) / 2;

const sheet = LmrDynamicStyleSheet.create({
  track: {
    width: WIDTH,
    height: HEIGHT,
    padding: INSET,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint04 },
  },
  trackOn: {
    backgroundColor: {
      light: setOpacity(colors.colorZephBlue, 0.32),
      dark: setOpacity(colors.colorZephBlueTint01, 0.32),
    },
  },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB,
    backgroundColor: { light: colors.colorZephGrayTint04, dark: colors.colorBlackTint05 },
  },
  knobOn: { backgroundColor: colors.primaryColor },
  disabled: { opacity: 0.5 },
});

export const LmrSwitch = ({
  value,
  onValueChange,
  accessibilityLabel,
  disabled = false,
  style,
  testID,
}: LmrSwitchProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Starts at the current value, so a switch that is on when it appears doesn't slide there first.
  const position = useAnimatedValue(value ? 1 : 0);
  useEffect(() => {
    const movement = Animated.timing(position, {
      toValue: value ? 1 : 0,
      duration: 120,
      useNativeDriver: true,
    });
    movement.start();
    // Ends the running movement before the next one starts or the switch goes away, so quick
    // changes don't leave two animations on one value.
    return () => movement.stop();
  }, [position, value]);

  // The knob travels 44 - 20 - 2 * 3 = 18 points. `translateX` isn't mirrored by the layout
  // direction, so from right to left, where the knob rests at the right, the sign has to be
  // turned.
  const way = (WIDTH - KNOB - 2 * INSET) * (I18nManager.isRTL ? -1 : 1);
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="switch"
      accessibilityState={{ checked: value, disabled }}
      disabled={disabled}
      hitSlop={reachAround(HEIGHT)}
      onPress={() => onValueChange(!value)}
      style={[styles.track, value && styles.trackOn, disabled && styles.disabled, style]}
      testID={testID}
    >
      <Animated.View
        style={[
          styles.knob,
          value && styles.knobOn,
          {
            transform: [{ translateX: position.interpolate({ inputRange: [0, 1], outputRange: [0, way] }) }],
          },
        ]}
      />
    </Pressable>
  );
};
