import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { LINE_DISTANCE, type ListScroll } from './listScroll';

type SearchHeaderProps = {
  scroll: ListScroll;
  /** Height of the bar that floats below the header; none in the layout without it. */
  barHeight?: number;
  children: ReactNode;
};

const line = colors.lineDarkColor;
const noLine = setOpacity(line, 0.01);

/** Stands above the results. In the dark, a line parts it from what scrolls or slides under it. */
export const SearchHeader = ({ scroll, barHeight, children }: SearchHeaderProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const borderBottomColor = barHeight
    ? scroll.barOffset.interpolate({
        inputRange: [-barHeight, 0],
        outputRange: [line, noLine],
        extrapolate: 'clamp',
      })
    : scroll.listOffset.interpolate({
        inputRange: [0, LINE_DISTANCE],
        outputRange: [noLine, line],
        extrapolate: 'clamp',
      });
  return <Animated.View style={[styles.header, { borderBottomColor }]}>{children}</Animated.View>;
};

const sheet = LmrDynamicStyleSheet.create({
  header: {
    backgroundColor: { light: colors.colorZephGray, dark: colors.colorBlackTint01 },
    borderBottomWidth: { light: 0, dark: tokens.borderSizeSm },
  },
});
