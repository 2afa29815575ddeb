import { requestCulture } from '@/platform/culture';
import { createUuid } from '@/platform/uuid';
import { getPrices } from '@/services/actions/prices';
import { isNightOver } from '@/store/isNightOver';
import type { AppThunk } from '@/store/types';
import { changeStay } from './changeStay';

/**
 * Asks for the prices of the journey's hotel and stay, which goes on from tonight if its first night is over. While a page
 * above may be booking the stay, it is kept; a night that is over then has no prices to ask for.
 */
export const loadPrices =
  (ignoreCache: boolean, keepsStay = false): AppThunk =>
  (dispatch, getState) => {
    const { queryParameters } = getState();
    if (!isNightOver(queryParameters.checkinDate))
      dispatch(getPrices({ ...queryParameters, ...requestCulture }, ignoreCache, createUuid()));
    else if (!keepsStay) dispatch(changeStay());
  };
