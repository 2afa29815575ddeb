import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';

type ResultTitleProps = {
  title: string;
  titleColor?: string;
  line?: string;
  lineColor?: string;
};

/** How the booking stands, in a few words. */
export const ResultTitle = ({ title, titleColor, line, lineColor }: ResultTitleProps) => (
  <View style={styles.titles} accessibilityLiveRegion="polite">
    <LmrText
      textStyle="xl"
      weight="emphasized"
      accessibilityRole="header"
      style={[styles.title, titleColor !== undefined && { color: titleColor }]}
    >
      {title}
    </LmrText>
    {line && (
      <LmrText textStyle="sm" style={[styles.line, lineColor !== undefined && { color: lineColor }]}>
        {line}
      </LmrText>
    )}
  </View>
);

const styles = StyleSheet.create({
  titles: { gap: tokens.spacingMd },
  title: { textAlign: 'center', lineHeight: tokens.lineHeightXl },
  line: { textAlign: 'center', lineHeight: tokens.lineHeightSm },
});
