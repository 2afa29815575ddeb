import { median } from 'es-toolkit/math/median';
import type { Coordinates } from '@/store/model/hotel';
import type { MapRegion, SearchResultHotel, SearchResults } from '@/store/model/search';
import { readPosition } from '../../../components/maps/readPosition';
import { regionOfBoundary } from '../../../components/maps/regionOfBoundary';
import { type CoveredMap, coveredMap, PIN_HEIGHT } from './coveredMap';

/** So many times further out than half of the hotels. */
const FAR = 4;

/**
 * Where the hotels stand, without those far from all others: a single one would leave the rest in a heap. Its card still
 * leads to it.
 */
export const areaOf = ({ hotels = [], mapBoundary }: SearchResults): MapRegion | undefined => {
  const places = hotels.flatMap(({ coordinates }) => readPosition(coordinates) ?? []);
  const [first] = places;
  if (!first) return regionOfBoundary(mapBoundary);
  const middle = {
    latitude: median(places.map(({ latitude }) => latitude)),
    longitude: median(places.map(({ longitude }) => longitude)),
  };
  const distanceOf = ({ latitude, longitude }: Coordinates) =>
    Math.hypot(latitude - middle.latitude, longitude - middle.longitude);
  const reach = FAR * median(places.map(distanceOf));
  // The first one is the chosen one.
  const near = places.filter(place => place === first || distanceOf(place) <= reach);
  const latitudes = near.map(({ latitude }) => latitude);
  const longitudes = near.map(({ longitude }) => longitude);
  return regionOfBoundary({
    n_e_lat: Math.max(...latitudes),
    n_e_lng: Math.max(...longitudes),
    s_w_lat: Math.min(...latitudes),
    s_w_lng: Math.min(...longitudes),
  });
};

const radians = Math.PI / 180;

/** Degrees for each point of a window that a region just fits into. A degree of longitude is the shorter one. */
const degreesPerPoint = (
  { latitude, latitudeDelta, longitudeDelta }: MapRegion,
  { width, height }: Pick<CoveredMap, 'width' | 'height'>,
) => {
  const shrinking = Math.cos(latitude * radians);
  const north = Math.max(latitudeDelta / height, (longitudeDelta * shrinking) / width);
  return { north, east: north / shrinking };
};

/** In points. */
const PIN = { height: PIN_HEIGHT, sides: 20, letter: 8.5 };
const WIDEST_PIN = 80;

/** Apple's map ends the whole app when it is to show more of the world than there is. */
const WORLD = { latitudeDelta: 180, longitudeDelta: 360 };

/** What to show of the world, so that the pins of an area stand whole between the bar and the card. */
export const regionWithPins = (area: MapRegion, { width, height, top, bottom }: CoveredMap): MapRegion => {
  const above = top + PIN.height;
  const { north, east } = degreesPerPoint(area, {
    width: width - WIDEST_PIN,
    // On a phone that lies on its side, bar and card would leave next to nothing.
    height: Math.max(height - above - bottom, height / 2),
  });
  return {
    latitude: area.latitude + ((above - bottom) / 2) * north,
    longitude: area.longitude,
    latitudeDelta: Math.min(height * north, WORLD.latitudeDelta),
    longitudeDelta: Math.min(width * east, WORLD.longitudeDelta),
  };
};

/** Where the map begins, and where it goes once there are results: clear of the hotel's card, which comes with them. */
export const regionOfFound = (results: SearchResults): MapRegion | undefined => {
  const area = areaOf(results);
  return area && regionWithPins(area, coveredMap(true));
};

/**
 * The hotels whose prices have room on the map: where two pins would hide each other, the one further down the results
 * gives way. Choosing a hotel changes nothing in it, or all its neighbours would have to be drawn anew.
 */
export const hotelsWithRoom = (
  hotels: readonly SearchResultHotel[],
  shown: MapRegion | undefined,
  window: Pick<CoveredMap, 'width' | 'height'>,
): ReadonlySet<string> => {
  if (!shown) return new Set();
  const { north, east } = degreesPerPoint(shown, window);
  const pins: { id: string; x: number; y: number; width: number }[] = [];
  for (const { hotelId, coordinates, price = '' } of hotels) {
    const position = readPosition(coordinates);
    if (!position) continue;
    const [x, y] = [position.longitude / east, position.latitude / north];
    const width = PIN.sides + PIN.letter * price.length;
    const hides = (other: (typeof pins)[number]) =>
      Math.abs(x - other.x) < (width + other.width) / 2 && Math.abs(y - other.y) < PIN.height;
    if (!pins.some(hides)) pins.push({ id: hotelId, x, y, width });
  }
  return new Set(pins.map(({ id }) => id));
};
