/*
 * Turns the end of a booking attempt into what the store keeps and what is reported. A reply goes
 * through `handleBookingResult`, anything thrown through `handleBookingError`, which first asks
 * `refusalReasonOf` whether the card was to blame. Both dispatch before they report, and both hand
 * the events a state from before that dispatch.
 */
import { describeFailure } from '@/platform/describeFailure';
import type { BookingReply } from '@/services/endpoints/booking';
import { isCardRefusal } from '@/services/endpoints/bookingDoubts';
import type { HttpFailure } from '@/services/http';
import { setBookingError, updateBooking } from '@/store/actions/booking';
import { BookingStatus } from '@/store/constants';
import type { RootState } from '@/store/rootReducer';
import { getRawTotalWithTaxesUsingExperiment } from '@/store/selectors/rates';
import type { BookingResult } from '@/store/slices/booking';
import type { AppDispatch } from '@/store/types';
import { isUnifiedPaymentFailure } from '../session/executeUpdate';
import {
  BANK_CHECK_CANCELLED,
  FRAUD_DETECTION_TOKEN_FAILURE,
  PAYMENT_FAILURE,
  PAYMENT_REJECTED,
  PRICE_DECREASED,
  PRICE_INCREASED,
} from './bookingErrors';
import { bookingEvents } from './bookingEvents';

const { STATUS_CONFIRMED, STATUS_ACCEPTED, STATUS_3DSECURE, STATUS_PRICE_CHANGE } = BookingStatus;
const { STATUS_INVALID, STATUS_FAILED, STATUS_UNCONFIRMED } = BookingStatus;

/**
 * Stores what became of a booking, and only then reports it. `state` is that of the moment when the attempt began.
 */
export const handleBookingResult = (reply: BookingReply, state: RootState, dispatch: AppDispatch) => {
  const { status, referenceCode, bookingId, error, errorReason } = reply;
  switch (status) {
    case STATUS_CONFIRMED:
    case STATUS_ACCEPTED:
      dispatch(updateBooking({ referenceCode, bookingId, status }));
      bookingEvents.bookingPerformed(state, reply);
      return;

    // Not an end yet: what is stored here is needed to show the bank's challenge and to go on with
    // the booking afterwards.
    case STATUS_3DSECURE: {
      const { pspReference, paymentAuthChallenge, authorization, pollingHost } = reply;
      dispatch(
        updateBooking({ pspReference, paymentAuthChallenge, bookingId, authorization, status, pollingHost }),
      );
      bookingEvents.challenged(state, reply);
      return;
    }

    // Every other status means that this attempt has no room to show for it, a changed price
    // included.
    default: {
      const newPrice = status === STATUS_PRICE_CHANGE ? reply.rate?.cost?.totalWithTax?.traveller : undefined;
      // With no known old price, any new price above zero counts as an increase.
      const oldPrice = getRawTotalWithTaxesUsingExperiment(state) ?? 0;
      // From 100 to 120 gives PRICE_INCREASED, from 100 to 90 PRICE_DECREASED. Without a new price
      // this is false, and the reply's own error is kept below.
      const change = newPrice !== undefined && (oldPrice < newPrice ? PRICE_INCREASED : PRICE_DECREASED);
      const outcome = { status, error: change || error, errorReason };
      dispatch(setBookingError(outcome));
      // A changed price is reported twice: with the new price here, and as not booked in the next
      // line.
      if (newPrice !== undefined) bookingEvents.bookingPerformed(state, reply, newPrice);
      bookingEvents.notBooked(state, { ...outcome, bookingId });
    }
  }
};

const CARD_PROCESSOR_FAILURE_STATUSES = [404, 422, 502];
const PAYMENT_REJECTION_STATUSES = [409, 422];
const UNIFIED_PAYMENT_FAILURE_STATUSES = [400];

/** Why the card was refused; nothing when something else went wrong. */
const refusalReasonOf = (failure: HttpFailure): string | undefined => {
  // Comes first because the traveller's no is recognised by its message alone, whatever the
  // status.
  if (failure.message === BANK_CHECK_CANCELLED) return PAYMENT_REJECTED;
  // Zero is in none of the lists, so a failure without a response, such as a lost connection, is
  // no refusal.
  const status = failure.response?.status ?? 0;
  const hasProcessorData = isCardRefusal(failure);
  // Must precede the next check: 422 is in both lists, and here the processor's own reason, say
  // CVV_WRONG, is kept instead of the general PAYMENT_REJECTED.
  if (hasProcessorData && CARD_PROCESSOR_FAILURE_STATUSES.includes(status)) {
    const { data } = failure.response!.data as { data: { errorReason?: string } };
    return data.errorReason || 'ERROR';
  }
  if (PAYMENT_REJECTION_STATUSES.includes(status) || (hasProcessorData && status === 400)) {
    return PAYMENT_REJECTED;
  }
  // A bare 400 may be any bad request, so the mark of the payment session is required too.
  if (UNIFIED_PAYMENT_FAILURE_STATUSES.includes(status) && isUnifiedPaymentFailure(failure)) {
    return 'REFER_TO_CARD_ISSUER';
  }
  return undefined;
};

const TOO_MANY_REQUESTS = 429;

/**
 * Stores why there is no booking, and only then reports it. Only what was submitted can be booked without anybody
 * knowing: the traveller is asked not to book again then.
 */
export const handleBookingError = (
  dispatch: AppDispatch,
  getState: () => RootState,
  failure: unknown,
  wasSubmitted = true,
) => {
  const state = getState();
  const { message, status: httpStatus } = describeFailure(failure);
  // After 429 a submitted booking may exist all the same, so it is UNCONFIRMED; before submission
  // it is simply FAILED.
  const status = wasSubmitted && httpStatus === TOO_MANY_REQUESTS ? STATUS_UNCONFIRMED : STATUS_FAILED;
  // Anything can be thrown, even null, hence the empty object.
  const refusalReason = refusalReasonOf((failure ?? {}) as HttpFailure);

  // A refusal outweighs the status worked out above and is stored as INVALID.
  const outcome: BookingResult = refusalReason
    ? { status: STATUS_INVALID, error: PAYMENT_FAILURE, errorReason: refusalReason }
    : {
        status,
        error: message?.includes('fraudDetection')
          ? FRAUD_DETECTION_TOKEN_FAILURE
          : (message ?? 'unknownException'),
        errorReason: message,
      };
  dispatch(setBookingError(outcome));

  // A refused card is reported as both events, and the second one still gets FAILED or
  // UNCONFIRMED, not the INVALID that was stored.
  if (refusalReason) bookingEvents.cardRefused(state, httpStatus);
  bookingEvents.attemptFailed(state, failure, status);
};
