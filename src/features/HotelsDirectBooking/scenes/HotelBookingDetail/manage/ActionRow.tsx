/*
 * Draws a pressable row with an icon, a text and a chevron. What happens on a press is up to the
 * caller, which also says whether a line parts this row from the next.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon, type IconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';

/**
 * The line is off unless asked for, so the last row of a group can simply leave it out.
 */
type ActionRowProps = {
  icon: IconName;
  text: string;
  isShowBottomLine?: boolean;
  onPress: () => void;
};

/** One thing that can be done with a booking. */
export const ActionRow = ({ icon, text, isShowBottomLine = false, onPress }: ActionRowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrTouchable onPress={onPress} style={[styles.row, isShowBottomLine && styles.line]}>
      <LmrIcon icon={icon} />
      <View style={styles.text}>
        <LmrText weight="emphasized" style={styles.name}>
          {text}
        </LmrText>
      </View>
      <DirectedIcon icon="chevron-right" style={styles.chevron} />
    </LmrTouchable>
  );
};

/**
 * The text takes what the icon and chevron leave. That keeps the chevron at the end of the row and
 * lets a long translation wrap before it.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    paddingVertical: 5.5 * tokens.spacingSm,
  },
  line: { borderBottomWidth: tokens.borderSizeSm, borderColor: colors.lineColor },
  text: { flex: 1 },
  name: { lineHeight: tokens.lineHeightBase },
  chevron: { color: ink.colorZephGrayTint03 },
});
