/*
 * Shows one of four round signs, which grows from nothing to full size after a short delay. The
 * scale lives outside the component and is shared by all signs, so its value outlasts any single
 * one.
 */
import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { isMotionReduced } from '@/shared/kit/motion';
import { colors, ink, tokens } from '@/shared/kit/tokens';

/**
 * The keys are the values that `StatusIndicator` accepts, so a sign added here can be used at
 * once. Each colour holds a shade for either colour scheme.
 */
const signs = {
  CONFIRMED: { icon: 'tick', color: ink.colorFern },
  UNCONFIRMED: { icon: 'time', color: ink.colorAmber },
  UNKNOWN: { icon: 'exclamation', color: ink.colorCrimson },
  ERROR: { icon: 'close', color: ink.colorCrimson },
} as const;

/** Its diameter, for what it stands on. */
export const indicatorHeight = 68;

/** It pops in once. Later ones stand there at once. */
const scale = new Animated.Value(0);

/** How something ended, as a round sign. */
export const StatusIndicator = ({ value }: { value: keyof typeof signs }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  const { icon, color } = signs[value];
  useEffect(() => {
    // With the scale already at 1, the animation below still runs, but from 1 to 1, so nothing
    // moves. The same happens for signs that are mounted after the first has grown.
    if (isMotionReduced()) scale.setValue(1);
    Animated.timing(scale, {
      toValue: 1,
      delay: 600,
      duration: 400,
      easing: Easing.elastic(1),
      useNativeDriver: true,
    }).start();
  }, []);
  return (
    <Animated.View style={[styles.circle, { transform: [{ scale }] }]}>
      <LmrIcon icon={icon} style={[styles.icon, { color: color[scheme] }]} />
    </Animated.View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  circle: {
    width: indicatorHeight,
    height: indicatorHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: indicatorHeight / 2,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint03 },
    boxShadow: tokens.cardShadow,
  },
  icon: { fontSize: tokens.spacingXxl },
});
