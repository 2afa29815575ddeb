/*
 * Tells, for the kinds of place around a hotel, which icon, which station picture and which text
 * belong to them. The tables are looked up by the back end's name for the kind, and a name that a
 * table lacks yields undefined, which callers have to handle. The text table is built by turning a
 * shorter list of groups inside out.
 */
import type { ImageRequireSource } from 'react-native';
import type { IconName } from '@/shared/kit/LmrIcon';

/** The tabs of the map of a hotel's surroundings. */
export const HORIZONTAL_NAV_IDS = {
  THINGS_TO_DO: 'things_to_do',
  TRANSPORTATIONS: 'transportations',
  NEARBY_HOTELS: 'nearby_hotels',
} as const;

/** Degrees of latitude and longitude that the map first shows around the hotel. */
export const MAP_DELTA = 0.03;

/** What is known of a kind of place, by the name that the back end gives it, blanks included. */
type ByPlaceType<Value> = Readonly<Record<string, Value | undefined>>;

/**
 * Used for both the icons and the texts: a kind added here gets the leaf and the text for nature
 * at once.
 */
const nature = [
  'MountainPass',
  'MountainPeak',
  'Forest',
  'NatureReserve',
  'River',
  'Spring',
  'Lake',
  'Waterfall',
  'Volcano',
  'Wetland',
  'Canyon',
];

/**
 * Gives each type the same value: ['River', 'Lake'] with 'eco-leaf' becomes { River: 'eco-leaf',
 * Lake: 'eco-leaf' }.
 */
const forAll = <Value>(types: string[], value: Value) => Object.fromEntries(types.map(type => [type, value]));

export const ICON_MAPPING: ByPlaceType<IconName> = {
  BusStation: 'bus',
  Airport: 'airports',
  TrainStation: 'fast-train',
  MetroStation: 'train',
  Beach: 'beach',
  Restaurant: 'food',
  ShoppingMall: 'deals',
  LeisureCenterBuilding: 'content--event',
  CarPark: 'parking',
  School: 'education',
  ...forAll(nature, 'eco-leaf' as const),
};

export const STATION_IMAGE_MAPPING: ByPlaceType<ImageRequireSource> = {
  TrainStation: require('@/features/HotelsDirectBooking/assets/img/nearby_map_train_station.png'),
  BusStation: require('@/features/HotelsDirectBooking/assets/img/nearby_map_bus_station.png'),
  MetroStation: require('@/features/HotelsDirectBooking/assets/img/nearby_map_metro_station.png'),
  Airport: require('@/features/HotelsDirectBooking/assets/img/nearby_map_airport_station.png'),
};

/** These have a text of their own, named after them. */
const typesWithOwnName = [
  'AmusementPark',
  'Park',
  'Beach',
  'CarRental',
  'CasinoBuilding',
  'CinemaHall',
  'ConcertHall',
  'FrontierCrossing',
  'Harbor',
  'Hospital',
  'Library',
  'Museum',
  'ReligiousBuilding',
  'Zoo',
  'Bridge',
  'Castle',
  'Cave',
  'Desert',
  'Farm',
  'FerrisWheel',
  'Fountain',
  'Garden',
  'Grassland',
  'ModernArchitecture',
  'Workshop',
  'BusStation',
  'TrainStation',
  'MetroStation',
  'Airport',
  'EmbassyBuilding',
  'GovernmentBuilding',
  'Courthouse',
];

/**
 * From the name of a text to the kinds that share it; the mapping below reverses this, so that
 * ArtGallery leads to 'hdb_nearby_map_poi_Art'. A group named like a kind, such as School or
 * CarPark, has to list that kind too, or it would have no text. A kind belongs in one group only:
 * in a second, the later one would win.
 */
const textNames: Record<string, string[]> = {
  ...Object.fromEntries(typesWithOwnName.map(type => [type, [type]])),
  FilmStudio: ['Film studio'],
  HotSpring: ['Hot Spring'],
  Art: ['ArtCenter', 'ArtGallery'],
  CarPark: ['CarPark', 'CarParkIndoors'],
  Nature: nature,
  Attractions: ['MonumentLandmark', 'HistoricSite', 'TouristAttraction', 'TouristInformationOffice'],
  CulturalCentre: ['ConventionHall', 'ExhibitionCenterBuilding', 'CulturalCenterBuilding'],
  Sports: ['GolfCourse', 'SkiStation', 'SportsFacility', 'Stadium'],
  Theatre: ['TheatreHall', 'OperaHall'],
  Entertainment: ['LeisureCenterBuilding', 'ShoppingMall'],
  School: ['School', 'UniversityBuilding'],
};

/** The text that names the kind of place. */
export const POI_TYPE_TRANSLATION_KEY_MAPPING: ByPlaceType<string> = {
  ...Object.fromEntries(
    Object.entries(textNames).flatMap(([name, types]) =>
      types.map(type => [type, `hdb_nearby_map_poi_${name}`]),
    ),
  ),
  TransitwayPlaza: 'hdb_nearby_map_landmark',
};
