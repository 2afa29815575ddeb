import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
import { isMotionReduced } from '@/shared/kit/motion';
import { useLatest } from '@/shared/kit/useLatest';

/** How long one name takes, in milliseconds: it fades in, stays for a second and fades out. */
const TURN = 1750;
const opacityByTime = {
  inputRange: [250, 500, 1500, TURN],
  outputRange: [0, 1, 1, 0],
  extrapolate: 'clamp' as const,
};

const NO_PARTNERS: readonly string[] = [];

/**
 * Names the partners in turn while a search runs. A name changes when its turn is over and it can't be seen; so
 * there is none during the first.
 */
export const useSearchingPartner = (partners = NO_PARTNERS, isSearching: boolean) => {
  const clock = useAnimatedValue(0);
  const [partner, setPartner] = useState('');
  const turn = useRef(0);
  // Polls bring new lists: each change of name reads the latest.
  const latest = useLatest(partners);

  useEffect(() => {
    if (!isSearching) return;
    const fade = Animated.timing(clock, {
      toValue: TURN,
      duration: TURN,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const begin = () => {
      if (isMotionReduced()) return;
      clock.setValue(0);
      fade.start();
    };
    begin();
    const timer = setInterval(() => {
      const { current: names } = latest;
      setPartner(names[turn.current % names.length] ?? '');
      turn.current += 1;
      begin();
    }, TURN);
    return () => {
      clearInterval(timer);
      fade.stop();
    };
  }, [isSearching, clock, latest]);

  return { partner, opacity: isMotionReduced() ? 1 : clock.interpolate(opacityByTime) };
};
