/*
 * Turns the landmarks of a city into the choices for measuring a distance and into points for the
 * map. The choices are sorted into three types, whose keys tie icons, titles and groups together.
 * A choice has its coordinate as the text "longitude,latitude", a map point as a pair of numbers
 * in the same order.
 */
import type { IconName } from '@/shared/kit/LmrIcon';
import type { MapPoi, PoiFilter, PoiOption } from '@/store/model/poi';
import type { SampleCity } from '../data/cities';
import { type DestinationKind, landmarksOf, type SampleDestination } from '../data/destinations';

type PoiType = 'Sights' | 'Outdoors' | 'Transportation';

const icons: Record<PoiType, IconName> = {
  Sights: 'landmark',
  Outdoors: 'eco-leaf',
  Transportation: 'train',
};
/**
 * The order of these keys is the order of the groups in allOptions.
 */
const titles: Record<PoiType, string> = {
  Sights: 'Sights and museums',
  Outdoors: 'Parks and beaches',
  Transportation: 'Stations and airports',
};
const types: Partial<Record<DestinationKind, PoiType>> = {
  Landmark: 'Sights',
  Museum: 'Sights',
  Park: 'Outdoors',
  Beach: 'Outdoors',
  TrainStation: 'Transportation',
  Airport: 'Transportation',
};

const optionOf = ({ id, name, kind, latitude, longitude }: SampleDestination): PoiOption => {
  // A kind that has no entry counts as a sight, so allOptions loses no landmark.
  const type = types[kind] ?? 'Sights';
  return {
    id,
    name,
    type,
    icon: kind === 'Airport' ? 'airports' : icons[type],
    coordinate: `${longitude},${latitude}`,
    image_url: '',
    sub_poi_type: kind,
  };
};

/**
 * The clusters overlap: of six landmarks they hold the first four, the last four, and all six in
 * reverse.
 */
export const poiFilterOf = (city: SampleCity): PoiFilter => {
  const options = landmarksOf(city).map(optionOf);
  return {
    entity: null,
    defaultPoiItem: null,
    poiFilterTitle: 'Measure the distance from',
    poiRecommendCardTitle: 'Stay close to what you came for',
    poiTypeIconMapping: icons,
    translations: titles,
    quickSelectOptions: options.slice(0, 5),
    // One kind after the other.
    allOptions: Object.keys(titles).flatMap(kind => options.filter(({ type }) => type === kind)),
    clusterList: [options.slice(0, 4), options.slice(2), options.toReversed()],
    QUICKSELECT_OPTIONS_LIMIT: 4,
  };
};

export const mapPoisOf = (city: SampleCity, limit: number): MapPoi[] =>
  landmarksOf(city)
    .slice(0, limit)
    .map(({ id, name, latitude, longitude }) => ({ id, name, coordinate: [longitude, latitude] }));
