import { mapValues } from 'es-toolkit/object/mapValues';
import { DISTRICT, POI, PRICE_BUCKETS } from '@/store/constants';
import type { SearchParameters } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { getNights } from '@/store/selectors/dayView';
import { nightsOr } from '@/store/selectors/stayDates';
import type { FiltersState } from '@/store/slices/filters';
import { forOtherNights } from '../../../components/filters/priceRange';
import { searchedCity } from '../foundHotels';
import { isSameId } from './mapState';

/** They name a part of the results' city, or a point in it: another city would have no hotels, or the wrong ones. */
const CITY_FILTERS = [DISTRICT, POI];

/** The filters chosen among the results, as they count for a search of the map: its place and dates may be others. */
export const filtersOnMap = (
  { entityId, checkin, checkout }: SearchParameters,
  state: RootState,
): FiltersState => {
  const { results = {} } = state.searchResults;
  const isOfResults = [results.entity, searchedCity(results)].some(place =>
    isSameId(place?.entity_id, entityId),
  );
  const nightsOfResults = getNights(state);
  const nights = nightsOr(nightsOfResults)(checkin, checkout);
  return mapValues(state.filters, filter => {
    if (filter.type === PRICE_BUCKETS && nights !== nightsOfResults)
      return forOtherNights(filter, nights / nightsOfResults);
    return isOfResults || !CITY_FILTERS.includes(filter.type) ? filter : { type: filter.type, ids: [] };
  });
};
