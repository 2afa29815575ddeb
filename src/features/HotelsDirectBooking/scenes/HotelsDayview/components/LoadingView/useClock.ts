import { useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
import { isMotionReduced } from '@/shared/kit/motion';

/**
 * Counts the milliseconds of a cycle, over and over; with reduced motion it stands at 0. Whatever moves reads its state
 * off the clock: so the device does it all by itself, however busy the app is with the results.
 */
export const useClock = (cycle: number) => {
  const clock = useAnimatedValue(0);
  useEffect(() => {
    if (isMotionReduced()) return;
    const loop = Animated.loop(
      Animated.timing(clock, {
        toValue: cycle,
        duration: cycle,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [clock, cycle]);
  return clock;
};
