import { sortBy } from 'es-toolkit/array/sortBy';
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import type { PrecheckPrices, Prices, Rate, RateGroup, RoomType } from '@/store/model/prices';
import { isSameRate } from '@/store/selectors/rates';
import { type StayLength, totalOf, withShownOffers } from './shownOffers';

// What a pre-check changes in the prices of the whole hotel. Everything stays in the order of its cheapest rate.

export const getRoomAndRateIndex = ({ roomTypes = [] }: Prices, { href }: Pick<Rate, 'href'>) => {
  const indexIn = ({ rates }: RateGroup) => rates.findIndex(rate => isSameRate(rate.href, href));
  const hasRate = (group: RateGroup) => indexIn(group) >= 0;

  const roomTypeIndex = roomTypes.findIndex(({ rateGroups = [] }) => rateGroups.some(hasRate));
  const groups = roomTypes[roomTypeIndex]?.rateGroups ?? [];
  const rateGroupIndex = groups.findIndex(hasRate);
  const rateIndex = groups[rateGroupIndex] ? indexIn(groups[rateGroupIndex]) : -1;
  return { roomTypeIndex, rateGroupIndex, rateIndex };
};

const lowestInGroup = ({ rates }: RateGroup) => totalOf(rates[0]);
const lowestInRoom = ({ rateGroups = [] }: RoomType) => totalOf(rateGroups[0]?.rates[0]);

/** The same rate may stand in several groups. Groups and rooms that are left empty go. */
const changeRate = (
  prices: Prices,
  changed: Rate,
  change: (rate: Rate) => Rate | [],
  stay: StayLength,
): Prices => {
  const changeGroup = (group: RateGroup): RateGroup => {
    const rates = group.rates.flatMap(rate => (isSameRate(rate.href, changed.href) ? change(rate) : rate));
    return { ...group, rates: sortBy(rates, [totalOf]) };
  };
  const roomTypes = (prices.roomTypes ?? []).map(roomType => {
    const rateGroups = (roomType.rateGroups ?? []).map(changeGroup).filter(({ rates }) => rates.length > 0);
    return { ...roomType, rateGroups: sortBy(rateGroups, [lowestInGroup]) };
  });
  const rooms = roomTypes.filter(({ rateGroups }) => rateGroups.length > 0);
  return withShownOffers({ ...prices, roomTypes: sortBy(rooms, [lowestInRoom]) }, changed, stay);
};

/** The prices with what the partner now asks for one rate. They already hold what it has said about the room. */
export const calculateHotelPricesByPrecheck = (
  prices: Prices,
  { rate: checked }: PrecheckPrices,
  selectedRate: Rate,
  stay: StayLength,
): Prices => {
  if (!prices.roomTypes) return prices;
  const renew = (rate: Rate): Rate => {
    if (!checked || isEmptyObject(checked)) return rate;
    const { href, hrefHash, price, cugDeal, cugRate, couponDeal, bookingData } = checked;
    // The partner may leave out when the room is paid. Its reference goes back as it came: the hash was made over it.
    const paymentType = rate.href.paymentType ?? rate.paymentType;
    return { ...rate, href, paymentType, hrefHash, price, cugDeal, cugRate, couponDeal, bookingData };
  };
  return changeRate(prices, selectedRate, renew, stay);
};

/** The prices without one rate. */
export const removeRateFromHotelPrices = (prices: Prices, selectedRate: Rate, stay: StayLength): Prices =>
  getRoomAndRateIndex(prices, selectedRate).roomTypeIndex < 0
    ? prices
    : changeRate(prices, selectedRate, () => [], stay);
