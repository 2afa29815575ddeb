import { sortBy } from 'es-toolkit/array/sortBy';
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { culture } from '@/platform/culture';
import { formatCurrency } from '@/platform/money';
import type { NightType } from '@/store/model/filters';
import type { PrecheckPrices, Prices, Rate, RateGroup, RateItem, RoomType } from '@/store/model/prices';
import { isSameRate } from '@/store/selectors/rates';

// What a pre-check changes in the prices of the whole hotel. Everything stays in the order of its cheapest rate.

export interface StayLength {
  /** Prices are shown per night or for the whole stay. */
  nightType: NightType | undefined;
  nights: number;
}

export const getRoomAndRateIndex = ({ roomTypes = [] }: Prices, { href }: Pick<Rate, 'href'>) => {
  const indexIn = ({ rates }: RateGroup) => rates.findIndex(rate => isSameRate(rate.href, href));
  const hasRate = (group: RateGroup) => indexIn(group) >= 0;

  const roomTypeIndex = roomTypes.findIndex(({ rateGroups = [] }) => rateGroups.some(hasRate));
  const groups = roomTypes[roomTypeIndex]?.rateGroups ?? [];
  const rateGroupIndex = groups.findIndex(hasRate);
  const rateIndex = groups[rateGroupIndex] ? indexIn(groups[rateGroupIndex]) : -1;
  return { roomTypeIndex, rateGroupIndex, rateIndex };
};

const totalOf = (rate: Rate | undefined) => rate?.price?.rawTotal ?? 0;
const lowestInGroup = ({ rates }: RateGroup) => totalOf(rates[0]);
const lowestInRoom = ({ rateGroups = [] }: RoomType) => totalOf(rateGroups[0]?.rates[0]);

/** In the list of popular rates a partner that is booked here stands with its cheapest room. */
const updatePopularRatesFromRoomType = (
  prices: Prices,
  partnerId: string,
  { nightType, nights }: StayLength,
): Prices => {
  const { mostPopularRates = [], roomTypes = [] } = prices;
  const entry = mostPopularRates.find(rate => rate.partnerId === partnerId);
  if (!entry) return prices;
  const others = mostPopularRates.filter(rate => rate !== entry);
  const [cheapestRoom] = roomTypes;
  if (!cheapestRoom) {
    return { ...prices, mostPopularRates: others, isShowMostPopularSeeAll: others.length > 3 };
  }
  const total = lowestInRoom(cheapestRoom);
  const rawPrice = nightType === 'total' ? total : Math.ceil(total / nights);
  const updated = {
    ...entry,
    price: formatCurrency(rawPrice, culture.currencyCode),
    rawPrice,
    roomType: cheapestRoom,
  };
  const popular = mostPopularRates.map(rate => (rate === entry ? updated : rate));
  return { ...prices, mostPopularRates: sortBy(popular, ['rawPrice']) };
};

/** The prices with what the partner now asks for one rate. */
export const calculateHotelPricesByPrecheck = (
  prices: Prices,
  { rate: checked }: PrecheckPrices,
  selectedRate: Rate,
  stay: StayLength,
): Prices => {
  if (!prices.roomTypes) return prices;
  const { roomTypeIndex, rateGroupIndex, rateIndex } = getRoomAndRateIndex(prices, selectedRate);
  const renew = (rate: Rate): Rate => {
    if (!checked || isEmptyObject(checked)) return rate;
    const { href, hrefHash, price, cugDeal, couponDeal, bookingData, roomDetail } = checked;
    return { ...rate, href, hrefHash, price, cugDeal, couponDeal, bookingData, roomDetail };
  };
  const roomTypes = prices.roomTypes.map((roomType, room) => ({
    ...roomType,
    rateGroups: sortBy(
      (roomType.rateGroups ?? []).map((group, place) => {
        const isItsGroup = room === roomTypeIndex && place === rateGroupIndex;
        const rates = group.rates.map((rate, index) =>
          isItsGroup && index === rateIndex ? renew(rate) : rate,
        );
        return { ...group, rates: sortBy(rates, [totalOf]) };
      }),
      [lowestInGroup],
    ),
  }));
  const changed = roomTypeIndex < 0 ? prices : { ...prices, roomTypes: sortBy(roomTypes, [lowestInRoom]) };
  return updatePopularRatesFromRoomType(changed, selectedRate.href.partnerRef, stay);
};

const without = <Item>(items: readonly Item[], index: number) => items.filter((_, place) => place !== index);

/** The prices without one rate, nor the group and the room that it leaves empty. */
export const removeRateFromHotelPrices = (prices: Prices, selectedRate: Rate, stay: StayLength): Prices => {
  const { roomTypeIndex, rateGroupIndex, rateIndex } = getRoomAndRateIndex(prices, selectedRate);
  const { roomTypes = [], otaRates } = prices;
  const roomType = roomTypes[roomTypeIndex];
  if (!roomType) return prices;

  const rateGroups = (roomType.rateGroups ?? [])
    .map((group, place) =>
      place === rateGroupIndex ? { ...group, rates: without(group.rates, rateIndex) } : group,
    )
    .filter(({ rates }) => rates.length > 0);
  const leftOfRoom =
    rateGroups.length > 0 ? [{ ...roomType, rateGroups: sortBy(rateGroups, [lowestInGroup]) }] : [];
  const roomsLeft = roomTypes.flatMap((room, place) => (place === roomTypeIndex ? leftOfRoom : room));

  const { partnerRef, rateRef } = selectedRate.href;
  const isItsOffer = ({ href }: RateItem) => href?.partnerRef === partnerRef && href.rateRef === rateRef;
  return updatePopularRatesFromRoomType(
    {
      ...prices,
      roomTypes: sortBy(roomsLeft, [lowestInRoom]),
      otaRates: otaRates && without(otaRates, otaRates.findIndex(isItsOffer)),
    },
    partnerRef,
    stay,
  );
};
