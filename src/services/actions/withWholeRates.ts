import { formatCurrency } from '@/platform/money';
import type { Prices, Rate, RateGroup, RoomType } from '@/store/model/prices';

/** What a price includes may come as one text, which no list can show. */
const withListedInclusions = (rate: Rate): Rate =>
  Array.isArray(rate.priceIncludes ?? []) ? rate : { ...rate, priceIncludes: undefined };

/** The total may come as a number alone: without its text, a new price would be accepted unseen. */
export const withWrittenTotal = <Priced extends Pick<Rate, 'price'>>(rate: Priced): Priced => {
  const { totalWithTaxes, rawTotalWithTaxes } = rate.price ?? {};
  if (totalWithTaxes || !rawTotalWithTaxes) return rate;
  // As the hotel's other prices are written: "£549", but "£548.60".
  const decimals = rawTotalWithTaxes % 1 === 0 ? 0 : undefined;
  const total = formatCurrency(rawTotalWithTaxes, undefined, decimals);
  return { ...rate, price: { ...rate.price, totalWithTaxes: total } };
};

const wholeGroup = (group: RateGroup): RateGroup => ({
  ...group,
  commendatoryValues: group.commendatoryValues ?? [],
  rates: (group.rates ?? [])
    .filter(({ href }) => href)
    .map(withListedInclusions)
    .map(withWrittenTotal),
});

const wholeRoomType = (roomType: RoomType): RoomType => ({
  ...roomType,
  rateGroups: roomType.rateGroups?.map(wholeGroup).filter(({ rates }) => rates.length > 0),
});

/** Rates without a reference can't be booked, and would bring down whatever draws them. */
export const withWholeRates = (prices: Prices): Prices =>
  prices.roomTypes ? { ...prices, roomTypes: prices.roomTypes.map(wholeRoomType) } : prices;
