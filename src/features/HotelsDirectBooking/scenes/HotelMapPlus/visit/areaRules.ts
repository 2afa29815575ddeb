import type { Coordinates } from '@/store/model/hotel';
import type { MapRegion, SearchParameters } from '@/store/model/search';
import { type CoveredMap, PIN_HEIGHT } from './coveredMap';

/** From `from` on, up to but without `to`. */
const isWithin = (value: number, from: number, to: number) => value >= from && value < to;

/** Whether a map that has come to rest shows so much else that its hotels have to be searched anew. */
export const isOtherArea = (
  searched: MapRegion | undefined,
  shown: MapRegion | undefined,
  /** Of the map's size. */
  tolerance = 0.3,
) => {
  if (!searched || !shown) return true;
  const { latitude, longitude, latitudeDelta, longitudeDelta } = searched;
  const isNear = (value: number, centre: number, span: number) =>
    isWithin(value, centre - tolerance * span, centre + tolerance * span);
  return !(
    isNear(shown.latitude, latitude, latitudeDelta) &&
    isNear(shown.longitude, longitude, longitudeDelta) &&
    isNear(shown.latitudeDelta, latitudeDelta, latitudeDelta)
  );
};

/** The part of the shown region that can be seen. */
export const visibleRegion = (
  shown: MapRegion,
  { height, top, bottom }: Omit<CoveredMap, 'width'>,
): MapRegion => {
  const { latitude, latitudeDelta } = shown;
  const degrees = latitudeDelta / height;
  const north = latitude + latitudeDelta / 2 - top * degrees;
  const south = latitude - latitudeDelta / 2 + bottom * degrees;
  return { ...shown, latitude: (north + south) / 2, latitudeDelta: Math.abs(north - south) };
};

/** Whether a pin shows at least half of itself between the bar and the card. It stands upon its place. */
export const isInView = (
  { latitude, longitude }: Coordinates,
  shown: MapRegion | undefined,
  { height, top, bottom }: Omit<CoveredMap, 'width'>,
) => {
  if (!shown) return false;
  const [halfHeight, halfWidth] = [shown.latitudeDelta / 2, shown.longitudeDelta / 2];
  const degrees = shown.latitudeDelta / height;
  const [south, north] = [shown.latitude - halfHeight, shown.latitude + halfHeight];
  return (
    isWithin(latitude, south + bottom * degrees, north - (top + PIN_HEIGHT / 2) * degrees) &&
    isWithin(longitude, shown.longitude - halfWidth, shown.longitude + halfWidth)
  );
};

const stayFields = ['checkin', 'checkout', 'adults', 'childrenAges', 'rooms'] as const;

/** The same place with other dates or guests: the map can stay where it is. */
export const isOtherStay = (before: SearchParameters, next: SearchParameters) =>
  next.entityId === before.entityId && stayFields.some(field => next[field] !== before[field]);
