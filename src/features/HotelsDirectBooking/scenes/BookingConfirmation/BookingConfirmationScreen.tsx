import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { bookingConfirmationPageKey } from '@/platform/screenKeys';
import { NewBookingConfirmationContainer } from './NewBookingConfirmationContainer';

type Properties = PageProperties[typeof bookingConfirmationPageKey] & HostProperties;

/** What becomes of a booking. It joins the journey of the checkout below. */
export default function BookingConfirmationScreen(properties: Properties) {
  return (
    <AppRoot {...properties}>
      <NewBookingConfirmationContainer />
    </AppRoot>
  );
}
