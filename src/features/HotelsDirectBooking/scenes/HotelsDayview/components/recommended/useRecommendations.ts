/*
 * Gives both carousels the number of nights, a press handler and a way to log. Only the nights are
 * subscribed to; the handler and the log read the store when they are called, so they use the
 * latest search without causing a redraw.
 */
import { useCallback } from 'react';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { visitOf } from '@/analytics/screenEvents';
import type { HotelOnList } from '@/app/payloads';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { getNights } from '@/store/selectors/dayView';
import type { ResultsOrder } from '../../../../components/hotelCard/hotelDetailsHandOver';
import { pressRecommendedHotel } from './pressRecommendedHotel';

/** What the carousels have in common: the stay, the way to a hotel, and how they report what is done with them. */
export const useRecommendations = (
  { selectedSortType, sortingVersion }: ResultsOrder,
  knownOf?: (hotel: RecommendedHotel) => HotelOnList,
) => {
  const store = useAppStore();

  // Depends on the two fields and not on the order object, which the containers build anew on each
  // draw. The handler thus stays the same while their values do.
  const pressHotel = useCallback(
    (hotel: RecommendedHotel) =>
      pressRecommendedHotel(hotel, { selectedSortType, sortingVersion }, store.getState(), knownOf?.(hotel)),
    [store, selectedSortType, sortingVersion, knownOf],
  );

  const log = (event: 'logDayviewHotelRecommendTagClicked' | 'logDayviewHotelRecommendCloseClicked') => {
    const { trafficSource, impressionId } = visitOf(store.getState().searchParameters);
    HotelsActionEvents[event](trafficSource, impressionId);
  };

  return { nights: useAppSelector(getNights), pressHotel, log };
};
