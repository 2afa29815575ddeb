import type { PriceSelected } from '@/analytics/events/HotelPricesActionEvents';
import type { RateItem } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import { getCheapestRawLowestPrice } from '@/store/selectors/prices';
import { getSearchId } from '@/store/slices/searchId';

/** What the reports learn of every price that is chosen for a hotel, wherever it stood. */
export const comparedPrice = (state: RootState, price: number | undefined) => {
  // The reports count a lowest price that isn't known as 0.
  const lowest = getCheapestRawLowestPrice(state) ?? 0;
  const priceVsCheapest = price === undefined ? undefined : price - lowest;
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

/** The same of an offer that stood in a list of providers, with what it offered there. */
export const comparedOffer = (state: RootState, rate: RateItem) => {
  const { partnerId, rawPrice, funnelType, roomType, roomPolicies = '', cugRate } = rate;
  const isDbook = funnelType === 'dbook';
  return {
    ...comparedPrice(state, rawPrice),
    partnerId,
    roomName: typeof roomType === 'object' ? roomType.name : roomType,
    isDbook,
    isAmenityAreaAvailable: false,
    positiveAmenityValues: roomPolicies,
    hasCug: Object.keys(cugRate ?? {}).length > 0,
    cugType: cugRate?.type,
    cugPercentage: cugRate?.discountPercentage,
    hasRedirect: !isDbook,
  } satisfies PriceSelected;
};
