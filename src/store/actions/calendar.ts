/*
 * Builds the calendar's records for price hints and holidays. The holidays also report loading and
 * errors; the prices have just a result and its clearing.
 */
import {
  HOLIDAY_ERROR_SET,
  HOLIDAY_FINISHED_SET,
  HOLIDAY_RESEULT_CLEAR,
  HOLIDAY_RESULT_SET,
  INDICATIVE_PRICING_RESULT_CLEAR,
  INDICATIVE_PRICING_RESULT_SET,
} from '../actionTypes';
import type { HolidayDates, PriceBucket } from '../model/calendar';

/**
 * The misspelled key `indiciativePricingResult` is part of the record, so a rename must include
 * whatever reads it.
 */
export const setPriceIndicatorResults = (indiciativePricingResult: PriceBucket) => ({
  type: INDICATIVE_PRICING_RESULT_SET,
  indiciativePricingResult,
});
export const clearPriceIndicatorResults = () => ({ type: INDICATIVE_PRICING_RESULT_CLEAR });

export const setHolidayResults = (holidayResults: HolidayDates) => ({
  type: HOLIDAY_RESULT_SET,
  holidayResults,
});
/**
 * The key is `finishLoading`, not `finishedLoading` as for other requests.
 */
export const setHolidayFinishLoading = (finishLoading: boolean) => ({
  type: HOLIDAY_FINISHED_SET,
  finishLoading,
});
export const clearHolidayResults = () => ({ type: HOLIDAY_RESEULT_CLEAR });
export const setHolidayError = (errorMessage: string) => ({ type: HOLIDAY_ERROR_SET, errorMessage });
