import {
  CHECK_HOTEL_PRICES_ERROR_CLEAR,
  CHECK_HOTEL_PRICES_ERROR_SET,
  CHECK_HOTEL_PRICES_READY_FLAG_CLEAR,
  CHECK_HOTEL_PRICES_SET,
  CHECK_PRECHECK_PRICES_SET,
  CHECK_RATE_POLICY_CHANGE_FLAG,
  CHECK_RATE_PRICE_DROP_FLAG,
  CHECK_RATE_PRICES_ERROR_CLEAR,
  CHECK_RATE_PRICES_ERROR_SET,
  CHECK_RATE_PRICES_READY_FLAG_CLEAR,
  HOTEL_PRICES_ERROR_CLEAR,
  HOTEL_PRICES_ERROR_SET,
  HOTEL_PRICES_FINISHED_SET,
  HOTEL_PRICES_SET,
} from '../actionTypes';
import type { PrecheckPrices, Prices } from '../model/prices';

// The prices on show

export const setPrices = (prices: Prices) => ({ type: HOTEL_PRICES_SET, prices });
export const setPricesFinishedLoading = (finishedLoading: boolean) => ({
  type: HOTEL_PRICES_FINISHED_SET,
  finishedLoading,
});
export const setPricesError = (errorMessage: string) => ({ type: HOTEL_PRICES_ERROR_SET, errorMessage });
export const clearPricesError = () => ({ type: HOTEL_PRICES_ERROR_CLEAR });

// The checkout's repeated check: of all the hotel's prices, or of the chosen rate

export const setCheckHotelPrices = (prices: Prices) => ({ type: CHECK_HOTEL_PRICES_SET, prices });
export const setCheckHotelPricesError = (errorMessage: string) => ({
  type: CHECK_HOTEL_PRICES_ERROR_SET,
  errorMessage,
});
export const clearCheckHotelPricesError = () => ({ type: CHECK_HOTEL_PRICES_ERROR_CLEAR });
export const clearCheckHotelPricesReadyFlag = () => ({ type: CHECK_HOTEL_PRICES_READY_FLAG_CLEAR });

export const setCheckPrecheckRatePrices = (prices: PrecheckPrices) => ({
  type: CHECK_PRECHECK_PRICES_SET,
  prices,
});
export const setCheckRatePricesError = (errorMessage: string) => ({
  type: CHECK_RATE_PRICES_ERROR_SET,
  errorMessage,
});
export const clearCheckRatePriceError = () => ({ type: CHECK_RATE_PRICES_ERROR_CLEAR });
export const clearCheckRatePriceReadyFlag = () => ({ type: CHECK_RATE_PRICES_READY_FLAG_CLEAR });
export const setCheckRatePriceDropFlag = (ratePriceDropFlag: boolean) => ({
  type: CHECK_RATE_PRICE_DROP_FLAG,
  ratePriceDropFlag,
});
/** "bad", "good" or "neutral". */
export const setPolicyChanged = (policyChange: string | null) => ({
  type: CHECK_RATE_POLICY_CHANGE_FLAG,
  policyChange,
});
