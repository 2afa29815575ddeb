/*
 * Chooses between two reminders on a single flag in the state. Both get the same base props,
 * gathered once from state and operations; the one about prices also gets the operation on the
 * completed time and the fields for analytics.
 */
import { dayViewScreenName } from '@/analytics/screenEvents';
import { isNightOver } from '@/store/isNightOver';
import { PriceChangeReminder } from '../components/PriceChangeReminder';
import { StaleSearchReminder } from '../components/StaleSearchReminder';
import type { ResultsScreen } from '../resultsScreen';

/** Speaks up when the prices on show have grown old. */
export const FreshnessReminder = ({ state, operations }: ResultsScreen) => {
  // Neither reminder learns when the search completed once the night of check-in is over:
  // startTimeDate is null then, whatever the flag says.
  const reminder = {
    // Prices of a night that is over are replaced without asking.
    startTimeDate: isNightOver(state.searchParameters.checkin) ? null : state.dayviewSearchCompletedTime,
    screenIsInForeground: state.screenIsInForeground,
    searchResultsStale: state.searchResultsStale,
    setSearchStartFinishCycleId: operations.setSearchStartFinishCycleId,
    onRefreshAction: operations.setSearchResultsShouldRefresh,
  };
  // Returning here keeps the two reminders exclusive, so there is one at most on the screen.
  if (!state.hotelsRemindUpdateExpirePriceEnable) return <StaleSearchReminder {...reminder} />;
  return (
    <PriceChangeReminder
      {...reminder}
      updateDayviewSearchhCompletedTime={operations.updateDayviewSearchhCompletedTime}
      analyticsScreen={dayViewScreenName}
      trafficSource={state.searchParameters.trafficSource}
      impressionId={state.searchParameters.impressionId}
    />
  );
};
