import type { ReactNode } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ModalWrapper, type ModalWrapperProps } from '@/shared/kit/ModalWrapper';
import { colors } from '@/shared/kit/tokens';
import { SafeArea } from '@/shared/ui/SafeArea';

type FullScreenModalProps = Pick<
  ModalWrapperProps,
  'isVisible' | 'children' | 'animationIn' | 'animationOut' | 'onHidden'
> &
  Required<Pick<ModalWrapperProps, 'onBackButtonPress'>>;

/**
 * On iPhones the safe area is measured while the page still lies below the screen: it would slide in under the clock and
 * then jump down. The window as measured at the start tells the room, until it is turned.
 */
export const roomForClock = (windowWidth: number) =>
  Platform.OS === 'ios' && initialWindowMetrics?.frame.width === windowWidth
    ? initialWindowMetrics.insets.top
    : 0;

const Page = ({ children }: { children: ReactNode }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { width } = useWindowDimensions();
  return <SafeArea style={[styles.page, { paddingTop: roomForClock(width) }]}>{children}</SafeArea>;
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
