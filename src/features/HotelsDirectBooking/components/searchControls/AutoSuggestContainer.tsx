import { getAutoSuggestion } from '@/services/actions/autosuggest';
import { setAutoSuggestionSearchFinishedLoading } from '@/store/actions/autosuggest';
import { setSearchStartFinishCycleId } from '@/store/actions/search';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SearchParameters } from '@/store/model/search';
import type { CloseRequestObserver } from './CloseRequestObserverImpl';
import { AutoSuggest } from './destination/AutoSuggest';
import type { ChosenValues } from './destination/chosenDestination';
import { suggestionRequest } from './destination/suggestionRequest';

type AutoSuggestContainerProps = {
  visible: boolean;
  /** The working copy of the search. */
  searchParameters: SearchParameters;
  /** The caller takes the destination over and closes the panel. */
  onSuggestionSelected: (...values: ChosenValues) => void;
  /** The traveller leaves without a choice. */
  dismiss: () => void;
  closeRequestObserver?: CloseRequestObserver;
  /** The screen's word in event names, such as "DayView". */
  analyticsScreen: string;
  /** The screen's name in monitoring. */
  screenName: string;
};

/** The search for a destination, as the store holds it. The typed text comes from the search box above the panel. */
export const AutoSuggestContainer = ({
  visible,
  searchParameters,
  onSuggestionSelected,
  dismiss,
  closeRequestObserver,
  analyticsScreen,
  screenName,
}: AutoSuggestContainerProps) => {
  const dispatch = useAppDispatch();
  const search = useAppSelector(state => state.autosuggest.autosuggestionSearch);
  const trafficSource = useAppSelector(state => state.queryParameters.trafficSource);
  const impressionId = useAppSelector(state => state.queryParameters.impressionId);
  const hasPois = useAppSelector(state => state.config.hotelsAutoSuggestionPOIDisplayEnable);
  const autoSuggestExperiment = useAppSelector(state => state.config.hotelAutoSuggestExperiment);

  return (
    <AutoSuggest
      closeRequestObserver={closeRequestObserver}
      dismiss={dismiss}
      hasPois={hasPois}
      onSearchAgain={searchText =>
        dispatch(
          getAutoSuggestion(
            suggestionRequest(searchText, searchParameters, autoSuggestExperiment),
            screenName,
          ),
        )
      }
      onSuggestionSelected={onSuggestionSelected}
      origin={{ analyticsScreen, screenName, trafficSource, impressionId }}
      search={search}
      searchParameters={searchParameters}
      setAutoSuggestionSearchFinishedLoading={isFinished =>
        dispatch(setAutoSuggestionSearchFinishedLoading(isFinished))
      }
      setSearchStartFinishCycleId={cycleId => dispatch(setSearchStartFinishCycleId(cycleId))}
      visible={visible}
    />
  );
};
