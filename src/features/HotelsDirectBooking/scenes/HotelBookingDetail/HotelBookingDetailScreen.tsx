import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { hotelBookingDetailPageKey } from '@/platform/screenKeys';
import { HotelBookingDetailContainer } from './HotelBookingDetailContainer';

type Properties = PageProperties[typeof hotelBookingDetailPageKey] & HostProperties;

/** A booking that was made: all about it, its cancellation and its refund. */
export default function HotelBookingDetailScreen(properties: Properties) {
  // Hosts can open it without a booking: that is shown like one that can't be loaded.
  const quorvelBookingId = properties.hotelIds?.quorvelBookingId ?? '';
  return (
    <AppRoot {...properties} initializeStore>
      <HotelBookingDetailContainer quorvelBookingId={quorvelBookingId} />
    </AppRoot>
  );
}
