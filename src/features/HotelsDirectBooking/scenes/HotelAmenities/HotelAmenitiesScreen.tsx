/*
 * Wraps the amenities page in the app's root, which gets all the properties, while the page itself
 * gets the amenities and the scroll position.
 */
import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { hotelAmenitiesPageKey } from '@/platform/screenKeys';
import { HotelAmenitiesPage } from './HotelAmenitiesPage';

type Properties = PageProperties[typeof hotelAmenitiesPageKey] & HostProperties;

/** Everything that a hotel has to offer. */
export default function HotelAmenitiesScreen(properties: Properties) {
  const { amenities, HDScrollPosition } = properties;
  return (
    <AppRoot {...properties}>
      <HotelAmenitiesPage amenities={amenities} HDScrollPosition={HDScrollPosition} />
    </AppRoot>
  );
}
