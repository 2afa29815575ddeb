import type { Prices, Rate, RateGroup, RoomType } from '@/store/model/prices';

/** What a price includes may come as one text, which no list can show. */
const withListedInclusions = (rate: Rate): Rate =>
  Array.isArray(rate.priceIncludes ?? []) ? rate : { ...rate, priceIncludes: undefined };

const wholeGroup = (group: RateGroup): RateGroup => ({
  ...group,
  commendatoryValues: group.commendatoryValues ?? [],
  rates: (group.rates ?? []).filter(({ href }) => href).map(withListedInclusions),
});

const wholeRoomType = (roomType: RoomType): RoomType => ({
  ...roomType,
  rateGroups: roomType.rateGroups?.map(wholeGroup).filter(({ rates }) => rates.length > 0),
});

/** Rates without a reference can't be booked, and would bring down whatever draws them. */
export const withWholeRates = (prices: Prices): Prices =>
  prices.roomTypes ? { ...prices, roomTypes: prices.roomTypes.map(wholeRoomType) } : prices;
