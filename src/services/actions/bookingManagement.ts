import { logBackgroundEvent } from '@/platform/analyticsBridge';
import type { FailureDescription } from '@/platform/describeFailure';
import { hotelBookingDetailPageKey } from '@/platform/screenKeys';
import {
  clearBookingCancelError,
  clearBookingDetailV2Error,
  clearBookingEmailError,
  clearRefundStatusError,
  setBookingCancel,
  setBookingCancelError,
  setBookingCancelFinishedLoading,
  setBookingDetailV2,
  setBookingDetailV2Error,
  setBookingDetailV2FinishedLoading,
  setBookingEmail,
  setBookingEmailError,
  setBookingEmailFinishedLoading,
  setRefundStatus,
  setRefundStatusError,
  setRefundStatusFinishedLoading,
} from '@/store/actions/bookingDetails';
import { setGatewayServedBy } from '@/store/actions/common';
import type { BookedHotel, BookingDetails } from '@/store/model/bookingDetails';
import { emptyBooking } from '@/store/slices/bookingDetailV2';
import type {
  BookingDetailsRequest,
  BookingEmailRequest,
  CancelBookingRequest,
  RefundStatusRequest,
} from '../endpoints/bookingManagement';
import { isSuccess } from '../isSuccess';
import { load, type NewestRequests, type Step } from './load';
import { expectAnyOf, reportUnusableReply } from './reportUnusableReply';

/** Without an address there is no picture, and without an amount no tax. Texts would be joined, not added up. */
const wholeHotel = ({ images, priceInfo, ...hotel }: Partial<BookedHotel>): BookingDetails['hotelInfo'] => ({
  ...hotel,
  images: images?.filter(({ dynamic }) => dynamic),
  priceInfo: priceInfo && {
    ...priceInfo,
    price: Number(priceInfo.price),
    taxesAndFees: priceInfo.taxesAndFees
      ?.map(tax => ({ ...tax, price: Number(tax.price) }))
      .filter(({ price }) => Number.isFinite(price)),
  },
});

/** What the reply leaves out is empty: nobody who reads a booking has to ask whether its parts are there. */
const wholeBooking = ({ hotelInfo = {}, ...reply }: Partial<BookingDetails>): BookingDetails => ({
  ...emptyBooking,
  ...reply,
  hotelInfo: wholeHotel(hotelInfo),
});

const newestDetails: NewestRequests = new WeakMap();

/** `isQuiet`: the booking is on show, and stays so until there is a reply, or without one. */
export const getBookingDetailsV2 = (request: BookingDetailsRequest, isQuiet = false) =>
  load({
    newest: newestDetails,
    start: isQuiet ? [] : [setBookingDetailV2FinishedLoading(false)],
    recover: ({ bookingDetailV2 }) => bookingDetailV2.error && clearBookingDetailV2Error(),
    ask: async client => {
      if (!request.quorvelBookingId) throw new Error('No booking was named');
      return expectAnyOf(Object.keys(emptyBooking), await client.getBookingDetailsV2(request));
    },
    loaded: ({ data, headers }) => [
      setGatewayServedBy(headers['x-gateway-servedby']),
      setBookingDetailV2(wholeBooking(data)),
      setRefundStatus(data.cancellationInfo?.refundDetails ?? {}),
      clearRefundStatusError(),
    ],
    failed: (message, _, failure) => [
      ...(isQuiet ? [] : [setBookingDetailV2Error(message || 'BFF error')]),
      reportUnusableReply(hotelBookingDetailPageKey, 'getBookingDetailsV2', message, failure),
    ],
    end: [setBookingDetailV2FinishedLoading(true)],
  });

/**
 * Screens tell by the message what happened: a number is the status of a refusal, all else a lost request. An empty
 * message, which no failure of the client has, reads as 0.
 */
export const tellsRefusal = (errorMessage: string | null | undefined) => !Number.isNaN(Number(errorMessage));

interface Outcomes<Data> {
  isDone(data: Data): boolean;
  keep(data: Data): Step;
  refuse(status: string): Step;
}

/** A refusal is recognised by the reply's status, or by the data of a reply that went well. */
const outcomeOf = <Data>(
  { status = 200, data }: { status?: number; data: Data },
  { isDone, keep, refuse }: Outcomes<Data>,
): Step[] => {
  if (!isSuccess(status)) return [refuse(String(status))];
  if (!data) throw new Error('The reply doesn’t say what became of the request');
  return isDone(data) ? [keep(data)] : [keep(data), refuse(String(status))];
};

const logFailure = (event: string, failure: FailureDescription) => () =>
  logBackgroundEvent(event, { ...failure });

export const bookingCancel = (request: CancelBookingRequest) =>
  load({
    start: [setBookingCancelFinishedLoading(false)],
    recover: ({ bookingCancelInfo }) => bookingCancelInfo.error && clearBookingCancelError(),
    ask: client => client.cancelBooking(request),
    loaded: ({ data, headers }) => [
      setGatewayServedBy(headers['x-gateway-servedby']),
      ...outcomeOf(data, {
        isDone: ({ cancelStatus }) => cancelStatus === 'success',
        keep: setBookingCancel,
        refuse: setBookingCancelError,
      }),
    ],
    failed: (message, failure) => [
      setBookingCancelError(message),
      logFailure('Trips_Hotel_CancelBooking_RequestFailed', failure),
    ],
    end: [setBookingCancelFinishedLoading(true)],
  });

/** Has the confirmation, the voucher or a receipt sent again. */
export const bookingEmail = (request: BookingEmailRequest) =>
  load({
    start: [setBookingEmailFinishedLoading(false)],
    recover: ({ bookingEmailResult }) => bookingEmailResult.error && clearBookingEmailError(),
    ask: client => client.bookingEmail(request),
    loaded: ({ data, headers }) => [
      setGatewayServedBy(headers['x-gateway-servedby']),
      ...outcomeOf(data, {
        isDone: ({ sendEmailStatus }) => sendEmailStatus === 'Success',
        keep: setBookingEmail,
        refuse: setBookingEmailError,
      }),
    ],
    failed: (message, failure) => [
      setBookingEmailError(message),
      logFailure('Trips_Hotel_BookingEmail_RequestFailed', failure),
    ],
    end: [setBookingEmailFinishedLoading(true)],
  });

const newestRefundStatus: NewestRequests = new WeakMap();

const REFUND_STATUS_ERROR = 'RefundStatus endpoint error';

export const fetchRefundStatus = (request: RefundStatusRequest) =>
  load({
    newest: newestRefundStatus,
    start: [setRefundStatusFinishedLoading(false)],
    ask: client => client.getRefundStatus(request),
    loaded: ({ data: { status = 200, data } }) => {
      if (!isSuccess(status) || data === undefined) return [setRefundStatusError(REFUND_STATUS_ERROR)];
      return [setRefundStatus(data?.refundDetails ?? {}), clearRefundStatusError()];
    },
    failed: message => [setRefundStatusError(message || REFUND_STATUS_ERROR)],
    end: [setRefundStatusFinishedLoading(true)],
  });
