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

const meets = ({ rateFeatures = [] }: Rate, { key }: RoomFilter, bedTypes: BedType[]) =>
  rateFeatures.some(
    feature =>
      feature.key === key &&
      (key === BED_TYPE
        ? bedTypes.some(({ value }) => value === feature.value)
        : feature.baselineDelta === 'positive'),
  );

/** The rooms that have a rate with everything that is chosen, and of each only those rates. */
export const narrowRooms = (roomTypes: RoomType[], chosen: RoomFilter[], bedTypes: BedType[]): RoomType[] => {
  if (chosen.length === 0) return roomTypes;
  return roomTypes
    .map(roomType => ({
      ...roomType,
      rateGroups: (roomType.rateGroups ?? [])
        .map(group => ({
          ...group,
          rates: group.rates.filter(rate => chosen.every(filter => meets(rate, filter, bedTypes))),
        }))
        .filter(({ rates }) => rates.length > 0),
    }))
    .filter(({ rateGroups }) => rateGroups.length > 0);
};

const MAX_LETTERS = 30;

/** The chosen bed types as their chip names them. */
export const bedTypesText = (bedTypes: BedType[]): string => {
  const text = bedTypes.map(({ title }) => title).join(', ');
  return text.length > MAX_LETTERS ? `${text.slice(0, MAX_LETTERS)}...` : text;
};
