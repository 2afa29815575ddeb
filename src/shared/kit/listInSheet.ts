import { createContext, type RefObject, useContext, useEffect } from 'react';
import type { ScrollViewProps } from 'react-native';

interface SheetAroundList {
  isFullyOpen: boolean;
  /** How far the list is scrolled; null while the sheet holds none. */
  offset: RefObject<number | null>;
}

export const SheetAroundList = createContext<SheetAroundList>({
  isFullyOpen: true,
  offset: { current: null },
});

/**
 * Properties for a list that fills a bottom sheet: it drags the sheet up until that is fully open, scrolls from then on,
 * and pulls the sheet down again from its top. Where a `key` starts the list anew, give it to the component that calls
 * this, or the new list is taken to be scrolled as far as the old one.
 */
export const useListInSheet = () => {
  const { isFullyOpen, offset } = useContext(SheetAroundList);
  useEffect(() => {
    offset.current = 0;
    return () => {
      offset.current = null;
    };
  }, [offset]);

  return {
    scrollEnabled: isFullyOpen,
    // Both would answer a pull at the top, which is meant for the sheet.
    bounces: false,
    overScrollMode: 'never',
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => {
      offset.current = nativeEvent.contentOffset.y;
    },
  } satisfies ScrollViewProps;
};
