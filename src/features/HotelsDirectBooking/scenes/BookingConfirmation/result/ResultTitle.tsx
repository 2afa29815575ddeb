/*
 * Draws a centred heading and, if there is one, a smaller line under it, each as a live text of
 * its own.
 */
import { StyleSheet, View } from 'react-native';
import { LiveText } from '@/shared/kit/LiveText';
import { tokens } from '@/shared/kit/tokens';

type ResultTitleProps = {
  title: string;
  /**
   * Left out, no colour is added to the style, so the text keeps the one it has by default.
   */
  titleColor?: string;
  /**
   * Left out, the title stands alone.
   */
  line?: string;
  lineColor?: string;
};

/** How the booking stands, in a few words. */
export const ResultTitle = ({ title, titleColor, line, lineColor }: ResultTitleProps) => (
  <View style={styles.titles}>
    <LiveText
      textStyle="xl"
      weight="emphasized"
      accessibilityRole="header"
      style={[styles.title, titleColor !== undefined && { color: titleColor }]}
    >
      {title}
    </LiveText>
    {line && (
      <LiveText textStyle="sm" style={[styles.line, lineColor !== undefined && { color: lineColor }]}>
        {line}
      </LiveText>
    )}
  </View>
);

const styles = StyleSheet.create({
  titles: { gap: tokens.spacingMd },
  title: { textAlign: 'center', lineHeight: tokens.lineHeightXl },
  line: { textAlign: 'center', lineHeight: tokens.lineHeightSm },
});
