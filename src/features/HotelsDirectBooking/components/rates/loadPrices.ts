import { requestCulture } from '@/platform/culture';
import { createUuid } from '@/platform/uuid';
import { getPrices } from '@/services/actions/prices';
import type { AppThunk } from '@/store/types';

/** Asks for the prices of the journey's hotel and stay. */
export const loadPrices =
  (ignoreCache: boolean): AppThunk =>
  (dispatch, getState) => {
    dispatch(getPrices({ ...getState().queryParameters, ...requestCulture }, ignoreCache, createUuid()));
  };
