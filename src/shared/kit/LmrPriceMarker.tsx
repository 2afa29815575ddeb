import { LmrText } from './LmrText';
import { MapPin, type MapPinProps } from './MapPin';

export { MARKER_STATUSES as PRICE_MARKER_STATUSES } from './MapPin';

type LmrPriceMarkerProps = MapPinProps & {
  label: string;
  /** What a screen reader says in place of the label. */
  accessibilityLabel?: string;
};

/** A hotel on the map, with what it costs. */
export const LmrPriceMarker = ({ label, ...rest }: LmrPriceMarkerProps) => (
  <MapPin accessibilityLabel={label} content={label} shape="pill" {...rest}>
    {color => (
      <LmrText emphasize style={{ color }} textStyle="sm">
        {label}
      </LmrText>
    )}
  </MapPin>
);
