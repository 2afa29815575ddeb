import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logExperimentChokePoint } from '@/analytics/events/logExperimentChokePoint';
import { createUuid } from '@/platform/uuid';
import { toPlainText } from '@/shared/kit/toPlainText';
import type { SearchParameters } from '@/store/model/search';
import type { AutosuggestionSearch } from '@/store/slices/autosuggest';
import { SearchAgainPrompt } from '../../page/SearchAgainPrompt';
import type { CloseRequestObserver } from '../CloseRequestObserverImpl';
import { RecentSearchesProvider } from '../RecentSearchesProvider';
import { useCloseRequests } from '../useCloseRequests';
import { waitForStorage } from '../waitForStorage';
import {
  type ChosenDestination,
  type ChosenValues,
  chooseCurrentLocation,
  choosePlace,
  choosePoi,
  chooseSuggestion,
} from './chosenDestination';
import { type Choice, destinationEvents, type SearchOrigin } from './destinationEvents';
import { PanelList } from './PanelList';
import { choosePanelView } from './panelView';
import { SearchingPlaces } from './SearchingPlaces';
import { StartingPoints } from './StartingPoints';
import { SuggestionList } from './SuggestionList';

type AutoSuggestProps = {
  visible: boolean;
  search: AutosuggestionSearch;
  searchParameters: SearchParameters;
  /** Suggestions bring their points of interest. */
  hasPois?: boolean;
  onSuggestionSelected: (...values: ChosenValues) => void;
  dismiss: () => void;
  closeRequestObserver?: CloseRequestObserver;
  onSearchAgain: (searchText: string) => void;
  setAutoSuggestionSearchFinishedLoading: (isFinished: boolean) => void;
  setSearchStartFinishCycleId: (cycleId: string) => void;
  origin: SearchOrigin;
};

const recentSearches = new RecentSearchesProvider();

/**
 * The text that was searched for last. Before the first search it is that of the destination. The same text as in the
 * store counts as searched for when its answer comes: a field emptied at once has no other sign.
 */
const useSearchText = (
  { searchText: stored, finishedLoading: isAnswered }: AutosuggestionSearch,
  ofDestination: string,
) => {
  const [held, setHeld] = useState({ stored, isAnswered, text: ofDestination, isNew: false });
  if (stored !== held.stored || (isAnswered && !held.isAnswered)) {
    setHeld({ stored, isAnswered, text: stored, isNew: true });
  } else if (isAnswered !== held.isAnswered) {
    setHeld({ ...held, isAnswered });
  }
  return { ...held, forgetNews: () => setHeld({ ...held, isNew: false }) };
};

/** What the back end last answered to an empty text: it is offered again when a typed place finds nothing. */
const usePopularPlaces = ({ searchText, finishedLoading, error, data }: AutosuggestionSearch) => {
  const [popular, setPopular] = useState<AutosuggestionSearch['data']>([]);
  if (!searchText && finishedLoading && !error && data !== popular) setPopular(data);
  return popular;
};

/** Where the traveller chooses a destination. It hands the choice on; its caller closes it. */
export const AutoSuggest = ({
  visible,
  search,
  searchParameters,
  hasPois,
  onSuggestionSelected,
  dismiss,
  closeRequestObserver,
  onSearchAgain,
  setAutoSuggestionSearchFinishedLoading,
  setSearchStartFinishCycleId,
  origin,
}: AutoSuggestProps) => {
  const searchText = useSearchText(search, toPlainText(searchParameters.searchText ?? ''));
  const popular = usePopularPlaces(search);
  const isChoosing = useRef(false);
  const wasFinished = useRef(search.finishedLoading);

  useEffect(() => {
    logExperimentChokePoint('hotels_auto_suggestion_poi_display');
  }, []);

  const reportResults = useEffectEvent(() =>
    destinationEvents.resultsUpdated(origin, search.searchText, search.data),
  );
  useEffect(() => {
    if (search.finishedLoading && !wasFinished.current) reportResults();
    wasFinished.current = search.finishedLoading;
  }, [search.finishedLoading]);

  const close = () => {
    // The caller toggles the panel: closing it while a choice is on its way would open it again.
    if (isChoosing.current) return;
    if (search.data.length === 0 && searchText.text)
      destinationEvents.searchUnfulfilled(origin, searchText.text);
    searchText.forgetNews();
    dismiss();
    setAutoSuggestionSearchFinishedLoading(false);
    destinationEvents.dismissed(origin, search.searchText);
  };
  useCloseRequests(visible, close, closeRequestObserver);

  /** Hands the choice on once, whatever becomes of the entry among the recent searches. */
  const choose = async (destination: ChosenDestination, choice: Choice) => {
    if (isChoosing.current) return;
    isChoosing.current = true;
    const saved = recentSearches.saveNewRecentSearch(destination.entry);
    destinationEvents.chosen(origin, destination, choice);
    setSearchStartFinishCycleId(createUuid());
    await waitForStorage(saved);
    isChoosing.current = false;
    onSuggestionSelected(...destination.values);
    destinationEvents.searchStarted(origin, destination);
  };

  if (!visible) return null;
  const view = choosePanelView({
    search,
    searchText: searchText.text,
    hasNewText: searchText.isNew,
    entityId: searchParameters.entityId,
  });
  // What the places shown were found for: by now there may stand more.
  const query = view === 'suggestions' ? search.foundFor : search.searchText;
  switch (view) {
    case 'lostConnection':
      return (
        <PanelList>
          <SearchAgainPrompt onSearchAgain={() => onSearchAgain(searchText.text)} />
        </PanelList>
      );
    case 'loading':
      return <SearchingPlaces />;
    case 'suggestions':
      return (
        <SuggestionList
          hasPois={hasPois}
          isLooking={query !== searchText.text}
          onPoiSelected={(poi, position) =>
            choose(choosePoi(poi, searchParameters), { kind: 'subitem', position, query })
          }
          onSuggestionSelected={(suggestion, position) =>
            choose(chooseSuggestion(suggestion, searchParameters), { kind: 'autoSuggest', position, query })
          }
          origin={origin}
          suggestions={search.data}
        />
      );
    case 'startingPoints':
      return (
        <StartingPoints
          onCancel={close}
          onCurrentLocationSelected={place =>
            choose(chooseCurrentLocation(place, searchParameters), { kind: 'currentLocation' })
          }
          onPopularSelected={(suggestion, position) =>
            choose(chooseSuggestion(suggestion, searchParameters), { kind: 'popular', position, query })
          }
          onRecentPlaceSelected={(place, position) =>
            choose(choosePlace(place), { kind: 'recent', position })
          }
          onRecentSuggestionSelected={(suggestion, position) =>
            choose(chooseSuggestion(suggestion, searchParameters), { kind: 'recent', position })
          }
          popular={popular}
          recentSearches={recentSearches}
        />
      );
  }
};
