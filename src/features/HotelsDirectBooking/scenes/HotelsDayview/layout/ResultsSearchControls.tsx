import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { useAppSelector } from '@/store/hooks';
import { SearchControls } from '../../../components/searchControls/SearchControls';
import type { ResultsScreen } from '../resultsScreen';

/** Takes from the store what only the calendar shows, so that its arrival doesn't redraw the results. */
export const ResultsSearchControls = ({ state, operations }: ResultsScreen) => (
  <SearchControls
    currentPage={hotelDayViewPageKey}
    entityResults={state.searchResults.entity}
    getAutoSuggestion={operations.getAutoSuggestion}
    holidays={useAppSelector(({ holidays }) => holidays)}
    hotelAutoSuggestExperiment={state.hotelAutoSuggestExperiment}
    hotelsFlightsDayViewCrosslinkEnabled={state.hotelsFlightsDayViewCrosslinkEnabled}
    indiciativePricingResult={useAppSelector(({ indiciativePricing }) => indiciativePricing)}
    locationInputAutoFocus={state.locationInputAutoFocus}
    onParametersChanged={operations.onParametersChanged}
    searchParameters={state.searchParameters}
    showLocationModal={state.showLocationModal}
    toggleLocationModal={operations.toggleLocationModal}
  />
);
