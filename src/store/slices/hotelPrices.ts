/*
 * Keeps the prices of hotels with the flags of their request; `loadingSlice` supplies all
 * transitions.
 */
import {
  HOTEL_PRICES_ERROR_CLEAR,
  HOTEL_PRICES_ERROR_SET,
  HOTEL_PRICES_FINISHED_SET,
  HOTEL_PRICES_SET,
} from '../actionTypes';
import type { Prices } from '../model/prices';
import { type LoadingState, loadingSlice } from '../slice';

interface HotelPricesState extends LoadingState {
  finishedLoading: boolean;
  prices: Prices;
}

const initialState: HotelPricesState = { error: false, finishedLoading: false, prices: {} };

/**
 * A failure finishes the loading too, and recovery lifts only the error: `finishedLoading` stays
 * true until its own action sets it to false.
 */
export const hotelPrices = loadingSlice(initialState, {
  data: { type: HOTEL_PRICES_SET, payload: 'prices', field: 'prices' },
  finished: { type: HOTEL_PRICES_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
  failed: { type: HOTEL_PRICES_ERROR_SET, also: { finishedLoading: true } },
  recovered: { type: HOTEL_PRICES_ERROR_CLEAR },
});
