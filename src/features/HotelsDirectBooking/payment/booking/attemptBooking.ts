import type { BookingReply } from '@/services/endpoints/booking';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { initBooking } from './bookingErrors';
import { handleBookingError, handleBookingResult } from './bookingOutcome';
import { dropPaymentForm } from './dropPaymentForm';

interface Attempt<Request> {
  /** What fails here was never sent, so that nothing can be booked. */
  prepare: (state: RootState) => Promise<Request>;
  /** Answers once the booking's outcome is known. */
  submit: (request: Request, state: RootState) => Promise<BookingReply>;
}

const bookingIdOf = ({ bookingIdResponse }: RootState) => bookingIdResponse.data.id;

/**
 * Follows a booking until its end, and stores that. The traveller may have gone on to book another room meanwhile: then
 * the store belongs to that booking, with the card typed for it. Both steps get the state of the beginning.
 */
export const attemptBooking =
  <Request>({ prepare, submit }: Attempt<Request>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(initBooking());
    const state = getState();
    const bookingId = bookingIdOf(state);
    const isOvertaken = () => bookingId !== '' && bookingIdOf(getState()) !== bookingId;

    let wasSubmitted = false;
    let storeOutcome: () => void;
    try {
      const request = await prepare(state);
      wasSubmitted = true;
      const reply = await submit(request, state);
      storeOutcome = () => handleBookingResult(reply, state, dispatch);
    } catch (failure) {
      storeOutcome = () => handleBookingError(dispatch, getState, failure, wasSubmitted);
    }
    if (isOvertaken()) return;
    // Out of reach of the `catch`: nothing that goes wrong from here on may make a paid booking look failed.
    storeOutcome();
    dropPaymentForm(dispatch, getState);
  };
