/*
 * Turns one row of the results list into its component, chosen by the row's type. The row brings
 * what is particular to it, the search record what the rows share, and the operations the
 * callbacks. A memo around the choice skips rows that haven't changed, which works only while the
 * search record keeps its identity between renders.
 */
import { memo } from 'react';
import { shallowEqual } from 'react-redux';
import { translate } from '@/shared/translations/translate';
import { SearchAgainPrompt } from '../../../components/page/SearchAgainPrompt';
import type { ResultsOperations } from '../resultsScreen';
import { EndOfResults, LoadingMore } from './ListEnds';
import { NearbyDivider } from './NearbyDivider';
import { NoResultsView } from './NoResultsView';
import { PoiRecommendCard } from './poiRecommendCard/PoiRecommendCard';
import { QuickFilters } from './quickFilters/QuickFilters';
import { ResultHotel, type SearchOfHotels } from './ResultHotel';
import { RecommendGeneralHotelsContainer } from './recommended/RecommendGeneralHotelsContainer';
import { RecommendGuestHotelsContainer } from './recommended/RecommendGuestHotelsContainer';
import type { ResultRow } from './resultRows';

/**
 * New operations alone don't redraw a row, because the memo below doesn't compare them. A row may
 * therefore hold the callbacks of an earlier render, and these have to go on working.
 */
type ResultRowViewProps = { row: ResultRow; search: SearchOfHotels; operations: ResultsOperations };

/**
 * Checking the type narrows the union, so each case can read just the fields of its own kind of
 * row.
 */
const DrawnRow = ({ row, search, operations }: ResultRowViewProps) => {
  switch (row.type) {
    case 'lostConnection':
      return <SearchAgainPrompt onSearchAgain={operations.setSearchResultsShouldRefresh} />;
    case 'noHotels':
      return (
        <NoResultsView message={translate('hdb_no_hotels_available')} showResetFilters={row.hasFilters} />
      );
    case 'nearbyDivider':
      return <NearbyDivider placeName={row.placeName} />;
    // With a searched hotel above the list, the first hotel here has place 0 and index 1: its test
    // id ends in 0, yet it isn't treated as the first card.
    case 'hotel':
      return (
        <ResultHotel
          hotel={row.hotel}
          place={row.place}
          index={row.index}
          search={search}
          operations={operations}
          testID={`hdb_search_result_card_${row.place}`}
        />
      );
    // The filters come from the search record, so a change in them redraws this row although the
    // row itself stays equal.
    case 'quickFilters':
      return (
        <QuickFilters appliedFilters={search.appliedFilters} availableFilters={search.availableFilters} />
      );
    case 'poiCard':
      return (
        <PoiRecommendCard pageIndex={row.pageIndex} setSelectedSortType={operations.setSelectedSortType} />
      );
    // This row can switch the general recommendations as well as its own; the general row gets
    // only its own switch.
    case 'guestHotels':
      return (
        <RecommendGuestHotelsContainer
          selectedSortType={search.filterSortType}
          sortingVersion={search.sortingVersion}
          setRecommendGuestHotelsEnabled={operations.setRecommendGuestHotelsEnabled}
          setRecommendGeneralHotelsEnabled={operations.setRecommendGeneralHotelsEnabled}
        />
      );
    case 'generalHotels':
      return (
        <RecommendGeneralHotelsContainer
          selectedSortType={search.filterSortType}
          sortingVersion={search.sortingVersion}
          setRecommendGeneralHotelsEnabled={operations.setRecommendGeneralHotelsEnabled}
        />
      );
    case 'loadingMore':
      return <LoadingMore />;
    case 'end':
      return <EndOfResults {...row} />;
  }
};

/** The rows are made anew with every poll, but a hotel that hasn't changed is still the same record in them. */
export const ResultRowView = memo(
  DrawnRow,
  (before, after) => before.search === after.search && shallowEqual(before.row, after.row),
);
