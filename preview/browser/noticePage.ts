/*
 * Builds a plain page that says what the host would do, for page names that the app doesn't draw
 * itself. It shows the properties handed over and, if they identify a booking, offers a way on to
 * its details.
 */
import { hotelBookingDetailPageKey } from '@/platform/screenKeys';
import { element } from './element';

/**
 * A name that isn't listed here gets the sentence about unknown pages instead.
 */
const hostPages: Record<string, string> = {
  web: 'The host shows a web page here.',
  WebViewV2PushableViewController: 'The host shows a web page here.',
  HotelDetailsShare: 'The host offers ways to share this hotel here.',
  BookingDetailEntry: 'The host looks up the booking here and opens its details.',
  BookingDetailsEntry: 'The host looks up the booking here and opens its details.',
};

/** Android's page gets the booking's number by itself, that of iOS in a link. */
const bookingIn = ({ bookingId, UrlNavigationParameterKey: link }: Record<string, unknown>) =>
  link ? new URL(String(link)).searchParams.get('quorvelbookingid') : bookingId;

/** Stands where the host's own pages would open. */
export const noticePage = (
  name: string,
  properties: Record<string, unknown>,
  goBack: () => void,
  open: (page: string, properties: object) => void,
) => {
  // These three are left out of the properties shown below.
  const { moduleName, moduleUUID, reactNativeScreenStartTime, ...handedOver } = properties;
  const page = element('div', '', 'notice');
  const back = element('button', 'Back', 'quiet');
  back.onclick = goBack;
  page.append(
    element('h1', name),
    element('p', hostPages[name] ?? 'Neither the app nor the host knows a page of this name.'),
    element('pre', JSON.stringify(handedOver, null, 2)),
  );
  // A link ending in `?quorvelbookingid=12` gives `12`. With neither a link nor a number there is
  // no button for the details.
  const quorvelBookingId = bookingIn(properties);
  if (quorvelBookingId) {
    const details = element('button', 'Open the details');
    details.onclick = () => open(hotelBookingDetailPageKey, { hotelIds: { quorvelBookingId } });
    page.append(details);
  }
  page.append(back);
  return page;
};
