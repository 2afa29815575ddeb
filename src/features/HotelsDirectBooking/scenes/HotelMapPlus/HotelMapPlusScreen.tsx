import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { hotelMapplusKey } from '@/platform/screenKeys';
import { HotelMapPlusContainer } from './HotelMapPlusContainer';

type Properties = PageProperties[typeof hotelMapplusKey] & HostProperties;

/** The hotels of a search on a map, which searches wherever it is moved. */
export default function HotelMapPlusScreen(properties: Properties) {
  return (
    <AppRoot {...properties}>
      <HotelMapPlusContainer searchParameters={properties.searchParameters} />
    </AppRoot>
  );
}
