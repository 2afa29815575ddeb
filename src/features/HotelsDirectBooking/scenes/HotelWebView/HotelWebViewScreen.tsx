import { ModuleVisibility } from '@/app/ModuleVisibility';
import type { HostProperties, WebViewNavigation } from '@/app/payloads';
import { PartnerWebViewPage } from './PartnerWebViewPage';

/** A partner's page inside the app. It stands outside every journey, so it has no store. */
export default function HotelWebViewScreen(properties: WebViewNavigation & HostProperties) {
  const { url, identity, partnerId } = properties;
  return (
    <ModuleVisibility {...properties}>
      <PartnerWebViewPage url={url} identity={identity} partnerId={partnerId} />
    </ModuleVisibility>
  );
}
