import type { ReactElement, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ModalWrapper, type ModalWrapperProps } from '@/shared/kit/ModalWrapper';
import { colors, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';

type PopUpCardProps = Omit<ModalWrapperProps, 'style' | 'isFloating'> & {
  /** Scrolls where it is too long for the screen. */
  children: ReactNode;
  /** Stays in reach below it, as wide as the card. */
  button?: ReactElement;
  /** Stands apart from the card, above the veil. */
  head?: ReactElement;
};

/** A card near the bottom of the screen that explains one thing, its content in the middle. */
export const PopUpCard = ({ children, button, head, ...rest }: PopUpCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <ModalWrapper isFloating style={styles.area} {...rest}>
      {head}
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
          {children}
        </ScrollView>
        {button && <View style={styles.button}>{button}</View>}
      </View>
    </ModalWrapper>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  area: { justifyContent: 'flex-end', alignItems: 'center', padding: tokens.spacingBase },
  card: {
    width: '100%',
    maxWidth: widths.form,
    maxHeight: '100%',
    padding: tokens.spacingLg,
    borderRadius: tokens.borderRadiusLg,
    backgroundColor: colors.backgroundTertiaryColor,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center' },
  button: { marginTop: tokens.spacingLg },
});
