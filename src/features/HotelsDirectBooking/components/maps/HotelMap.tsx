import { LmrMap, type LmrMapProps } from '@/shared/kit/LmrMap';
import type { Coordinates } from '@/store/model/hotel';
import { HotelPinMarker } from './HotelPinMarker';

/** In degrees, from edge to edge: a few streets. */
const SPAN = 0.008;

/** A hotel and the streets around it. */
export const HotelMap = ({ position, ...map }: LmrMapProps & { position: Coordinates }) => (
  <LmrMap initialRegion={{ ...position, latitudeDelta: SPAN, longitudeDelta: SPAN }} {...map}>
    <HotelPinMarker position={position} />
  </LmrMap>
);
