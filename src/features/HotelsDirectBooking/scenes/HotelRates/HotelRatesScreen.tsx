import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { hotelRatesPageKey } from '@/platform/screenKeys';
import { HotelRatesPage } from './HotelRatesPage';

type Properties = PageProperties[typeof hotelRatesPageKey] & HostProperties;

/** What every provider asks for the hotel that the details below show. */
export default function HotelRatesScreen(properties: Properties) {
  return (
    <AppRoot {...properties}>
      <HotelRatesPage HDScrollPosition={properties.HDScrollPosition} />
    </AppRoot>
  );
}
