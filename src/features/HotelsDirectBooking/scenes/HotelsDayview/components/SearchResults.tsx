import { type ReactElement, type Ref, useCallback } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import type { ResultsScreen } from '../resultsScreen';
import { useSearchOfHotels } from './ResultHotel';
import { ResultRowView } from './ResultRowView';
import { type ResultRow, resultRows, rowKey } from './resultRows';
import { useNextPages } from './useNextPages';

type SearchResultsProps = ResultsScreen &
  Pick<FlatListProps<ResultRow>, 'onScroll' | 'onTouchStart'> & {
    ref: Ref<FlatList>;
    /** What stands above the hotels and scrolls with them. */
    header: ReactElement;
  };

/** The list of results, with what is mixed in among the hotels. */
export const SearchResults = ({ ref, state, operations, header, ...touches }: SearchResultsProps) => {
  const search = useSearchOfHotels(state);
  const rows = resultRows(state);
  const getNextPage = useNextPages({ state, operations });

  const drawRow = useCallback(
    ({ item }: { item: ResultRow }) => <ResultRowView row={item} search={search} operations={operations} />,
    [search, operations],
  );

  return (
    <FlatList
      ref={ref}
      data={rows}
      keyExtractor={rowKey}
      renderItem={drawRow}
      ListHeaderComponent={header}
      // Photo cards are costly to draw and to keep: many in one go would hold up the first ones and the scrolling.
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      windowSize={5}
      onEndReached={getNextPage}
      onEndReachedThreshold={0.5}
      scrollEnabled={rows[0]?.type !== 'placeholders'}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      style={styles.list}
      {...touches}
    />
  );
};

const styles = StyleSheet.create({ list: { flex: 1 } });
