import { useRef, useState } from 'react';
import type { FlatListProps } from 'react-native';
import type { ResultsState } from '../resultsScreen';
import {
  generalHotelsPlace,
  guestHotelsPlace,
  isCompleted,
  poiCardPlace,
  type ResultRow,
} from './resultRows';

/**
 * Settled when a carousel arrives, or is to stand elsewhere. `place` is null without one, and undefined without hotels:
 * what comes together with them pushes none away.
 */
const useIsLate = (place: number | null | undefined, getLastPlaceInView: () => number) => {
  const [held, setHeld] = useState({ place, isLate: false });
  if (place === held.place) return held.isLate;
  const isLate = held.place !== undefined && (place ?? Infinity) < getLastPlaceInView();
  setHeld({ place, isLate });
  return isLate;
};

type ViewabilityHandler = NonNullable<FlatListProps<ResultRow>['onViewableItemsChanged']>;

/**
 * Recommendations and sights arrive after the hotels. Where the traveller is past a carousel's place by then, it would
 * push away the hotels in view: it stays out until the next search.
 */
export const useLateCarousels = (state: ResultsState) => {
  // No state: the list would be drawn anew with each hotel that scrolls by.
  const lastPlaceInView = useRef(0);
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: Parameters<ViewabilityHandler>[0]) => {
    const last = viewableItems.findLast(({ item }) => item.type === 'hotel')?.item;
    lastPlaceInView.current = last?.type === 'hotel' ? last.place : 0;
  });
  const getLastPlaceInView = () => lastPlaceInView.current;
  const amongHotels = (place: number | null) => (state.searchResults.hotels?.length ? place : undefined);
  const poiPlace = state.hadSights || isCompleted(state) ? poiCardPlace(state) : null;
  const areGuestHotelsLate = useIsLate(amongHotels(guestHotelsPlace(state)), getLastPlaceInView);
  const areGeneralHotelsLate = useIsLate(amongHotels(generalHotelsPlace(state)), getLastPlaceInView);
  const isPoiCardLate = useIsLate(amongHotels(poiPlace), getLastPlaceInView);
  return {
    showGuestHotels: state.showGuestHotels && !areGuestHotelsLate,
    showGeneralHotels: state.showGeneralHotels && !areGeneralHotelsLate,
    isPoiCardLate,
    onViewableItemsChanged,
  };
};
