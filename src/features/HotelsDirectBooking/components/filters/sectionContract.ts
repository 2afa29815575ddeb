import type { FilterFacet } from '@/store/model/filters';
import type { FiltersState } from '@/store/slices/filters';

/** What the modal tells all of its sections at once, by flipping a flag. `useSectionSignals` answers it. */
export interface SectionSignals {
  /** Flipped when sections are to write the choices that they still hold back. */
  isSetApply: boolean;
  /** Flipped when the traveller has cleared all filters. */
  toSetClear: boolean;
}

/** What every section of the sort-and-filter modal gets. */
export interface FilterSectionProps extends SectionSignals {
  /** The filter that the section is for, with the values that the search offers. */
  facet: FilterFacet;
  /** A value that belongs to two filters is among the ids of both. */
  appliedFilters: FiltersState;
  nights: number;
  /** Asks for the flip of `isSetApply`; with true it applies everything and closes the modal. */
  filterModalApply: (closes?: boolean) => void;
  /** The screen's name in events. */
  analyticsScreen: string;
}
