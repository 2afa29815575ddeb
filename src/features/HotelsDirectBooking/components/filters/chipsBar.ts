import { culture } from '@/platform/culture';
import { getSymbol } from '@/platform/money';
import { keepLeftToRight } from '@/shared/kit/writingDirection';
import { translate } from '@/shared/translations/translate';
import { DISCOUNTS, GUEST_RATING, PRICE_BUCKETS } from '@/store/constants';
import { isSameValue } from '@/store/filterValues';
import type { AppliedFilter, SelectedFilter } from '@/store/model/filters';
import { filterTypesOf } from './linkedFilters';

const discountKeys = new Map([
  ['1', 'hdb_discounts'],
  ['2', 'hdb_label_deals'],
]);

export const chipLabel = ({ type, id, label, price_min = 0, price_max = 0 }: SelectedFilter): string => {
  if (type === PRICE_BUCKETS) {
    const range = price_min === price_max ? `${price_min}+` : `${price_min}-${price_max}`;
    return keepLeftToRight(`${getSymbol(culture.currencyCode)} ${range}`);
  }
  const key = type === DISCOUNTS && discountKeys.get(id);
  return key ? translate(key) : label;
};

const typesOfChip = ({ type, linkageType }: SelectedFilter) => [type, linkageType];

/**
 * The filters that hold the chip's value. A linked filter was written together with it and would stay in force unseen,
 * but it keeps the value while another chip stands for it there.
 */
const holdersOf = (chip: SelectedFilter, otherChips: SelectedFilter[]) => {
  const isKept = (type: string) =>
    otherChips.some(other => other.id === chip.id && typesOfChip(other).includes(type));
  const linked = filterTypesOf(chip.type, chip.id).filter(type => !isKept(type));
  return [...typesOfChip(chip), ...linked];
};

const withoutValue = ({ type, ids, nightType }: AppliedFilter, chip: SelectedFilter): AppliedFilter => {
  if (type === PRICE_BUCKETS) return { type, ids, nightType };
  const left = ids.filter(id => !isSameValue(type, id, chip.id));
  return { type, ids: type === GUEST_RATING ? left.map(id => Number(id).toFixed(1)) : left };
};

/** The filters to write when a chip is dismissed. */
export const filtersWithoutChip = (
  chip: SelectedFilter,
  filters: AppliedFilter[],
  otherChips: SelectedFilter[],
): AppliedFilter[] => {
  const holders = holdersOf(chip, otherChips);
  return filters.filter(({ type }) => holders.includes(type)).map(filter => withoutValue(filter, chip));
};
