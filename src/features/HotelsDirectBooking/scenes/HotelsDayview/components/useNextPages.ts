import { useCallback, useEffect, useRef } from 'react';
import type { ResultsScreen } from '../resultsScreen';

/**
 * What the list calls near its end. The screen ignores the first call after each page; lists differ in whether and when
 * they make that call, and without it the results would end early. So it is made here, as soon as the page is there.
 */
export const useNextPages = ({ state, operations: { tryGetMoreHotels } }: ResultsScreen) => {
  const { searchFinished, searchResults } = state;
  const isPageUnderWay = !searchFinished && searchResults.searchStatus?.status === 'COMPLETED';
  const wasUnderWay = useRef(isPageUnderWay);
  useEffect(() => {
    if (wasUnderWay.current && !isPageUnderWay) tryGetMoreHotels();
    wasUnderWay.current = isPageUnderWay;
  }, [isPageUnderWay, tryGetMoreHotels]);

  return useCallback(() => {
    if (!wasUnderWay.current) tryGetMoreHotels();
  }, [tryGetMoreHotels]);
};
