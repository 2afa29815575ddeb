/*
 * Pins the device's position on the map, with a callout that names it. The visit holds the marker
 * through devicePin, and both a press and a selection of it go to the visit's pressDevice.
 */
import { LmrMapCallout, LmrMapMarker, MIDDLE } from '@/shared/kit/LmrMap';
import { LmrText } from '@/shared/kit/LmrText';
import { translate } from '@/shared/translations/translate';
import type { MapVisit } from '../visit/MapVisit';
import { parsePosition } from '../visit/parsePosition';

const picture = require('@/features/HotelsDirectBooking/assets/img/map_user_location.png');

type DeviceMarkerProps = { latLon: string | null | undefined; visit: MapVisit };

/** Where the traveller is. */
export const DeviceMarker = ({ latLon, visit }: DeviceMarkerProps) => {
  // If no position can be read from latLon, nothing is drawn and devicePin gets no marker.
  const position = parsePosition(latLon);
  const name = translate('hdb_hotelmap_your_location');
  return (
    position && (
      <LmrMapMarker
        ref={visit.devicePin}
        anchor={MIDDLE}
        coordinate={position}
        image={picture}
        onPress={visit.pressDevice}
        onSelect={visit.pressDevice}
        stopPropagation
        title={name}
      >
        <LmrMapCallout>
          <LmrText textStyle="xs" weight="emphasized">
            {name}
          </LmrText>
        </LmrMapCallout>
      </LmrMapMarker>
    )
  );
};
