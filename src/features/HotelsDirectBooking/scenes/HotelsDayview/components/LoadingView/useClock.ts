import { useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
import { isMotionReduced } from '@/shared/kit/motion';

/**
 * Counts the milliseconds of a cycle, over and over, and stands at 0 while it doesn't run. Whatever moves reads its
 * state off the clock: so the device does it all by itself, however busy the app is with the results.
 */
export const useClock = (cycle: number, isRunning: boolean) => {
  const clock = useAnimatedValue(0);
  useEffect(() => {
    if (!isRunning || isMotionReduced()) return;
    const loop = Animated.loop(
      Animated.timing(clock, {
        toValue: cycle,
        duration: cycle,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    loop.start();
    return () => {
      loop.stop();
      clock.setValue(0);
    };
  }, [clock, cycle, isRunning]);
  return clock;
};
