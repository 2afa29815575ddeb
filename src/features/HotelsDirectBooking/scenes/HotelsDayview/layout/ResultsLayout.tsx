/*
 * Puts the results screen together and holds what its parts share: the scroll position, the
 * measured heights of bar and summary, and whether the filters are open. Flags and results in the
 * state decide the layout first; the tree below then places each part by those decisions. Heights
 * flow back from onLayout into state, which moves the list's content and the loading overlay.
 * While the filters are open, the header and the list are held still, and the rest goes on
 * updating.
 */
import { useDeferredValue, useState } from 'react';
import { View } from 'react-native';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { colors, tokens } from '@/shared/kit/tokens';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { useSharedSheet } from '../../../components/page/useSharedSheet';
import { SearchResults } from '../components/SearchResults';
import { StartSearchPrompt } from '../components/StartSearchPrompt';
import { useLateCarousels } from '../components/useLateCarousels';
import { dayviewEvents } from '../dayviewEvents';
import { countChoices } from '../filterState';
import type { ResultsScreen } from '../resultsScreen';
import { HotelsBrowsedButton, SortAndFilterButton } from './FloatingButtons';
import { FreshnessReminder } from './FreshnessReminder';
import { ListHeader } from './ListHeader';
import { LoadingOverlay } from './LoadingOverlay';
import { useListScroll } from './listScroll';
import { ResultsFilterModal } from './ResultsFilterModal';
import { ResultsSearchControls } from './ResultsSearchControls';
import { SearchHeader } from './SearchHeader';
import { Standstill } from './Standstill';
import { SummaryAndFilterBar, USUAL_BAR_HEIGHT } from './SummaryAndFilterBar';
import { SUMMARY_HEIGHT, SummaryLine } from './SummaryLine';

/**
 * The results screen. Where the host has maps it comes in two layouts: with a strip of map in the list and a floating
 * button for the filters, or with both as buttons in a bar over the list.
 */
