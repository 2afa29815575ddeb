import { useLayoutEffect, useState } from 'react';
import { nameInCrashReports } from '@/app/crashReport';
import { ResultsLayout } from './layout/ResultsLayout';
import { type ResultsScreenOptions, useResultsScreen } from './visit/useResultsScreen';

export const HotelsDayview = (options: ResultsScreenOptions) => {
  const { state, operations } = useResultsScreen(options);
  // The opening search is taken up right after the first drawing: nobody would see what was drawn before.
  const [isTakenUp, setIsTakenUp] = useState(false);
  useLayoutEffect(() => setIsTakenUp(true), []);
  return isTakenUp && <ResultsLayout state={state} operations={operations} />;
};
nameInCrashReports('HotelsDayview', HotelsDayview);
