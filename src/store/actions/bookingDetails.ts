/*
 * Builds the records for four requests around a booking: its details, its cancellation, its email
 * and its refund. Each has the same set of four: the result, a flag for finished loading, an error
 * text and the clearing of that error. The creators don't depend on one another, so a caller that
 * receives a result still has to send the flag, and clear an earlier error, with records of their
 * own.
 */
import {
  BOOKINGCANCEL_ERROR_CLEAR,
  BOOKINGCANCEL_ERROR_SET,
  BOOKINGCANCEL_FINISHED_SET,
  BOOKINGCANCEL_SET,
  BOOKINGDETAIL_V2_ERROR_CLEAR,
  BOOKINGDETAIL_V2_ERROR_SET,
  BOOKINGDETAIL_V2_FINISHED_SET,
  BOOKINGDETAIL_V2_SET,
  BOOKINGEMAIL_ERROR_CLEAR,
  BOOKINGEMAIL_ERROR_SET,
  BOOKINGEMAIL_FINISHED_SET,
  BOOKINGEMAIL_SET,
  REFUNDSTATUS_ERROR_CLEAR,
  REFUNDSTATUS_ERROR_SET,
  REFUNDSTATUS_FINISHED_SET,
  REFUNDSTATUS_SET,
} from '../actionTypes';
import type {
  BookingCancellation,
  BookingDetails,
  BookingEmailResult,
  RefundDetails,
} from '../model/bookingDetails';

export const setBookingDetailV2 = (bookingDetail: BookingDetails) => ({
  type: BOOKINGDETAIL_V2_SET,
  bookingDetail,
});
/**
 * Takes `false` as well as `true`, so the same creator serves the start of a request and its end.
 */
export const setBookingDetailV2FinishedLoading = (finishedLoading: boolean) => ({
  type: BOOKINGDETAIL_V2_FINISHED_SET,
  finishedLoading,
});
export const setBookingDetailV2Error = (errorMessage: string) => ({
  type: BOOKINGDETAIL_V2_ERROR_SET,
  errorMessage,
});
/**
 * The record holds a type and no `errorMessage`; a handler has to supply the cleared value itself.
 */
export const clearBookingDetailV2Error = () => ({ type: BOOKINGDETAIL_V2_ERROR_CLEAR });

export const setBookingCancel = (bookingCancel: BookingCancellation) => ({
  type: BOOKINGCANCEL_SET,
  bookingCancel,
});
export const setBookingCancelFinishedLoading = (finishedLoading: boolean) => ({
  type: BOOKINGCANCEL_FINISHED_SET,
  finishedLoading,
});
export const setBookingCancelError = (errorMessage: string) => ({
  type: BOOKINGCANCEL_ERROR_SET,
  errorMessage,
});
export const clearBookingCancelError = () => ({ type: BOOKINGCANCEL_ERROR_CLEAR });

export const setBookingEmail = (bookingEmail: BookingEmailResult) => ({
  type: BOOKINGEMAIL_SET,
  bookingEmail,
});
export const setBookingEmailFinishedLoading = (finishedLoading: boolean) => ({
  type: BOOKINGEMAIL_FINISHED_SET,
  finishedLoading,
});
export const setBookingEmailError = (errorMessage: string) => ({
  type: BOOKINGEMAIL_ERROR_SET,
  errorMessage,
});
export const clearBookingEmailError = () => ({ type: BOOKINGEMAIL_ERROR_CLEAR });

/**
 * The payload key is the general `results`, where the three groups above name theirs after the
 * content, such as `bookingCancel`.
 */
export const setRefundStatus = (results: RefundDetails) => ({ type: REFUNDSTATUS_SET, results });
export const setRefundStatusFinishedLoading = (finishedLoading: boolean) => ({
  type: REFUNDSTATUS_FINISHED_SET,
  finishedLoading,
});
export const setRefundStatusError = (errorMessage: string) => ({
  type: REFUNDSTATUS_ERROR_SET,
  errorMessage,
});
export const clearRefundStatusError = () => ({ type: REFUNDSTATUS_ERROR_CLEAR });
