/*
 * Draws one message as a centred pill that is as wide as its text, up to the width of a dialog. It
 * sets neither a position on the screen nor a time to vanish: both are up to whoever renders it.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { LiveText } from './LiveText';
import { colors, tokens } from './tokens';
import { widths } from './widths';

/**
 * Background and text colours form a pair in each scheme, so change them together to keep the
 * message readable.
 */
const sheet = LmrDynamicStyleSheet.create({
  pill: {
    alignSelf: 'center',
    maxWidth: widths.dialog,
    paddingHorizontal: tokens.spacingBase,
    paddingVertical: tokens.spacingMd + tokens.spacingSm / 2,
    borderRadius: tokens.borderRadiusLg,
    backgroundColor: { light: colors.colorZephGray, dark: colors.colorZephGrayTint07 },
  },
  text: {
    color: { light: colors.colorWhite, dark: colors.colorZephGray },
    textAlign: 'center',
    lineHeight: tokens.lineHeightSm,
  },
});

/** A short message that floats over the screen; read out when it appears. */
export const ToastPill = ({ content }: { content: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.pill}>
      <LiveText accessibilityRole="alert" style={styles.text} textStyle="sm">
        {content}
      </LiveText>
    </View>
  );
};
