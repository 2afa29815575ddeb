import type { AppliedFilter, FilterFacet } from '@/store/model/filters';

/** What every section of the sort-and-filter modal gets. The modal's signals reach it by `useSectionSignals`. */
export interface FilterSectionProps {
  /** The filter that the section is for, with the values that the search offers. */
  facet: FilterFacet;
  /** What is chosen of it. */
  applied: AppliedFilter | undefined;
  nights: number;
  /** Asks for the signal to write; with true it applies everything and closes the modal. */
  filterModalApply: (closes?: boolean) => void;
  /** The screen's name in events. */
  analyticsScreen: string;
}
