import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ModalWrapper, type ModalWrapperProps } from '@/shared/kit/ModalWrapper';
import { colors, tokens } from '@/shared/kit/tokens';

type PopUpCardProps = Omit<ModalWrapperProps, 'style'> & { children: ReactNode };

/** A card near the bottom of the screen that explains one thing, its content in the middle. */
export const PopUpCard = ({ children, ...rest }: PopUpCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <ModalWrapper style={styles.area} {...rest}>
      <View style={styles.card}>{children}</View>
    </ModalWrapper>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  area: { justifyContent: 'flex-end', alignItems: 'center', padding: tokens.spacingBase },
  card: {
    width: '100%',
    maxWidth: 560,
    alignItems: 'center',
    padding: tokens.spacingLg,
    borderRadius: tokens.borderRadiusLg,
    backgroundColor: colors.backgroundTertiaryColor,
  },
});
