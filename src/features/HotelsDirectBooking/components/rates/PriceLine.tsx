import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrText, type TextWeight } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';

type PriceLineProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** A price with what belongs to it, at the end of the line. What doesn't fit beside the others stands below them. */
export const PriceLine = ({ style, children }: PriceLineProps) => (
  <View style={[styles.line, style]}>{children}</View>
);

type OldPriceProps = {
  textStyle?: keyof typeof lineHeights;
  weight?: TextWeight;
  style?: StyleProp<TextStyle>;
  children: string | undefined;
};

/** What a price was without its deal. */
export const OldPrice = ({ textStyle = 'sm', weight, style, children }: OldPriceProps) => {
  const color = ink.colorZephGrayTint03[useLmrColorScheme()];
  return (
    children && (
      <LmrText
        textStyle={textStyle}
        weight={weight}
        style={[styles.old, { color, lineHeight: lineHeights[textStyle] }, style]}
      >
        {children}
      </LmrText>
    )
  );
};

const lineHeights = { xs: tokens.lineHeightXs, sm: tokens.lineHeightSm, base: tokens.lineHeightBase };

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: tokens.spacingSm,
  },
  old: { fontVariant: ['tabular-nums'], textDecorationLine: 'line-through' },
});
