import type { MapBoundary, MapRegion } from '@/store/model/search';

/** A place without hotels has an empty box, and so no region. */
export const regionOfBoundary = (box: Partial<MapBoundary> = {}): MapRegion | undefined => {
  const { n_e_lat, n_e_lng, s_w_lat, s_w_lng } = box;
  if (n_e_lat == null || n_e_lng == null || s_w_lat == null || s_w_lng == null) return undefined;
  return {
    latitude: (n_e_lat + s_w_lat) / 2,
    longitude: (n_e_lng + s_w_lng) / 2,
    latitudeDelta: n_e_lat - s_w_lat,
    longitudeDelta: n_e_lng - s_w_lng,
  };
};
