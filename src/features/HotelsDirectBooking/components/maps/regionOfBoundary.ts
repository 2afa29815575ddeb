import { isPosition } from '@/platform/isPosition';
import type { MapBoundary, MapRegion } from '@/store/model/search';

/** In degrees, some streets: a single hotel has a box without any extent. */
const LEAST_SPAN = 0.005;

/** One that lacks a number is none, and Android’s map ends the whole app over it. */
export const isRegion = (area: Partial<MapRegion> | null | undefined): area is MapRegion =>
  Number.isFinite(area?.latitudeDelta) && Number.isFinite(area?.longitudeDelta) && isPosition(area);

/** A place without hotels has an empty box, and so no region. */
export const regionOfBoundary = (box: Partial<MapBoundary> = {}): MapRegion | undefined => {
  const { n_e_lat, n_e_lng, s_w_lat, s_w_lng } = box;
  if (n_e_lat == null || n_e_lng == null || s_w_lat == null || s_w_lng == null) return undefined;
  const region = {
    latitude: (n_e_lat + s_w_lat) / 2,
    longitude: (n_e_lng + s_w_lng) / 2,
    latitudeDelta: Math.max(n_e_lat - s_w_lat, LEAST_SPAN),
    longitudeDelta: Math.max(n_e_lng - s_w_lng, LEAST_SPAN),
  };
  return isRegion(region) ? region : undefined;
};
