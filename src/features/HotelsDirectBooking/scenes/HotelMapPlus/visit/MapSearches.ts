import { requestCulture } from '@/platform/culture';
import { createUuid } from '@/platform/uuid';
import { fakeRequestForMapplus, getLocationInfo, getMapPlusResults } from '@/services/actions/mapSearch';
import { giveMapBack } from '@/services/actions/whoFillsTheMap';
import { RequestCanceller } from '@/services/RequestCanceller';
import { hotelMapPlusSet, setMapPlusLodingFinished } from '@/store/actions/map';
import type { Coordinates } from '@/store/model/hotel';
import type { MapRegion, SearchParameters } from '@/store/model/search';
import type { AppStore } from '@/store/types';
import { hotelSearchRequest } from '../../../components/searchControls/hotelSearchRequest';
import { firstPageOf } from '../foundHotels';
import { filtersOnMap } from './filtersOnMap';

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
      queryFilters: Object.values(filtersOnMap(search, state)),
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

  /** The next map begins with the first page of the results, not with the area that this one searched last. */
  close() {
    const { dispatch, getState } = this.store;
    if (!dispatch(giveMapBack())) return;
    const { results, searchFinished } = getState().searchResults;
    dispatch(hotelMapPlusSet(firstPageOf(results)));
    // The list's next page may be on its way: the map neither gets it nor is told when it is there.
    dispatch(setMapPlusLodingFinished(searchFinished || results?.searchStatus?.status === 'COMPLETED'));
  }
}
