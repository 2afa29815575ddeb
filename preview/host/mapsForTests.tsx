import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Platform, View, type ViewProps } from 'react-native';
import type { LatLng } from 'react-native-maps';
import { isPosition } from '@/platform/isPosition';

/** What tests get as `react-native-maps`: the real one draws its markers only once a phone's map is ready. */

/** The same for every map. */
export const mapOperations = {
  animateToRegion: jest.fn(),
  animateCamera: jest.fn(),
  fitToCoordinates: jest.fn(),
  getMapBoundaries: jest.fn(),
};

const markerOperations = { showCallout: jest.fn(), hideCallout: jest.fn() };

type MapPartProps = ViewProps & { ref?: Ref<unknown>; title?: string; children?: ReactNode };

/** Android's map ends the whole app. */
const refuseHalf = (position: LatLng | undefined) => {
  if (position && !isPosition(position)) throw new Error('A place on the map lacks its numbers');
};

/** Its ref holds mock functions. Ready, layout and region events are sent by the test: `fireEvent(map, 'mapReady')`. */
const MapView = ({ ref, ...props }: MapPartProps & { region?: LatLng; initialRegion?: LatLng }) => {
  refuseHalf(props.region ?? props.initialRegion);
  useImperativeHandle(ref, () => mapOperations);
  return <View {...props} />;
};

export const Marker = ({ ref, title, ...props }: MapPartProps & { coordinate?: LatLng; image?: unknown }) => {
  refuseHalf(props.coordinate);
  if (Platform.OS === 'ios' && props.image) throw new Error('An iPhone shows no `image` of a marker');
  useImperativeHandle(ref, () => markerOperations);
  return <View accessibilityLabel={title} {...props} />;
};

export const Callout = View;

export default MapView;
