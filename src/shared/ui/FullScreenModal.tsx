import type { ReactNode } from 'react';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ModalWrapper, type ModalWrapperProps } from '@/shared/kit/ModalWrapper';
import { colors } from '@/shared/kit/tokens';
import { SafeArea } from '@/shared/ui/SafeArea';

type FullScreenModalProps = Pick<ModalWrapperProps, 'animationIn' | 'animationOut'> & {
  isVisible: boolean;
  /** The device's back button or gesture. */
  onBackButtonPress: () => void;
  /** Called when it has left the screen. */
  onHidden?: () => void;
  children: ReactNode;
};

/** A page of its own that slides over everything, unless it is to fade in. What stands on it is drawn anew at each opening. */
export const FullScreenModal = ({ children, ...rest }: FullScreenModalProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <ModalWrapper {...rest}>
      <SafeArea style={styles.page}>{children}</SafeArea>
    </ModalWrapper>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundColor },
});
