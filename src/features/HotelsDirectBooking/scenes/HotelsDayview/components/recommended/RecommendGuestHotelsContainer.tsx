/*
 * Joins the store to the carousel of hotels chosen by similar guests, and turns what is done in it
 * into reports and calls to the parent. Two setters come from the parent because this carousel can
 * take away the general one as well as itself. A tab press is logged in either case, but only a
 * change of kind removes the general hotels.
 */
import type { HotelOnList } from '@/app/payloads';
import { makeRoom } from '@/shared/kit/motion';
import { useAppSelector } from '@/store/hooks';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { getRecommendGuestHotels } from '@/store/selectors/dayView';
import type { ResultsOrder } from '../../../../components/hotelCard/hotelDetailsHandOver';
import { LoadingHotels } from './LoadingHotels';
import { RecommendGuestHotels } from './RecommendGuestHotels';
import { useRecommendations } from './useRecommendations';

type RecommendGuestHotelsContainerProps = ResultsOrder & {
  setRecommendGuestHotelsEnabled: (isEnabled: boolean) => void;
  setRecommendGeneralHotelsEnabled: (isEnabled: boolean) => void;
};

/**
 * Kept outside the component so that it stays the same function between draws; useRecommendations
 * lists it as a dependency of pressHotel. A rawPrice of 90 becomes dayViewPrice 90, and an absent
 * one becomes 0.
 */
const knownOf = ({ rawPrice = 0 }: RecommendedHotel): HotelOnList => ({
  dayViewCheapestOfferPartnerId: null,
  dayViewPrice: rawPrice,
});

export const RecommendGuestHotelsContainer = ({
  setRecommendGuestHotelsEnabled,
  setRecommendGeneralHotelsEnabled,
  ...order
}: RecommendGuestHotelsContainerProps) => {
  const guestHotels = useAppSelector(getRecommendGuestHotels);
  const hasFinished = useAppSelector(state => state.recommendGuestHotels.finishedLoading);
  const { nights, pressHotel, log } = useRecommendations(order, knownOf);

  if (!hasFinished) return <LoadingHotels />;
  // An object without keys stands for no recommendations.
  if (Object.keys(guestHotels).length === 0) return null;
  return (
    <RecommendGuestHotels
      guestHotels={guestHotels}
      nights={nights}
      onPressHotel={pressHotel}
      onPressTab={isOther => {
        // Whoever says what kind of guest they are needn't be shown hotels for everybody.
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
