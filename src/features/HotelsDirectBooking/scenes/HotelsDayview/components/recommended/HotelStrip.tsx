import { type ReactNode, useState } from 'react';
import {
  I18nManager,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { ValueBar } from '@/shared/kit/ValueBar';

/** Where the strip stands on its way to the end. */
const wayOf = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
  const max = contentSize.width - layoutMeasurement.width;
  // Phones count from the left, so that a strip which runs from right to left begins at its greatest offset.
  return { max, value: I18nManager.isRTL ? max - contentOffset.x : contentOffset.x };
};

/** Cards side by side, and how far one has come. Scrolling redraws the bar alone: the cards are handed in. */
export const HotelStrip = ({ children }: { children: ReactNode }) => {
  const [way, setWay] = useState({ max: 100, value: 0 });
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setWay(wayOf(nativeEvent));
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={follow}
        contentContainerStyle={styles.cards}
      >
        {children}
      </ScrollView>
      <ValueBar min={0} max={way.max} value={way.value} accessibilityLabel="0 of 100" style={styles.bar} />
    </View>
  );
};

const styles = StyleSheet.create({
  cards: { gap: tokens.spacingBase, padding: tokens.spacingBase },
  bar: { width: tokens.spacingXxl, alignSelf: 'center' },
});
