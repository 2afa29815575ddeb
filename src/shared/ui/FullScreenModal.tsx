import type { ReactNode } from 'react';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ModalWrapper, type ModalWrapperProps } from '@/shared/kit/ModalWrapper';
import { colors } from '@/shared/kit/tokens';
import { SafeArea, useRoomForClock } from '@/shared/ui/SafeArea';

type FullScreenModalProps = Pick<
  ModalWrapperProps,
  'isVisible' | 'children' | 'animationIn' | 'animationOut' | 'onHidden'
> &
  Required<Pick<ModalWrapperProps, 'onBackButtonPress'>>;

const Page = ({ children }: { children: ReactNode }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return <SafeArea style={[styles.page, { paddingTop: useRoomForClock() }]}>{children}</SafeArea>;
};

/** A page of its own that slides over everything, unless it is to fade in. What stands on it is drawn anew at each opening. */
export const FullScreenModal = ({ children, ...rest }: FullScreenModalProps) => (
  <ModalWrapper {...rest}>
    <Page>{children}</Page>
  </ModalWrapper>
);

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundColor },
});
