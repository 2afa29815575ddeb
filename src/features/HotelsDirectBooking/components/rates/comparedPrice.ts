import type { PriceSelected } from '@/analytics/events/HotelPricesActionEvents';
import type { RootState } from '@/store/rootReducer';
import { getCheapestRawLowestPrice } from '@/store/selectors/prices';
import { getSearchId } from '@/store/slices/searchId';

/** What the reports learn of every price that is chosen for a hotel, wherever it stood. */
export const comparedPrice = (state: RootState, price: number | undefined) => {
  const lowest = getCheapestRawLowestPrice(state);
  const priceVsCheapest = price === undefined || lowest === null ? undefined : price - lowest;
  return {
    pageName: 'hotels_details',
    hotelId: state.queryParameters.hotelId,
    price,
    priceVsCheapest,
    isLowest: priceVsCheapest === 0,
    searchId: getSearchId(state),
    correlationId: state.correlationId,
  } satisfies PriceSelected;
};
