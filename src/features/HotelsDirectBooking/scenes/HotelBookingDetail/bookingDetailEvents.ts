/*
 * Reports what happens on the booking detail page. Some events go through the log and monitor that
 * reporterOf ties to the page's key, the others through the shared hotel events, which are handed
 * the same origin. Where an event tells of a request, it logs a shallow copy, so the logger never
 * holds the caller's own object.
 */
import { appsHotelEvents } from '@/analytics/events/appsHotelEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { harmless } from '@/analytics/harmless';
import { ActionNames, EventDetails } from '@/analytics/monitoring';
import { reporterOf, screenEventNames } from '@/analytics/screenEvents';
import { hotelBookingDetailPageKey } from '@/platform/screenKeys';
import type { BookingDetailsRequest } from '@/services/endpoints/bookingManagement';
import type { EmailType } from './manage/bookingEmails';

const { log, monitor } = reporterOf(hotelBookingDetailPageKey);

/** Nobody searched for what is on this page. */
const origin = {
  trafficSource: '',
  impressionId: '',
  pageName: screenEventNames[hotelBookingDetailPageKey],
};

/**
 * The satisfies clause makes a new EmailType without an entry here a type error, yet keeps the
 * functions' own types so that emailChosen can call them. They are taken off appsHotelEvents and
 * so run without it as their this.
 */
const emailPresses = {
  Email_Hotel_HotelResSuccessful: appsHotelEvents.logBookingDetailSendConfirmationEmailButtonClick,
  Email_Hotel_Voucher: appsHotelEvents.logBookingDetailSendBookingVoucherButtonClick,
  Email_Hotel_ElectronReceipt: appsHotelEvents.logBookingDetailSendEReceiptButtonClick,
} satisfies Record<EmailType, unknown>;

export const bookingDetailEvents = harmless({
  pageLoaded: () => {
    HotelsActionEvents.logPageLoad(origin.trafficSource, origin.impressionId, origin.pageName);
    monitor(ActionNames.PAGE_LOADED, EventDetails.BOOKING_DETAILS_PAGE_LOADED);
  },
  entered: (request: BookingDetailsRequest) => log('Enter', { ...request }),

  hotelOpened: () => appsHotelEvents.logBookingDetailViewHotelButtonClick(origin),
  /** Opened or closed. */
  refundToggled: () => appsHotelEvents.logBookingDetailCheckRefundButtonClick(origin),
  taxiHelpOpened: () => appsHotelEvents.logBookingDetailTaxiHelpButtonClick(origin),

  bookingKept: (request: BookingDetailsRequest) => log('Press_Cancel_Booking_No', { ...request }),
  bookingCancelled: () => appsHotelEvents.logBookingDetailCancelBookingButtonClick(origin),
  failureClosed: (request: BookingDetailsRequest) => log('Press_Try_Again_Later', { ...request }),
  /** The reports have always known it by this name. */
  partnerAsked: (request: BookingDetailsRequest) => log('Press_Dezidad_Ozaz_Com', { ...request }),

  // One press makes two reports: a general one that carries the type, then the one that belongs to
  // this e-mail. For Email_Hotel_Voucher that is Press_Send_Email followed by the voucher event.
  emailChosen: (emailType: EmailType) => {
    log('Press_Send_Email', { emailType });
    emailPresses[emailType](origin);
  },
});
