/*
 * Lays out a sheet's content under an optional header row with a title and a close button. The row
 * is left out, with its height, only when there is neither a title nor a button. Closing is left
 * to the caller through `bottomSheetClose`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { spokenName } from '@/shared/translations/spokenNames';
import { LmrIconButton } from './LmrIconButton';
import { LmrText } from './LmrText';
import { tokens } from './tokens';
import { TOUCH_SIZE } from './touchSize';
import { widths } from './widths';

type BottomSheetFrameProps = {
  /**
   * An empty title beside a close button still fills the row, which keeps the button at the end,
   * but it isn't announced as a heading.
   */
  title?: string;
  bottomSheetClose?: () => void;
  showCloseBtn?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What a bottom sheet holds: a title with a close button, and the content below. */
export const BottomSheetFrame = ({
  title = '',
  bottomSheetClose,
  showCloseBtn = true,
  headerStyle,
  children,
}: BottomSheetFrameProps) => (
  <View style={styles.frame}>
    {(title !== '' || showCloseBtn) && (
      <View style={[styles.header, headerStyle]}>
        <LmrText
          textStyle="lg"
          weight="emphasized"
          style={styles.title}
          accessibilityRole={title ? 'header' : undefined}
        >
          {title}
        </LmrText>
        {showCloseBtn && (
          <LmrIconButton
            icon="close"
            style={styles.close}
            onPress={bottomSheetClose}
            accessibilityLabel={spokenName('close')}
          />
        )}
      </View>
    )}
    {children}
  </View>
);

/**
 * The title's top margin centres its first line within `TOUCH_SIZE`: with 44 and a line height of
 * 24 it would be 10. Further lines grow downwards.
 */
const styles = StyleSheet.create({
  /** On a wide screen a column in the middle of the sheet. */
  frame: {
    flex: 1,
    width: '100%',
    maxWidth: widths.form + 2 * tokens.spacingBase,
    alignSelf: 'center',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingStart: tokens.spacingBase,
    paddingBottom: tokens.spacingMd,
    minHeight: TOUCH_SIZE + tokens.spacingMd,
  },
  title: { flex: 1, lineHeight: tokens.lineHeightLg, marginTop: (TOUCH_SIZE - tokens.lineHeightLg) / 2 },
  close: { marginEnd: tokens.spacingSm },
});

/**
 * The same component under a second name; a change affects the users of both.
 */
export { BottomSheetFrame as BottomSheetBody };
