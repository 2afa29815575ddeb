import { Alert } from 'react-native';
import { popPage } from '@/app/navigation';
import { isOffline } from '@/platform/isOffline';
import { recentSearchBridge } from '@/platform/recentSearchBridge';
import { translate } from '@/shared/translations/translate';
import { clearSearchResultsError } from '@/store/actions/search';
import { isUnderWay } from '@/store/model/search';
import { dayviewEvents } from '../dayviewEvents';
import { hasReply } from '../hasReply';
import type { ResultsState } from '../resultsScreen';
import { searchAgain } from './searchAgain';
import type { Visit } from './visit';

const leaveAfterFailure = () => {
  recentSearchBridge.storeRecentSearch(null);
  popPage();
};

const showsHotels = ({ searchResults: { hotels, hotelPivot } }: ResultsState) =>
  Boolean(hotels?.length || hotelPivot);

/** What follows a search that has failed. Answers a function for the screen to call after every drawing. */
export const followFailures = (visit: Visit) => {
  const { dispatch } = visit.store;
  let hasToldFailure = false;
  /** Leaving would lose more than the search that the page was opened with. */
  let isWorthStaying = !visit.opening.search;

  /**
   * Hotels on show stay. A page that failed is asked for with the next scroll, a search that failed on its way now.
   * Without a network, as in a tunnel, either is asked for once there is one again. Without hotels the page offers to
   * search again, but closes if there has been nothing on it yet.
   */
  const recover = async () => {
    if (!visit.state.searchResultsHasError) return;
    if (!showsHotels(visit.state) && !isWorthStaying) return leaveAfterFailure();
    const hasNoNetwork = await isOffline();
    const { state, hotels } = visit;
    // The traveller may have begun another search meanwhile.
    if (!state.searchResultsHasError) return;
    if (hasNoNetwork) {
      hotels.onceOnline(() => (showsHotels(state) ? hotels.repeat() : searchAgain(visit)));
    } else if (showsHotels(state)) {
      dispatch(clearSearchResultsError());
      if (isUnderWay(state.searchResults.searchStatus?.status)) searchAgain(visit);
      else hotels.retryPage();
    }
  };

  /** Over another page the traveller would take the failure for that page's, and lose it: it waits for their return. */
  const tellFailure = (state: ResultsState) => {
    const { searchResultsErrorMessage = '', searchParameters, screenIsInForeground } = state;
    if (hasToldFailure || !screenIsInForeground) return;
    hasToldFailure = true;
    dayviewEvents.searchFailed(searchResultsErrorMessage, searchParameters);
    Alert.alert(translate('hdb_something_went_wrong'), translate('hdb_working_hard_to_fix'), [
      { text: 'OK', onPress: recover },
    ]);
  };

  return (state: ResultsState) => {
    if (state.searchResultsHasError) tellFailure(state);
    else hasToldFailure = false;
    if (hasReply(state.searchResults)) isWorthStaying = true;
  };
};
