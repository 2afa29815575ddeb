/*
 * Keeps the holiday dates for the calendar with their loading and error flags, all driven by the
 * action table given to `loadingSlice`.
 */
import {
  HOLIDAY_ERROR_SET,
  HOLIDAY_FINISHED_SET,
  HOLIDAY_RESEULT_CLEAR,
  HOLIDAY_RESULT_SET,
} from '../actionTypes';
import type { HolidayDates } from '../model/calendar';
import { type LoadingState, loadingSlice } from '../slice';

export interface HolidaysState extends LoadingState {
  data: HolidayDates;
  finishedLoading: boolean;
}

export const holidayInitialState: HolidaysState = {
  error: false,
  errorMessage: '',
  finishedLoading: false,
  data: { dayrange: {}, monthrange: {} },
};

/**
 * `reset` undoes everything at once: after a failure and a finished load, `error` and
 * `finishedLoading` are false again and the message is empty.
 */
export const holidays = loadingSlice(holidayInitialState, {
  data: { type: HOLIDAY_RESULT_SET, payload: 'holidayResults', field: 'data' },
  finished: { type: HOLIDAY_FINISHED_SET, payload: 'finishLoading', field: 'finishedLoading' },
  failed: { type: HOLIDAY_ERROR_SET },
  reset: { type: HOLIDAY_RESEULT_CLEAR },
});
