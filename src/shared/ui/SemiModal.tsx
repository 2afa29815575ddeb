import type { ReactElement, ReactNode } from 'react';
import { Dimensions, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ModalWrapper, type ModalWrapperProps } from '@/shared/kit/ModalWrapper';
import { colors, tokens } from '@/shared/kit/tokens';

type SemiModalProps = Omit<ModalWrapperProps, 'isVisible' | 'style'> & {
  visible: boolean;
  children?: ReactNode;
  /** Stands above the sheet. */
  head?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  /** Lets the sheet be narrower than the screen on tablets. */
  dynamicWidth?: boolean;
  /** At most three quarters of the screen high. Misspelt as its callers know it. */
  fullCoverd?: boolean;
  /** The device's back button still works. */
  disableBackdropTap?: boolean;
};

/** In a split screen a tablet's window is as narrow as a phone's. */
const fillsTablet = (windowWidth: number) =>
  DeviceFacts.device_type === 'tablet' && windowWidth === Dimensions.get('screen').width;

/** The room below the content is enough for most bars: it only grows where it isn't. */
const clearOfBars = { bottom: 'maximum', left: 'additive', right: 'additive' } as const;

/** A sheet that rises from the bottom, as high as its content. */
export const SemiModal = ({
  visible,
  children,
  head,
  containerStyle,
  dynamicWidth = false,
  fullCoverd = false,
  disableBackdropTap = false,
  onBackdropPress,
  onBackButtonPress = onBackdropPress,
  ...rest
}: SemiModalProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { width } = useWindowDimensions();
  const isNarrow = dynamicWidth && fillsTablet(width);
  return (
    <ModalWrapper
      isVisible={visible}
      style={[styles.area, isNarrow && styles.narrowArea]}
      onBackButtonPress={onBackButtonPress}
      onBackdropPress={disableBackdropTap ? undefined : onBackdropPress}
      {...rest}
    >
      {head}
      <SafeAreaView
        edges={clearOfBars}
        style={[styles.sheet, isNarrow && styles.narrowSheet, containerStyle, fullCoverd && styles.capped]}
      >
        {children}
      </SafeAreaView>
    </ModalWrapper>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  area: { justifyContent: 'flex-end', paddingTop: tokens.spacingMd },
  narrowArea: { alignItems: 'center' },
  sheet: {
    paddingHorizontal: tokens.spacingMd,
    paddingBottom: tokens.spacingLg,
    backgroundColor: colors.backgroundTertiaryColor,
    borderTopStartRadius: tokens.borderRadiusMd,
    borderTopEndRadius: tokens.borderRadiusMd,
  },
  narrowSheet: { width: '60%' },
  capped: { maxHeight: '75%' },
});
