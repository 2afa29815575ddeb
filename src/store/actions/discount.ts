/*
 * Builds the actions for creating a discount: its results, and a finished flag that defaults to
 * true.
 */
import { CREATE_DISCOUNT_FINISHED_SET, CREATE_DISCOUNT_RESULTS_SET } from '../actionTypes';

export const setCreateDiscount = (results: object) => ({ type: CREATE_DISCOUNT_RESULTS_SET, results });
export const setCreateDiscountFinishedLoading = (isFinished = true) => ({
  type: CREATE_DISCOUNT_FINISHED_SET,
  isFinished,
});
