/*
 * Reports how the opening of a booking, its payment session and the saving of the phone number
 * went. The thunks call it with the state they started from, so a report describes the journey as
 * it was then. For the two session steps, `steps` supplies the position and event details, and the
 * outcome goes both to the action events and to payment monitoring. Failures are also logged as
 * "something went wrong".
 */
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { SomethingWentWrongEvents } from '@/analytics/events/SomethingWentWrongEvents';
import { harmless } from '@/analytics/harmless';
import { ActionNames, type EventDetail, EventDetails } from '@/analytics/monitoring';
import type { RootState } from '@/store/rootReducer';
import { getCheapestHotelDetailsPartnerId } from '@/store/selectors/prices';
import { journeyOf, monitorPayment } from '../monitorPayment';

const bookingIds = monitorPayment('createBookingId');
const unifiedPayment = monitorPayment('unifiedPayment');
const phoneNumber = monitorPayment('ContactPhoneNumber');

/**
 * The value itself is reported too, as the first argument of the integration status.
 */
type Step = 'init' | 'update';

/**
 * `satisfies` makes a new step without its three entries a compile error.
 */
const steps = {
  init: {
    position: 'initialUnifiedPayment_thunk',
    done: EventDetails.UNIFIED_PAYMENT_INIT_SUCCESSFUL,
    failed: EventDetails.UNIFIED_PAYMENT_INIT_ERROR,
  },
  update: {
    position: 'executeUpdate_thunk',
    done: EventDetails.UNIFIED_PAYMENT_UPDATE_SUCCESSFUL,
    failed: EventDetails.UNIFIED_PAYMENT_UPDATE_ERROR,
  },
} satisfies Record<Step, { position: string; done: EventDetail; failed: EventDetail }>;

/** The partner is that of the hotel's cheapest price, whichever rate was chosen: so the reports know it. */
const recordOf = (state: RootState) => ({
  ...journeyOf(state),
  partnerId: getCheapestHotelDetailsPartnerId(state),
});

/**
 * The partner is the one `recordOf` puts over that of the journey, so this status and the
 * monitoring record name the same one.
 */
const tellStatus = (state: RootState, step: Step, bookingId: string, status: 'SUCCESSFUL' | 'ERROR') => {
  const { partnerId, trafficSource, impressionId } = recordOf(state);
  HotelsActionEvents.logUnifiedPaymentIntegrationStatus(
    step,
    bookingId,
    partnerId,
    status,
    trafficSource,
    impressionId,
  );
};

export const sessionEvents = harmless({
  // The record has no booking id, since this is the step that failed to get one.
  noBookingId: (state: RootState, failure: unknown, message: string) => {
    SomethingWentWrongEvents.logSomethingWentWrong('createBookingId_thunk', message, 'servicesError');
    bookingIds.tellFailure(
      ActionNames.API_CALLED,
      EventDetails.BOOKING_ID_CREATING,
      failure,
      recordOf(state),
      message,
    );
  },

  stepDone: (state: RootState, step: Step, bookingId: string) => {
    tellStatus(state, step, bookingId, 'SUCCESSFUL');
    unifiedPayment.tell(ActionNames.UNIFIED_PAYMENT_STATUS_SET, steps[step].done, {
      ...recordOf(state),
      bookingId,
    });
  },

  // For a final failure only: `executeUpdate` calls it once, after its last try, with a message
  // that already includes the fallback.
  stepFailed: (state: RootState, step: Step, bookingId: string, failure: unknown, message: string) => {
    SomethingWentWrongEvents.logSomethingWentWrong(steps[step].position, message, 'servicesError');
    tellStatus(state, step, bookingId, 'ERROR');
    unifiedPayment.tellFailure(
      ActionNames.UNIFIED_PAYMENT_STATUS_SET,
      steps[step].failed,
      failure,
      { ...recordOf(state), bookingId },
      message,
    );
  },

  // Sets no status, because the update is still under way. A 502 followed by an answer gives this
  // event and then `stepDone`; two 502s give this event and then `stepFailed`.
  updateRepeated: (state: RootState, bookingId: string) =>
    unifiedPayment.tell(ActionNames.API_CALLED, EventDetails.UNIFIED_PAYMENT_UPDATE_RETRY, {
      ...recordOf(state),
      bookingId,
    }),

  // Uses the plain journey, without the partner of the cheapest price.
  phoneNumberNotSaved: (state: RootState, failure: unknown, message: string) => {
    SomethingWentWrongEvents.logSomethingWentWrong('postContactPhoneNumber_thunk', message, 'servicesError');
    phoneNumber.tellFailure(
      ActionNames.ERROR_HANDLE,
      EventDetails.CONTACT_PHONE_NUMBER_SCREEN_ERROR_HANDLE,
      failure,
      journeyOf(state),
    );
  },
});
