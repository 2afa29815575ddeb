import { requestCulture } from '@/platform/culture';
import { createUuid } from '@/platform/uuid';
import { getPrices } from '@/services/actions/prices';
import { setQueryParameters } from '@/store/actions/common';
import { setPrices } from '@/store/actions/prices';
import type { QueryParameters } from '@/store/slices/queryParameters';
import type { AppThunk } from '@/store/types';

/**
 * Comes before the requests that are made from a query: storing it moves a past stay to tonight by changing this very
 * record, which they then use.
 */
export const storeQuery =
  (query: QueryParameters): AppThunk =>
  dispatch => {
    const { checkinDate } = query;
    dispatch(setQueryParameters(query));
    // The stay was moved: what the past one cost must not stand in for tonight's prices.
    if (query.checkinDate !== checkinDate) dispatch(setPrices({}));
  };

/**
 * Asks for the prices of the journey's hotel and stay. The stay is kept, even once it has passed, while a page above may
 * be booking it.
 */
export const loadPrices =
  (ignoreCache: boolean, keepsStay = false): AppThunk =>
  (dispatch, getState) => {
    const query = { ...getState().queryParameters, ...requestCulture };
    if (!keepsStay) dispatch(storeQuery(query));
    dispatch(getPrices(query, ignoreCache, createUuid()));
  };
