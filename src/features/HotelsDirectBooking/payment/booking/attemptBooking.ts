import { diffInMilliseconds, now, ONE_HOUR } from '@/platform/dates';
import type { BookingReply } from '@/services/endpoints/booking';
import { setBookingPreparing } from '@/store/actions/booking';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch, AppThunk } from '@/store/types';
import { initBooking } from './bookingErrors';
import { handleBookingError, handleBookingResult } from './bookingOutcome';
import { dropPaymentForm } from './dropPaymentForm';

interface Attempt<Request> {
  /** When the traveller asked for it. The phone may have slept since. */
  begunAt?: Date;
  /** What fails here was never sent, so that nothing can be booked. */
  prepare: (state: RootState) => Promise<Request>;
  /** Answers once the booking's outcome is known. */
  submit: (request: Request, state: RootState) => Promise<BookingReply>;
}

/** Takes the place of the store's `dispatch` once another booking has begun: the outcome is then only reported. */
const storeNothing = ((action: unknown) => action) as AppDispatch;

const bookingIdOf = ({ bookingIdResponse }: RootState) => bookingIdResponse.data.id;

/**
 * Follows a booking until its end, and stores that. The traveller may have gone on to book another room meanwhile: then
 * the store belongs to that booking, with the card typed for it. Both steps get the state of the beginning.
 */
export const attemptBooking =
  <Request>({ begunAt = now(), prepare, submit }: Attempt<Request>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(initBooking());
    dispatch(setBookingPreparing(true));
    const state = getState();
    const bookingId = bookingIdOf(state);
    const isOvertaken = () => bookingId !== '' && bookingIdOf(getState()) !== bookingId;

    let wasSubmitted = false;
    let conclude: (store: AppDispatch, currentState: () => RootState) => void;
    try {
      const request = await prepare(state);
      // The host or the bank took their time, and the traveller went on: both rooms would be paid for.
      if (isOvertaken()) return;
      // The bank's question may be left open until the next morning: that would book a room for the night before.
      if (diffInMilliseconds(now(), begunAt) > ONE_HOUR) throw new Error('The booking took too long');
      dispatch(setBookingPreparing(false));
      wasSubmitted = true;
      const reply = await submit(request, state);
      conclude = store => handleBookingResult(reply, state, store);
    } catch (failure) {
      conclude = (store, currentState) => handleBookingError(store, currentState, failure, wasSubmitted);
    }
    // Not inside the `try`: an error from here on would make a paid booking look failed.
    if (isOvertaken()) return conclude(storeNothing, () => state);
    conclude(dispatch, getState);
    dropPaymentForm(dispatch, getState);
  };
