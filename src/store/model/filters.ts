import { CHAIN } from '../constants';
import type { PoiOption } from './poi';

/** Whether prices are shown per night or for the whole stay. */
export type NightType = 'per' | 'total';

/** What the traveller has chosen of one filter. The type keys are those of `constants.ts`. */
export interface AppliedFilter {
  type: string;
  /** The chosen values' ids; always empty for prices and points of interest. */
  ids: string[];
  /** For prices only. The bounds are for the whole stay, whatever the night type; null is an open end. */
  price_min?: number | null;
  price_max?: number | null;
  nightType?: NightType;
  /** For points of interest only. */
  poi?: PoiOption | null;
}

/** The chip of one chosen filter value. */
export interface SelectedFilter {
  type: string;
  /** Empty on a price chip. */
  id: string;
  label: string;
  /** A second filter that the same value sets. */
  linkageType?: string;
  /** On a price chip, as the traveller saw them; two equal bounds stand for "this price and more". */
  price_min?: number;
  price_max?: number;
}

/** What tells one chip from another. */
export type ChipKey = Pick<SelectedFilter, 'type'> & Partial<Pick<SelectedFilter, 'id' | 'label'>>;

/** One value that a filter offers for the current search. */
export interface FilterFacetValue {
  id: string;
  label: string;
  /** Hotels that have it. */
  count?: number;
  linkageType?: string;
  /** On price buckets; the top bucket has no upper end. */
  minPrice?: number;
  maxPrice?: number | null;
}

/** One filter offered for the current search. */
export interface FilterFacet {
  type: string;
  title?: string;
  values: FilterFacetValue[];
}

/** The flexibility filter that some destinations offer. */
export interface CovidFilter {
  title?: string;
  filterOptions: FilterFacetValue[];
}

/** Chains go by their name: a chain's id is only a list of the brands that the search found. */
export const isSameChip = (chip: ChipKey, other: ChipKey) =>
  chip.type === other.type && (chip.type === CHAIN ? chip.label === other.label : chip.id === other.id);

/** A new list without the first chip that matches. */
export const withoutFirstChip = (chips: SelectedFilter[], matches: (chip: SelectedFilter) => boolean) => {
  const place = chips.findIndex(matches);
  return chips.filter((_, index) => index !== place);
};
