/*
 * Keeps the campaign discount and whether its request has ended, through a reducer made by
 * loadingSlice.
 */
import { CREATE_DISCOUNT_FINISHED_SET, CREATE_DISCOUNT_RESULTS_SET } from '../actionTypes';
import { type LoadingState, loadingSlice } from '../slice';

/** The discount of the campaign that brought the traveller in. */
interface CreateDiscountState extends LoadingState {
  results: object;
  isFinished: boolean;
}

/**
 * Finished from the start, so nothing looks as if it were loading before a discount is requested.
 */
const initialState: CreateDiscountState = { results: {}, isFinished: true, error: false };

export const createDiscount = loadingSlice(initialState, {
  data: { type: CREATE_DISCOUNT_RESULTS_SET, payload: 'results', field: 'results' },
  finished: { type: CREATE_DISCOUNT_FINISHED_SET, payload: 'isFinished', field: 'isFinished' },
});
