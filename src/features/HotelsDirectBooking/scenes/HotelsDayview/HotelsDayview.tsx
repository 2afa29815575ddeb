import { nameInCrashReports } from '@/app/crashReport';
import { ResultsLayout } from './layout/ResultsLayout';
import { type ResultsScreenOptions, useResultsScreen } from './visit/useResultsScreen';

export const HotelsDayview = (options: ResultsScreenOptions) => {
  const { state, operations } = useResultsScreen(options);
  return <ResultsLayout state={state} operations={operations} />;
};
nameInCrashReports('HotelsDayview', HotelsDayview);
