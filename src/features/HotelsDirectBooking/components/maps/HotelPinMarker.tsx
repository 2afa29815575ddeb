import type { ComponentProps, Ref } from 'react';
import { LmrMapMarker, type LmrMapMarkerHandle } from '@/shared/kit/LmrMap';
import type { Coordinates } from '@/store/model/hotel';

const pin = require('@/features/HotelsDirectBooking/assets/img/hotel-pin.png');

/** The pin's tip is the hotel. Apple's map knows no anchor, only how far a picture is moved from its middle. */
const TIP = { x: 0.5, y: 41 / 44 };
const TIP_FROM_MIDDLE = { x: 0, y: -19 };

type HotelPinMarkerProps = { ref?: Ref<LmrMapMarkerHandle>; position: Coordinates } & Omit<
  ComponentProps<typeof LmrMapMarker>,
  'coordinate' | 'image'
>;

/** The hotel on a map. It keeps touches to itself. */
export const HotelPinMarker = ({ position, ...marker }: HotelPinMarkerProps) => (
  <LmrMapMarker
    coordinate={position}
    anchor={TIP}
    centerOffset={TIP_FROM_MIDDLE}
    image={pin}
    stopPropagation
    zIndex={1}
    {...marker}
  />
);
