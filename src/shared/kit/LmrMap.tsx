import type { Ref } from 'react';
import { Platform, View } from 'react-native';
import MapView, {
  Callout,
  type LatLng,
  type MapCalloutProps,
  type MapMarker,
  type MapMarkerProps,
  type MapViewProps,
  Marker,
} from 'react-native-maps';
import { isPosition } from '@/platform/isPosition';
import { LmrAppearanceProvider, useLmrColorScheme } from './appearance';
import { darkMapStyle } from './darkMapStyle';
import { LmrImage } from './LmrImage';
import { TOUCH_SIZE } from './touchSize';

export type { LatLng };

/** Moves the map and tells what it shows: `animateToRegion`, `animateCamera`, `fitToCoordinates`, `getMapBoundaries`. */
export type LmrMapHandle = MapView;
/** Opens and closes the marker's callout: `showCallout`, `hideCallout`. */
export type LmrMapMarkerHandle = MapMarker;

export type LmrMapProps = Omit<MapViewProps, 'customMapStyle' | 'mapType' | 'userInterfaceStyle'> & {
  ref?: Ref<LmrMapHandle>;
  /** A picture of a place: it can be pressed, but neither moved nor zoomed. */
  still?: boolean;
};

const fixed = {
  scrollEnabled: false,
  zoomEnabled: false,
  zoomTapEnabled: false,
} as const;

// A new list at each draw would have the map restyle itself.
const noStyle: [] = [];

/** The map of every screen, in the colours of its appearance. Holds `LmrMapMarker`s. */
export const LmrMap = ({ still = false, ...rest }: LmrMapProps) => {
  const scheme = useLmrColorScheme();
  return (
    <MapView
      customMapStyle={scheme === 'dark' ? darkMapStyle : noStyle}
      mapType={Platform.OS === 'ios' ? 'mutedStandard' : 'standard'}
      moveOnMarkerPress={false}
      // Without a compass, nothing would turn it back.
      pitchEnabled={false}
      rotateEnabled={false}
      showsCompass={false}
      toolbarEnabled={false}
      // Apple's map takes no style rules, but follows this.
      userInterfaceStyle={scheme}
      {...(still && fixed)}
      {...rest}
    />
  );
};

/** The phone draws the bubble white in both appearances: what stands in it has the light one. */
export const LmrMapCallout = ({ children, ...rest }: MapCalloutProps) => (
  <Callout {...rest}>
    <LmrAppearanceProvider colorScheme="light">{children}</LmrAppearanceProvider>
  </Callout>
);

type LmrMapMarkerProps = Omit<MapMarkerProps, 'coordinate'> & {
  ref?: Ref<LmrMapMarkerHandle>;
  /** Without it nothing is drawn. */
  coordinate: LatLng | undefined;
};

/** The same for all pictures: an iPhone's marker keeps its size for a smaller one, which would stand beside its place. */
const pictureRoom = {
  width: TOUCH_SIZE,
  height: TOUCH_SIZE,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

export const LmrMapMarker = ({ coordinate, image, children, ...rest }: LmrMapMarkerProps) => {
  if (!isPosition(coordinate)) return null;
  // Until react-native-maps#5912 is mended, iPhones load no `image`: there the picture is the marker's content. It must
  // come before a callout, or the app would end.
  const picture = Platform.OS === 'ios' && image && (
    <View collapsable={false} style={pictureRoom}>
      <LmrImage alt="" source={image} />
    </View>
  );
  return (
    <Marker coordinate={coordinate} image={picture ? undefined : image} {...rest}>
      {picture}
      {children}
    </Marker>
  );
};

/** The `anchor` of a marker whose middle is the place; without one its lower edge is. */
export const MIDDLE = { x: 0.5, y: 0.5 };
