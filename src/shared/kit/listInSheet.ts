import { createContext, type RefObject, useContext, useEffect, useMemo, useRef } from 'react';
import { Platform, type ScrollViewProps } from 'react-native';
import type { Gesture } from './useMovingFinger';

/** How far a finger may slip and still press, as in any list. */
const SLIP = 8;
/** Where a list lies under the finger, Android gives it the finger by then: the sheet could never be pulled down. */
const SLIP_ON_LIST = Platform.OS === 'android' ? 4 : SLIP;

/** Whether a finger goes so far up or down that it pulls the sheet. */
export const isPull = ({ dx, dy }: Gesture, slip = SLIP) => Math.abs(dy) > Math.max(Math.abs(dx), slip);

interface ListInSheet {
  /** How far it is scrolled. */
  offset: number;
  /** A finger that is on the screen lies on it. */
  isTouched: boolean;
}

interface SheetAroundList {
  isFullyOpen: boolean;
  /** Null while the sheet holds none. */
  list: RefObject<ListInSheet | null>;
}

export const SheetAroundList = createContext<SheetAroundList>({ isFullyOpen: true, list: { current: null } });

/** For the sheet: what its list is to know, and which fingers on its content move the sheet itself. */
export const useSheetAroundList = (isFullyOpen: boolean) => {
  const list = useRef<ListInSheet>(null);
  const aroundList = useMemo(() => ({ isFullyOpen, list }), [isFullyOpen]);
  const pullsSheet = (gesture: Gesture) => {
    if (!list.current) return false;
    if (!isFullyOpen) return isPull(gesture);
    const { offset, isTouched } = list.current;
    return offset <= 0 && gesture.dy > 0 && isPull(gesture, isTouched ? SLIP_ON_LIST : SLIP);
  };
  return { aroundList, pullsSheet };
};

/**
 * Properties for a list that fills a bottom sheet: it drags the sheet up until that is fully open, scrolls from then on,
 * and pulls the sheet down again from its top. Where a `key` starts the list anew, give it to the component that calls
 * this, or the new list is taken to be scrolled as far as the old one.
 */
export const useListInSheet = () => {
  const { isFullyOpen, list } = useContext(SheetAroundList);
  useEffect(() => {
    list.current = { offset: 0, isTouched: false };
    return () => {
      list.current = null;
    };
  }, [list]);
  const note = (news: Partial<ListInSheet>) => {
    if (list.current) Object.assign(list.current, news);
  };

  return {
    scrollEnabled: isFullyOpen,
    // Hidden with its sheet, it would still keep an iPhone's clock from leading the page to its top.
    scrollsToTop: isFullyOpen,
    // Both would answer a pull at the top, which is meant for the sheet.
    bounces: false,
    overScrollMode: 'never',
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => note({ offset: nativeEvent.contentOffset.y }),
    onTouchStart: () => note({ isTouched: true }),
    onTouchEnd: () => note({ isTouched: false }),
    onTouchCancel: () => note({ isTouched: false }),
  } satisfies ScrollViewProps;
};
