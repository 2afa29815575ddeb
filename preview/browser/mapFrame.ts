import type { EdgePadding, LatLng, Region } from 'react-native-maps';

/** The part of the world that a map shows, and its size on the page. */
export interface MapFrame {
  region: Region;
  width: number;
  height: number;
}

export const pointOf = ({ region, width, height }: MapFrame, { latitude, longitude }: LatLng) => ({
  x: ((longitude - region.longitude) / region.longitudeDelta + 0.5) * width,
  y: ((region.latitude - latitude) / region.latitudeDelta + 0.5) * height,
});

export const coordinateOf = ({ region, width, height }: MapFrame, x: number, y: number): LatLng => ({
  latitude: region.latitude - (y / height - 0.5) * region.latitudeDelta,
  longitude: region.longitude + (x / width - 0.5) * region.longitudeDelta,
});

const radians = Math.PI / 180;
const noPadding: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 };
/** As far in as a phone’s map goes. */
const smallestSpan = 0.0003;

/** The middle of some numbers, and how far they reach. */
const extentOf = (values: number[]) => {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  return { middle: (least + most) / 2, span: Math.max(smallestSpan, most - least) };
};

/** The region in which all coordinates can be seen, in the middle of what the insets leave free. */
export const regionAround = (
  coordinates: LatLng[],
  { width, height }: MapFrame,
  { top, right, bottom, left }: EdgePadding = noPadding,
): Region => {
  const north = extentOf(coordinates.map(({ latitude }) => latitude));
  const east = extentOf(coordinates.map(({ longitude }) => longitude));
  const shrinking = Math.cos(north.middle * radians);
  const free = { width: Math.max(1, width - left - right), height: Math.max(1, height - top - bottom) };
  /** Points for a degree of latitude; one of longitude is shorter. */
  const scale = Math.min(free.height / north.span, free.width / (east.span * shrinking));
  return {
    latitude: north.middle + (top - bottom) / 2 / scale,
    longitude: east.middle - (left - right) / 2 / (scale * shrinking),
    latitudeDelta: height / scale,
    longitudeDelta: width / (scale * shrinking),
  };
};

/** The smallest part of the world that holds the region and has the map's own shape, as on a phone. */
export const fitted = (region: Region, { width, height }: Pick<MapFrame, 'width' | 'height'>): Region => {
  const shrinking = Math.cos(region.latitude * radians);
  const scale = Math.min(height / region.latitudeDelta, width / (region.longitudeDelta * shrinking));
  return { ...region, latitudeDelta: height / scale, longitudeDelta: width / (scale * shrinking) };
};
