/*
 * Gives cities, districts, landmarks and hotels one common shape, so that a search can treat them
 * alike, and finds them by id. All but the hotels are put together once, on loading; hotels are
 * asked for when needed, as `hotelsIn` makes them on demand.
 */
import { cities, type SampleCity, type SamplePlace } from './cities';
import { hotelById, hotelsIn, kilometresBetween, type Position, type SampleHotel } from './hotels';

/** The kinds of place as the back end names them. */
export type DestinationKind =
  'City' | 'District' | 'Hotel' | 'Landmark' | 'Museum' | 'Park' | 'TrainStation' | 'Airport' | 'Beach';

export interface SampleDestination extends SamplePlace {
  kind: DestinationKind;
  /** Missing for a place without any hotels. */
  city?: SampleCity;
  /** When the place is a hotel. */
  hotel?: SampleHotel;
}

/**
 * `satisfies` demands a name for each kind of landmark, while `as const` keeps the exact names.
 */
const landmarkKinds = {
  sight: 'Landmark',
  museum: 'Museum',
  park: 'Park',
  station: 'TrainStation',
  airport: 'Airport',
  beach: 'Beach',
} as const satisfies Record<SampleCity['landmarks'][number]['kind'], DestinationKind>;

/** An island that nobody lets rooms on. */
const emptyPlace: SampleDestination = {
  id: '27549901',
  name: 'Ilha da Bruma',
  kind: 'City',
  latitude: 39.4148,
  longitude: -9.5102,
};

/**
 * The new kind has to follow the spread, which brings the landmark's own: "station" becomes
 * "TrainStation".
 */
export const landmarksOf = (city: SampleCity): SampleDestination[] =>
  city.landmarks.map(landmark => ({ ...landmark, kind: landmarkKinds[landmark.kind], city }));

export const cityItself = (city: SampleCity): SampleDestination => ({ ...city, kind: 'City', city });

const placesOf = (city: SampleCity): SampleDestination[] => [
  cityItself(city),
  ...city.districts.map(district => ({ ...district, kind: 'District' as const, city })),
  ...landmarksOf(city),
];

const places = [...cities.flatMap(placesOf), emptyPlace];

const asDestination = (hotel: SampleHotel): SampleDestination => {
  const { id, name, latitude, longitude, city } = hotel;
  return { id, name, latitude, longitude, city, kind: 'Hotel', hotel };
};

/** Nobody lets rooms at a place that isn't known. */
export const destinationById = (id: string): SampleDestination => {
  // A city's or district's id finds no hotel here, as hotel ids are longer, and goes on to the
  // places.
  const hotel = hotelById(id);
  // An unknown id gets a copy of the empty place under the id that was asked for, and without a
  // city.
  return hotel ? asDestination(hotel) : (places.find(place => place.id === id) ?? { ...emptyPlace, id });
};

/** Cities first, hotels last. */
export const everyDestination = (): SampleDestination[] => [
  ...places.filter(({ kind }) => kind === 'City'),
  ...places.filter(({ kind }) => kind !== 'City'),
  ...cities.flatMap(({ id }) => hotelsIn(id).map(asDestination)),
];

/**
 * At equal distance the earlier candidate stays. An empty list throws, as `reduce` has nothing to
 * start with.
 */
export const nearestTo = <Place extends Position>(position: Position, candidates: Place[]): Place =>
  candidates.reduce((nearest, place) =>
    kilometresBetween(position, place) < kilometresBetween(position, nearest) ? place : nearest,
  );
