/*
 * Builds the actions for checking prices again once a rate is chosen. Hotel prices and rate prices
 * each have their own prices, error and ready-flag actions, so the two checks can be followed
 * apart. The ready flags can only be cleared from here, not set. Two further actions carry a
 * price-drop flag and a policy change.
 */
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
} from '../actionTypes';
import type { PrecheckPrices, Prices } from '../model/prices';

/** The whole hotel's prices, loaded anew for the chosen rate's sake. */
export const setCheckHotelPrices = (prices: Prices) => ({ type: CHECK_HOTEL_PRICES_SET, prices });
export const setCheckHotelPricesError = (errorMessage: string) => ({
  type: CHECK_HOTEL_PRICES_ERROR_SET,
  errorMessage,
});
export const clearCheckHotelPricesError = () => ({ type: CHECK_HOTEL_PRICES_ERROR_CLEAR });
/**
 * Concerns the flag alone; the error has an action of its own, so dropping both takes two
 * dispatches.
 */
export const clearCheckHotelPricesReadyFlag = () => ({ type: CHECK_HOTEL_PRICES_READY_FLAG_CLEAR });

/** The partner's answer about the chosen rate alone. */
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

/**
 * Says only whether the price dropped, not by how much.
 */
export const setCheckRatePriceDropFlag = (ratePriceDropFlag: boolean) => ({
  type: CHECK_RATE_PRICE_DROP_FLAG,
  ratePriceDropFlag,
});
/** "bad", "good" or "neutral". */
export const setPolicyChanged = (policyChange: string | null) => ({
  type: CHECK_RATE_POLICY_CHANGE_FLAG,
  policyChange,
});
