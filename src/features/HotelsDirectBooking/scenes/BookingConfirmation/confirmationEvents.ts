/*
 * Reports what happens on the confirmation page. Events without details go out by name alone;
 * those about the bank's page take the state and the partner from the caller, and checkOf adds the
 * journey, the booking and the type of check. A page that fails and a message that is not
 * understood are reported twice, through logRedirect and through tellOfBankPage.
 */
import { appsHotelEvents } from '@/analytics/events/appsHotelEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { ThreeDSBookingRedirectStatusEnum } from '@/analytics/events/valueTables';
import { harmless } from '@/analytics/harmless';
import { ActionNames, type EventDetail, EventDetails } from '@/analytics/monitoring';
import { reporterOf } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import { checkoutPageKey } from '@/platform/screenKeys';
import type { RootState } from '@/store/rootReducer';
import { journeyOf, monitorPayment } from '../../payment/monitorPayment';

/** The reports know these names with two underscores. */
const log = (name: string) => logBackgroundEvent(`${analyticsPrefix}_NewBookingConfirmation_${name}`, {});
/**
 * The events of the wait go out under the checkout's key, not under the confirmation's name as
 * those of log do.
 */
const { log: logInCheckout } = reporterOf(checkoutPageKey);

const { tell } = monitorPayment('NewBookingConfirmationContainer');

/** Which check of a bank an event is about. */
const checkOf = (state: RootState, dBookPartnerId: string) => ({
  ...journeyOf(state),
  dBookPartnerId,
  bookingId: state.bookingIdResponse.data.id,
  challengeType: state.booking.result.paymentAuthChallenge?.type ?? '',
});

/**
 * more is spread last, so its fields would win over those of checkOf.
 */
const tellOfBankPage = (state: RootState, partnerId: string, detail: EventDetail, more: EventRecord = {}) =>
  tell(ActionNames.THREEDS_BOOKING_REDIRECT, detail, { ...checkOf(state, partnerId), ...more });

/**
 * ERROR stands for a page out of reach, which includes an unseen check whose time is up; FAILED
 * for a message other than the expected one.
 */
const logRedirect = (state: RootState, partnerId: string, status: 'ERROR' | 'FAILED') => {
  // Comes from the state passed in: once the result there no longer holds a challenge,
  // challengeType is an empty string.
  const { trafficSource, impressionId, bookingId, challengeType } = checkOf(state, partnerId);
  HotelsActionEvents.logThreeDSBookingRedirect(
    trafficSource,
    impressionId,
    ThreeDSBookingRedirectStatusEnum[status],
    partnerId,
    bookingId,
    challengeType,
  );
};

export const confirmationEvents = harmless({
  opened: () => log('Screen'),
  bookAnotherRoomTapped: () => log('Book_Another_Room'),
  // Needs the state for the journey, which only the first of its two reports carries.
  manageBookingTapped: (state: RootState) => {
    appsHotelEvents.logManageBookingButtonClick({
      ...journeyOf(state),
      pageName: 'HotelBookingConfirmation',
    });
    log('Manage_Booking');
  },

  stepsDone: () => logInCheckout('PendingView_Steps_Timeout'),
  waitTimedOut: () => logInCheckout('PendingView_Timeout'),

  // BankChallenge reads the state before it dispatches the answer, so this describes the check
  // that was answered, whatever the dispatch changes.
  bankAnswered: (state: RootState, partnerId: string) =>
    tellOfBankPage(state, partnerId, EventDetails.THREEDS_FORM_COMPLETION),
  bankPageLoading: (state: RootState, partnerId: string) =>
    tellOfBankPage(state, partnerId, EventDetails.THREEDS_FORM_LOAD_START),
  bankPageLoaded: (state: RootState, partnerId: string) =>
    tellOfBankPage(state, partnerId, EventDetails.THREEDS_FORM_LOAD_END),
  // Sent once each time the page gets out of reach, so a failed retry counts again.
  bankPageFailed: (state: RootState, partnerId: string) => {
    logRedirect(state, partnerId, 'ERROR');
    tellOfBankPage(state, partnerId, EventDetails.THREEDS_FORM_LOAD_ERROR);
  },
  bankSentOtherMessage: (state: RootState, partnerId: string) => {
    logRedirect(state, partnerId, 'FAILED');
    tellOfBankPage(state, partnerId, EventDetails.THREEDS_FORM_INVALID_MESSAGE);
  },
  bankPageNavigated: (state: RootState, partnerId: string, loading: boolean, domain: string | null) =>
    tellOfBankPage(state, partnerId, EventDetails.THREEDS_FORM_NAVIGATION_CHANGE, { loading, domain }),
});
