/*
 * Wraps the nearby map's container in the app root. The root receives the properties whole, the
 * container just the three it uses: the wanted tab, the wanted place and the scroll position for
 * the hotel details.
 */
import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { nearbyMapPlusPageKey } from '@/platform/screenKeys';
import { NearbyMapContainer } from './NearbyMapContainer';

type Properties = PageProperties[typeof nearbyMapPlusPageKey] & HostProperties;

/** What lies around a hotel: things to do, stations and other hotels. */
export default function NearbyMapScreen(properties: Properties) {
  const { type, selectedMarkerId, HDScrollPosition } = properties;
  return (
    <AppRoot {...properties}>
      <NearbyMapContainer
        type={type}
        selectedMarkerId={selectedMarkerId}
        HDScrollPosition={HDScrollPosition}
      />
    </AppRoot>
  );
}
