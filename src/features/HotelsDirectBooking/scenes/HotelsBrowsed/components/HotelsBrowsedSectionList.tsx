import { memo, useCallback, useMemo, useState } from 'react';
import type { SectionListRenderItemInfo } from 'react-native';
import type { HotelsBrowsedNavigation } from '@/app/payloads';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSectionList } from '@/shared/kit/LmrSectionList';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { type BrowsedDaySection, type BrowsedHotelInfo, getSectionData } from '../browsedHotels';
import { BrowsedHotel } from './BrowsedHotel';
import { ListEnd } from './ListEnd';
import { YourSearchSummary } from './YourSearchSummary';

type HotelsBrowsedSectionListProps = {
  opening: HotelsBrowsedNavigation;
  hotels: readonly BrowsedHotelInfo[];
  isLoading: boolean;
  /** No hotel is left to be priced. */
  endReached: boolean;
  tryGetMoreHotels: () => void;
  deleteSpecificBrowsedHistory: (hotel: BrowsedHotelInfo) => void;
};

/** At most one row is open: the next one to open closes it. */
const createOpenRow = () => {
  let closeLast = () => {};
  return {
    close: () => closeLast(),
    opened: (close: () => void) => {
      closeLast();
      closeLast = close;
    },
  };
};

/** The hotels viewed, under the days and cities that they belong to. */
export const HotelsBrowsedSectionList = memo(
  ({
    opening,
    hotels,
    isLoading,
    endReached,
    tryGetMoreHotels,
    deleteSpecificBrowsedHistory,
  }: HotelsBrowsedSectionListProps) => {
    const styles = useLmrDynamicStyleSheet(sheet);
    const [openRow] = useState(createOpenRow);
    const sections = useMemo(() => getSectionData(hotels), [hotels]);

    const drawHotel = useCallback(
      ({ item, index, section }: SectionListRenderItemInfo<BrowsedHotelInfo, BrowsedDaySection>) => (
        <BrowsedHotel
          info={item}
          isFirstOfCity={section.data[index - 1]?.cityId !== item.cityId}
          opening={opening}
          onOpen={openRow.opened}
          onDelete={deleteSpecificBrowsedHistory}
        />
      ),
      [opening, openRow, deleteSpecificBrowsedHistory],
    );

    return (
      <LmrSectionList
        sections={sections}
        keyExtractor={({ rowKey }) => rowKey}
        renderItem={drawHotel}
        renderSectionHeader={({ section }) => (
          <LmrText accessibilityRole="header" weight="emphasized" style={styles.day}>
            {section.dateText}
          </LmrText>
        )}
        ListHeaderComponent={<YourSearchSummary searchParameters={opening.searchParameters} />}
        ListFooterComponent={<ListEnd isLoading={isLoading} endReached={endReached} />}
        // Photo cards are costly to draw and to keep: many in one go would hold up the first ones and the scrolling.
        initialNumToRender={3}
        maxToRenderPerBatch={2}
        windowSize={5}
        onEndReached={tryGetMoreHotels}
        onEndReachedThreshold={0.1}
        onScrollBeginDrag={openRow.close}
        showsVerticalScrollIndicator={false}
        bounces={false}
        style={styles.list}
      />
    );
  },
);

const sheet = LmrDynamicStyleSheet.create({
  list: { flex: 1 },
  /** On iOS it stays in view above its hotels, which mustn't show through. */
  day: {
    paddingTop: tokens.spacingLg,
    paddingHorizontal: tokens.spacingBase,
    lineHeight: tokens.lineHeightBase,
    backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlack },
  },
});
