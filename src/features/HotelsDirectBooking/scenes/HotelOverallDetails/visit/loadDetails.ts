import { createUuid } from '@/platform/uuid';
import { fetchSimilarHotels } from '@/services/actions/aroundTheHotel';
import { getHotel } from '@/services/actions/hotel';
import { getPrices } from '@/services/actions/prices';
import { getReviews } from '@/services/actions/reviews';
import { setQueryParameters } from '@/store/actions/common';
import { setFilter } from '@/store/actions/filters';
import { setHotelError } from '@/store/actions/hotel';
import { setPrices } from '@/store/actions/prices';
import { PRICE_BUCKETS } from '@/store/constants';
import type { AppThunk } from '@/store/types';
import { type PageQuery, pageQuery } from '../../../components/rates/pageQuery';
import { readStay } from '../../../components/searchControls/readStay';
import { detailsEvents } from '../detailsEvents';

/** A link can ask for prices per night or for the whole stay, as the price filter can. */
const nightTypes: Record<string, 'per' | 'total' | undefined> = {
  PRICE_PER_NIGHT: 'per',
  PRICE_TOTAL: 'total',
};

/** Opens the page. From here on the store holds a complete query, which all requests are made from. */
export const openDetails = (): AppThunk => (dispatch, getState) => {
  const { queryParameters, filters } = getState();
  const nightType = nightTypes[queryParameters.priceRepresentation ?? ''];
  const priceFilter = filters[PRICE_BUCKETS];
  if (priceFilter && nightType) dispatch(setFilter({ ...priceFilter, nightType }));

  const { checkin, checkout } = readStay({
    checkindate: queryParameters.checkinDate,
    checkoutdate: queryParameters.checkoutDate,
  });
  const query = {
    ...pageQuery(getState()),
    // Whoever opens the page may name only a hotel.
    checkinDate: checkin,
    checkoutDate: checkout,
    adults: queryParameters.adults || 2,
    rooms: queryParameters.rooms || 1,
    impressionId: queryParameters.impressionId || createUuid(),
  };
  detailsEvents.pageLoaded(query);
  dispatch(query.hotelId ? loadDetails(query) : setHotelError('The page was opened without a hotel'));
};

/** Loads all that the page shows, except for what the store has already. */
export const loadDetails =
  (query: PageQuery): AppThunk =>
  dispatch => {
    const { checkinDate } = query;
    // Moves a past stay to tonight by changing this very record, which the requests then use.
    dispatch(setQueryParameters(query));
    // What the past one cost must not stand in for tonight's prices.
    if (query.checkinDate !== checkinDate) dispatch(setPrices({}));
    dispatch(getHotel(query));
    dispatch(getPrices(query, false, createUuid()));
    dispatch(getReviews(query));
    dispatch(fetchSimilarHotels(query));
  };
