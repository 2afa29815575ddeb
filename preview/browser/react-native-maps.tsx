/*
 * Draws a map in a div whose one moving value is the region on show. Each render fits the wanted
 * region to the measured size and hands that frame to the ground and the markers. Nothing is drawn
 * before layout gives a width; half a second later the map counts as ready, tells its callbacks,
 * shows its children and begins to obey the handle and the wheel. Those two go through one
 * function that changes the region and reports it at once, while a drag changes it directly and
 * reports when the pointer lifts.
 */
import { type PointerEvent, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { Camera, EdgePadding, LatLng, MapViewProps, Region } from 'react-native-maps';
import { View } from 'react-native-web';
import { useLatest } from '@/shared/kit/useLatest';
import { MapGround } from './MapGround';
import { MapContext } from './MapMarker';
import { coordinateOf, fitted, type MapFrame, regionAround } from './mapFrame';

export { Callout, Marker } from './MapMarker';

const somewhere: Region = {
  latitude: 38.7139,
  longitude: -9.1394,
  latitudeDelta: 0.05,
  longitudeDelta: 0.05,
};
/**
 * In pixels: a pointer that lifts farther than this from where it went down has dragged the map,
 * otherwise it has pressed it.
 */
const steadyHand = 5;
/** A phone's map takes a moment, in milliseconds. Until then it has no markers, and forgets what it is told. */
const GETTING_READY = 500;

interface MapHandle {
  animateToRegion(region: Region, duration?: number): void;
  animateCamera(camera: Partial<Camera>, options?: { duration?: number }): void;
  fitToCoordinates(coordinates: LatLng[], options?: { edgePadding?: EdgePadding }): void;
  getMapBoundaries(): Promise<{ northEast: LatLng; southWest: LatLng }>;
}

type MapProps = Omit<MapViewProps, 'region' | 'initialRegion'> & {
  region?: Region;
  initialRegion?: Region;
  ref?: Ref<MapHandle>;
};

/** The phone's map: moved by dragging, zoomed with the wheel. Only what the screens use of it. */
export const MapView = ({ ref, ...props }: MapProps) => {
  const [moved, setRegion] = useState(props.region);
  const wanted = moved ?? props.initialRegion ?? somewhere;
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [isReady, setIsReady] = useState(false);
  const [openMarker, open] = useState<string | null>(null);
  const region = size.width > 0 ? fitted(wanted, size) : wanted;
  const drag = useRef<{ x: number; y: number; region: Region } | null>(null);
  const latest = useLatest({ props, region });
  const frame: MapFrame = { region, ...size };

  // What is asked before the map is ready is dropped, not kept for later. Callers hear the region
  // as fitted to the view, which may differ from the one they asked for.
  const move = (next: Region, isGesture: boolean) => {
    if (!isReady) return;
    setRegion(next);
    props.onRegionChangeComplete?.(fitted(next, size), { isGesture });
  };

  // Compared by identity: a new region object moves the map even after a drag, the same object
  // doesn't, and a missing one leaves the map where it is.
  useEffect(() => {
    if (props.region) setRegion(props.region);
  }, [props.region]);

  // Waits for a width, then for the timer, and only then reports. A width that changes during the
  // wait starts the timer again; one that changes later reports again.
  useEffect(() => {
    if (size.width === 0) return;
    if (!isReady) {
      const timer = setTimeout(() => setIsReady(true), GETTING_READY);
      return () => clearTimeout(timer);
    }
    const { props: mounted, region: shown } = latest.current;
    mounted.onMapReady?.();
    mounted.onRegionChangeComplete?.(shown, { isGesture: false });
  }, [isReady, size.width, latest]);

  // Without a list of dependencies, so the handle is made anew at each render and works with the
  // current region, size and readiness.
  useImperativeHandle(ref, () => ({
    animateToRegion: next => move(next, false),
    animateCamera: ({ center }) => center && move({ ...region, ...center }, false),
    fitToCoordinates: (coordinates, { edgePadding } = {}) =>
      move(regionAround(coordinates, frame, edgePadding), false),
    getMapBoundaries: () => {
      if (!isReady) throw new Error('Asked before it is ready, Android’s map ends the whole app');
      return Promise.resolve({
        northEast: coordinateOf(frame, size.width, 0),
        southWest: coordinateOf(frame, 0, size.height),
      });
    },
  }));

  const onPointerMove = ({ clientX, clientY }: PointerEvent) => {
    if (!drag.current || props.scrollEnabled === false) return;
    const { x, y, region: start } = drag.current;
    // Reckoned from where the drag began, so rounding doesn't add up. On a map 400 wide with a
    // longitudeDelta of 0.05, 100 to the right takes 0.0125 off the longitude: the ground follows
    // the finger.
    setRegion({
      ...start,
      latitude: start.latitude + ((clientY - y) / size.height) * start.latitudeDelta,
      longitude: start.longitude - ((clientX - x) / size.width) * start.longitudeDelta,
    });
  };

  const onPointerUp = ({ clientX, clientY, currentTarget }: PointerEvent) => {
    if (!drag.current) return;
    const { x, y } = drag.current;
    drag.current = null;
    if (Math.hypot(clientX - x, clientY - y) > steadyHand) {
      props.onRegionChangeComplete?.(region, { isGesture: true });
      return;
    }
    open(null);
    const { left, top } = currentTarget.getBoundingClientRect();
    const position = { x: clientX - left, y: clientY - top };
    const nativeEvent = {
      coordinate: coordinateOf(frame, position.x, position.y),
      position,
      action: 'press',
    };
    props.onPress?.({ nativeEvent } as Parameters<NonNullable<MapViewProps['onPress']>>[0]);
  };

  return (
    <View
      style={[{ overflow: 'hidden' }, props.style]}
      testID={props.testID}
      onLayout={(event: LayoutChangeEvent) => {
        const { width, height } = event.nativeEvent.layout;
        setSize({ width, height });
        props.onLayout?.(event);
      }}
    >
      {size.width > 0 && (
        <div
          // Clipped, not hidden: the browser would scroll to a pin outside the view that gets the focus.
          style={{ position: 'absolute', inset: 0, overflow: 'clip', touchAction: 'none', direction: 'ltr' }}
          onPointerDown={({ clientX, clientY }) => {
            drag.current = { x: clientX, y: clientY, region };
          }}
          onPointerMove={onPointerMove}
          onPointerUp={onPointerUp}
          onWheel={({ deltaY }) => {
            if (props.zoomEnabled === false) return;
            // The two factors undo each other: 0.05 becomes 0.0625, and then 0.05 again.
            const zoom = deltaY > 0 ? 1.25 : 0.8;
            const { latitudeDelta, longitudeDelta } = region;
            move(
              { ...region, latitudeDelta: latitudeDelta * zoom, longitudeDelta: longitudeDelta * zoom },
              true,
            );
          }}
        >
          <MapGround frame={frame} isDark={(props.customMapStyle?.length ?? 0) > 0} />
          {isReady && <MapContext value={{ frame, openMarker, open }}>{props.children}</MapContext>}
        </div>
      )}
    </View>
  );
};

export default MapView;
