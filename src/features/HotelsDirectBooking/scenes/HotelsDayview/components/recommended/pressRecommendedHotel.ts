/*
 * Reports a press on a recommended hotel in two ways and then opens its details. The state passed
 * in supplies both the visit for the report and the search for the hand-over, so it should be the
 * one current at the press.
 */
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { reporterOf, visitOf } from '@/analytics/screenEvents';
import { goToHotelDetails } from '@/app/navigation';
import type { HotelOnList } from '@/app/payloads';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import type { RecommendedHotel } from '@/store/model/recommendations';
import type { RootState } from '@/store/rootReducer';
import {
  handOverOfRecommended,
  type ResultsOrder,
} from '../../../../components/hotelCard/hotelDetailsHandOver';

const { log } = reporterOf(hotelDayViewPageKey);

/** Reports the choice and opens the hotel's details. */
export const pressRecommendedHotel = (
  { hotelId, name }: RecommendedHotel,
  order: ResultsOrder,
  state: RootState,
  known?: HotelOnList,
) => {
  const { trafficSource, impressionId } = visitOf(state.searchParameters);
  log('RecommendHotels_Tapped', { hotelName: name });
  HotelsActionEvents.logDayviewHotelRecommendCardClicked(trafficSource, impressionId);
  // The known values are spread last and win over the same fields of the hand-over; without them
  // nothing is added.
  goToHotelDetails({ prevState: { ...handOverOfRecommended(hotelId, order, state), ...known } });
};
