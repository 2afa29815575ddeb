/*
 * Shows a row of chips and, on a press, scrolls the row before it reports the chosen type. The
 * selection belongs to the parent: it comes back as a prop, while the row keeps just its measured
 * widths.
 */
import { useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CHIP_REACH, LmrChip } from '@/shared/kit/LmrChip';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { tokens } from '@/shared/kit/tokens';
import { offsetFromLeft } from '../page/offsetFromStart';

type HotelTabsProps<Type extends string> = {
  tabs: readonly { type: Type; tabName: string }[];
  selectedType?: Type;
  onSelect: (type: Type) => void;
  /** How many tabs are scrolled out of view when the one at `place` is pressed. */
  passedBy: (place: number) => number;
  style?: StyleProp<ViewStyle>;
};

/** The kinds of hotels to choose from, in a row from one edge of the screen to the other. */
export const HotelTabs = <Type extends string>({
  tabs,
  selectedType,
  onSelect,
  passedBy,
  style,
}: HotelTabsProps<Type>) => {
  const row = useRef<ScrollView>(null);
  // Filled in by the layout callbacks and read on a press; a ref, since a new width needs no new
  // drawing.
  const widths = useRef({ tabs: 0, view: 0 });

  // Takes the tabs as equally wide: at a content width of 600 with 6 tabs, passing by 2 gives 200
  // from the start. The scroll view counts from the left, so that distance is converted with both
  // widths.
  const press = (type: Type, place: number) => {
    const { tabs: width, view } = widths.current;
    const fromStart = (width / tabs.length) * passedBy(place);
    row.current?.scrollTo({ x: offsetFromLeft(fromStart, width, view) });
    onSelect(type);
  };

  return (
    <ScrollView
      ref={row}
      {...sidewaysRow}
      onContentSizeChange={width => {
        widths.current.tabs = width;
      }}
      onLayout={({ nativeEvent }) => {
        widths.current.view = nativeEvent.layout.width;
      }}
      style={style}
      contentContainerStyle={styles.tabs}
    >
      {tabs.map(({ type, tabName }, place) => (
        <LmrChip
          key={type}
          label={tabName}
          selected={type === selectedType}
          onPress={() => press(type, place)}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  tabs: { gap: tokens.spacingMd, paddingVertical: CHIP_REACH, paddingHorizontal: tokens.spacingBase },
});
