/*
 * Builds the parameters with which the page for sending a booking e-mail again is opened. A fixed
 * table gives each e-mail type its two translation keys and a flag, and emailPageOf joins that
 * entry with the booking's own data and the caller's market, locale and currency.
 */
import type { BookingDetailEmailNavigation } from '@/app/payloads';
import { translate } from '@/shared/translations/translate';
import type { BookingDetails } from '@/store/model/bookingDetails';

/** The e-mails about a booking that can be sent again, by the names of the back end. */
const emails = {
  Email_Hotel_HotelResSuccessful: {
    title: 'hdb_cancellation_send_confirmation_email',
    content: 'hdb_cancellation_send_confirmation_email_description',
    isShowCompanyName: false,
  },
  Email_Hotel_Voucher: {
    title: 'hdb_cancellation_send_booking_voucher',
    content: 'hdb_cancellation_send_voucher_description',
    isShowCompanyName: false,
  },
  Email_Hotel_ElectronReceipt: {
    title: 'hdb_cancellation_send_e_receipt',
    content: 'hdb_cancellation_send_receipt_description',
    isShowCompanyName: true,
  },
} as const;

/**
 * Derived from the table's keys, so a new entry there is accepted here without a second list to
 * keep in step.
 */
export type EmailType = keyof typeof emails;

type Culture = Pick<BookingDetailEmailNavigation, 'market' | 'locale' | 'currency'>;

/** What the page that sends an e-mail is opened with. */
export const emailPageOf = (
  emailType: EmailType,
  { travelersInfo, partnerInfo, bookingInfo }: BookingDetails,
  { market, locale, currency }: Culture,
): BookingDetailEmailNavigation => {
  // The keys are translated at this call, so the result holds finished texts that don't follow a
  // later change of language.
  const { title, content, isShowCompanyName } = emails[emailType];
  return {
    emailType,
    title: translate(title),
    content: translate(content),
    isShowCompanyName,
    recipientEmail: travelersInfo.email ?? '',
    websiteId: partnerInfo.partnerId ?? '',
    orderID: bookingInfo.reference ?? '',
    market,
    locale,
    currency,
  };
};
