/*
 * Wraps the e-mail page in AppRoot and sorts the properties it was opened with: some are texts and
 * switches for the page, the others form the request.
 */
import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { hotelBookingDetailEmailKey } from '@/platform/screenKeys';
import { BookingDetailEmailPage } from './BookingDetailEmailPage';

type Properties = PageProperties[typeof hotelBookingDetailEmailKey] & HostProperties;

/** Has one of a booking's e-mails sent again, to any address. */
export default function HotelBookingDetailEmailScreen(properties: Properties) {
  const { title, content, isShowCompanyName } = properties;
  // Picked one by one because the page spreads the whole request into what it dispatches; the
  // title, content and host properties must not end up there.
  const { emailType, orderID, websiteId, recipientEmail, companyName, market, locale, currency } = properties;
  return (
    <AppRoot {...properties}>
      <BookingDetailEmailPage
        title={title}
        content={content}
        isShowCompanyName={isShowCompanyName}
        request={{ emailType, orderID, websiteId, recipientEmail, companyName, market, locale, currency }}
      />
    </AppRoot>
  );
}
