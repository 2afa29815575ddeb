import { type ReactNode, useContext, useEffect, useState } from 'react';
import {
  Animated,
  I18nManager,
  StyleSheet,
  useAnimatedValue,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { entrance, isMotionReduced } from '@/shared/kit/motion';
import { PageInFront } from '@/shared/kit/pageInFront';

type StepStackProps = {
  /** Each lies over the one before. */
  steps: readonly ReactNode[];
};

/**
 * The steps of the checkout as a pile of cards. Those below stay as they are, with all that was typed and how far they
 * were scrolled, but out of reach.
 */
export const StepStack = ({ steps }: StepStackProps) =>
  steps.map((step, index) => (
    // A step never changes its place.
    <StepCard key={index} isFirst={index === 0} isOnTop={index === steps.length - 1}>
      {step}
    </StepCard>
  ));

type StepCardProps = { isFirst: boolean; isOnTop: boolean; children: ReactNode };

const StepCard = ({ isFirst, isOnTop, children }: StepCardProps) => {
  const { width } = useWindowDimensions();
  const away = useAnimatedValue(isFirst || isMotionReduced() ? 0 : 1);
  const [isCovered, setIsCovered] = useState(false);
  const isInFront = useContext(PageInFront);

  useEffect(() => {
    const slide = Animated.timing(away, { ...entrance, toValue: 0, useNativeDriver: true });
    slide.start();
    return () => slide.stop();
  }, [away]);
  useEffect(() => {
    if (isOnTop) return setIsCovered(false);
    const timer = setTimeout(() => setIsCovered(true), entrance.duration);
    return () => clearTimeout(timer);
  }, [isOnTop]);

  const start = I18nManager.isRTL ? -width : width;
  const translateX = away.interpolate({ inputRange: [0, 1], outputRange: [0, start] });
  return (
    <Animated.View
      aria-hidden={!isOnTop}
      pointerEvents={isOnTop ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }, !isOnTop && isCovered && outOfReach]}
    >
      <PageInFront value={isInFront && isOnTop}>{children}</PageInFront>
    </Animated.View>
  );
};

/** Only browsers know it; there the keyboard would find the fields below. */
const outOfReach = { visibility: 'hidden' } as ViewStyle;
