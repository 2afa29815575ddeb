/*
 * Matches the filters a visit was opened with against those its results offer, and makes labelled
 * chips of the matches.
 */
import { translate } from '@/shared/translations/translate';
import { ALLFILTERTYPES, DISCOUNTS, RATING } from '@/store/constants';
import { isSameValue } from '@/store/filterValues';
import type { FilterFacet, FilterFacetValue, SelectedFilter } from '@/store/model/filters';
import type { PreFilters } from '../openingSearch';

const TOP_RATING = 5;

/**
 * A rating of 4 reads "4.0 +", as higher ones are included; 5 has nothing above it and reads
 * "5.0".
 */
const chipLabel = (type: string, { id, label }: FilterFacetValue) => {
  if (type === DISCOUNTS) return translate('hdb_only_show_discounts');
  if (type !== RATING) return label;
  const rating = Number(id);
  return rating === TOP_RATING ? rating.toFixed(1) : `${rating.toFixed(1)} +`;
};

/** The chips that preset filters select among the filters on offer: by filter type, in the order of the presets. */
export const choosePreFilters = (
  preFilters: PreFilters,
  facets: FilterFacet[],
): [string, SelectedFilter[]][] =>
  Object.entries(preFilters).flatMap(([type, ids]) => {
    const facet = facets.find(facet => facet.type === type);
    if (!facet || !ALLFILTERTYPES.includes(type) || typeof ids !== 'string') return [];
    // An id without a match yields an empty list, which flatMap drops; the others keep the
    // preset's order.
    const values = ids
      .split(',')
      .flatMap(id => facet.values.find(value => isSameValue(type, value.id, id)) ?? []);
    // Uses the id as offered, not as preset. A type whose ids all fail still appears, with no
    // chips.
    return [[type, values.map(value => ({ type, id: value.id, label: chipLabel(type, value) }))]];
  });
