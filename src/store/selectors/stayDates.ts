import { getDaysDifference } from '@/platform/dates';
import { createSelector } from '../createSelector';
import type { RootState } from '../rootReducer';

/** The stay that the details page shows; the results' own search is another one. */
export const getCheckInDate = (state: RootState) => state.queryParameters?.checkinDate ?? null;
export const getCheckOutDate = (state: RootState) => state.queryParameters?.checkoutDate ?? null;

type Day = string | null | undefined;

/** Counts the nights between two days; `unknown` while one of them is missing. */
export const nightsOr = (unknown: number) => (checkIn: Day, checkOut: Day) =>
  checkIn && checkOut ? getDaysDifference(checkIn, checkOut) : unknown;

/** Nights of the stay; 0 while a date is missing. */
export const getStayNights = createSelector([getCheckInDate, getCheckOutDate], nightsOr(0));

/** Nights of the stay, for prices per night: 1 while a date is missing. */
export const getNights = createSelector([getCheckInDate, getCheckOutDate], nightsOr(1));

export const getAdults = (state: RootState) => state.queryParameters?.adults ?? 2;
export const getRooms = (state: RootState) => state.queryParameters?.rooms ?? 1;
/** Ages joined by commas; the number 0 when there are none. */
export const getChildrenAges = (state: RootState) => state.queryParameters?.childrenAges ?? 0;
