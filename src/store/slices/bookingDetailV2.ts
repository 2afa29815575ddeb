/*
 * Keeps the details of one booking with their loading and error state; loadingSlice makes the
 * reducer from the initial state and a table of action types.
 */
import {
  BOOKINGDETAIL_V2_ERROR_CLEAR,
  BOOKINGDETAIL_V2_ERROR_SET,
  BOOKINGDETAIL_V2_FINISHED_SET,
  BOOKINGDETAIL_V2_SET,
} from '../actionTypes';
import type { BookingDetails } from '../model/bookingDetails';
import { type LoadingState, loadingSlice } from '../slice';

interface BookingDetailV2State extends LoadingState {
  data: BookingDetails;
  finishedLoading: boolean;
}

/**
 * Every section exists from the start, so a reader can reach into `hotelInfo` before a reply. The
 * store's initial state uses this very object, so importers must not write into it.
 */
export const emptyBooking: BookingDetails = {
  travelersInfo: {},
  bookingInfo: {},
  hotelInfo: {},
  partnerInfo: {},
  cancellationInfo: {},
  statusInfo: {},
};

const initialState: BookingDetailV2State = {
  data: emptyBooking,
  finishedLoading: false,
  error: false,
  errorMessage: '',
};

export const bookingDetailV2 = loadingSlice(initialState, {
  data: { type: BOOKINGDETAIL_V2_SET, payload: 'bookingDetail', field: 'data' },
  finished: { type: BOOKINGDETAIL_V2_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
  failed: { type: BOOKINGDETAIL_V2_ERROR_SET },
  recovered: { type: BOOKINGDETAIL_V2_ERROR_CLEAR },
});
