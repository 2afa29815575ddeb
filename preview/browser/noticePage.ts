import { element } from './element';

const hostPages: Record<string, string> = {
  web: 'The host shows a web page here.',
  WebViewV2PushableViewController: 'The host shows a web page here.',
  HotelDetailsShare: 'The host offers ways to share this hotel here.',
  BookingDetailEntry: 'The host looks up the booking here and opens its details.',
  BookingDetailsEntry: 'The host looks up the booking here and opens its details.',
};

/** Stands where the host's own pages would open. */
export const noticePage = (name: string, properties: Record<string, unknown>, goBack: () => void) => {
  const { moduleName, moduleUUID, reactNativeScreenStartTime, ...handedOver } = properties;
  const page = element('div', '', 'notice');
  const back = element('button', 'Back', 'quiet');
  back.onclick = goBack;
  page.append(
    element('h1', name),
    element('p', hostPages[name] ?? 'Neither the app nor the host knows a page of this name.'),
    element('pre', JSON.stringify(handedOver, null, 2)),
    back,
  );
  return page;
};
