import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { requestCulture } from '@/platform/culture';
import { getMultiHotels } from '@/services/actions/hotel';
import { RequestCanceller } from '@/services/RequestCanceller';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { clearMultiHotels, clearMultiHotelsError } from '@/store/actions/hotel';
import { createSelector } from '@/store/createSelector';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { SearchParameters } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { queryFilters } from '@/store/selectors/dayView';
import type { BrowsedHotelInfo } from './browsedHotels';
import { lacksPrices, missingHotels, nextPage, type PricePage, shownHotels } from './pricePages';

interface Paging {
  pages: readonly PricePage[];
  isLoading: boolean;
}

const nothingAsked: Paging = { pages: [], isLoading: false };

const hasPrices = ({ multiHotels }: RootState) => multiHotels.result.hotels.length > 0;

/** Prices the hotels page by page, as far as the traveller scrolls. The prices themselves arrive in the store. */
export const usePricePages = (hotels: readonly BrowsedHotelInfo[], search: SearchParameters) => {
  const store = useAppStore();
  const canceller = useRef(new RequestCanceller());
  const [paging, setPaging] = useState(nothingAsked);
  /** The list can ask twice before the next render, when the state would still be the old one. */
  const latest = useRef(paging);
  const change = (next: Paging) => {
    latest.current = next;
    setPaging(next);
  };

  const failure = useAppSelector(({ multiHotels }) =>
    multiHotels.error ? (multiHotels.errorMessage ?? '') : undefined,
  );
  const isPriced = useAppSelector(hasPrices);
  // Other changes of the store don't concern the rows, and there may be hundreds.
  const selectShown = useMemo(
    () =>
      createSelector([({ multiHotels }: RootState) => multiHotels], multiHotels =>
        shownHotels(hotels, paging.pages, { multiHotels }),
      ),
    [hotels, paging.pages],
  );
  const shown = useAppSelector(selectShown, shallowEqual);

  const ask = async (page: readonly BrowsedHotelInfo[]) => {
    if (latest.current.isLoading || page.length === 0) return;
    const { pages } = latest.current;
    const requests = canceller.current;
    const rows = new Set(page.map(({ rowKey }) => rowKey));
    change({ pages: [...pages, { rows, isAnswered: false }], isLoading: true });
    if (search.rooms) {
      const request = {
        ...search,
        entityId: search.entityId ?? '',
        filters: encodeURIComponent(JSON.stringify(queryFilters(store.getState()))),
        ...requestCulture,
        hotelId: page.map(({ hotelId }) => hotelId).join(),
      };
      await store.dispatch(getMultiHotels(request, requests));
    }
    if (requests.isCanceled) return;
    const isLost = store.getState().multiHotels.error;
    const asked = isLost ? pages : [...pages, { rows, isAnswered: Boolean(search.rooms) }];
    change({ pages: asked, isLoading: false });
  };

  const tryGetMoreHotels = useSteadyCallback(() => {
    if (failure === undefined) ask(nextPage(hotels, latest.current.pages));
  });
  const tryAgain = useSteadyCallback(() =>
    ask(missingHotels(hotels, latest.current.pages, store.getState())),
  );

  // React can end the effect and begin it anew, as when a file was saved: what was asked for is cancelled by then.
  const beginAnew = useEffectEvent(() => change(nothingAsked));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another search has other prices
  useEffect(() => {
    const hadFailedBefore = store.getState().multiHotels.error;
    const requests = new RequestCanceller();
    canceller.current = requests;
    store.dispatch(clearMultiHotels());
    beginAnew();
    return () => {
      requests.cancel();
      // Nothing else clears the error, and the page would fail at every opening.
      if (hadFailedBefore || hasPrices(store.getState())) store.dispatch(clearMultiHotelsError());
    };
  }, [store, search]);

  useEffect(() => {
    if (!paging.isLoading && lacksPrices(hotels, paging.pages, shown)) tryGetMoreHotels();
  }, [hotels, paging, shown, tryGetMoreHotels]);

  return {
    shown,
    isLoading: paging.isLoading,
    endReached: nextPage(hotels, paging.pages).length === 0,
    hasFailed: failure !== undefined,
    /** Why there is no price at all. */
    failure: isPriced ? undefined : failure,
    tryGetMoreHotels,
    tryAgain,
  };
};
