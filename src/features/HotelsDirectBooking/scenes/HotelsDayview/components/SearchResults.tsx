import { type ReactElement, type Ref, useCallback } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import type { ResultsScreen } from '../resultsScreen';
import { HotelCardPlaceholders } from './HotelCardPlaceholders';
import { useSearchOfHotels } from './ResultHotel';
import { ResultRowView } from './ResultRowView';
import { type ResultRow, resultRows, rowKey } from './resultRows';
import { RowMemoryProvider, useRowMemory } from './rowMemory';
import type { useLateCarousels } from './useLateCarousels';
import { NEAR_END, useNextPages } from './useNextPages';

type SearchResultsProps = ResultsScreen &
  Pick<FlatListProps<ResultRow>, 'onScroll' | 'onTouchStart'> & {
    ref: Ref<FlatList>;
    carousels: ReturnType<typeof useLateCarousels>;
    /** What stands above the hotels and scrolls with them. */
    header: ReactElement;
  };

/** The list of results, with what is mixed in among the hotels. */
export const SearchResults = ({
  ref,
  state,
  operations,
  carousels: { onViewableItemsChanged, ...carousels },
  header,
  onScroll,
  onTouchStart,
}: SearchResultsProps) => {
  const search = useSearchOfHotels(state);
  const rows = resultRows({ ...state, ...carousels });
  const nextPages = useNextPages({ state, operations });
  const rowMemory = useRowMemory(rows.length === 0);

  const drawRow = useCallback(
    ({ item }: { item: ResultRow }) => <ResultRowView row={item} search={search} operations={operations} />,
    [search, operations],
  );

  return (
    <RowMemoryProvider value={rowMemory}>
      <FlatList
        ref={ref}
        data={rows}
        keyExtractor={rowKey}
        renderItem={drawRow}
        ListHeaderComponent={header}
        // No row: a list that has measured one draws further ones before it shows the first.
        ListEmptyComponent={HotelCardPlaceholders}
        onViewableItemsChanged={onViewableItemsChanged}
        // Photo cards are costly to draw and to keep: many in one go would hold up the first ones and the scrolling.
        initialNumToRender={2}
        maxToRenderPerBatch={2}
        windowSize={5}
        // Android would take out the map above the hotels while it is out of sight, and build another one each time.
        removeClippedSubviews={false}
        onEndReached={nextPages.onEndReached}
        onEndReachedThreshold={NEAR_END}
        scrollEnabled={rows.length > 0}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        style={styles.list}
        onTouchStart={onTouchStart}
        onScroll={event => {
          onScroll?.(event);
          nextPages.onScroll(event);
        }}
      />
    </RowMemoryProvider>
  );
};

const styles = StyleSheet.create({ list: { flex: 1 } });
