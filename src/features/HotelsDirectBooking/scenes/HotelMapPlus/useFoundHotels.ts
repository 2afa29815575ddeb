import { useMemo, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { SearchResults } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { type Found, searchedCity, withSearchedHotel } from './foundHotels';

/** By the results page, which gives up when its search fails. */
const isBeingFilled = ({ hotelMapPlus, searchResults }: RootState) =>
  hotelMapPlus.searchFinished === false && !searchResults.error;

/** Only until the results have been found once: from then on, the searches are the map's own. */
const useAwaitsResults = () => {
  const isFilled = !useAppSelector(isBeingFilled);
  const [hasBeenFilled, setHasBeenFilled] = useState(isFilled);
  if (isFilled && !hasBeenFilled) setHasBeenFilled(true);
  return !isFilled && !hasBeenFilled;
};

const nothing: SearchResults = {};

export const useFoundHotels = (): Found => {
  const { results: latest, searchFinished, error } = useAppSelector(state => state.hotelMapPlus);
  const { results: centre, isFinished } = useAppSelector(state => state.locationInfo);
  const device = useAppSelector(state => state.currentLocation.locationInfo);
  const awaitsResults = useAwaitsResults();
  // The first reply tells it, long before all hotels are there.
  const mapBoundary = useAppSelector(state =>
    awaitsResults ? state.searchResults.results?.mapBoundary : undefined,
  );
  const haveResultsFailed = useAppSelector(state => state.searchResults.error === true);

  const isSearching = !searchFinished;
  const [held, hold] = useState(nothing);
  const finished = isSearching ? held : latest;
  if (finished !== held) hold(finished);
  const results = useMemo(
    () => (awaitsResults ? { mapBoundary } : withSearchedHotel(finished)),
    [awaitsResults, mapBoundary, finished],
  );

  return useMemo(
    () => ({
      results,
      city: searchedCity(results),
      isSearching,
      hasFailed: error,
      awaitsResults,
      haveResultsFailed,
      centre,
      isLookingUp: !isFinished,
      device,
    }),
    [results, isSearching, error, awaitsResults, haveResultsFailed, centre, isFinished, device],
  );
};
