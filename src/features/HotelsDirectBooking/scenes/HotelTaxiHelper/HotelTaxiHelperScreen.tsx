import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { hotelTaxiHelperKey } from '@/platform/screenKeys';
import { TaxiHelper } from './TaxiHelper';

type Properties = PageProperties[typeof hotelTaxiHelperKey] & HostProperties;

/** Helps a traveller to a booked hotel: its address for the driver, and directions. */
export default function HotelTaxiHelperScreen(properties: Properties) {
  return (
    <AppRoot {...properties}>
      <TaxiHelper hotelId={properties.hotelId} />
    </AppRoot>
  );
}
