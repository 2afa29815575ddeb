import { ModuleVisibility } from '@/app/ModuleVisibility';
import { PageFailure } from '@/app/PageFailure';
import type { HostProperties, WebViewNavigation } from '@/app/payloads';
import { isWebAddress } from '@/platform/isWebAddress';
import { PartnerWebViewPage } from './PartnerWebViewPage';

/** A partner's page inside the app. It stands outside every journey, so it has no store. */
export default function HotelWebViewScreen(properties: WebViewNavigation & HostProperties) {
  const { url, identity, partnerId } = properties;
  return (
    <ModuleVisibility {...properties}>
      {isWebAddress(url) ? (
        <PartnerWebViewPage url={url} identity={identity} partnerId={partnerId} />
      ) : (
        <PageFailure />
      )}
    </ModuleVisibility>
  );
}
