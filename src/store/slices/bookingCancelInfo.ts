/*
 * Keeps the outcome of cancelling a booking, with its loading and error state, in a reducer that
 * loadingSlice builds from a table of action types.
 */
import {
  BOOKINGCANCEL_ERROR_CLEAR,
  BOOKINGCANCEL_ERROR_SET,
  BOOKINGCANCEL_FINISHED_SET,
  BOOKINGCANCEL_SET,
} from '../actionTypes';
import { PARTNER_SUPPORT_ADDRESS } from '../constants';
import type { BookingCancellation } from '../model/bookingDetails';
import { type LoadingState, loadingSlice } from '../slice';

interface BookingCancelInfoState extends LoadingState {
  data: BookingCancellation;
  /**
   * Needed beside `data`, which reads as a failure before any reply as well as after a refused
   * cancellation.
   */
  finishedLoading: boolean;
}

/** Reads as a failure until a reply arrives, so that the way to the partner's support is always there. */
const initialState: BookingCancelInfoState = {
  data: {
    cancelStatus: 'failure',
    description: 'No order found',
    supportWebAddress: PARTNER_SUPPORT_ADDRESS,
  },
  finishedLoading: false,
  error: false,
  errorMessage: '400',
};

/**
 * `payload` and `field` differ for the data: the action calls it `bookingCancel`, the state
 * `data`.
 */
export const bookingCancelInfo = loadingSlice(initialState, {
  data: { type: BOOKINGCANCEL_SET, payload: 'bookingCancel', field: 'data' },
  finished: { type: BOOKINGCANCEL_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
  failed: { type: BOOKINGCANCEL_ERROR_SET },
  recovered: { type: BOOKINGCANCEL_ERROR_CLEAR },
});
