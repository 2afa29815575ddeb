import { useCallback, useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ResultsScreen } from '../resultsScreen';

/** In lengths of the list's view. */
export const NEAR_END = 0.5;

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement: view }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - view.height < NEAR_END * view.height;

/**
 * What the list calls near its end. The screen ignores the first call after each page; lists differ in whether and when
 * they make that call, and without it the results would end early. So it is made here, as soon as the page is there.
 * Not for a page that failed or was empty: the list calls when its spinner goes, and would ask for it over and over.
 * After a failure the list, as long as before, calls no more: the next scroll does.
 */
export const useNextPages = ({ state, operations: { tryGetMoreHotels } }: ResultsScreen) => {
  const { searchFinished, searchResults, searchResultsHasError } = state;
  const isPageUnderWay = !searchFinished && searchResults.searchStatus?.status === 'COMPLETED';
  const hotelCount = searchResults.hotels?.length ?? 0;
  /** How many hotels there were when the page under way was asked for. */
  const countBefore = useRef<number>(undefined);
  const hasFailed = useRef(false);

  useEffect(() => {
    if (isPageUnderWay) {
      countBefore.current ??= hotelCount;
      hasFailed.current = false;
    } else if (countBefore.current !== undefined) {
      const hasArrived = hotelCount > countBefore.current;
      countBefore.current = undefined;
      hasFailed.current = searchResultsHasError;
      if (hasArrived) tryGetMoreHotels();
    }
  }, [isPageUnderWay, hotelCount, searchResultsHasError, tryGetMoreHotels]);

  const onEndReached = useCallback(() => {
    if (countBefore.current === undefined) tryGetMoreHotels();
  }, [tryGetMoreHotels]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (hasFailed.current && isNearEnd(nativeEvent)) tryGetMoreHotels();
  };

  return { onEndReached, onScroll };
};
