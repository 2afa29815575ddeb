/*
 * Draws the full-screen modal for sorting and filtering, and holds the sort type and the point of
 * interest chosen in it. These live in local state that is matched with the props and the store on
 * each render. A filter section such as the price writes its own filter, when a flag in the
 * signals shared with the sections flips. The header icon, the back button and the footer close
 * the modal by the same steps: the chips, then the toggle, then the point.
 */
import { useState } from 'react';
import { createUuid } from '@/platform/uuid';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { SteadyScrollView } from '@/shared/kit/SteadyScrollView';
import { tokens } from '@/shared/kit/tokens';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { translate } from '@/shared/translations/translate';
import { FullScreenModal } from '@/shared/ui/FullScreenModal';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { setFilter } from '@/store/actions/filters';
import { setSearchStartFinishCycleId } from '@/store/actions/search';
import { POI } from '@/store/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SearchParameters, SearchResults } from '@/store/model/search';
import { DEFAULT_SORT } from '@/store/slices/filterSortType';
import { panelColumn } from '../page/panelColumn';
import { ClearButton } from './ClearButton';
import { FilterApplyFooter } from './FilterApplyFooter';
import { FiltersList } from './FiltersList';
import { applyChips } from './filterActions';
import { closingEvents, filterEvents, MODAL } from './filterEvents';
import { type ModalSurroundings, openingChoices, takeOver } from './modalChoices';
import { SortBySection } from './SortBySection';
import { SectionSignals } from './useSectionSignals';

type FilterModalProps = {
  showFilterModal: boolean;
  /** Called to close it. */
  toggleFilterModal: () => void;
  setSelectedSortType: (sortType: string) => void;
  clearFilters: () => void;
  searchResults: SearchResults;
  /**
   * The order that the owner holds. The modal draws its own copy, and a press changes both.
   */
  selectedSortType: string;
  nights: number;
  /** The screen's name in events. */
  analyticsScreen: string;
  entityId?: string | null;
  searchParameters: SearchParameters;
};

/**
 * Local state that also follows its surroundings: what is drawn is the result of takeOver, not the
 * state as it was last set.
 */
const useModalChoices = (around: ModalSurroundings) => {
  const [held, setHeld] = useState(() => openingChoices(around));
  const choices = takeOver(held, around);
  // Set during the render, so React draws again before the old choices can be seen. This relies on
  // takeOver handing back the held object itself when there is nothing to take over; a new object
  // each time would repeat the render without end.
  if (choices !== held) setHeld(choices);
  // A change is merged into the newest state, so { sortType } followed by { poi } in one press
  // leaves both set.
  return [choices, (change: Partial<typeof held>) => setHeld(held => ({ ...held, ...change }))] as const;
};

/**
 * Where the traveller sorts and filters the results. Every choice is searched for at once; what waits until the modal
 * closes are the chips above the results. There is no way to leave it without applying.
 */
