import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { makeRoom } from '@/shared/kit/motion';
import type { RecommendedHotel } from '@/store/model/recommendations';
import type { RootState } from '@/store/rootReducer';
import { getDisplayGeneralHotels, getNights, getRecommendGeneralHotels } from '@/store/selectors/dayView';
import { LoadingHotels } from './LoadingHotels';
import { pressRecommendedHotel, type ResultsOrder } from './pressRecommendedHotel';
import { RecommendGeneralHotels } from './RecommendGeneralHotels';

export type RecommendGeneralHotelsContainerProps = ResultsOrder & {
  setRecommendGeneralHotelsEnabled: (isEnabled: boolean) => void;
};

export const RecommendGeneralHotelsContainer = ({
  selectedSortType,
  sortingVersion,
  setRecommendGeneralHotelsEnabled,
}: RecommendGeneralHotelsContainerProps) => {
  const store = useStore<RootState>();
  const group = useSelector(getDisplayGeneralHotels);
  const { discoverMoreText, generalType } = useSelector(getRecommendGeneralHotels);
  const hasFinished = useSelector((state: RootState) => state.recommendGeneralHotels.finishedLoading);
  const nights = useSelector(getNights);

  const pressHotel = useCallback(
    (hotel: RecommendedHotel) =>
      pressRecommendedHotel(hotel, { selectedSortType, sortingVersion }, store.getState()),
    [store, selectedSortType, sortingVersion],
  );

  if (!hasFinished) return <LoadingHotels />;
  if (!group) return null;

  const close = () => {
    const { trafficSource = '', impressionId = '' } = store.getState().searchParameters;
    makeRoom();
    setRecommendGeneralHotelsEnabled(false);
    HotelsActionEvents.logDayviewHotelRecommendCloseClicked(trafficSource, impressionId);
  };
  return (
    <RecommendGeneralHotels
      group={group}
      discoverMoreText={discoverMoreText}
      generalType={generalType}
      nights={nights}
      onPressHotel={pressHotel}
      onClose={close}
    />
  );
};
