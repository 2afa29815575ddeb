/*
 * Joins the store to the carousel of hotels for everybody. While loading it holds the place with a
 * spinner, with no group to display it draws nothing, and otherwise it hands the group, texts and
 * press handler down. Closing is not remembered here: the parent is told through the setter and
 * decides whether this is drawn.
 */
import { makeRoom } from '@/shared/kit/motion';
import { useAppSelector } from '@/store/hooks';
import { getDisplayGeneralHotels, getRecommendGeneralHotels } from '@/store/selectors/dayView';
import type { ResultsOrder } from '../../../../components/hotelCard/hotelDetailsHandOver';
import { LoadingHotels } from './LoadingHotels';
import { RecommendGeneralHotels } from './RecommendGeneralHotels';
import { useRecommendations } from './useRecommendations';

type RecommendGeneralHotelsContainerProps = ResultsOrder & {
  setRecommendGeneralHotelsEnabled: (isEnabled: boolean) => void;
};

export const RecommendGeneralHotelsContainer = ({
  setRecommendGeneralHotelsEnabled,
  ...order
}: RecommendGeneralHotelsContainerProps) => {
  const group = useAppSelector(getDisplayGeneralHotels);
  const { discoverMoreText, generalType } = useAppSelector(getRecommendGeneralHotels);
  // Looked at before the group, so that a missing group means "nothing to show" only once loading
  // is over.
  const hasFinished = useAppSelector(state => state.recommendGeneralHotels.finishedLoading);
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