export const FilterModal = ({
  showFilterModal,
  toggleFilterModal,
  setSelectedSortType,
  clearFilters,
  searchResults,
  selectedSortType,
  nights,
  analyticsScreen,
  entityId,
  searchParameters,
}: FilterModalProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  const poiFilter = useAppSelector(state => state.poiFilter);
  const hasFailed = useAppSelector(state => state.searchResults.error);
  const appliedPoi = useAppSelector(state => state.filters[POI]?.poi);
  const { hotelsPoiFilterEnabled, hotelsSearchPerformanceImprovement } = useAppSelector(
    state => state.config,
  );
  // The values say nothing by themselves. Each request flips its flag, so the first goes from
  // false to true and the second back to false.
  const [signals, setSignals] = useState({ isSetApply: false, toSetClear: false });
  const [{ sortType, poi, listedResults, taken }, choose] = useModalChoices({
    isShown: showFilterModal,
    searchResults,
    sortType: selectedSortType,
    entityId,
    appliedPoi,
    defaultPoi: poiFilter.defaultPoiItem,
  });

  const writePoi = () => {
    // Until the first search of another place is complete, the point is one of the place before.
    const isOfThisPlace = taken.entityId === entityId;
    // A point counts only for the order 'distance'. With any other order null is written, which
    // takes an earlier point out of the filter, while the modal still holds the chosen one.
    const appliedPoi = isOfThisPlace && sortType === 'distance' ? poi : null;
    if (hotelsPoiFilterEnabled) dispatch(setFilter({ type: POI, ids: [], poi: appliedPoi }));
    choose({ writtenPoi: poi, taken: { ...taken, appliedPoi } });
  };

  const applyAndClose = () => {
    dispatch(applyChips());
    toggleFilterModal();
    // Reads the choices of the render that the press belongs to. A choose() put before it in the
    // same press would not be seen here.
    writePoi();
  };

  // Kept steady because FiltersList is memoised and gets it as a prop. Without closes it only
  // flips the flag: a section calls it right after setting its own state, and the flip arrives
  // with the render that has the new state, so the section writes the new values and not the old
  // ones.
  const filterModalApply = useSteadyCallback((closes?: boolean) => {
    if (closes) applyAndClose();
    else setSignals(({ isSetApply, ...rest }) => ({ ...rest, isSetApply: !isSetApply }));
  });

  const sortBy = (type: string) => {
    choose({ sortType: type });
    setSelectedSortType(type);
    // Soon enough for the search that follows: it starts once the press is dealt with.
    dispatch(setSearchStartFinishCycleId(createUuid()));
  };

  // Leaves the modal open. The filters are emptied before the sections are signalled, since the
  // price section goes back to what the store says is applied.
  const clear = () => {
    clearFilters();
    filterEvents.cleared(analyticsScreen, MODAL);
    setSignals(({ toSetClear, ...rest }) => ({ ...rest, toSetClear: !toSetClear }));
    sortBy(DEFAULT_SORT);
  };

  // The signals surround FiltersList instead of being a prop of it, so that a flip doesn't undo
  // its memo.
  return (
    <FullScreenModal isVisible={showFilterModal} onBackButtonPress={applyAndClose}>
      <HeaderBar
        bottomLine
        leftButton={{
          icon: 'close',
          eventName: closingEvents.modal(analyticsScreen),
          onPress: applyAndClose,
        }}
        rightButtons={[{ key: 'clearButton', element: <ClearButton onPress={clear} /> }]}
        titleText={translate('hdb_sort_and_filter')}
      />
      <SectionSignals value={signals}>
        <SteadyScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
          <SortBySection
            hotelsPoiFilterEnabled={hotelsPoiFilterEnabled}
            onSortTypeChosen={type => {
              // The event is sent here and not in sortBy, so that clearing, which also calls
              // sortBy, doesn't count as sorting.
              sortBy(type);
              filterEvents.sorted(analyticsScreen, searchParameters, type);
            }}
            poiFilter={poiFilter}
            selectedPoiItem={poi}
            setSelectedPoi={poi => choose({ poi })}
            // During the first search there are none yet of a completed one.
            sortOptions={
              listedResults.sortOptions?.length ? listedResults.sortOptions : searchResults.sortOptions
            }
            sortType={sortType}
            writePoi={writePoi}
          />
          <FiltersList
            analyticsScreen={analyticsScreen}
            filterModalApply={filterModalApply}
            nights={nights}
          />
        </SteadyScrollView>
      </SectionSignals>
      <FilterApplyFooter
        hasFailed={hasFailed}
        hotelsSearchPerformanceImprovement={hotelsSearchPerformanceImprovement}
        onPressApply={() => {
          filterEvents.applied(analyticsScreen, MODAL);
          applyAndClose();
        }}
        searchResults={searchResults}
      />
    </FullScreenModal>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  body: { ...panelColumn, paddingBottom: 3.2 * tokens.spacingLg },
});
