import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LmrMap } from '@/shared/kit/LmrMap';
import { regionOfBoundary } from '../../../components/maps/regionOfBoundary';
import type { MapVisit } from '../visit/MapVisit';
import type { MapState } from '../visit/mapState';
import { DeviceMarker } from './DeviceMarker';
import { HotelMarker } from './MapPricePin';
import { ChosenPoi, FoundPois } from './PoiMarkers';

type HotelsMapProps = {
  state: MapState;
  visit: MapVisit;
  /** Points of interest are chosen from a list, and not drawn all at once. */
  hasPoiList: boolean;
};

export const HotelsMap = ({ state, visit, hasPoiList }: HotelsMapProps) => {
  const { found, selectedHotel, viewedHotels, isDeviceHere } = state;
  const { hotels = [], mapBoundary } = found.results;
  const [initialRegion] = useState(() => regionOfBoundary(mapBoundary));
  const Pois = hasPoiList ? ChosenPoi : FoundPois;
  return (
    <LmrMap
      ref={visit.map}
      initialRegion={initialRegion}
      onPress={visit.pressMap}
      onRegionChangeComplete={visit.onRegionChange}
      style={StyleSheet.absoluteFill}
      testID="HotelMapPlus_MapView"
    >
      {hotels.map(hotel => (
        <HotelMarker
          key={`hotel_map_marker_${hotel.hotelId}`}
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
