import { PRICE_BUCKETS } from '../constants';
import { createSelector } from '../createSelector';
import type { NoOfferPartner, Prices, Rate, RateAttribute, RateItem, RoomType } from '../model/prices';
import type { RootState } from '../rootReducer';

// Shared, so that "nothing there" is the same value at every call and no reader redraws for it.
const NO_PRICES: Prices = {};
const NO_ROOM_TYPES: RoomType[] = [];
const NO_RATES: RateItem[] = [];
const NO_ATTRIBUTES: RateAttribute[] = [];

/** Slices come as another screen or the host handed them over: any part may be missing. */
const pricesOf = (state: RootState): Prices => state.hotelPrices?.prices ?? NO_PRICES;
const cheapestOf = (state: RootState) => pricesOf(state).cheapestPrice;

export const getFinishedHotelPrices = (state: RootState) => state.hotelPrices?.finishedLoading ?? false;

/** Whether the traveller compares prices per night or for the whole stay; missing until they choose. */
export const getNightType = (state: RootState) => state.filters?.[PRICE_BUCKETS]?.nightType;

// What the hotel offers

export const selectRoomTypes = (state: RootState) => pricesOf(state).roomTypes ?? NO_ROOM_TYPES;

/** The hotel can be booked in the app. */
export const isHotelDbook = (state: RootState) => selectRoomTypes(state).length > 0;

const hasPartnerOffers = (state: RootState) => Boolean(pricesOf(state).metaInfo);
export const selectShowFullScreenOtaRates = (state: RootState) =>
  !isHotelDbook(state) && hasPartnerOffers(state);
export const selectShowOtaRatesDrawer = (state: RootState) => isHotelDbook(state) && hasPartnerOffers(state);

// The cheapest offer, as the back end chose it

export const getCheapestPrice = (state: RootState) => cheapestOf(state)?.price ?? null;
export const getCheapestTotalPrice = (state: RootState) => cheapestOf(state)?.totalWithTaxes ?? null;
export const getCheapstPerNightPrice = (state: RootState) => cheapestOf(state)?.perNight ?? null;
export const getCheapestRawPrice = (state: RootState) => cheapestOf(state)?.rawPrice ?? null;
/** The cheapest offer whatever its kind: the name promises more. */
export const getRoomMappingCheapestDbookPrice = getCheapestRawPrice;
export const getCheapestRawLowestPrice = (state: RootState) => cheapestOf(state)?.rawLowestPrice ?? null;
export const getCheapestHotelDetailsPartnerId = (state: RootState) => cheapestOf(state)?.partnerId ?? null;
export const getCheapestHotelDetailsFunnelType = (state: RootState) => cheapestOf(state)?.funnelType ?? null;
export const getRateAttributes = (state: RootState) => cheapestOf(state)?.rateAttributes ?? NO_ATTRIBUTES;
export const getCugDeal = (state: RootState) => cheapestOf(state)?.cugDeal;
export const getPolicyInfo = (state: RootState) => pricesOf(state).policyInfo ?? null;

// Partner offers

export const getMetaRates = (state: RootState) => pricesOf(state).metaInfo?.rates ?? NO_RATES;
export const getOtaRates = (state: RootState) => pricesOf(state).otaRates ?? NO_RATES;
export const getMostPopularRates = (state: RootState) => pricesOf(state).mostPopularRates ?? NO_RATES;
export const getShowMostPopularSeeAll = (state: RootState) =>
  pricesOf(state).isShowMostPopularSeeAll ?? false;

/** Partner id → raw price; of two rates of one partner the later stands. */
export const getMetaPricesByPartnerId = (state: RootState): Record<string, number | undefined> =>
  Object.fromEntries(getMetaRates(state).map(rate => [rate.partnerId, rate.rawPrice]));

const officialRank = (partner: NoOfferPartner) => Number(partner.is_Official ?? false);

/** Official partners first. */
export const getNoOfferPartners = (state: RootState) =>
  [...(pricesOf(state).noOfferPartners ?? [])].sort((a, b) => officialRank(b) - officialRank(a));

// The cheapest direct-booking rate

/** By position: the reply and the price re-check keep every level in the order of its totals. */
const getCheapestDbookRate = (state: RootState): Rate | undefined =>
  selectRoomTypes(state)[0]?.rateGroups?.[0]?.rates?.[0];

export const selectCheapestDBookPartner = (state: RootState) => getCheapestDbookRate(state)?.partner;
export const selectCheapestDBookPartnerId = (state: RootState) =>
  selectCheapestDBookPartner(state)?.partnerId;
export const getCheapestDbookPrice = (state: RootState) => getCheapestDbookRate(state)?.price?.rawTotal;

const ratesOf = (roomType: RoomType): Rate[] => [
  ...(roomType.rates ?? []),
  ...(roomType.rateGroups ?? []).flatMap(group => group.rates ?? []),
];

export const isHasCoupon = createSelector([selectRoomTypes], roomTypes =>
  roomTypes.some(roomType => ratesOf(roomType).some(rate => rate.couponDeal)),
);
