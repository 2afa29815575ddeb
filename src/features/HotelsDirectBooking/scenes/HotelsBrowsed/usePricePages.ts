import { useEffect, useMemo, useRef, useState } from 'react';
import { requestCulture } from '@/platform/culture';
import { getMultiHotels } from '@/services/actions/hotel';
import { RequestCanceller } from '@/services/RequestCanceller';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { clearMultiHotels, clearMultiHotelsError } from '@/store/actions/hotel';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { SearchParameters } from '@/store/model/search';
import { queryFilters } from '@/store/selectors/dayView';
import type { BrowsedHotelInfo } from './browsedHotels';
import { lacksPrices, nextPage, shownHotels } from './pricePages';

interface Paging {
  asked: ReadonlySet<string>;
  isLoading: boolean;
}

const nothingAsked: Paging = { asked: new Set(), isLoading: false };

/** Prices the hotels page by page, as far as the traveller scrolls. The prices themselves arrive in the store. */
export const usePricePages = (hotels: readonly BrowsedHotelInfo[], search: SearchParameters) => {
  const store = useAppStore();
  const failure = useAppSelector(({ multiHotels }) =>
    multiHotels.error ? (multiHotels.errorMessage ?? '') : undefined,
  );
  const [canceller] = useState(() => new RequestCanceller());
  const [paging, setPaging] = useState(nothingAsked);
  /** The list can ask twice before the next render, when the state would still be the old one. */
  const latest = useRef(paging);
  const change = (next: Paging) => {
    latest.current = next;
    setPaging(next);
  };

  const tryGetMoreHotels = useSteadyCallback(async () => {
    const page = nextPage(hotels, latest.current.asked);
    if (latest.current.isLoading || page.length === 0 || failure !== undefined) return;

    const asked = new Set([...latest.current.asked, ...page.map(({ rowKey }) => rowKey)]);
    change({ asked, isLoading: true });
    if (search.rooms) {
      const request = {
        ...search,
        entityId: search.entityId ?? '',
        filters: encodeURIComponent(JSON.stringify(queryFilters(store.getState()))),
        ...requestCulture,
        hotelId: page.map(({ hotelId }) => hotelId).join(),
      };
      await store.dispatch(getMultiHotels(request, canceller));
    }
    change({ asked, isLoading: false });
  });

  useEffect(() => {
    const hadFailedBefore = store.getState().multiHotels.error;
    store.dispatch(clearMultiHotels());
    return () => {
      canceller.cancel();
      // Nothing else clears the error, and the page would fail at every opening.
      if (hadFailedBefore) store.dispatch(clearMultiHotelsError());
    };
  }, [store, canceller]);

  useEffect(() => {
    if (!paging.isLoading && lacksPrices(hotels, paging.asked)) tryGetMoreHotels();
  }, [hotels, paging, tryGetMoreHotels]);

  return {
    shown: useMemo(() => shownHotels(hotels, paging.asked), [hotels, paging.asked]),
    isLoading: paging.isLoading,
    endReached: nextPage(hotels, paging.asked).length === 0,
    /** Why no price can be had. */
    failure,
    tryGetMoreHotels,
  };
};
