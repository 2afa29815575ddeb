import { sortBy } from 'es-toolkit/array/sortBy';
import type { BedType, Rate, RoomFilter, RoomType } from '@/store/model/prices';

const BED_TYPE = 'bedType';

/** The bed types that the hotel's rooms differ in. */
export const offeredBedTypes = (filters: RoomFilter[]): BedType[] =>
  filters.find(({ bedTypes }) => bedTypes?.length)?.bedTypes ?? [];

/** The order of the chips after one was pressed: chosen first, the one just chosen at the very front. */
export const sortFilters = (filters: RoomFilter[], pressed: number): RoomFilter[] => {
  const filter = filters[pressed];
  if (!filter) return filters;
  const others = filters.filter(other => other !== filter);
  if (filter.selected) return [filter, ...others];
  return [
    ...others.filter(({ selected }) => selected),
    filter,
    ...others.filter(({ selected }) => !selected),
  ];
};

/** The filters of newer prices, chosen as the last ones were. These records are the chips' own, to set `selected` on. */
export const keepChosen = (filters: RoomFilter[], last: RoomFilter[]): RoomFilter[] => {
  const lastPlace = ({ key }: RoomFilter) => last.findIndex(filter => filter.key === key);
  const renewed = filters.map(filter => ({
    ...filter,
    // Prices say of no bed type that it is chosen. Selected without any, their filter would leave no room.
    selected: last[lastPlace(filter)]?.selected ?? (filter.selected && filter.key !== BED_TYPE),
  }));
  return sortBy(renewed, [filter => (filter.selected ? lastPlace(filter) : last.length)]);
};

const meets = ({ rateFeatures = [] }: Rate, { key }: RoomFilter, bedTypes: BedType[]) =>
  rateFeatures.some(
    feature =>
      feature.key === key &&
      (key === BED_TYPE
        ? bedTypes.some(({ value }) => value === feature.value)
        : feature.baselineDelta === 'positive'),
  );

const totalOf = (rate: Rate | undefined) => rate?.price?.rawTotal;

/**
 * The rooms that have a rate with everything that is chosen, and of each only those rates. What is left is sorted anew,
 * by its first rates: they count as the lowest of their group and room.
 */
export const narrowRooms = (
  roomTypes: RoomType[],
  filters: RoomFilter[],
  bedTypes: BedType[],
): RoomType[] => {
  const chosen = filters.filter(({ selected }) => selected);
  if (chosen.length === 0) return roomTypes;
  const rooms = roomTypes
    .map(roomType => {
      const groups = (roomType.rateGroups ?? [])
        .map(group => ({
          ...group,
          rates: group.rates.filter(rate => chosen.every(filter => meets(rate, filter, bedTypes))),
        }))
        .filter(({ rates }) => rates.length > 0);
      return { ...roomType, rateGroups: sortBy(groups, [({ rates }) => totalOf(rates[0])]) };
    })
    .filter(({ rateGroups }) => rateGroups.length > 0);
  return sortBy(rooms, [({ rateGroups }) => totalOf(rateGroups[0]?.rates[0])]);
};

const MAX_LETTERS = 30;

/** The chosen bed types as their chip names them. */
export const bedTypesText = (bedTypes: BedType[]): string => {
  const text = bedTypes.map(({ title }) => title).join(', ');
  return text.length > MAX_LETTERS ? `${text.slice(0, MAX_LETTERS)}...` : text;
};
