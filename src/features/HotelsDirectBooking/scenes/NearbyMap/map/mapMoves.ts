import { meanBy } from 'es-toolkit/math/meanBy';
import { isPosition } from '@/platform/isPosition';
import type { Coordinates } from '@/store/model/hotel';
import { HORIZONTAL_NAV_IDS } from '../../../components/hotelContent/nearbyPlaceTypes';
import type { Place, TabId } from '../places';

const { THINGS_TO_DO, TRANSPORTATIONS } = HORIZONTAL_NAV_IDS;

interface MapBounds {
  northEast: Coordinates;
  southWest: Coordinates;
}

/** How the map answers when a place is chosen from the list. */
type MapMove = { fit: Coordinates[] } | { centre: Coordinates };

/** The list covers the map from its lower edge up to here. */
const COVERED = 0.58;
/** From the map's middle to that of its free part. */
const MIDDLE_OF_FREE_PART = 0.3;

/** Phones would zoom in on places in one spot until no street has a name. In degrees. */
const LEAST_SPAN = 0.005;

const middleOf = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;

/** Two corners that are in view together with these places. */
export const streetsAround = (places: readonly Coordinates[]): Coordinates[] => {
  const latitude = middleOf(places.map(place => place.latitude));
  const longitude = middleOf(places.map(place => place.longitude));
  return [-LEAST_SPAN / 2, LEAST_SPAN / 2].map(aside => ({
    latitude: latitude + aside,
    longitude: longitude + aside,
  }));
};

const isBetween = (value: number, one: number, other: number) =>
  Math.min(one, other) <= value && value < Math.max(one, other);

const isInView = ({ latitude, longitude }: Coordinates, { northEast, southWest }: MapBounds) => {
  const lowest = southWest.latitude + COVERED * (northEast.latitude - southWest.latitude);
  return (
    isBetween(latitude, lowest, northEast.latitude) &&
    isBetween(longitude, southWest.longitude, northEast.longitude)
  );
};

/** The stations that are nearer than the average of them. They are looked at together. */
const nearStations = (places: readonly Place[]) => {
  const stations = places.flatMap(place => (place.tab === TRANSPORTATIONS ? place.station : []));
  const average = meanBy(stations, ({ linearDistance }) => linearDistance);
  return stations.filter(({ linearDistance }) => linearDistance < average);
};

/** The move depends on the chosen tab, not on the kind of place: without tabs the first one stays chosen. */
export const moveTo = (
  { id, tab, coordinate }: Place,
  bounds: MapBounds,
  places: readonly Place[],
  shownTab: TabId | undefined,
): MapMove | undefined => {
  if (!isPosition(coordinate)) return undefined;
  const span = bounds.northEast.latitude - bounds.southWest.latitude;
  const centre = { ...coordinate, latitude: coordinate.latitude - MIDDLE_OF_FREE_PART * span };

  if (shownTab === THINGS_TO_DO) return isInView(coordinate, bounds) ? undefined : { centre };
  if (shownTab !== TRANSPORTATIONS || tab !== TRANSPORTATIONS) return undefined;
  const near = nearStations(places);
  return near.some(station => station.id === id)
    ? { fit: near.map(station => station.coordinate) }
    : { centre };
};
