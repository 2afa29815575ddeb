/*
 * Drives two animated values in an endless loop and flips `isFirst` at the end of each turn. The
 * caller shows the text that `isFirst` stands for and puts `motion` on its view.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
import { isMotionReduced } from '@/shared/kit/motion';
import { tokens } from '@/shared/kit/tokens';

const STAY = 4000;

/** Two texts take turns: each rises into its place, stays, and rises out of sight. The first one is there from the start. */
export const useTakingTurns = (isRunning: boolean) => {
  const [isFirst, setIsFirst] = useState(true);
  const translateY = useAnimatedValue(0);
  const opacity = useAnimatedValue(1);

  useEffect(() => {
    // With reduced motion nothing moves or changes, so the second text never gets its turn.
    if (!isRunning || isMotionReduced()) return;
    const move = (offset: number, visibility: number, duration: number) =>
      Animated.parallel(
        [
          { value: translateY, toValue: offset },
          { value: opacity, toValue: visibility },
        ].map(({ value, toValue }) =>
          Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: true }),
        ),
      );
    let turn: Animated.CompositeAnimation;
    const takeTurn = () => {
      // In for 400 ms, 4000 ms at rest, out at the top for 400 ms. Then, unseen at opacity 0, it
      // jumps below its place and climbs a little for 100 ms, so that the next text comes from
      // below.
      turn = Animated.sequence([
        move(0, 1, 400),
        Animated.delay(STAY),
        move(-tokens.spacingXl, 0, 400),
        move(tokens.spacingXxl, 0, 0),
        move(tokens.spacingXl, 0, 100),
      ]);
      turn.start(({ finished }) => {
        // `stop` ends the sequence with `finished` false. Without this check the cleanup would
        // start another turn.
        if (!finished) return;
        setIsFirst(wasFirst => !wasFirst);
        takeTurn();
      });
    };
    takeTurn();
    return () => turn.stop();
  }, [isRunning, translateY, opacity]);

  return { isFirst, motion: { opacity, transform: [{ translateY }] } };
};
