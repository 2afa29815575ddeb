import { useLayoutEffect, useState } from 'react';
import { nameInCrashReports } from '@/app/crashReport';
import { ResultsLayout } from './layout/ResultsLayout';
import { type ResultsScreenOptions, useResultsScreen } from './visit/useResultsScreen';

/** The first one takes up the opening search, the second one starts it. */
const DRAWINGS_NOBODY_SEES = 2;

export const HotelsDayview = (options: ResultsScreenOptions) => {
  const { state, operations } = useResultsScreen(options);
  const [drawings, setDrawings] = useState(0);
  useLayoutEffect(() => {
    if (drawings < DRAWINGS_NOBODY_SEES) setDrawings(drawings + 1);
  }, [drawings]);
  return drawings === DRAWINGS_NOBODY_SEES && <ResultsLayout state={state} operations={operations} />;
};
nameInCrashReports('HotelsDayview', HotelsDayview);
