import { partition } from 'es-toolkit/array/partition';
import { uniqWith } from 'es-toolkit/array/uniqWith';
import { COVID } from '@/store/constants';
import type { FilterFacetValue, SelectedFilter } from '@/store/model/filters';

/** The chip of a value chosen in the section of the filter named. */
export const chipOf = (type: string, { id, label, linkageType }: FilterFacetValue): SelectedFilter => {
  if (!linkageType) return { type, id, label };
  // A value of the flexibility filter goes by the filter that it repeats, as if it had been chosen there.
  return type === COVID
    ? { type: linkageType, id, label, linkageType: COVID }
    : { type, id, label, linkageType };
};

const isSameRange = (chip: SelectedFilter, other: SelectedFilter) =>
  chip.type === other.type &&
  chip.id === other.id &&
  chip.price_min === other.price_min &&
  chip.price_max === other.price_max;

/** A slider has one chip at most. A new one comes first; an unchanged one keeps its place. */
export const withRangeChip = (chips: SelectedFilter[], chip: SelectedFilter): SelectedFilter[] =>
  chips.some(other => isSameRange(chip, other))
    ? chips
    : [chip, ...chips.filter(({ type }) => type !== chip.type)];

/** Chains too go by their id here. */
const hasSameId = (chip: SelectedFilter, other: SelectedFilter) =>
  chip.type === other.type && chip.id === other.id;

/** The chips for above the results once the modal applies: the new ones, then those that stand there already. */
export const chipsAfterApply = (chosen: SelectedFilter[], shown: SelectedFilter[]): SelectedFilter[] => {
  const [known, fresh] = partition(uniqWith(chosen, hasSameId), chip =>
    shown.some(other => hasSameId(chip, other)),
  );
  return [...fresh, ...known];
};
