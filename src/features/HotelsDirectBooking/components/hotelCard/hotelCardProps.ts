import type { FilterFacet } from '@/store/model/filters';
import type { SearchResultHotel } from '@/store/model/search';
import type { FiltersState } from '@/store/slices/filters';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { QueryParameters } from '@/store/slices/queryParameters';
import type { HotelCardContent } from './HotelCard';

/** The hotel's own fields go by their names in the search's reply, except for `hotelName`. */
export type HotelCardContainerProps = Omit<SearchResultHotel, 'hotelId' | 'name'> & {
  /** Place in the list, counted from 0; a searched hotel above the list counts. */
  index: number;
  hotelName?: string;
  /** What the hotel's details are opened with. */
  queryParameters: QueryParameters;
  searchId?: string;
  /** No price can come any more. */
  searchCompleted?: boolean;
  gatewayServedBy?: GatewayServedBy;
  requestId?: string;
  selectedSortType?: string;
  availableFilters?: FilterFacet[];
  appliedFilters?: FiltersState;
  hasCoupon?: boolean;
  firstItem?: boolean;
  isDayview?: boolean;
  /** The card stands among the hotels viewed before. */
  isBrowseDayView?: boolean;
  needLogImageLoadedTime?: boolean;
  testID?: string;
  /** "C" puts name and stars below the photos. */
  hotelsDayviewCardStyle?: string;
  hotelCardStyle?: HotelCardContent['style'];
};
