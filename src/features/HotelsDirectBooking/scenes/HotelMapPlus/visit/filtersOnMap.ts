/*
 * Carries the filters of the results over to a search of the map, one by one and under the same
 * keys. Place comes first, then the length of the stay; the store itself isn't changed.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { isSameId } from '@/store/isSameId';
import type { SearchParameters } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { getNights } from '@/store/selectors/dayView';
import { nightsOr } from '@/store/selectors/stayDates';
import type { FiltersState } from '@/store/slices/filters';
import { forOtherCity } from '../../../components/filters/forOtherCity';
import { forOtherNights } from '../../../components/filters/priceRange';
import { searchedCity } from '../foundHotels';

/** The filters chosen among the results, as they count for a search of the map: its place and dates may be others. */
export const filtersOnMap = (
  { entityId, checkin, checkout }: SearchParameters,
  state: RootState,
): FiltersState => {
  const { searchParameters, searchResults } = state;
  const city = searchedCity(searchResults.results ?? {});
  // The searched place may be a district or the like, so its city counts as the same place too.
  const isOfResults = [searchParameters.entityId, city?.entity_id].some(id => isSameId(id, entityId));
  const nightsOfResults = getNights(state);
  // Seven nights after two give a ratio of 3.5, and the same length gives 1.
  const nights = nightsOr(nightsOfResults)(checkin, checkout);
  return mapValues(state.filters, filter =>
    forOtherNights(isOfResults ? filter : forOtherCity(filter), nights / nightsOfResults),
  );
};
