import { requestCulture } from '@/platform/culture';
import { createUuid } from '@/platform/uuid';
import { fakeRequestForMapplus, getLocationInfo, getMapPlusResults } from '@/services/actions/mapSearch';
import { RequestCanceller } from '@/services/RequestCanceller';
import type { Coordinates } from '@/store/model/hotel';
import type { MapRegion, SearchParameters } from '@/store/model/search';
import { queryFilters } from '@/store/selectors/dayView';
import type { AppStore } from '@/store/types';
import { hotelSearchRequest } from '../../../components/searchControls/hotelSearchRequest';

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
      queryFilters: queryFilters(state),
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
