import { AppRoot } from '@/app/AppRoot';
import type { HostProperties } from '@/app/payloads';
import { CheckoutPage } from './CheckoutPage';

/** Books the chosen rate here, in the app. */
export default function CheckoutScreen(properties: HostProperties) {
  return (
    <AppRoot {...properties}>
      <CheckoutPage />
    </AppRoot>
  );
}
