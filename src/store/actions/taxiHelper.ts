/*
 * Builds the actions for the taxi helper: its results, a finished flag, and an error message with
 * its clearing. The flag has no default, so a caller passes true or false each time.
 */
import {
  TAXI_HELPER_ERROR_CLEAR,
  TAXI_HELPER_ERROR_SET,
  TAXI_HELPER_FINISHED_SET,
  TAXI_HELPER_RESULTS_SET,
} from '../actionTypes';
import type { TaxiHelperResults } from '../slices/taxiHelper';

export const setTaxiHelperResults = (taxiHelperResults: TaxiHelperResults) => ({
  type: TAXI_HELPER_RESULTS_SET,
  taxiHelperResults,
});
export const setTaxiHelperFinishedLoading = (finishedLoading: boolean) => ({
  type: TAXI_HELPER_FINISHED_SET,
  finishedLoading,
});
export const setTaxiHelperErrorMessage = (errorMessage: string) => ({
  type: TAXI_HELPER_ERROR_SET,
  errorMessage,
});
export const clearTaxiHelperError = () => ({ type: TAXI_HELPER_ERROR_CLEAR });
