/*
 * Describes the loading state of the taxi helper as a table for `loadingSlice`. What was loaded
 * sits in one object under `results`, apart from the finished flag and the error fields.
 */
import {
  TAXI_HELPER_ERROR_CLEAR,
  TAXI_HELPER_ERROR_SET,
  TAXI_HELPER_FINISHED_SET,
  TAXI_HELPER_RESULTS_SET,
} from '../actionTypes';
import { type LoadingState, loadingSlice } from '../slice';

/** What a taxi driver needs to know, in the local language and in the traveller's. */
export interface TaxiHelperResults {
  id: string;
  type: string;
  locale_hotel_name: string;
  native_hotel_name: string;
  locale_street_address: string;
  native_street_address: string;
  native_languages: string;
  hotel: { street_address: string; phone: string; image: string };
  /** Longitude first; empty until loaded. */
  coordinates: number[];
}

interface TaxiHelperState extends LoadingState {
  results: TaxiHelperResults;
  finishedLoading: boolean;
}

/**
 * Texts start as '' and `hotel` as a full object, so `results.hotel.phone` can be read before
 * anything has loaded, without a null check.
 */
const initialState: TaxiHelperState = {
  error: false,
  errorMessage: '',
  finishedLoading: false,
  results: {
    id: '',
    type: '',
    locale_hotel_name: '',
    native_hotel_name: '',
    locale_street_address: '',
    native_street_address: '',
    native_languages: '',
    hotel: { street_address: '', phone: '', image: '' },
    coordinates: [],
  },
};

/**
 * Payload and field differ in name: `taxiHelperResults` of the action belongs in `results`. The
 * failure entry has no `also`, so it does not ask for the results to be emptied.
 */
export const taxiHelper = loadingSlice(initialState, {
  data: { type: TAXI_HELPER_RESULTS_SET, payload: 'taxiHelperResults', field: 'results' },
  finished: { type: TAXI_HELPER_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
  failed: { type: TAXI_HELPER_ERROR_SET },
  recovered: { type: TAXI_HELPER_ERROR_CLEAR },
});
