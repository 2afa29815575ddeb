import { nameInCrashReports } from '@/app/crashReport';
import { useNextMorning } from '@/app/useNextMorning';
import { ResultsLayout } from './layout/ResultsLayout';
import { type ResultsScreenOptions, useResultsScreen } from './visit/useResultsScreen';

/** Draws nothing before the search that it was opened with has gone out: that would only hold up the request. */
export const HotelsDayview = (options: ResultsScreenOptions) => {
  const { state, operations } = useResultsScreen(options);
  useNextMorning(state.searchParameters.checkin, operations.setSearchResultsShouldRefresh);
  return state.stage === 'ready' && <ResultsLayout state={state} operations={operations} />;
};
nameInCrashReports('HotelsDayview', HotelsDayview);
