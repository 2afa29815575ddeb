import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { isUnderWay } from '@/store/model/search';
import type { ResultsScreen } from '../resultsScreen';

/** In lengths of the list's view. */
export const NEAR_END = 0.5;

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement: view }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - view.height < NEAR_END * view.height;

/**
 * What the list calls near its end. The screen ignores the first call after each page; lists differ in whether and when
 * they make that call, and without it the results would end early. So it is made here, as soon as the page is there.
 * Not for a page that failed or was empty: the list calls when its spinner goes, and would ask for it over and over.
 * After a failure the list, as long as before, calls no more: the next scroll does. Nor does it call again when its end
 * was reached before the search was complete: that is made up for, unless the list has grown since.
 */
export const useNextPages = ({ state, operations: { tryGetMoreHotels } }: ResultsScreen) => {
  const { searchFinished, dayviewSearchFinished, searchResults, searchResultsHasError } = state;
  // Once the first page is complete, any search under way is one for a further page.
  const isSearching = isUnderWay(searchResults.searchStatus?.status) && !dayviewSearchFinished;
  const isPageUnderWay = !searchFinished && dayviewSearchFinished;
  const hotelCount = searchResults.hotels?.length ?? 0;
  /** How many hotels there were when the page under way was asked for. */
  const countBefore = useRef<number>(undefined);
  /** How many there were when the end was reached too early. */
  const countAtEarlyEnd = useRef<number>(undefined);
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

  useEffect(() => {
    if (isSearching) return;
    const isStillAtEnd = countAtEarlyEnd.current === hotelCount;
    countAtEarlyEnd.current = undefined;
    if (isStillAtEnd) tryGetMoreHotels();
  }, [isSearching, hotelCount, tryGetMoreHotels]);

  const onEndReached = useSteadyCallback(() => {
    if (isSearching) countAtEarlyEnd.current = hotelCount;
    else if (countBefore.current === undefined) tryGetMoreHotels();
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (hasFailed.current && isNearEnd(nativeEvent)) tryGetMoreHotels();
  };

  return { onEndReached, onScroll };
};
