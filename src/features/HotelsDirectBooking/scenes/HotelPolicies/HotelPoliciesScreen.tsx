/*
 * Wraps the policies page in the app's root, which receives all host properties, while the page
 * itself gets only the policies and the scroll position of the details page it came from.
 */
import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { hotelPoliciesPageKey } from '@/platform/screenKeys';
import { HotelPoliciesPage } from './HotelPoliciesPage';

type Properties = PageProperties[typeof hotelPoliciesPageKey] & HostProperties;

/** All that a guest should know of a hotel's rules. */
export default function HotelPoliciesScreen(properties: Properties) {
  const { hotelPolicies, HDScrollPosition } = properties;
  return (
    <AppRoot {...properties}>
      <HotelPoliciesPage hotelPolicies={hotelPolicies} HDScrollPosition={HDScrollPosition} />
    </AppRoot>
  );
}
