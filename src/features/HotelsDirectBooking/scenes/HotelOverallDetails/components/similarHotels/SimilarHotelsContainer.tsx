/*
 * Connects the carousel of other hotels to the store and to navigation. Nights and the kind of
 * price come from selectors and go down as props. A pressed hotel comes back up with the kind of
 * its tab, is reported to analytics, and opens its own page with a start state picked from the
 * present one.
 */
import type { HotelDetailsNavigation } from '@/app/payloads';
import { PRICE_BUCKETS } from '@/store/constants';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RecommendedHotel } from '@/store/model/recommendations';
import type { RootState } from '@/store/rootReducer';
import { getNights } from '@/store/selectors/stayDates';
import { detailsEvents } from '../../detailsEvents';
import type { OtherHotels } from './otherHotels';
import { SimilarHotelsCarousel } from './SimilarHotelsCarousel';

type SimilarHotelsContainerProps = {
  /** At least one tab. New tabs may arrive while the traveller looks at the first. */
  tabs: OtherHotels[];
  goToHotelDetails: (page: HotelDetailsNavigation) => void;
};

/** What the other hotel's page starts with: the same stay and filters, and nothing about this hotel. */
const handOverTo = (hotelId: string, state: RootState): HotelDetailsNavigation['prevState'] => ({
  recommendGeneralHotels: state.recommendGeneralHotels,
  queryParameters: { ...state.queryParameters, hotelId },
  appState: { navigationStartTimestamp: Date.now() },
  openedFromHotelsDayView: state.openedFromHotelsDayView,
  openedFromHotelsBrowsed: state.openedFromHotelsBrowsed,
  openedFromHotelsMap: state.openedFromHotelsMap,
  openedFromHotelsDetailForIOS: state.openedFromHotelsDetailForIOS,
  filters: state.filters,
});

export const SimilarHotelsContainer = ({ tabs, goToHotelDetails }: SimilarHotelsContainerProps) => {
  // The whole state is needed only at a press. Reading it then, and not through a selector, spares
  // a render at each change of the store.
  const { getState } = useAppStore();
  const nights = useAppSelector(getNights);
  // Stays undefined as long as no price filter is set.
  const priceType = useAppSelector(state => state.filters[PRICE_BUCKETS]?.nightType);

  const open = ({ hotelId, name }: RecommendedHotel, type: OtherHotels['type']) => {
    // One snapshot serves both the event and the new page, so the two can't disagree about the
    // stay.
    const state = getState();
    // The flag is true for similar hotels and false for each kind of recommendation.
    detailsEvents.otherHotelPressed(name, type === 'similarHotels', state.queryParameters);
    goToHotelDetails({ prevState: handOverTo(hotelId, state) });
  };

  return <SimilarHotelsCarousel tabs={tabs} nights={nights} priceType={priceType} onPressHotel={open} />;
};
