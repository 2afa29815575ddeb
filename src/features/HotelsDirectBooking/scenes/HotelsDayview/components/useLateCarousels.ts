import { useRef, useState } from 'react';
import type { FlatListProps } from 'react-native';
import type { ResultsState } from '../resultsScreen';
import { generalHotelsPlace, guestHotelsPlace, type ResultRow } from './resultRows';

/** Settled when a carousel arrives, or is to stand elsewhere. */
const useIsLate = (place: number | null, getLastPlaceInView: () => number) => {
  const [held, setHeld] = useState({ place, isLate: false });
  if (place === held.place) return held.isLate;
  const isLate = place !== null && place < getLastPlaceInView();
  setHeld({ place, isLate });
  return isLate;
};

type ViewabilityHandler = NonNullable<FlatListProps<ResultRow>['onViewableItemsChanged']>;

/**
 * Recommendations arrive after the hotels. Where the traveller is past a carousel's place by then, it would push away
 * the hotels in view: it stays out until the next search.
 */
export const useLateCarousels = (state: ResultsState) => {
  // No state: the list would be drawn anew with each hotel that scrolls by.
  const lastPlaceInView = useRef(0);
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: Parameters<ViewabilityHandler>[0]) => {
    const last = viewableItems.findLast(({ item }) => item.type === 'hotel')?.item;
    lastPlaceInView.current = last?.type === 'hotel' ? last.place : 0;
  });
  const getLastPlaceInView = () => lastPlaceInView.current;
  const showGuestHotels = !useIsLate(guestHotelsPlace(state), getLastPlaceInView) && state.showGuestHotels;
  const showGeneralHotels =
    !useIsLate(generalHotelsPlace(state), getLastPlaceInView) && state.showGeneralHotels;
  return { showGuestHotels, showGeneralHotels, onViewableItemsChanged };
};
