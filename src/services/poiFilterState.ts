/*
 * Completes the point-of-interest filter of a search reply: it drops unusable options, works out
 * which place was searched and may put a fitting default in front of the quick selection. The
 * place comes from the device's location, the reply's entity or the filter's own entity, in that
 * order of preference. Place and cleaned options are needed to choose the default, so they are
 * worked out first. The reply itself is not changed.
 */
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { translate } from '@/shared/translations/translate';
import type { PoiFilter, PoiFilterEntity, PoiOption } from '@/store/model/poi';
import type { SearchEntity, SearchResultsResponse } from '@/store/model/search';
import type { CurrentLocationState } from '@/store/slices/currentLocation';

type EntityClass = 'hotel' | 'city' | 'currentlocation' | 'poi';

/**
 * Keys must be in small letters, because the lookup lowers the type first. A type that isn't
 * listed counts as poi.
 */
const classesByType: Record<string, EntityClass> = {
  hotel: 'hotel',
  hostel: 'hotel',
  residencehotel: 'hotel',
  guesthouse: 'hotel',
  privatehome: 'hotel',
  temporaryresidence: 'hotel',
  district: 'city',
  city: 'city',
  thirdlevelnationadministrativedivision: 'city',
  secondlevelnationadministrativedivision: 'city',
  firstlevelnationadministrativedivision: 'city',
  nation: 'city',
  currentlocation: 'currentlocation',
};

/** What kind of place a search is about. The back end writes its many types in any letter case. */
export const getTypeConstants = (entityType: string | null | undefined): EntityClass => {
  const type = (entityType ?? '').toLowerCase();
  // Looks at own keys only; a type such as 'constructor' would otherwise find what objects
  // inherit.
  return Object.hasOwn(classesByType, type) ? classesByType[type]! : 'poi';
};

/**
 * The first option with an id stays. Repeats go before the cut, so they don't use up the limit: a,
 * b, a, c with a limit of 2 gives a, b. Without a limit the slice keeps the rest.
 */
export const limitQuickSelectOptions = (options: PoiOption[], limit?: number): PoiOption[] =>
  uniqBy(options, option => option.id).slice(0, limit);

/** An option that lacks its id or name can be neither shown nor chosen. */
const wholeOptions = (options: PoiOption[] | null | undefined) =>
  (options ?? []).filter(option => option?.id && option.name);

/**
 * The centroid is preferred to the official centre, and [1, 2] becomes '1,2'. What is missing
 * becomes an empty text.
 */
const searchedPlace = ({
  entity_id,
  name,
  entity_type,
  centroid,
  official_center,
}: SearchEntity): PoiFilterEntity => ({
  id: String(entity_id ?? ''),
  name: name ?? '',
  type: entity_type ?? '',
  coordinate: (centroid?.coordinates ?? official_center?.coordinates)?.join(',') ?? '',
});

/**
 * The district stands in for the position; without one, id and name are empty.
 */
const devicePlace = ({ locationInfo }: CurrentLocationState): PoiFilterEntity => ({
  id: String(locationInfo.district?.id ?? ''),
  name: locationInfo.district?.name ?? '',
  type: 'currentlocation',
  coordinate: '',
});

/**
 * The id is fixed here, not taken from the reply's options. The name is translated at each call
 * rather than once at loading.
 */
const cityCentre = (): PoiOption => ({
  id: 'citycenter',
  name: translate('hdb_label_city_centre'),
  type: '',
  icon: 'city-center',
  coordinate: '',
  image_url: '',
  sub_poi_type: '',
});

/**
 * Keeps the place's id, type and coordinate, but the name after the spread replaces the
 * district's: 'Alfama' is offered as 'Your location'.
 */
const currentLocationOption = (place: PoiFilterEntity): PoiOption => ({
  ...place,
  name: translate('hdb_current_location'),
  icon: 'location',
  image_url: '',
  sub_poi_type: '',
});

/** Where most travellers would measure the distance from. */
const defaultOption = (
  place: PoiFilterEntity | null,
  { entity, searchByCurrentLocation }: SearchResultsResponse,
  options: PoiOption[],
): PoiOption | undefined => {
  // Must come before the switch: the reply may name a city as well, and its centre would then be
  // offered instead of the traveller's position.
  if (searchByCurrentLocation && place) return currentLocationOption(place);
  switch (getTypeConstants(entity?.entity_type)) {
    case 'city':
      return cityCentre();
    case 'poi':
      // Undefined if the place isn't among the options. A reply without an entity lands here too,
      // since a missing type counts as poi; the filter's own entity is then looked up.
      return options.find(({ id }) => id === place?.id);
    default:
      return undefined;
  }
};

/** The point-of-interest filter that a finished search offers. */
export const getPoiFilterState = (
  currentLocation: CurrentLocationState,
  reply: SearchResultsResponse & { poiFilter: PoiFilter },
): PoiFilter => {
  const { poiFilter, entity, searchByCurrentLocation } = reply;
  const allOptions = wholeOptions(poiFilter.allOptions);
  const quickSelectOptions = wholeOptions(poiFilter.quickSelectOptions);

  const searched = entity ? searchedPlace(entity) : poiFilter.entity;
  const place = searchByCurrentLocation ? devicePlace(currentLocation) : searched;
  // A default named by the reply wins, and then nothing is added to the quick selection.
  const added = poiFilter.defaultPoiItem ? undefined : defaultOption(place, reply, allOptions);

  // The computed fields follow the spread and replace the reply's. An added option takes one of
  // the limited places, and a later option with the same id is dropped as a repeat.
  return {
    ...poiFilter,
    allOptions,
    clusterList: (poiFilter.clusterList ?? []).map(wholeOptions),
    entity: place,
    defaultPoiItem: added ?? poiFilter.defaultPoiItem,
    quickSelectOptions: limitQuickSelectOptions(
      added ? [added, ...quickSelectOptions] : quickSelectOptions,
      poiFilter.QUICKSELECT_OPTIONS_LIMIT,
    ),
  };
};
