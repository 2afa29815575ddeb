import { useRef } from 'react';
import { I18nManager, ScrollView, StyleSheet } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { colors, tokens } from '@/shared/kit/tokens';
import type { RoomFilter } from '@/store/model/prices';
import { edgeToEdge } from '../page/edgeToEdge';

type RoomFilterChipsProps = {
  roomFilters: RoomFilter[];
  /** What the chip of the bed types reads once some are chosen. */
  bedTypeSelectedString?: string;
  /** To be called with a chip's place after its `selected` was flipped. */
  sortFilter: (index: number) => void;
  openRoomTypeBottomSheet: (height: number) => void;
};

/** Heights in the sheet of the bed types: of each one, and of what stands around them. */
const BED_TYPE_HEIGHT = 55;
const AROUND_BED_TYPES = 2 * tokens.spacingXxl;

const looks = {
  selected: {
    ground: colors.primaryColor,
    text: { light: colors.colorWhite, dark: colors.colorZephGray },
  },
  unselected: {
    ground: { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint03 },
    text: { light: colors.colorZephGray, dark: colors.colorWhite },
  },
};

type RoomFilterChipProps = { title: string; selected: boolean; opensSheet: boolean; onPress: () => void };

const RoomFilterChip = ({ title, selected, opensSheet, onPress }: RoomFilterChipProps) => {
  const { ground, text } = looks[selected ? 'selected' : 'unselected'];
  const backgroundColor = useLmrDynamicValue(ground);
  return (
    <LmrButton
      type="secondary"
      title={title}
      icon={opensSheet ? 'chevron-down' : undefined}
      iconAlignment="trailing"
      borderRadius={tokens.borderRadiusPill}
      theme={{
        buttonSecondaryBackgroundColor: backgroundColor,
        buttonSecondaryBorderColor: backgroundColor,
        buttonSecondaryTextColor: useLmrDynamicValue(text),
      }}
      accessibilityState={{ selected }}
      onPress={onPress}
      style={styles.chip}
    />
  );
};

/** What the rooms on show must have. The bed types are chosen in a sheet of their own. */
export const RoomFilterChips = ({
  roomFilters,
  bedTypeSelectedString,
  sortFilter,
  openRoomTypeBottomSheet,
}: RoomFilterChipsProps) => {
  const row = useRef<ScrollView>(null);

  const press = (filter: RoomFilter, place: number) => {
    // Chosen filters move to the front. Phones count from the left, even where a row begins at the right.
    if (I18nManager.isRTL) row.current?.scrollToEnd();
    else row.current?.scrollTo({ x: 0 });
    const bedTypes = filter.bedTypes?.length ?? 0;
    if (bedTypes > 0) {
      openRoomTypeBottomSheet(BED_TYPE_HEIGHT * bedTypes + AROUND_BED_TYPES);
      return;
    }
    // In the record itself, which the page goes on to read.
    filter.selected = !filter.selected;
    sortFilter(place);
  };

  return (
    <ScrollView
      ref={row}
      {...sidewaysRow}
      style={edgeToEdge.row}
      contentContainerStyle={[edgeToEdge.content, styles.chips]}
    >
      {roomFilters.map((filter, place) => {
        const isBedType = filter.key === 'bedType';
        return (
          <RoomFilterChip
            key={filter.key}
            title={(isBedType && bedTypeSelectedString) || filter.filterName}
            selected={filter.selected}
            opensSheet={isBedType}
            onPress={() => press(filter, place)}
          />
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  /** Room for fingers, which a scrolling row would cut off. */
  chips: { paddingVertical: 5 },
  chip: { paddingHorizontal: 14 },
});
