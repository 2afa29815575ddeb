import { useCallback, useEffect, useRef } from 'react';
import type { ResultsScreen } from '../resultsScreen';

/**
 * What the list calls near its end. The screen ignores the first call after each page; lists differ in whether and when
 * they make that call, and without it the results would end early. So it is made here, as soon as the page is there.
 * Not for a page that failed or was empty: the list calls when its spinner goes, and would ask for it over and over.
 */
export const useNextPages = ({ state, operations: { tryGetMoreHotels } }: ResultsScreen) => {
  const { searchFinished, searchResults } = state;
  const isPageUnderWay = !searchFinished && searchResults.searchStatus?.status === 'COMPLETED';
  const hotelCount = searchResults.hotels?.length ?? 0;
  /** How many hotels there were when the page under way was asked for. */
  const countBefore = useRef<number>(undefined);
  useEffect(() => {
    if (isPageUnderWay) {
      countBefore.current ??= hotelCount;
      return;
    }
    const hasArrived = countBefore.current !== undefined && hotelCount > countBefore.current;
    countBefore.current = undefined;
    if (hasArrived) tryGetMoreHotels();
  }, [isPageUnderWay, hotelCount, tryGetMoreHotels]);

  return useCallback(() => {
    if (countBefore.current === undefined) tryGetMoreHotels();
  }, [tryGetMoreHotels]);
};
