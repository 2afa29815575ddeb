/*
 * Draws a value bar while the percentage is below 100, and from then on just an empty track.
 * Colours come in by theme: `withTheme` wraps the component, and `barTheme` hands the two dayview
 * attributes on under the names that `ValueBar` is given.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { getThemeAttributes, type LmrTheme, withTheme } from '@/shared/kit/theme';
import { colors, tokens } from '@/shared/kit/tokens';
import { ValueBar } from '@/shared/kit/ValueBar';

type ProgressBarProps = {
  /** 0 to 100. */
  percentage: number;
  theme?: LmrTheme;
};

/**
 * One object for all bars, so that a bar without themed colours gets the same reference on every
 * render.
 */
const withoutColors: LmrTheme = {};

const barTheme = (theme: LmrTheme | undefined): LmrTheme => {
  const themed = getThemeAttributes(
    ['dayviewProgressFillBackgroundColor', 'dayviewProgressTrackBackgroundColor'],
    theme,
  );
  // Without themed attributes the bar gets an empty theme, not undefined.
  return themed
    ? {
        progressFillBackgroundColor: themed.dayviewProgressFillBackgroundColor,
        progressTrackBackgroundColor: themed.dayviewProgressTrackBackgroundColor,
      }
    : withoutColors;
};

const ProgressBarWithoutTheme = ({ percentage, theme }: ProgressBarProps) => {
  // Has to stay above the early return, or the number of hooks would change when the bar reaches
  // 100.
  const styles = useLmrDynamicStyleSheet(sheet);
  // The finished bar keeps its height, so that nothing below it moves.
  if (percentage >= 100) return <View style={styles.track} />;
  // The label isn't rounded: 42.5 is read out as "42.5".
  return (
    <ValueBar
      min={0}
      max={100}
      value={percentage}
      accessibilityLabel={String(percentage)}
      theme={barTheme(theme)}
      style={styles.track}
      fillStyle={styles.fill}
    />
  );
};

/** A thin line below a header that tells how far a search or a page has got. */
export const ProgressBar = withTheme(ProgressBarWithoutTheme);

export const PROGRESS_BAR_HEIGHT = 3;

const sheet = LmrDynamicStyleSheet.create({
  track: {
    height: PROGRESS_BAR_HEIGHT,
    borderRadius: tokens.spacingNone,
    backgroundColor: { light: colors.colorZephGray, dark: colors.colorBlackTint01 },
  },
  fill: { height: PROGRESS_BAR_HEIGHT, borderRadius: tokens.spacingNone },
});
