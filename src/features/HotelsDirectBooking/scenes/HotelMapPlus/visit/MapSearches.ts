import { requestCulture } from '@/platform/culture';
import { createUuid } from '@/platform/uuid';
import { fakeRequestForMapplus, getLocationInfo, getMapPlusResults } from '@/services/actions/mapSearch';
import { RequestCanceller } from '@/services/RequestCanceller';
import { DISTRICT, POI } from '@/store/constants';
import type { Coordinates } from '@/store/model/hotel';
import type { MapRegion, SearchParameters } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { queryFilters } from '@/store/selectors/dayView';
import type { AppStore } from '@/store/types';
import { hotelSearchRequest } from '../../../components/searchControls/hotelSearchRequest';
import { searchedCity } from '../foundHotels';
import { isSameId } from './mapState';

/** They name a part of the results' city, or a point in it: another city would have no hotels, or the wrong ones. */
const CITY_FILTERS = [DISTRICT, POI];

const filtersFor = (entityId: string | null | undefined, state: RootState) => {
  const { results = {} } = state.searchResults;
  const isOfResults = [results.entity, searchedCity(results)].some(place =>
    isSameId(place?.entity_id, entityId),
  );
  return queryFilters(state).map(filter =>
    isOfResults || !CITY_FILTERS.includes(filter.type) ? filter : { type: filter.type, ids: [] },
  );
};

export const latLonOf = ({ latitude, longitude }: Coordinates) => `${latitude},${longitude}`;

/** What the map asks the back end for. */
export class MapSearches {
  private canceller = new RequestCanceller();

  constructor(private readonly store: AppStore) {}

  private requestFor(search: SearchParameters) {
    const state = this.store.getState();
    const { config, filterSortType } = state;
    return hotelSearchRequest(search, {
      filterSortType,
      queryFilters: filtersFor(search.entityId, state),
      sortingVersion: config.sortingVersion,
    });
  }

  /** The hotels of an area; of the place as a whole without one. Ends the search before it. */
  search(search: SearchParameters, mapCenter: MapRegion | null) {
    this.canceller.cancel();
    this.canceller = new RequestCanceller();
    const request = this.requestFor({ ...search, mapCenter });
    this.store.dispatch(getMapPlusResults(request, this.canceller, createUuid()));
  }

  announceCity(search: SearchParameters, cityId: string | null | undefined) {
    if (!cityId) return;
    const request = this.requestFor({ ...search, entityId: cityId, mapCenter: null });
    this.store.dispatch(fakeRequestForMapplus(request, createUuid()));
  }

  lookUp(position: Coordinates) {
    this.store.dispatch(getLocationInfo({ ...requestCulture, lat_lon: latLonOf(position) }));
  }

  /** Not the canceller's `close()`: the last reply would replace what the next map begins with. */
  close() {
    this.canceller.cancel();
  }
}