export const ResultsLayout = ({ state, operations }: ResultsScreen) => {
  const styles = useLmrDynamicStyleSheet(styleSheet);
  const scroll = useListScroll(state.gotoTopFlag);
  // Not in the list: behind the filters that stands still, and would miss the next search.
  const carousels = useLateCarousels(state);
  const sheet = useSharedSheet();
  // Starts from an estimate, so that the gap at the top of the list is there in the first drawing.
  // The measured height replaces it after layout.
  const [barHeight, setBarHeight] = useState(USUAL_BAR_HEIGHT);
  // Differs from the estimate once the text wraps; the loading overlay then starts lower and
  // leaves the whole summary in view.
  const [summaryHeight, setSummaryHeight] = useState(SUMMARY_HEIGHT);
  // On opening, the flag itself covers the results at once. On closing, the deferred value is
  // still true for one more render, so the modal can react before the costly redraw of the list.
  const [isFiltering, setIsFiltering] = useState(false);
  // The modal first starts to give way, then the results catch up with what was chosen in it.
  const isCovered = useDeferredValue(isFiltering) || isFiltering;

  const { searchParameters, searchResults, queryCanBePerformed } = state;
  const hasHotels = Boolean(searchResults.hotels?.length);
  const hasStay = Boolean(searchParameters.checkin && searchParameters.checkout);
  // Both are needed for the bar. With maps but without the flag, the strip of map stands in the
  // list; without maps there is no strip either, and the filters get their floating button.
  const usesBar = Boolean(state.hotelsDayViewFilterMapEntryEnabled) && DeviceFacts.is_maps_available;
  // Used just for the floating button; in the bar, hasHotels decides about the buttons. The bar
  // itself goes if the search completes without a hotel, and the summary and the gap in the list
  // go with it.
  const showsFilterEntry = queryCanBePerformed && hasHotels;
  // There from the start: if it came with the hotels, it would push them down.
  const showsBar =
    usesBar && queryCanBePerformed && (hasHotels || searchResults.searchStatus?.status !== 'COMPLETED');

  // Made here once, but placed in either the bar or the list's header, depending on the layout.
  // The wrapper measures it in both places.
  const summary = (
    <View onLayout={({ nativeEvent }) => setSummaryHeight(nativeEvent.layout.height)}>
      <SummaryLine state={state} sheet={sheet.operations} />
    </View>
  );
  // Reports the opening with the search parameters, then sets the flag that shows the modal and
  // holds the results still.
  const onPressFilter = useSteadyCallback(() => {
    dayviewEvents.filtersOpened(searchParameters);
    setIsFiltering(true);
  });
  // Shared by the bar and the floating button, so both show the same count. The entry is muted
  // until the search has finished, but under any variant of the fast search, "A" as well as "B",
  // it isn't muted at all.
  const filterEntry = {
    choiceCount: countChoices(state.selectedFilters, state.filterSortType),
    isMuted: !state.dayviewSearchFinished && !state.hotelsSearchPerformanceImprovement,
    onPressFilter,
  };

  // The reminder, the overlay and the modal stand outside the two Standstills, or they too would
  // freeze while the filters are open. The overlay's top is 0 when the bar layout shows no bar,
  // since there is no summary to leave uncovered.
  return (
    <PageUnderSheet sheet={sheet.view} style={styles.screen}>
      <FreshnessReminder state={state} operations={operations} />
      <Standstill isCovered={isCovered}>
        <SearchHeader scroll={scroll} barHeight={usesBar ? barHeight : undefined}>
          <ResultsSearchControls state={state} operations={operations} />
        </SearchHeader>
      </Standstill>
      <View style={styles.results}>
        <Standstill isCovered={isCovered}>
          {/* Before the list: screen readers would only get to them after its last hotel. */}
          {showsBar && (
            <SummaryAndFilterBar
              hasHotels={hasHotels}
              offset={scroll.barOffset}
              onLayout={({ nativeEvent }) => {
                // The height is needed twice: the scroll logic gets it here, and the state below
                // sizes the gap in the list and the range over which the header's line fades.
                scroll.measureBar(nativeEvent.layout.height);
                setBarHeight(nativeEvent.layout.height);
              }}
              {...filterEntry}
              onPressMap={operations.onPressMap}
            >
              {summary}
            </SummaryAndFilterBar>
          )}
          {showsFilterEntry && !usesBar && <SortAndFilterButton {...filterEntry} />}
          {hasStay && hasHotels && <HotelsBrowsedButton onPress={operations.pressHotelsBrowsed} />}
          {queryCanBePerformed ? (
            <SearchResults
              ref={scroll.list}
              state={state}
              operations={operations}
              carousels={carousels}
              header={
                <>
                  {usesBar ? showsBar && <View style={{ height: barHeight + tokens.spacingSm }} /> : summary}
                  <ListHeader
                    state={state}
                    operations={operations}
                    showsMap={!usesBar && DeviceFacts.is_maps_available}
                  />
                </>
              }
              onScroll={scroll.onScroll}
              onTouchStart={scroll.onTouchStart}
            />
          ) : (
            <StartSearchPrompt toggleLocationModal={operations.toggleLocationModal} />
          )}
        </Standstill>
        <LoadingOverlay state={state} top={usesBar && !showsBar ? 0 : summaryHeight} />
      </View>
      <ResultsFilterModal
        state={state}
        operations={operations}
        isOpen={isFiltering}
        close={() => setIsFiltering(false)}
      />
    </PageUnderSheet>
  );
};

/**
 * The bar and the overlay are placed against this view, so their top of 0 lies just below the
 * search header. Hidden overflow cuts off what slides out of it.
 */
const styleSheet = LmrDynamicStyleSheet.create({
  screen: { flex: 1, backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlack } },
  results: { flex: 1, overflow: 'hidden' },
});
