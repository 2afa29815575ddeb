import { useEffect, useRef, useState } from 'react';
import { hostEvents } from '@/platform/host/hostEvents';
import { fetchNearbyMapInfo } from '@/services/actions/aroundTheHotel';
import { getGeneralHotels } from '@/services/actions/recommendedHotels';
import { clearHotelScrollAnchors } from '@/store/actions/hotel';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { getFinishedHotelPrices } from '@/store/selectors/prices';
import type { QueryParameters } from '@/store/slices/queryParameters';
import { getSearchId } from '@/store/slices/searchId';
import type { AppStore } from '@/store/types';
import { detailsEvents, type ViewedEventOrigin } from '../detailsEvents';
import { keepVisit } from './keepVisit';
import { loadDetails, openDetails, refreshPrices } from './loadDetails';
import { pageQuery } from './pageQuery';
import { nearbyRequest, recommendationsRequest } from './requests';
import { useOnce } from './useOnce';

const stayOf = ({ checkinDate, checkoutDate, adults, rooms, childrenAges = '' }: QueryParameters) =>
  [checkinDate, checkoutDate, adults, rooms, childrenAges].join();

/**
 * Asks for recommended hotels once for each stay, when its search has an id. Those that the results handed over are of
 * the stay that the page opens with.
 */
const useRecommendations = ({ dispatch, getState }: AppStore) => {
  const searchId = useAppSelector(getSearchId);
  const [opening] = useState(getState);
  const hasRecommendations = Object.keys(opening.recommendGeneralHotels.generalHotels ?? {}).length > 0;
  const recommendedFor = useRef(hasRecommendations ? stayOf(opening.queryParameters) : '');

  useEffect(() => {
    const stay = stayOf(getState().queryParameters);
    if (!searchId || recommendedFor.current === stay) return;
    recommendedFor.current = stay;
    dispatch(getGeneralHotels(recommendationsRequest(getState())));
  }, [searchId, dispatch, getState]);
};

/** Loads what the page shows, and reports how far it has come. */
export const useDetailsVisit = (screenIsInForeground: boolean, dayViewPrice?: number) => {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const origin = useRef<ViewedEventOrigin>(undefined);

  useEffect(() => {
    if (!screenIsInForeground) return;
    const { queryParameters, openedFromHotelsDayView } = getState();
    const opener = openedFromHotelsDayView ? 'HotelsDayView' : 'External';
    detailsEvents.viewed(queryParameters, origin.current ?? opener);
    origin.current = undefined;
  }, [screenIsInForeground, getState]);

  useEffect(() => {
    store.dispatch(openDetails());
    const subscription = hostEvents.addListener('onPriceChanged', () => store.dispatch(refreshPrices()));
    return () => {
      subscription.remove();
      store.dispatch(clearHotelScrollAnchors());
    };
  }, [store]);

  const isHotelShown = useAppSelector(({ hotelStatic }) => hotelStatic.finishedLoading && !hotelStatic.error);
  useOnce(isHotelShown, () => {
    const { appState, queryParameters, hotelStatic } = getState();
    const start = appState.navigationStartTimestamp;
    if (start) detailsEvents.contentLoaded(queryParameters, Date.now() - start);
    const { location } = hotelStatic.hotel;
    if (location?.coordinates) {
      dispatch(fetchNearbyMapInfo(nearbyRequest(location, location.coordinates, getState())));
    }
  });

  const hasPrices = useAppSelector(getFinishedHotelPrices);
  useOnce(isHotelShown && hasPrices, () => dispatch(keepVisit(dayViewPrice)));

  const hasCheapestPrice = useAppSelector(({ hotelPrices }) => Boolean(hotelPrices.prices.cheapestPrice));
  useOnce(hasCheapestPrice, () => {
    const { queryParameters, hotelPrices } = getState();
    const { cheapestPrice } = hotelPrices.prices;
    if (cheapestPrice) detailsEvents.pricesLoaded(queryParameters, hotelPrices.prices, cheapestPrice);
  });

  useRecommendations(store);

  const [visit] = useState(() => ({
    /** To be called with the page that is opened from here: the next view begins there. */
    leaveFor: (page: ViewedEventOrigin) => {
      origin.current = page;
    },
    reload: () => dispatch(loadDetails(pageQuery(getState()))),
  }));
  return visit;
};
