import type { SearchParameters } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';

const hasPlace = ({ entityId, placeId, latitude, longitude }: SearchParameters) =>
  Boolean(entityId || placeId || (latitude && longitude));

/** The traveller waits for first results. Variant "A" shows none before all are there. */
export const isSearchLoading = ({ config, searchParameters, searchResults }: RootState) => {
  const { status, firstPageStatus } = searchResults.results?.searchStatus ?? {};
  const progress = config.hotelsSearchPerformanceImprovement === 'A' ? status : firstPageStatus;
  return hasPlace(searchParameters) && progress !== 'COMPLETED' && !searchResults.error;
};
