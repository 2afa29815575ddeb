import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LmrText, type TextWeight } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';

export type AmountRowProps = {
  /** What the amount is for: a text, or what stands in its place. */
  name: ReactNode;
  amount?: string;
  textStyle?: keyof typeof lineHeights;
  weight?: TextWeight;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Whether screen readers say both in one: not where the name can be pressed. */
  isReadAsOne?: boolean;
};

/** A name at the start of the line and its amount at the end. A long name wraps, an amount never does. */
export const AmountRow = ({
  name,
  amount,
  textStyle = 'sm',
  weight,
  color,
  style,
  isReadAsOne = typeof name === 'string',
}: AmountRowProps) => {
  const text = { textStyle, weight, style: [lineHeights[textStyle], color !== undefined && { color }] };
  return (
    <View accessible={isReadAsOne} style={[styles.row, style]}>
      <View style={styles.name}>{typeof name === 'string' ? <LmrText {...text}>{name}</LmrText> : name}</View>
      <LmrText {...text}>{amount}</LmrText>
    </View>
  );
};

const lineHeights = StyleSheet.create({
  sm: { lineHeight: tokens.lineHeightSm, fontVariant: ['tabular-nums'] },
  base: { lineHeight: tokens.lineHeightBase, fontVariant: ['tabular-nums'] },
  lg: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingBase,
  },
  name: { flexShrink: 1 },
});
