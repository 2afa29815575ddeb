/*
 * Draws a row of chips that scrolls sideways and reports which one was pressed. The ScrollView
 * writes its measured widths into a ref, and a press reads them to work out where to scroll before
 * it hands the tab to onPress. The selected chip is decided by the tabs passed in, so nothing is
 * kept here about the choice.
 */
import { useRef } from 'react';
import { I18nManager, ScrollView, StyleSheet } from 'react-native';
import { CHIP_REACH, LmrChip } from '@/shared/kit/LmrChip';
import { tokens } from '@/shared/kit/tokens';
import type { GuestHotels } from '@/store/model/recommendations';

type GuestTab = NonNullable<GuestHotels['guestHotelsTabs']>[number];

type GuestHotelsTabsProps = { tabs: GuestTab[]; onPress: (tab: GuestTab) => void };

/** The kinds of guest to choose from. */
export const GuestHotelsTabs = ({ tabs, onPress }: GuestHotelsTabsProps) => {
  const row = useRef<ScrollView>(null);
  const widths = useRef({ tabs: 0, view: 0 });

  const press = (tab: GuestTab, place: number) => {
    const { tabs: width, view } = widths.current;
    // The tab before the pressed one stays in view, as a way back.
    const fromStart = place === 1 ? 0 : (width / tabs.length) * place;
    // Offsets count from the left, so a right-to-left row mirrors the distance: with four tabs, a
    // width of 800 and a view of 300, place 2 gives 400 from the start and x = 800 - 300 - 400 =
    // 100.
    row.current?.scrollTo({ x: I18nManager.isRTL ? width - view - fromStart : fromStart });
    onPress(tab);
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={width => {
        widths.current.tabs = width;
      }}
      onLayout={({ nativeEvent }) => {
        widths.current.view = nativeEvent.layout.width;
      }}
      contentContainerStyle={styles.tabs}
    >
      {tabs.map((tab, place) => (
        <LmrChip key={tab.type} label={tab.title} selected={tab.selected} onPress={() => press(tab, place)} />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  tabs: {
    gap: tokens.spacingMd,
    paddingTop: tokens.spacingSm + tokens.spacingMd,
    paddingBottom: CHIP_REACH,
    paddingHorizontal: tokens.spacingBase,
  },
});
