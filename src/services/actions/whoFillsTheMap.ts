import { setCovidFilter } from '@/store/actions/filters';
import { clearMapPluslError } from '@/store/actions/map';
import { setPoiFilter } from '@/store/actions/poi';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk, JourneyKey } from '@/store/types';
import type { RequestCanceller } from '../RequestCanceller';
import type { Step } from './load';

// First the results fill the map: with the hotels that it begins with, and with the filters of the place.
// Once it searches by itself (`takeMap`), only the map does.
// Once the traveller has left it (`closeMap`), the results do again, but its last hotels still stand in it.
// Once these are to be replaced (`giveMapBack`), all is as at first.

interface SearchingMap extends Pick<RootState, 'poiFilter' | 'covidFilter'> {
  canceller: RequestCanceller;
}

/** Maps that search by themselves, each with the filters that the results offered before. */
const searchingMaps = new WeakMap<JourneyKey, SearchingMap>();

/** Journeys whose map holds hotels that it has found itself. */
const ownHotels = new WeakSet<JourneyKey>();

/** `canceller`: that of the map's newest search. */
export const takeMap =
  (canceller: RequestCanceller): AppThunk =>
  (_dispatch, getState) => {
    const { poiFilter, covidFilter } = searchingMaps.get(getState) ?? getState();
    searchingMaps.set(getState, { canceller, poiFilter, covidFilter });
    ownHotels.add(getState);
  };

/**
 * Ends the map's search, and offers the filters of the results again. Not only when the map is removed: phones do that
 * late, and until then the results would offer the sights of another city.
 */
export const closeMap = (): AppThunk => (dispatch, getState) => {
  const map = searchingMaps.get(getState);
  if (!map) return;
  searchingMaps.delete(getState);
  map.canceller.cancel();
  dispatch(clearMapPluslError());
  dispatch(setPoiFilter(map.poiFilter));
  dispatch(setCovidFilter(map.covidFilter));
};

/** Whether the map's own hotels are still to be replaced. What the results have found for the next map has to stay. */
export const giveMapBack = (): AppThunk<boolean> => (dispatch, getState) => {
  dispatch(closeMap());
  return ownHotels.delete(getState);
};

/** The results go on searching below a map that searches by itself, and would bring back the place before. */
export const unlessMapSearches =
  (...steps: Step[]): AppThunk =>
  (dispatch, getState) => {
    if (searchingMaps.has(getState)) return;
    for (const step of steps) dispatch(step);
  };
