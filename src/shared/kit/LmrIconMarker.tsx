/*
 * Draws an icon on a disc-shaped map pin. The pin passes a colour to its render function, so the
 * icon follows the pin's colouring.
 */
import { type IconName, LmrIcon } from './LmrIcon';
import { MapPin, type MapPinProps } from './MapPin';

export { MARKER_STATUSES as ICON_MARKER_STATUSES } from './MapPin';

type LmrIconMarkerProps = MapPinProps & { icon: IconName; accessibilityLabel?: string };

/** A place of interest on the map. */
export const LmrIconMarker = ({ icon, ...rest }: LmrIconMarkerProps) => (
  <MapPin content={icon} shape="disc" {...rest}>
    {color => <LmrIcon icon={icon} small style={{ color }} />}
  </MapPin>
);
