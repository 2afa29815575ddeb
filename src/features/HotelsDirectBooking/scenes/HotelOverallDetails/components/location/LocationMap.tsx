/*
 * Draws a map with pins for places, stations and the hotel, and makes the whole of it one link.
 * The outer component renders a frame of fixed height first and mounts the map in a later,
 * deferred render. The map itself is memoised, so a parent that renders again with the same
 * objects doesn't cause it to be drawn anew. Touches and screen readers meet only the frame, not
 * the map or its pins.
 */
import { memo, useDeferredValue } from 'react';
import type { ImageRequireSource } from 'react-native';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrMap, LmrMapMarker, MIDDLE } from '@/shared/kit/LmrMap';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Coordinates } from '@/store/model/hotel';
import type { NearbyPlaces, NearbyTransportation } from '@/store/model/poi';
import { HotelPinMarker } from '../../../../components/maps/HotelPinMarker';

/**
 * Either list may be missing; the map then treats it as empty and shows just the hotel's pin if
 * both are.
 */
type Surroundings = Partial<Pick<NearbyPlaces, 'poiInfo' | 'transportations'>>;

type LocationMapProps = { coordinates: Coordinates; nearbyInfo: Surroundings; onPress: () => void };

const placePin = require('@/features/HotelsDirectBooking/assets/img/nearby_map_poi_small.png');
/**
 * Typed as a Record so that the compiler asks for a pin when a new type of station is added. A
 * value outside these types can still arrive at run time, and the marker then falls back to
 * `placePin`.
 */
const stationPins: Record<NearbyTransportation['type'], ImageRequireSource> = {
  BusStation: require('@/features/HotelsDirectBooking/assets/img/nearby_map_bus_small.png'),
  TrainStation: require('@/features/HotelsDirectBooking/assets/img/nearby_map_train_small.png'),
  MetroStation: require('@/features/HotelsDirectBooking/assets/img/nearby_map_metro_small.png'),
  Airport: require('@/features/HotelsDirectBooking/assets/img/nearby_map_airport_small.png'),
  '': placePin,
};

/**
 * Degrees from edge to edge in both directions, with the hotel in the middle: at latitude 38.7 the
 * region runs from 38.695 to 38.705, which is about 1.1 km.
 */
const SPAN = 0.01;

/** Phones are slow to draw a map, so this one is drawn after everything around it. */
const Places = memo(({ coordinates, nearbyInfo }: Omit<LocationMapProps, 'onPress'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { latitude, longitude } = coordinates;
  // A place without an `entityId` is keyed by its position in the list; a station always uses its
  // `id`, which therefore has to be unique among the stations.
  const { poiInfo = [], transportations = [] } = nearbyInfo;
  return (
    <LmrMap
      still
      initialRegion={{ latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN }}
      style={styles.map}
    >
      {poiInfo.map(({ entityId, coordinate }, place) => (
        <LmrMapMarker
          key={entityId ?? place}
          identifier={entityId}
          coordinate={coordinate}
          anchor={MIDDLE}
          image={placePin}
        />
      ))}
      {transportations.map(({ id, type, coordinate }) => (
        <LmrMapMarker
          key={id}
          identifier={id}
          coordinate={coordinate}
          anchor={MIDDLE}
          image={stationPins[type] ?? placePin}
        />
      ))}
      <HotelPinMarker position={coordinates} />
    </LmrMap>
  );
});

/** A still picture of the hotel’s surroundings; as a whole it leads to the map of them. */
export const LocationMap = ({ coordinates, nearbyInfo, onPress }: LocationMapProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Null in the first render, so the frame appears without a map; React then renders again in the
  // background with the real value. When the coordinates change later, the old map stays until the
  // new one is ready. `nearbyInfo` isn't deferred, so pins that load later go straight to the map.
  const shownCoordinates = useDeferredValue(coordinates, null);
  return (
    <LmrTouchable
      accessibilityLabel={translate('HOTELS_LABEL_DETAIL_Section_Location')}
      accessibilityRole="link"
      onPress={onPress}
      style={styles.frame}
      testID="location-map"
    >
      <View aria-hidden pointerEvents="none" style={styles.map}>
        {shownCoordinates && <Places coordinates={shownCoordinates} nearbyInfo={nearbyInfo} />}
      </View>
    </LmrTouchable>
  );
};

/**
 * The frame's height doesn't depend on the map, so nothing below it moves when the map arrives.
 * Its ground colour fills the space until then.
 */
const sheet = LmrDynamicStyleSheet.create({
  frame: {
    height: 3.55 * tokens.spacingXxl,
    borderRadius: tokens.borderRadiusSm,
    overflow: 'hidden',
    backgroundColor: colors.softGroundColor,
  },
  map: { width: '100%', height: '100%' },
});
