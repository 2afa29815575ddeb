import { PixelRatio } from 'react-native';
import { requestCulture } from '@/platform/culture';
import type { SearchRequest } from '@/services/endpoints/search';
import {
  getHotelHeroImageMinHeight,
  getHotelHeroImageWidth,
} from '../../../components/hotelCard/heroImageSizes';
import { PAGE_SIZE } from '../pageSize';
import type { ResultsState } from '../resultsScreen';

const POI_LIMIT = 5;

const heroImage = {
  heroImageWidth: PixelRatio.getPixelSizeForLayoutSize(getHotelHeroImageWidth()),
  heroImageHeight: PixelRatio.getPixelSizeForLayoutSize(getHotelHeroImageMinHeight()),
};

/** What every request for hotels has in common. A new record each time: the search writes into it. */
const commonRequest = (state: ResultsState): SearchRequest => ({
  ...requestCulture,
  ...state.searchParameters,
  sorting: state.filterSortType,
  filters: encodeURIComponent(JSON.stringify(state.queryFilters)),
  limit: PAGE_SIZE,
  poiLimit: POI_LIMIT,
  offset: 0,
  ...heroImage,
  sortingVersion: state.sortingVersion,
});

export const firstPageRequest = (state: ResultsState): SearchRequest => ({
  ...commonRequest(state),
  fromPage: state.hotelDiscountFromPage ?? undefined,
});

export const nextPageRequest = (state: ResultsState): SearchRequest => ({
  ...firstPageRequest(state),
  offset: state.searchResults.hotels?.length ?? 0,
});

export const recommendationsRequest = (state: ResultsState, searchId: string) => ({
  ...commonRequest(state),
  searchId,
});
