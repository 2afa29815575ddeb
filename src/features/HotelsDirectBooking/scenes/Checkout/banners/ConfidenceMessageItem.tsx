/*
 * Draws one message as a row: an icon, if its name is known, and a text that may wrap. The type
 * picks the colours for the current scheme, and the marks in the text decide which pieces are
 * emphasized.
 */
import { StyleSheet, View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { splitMarkedSpans } from '@/shared/translations/styledText';

type ConfidenceMessageItemProps = {
  /** Marked spans stand out; without any, all of it does. */
  confidenceText: string;
  /**
   * Any string is accepted; one that `isIconName` turns down leaves just the text.
   */
  confidenceIcon: string;
  confidenceType: string;
};

export const ConfidenceMessageItem = ({
  confidenceText,
  confidenceIcon,
  confidenceType,
}: ConfidenceMessageItemProps) => {
  const scheme = useLmrColorScheme();
  const isFreeCancel = confidenceType === 'freeCancel';
  const iconColor = (isFreeCancel ? ink.colorMidnight : ink.colorFern)[scheme];
  const color = (isFreeCancel ? colors.textPrimaryColor : ink.colorFern)[scheme];
  const pieces = splitMarkedSpans(confidenceText);
  // Pieces "Pay " and "later", the second one marked, come out regular and emphasized. A text that
  // is one unmarked piece has no marks, so `!hasMarks` makes all of it emphasized.
  const hasMarks = pieces.some(({ isMarked }) => isMarked);
  return (
    <View style={styles.row}>
      {isIconName(confidenceIcon) && <LmrIcon icon={confidenceIcon} small style={{ color: iconColor }} />}
      <LmrText textStyle="xs" style={[styles.text, { color }]}>
        {pieces.map(({ text, isMarked }, index) => (
          <LmrText key={index} textStyle="inherit" weight={isMarked || !hasMarks ? 'emphasized' : 'regular'}>
            {text}
          </LmrText>
        ))}
      </LmrText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  text: { flexShrink: 1, lineHeight: tokens.lineHeightXs },
});
