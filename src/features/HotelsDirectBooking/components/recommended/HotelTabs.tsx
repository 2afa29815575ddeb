import { useRef } from 'react';
import { I18nManager, ScrollView, StyleSheet } from 'react-native';
import { CHIP_REACH, LmrChip } from '@/shared/kit/LmrChip';
import { edgeToEdge } from '../edgeToEdge';

type HotelTabsProps<Type extends string> = {
  tabs: readonly { type: Type; tabName: string }[];
  selectedType: Type;
  onSelect: (type: Type) => void;
};

/** The kinds of hotels to choose from. */
export const HotelTabs = <Type extends string>({ tabs, selectedType, onSelect }: HotelTabsProps<Type>) => {
  const row = useRef<ScrollView>(null);
  const widths = useRef({ tabs: 0, view: 0 });

  const press = (type: Type, place: number) => {
    const { tabs: width, view } = widths.current;
    // Half of the tab before the pressed one stays in view, as a way back.
    const fromStart = Math.max((width / tabs.length) * (place - 0.5), 0);
    row.current?.scrollTo({ x: I18nManager.isRTL ? width - view - fromStart : fromStart });
    onSelect(type);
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
      style={edgeToEdge.row}
      contentContainerStyle={[edgeToEdge.content, styles.tabs]}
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

const styles = StyleSheet.create({ tabs: { paddingVertical: CHIP_REACH } });
