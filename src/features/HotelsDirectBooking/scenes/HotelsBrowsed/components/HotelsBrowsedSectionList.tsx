import { memo, useCallback, useEffect, useMemo, useState } from 'react';
import { type SectionListRenderItemInfo, View } from 'react-native';
import type { HotelsBrowsedNavigation } from '@/app/payloads';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSectionList } from '@/shared/kit/LmrSectionList';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { type BrowsedDaySection, type BrowsedHotelInfo, getSectionData } from '../browsedHotels';
import { BrowsedHotel } from './BrowsedHotel';
import { ListEnd, type ListEndProps } from './ListEnd';
import { YourSearchSummary } from './YourSearchSummary';

type HotelsBrowsedSectionListProps = ListEndProps & {
  opening: HotelsBrowsedNavigation;
  hotels: readonly BrowsedHotelInfo[];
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

const PAUSE = 500;

/** The next hotel slides under the finger that has just removed one, and a press too many would open it. */
const usePausingRemoval = (remove: (hotel: BrowsedHotelInfo) => void) => {
  const [isPausing, setIsPausing] = useState(false);
  useEffect(() => {
    if (!isPausing) return;
    const timer = setTimeout(() => setIsPausing(false), PAUSE);
    return () => clearTimeout(timer);
  }, [isPausing]);
  const removeAndPause = useCallback(
    (hotel: BrowsedHotelInfo) => {
      setIsPausing(true);
      remove(hotel);
    },
    [remove],
  );
  return [isPausing, removeAndPause] as const;
};

/** The hotels viewed, under the days and cities that they belong to. */
export const HotelsBrowsedSectionList = memo(
  ({
    opening,
    hotels,
    tryGetMoreHotels,
    deleteSpecificBrowsedHistory,
    ...end
  }: HotelsBrowsedSectionListProps) => {
    const styles = useLmrDynamicStyleSheet(sheet);
    const [openRow] = useState(createOpenRow);
    const [isPausing, remove] = usePausingRemoval(deleteSpecificBrowsedHistory);
    const sections = useMemo(() => getSectionData(hotels), [hotels]);

    const drawHotel = useCallback(
      ({ item, index, section }: SectionListRenderItemInfo<BrowsedHotelInfo, BrowsedDaySection>) => (
        <BrowsedHotel
          info={item}
          isFirstOfCity={section.data[index - 1]?.cityId !== item.cityId}
          opening={opening}
          onOpen={openRow.opened}
          onDelete={remove}
        />
      ),
      [opening, openRow, remove],
    );

    return (
      // Around the list: on a scroll view itself, Android heeds `pointerEvents` only in part. Phones leave out a plain
      // view until touches are kept from it, and would then take out the whole list and put it back.
      <View collapsable={false} pointerEvents={isPausing ? 'none' : 'auto'} style={styles.list}>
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
          ListFooterComponent={<ListEnd {...end} />}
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
      </View>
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
