/*
 * Lists the options of a single filter group in a bottom sheet and reports the id of the one
 * pressed. It holds no state: the option in force comes in as an id, and its mark moves when the
 * caller passes another.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheetFrame } from '@/shared/kit/BottomSheetFrame';
import { LmrFlatList, LmrFlatListItem, LmrFlatListItemSeparator } from '@/shared/kit/LmrFlatList';
import { useListInSheet } from '@/shared/kit/listInSheet';
import { tokens } from '@/shared/kit/tokens';
import type { ReviewFilterGroup } from '@/store/model/reviews';

type FilterOptionsProps = {
  group: ReviewFilterGroup;
  /** The option in force. */
  selectedId?: string;
  /**
   * Is called for the option in force, too, and doesn't close the sheet: what a press means and
   * what follows is up to the caller.
   */
  onChoose: (id: string) => void;
  onClose: () => void;
};

/** The options of one group, in the page's bottom sheet. */
export const FilterOptions = ({ group, selectedId, onChoose, onClose }: FilterOptionsProps) => (
  <BottomSheetFrame title={group.title} bottomSheetClose={onClose}>
    <LmrFlatList
      {...useListInSheet()}
      data={group.values}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={LmrFlatListItemSeparator}
      ListHeaderComponent={LmrFlatListItemSeparator}
      ListFooterComponent={<View style={styles.footer} />}
      renderItem={({ item: { id, label } }) => (
        <LmrFlatListItem title={label} selected={id === selectedId} onPress={() => onChoose(id)} />
      )}
    />
  </BottomSheetFrame>
);

const styles = StyleSheet.create({ footer: { height: 2.4 * tokens.spacingLg } });
