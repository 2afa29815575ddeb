import { LmrMap, type LmrMapProps } from '@/shared/kit/LmrMap';
import type { Coordinates } from '@/store/model/hotel';
import { HotelPinMarker } from '../../components/HotelPinMarker';

/** In degrees, from edge to edge: a few streets. */
const SPAN = 0.008;

type HotelMapProps = LmrMapProps & {
  /** Without it the map shows some place and no hotel. */
  position: Coordinates | null;
};

export const HotelMap = ({ position, ...map }: HotelMapProps) => (
  <LmrMap
    initialRegion={position ? { ...position, latitudeDelta: SPAN, longitudeDelta: SPAN } : undefined}
    {...map}
  >
    {position && <HotelPinMarker position={position} />}
  </LmrMap>
);
