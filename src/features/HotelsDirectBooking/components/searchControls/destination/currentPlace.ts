import type { DevicePlace } from '@/platform/host/LocationBridge';
import type { LocatedPlace } from '@/store/model/poi';

/** From the first decimal point on, at most four digits: some ten metres. */
const decimalsOf = (coordinate: string | number = '') => /\.\d{0,4}/.exec(String(coordinate))?.[0] ?? '';

/** Whether the district has to be looked up again. */
export const hasMoved = ({ latitude, longitude }: DevicePlace, lastPosition: string | null | undefined) => {
  if (!lastPosition) return true;
  const [lastLatitude, lastLongitude] = lastPosition.split(',');
  return (
    decimalsOf(latitude) !== decimalsOf(lastLatitude) || decimalsOf(longitude) !== decimalsOf(lastLongitude)
  );
};

/** The district around the device, else its city, else whatever the device calls the place. */
export const nameCurrentPlace = (place: DevicePlace, { district, city }: LocatedPlace): DevicePlace => ({
  id: district?.id || city?.id || place.id,
  name: district?.name || city?.name || place.name,
  latitude: place.latitude,
  longitude: place.longitude,
});
