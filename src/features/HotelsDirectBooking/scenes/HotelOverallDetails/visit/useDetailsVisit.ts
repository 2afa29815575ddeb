/*
 * Runs one visit to the page: it opens the page, then reacts as the hotel, its prices and the
 * search id arrive in the store. Each follow-up step waits for its own condition, and those
 * wrapped in `useOnce` happen a single time per mounted page, however often prices are refreshed.
 * Effects read the store through `getState` when they run, so they see current data without being
 * repeated on each change.
 */
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { hostEvents } from '@/platform/host/hostEvents';
import { fetchNearbyMapInfo } from '@/services/actions/aroundTheHotel';
import { getGeneralHotels } from '@/services/actions/recommendedHotels';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useOnce } from '@/shared/kit/useOnce';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { getFinishedHotelPrices } from '@/store/selectors/prices';
import { getSearchId } from '@/store/slices/searchId';
import type { AppStore } from '@/store/types';
import { loadPrices } from '../../../components/rates/loadPrices';
import { useStayFromTonight } from '../../../components/rates/useStayFromTonight';
import { detailsEvents, type ViewedEventOrigin } from '../detailsEvents';
import { keepVisit } from './keepVisit';
import { openDetails } from './loadDetails';
import { nearbyRequest, recommendationsRequest } from './requests';

/** Asks for recommended hotels once the search has an id, unless the results handed some over. */
const useRecommendations = ({ dispatch, getState }: AppStore) => {
  const searchId = useAppSelector(getSearchId);
  // Whether hotels are known is checked when the search id changes, not followed as a dependency,
  // so results arriving later don't trigger this again.
  useEffect(() => {
    const { finishedLoading, generalHotels } = getState().recommendGeneralHotels;
    const isKnown = finishedLoading || Object.keys(generalHotels ?? {}).length > 0;
    if (searchId && !isKnown) dispatch(getGeneralHotels(recommendationsRequest(getState())));
  }, [searchId, dispatch, getState]);
};

/** Loads what the page shows, and reports how far it has come. */
export const useDetailsVisit = (screenIsInForeground: boolean, dayViewPrice?: number) => {
  const store = useAppStore();
  const { dispatch, getState } = store;
  // A ref, because writing it must not redraw the page. `leaveFor` fills it, and the next report
  // of a view uses it up.
  const origin = useRef<ViewedEventOrigin>(undefined);

  useEffect(() => {
    if (!screenIsInForeground) return;
    const { queryParameters, openedFromHotelsDayView } = getState();
    const opener = openedFromHotelsDayView ? 'HotelsDayView' : 'External';
    detailsEvents.viewed(queryParameters, origin.current ?? opener);
    // Cleared after one use, so that a later return to the foreground isn't credited to the same
    // page again and falls back to the opener.
    origin.current = undefined;
  }, [screenIsInForeground, getState]);

  const isInFront = useContext(PageInFront);
  // As an effect event it reads the latest `isInFront` without being a dependency. Otherwise the
  // effect below would run again whenever that changed, and open the page anew.
  const refreshPrices = useEffectEvent(() => dispatch(loadPrices(true, !isInFront)));
  useEffect(() => {
    dispatch(openDetails());
    const subscription = hostEvents.addListener('onPriceChanged', () => refreshPrices());
    return () => subscription.remove();
  }, [dispatch]);

  const isHotelShown = useAppSelector(({ hotelStatic }) => hotelStatic.finishedLoading && !hotelStatic.error);
  // Waits for the hotel because the nearby request needs its coordinates and address. The time
  // reported is the difference from the start: 1000 to 2500 gives 1500 milliseconds.
  useOnce(isHotelShown, () => {
    const { appState, queryParameters, hotelStatic } = getState();
    const start = appState.navigationStartTimestamp;
    if (start) detailsEvents.contentLoaded(queryParameters, Date.now() - start);
    const { coordinates, rawAddress } = hotelStatic.hotel.location ?? {};
    if (coordinates && rawAddress) {
      dispatch(fetchNearbyMapInfo(nearbyRequest(coordinates, rawAddress, getState())));
    }
  });

  const hasPrices = useAppSelector(getFinishedHotelPrices);
  // Waits for finished prices, so that `keepVisit` can record the loaded price before resorting to
  // `dayViewPrice`.
  useOnce(isHotelShown && hasPrices, () => dispatch(keepVisit(dayViewPrice)));

  const hasCheapestPrice = useAppSelector(({ hotelPrices }) => Boolean(hotelPrices.prices.cheapestPrice));
  // Reports the first cheapest price of the visit; refreshes that bring another don't count. The
  // price is read again inside, as the store may have changed since the drawing.
  useOnce(hasCheapestPrice, () => {
    const { queryParameters, hotelPrices } = getState();
    const { cheapestPrice } = hotelPrices.prices;
    if (cheapestPrice) detailsEvents.pricesLoaded(queryParameters, hotelPrices.prices, cheapestPrice);
  });

  useRecommendations(store);
  useStayFromTonight();

  // Created once by the initializer, so the returned object keeps its identity across drawings and
  // can be passed on or used as a dependency.
  const [visit] = useState(() => ({
    /** To be called with the page that is opened from here: the next view begins there. */
    leaveFor: (page: ViewedEventOrigin) => {
      origin.current = page;
    },
  }));
  return visit;
};
