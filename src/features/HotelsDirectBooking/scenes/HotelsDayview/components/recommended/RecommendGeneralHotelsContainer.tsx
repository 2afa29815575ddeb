import { useSelector } from 'react-redux';
import { makeRoom } from '@/shared/kit/motion';
import type { RootState } from '@/store/rootReducer';
import { getDisplayGeneralHotels, getRecommendGeneralHotels } from '@/store/selectors/dayView';
import { LoadingHotels } from './LoadingHotels';
import type { ResultsOrder } from './pressRecommendedHotel';
import { RecommendGeneralHotels } from './RecommendGeneralHotels';
import { useRecommendations } from './useRecommendations';

type RecommendGeneralHotelsContainerProps = ResultsOrder & {
  setRecommendGeneralHotelsEnabled: (isEnabled: boolean) => void;
};

export const RecommendGeneralHotelsContainer = ({
  setRecommendGeneralHotelsEnabled,
  ...order
}: RecommendGeneralHotelsContainerProps) => {
  const group = useSelector(getDisplayGeneralHotels);
  const { discoverMoreText, generalType } = useSelector(getRecommendGeneralHotels);
  const hasFinished = useSelector((state: RootState) => state.recommendGeneralHotels.finishedLoading);
  const { nights, pressHotel, log } = useRecommendations(order);

  if (!hasFinished) return <LoadingHotels />;
  if (!group) return null;
  return (
    <RecommendGeneralHotels
      group={group}
      discoverMoreText={discoverMoreText}
      generalType={generalType}
      nights={nights}
      onPressHotel={pressHotel}
      onClose={() => {
        makeRoom();
        setRecommendGeneralHotelsEnabled(false);
        log('logDayviewHotelRecommendCloseClicked');
      }}
    />
  );
};
