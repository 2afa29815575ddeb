import { createUuid } from '@/platform/uuid';
import { fetchSimilarHotels } from '@/services/actions/aroundTheHotel';
import { getPrices } from '@/services/actions/prices';
import { forgetRecommendedHotels } from '@/services/actions/recommendedHotels';
import { clearDayViewCheapestOfferRateId, setQueryParameters } from '@/store/actions/common';
import { setPrices } from '@/store/actions/prices';
import { isNightOver } from '@/store/isNightOver';
import type { QueryParameters } from '@/store/slices/queryParameters';
import type { AppThunk } from '@/store/types';
import { readStay } from '../searchControls/readStay';
import { pageQuery } from './pageQuery';

export type Stay = Required<
  Pick<QueryParameters, 'adults' | 'rooms' | 'checkinDate' | 'checkoutDate' | 'childrenAges'>
>;

/** Reloads what depends on the stay, which goes on from tonight if its first night is over. This counts as a new search. */
export const changeStay =
  (stay?: Stay): AppThunk =>
  (dispatch, getState) => {
    const query = { ...pageQuery(getState()), ...stay };
    if (isNightOver(query.checkinDate)) {
      const { checkin, checkout } = readStay({ checkoutdate: query.checkoutDate });
      Object.assign(query, { checkinDate: checkin, checkoutDate: checkout });
    }
    dispatch(setQueryParameters(query));
    dispatch(clearDayViewCheapestOfferRateId());
    // If the new prices fail to load, the old stay's must not be left standing in their place.
    dispatch(setPrices({}));
    dispatch(forgetRecommendedHotels());
    dispatch(getPrices(query, false, createUuid(), true));
    dispatch(fetchSimilarHotels(query));
  };
