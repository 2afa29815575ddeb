/*
 * Shows a map that can be moved, with a callout on one pin and a button that brings both pins into
 * view, and a still map with a single pin. Both start from the same region around the hotel.
 */
import { useRef } from 'react';
import { LmrChip } from '@/shared/kit/LmrChip';
import { LmrMap, LmrMapCallout, type LmrMapHandle, LmrMapMarker } from '@/shared/kit/LmrMap';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

const hotel = { latitude: 38.7139, longitude: -9.1394 };
const station = { latitude: 38.7239, longitude: -9.1194 };
/**
 * Centred on the hotel, the region reaches 0.015 degrees east, to -9.1244. The station at -9.1194
 * lies beyond that, which gives the button something to do.
 */
const region = { ...hotel, latitudeDelta: 0.02, longitudeDelta: 0.03 };
/**
 * On a map 240 high, 200 above and 20 below leave a band of 20 for the pins themselves.
 */
const aroundPins = { top: 200, right: 80, bottom: 20, left: 80 };
const rounded = { borderRadius: tokens.borderRadiusSm };

const Movable = () => {
  const map = useRef<LmrMapHandle>(null);
  return (
    <>
      <LmrMap ref={map} initialRegion={region} style={[rounded, { height: 240 }]}>
        <LmrMapMarker coordinate={hotel} isPreselected>
          <LmrMapCallout>
            <LmrText textStyle="sm">Casa do Miradouro</LmrText>
          </LmrMapCallout>
        </LmrMapMarker>
        <LmrMapMarker coordinate={station} title="Station" />
      </LmrMap>
      <LmrChip
        label="Show both"
        onPress={() => map.current?.fitToCoordinates([hotel, station], { edgePadding: aroundPins })}
      />
    </>
  );
};

export const maps: GallerySection = {
  title: 'Maps',
  Content: () => (
    <>
      <Specimen name="LmrMap with LmrMapMarker and LmrMapCallout" stacked>
        <Movable />
      </Specimen>
      <Specimen name="LmrMap, still" stacked>
        <LmrMap initialRegion={region} still style={[rounded, { height: 100 }]}>
          <LmrMapMarker coordinate={hotel} />
        </LmrMap>
      </Specimen>
    </>
  ),
};
