import { memo, type Ref, useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import {
  LmrDynamicStyleSheet,
  useLmrColorScheme,
  useLmrDynamicStyleSheet,
  useLmrDynamicValue,
} from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { type LatLng, LmrMap, type LmrMapHandle, LmrMapMarker } from '@/shared/kit/LmrMap';
import { useRedrawing } from '@/shared/kit/MapPin';
import { colors, tokens } from '@/shared/kit/tokens';
import { isUnchanged } from '@/store/keepUnchanged';
import type { MapBoundary, MapRegion } from '@/store/model/search';

type AreaProps = {
  /** The searched area. Until it is known, a drawn map stands in for it. */
  boundary?: MapBoundary;
  /** Where the hotels are. */
  coordinates?: readonly LatLng[];
  /** For a press on the map itself. */
  onPress?: () => void;
};

export type MapWindowProps = AreaProps & {
  /** What the map moves to once the search has finished. */
  region?: MapRegion | null;
  searchFinished: boolean;
};

const regionOfBoundary = ({ n_e_lat, n_e_lng, s_w_lat, s_w_lng }: MapBoundary): MapRegion => ({
  latitude: (n_e_lat + s_w_lat) / 2,
  longitude: (n_e_lng + s_w_lng) / 2,
  latitudeDelta: n_e_lat - s_w_lat,
  longitudeDelta: n_e_lng - s_w_lng,
});

const drawnMaps = {
  light: require('@/features/HotelsDirectBooking/assets/img/map_window_placeholder.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/map_window_placeholderDark.png'),
};

const MapOfHotels = ({
  boundary,
  coordinates = [],
  onPress,
  map,
}: AreaProps & { boundary: MapBoundary; map: Ref<LmrMapHandle> }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const region = useMemo(() => regionOfBoundary(boundary), [boundary]);
  const isRedrawing = useRedrawing(`${coordinates.length} ${useLmrColorScheme()}`);
  return (
    <LmrMap ref={map} still region={region} onPress={onPress} style={styles.area} testID="map-window">
      {coordinates.map((coordinate, hotel) => (
        <LmrMapMarker key={hotel} anchor={MIDDLE} coordinate={coordinate} tracksViewChanges={isRedrawing}>
          <View style={styles.dot} />
        </LmrMapMarker>
      ))}
    </LmrMap>
  );
};

const Area = ({ boundary, ...rest }: AreaProps & { map: Ref<LmrMapHandle> }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const drawnMap = useLmrDynamicValue(drawnMaps);
  return boundary ? (
    <MapOfHotels boundary={boundary} {...rest} />
  ) : (
    <LmrImage alt="" source={drawnMap} resizeMode="cover" style={styles.area} />
  );
};

/** A phone's map is slow to draw: it waits for another area or other hotels. */
const SteadyArea = memo(
  Area,
  (before, after) =>
    isUnchanged(before.boundary, after.boundary) && isUnchanged(before.coordinates, after.coordinates),
);

const JOURNEY = 1000;

/** A small map of the results, to be looked at and pressed, not moved. Fills its container. */
export const MapWindow = ({ region, searchFinished, ...area }: MapWindowProps) => {
  const map = useRef<LmrMapHandle>(null);
  const wasFinished = useRef(false);

  // After every update: a redraw has put the map back to the searched area.
  useEffect(() => {
    const isSettled = wasFinished.current && searchFinished;
    wasFinished.current = searchFinished;
    if (!isSettled || !region) return;
    // The map takes its new area first.
    const timer = setTimeout(() => map.current?.animateToRegion(region, JOURNEY));
    return () => clearTimeout(timer);
  });

  return <SteadyArea map={map} {...area} />;
};

const MIDDLE = { x: 0.5, y: 0.5 };
const DOT = tokens.spacingXxl / 4;

const sheet = LmrDynamicStyleSheet.create({
  area: { width: '100%', height: '100%', borderRadius: tokens.spacingSm },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: tokens.borderSizeSm,
    borderColor: { light: colors.colorWhite, dark: colors.colorBlackTint01 },
    backgroundColor: colors.primaryColor,
  },
});
