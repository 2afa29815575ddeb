import { PixelRatio } from 'react-native';
import { requestCulture } from '@/platform/culture';
import type { SearchRequest } from '@/services/endpoints/search';
import type { AppliedFilter } from '@/store/model/filters';
import type { SearchParameters } from '@/store/model/search';
import { getHotelHeroImageMinHeight, getHotelHeroImageWidth } from '../hotelCard/heroImageSizes';

/** Hotels that a request asks for. The back end counts its points of interest by these pages too. */
export const PAGE_SIZE = 15;
const POI_LIMIT = 5;

const heroImage = {
  heroImageWidth: PixelRatio.getPixelSizeForLayoutSize(getHotelHeroImageWidth()),
  heroImageHeight: PixelRatio.getPixelSizeForLayoutSize(getHotelHeroImageMinHeight()),
};

interface Choices {
  filterSortType: string;
  queryFilters: readonly AppliedFilter[];
  sortingVersion?: string;
}

/** What every request for hotels has in common. A new record each time: the search writes into it. */
export const hotelSearchRequest = (
  search: SearchParameters,
  { filterSortType, queryFilters, sortingVersion }: Choices,
): SearchRequest => ({
  ...requestCulture,
  ...search,
  sorting: filterSortType,
  filters: encodeURIComponent(JSON.stringify(queryFilters)),
  limit: PAGE_SIZE,
  poiLimit: POI_LIMIT,
  offset: 0,
  ...heroImage,
  sortingVersion,
});
