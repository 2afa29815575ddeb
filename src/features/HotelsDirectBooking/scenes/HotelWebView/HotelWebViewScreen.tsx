import { ModuleVisibility } from '@/app/ModuleVisibility';
import { PageFailure } from '@/app/PageFailure';
import type { HostProperties, WebViewNavigation } from '@/app/payloads';
import { PartnerWebViewPage } from './PartnerWebViewPage';

/** All else stays out: "file:" would show what the app keeps, "javascript:" run whatever it says. */
const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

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
