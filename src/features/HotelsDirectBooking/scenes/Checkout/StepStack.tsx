import { type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  I18nManager,
  StyleSheet,
  useAnimatedValue,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { HeadingsAround, useHeadings, useLedReader } from '@/shared/kit/leadReader';
import { entrance, exit, isMotionReduced } from '@/shared/kit/motion';
import { PageInFront } from '@/shared/kit/pageInFront';

type StepStackProps = {
  /** Index of the step in front. */
  current: number;
  renderStep: (index: number) => ReactNode;
};

/**
 * The steps of the checkout as a pile of cards. Those below stay as they are, with all that was typed and how far they
 * were scrolled, but out of reach. One that is left slides away first.
 */
export const StepStack = ({ current, renderStep }: StepStackProps) => {
  const [height, setHeight] = useState(current + 1);
  if (height <= current) setHeight(current + 1);
  return Array.from({ length: height }, (_, index) => (
    // A step never changes its place.
    <StepCard key={index} isFirst={index === 0} level={index - current} onLeft={() => setHeight(index)}>
      {renderStep(index)}
    </StepCard>
  ));
};

type StepCardProps = {
  isFirst: boolean;
  /** 0 in front, negative below that, positive on its way out. */
  level: number;
  onLeft: () => void;
  children: ReactNode;
};

const StepCard = ({ isFirst, level, onLeft, children }: StepCardProps) => {
  const { width } = useWindowDimensions();
  const away = useAnimatedValue(isFirst || isMotionReduced() ? 0 : 1);
  const [isCovered, setIsCovered] = useState(false);
  const isInFront = useContext(PageInFront);
  const isOnTop = level === 0;
  const isBelow = level < 0;
  const isLeaving = level > 0;

  const tellLeft = useEffectEvent(onLeft);
  useEffect(() => {
    const slide = Animated.timing(away, {
      ...(isLeaving ? exit : entrance),
      ...(isMotionReduced() && { duration: 0 }),
      toValue: isLeaving ? 1 : 0,
      useNativeDriver: true,
    });
    slide.start(({ finished }) => {
      if (finished && isLeaving) tellLeft();
    });
    return () => slide.stop();
  }, [away, isLeaving]);
  useEffect(() => {
    if (!isBelow) return setIsCovered(false);
    const timer = setTimeout(() => setIsCovered(true), entrance.duration);
    return () => clearTimeout(timer);
  }, [isBelow]);

  const headings = useHeadings();
  useLedReader(isOnTop, headings.first, isFirst);

  const start = I18nManager.isRTL ? -width : width;
  const translateX = away.interpolate({ inputRange: [0, 1], outputRange: [0, start] });
  return (
    <Animated.View
      aria-hidden={!isOnTop}
      pointerEvents={isOnTop ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }, isBelow && isCovered && outOfReach]}
    >
      <HeadingsAround value={headings}>
        <PageInFront value={isInFront && isOnTop}>{children}</PageInFront>
      </HeadingsAround>
    </Animated.View>
  );
};

/** For browsers, where the Tab key would still reach the fields below. */
const outOfReach = { visibility: 'hidden' } as ViewStyle;
