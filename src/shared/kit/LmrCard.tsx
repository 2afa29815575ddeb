import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { LmrTouchable, type LmrTouchableProps } from './LmrTouchable';
import { colors, tokens } from './tokens';

type LmrCardProps = Omit<LmrTouchableProps, 'children'> & {
  children?: ReactNode;
  /** The box of the content; the content stands 16 from the card's edge unless this says otherwise. */
  innerStyle?: StyleProp<ViewStyle>;
};

const sheet = LmrDynamicStyleSheet.create({
  card: {
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundColor,
    boxShadow: tokens.cardShadow,
  },
  // Clipped apart from the card: clipping the card itself would cut its shadow off.
  content: { borderRadius: tokens.borderRadiusSm, overflow: 'hidden', padding: tokens.spacingBase },
});

export const LmrCard = ({ children, style, innerStyle, ...rest }: LmrCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrTouchable style={[styles.card, style]} {...rest}>
      <View style={[styles.content, innerStyle]}>{children}</View>
    </LmrTouchable>
  );
};
