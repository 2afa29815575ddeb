import { useContext, useEffect, useState } from 'react';
import { useNextMorning } from '@/app/useNextMorning';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useAppStore } from '@/store/hooks';
import type { SearchParameters } from '@/store/model/search';
import { fromTonight } from '../../../components/searchControls/readStay';
import type { Found } from '../foundHotels';
import { MapVisit } from './MapVisit';
import { followStore, openMap } from './mapState';

/**
 * The state follows the store before it is drawn; what the change calls for is done afterwards. Behind another page it
 * waits: the map may have been closed, and not be removed yet.
 */
export const useMapVisit = (found: Found, search: SearchParameters) => {
  const store = useAppStore();
  const [state, change] = useState(() => openMap(found, search));
  const [visit] = useState(() => new MapVisit(store, change, state));
  if (state.found !== found) change(followStore(state, found));

  const isInFront = useContext(PageInFront);
  useEffect(() => {
    if (isInFront) visit.drawn(state);
  });
  useEffect(() => {
    visit.open();
    return () => visit.close();
  }, [visit]);
  useNextMorning(state.search.checkin, () => visit.changeSearch(fromTonight(state.search), false));
  return { state, visit };
};
