/*
 * Draws a track with a fill whose width follows from `value` between `min` and `max`. Colours come
 * from the style sheet first, then from the theme, then from the caller's styles, each overriding
 * the one before.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { fractionOf } from './sliderValues';
import { getThemeAttributes, type LmrTheme, withTheme } from './theme';
import { colors, tokens } from './tokens';

type ValueBarProps = {
  min: number;
  max: number;
  value: number;
  accessibilityLabel?: string;
  /** The track. */
  style?: StyleProp<ViewStyle>;
  /** The filled part. */
  fillStyle?: StyleProp<ViewStyle>;
  theme?: LmrTheme;
};

/**
 * The track clips its content, so the fill can't stick out past the rounded ends.
 */
const sheet = LmrDynamicStyleSheet.create({
  track: {
    height: tokens.spacingSm,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: colors.lineColor,
    overflow: 'hidden',
  },
  fill: { height: '100%', backgroundColor: colors.primaryColor, borderRadius: tokens.borderRadiusPill },
});

/**
 * Not exported itself: users get it wrapped in `withTheme`.
 */
const ValueBarWithoutTheme = ({
  min,
  max,
  value,
  accessibilityLabel,
  style,
  fillStyle,
  theme,
}: ValueBarProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // One result decides both colours: either fill and track are themed together or both keep the
  // sheet's. The width below is a percentage, so a fraction of 0.25 gives 25%; `fillStyle` comes
  // after it and could override it.
  const themed = getThemeAttributes(['progressFillBackgroundColor', 'progressTrackBackgroundColor'], theme);
  return (
    <View
      accessible
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="progressbar"
      accessibilityValue={{ min, max, now: value }}
      style={[styles.track, themed && { backgroundColor: themed.progressTrackBackgroundColor }, style]}
    >
      <View
        style={[
          styles.fill,
          themed && { backgroundColor: themed.progressFillBackgroundColor },
          { width: `${fractionOf(value, { min, max }) * 100}%` },
          fillStyle,
        ]}
      />
    </View>
  );
};

/** A bar filled from its start in proportion: a rating, a place in a row of cards, the progress of a search. */
export const ValueBar = withTheme(ValueBarWithoutTheme);
