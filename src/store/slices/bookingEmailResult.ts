/*
 * Keeps the outcome of sending the booking e-mail, with its loading and error state, in a reducer
 * that loadingSlice builds from the table below.
 */
import {
  BOOKINGEMAIL_ERROR_CLEAR,
  BOOKINGEMAIL_ERROR_SET,
  BOOKINGEMAIL_FINISHED_SET,
  BOOKINGEMAIL_SET,
} from '../actionTypes';
import { PARTNER_SUPPORT_ADDRESS } from '../constants';
import type { BookingEmailResult } from '../model/bookingDetails';
import { type LoadingState, loadingSlice } from '../slice';

interface BookingEmailResultState extends LoadingState {
  /**
   * Has an `errorMessage` of its own, which belongs to the sending result; the one beside `error`
   * belongs to the loading state.
   */
  data: BookingEmailResult;
  finishedLoading: boolean;
}

/** Finished from the start: the e-mail page offers its Send button before anything was sent. */
const initialState: BookingEmailResultState = {
  data: {
    sendEmailStatus: 'Fail',
    errorMessage: 'Order not found',
    supportWebAddress: PARTNER_SUPPORT_ADDRESS,
  },
  finishedLoading: true,
  error: false,
  errorMessage: '',
};

/**
 * The action's `bookingEmail` is what the state calls `data`; the finished flag has one name on
 * both sides.
 */
export const bookingEmailResult = loadingSlice(initialState, {
  data: { type: BOOKINGEMAIL_SET, payload: 'bookingEmail', field: 'data' },
  finished: { type: BOOKINGEMAIL_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
  failed: { type: BOOKINGEMAIL_ERROR_SET },
  recovered: { type: BOOKINGEMAIL_ERROR_CLEAR },
});
