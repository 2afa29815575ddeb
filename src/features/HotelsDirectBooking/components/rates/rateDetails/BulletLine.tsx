/*
 * Draws a dot and a text side by side. `more` goes into the same text after a line break, so both
 * are indented alike and the dot stays at the first line.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';

/** A line of a list; `more` follows below it. */
export const BulletLine = ({ text, more }: { text: string; more?: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.line}>
      <View style={styles.dot} />
      <LmrText textStyle="sm" style={styles.text}>
        {more ? `${text}\n${more}` : text}
      </LmrText>
    </View>
  );
};

/**
 * Half of what the line height leaves over goes above the dot: for a line of 20 that is (20 - 4) /
 * 2 = 8, which centres it on the first line.
 */
const dotSize = 4;

const sheet = LmrDynamicStyleSheet.create({
  line: { flexDirection: 'row', gap: tokens.spacingMd },
  dot: {
    width: dotSize,
    height: dotSize,
    marginTop: (tokens.lineHeightSm - dotSize) / 2,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: ink.colorZephGrayTint01,
  },
  text: { flexShrink: 1, lineHeight: tokens.lineHeightSm, color: ink.colorZephGrayTint01 },
});
