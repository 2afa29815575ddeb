/*
 * Draws the map with a pin for each found hotel, the device's place and the points of interest.
 * What is drawn follows the map's state, while presses and region changes go back to the visit.
 * The region is kept here as well, because together with the window's size it decides which hotels
 * have room for a price.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { LmrMap } from '@/shared/kit/LmrMap';
import type { MapRegion } from '@/store/model/search';
import type { MapVisit } from '../visit/MapVisit';
import type { MapState } from '../visit/mapState';
import { hotelsWithRoom, regionOfFound } from '../visit/pinRules';
import { DeviceMarker } from './DeviceMarker';
import { HotelMarker } from './HotelMarker';
import { ChosenPoi, FoundPois } from './PoiMarkers';

type HotelsMapProps = {
  state: MapState;
  visit: MapVisit;
  /** Points of interest are chosen from a list, and not drawn all at once. */
  hasPoiList: boolean;
};

/**
 * One array shared by all renders without hotels: a new one each time would make withPrice be
 * worked out again.
 */
const noHotels: [] = [];

export const HotelsMap = ({ state, visit, hasPoiList }: HotelsMapProps) => {
  const { found, selectedHotel, viewedHotels, isDeviceHere } = state;
  const { hotels = noHotels } = found.results;
  // Undefined until the map first reports a region. From then on the prices follow what is shown,
  // and initialRegion stays as it is.
  const [shown, setShown] = useState<MapRegion>();
  // The comparison below goes by reference, so the region must stay the same object while the
  // results do: a new one on every render would set the state again and again.
  const foundRegion = useMemo(() => regionOfFound(found.results), [found.results]);
  const [initialRegion, setInitialRegion] = useState(foundRegion);
  // The results may come before the map is ready: until then, Android's forgets where it is told to go, but not this.
  if (!shown && foundRegion !== initialRegion) setInitialRegion(foundRegion);
  const { width, height } = useWindowDimensions();
  const withPrice = useMemo(
    () => hotelsWithRoom(hotels, shown ?? initialRegion, { width, height }),
    [hotels, shown, initialRegion, width, height],
  );
  const Pois = hasPoiList ? ChosenPoi : FoundPois;
  return (
    <LmrMap
      ref={visit.map}
      initialRegion={initialRegion}
      onPress={visit.pressMap}
      onRegionChangeComplete={region => {
        setShown(region);
        visit.onRegionChange(region);
      }}
      style={StyleSheet.absoluteFill}
      testID="HotelMapPlus_MapView"
    >
      {hotels.map(hotel => (
        <HotelMarker
          key={`hotel_map_marker_${hotel.hotelId}`}
          hasRoom={withPrice.has(hotel.hotelId)}
          hotel={hotel}
          isSelected={hotel.hotelId === selectedHotel?.hotelId}
          isViewed={viewedHotels.includes(hotel.hotelId)}
          onPress={visit.pressHotel}
        />
      ))}
      {isDeviceHere && <DeviceMarker latLon={found.device.lat_lon} visit={visit} />}
      <Pois state={state} visit={visit} />
    </LmrMap>
  );
};
