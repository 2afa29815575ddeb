import { omit } from 'es-toolkit/object/omit';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { giveMapBack } from '@/services/actions/searchHotels';
import { useLatest } from '@/shared/kit/useLatest';
import { setCovidFilter } from '@/store/actions/filters';
import { clearMapPluslError, hotelMapPlusSet, setMapPlusLodingFinished } from '@/store/actions/map';
import { setPoiFilter } from '@/store/actions/poi';
import { useAppStore } from '@/store/hooks';
import type { SearchParameters } from '@/store/model/search';
import type { AppThunk } from '@/store/types';
import { firstPageOf } from './foundHotels';
import { HotelMapPlusView } from './HotelMapPlusView';
import { mapEvents } from './mapEvents';
import { useFoundHotels } from './useFoundHotels';

/** The next map begins with the first page of the results, not with the area that this one searched last. */
const backToResults = (): AppThunk => (dispatch, getState) => {
  const { results, searchFinished } = getState().searchResults;
  // The list's next page may be on its way: the map neither gets it nor is told when it is there.
  const isFound = searchFinished || results?.searchStatus?.status === 'COMPLETED';
  dispatch(giveMapBack());
  dispatch(clearMapPluslError());
  dispatch(hotelMapPlusSet(firstPageOf(results)));
  dispatch(setMapPlusLodingFinished(isFound));
};

/** Some filters are offered for one place. A search elsewhere replaces them, and the results need theirs back. */
const useOfferedFilters = (awaitsResults: boolean) => {
  const store = useAppStore();
  const offered = useRef(store.getState());
  // Before the map's own first search, which an effect starts.
  useLayoutEffect(() => {
    if (!awaitsResults) offered.current = store.getState();
  }, [awaitsResults, store]);
  return () => {
    const { poiFilter, covidFilter } = offered.current;
    const held = store.getState();
    if (held.poiFilter !== poiFilter) store.dispatch(setPoiFilter(poiFilter));
    if (held.covidFilter !== covidFilter) store.dispatch(setCovidFilter(covidFilter));
  };
};

type HotelMapPlusContainerProps = { searchParameters?: SearchParameters };

export const HotelMapPlusContainer = ({ searchParameters = {} }: HotelMapPlusContainerProps) => {
  const store = useAppStore();
  const found = useFoundHotels();
  const restoreFilters = useOfferedFilters(found.awaitsResults);
  // What was to stand first among the results has no place on a map.
  const [search] = useState(() => omit(searchParameters, ['upsortHotels']));

  const leave = useLatest(() => {
    // The results' own search is still filling in what the next map begins with.
    if (found.awaitsResults) return;
    store.dispatch(backToResults());
    restoreFilters();
  });
  useEffect(() => {
    mapEvents.pageLoaded(search);
    return () => leave.current();
  }, [search, leave]);

  return <HotelMapPlusView found={found} searchParameters={search} />;
};
