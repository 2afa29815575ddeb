import { memo, type Ref, useDeferredValue, useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { type LatLng, LmrMap, type LmrMapHandle, LmrMapMarker, MIDDLE } from '@/shared/kit/LmrMap';
import { tokens } from '@/shared/kit/tokens';
import { isUnchanged } from '@/store/keepUnchanged';
import type { MapBoundary, MapRegion } from '@/store/model/search';
import { isRegion, regionOfBoundary } from '../../../components/maps/regionOfBoundary';

type AreaProps = {
  /** The searched area. Until it is known, a drawn map stands in for it. */
  boundary?: Partial<MapBoundary>;
  /** Where the hotels are. */
  coordinates?: readonly LatLng[];
};

export type MapWindowProps = AreaProps & {
  /** What the map moves to once the search has finished. */
  region?: MapRegion | null;
  searchFinished: boolean;
};

const drawnMaps = {
  light: require('@/features/HotelsDirectBooking/assets/img/map_window_placeholder.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/map_window_placeholderDark.png'),
};

/** Pictures: Android would draw each view in a marker by itself. */
const dots = {
  light: require('@/features/HotelsDirectBooking/assets/img/hotel-dot.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/hotel-dotDark.png'),
};

const MapOfHotels = ({
  region,
  coordinates = [],
  map,
}: Omit<AreaProps, 'boundary'> & { region: MapRegion; map: Ref<LmrMapHandle> }) => {
  const dot = useLmrDynamicValue(dots);
  return (
    <LmrMap ref={map} still region={region} style={styles.area} testID="map-window">
      {coordinates.map((coordinate, hotel) => (
        <LmrMapMarker
          key={hotel}
          anchor={MIDDLE}
          coordinate={coordinate}
          image={dot}
          tracksViewChanges={false}
        />
      ))}
    </LmrMap>
  );
};

const Area = ({ boundary, ...rest }: AreaProps & { map: Ref<LmrMapHandle> }) => {
  const drawnMap = useLmrDynamicValue(drawnMaps);
  const region = useMemo(() => regionOfBoundary(boundary), [boundary]);
  return region ? (
    <MapOfHotels region={region} {...rest} />
  ) : (
    <LmrImage alt="" source={drawnMap} resizeMode="cover" style={styles.area} />
  );
};

/** Drawn anew only for another area or other hotels: a phone's map is slow. */
const SteadyArea = memo(
  Area,
  (before, after) =>
    isUnchanged(before.boundary, after.boundary) && isUnchanged(before.coordinates, after.coordinates),
);

const JOURNEY = 1000;

/** A small map of the results, to be looked at. Fills its container. */
export const MapWindow = ({ region, searchFinished, boundary, coordinates }: MapWindowProps) => {
  const map = useRef<LmrMapHandle>(null);
  const wasFinished = useRef(false);

  // After every update: a redraw has put the map back to the searched area.
  useEffect(() => {
    const isSettled = wasFinished.current && searchFinished;
    wasFinished.current = searchFinished;
    if (!isSettled || !isRegion(region)) return;
    // The map takes its new area first.
    const timer = setTimeout(() => map.current?.animateToRegion(region, JOURNEY));
    return () => clearTimeout(timer);
  });

  return (
    <SteadyArea
      map={map}
      // A map is dear: the first cards come before it.
      boundary={useDeferredValue<Partial<MapBoundary> | null | undefined>(boundary, null) ?? undefined}
      coordinates={useDeferredValue(coordinates)}
    />
  );
};

const styles = StyleSheet.create({
  area: { width: '100%', height: '100%', borderRadius: tokens.spacingSm },
});
