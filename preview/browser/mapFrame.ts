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

const noPadding: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 };
const smallestSpan = 0.005;

/** One axis: the span and the centre with which both ends lie between the insets, `before` being where degrees begin. */
const axisAround = (values: number[], size: number, before: number, after: number) => {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  const free = Math.max(1, size - before - after);
  const delta = (Math.max(smallestSpan, most - least) * size) / free;
  return { delta, centre: (least + most) / 2 - ((before - after) / 2 / size) * delta };
};

/** The region in which all coordinates can be seen, clear of the insets. */
export const regionAround = (
  coordinates: LatLng[],
  { width, height }: MapFrame,
  { top, right, bottom, left }: EdgePadding = noPadding,
): Region => {
  const east = axisAround(
    coordinates.map(({ longitude }) => longitude),
    width,
    left,
    right,
  );
  const north = axisAround(
    coordinates.map(({ latitude }) => latitude),
    height,
    bottom,
    top,
  );
  return {
    latitude: north.centre,
    longitude: east.centre,
    latitudeDelta: north.delta,
    longitudeDelta: east.delta,
  };
};

const radians = Math.PI / 180;

/** The smallest part of the world that holds the region and has the map's own shape, as on a phone. */
export const fitted = (region: Region, { width, height }: Pick<MapFrame, 'width' | 'height'>): Region => {
  const shrinking = Math.cos(region.latitude * radians);
  const scale = Math.min(height / region.latitudeDelta, width / (region.longitudeDelta * shrinking));
  return { ...region, latitudeDelta: height / scale, longitudeDelta: width / (scale * shrinking) };
};
