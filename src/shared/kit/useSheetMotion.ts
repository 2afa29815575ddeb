import { useEffect, useRef, useState } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import { entrance, exit, isMotionReduced } from './motion';
import { nearestSnap, positionOf, within } from './snapPoints';
import type { FingerSteps } from './useMovingFinger';

interface SheetCourse {
  /** Of the snap points, the tallest first. */
  heights: readonly number[];
  initialSnap: number;
  /** Follows the sheet: 0 at the first snap point, 1 at the last. */
  position?: Animated.Value;
  onSnap?: (index: number) => void;
}

/** How a sheet gets from one snap point to another: by itself, or with a finger. */
export const useSheetMotion = ({ heights, initialSnap, position: callersPosition, onSnap }: SheetCourse) => {
  const [snap, setSnap] = useState(initialSnap);
  const [isResting, setIsResting] = useState(true);
  const height = useAnimatedValue(heights[initialSnap]!);
  const ownPosition = useAnimatedValue(positionOf(heights[initialSnap]!, heights, initialSnap));
  const position = callersPosition ?? ownPosition;
  const opacity = useAnimatedValue(1);

  const currentHeight = heights[snap]!;
  const settledHeight = useRef(currentHeight);

  /** Fades in where the sheet is to stand, or out where it stands. */
  const fadeTo = (target: number) => {
    if (target > 0) height.setValue(target);
    // A sheet that was dragged and let go is only put back.
    if (target > 0 && target !== settledHeight.current) opacity.setValue(0);
    return { value: opacity, toValue: target > 0 ? 1 : 0 };
  };

  const moveTo = (index: number) => {
    const target = heights[index]!;
    setSnap(index);
    setIsResting(false);
    const motion = { ...(index === heights.length - 1 ? exit : entrance), useNativeDriver: true };
    // Two animations on their own: callers may set the position themselves, which ends only that one.
    Animated.timing(position, { ...motion, toValue: positionOf(target, heights, index) }).start();
    const { value, toValue } = isMotionReduced() ? fadeTo(target) : { value: height, toValue: target };
    Animated.timing(value, { ...motion, toValue }).start(({ finished }) => {
      if (!finished) return;
      height.setValue(target);
      opacity.setValue(1);
      setIsResting(true);
    });
  };

  const snapTo = (index: number) => {
    moveTo(index);
    if (index !== snap) onSnap?.(index);
  };

  // The content may be replaced by a taller or lower one while the sheet is open, or just after it was told to open.
  useEffect(() => {
    if (settledHeight.current !== currentHeight) moveTo(snap);
    settledHeight.current = currentHeight;
  });

  const heightAtStart = useRef(0);
  const followFinger: Omit<FingerSteps, 'mayStart'> = {
    start: () => {
      heightAtStart.current = currentHeight;
      height.stopAnimation(value => {
        heightAtStart.current = value;
      });
    },
    move: ({ dy }) => {
      const dragged = within(heights, heightAtStart.current - dy);
      height.setValue(dragged);
      position.setValue(positionOf(dragged, heights, snap));
    },
    end: ({ dy, vy }) => snapTo(nearestSnap(heights, heightAtStart.current - dy, vy)),
  };

  return { snap, snapTo, isAway: isResting && currentHeight === 0, height, position, opacity, followFinger };
};
