import { type Ref, useImperativeHandle, useRef } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { isPosition } from '@/platform/isPosition';
import { LmrMap, type LmrMapHandle } from '@/shared/kit/LmrMap';
import { tokens } from '@/shared/kit/tokens';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import type { Coordinates } from '@/store/model/hotel';
import { MAP_DELTA } from '../../../components/hotelContent/nearbyPlaceTypes';
import type { Place, TabId } from '../places';
import { HotelMarker } from './HotelMarker';
import { moveTo, streetsAround } from './mapMoves';
import { PlaceMarker } from './PlaceMarker';

export interface SurroundingsMapHandle {
  /** Shows these places all at once. */
  fit(places: readonly Place[]): void;
  /** Shows a place that was chosen elsewhere. */
  show(place: Place, places: readonly Place[], tab: TabId | undefined): void;
}

type SurroundingsMapProps = {
  ref: Ref<SurroundingsMapHandle>;
  /** Without it the map shows no hotel, and at first some place. */
  position: Coordinates | undefined;
  hotelName: string;
  places: readonly Place[];
  selectedId: string | undefined;
  onPressPlace: (place: Place) => void;
  /** It can be moved, or has another size. */
  onReady: () => void;
};

/**
 * What lies over the map, and room for whole pins beside it. Phones turn, so it is worked out anew each time. The sheet
 * is higher than its share of the window by the phone's own bar.
 */
const edgePadding = () => ({
  top: getStatusBarHeight() + tokens.spacingLg,
  left: tokens.spacingXl,
  right: tokens.spacingXl,
  bottom: 0.56 * Dimensions.get('window').height + tokens.spacingXxl,
});

const CAMERA_MOVES = { duration: 300 };

export const SurroundingsMap = ({
  ref,
  position,
  hotelName,
  places,
  selectedId,
  onPressPlace,
  onReady,
}: SurroundingsMapProps) => {
  const map = useRef<LmrMapHandle>(null);
  const isReady = useRef(false);

  const fitAll = (coordinates: (Coordinates | undefined)[]) => {
    const known = coordinates.filter(isPosition);
    if (known.length === 0) return;
    map.current?.fitToCoordinates([...known, ...streetsAround(known)], {
      edgePadding: edgePadding(),
      animated: true,
    });
  };

  useImperativeHandle(ref, () => ({
    fit: shown => fitAll(shown.map(({ coordinate }) => coordinate)),
    show: async (place, all, tab) => {
      // Asked for its bounds before it is ready, Android's map ends the whole app.
      if (!isReady.current) return;
      const bounds = await map.current?.getMapBoundaries().catch(() => undefined);
      const move = bounds && moveTo(place, bounds, all, tab);
      if (!move) return;
      if ('fit' in move) fitAll(move.fit);
      else map.current?.animateCamera({ center: move.centre }, CAMERA_MOVES);
    },
  }));

  return (
    <LmrMap
      ref={map}
      testID="surroundings-map"
      initialRegion={position && { ...position, latitudeDelta: MAP_DELTA, longitudeDelta: MAP_DELTA }}
      onMapReady={() => {
        // Android tells it anew when the page comes back. There the map stays where it was.
        if (!isReady.current) onReady();
        isReady.current = true;
      }}
      onLayout={onReady}
      style={StyleSheet.absoluteFill}
    >
      {places.map(place => (
        <PlaceMarker
          key={`${place.tab} ${place.id}`}
          place={place}
          isSelected={place.id === selectedId}
          onPress={onPressPlace}
        />
      ))}
      {position && <HotelMarker position={position} name={hotelName} />}
    </LmrMap>
  );
};
