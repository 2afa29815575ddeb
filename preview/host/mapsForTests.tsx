import {
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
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

/** The same for every marker. */
export const markerOperations = { showCallout: jest.fn(), hideCallout: jest.fn() };

type MapPartProps = ViewProps & {
  ref?: Ref<unknown>;
  title?: string;
  onPress?: () => void;
  children?: ReactNode;
};

/** Android's map ends the whole app. */
const refuseHalf = (position: LatLng | undefined) => {
  if (position && !isPosition(position)) throw new Error('A place on the map lacks its numbers');
};

/** A phone's map takes a moment, in milliseconds. */
export const GETTING_READY = 500;

const MapPress = createContext<(() => void) | undefined>(undefined);

type MapProps = MapPartProps & { region?: LatLng; initialRegion?: LatLng; onMapReady?: () => void };

/** Its ref holds mock functions. Layout and region events are sent by the test: `fireEvent(map, 'regionChangeComplete')`. */
const MapView = ({ ref, onMapReady, ...props }: MapProps) => {
  refuseHalf(props.region ?? props.initialRegion);
  const isReady = useRef(false);
  const becomeReady = useEffectEvent(() => {
    isReady.current = true;
    onMapReady?.();
  });
  useEffect(() => {
    const timer = setTimeout(() => becomeReady(), GETTING_READY);
    return () => clearTimeout(timer);
  }, []);
  useImperativeHandle(ref, () => ({
    ...mapOperations,
    getMapBoundaries: () => {
      if (!isReady.current) throw new Error('Asked before it is ready, Android’s map ends the whole app');
      return mapOperations.getMapBoundaries();
    },
  }));
  return (
    <MapPress value={props.onPress}>
      <View {...props} />
    </MapPress>
  );
};

type MarkerProps = MapPartProps & { coordinate?: LatLng; image?: unknown; stopPropagation?: boolean };

/** As on phones, the map hears of its press, too, unless it says `stopPropagation`. */
export const Marker = ({ ref, title, onPress, stopPropagation, ...props }: MarkerProps) => {
  refuseHalf(props.coordinate);
  if (Platform.OS === 'ios' && props.image) throw new Error('An iPhone shows no `image` of a marker');
  useImperativeHandle(ref, () => markerOperations);
  const pressMap = useContext(MapPress);
  const press = () => {
    onPress?.();
    if (!stopPropagation) pressMap?.();
  };
  return <View accessibilityLabel={title} {...props} {...{ onPress: press }} />;
};

export const Callout = View;

export default MapView;
