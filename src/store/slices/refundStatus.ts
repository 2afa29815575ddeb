/*
 * Keeps refund details with their loading and error flags, wholly through the reducer that the
 * shared slice helper builds.
 */
import {
  REFUNDSTATUS_ERROR_CLEAR,
  REFUNDSTATUS_ERROR_SET,
  REFUNDSTATUS_FINISHED_SET,
  REFUNDSTATUS_SET,
} from '../actionTypes';
import type { RefundDetails } from '../model/bookingDetails';
import { type LoadingState, loadingSlice } from '../slice';

interface RefundStatusState extends LoadingState {
  results: RefundDetails;
  finishedLoading: boolean;
}

const initialState: RefundStatusState = {
  results: {},
  finishedLoading: false,
  error: false,
  errorMessage: null,
};

/**
 * A failure empties `results` as well, so details from an earlier request do not stand beside the
 * error. Recovering clears the message but does not bring them back.
 */
export const refundStatus = loadingSlice(initialState, {
  data: { type: REFUNDSTATUS_SET, payload: 'results', field: 'results' },
  finished: { type: REFUNDSTATUS_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
  failed: { type: REFUNDSTATUS_ERROR_SET, also: { results: {} } },
  recovered: { type: REFUNDSTATUS_ERROR_CLEAR, also: { errorMessage: null } },
});
