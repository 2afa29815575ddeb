import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { LocatedPlace } from '@/store/model/poi';
import type { SearchEntity, SearchResults } from '@/store/model/search';
import { PAGE_SIZE } from '../../components/searchControls/hotelSearchRequest';

/** What the store knows of the searches. */
export interface Found {
  /** Of the last search that has ended: its hotels stay on the map while the next one runs. At first only the place's box. */
  results: SearchResults;
  city?: SearchEntity;
  isSearching: boolean;
  hasFailed: boolean;
  /** The results page below is still searching, and fills the map's results as well: the map doesn't search yet. */
  awaitsResults: boolean;
  /** The search of the results page: it won't fill the map any more. */
  haveResultsFailed: boolean;
  /** What lies under the centre of the map. */
  centre: LocatedPlace;
  isLookingUp: boolean;
  /** Where the device is. */
  device: LocatedPlace;
}

const isCity = ({ entity_type }: SearchEntity) => entity_type === 'City';

/** The city searched, or the one that the searched place lies in; without any, the place itself. */
export const searchedCity = ({ entity, location = [] }: SearchResults): SearchEntity | undefined =>
  [entity ?? {}, ...location].find(isCity) ?? entity;

/** A hotel searched by its name comes apart from those around it; and a reply can name a hotel twice. */
export const withSearchedHotel = (results: SearchResults): SearchResults => {
  const { hotels, hotelPivot } = results;
  if (!hotels) return results;
  const all = hotelPivot ? [hotelPivot, ...hotels] : hotels;
  return { ...results, hotels: uniqBy(all, ({ hotelId }) => hotelId) };
};

/** What the next map begins with, however far the results have been paged. */
export const firstPageOf = (results: SearchResults = {}): SearchResults => ({
  ...results,
  hotels: (results.hotels ?? []).slice(0, PAGE_SIZE),
});
