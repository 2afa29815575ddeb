import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { dayViewScreenName } from '@/app/appLevelEvents';
import { goToHotelDetails } from '@/app/navigation';
import type { HotelDetailsNavigation } from '@/app/payloads';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import type { RecommendedHotel } from '@/store/model/recommendations';
import type { RootState } from '@/store/rootReducer';
import type { QueryParameters } from '@/store/slices/queryParameters';
import { getSearchId } from '@/store/slices/searchId';
import { handOverOfResults } from '../../../../components/hotelCard/pressHotelCard';

/** How the results are sorted, which the hotel's details go on to tell the back end. */
export interface ResultsOrder {
  selectedSortType?: string;
  sortingVersion?: string;
}

/** What only some recommendations tell the details page. */
export type KnownOfHotel = HotelDetailsNavigation['prevState'];

const detailsQuery = (
  hotelId: string,
  { selectedSortType, sortingVersion }: ResultsOrder,
  { searchParameters }: RootState,
): QueryParameters => ({
  ...searchParameters,
  hotelId,
  checkinDate: searchParameters.checkin ?? '',
  checkoutDate: searchParameters.checkout ?? '',
  entityId: searchParameters.entityId ?? '',
  entityName: searchParameters.entityName ?? '',
  searchText: searchParameters.entityName ?? '',
  latitude: searchParameters.latitude ?? undefined,
  longitude: searchParameters.longitude ?? undefined,
  priceRepresentation: 'totalprice',
  sorting: selectedSortType,
  sortingVersion,
});

/** Reports the choice and opens the hotel's details. */
export const pressRecommendedHotel = (
  { hotelId, name }: RecommendedHotel,
  order: ResultsOrder,
  state: RootState,
  known: KnownOfHotel = {},
) => {
  const { trafficSource = '', impressionId = '' } = state.searchParameters;
  logBackgroundEvent(`${analyticsPrefix}${dayViewScreenName}_RecommendHotels_Tapped`, { hotelName: name });
  HotelsActionEvents.logDayviewHotelRecommendCardClicked(trafficSource, impressionId);
  goToHotelDetails({
    prevState: {
      ...handOverOfResults(state),
      queryParameters: detailsQuery(hotelId, order, state),
      searchId: getSearchId(state),
      filters: state.filters,
      openedFromHotelsDayView: true,
      ...known,
    },
  });
};
