import { useEffect, useRef, useState } from 'react';
import { Animated, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { isMotionReduced } from '@/shared/kit/motion';
import { floatingBar, scrolledTo, touched } from './barHiding';

const HIDING_DURATION = 250;

/** How far the list is scrolled when the line under the search header shows in full. */
export const LINE_DISTANCE = 350;

const followList = () => {
  let bar = floatingBar;
  let barHeight = 0;
  let offset = 0;
  let lineOffset = 0;
  const listOffset = new Animated.Value(0);
  const barOffset = new Animated.Value(0);

  return {
    /** How far the list is scrolled, up to `LINE_DISTANCE`: the header is drawn anew for every change of it. */
    listOffset,
    /** How far the floating bar is pushed up; minus its height when it is hidden. */
    barOffset,
    measureBar: (height: number) => {
      barHeight = height;
    },
    onTouchStart: () => {
      bar = touched(bar, offset);
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset = nativeEvent.contentOffset.y;
      const nextLineOffset = Math.min(Math.max(offset, 0), LINE_DISTANCE);
      if (nextLineOffset !== lineOffset) listOffset.setValue(nextLineOffset);
      lineOffset = nextLineOffset;
      const { isShown } = bar;
      bar = scrolledTo(bar, offset);
      if (bar.isShown === isShown) return;
      Animated.timing(barOffset, {
        toValue: bar.isShown ? 0 : -barHeight,
        duration: HIDING_DURATION,
        // The line under the search header takes its colour from it.
        useNativeDriver: false,
      }).start();
    },
  };
};

/**
 * Follows the scrolling of the list without drawing anything anew, and sends the list to its top at every change of the
 * flag, even while it is covered and stands still.
 */
export const useListScroll = (gotoTopFlag: boolean) => {
  const [scroll] = useState(followList);
  const list = useRef<FlatList>(null);
  const shownFlag = useRef(gotoTopFlag);
  useEffect(() => {
    if (shownFlag.current === gotoTopFlag) return;
    shownFlag.current = gotoTopFlag;
    list.current?.scrollToOffset({ offset: 0, animated: !isMotionReduced() });
  }, [gotoTopFlag]);
  return { ...scroll, list };
};

export type ListScroll = ReturnType<typeof useListScroll>;
