import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { makeRoom } from '@/shared/kit/motion';
import type { RecommendedHotel } from '@/store/model/recommendations';
import type { RootState } from '@/store/rootReducer';
import { getNights, getRecommendGuestHotels } from '@/store/selectors/dayView';
import { LoadingHotels } from './LoadingHotels';
import { pressRecommendedHotel, type ResultsOrder } from './pressRecommendedHotel';
import { RecommendGuestHotels } from './RecommendGuestHotels';

export type RecommendGuestHotelsContainerProps = ResultsOrder & {
  setRecommendGuestHotelsEnabled: (isEnabled: boolean) => void;
  setRecommendGeneralHotelsEnabled: (isEnabled: boolean) => void;
};

export const RecommendGuestHotelsContainer = ({
  selectedSortType,
  sortingVersion,
  setRecommendGuestHotelsEnabled,
  setRecommendGeneralHotelsEnabled,
}: RecommendGuestHotelsContainerProps) => {
  const store = useStore<RootState>();
  const guestHotels = useSelector(getRecommendGuestHotels);
  const hasFinished = useSelector((state: RootState) => state.recommendGuestHotels.finishedLoading);
  const nights = useSelector(getNights);

  const pressHotel = useCallback(
    (hotel: RecommendedHotel) =>
      pressRecommendedHotel(hotel, { selectedSortType, sortingVersion }, store.getState(), {
        dayViewCheapestOfferPartnerId: null,
        dayViewPrice: hotel.rawPrice ?? 0,
      }),
    [store, selectedSortType, sortingVersion],
  );

  if (!hasFinished) return <LoadingHotels />;
  if (Object.keys(guestHotels).length === 0) return null;

  const log = (event: 'logDayviewHotelRecommendTagClicked' | 'logDayviewHotelRecommendCloseClicked') => {
    const { trafficSource = '', impressionId = '' } = store.getState().searchParameters;
    HotelsActionEvents[event](trafficSource, impressionId);
  };
  return (
    <RecommendGuestHotels
      guestHotels={guestHotels}
      nights={nights}
      onPressHotel={pressHotel}
      onPressTab={isOther => {
        // Who says what kind of guest they are needn't be shown hotels for everybody.
        if (isOther) {
          makeRoom();
          setRecommendGeneralHotelsEnabled(false);
        }
        log('logDayviewHotelRecommendTagClicked');
      }}
      onClose={() => {
        makeRoom();
        setRecommendGuestHotelsEnabled(false);
        log('logDayviewHotelRecommendCloseClicked');
      }}
    />
  );
};
