import { createContext, type RefObject, useContext, useEffect } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface ListInSheet {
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
