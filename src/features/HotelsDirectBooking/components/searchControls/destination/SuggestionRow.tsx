/*
 * Lays out one pressable line: an icon, then whatever content the caller nests in it, then a
 * smaller second icon if one is given. The whole line is a single touch target with one onPress.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon, type IconName } from '@/shared/kit/LmrIcon';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';
import { TOUCH_SIZE } from '@/shared/kit/touchSize';

type SuggestionRowProps = {
  prefixIcon: IconName;
  suffixIcon?: IconName;
  onPress: () => void;
  children: ReactNode;
};

export const SuggestionRow = ({ prefixIcon, suffixIcon, onPress, children }: SuggestionRowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrTouchable activeOpacity={0.5} onPress={onPress} style={styles.row}>
      <DirectedIcon icon={prefixIcon} style={styles.icon} />
      <View style={styles.content}>{children}</View>
      {suffixIcon && <DirectedIcon icon={suffixIcon} small style={styles.icon} />}
    </LmrTouchable>
  );
};

/**
 * The content takes all the room between the icons, which keeps the second one at the end of the
 * line. The height is a minimum, so taller content makes the row grow.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingSm + tokens.spacingMd,
    minHeight: TOUCH_SIZE,
    marginBottom: tokens.spacingSm,
  },
  icon: { color: ink.colorZephGrayTint03 },
  content: { flex: 1, overflow: 'hidden' },
});
