/*
 * Draws a station, stop or airport as a row with its kind and distance.
 */
import type { NearbyTransportation } from '@/store/model/poi';
import { STATION_IMAGE_MAPPING } from '../../../components/hotelContent/nearbyPlaceTypes';
import { kindOfPlace } from './kindOfPlace';
import { DistanceFromHotel, KindLabel, PlaceRow } from './PlaceRow';

type NearbyTransportationItemProps = {
  transportationItem: NearbyTransportation;
  isSelected: boolean;
  onPress: () => void;
};

/** A station, a stop or an airport. */
export const NearbyTransportationItem = ({ transportationItem, ...row }: NearbyTransportationItemProps) => {
  const { name, type, distanceFromHotel } = transportationItem;
  // The picture is looked up by the type of station and is a drawing, not a photo of the place;
  // isPhoto is therefore false and it isn't cropped.
  return (
    <PlaceRow name={name} picture={STATION_IMAGE_MAPPING[type]} isPhoto={false} {...row}>
      <KindLabel text={kindOfPlace(type)} />
      <DistanceFromHotel text={distanceFromHotel} />
    </PlaceRow>
  );
};
