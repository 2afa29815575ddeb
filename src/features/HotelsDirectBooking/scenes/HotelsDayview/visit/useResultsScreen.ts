/*
 * Joins the stored results, the screen's own state and the kept texts into one state, and hands
 * that state to a long-lived visit after each drawing. The visit compares it with the one before
 * and answers through the change function, which alters the own state and so leads to the next
 * drawing. The stage orders this: 'new' opens the results, 'takenUp' follows changes for the first
 * time, and then comes 'ready'.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { requestCulture } from '@/platform/culture';
import { isUnchanged, keepUnchanged } from '@/store/keepUnchanged';
import type { SearchResults } from '@/store/model/search';
import type { AppStore } from '@/store/types';
import type { Opening } from '../openingSearch';
import type { OwnState, ResultsScreen, ResultsState } from '../resultsScreen';
import type { StoredResults } from '../storedResults';
import { createOperations } from './createOperations';
import { emptySearch } from './emptySearch';
import { followChanges } from './followChanges';
import { keepTexts, nothingKept, shownTexts } from './keptTexts';
import { openResults } from './openResults';
import { PagedSearch } from './PagedSearch';
import { SavedHotels } from './savedHotels';
import { completionPercentageOf, queryCanBePerformed } from './searchCycle';
import type { Visit } from './visit';

export interface ResultsScreenOptions {
  opening: Opening;
  stored: StoredResults;
  store: AppStore;
  screenIsInForeground: boolean;
  discountsEnabled: boolean;
}

const initialState = (opening: Opening): OwnState => ({
  stage: 'new',
  searchParameters: emptySearch(opening),
  searchResultsShouldRefresh: false,
  awaitsDiscount: false,
  showLocationModal: false,
  locationInputAutoFocus: false,
  showGuestHotels: true,
  showGeneralHotels: true,
  gotoTopFlag: false,
  noNeedDisplayLoadingBar: false,
  hadSights: false,
  dayviewSearchFinished: false,
  dayviewSearchCompletedTime: null,
});

/** State whose values keep their identity for as long as they are equal. */
const useOwnState = (opening: Opening) => {
  const [own, setOwn] = useState(() => initialState(opening));
  // Takes a patch or a function of the latest own state. Changes made in one go build on each
  // other this way, because each is merged inside the state updater and not into the state of some
  // earlier drawing.
  const change: Visit['change'] = change =>
    setOwn(own => keepUnchanged(own, { ...own, ...(typeof change === 'function' ? change(own) : change) }));
  return [own, change] as const;
};

const useShownTexts = (results: SearchResults) => {
  const [kept, setKept] = useState(nothingKept);
  const next = keepTexts(kept, results);
  // Setting state while drawing makes React draw again straight away with the new texts. Without
  // the check it would do so endlessly.
  if (!isUnchanged(kept, next)) setKept(next);
  return shownTexts(next, results);
};

const startVisit = (visit: Visit) => {
  const follow = followChanges(visit);
  return {
    operations: createOperations(visit),
    // Runs after each drawing, as the layout effect that calls it has no dependency list.
    drawn: (state: ResultsState) => {
      // The former state must be read before it is overwritten, and the new one must be in place
      // before the steps below, which get at it through the visit.
      const before = visit.state;
      visit.state = state;
      // At the first drawing there is nothing earlier to compare with, so it opens the results and
      // stops. The change of stage brings on the next drawing, which does compare.
      if (state.stage === 'new') {
        openResults(visit);
        visit.change({ stage: 'takenUp' });
        return;
      }
      follow(before, state);
      if (state.stage === 'takenUp') visit.change({ stage: 'ready' });
    },
    close: () => visit.hotels.close(),
  };
};

/**
 * The logic of the results screen. After every drawing it compares the screen with what it was before, and does what
 * the difference calls for: all changes made in one go lead to one search.
 */
export const useResultsScreen = (options: ResultsScreenOptions): ResultsScreen => {
  const { opening, stored, store, screenIsInForeground, discountsEnabled } = options;
  const [own, change] = useOwnState(opening);
  const texts = useShownTexts(stored.searchResults);
  const state: ResultsState = {
    ...stored,
    ...own,
    ...texts,
    cultureParameters: requestCulture,
    screenIsInForeground,
    discountsEnabled,
    queryCanBePerformed: queryCanBePerformed(own.searchParameters),
    completionPercentage: completionPercentageOf(own.searchParameters, stored.searchResults),
  };
  // The initialiser runs for the first drawing, so the visit keeps the opening and store of that
  // time. Later options reach it through the state passed to drawn.
  const [visit] = useState(() =>
    startVisit({
      opening,
      store,
      state,
      change,
      hotels: new PagedSearch(store.dispatch),
      savedHotels: new SavedHotels(),
    }),
  );

  // Before the traveller sees the drawing: results that are no longer wanted never show.
  useLayoutEffect(() => visit.drawn(state));
  useEffect(() => visit.close, [visit]);

  return { state, operations: visit.operations };
};
