import type { StyleProp, TextStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';

/** The no-break space keeps the dot at the end of a line: none begins with it. */
const SEPARATOR = '\u00A0· ';

type DottedTextsProps = { texts: { text: string; color?: string }[]; style?: StyleProp<TextStyle> };

/** Short facts one after the other, with a dot between them. */
export const DottedTexts = ({ texts, style }: DottedTextsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    texts.length > 0 && (
      <LmrText textStyle="sm" style={[styles.line, style]}>
        {texts.map(({ text, color }, index) => (
          <LmrText key={index} textStyle="inherit">
            {index > 0 && SEPARATOR}
            <LmrText textStyle="inherit" style={color !== undefined && { color }}>
              {text}
            </LmrText>
          </LmrText>
        ))}
      </LmrText>
    )
  );
};

const sheet = LmrDynamicStyleSheet.create({
  line: { lineHeight: tokens.lineHeightSm, color: ink.colorZephGrayTint01 },
});
