/*
 * Draws a pressable chip of fixed height: one line of text with an icon or a spinner in front of
 * it. The component reads its styles from the dynamic sheet below it, and a caller's
 * containerStyle is laid over them. Being busy both blocks the press and swaps the icon for the
 * spinner.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { type IconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';

type SuggestionChipProps = {
  content: string;
  icon?: IconName;
  /** Takes no press for now: a spinner stands in the icon's place. */
  isBusy?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/**
 * Used by the style and by the hitSlop, so the touch area keeps in step with the drawn height.
 */
const HEIGHT = 40;

/**
 * A busy chip shows the spinner even when no icon was given; without either, the text stands
 * alone.
 */
export const SuggestionChip = ({ content, icon, isBusy, containerStyle, onPress }: SuggestionChipProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrTouchable
      activeOpacity={0.5}
      disabled={isBusy}
      hitSlop={reachAround(HEIGHT)}
      onPress={onPress}
      style={[styles.chip, containerStyle]}
    >
      {isBusy && <LmrSpinner small style={styles.spinner} />}
      {icon && !isBusy && <LmrIcon icon={icon} style={styles.icon} />}
      <LmrText numberOfLines={1} style={styles.text}>
        {content}
      </LmrText>
    </LmrTouchable>
  );
};

/**
 * The text may shrink while the chip is held to its parent's width, so a long name is cut off
 * instead of pushing the chip out of its row.
 */
const sheet = LmrDynamicStyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.spacingMd,
    height: HEIGHT,
    maxWidth: '100%',
    paddingHorizontal: tokens.spacingSm + tokens.spacingMd,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: colors.softGroundColor,
  },
  icon: { color: ink.colorZephGrayTint03 },
  /** As wide as the icon. */
  spinner: { width: tokens.spacingLg },
  text: { flexShrink: 1 },
});
