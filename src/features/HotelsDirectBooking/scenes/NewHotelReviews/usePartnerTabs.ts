import { type RefObject, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { TRIP, TRIPADVISOR } from '../../components/reviews/partners';

/** The tabs lead to where each partner's list begins, and the selected one follows the scrolling. */
export const usePartnerTabs = (scrollView: RefObject<ScrollView | null>) => {
  const [selectedId, setSelectedId] = useState<string>();
  const heightAbove = useRef(0);
  const offsets = useRef<Record<string, number>>({});

  /** The list then stands right below the tabs: these stay at the top, so that their own height doesn't count. */
  const startOf = (partnerId: string) => Math.round(heightAbove.current + (offsets.current[partnerId] ?? 0));

  return {
    selectedId,
    measureAbove: ({ nativeEvent }: LayoutChangeEvent) => {
      heightAbove.current = nativeEvent.layout.height;
    },
    measureList:
      (partnerId: string) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        offsets.current[partnerId] = nativeEvent.layout.y;
      },
    goToList: (partnerId: string) => {
      setSelectedId(partnerId);
      scrollView.current?.scrollTo({ y: startOf(partnerId), animated: true });
    },
    followScrolling: (position: number) =>
      setSelectedId(offsets.current[TRIP] && position >= startOf(TRIP) ? TRIP : TRIPADVISOR),
  };
};
