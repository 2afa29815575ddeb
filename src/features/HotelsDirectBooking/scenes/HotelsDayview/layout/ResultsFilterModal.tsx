/*
 * Binds the shared filter modal to this screen, with values from the state, changes sent through
 * the operations, and visibility decided by the parent.
 */
import { dayViewScreenName } from '@/analytics/screenEvents';
import { FilterModal } from '../../../components/filters/FilterModal';
import type { ResultsScreen } from '../resultsScreen';

/**
 * The open flag lives in the parent. The modal's toggle is given close, so from inside it can be
 * shut but not opened.
 */
type ResultsFilterModalProps = ResultsScreen & { isOpen: boolean; close: () => void };

/** Sorts and filters the results. Stays mounted: it keeps some choices while it is closed. */
export const ResultsFilterModal = ({ state, operations, isOpen, close }: ResultsFilterModalProps) => (
  <FilterModal
    analyticsScreen={dayViewScreenName}
    clearFilters={operations.clearFilters}
    entityId={state.searchParameters.entityId}
    nights={state.nights}
    searchParameters={state.searchParameters}
    searchResults={state.searchResults}
    selectedSortType={state.filterSortType}
    setSelectedSortType={operations.setSelectedSortType}
    showFilterModal={isOpen}
    toggleFilterModal={close}
  />
);
