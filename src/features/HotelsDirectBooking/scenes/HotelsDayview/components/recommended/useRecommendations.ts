import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import type { RecommendedHotel } from '@/store/model/recommendations';
import type { RootState } from '@/store/rootReducer';
import { getNights } from '@/store/selectors/dayView';
import { type KnownOfHotel, pressRecommendedHotel, type ResultsOrder } from './pressRecommendedHotel';

/** What the carousels have in common: the stay, the way to a hotel, and how they report what is done with them. */
export const useRecommendations = (
  { selectedSortType, sortingVersion }: ResultsOrder,
  knownOf?: (hotel: RecommendedHotel) => KnownOfHotel,
) => {
  const store = useStore<RootState>();

  const pressHotel = useCallback(
    (hotel: RecommendedHotel) =>
      pressRecommendedHotel(hotel, { selectedSortType, sortingVersion }, store.getState(), knownOf?.(hotel)),
    [store, selectedSortType, sortingVersion, knownOf],
  );

  const log = (event: 'logDayviewHotelRecommendTagClicked' | 'logDayviewHotelRecommendCloseClicked') => {
    const { trafficSource = '', impressionId = '' } = store.getState().searchParameters;
    HotelsActionEvents[event](trafficSource, impressionId);
  };

  return { nights: useSelector(getNights), pressHotel, log };
};
