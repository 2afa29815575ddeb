/*
 * Builds the actions for loading prices: the prices, a finished flag, and an error message with
 * its clearing. The prices action has no flag field, so both are dispatched.
 */
import {
  HOTEL_PRICES_ERROR_CLEAR,
  HOTEL_PRICES_ERROR_SET,
  HOTEL_PRICES_FINISHED_SET,
  HOTEL_PRICES_SET,
} from '../actionTypes';
import type { Prices } from '../model/prices';

export const setPrices = (prices: Prices) => ({ type: HOTEL_PRICES_SET, prices });
export const setPricesFinishedLoading = (finishedLoading: boolean) => ({
  type: HOTEL_PRICES_FINISHED_SET,
  finishedLoading,
});
export const setPricesError = (errorMessage: string) => ({ type: HOTEL_PRICES_ERROR_SET, errorMessage });
export const clearPricesError = () => ({ type: HOTEL_PRICES_ERROR_CLEAR });
