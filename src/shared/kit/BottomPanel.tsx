/*
 * Draws its children in a column at the bottom edge of a `ModalWrapper`. It keeps no state of its
 * own: `isOpen` comes from the caller, and both the back button and a press on the backdrop only
 * call `onClose`, so the panel stays until the caller changes `isOpen`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { ModalWrapper } from './ModalWrapper';
import { colors, tokens } from './tokens';
import { widths } from './widths';

type BottomPanelProps = {
  isOpen: boolean;
  /**
   * Must lead to `isOpen` becoming false, or neither way out has an effect.
   */
  onClose: () => void;
  /** Says how high it is. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

const sheet = LmrDynamicStyleSheet.create({
  area: { justifyContent: 'flex-end', alignItems: 'center' },
  panel: {
    width: '100%',
    maxWidth: widths.form,
    borderTopStartRadius: tokens.borderRadiusMd,
    borderTopEndRadius: tokens.borderRadiusMd,
    backgroundColor: colors.backgroundTertiaryColor,
  },
});

/** Rises from the bottom of the screen with what a form field offers to choose from. */
export const BottomPanel = ({ isOpen, onClose, style, children }: BottomPanelProps) => {
  // The caller's `style` is merged after `panel`, so it can override its width and ground too.
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <ModalWrapper
      isVisible={isOpen}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
      style={styles.area}
    >
      <SafeAreaView accessibilityViewIsModal edges={['bottom']} style={[styles.panel, style]}>
        {children}
      </SafeAreaView>
    </ModalWrapper>
  );
};
