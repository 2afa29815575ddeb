import { mapValues } from 'es-toolkit/object/mapValues';
import { CANCELLATION, COVID, PAY_TYPE, PRICE_BUCKETS } from '@/store/constants';
import { isSameValue } from '@/store/filterValues';
import type { AppliedFilter, FilterFacet, SelectedFilter } from '@/store/model/filters';
import type { RootState } from '@/store/rootReducer';
import type { FiltersState } from '@/store/slices/filters';

/** The flexibility filter repeats values of other filters: chosen in one place, they count in both. */
const linkedTypesById = new Map<string, readonly string[]>([
  ['free_cancellation', [COVID, CANCELLATION]],
  ['RoomRates_option_payOnArrival', [COVID, PAY_TYPE]],
]);

/** Every filter that holds the value once it is chosen in the filter named. */
export const filterTypesOf = (type: string, id: string): readonly string[] => {
  const linkedTypes = linkedTypesById.get(id);
  return linkedTypes?.includes(type) ? linkedTypes : [type];
};

/** Ids of the values on offer that are chosen. */
export const chosenIds = ({ type, values }: FilterFacet, applied: AppliedFilter | undefined): string[] =>
  values.map(({ id }) => id).filter(id => applied?.ids.some(other => isSameValue(type, id, other)));

const withOrWithout = (ids: string[], id: string, isChosen: boolean) => {
  const others = ids.filter(other => other !== id);
  return isChosen ? [...others, id] : others;
};

/** The filters to write when a value is pressed, in this order: a linked filter first, the pressed one last. */
export const filtersAfterPress = (
  facet: FilterFacet,
  pressedId: string,
  appliedFilters: FiltersState,
): AppliedFilter[] => {
  const { type } = facet;
  const before = chosenIds(facet, appliedFilters[type]);
  const isChosen = !before.includes(pressedId);
  // A value is given up with all that count as the same: each of them would go on marking the others.
  const ids = isChosen
    ? facet.values.map(({ id }) => id).filter(id => id === pressedId || before.includes(id))
    : before.filter(id => !isSameValue(type, id, pressedId));
  const linked = filterTypesOf(type, pressedId)
    .filter(other => other !== type)
    .flatMap(other => appliedFilters[other] ?? [])
    .map(filter => ({ type: filter.type, ids: withOrWithout(filter.ids, pressedId, isChosen) }));
  return [...linked, { type, ids }];
};

/**
 * The applied filters as the chips show them: only there a linked value names both of its filters, so that both
 * sections show it as chosen. Prices have no ids and stay as they are.
 */
const appliedFiltersFromChips = (filters: FiltersState, chips: SelectedFilter[]): FiltersState => {
  const applied = mapValues(
    filters,
    (filter): AppliedFilter => (filter.type === PRICE_BUCKETS ? filter : { type: filter.type, ids: [] }),
  );
  for (const { type, linkageType, id } of chips) {
    if (type === PRICE_BUCKETS) continue;
    for (const holder of linkageType ? [type, linkageType] : [type]) {
      applied[holder] ??= { type: holder, ids: [] };
      applied[holder].ids.push(id);
    }
  }
  return applied;
};

/** The applied filters as the sections show them. */
export const getShownFilters = ({
  filters,
  selectedFilters,
  covidFilter,
}: Pick<RootState, 'filters' | 'selectedFilters' | 'covidFilter'>): FiltersState =>
  covidFilter.filterOptions.length > 0 ? appliedFiltersFromChips(filters, selectedFilters) : filters;
