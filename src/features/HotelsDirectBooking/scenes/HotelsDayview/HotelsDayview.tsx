import { useLayoutEffect, useState } from 'react';
import { nameInCrashReports } from '@/app/crashReport';
import { ResultsLayout } from './layout/ResultsLayout';
import { type ResultsScreenOptions, useResultsScreen } from './visit/useResultsScreen';

/**
 * The screen's logic goes on with each drawing: the first takes up the search that the screen was opened with, the
 * second starts it.
 */
const DRAWINGS_UNTIL_SEARCH = 2;

/** Draws nothing before the search has started, which would only hold up the request. */
export const HotelsDayview = (options: ResultsScreenOptions) => {
  const { state, operations } = useResultsScreen(options);
  const [drawings, setDrawings] = useState(0);
  useLayoutEffect(() => {
    if (drawings < DRAWINGS_UNTIL_SEARCH) setDrawings(drawings + 1);
  }, [drawings]);
  return drawings === DRAWINGS_UNTIL_SEARCH && <ResultsLayout state={state} operations={operations} />;
};
nameInCrashReports('HotelsDayview', HotelsDayview);
