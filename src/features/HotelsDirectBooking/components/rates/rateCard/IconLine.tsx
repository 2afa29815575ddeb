/*
 * Sets an icon and a text side by side in one colour and one line height. An icon name that
 * isIconName turns down gives an empty view of the same width, so the text starts at the same
 * place either way.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';

type IconLineProps = {
  /** From the back end: one that the kit lacks leaves its place empty. */
  icon?: string;
  /**
   * Replaces the scheme's usual tint for icon and text alike.
   */
  color?: string;
  textStyle?: keyof typeof lineHeights;
  children: ReactNode;
};

/** A short fact after the icon that stands for it. */
export const IconLine = ({ icon, color, textStyle = 'sm', children }: IconLineProps) => {
  const usual = ink.colorZephGrayTint01[useLmrColorScheme()];
  const style = { color: color ?? usual, lineHeight: lineHeights[textStyle] };
  return (
    <View style={styles.line}>
      {isIconName(icon) ? (
        <LmrIcon icon={icon} small style={[styles.icon, style]} />
      ) : (
        <View style={styles.icon} />
      )}
      <LmrText textStyle={textStyle} style={[styles.text, style]}>
        {children}
      </LmrText>
    </View>
  );
};

/**
 * Its keys are the type of textStyle, so another style needs its line height here.
 */
const lineHeights = { sm: tokens.lineHeightSm, base: tokens.lineHeightBase };

/**
 * The text may shrink, so a long one wraps beside the icon.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: tokens.spacingMd },
  icon: { width: tokens.spacingBase },
  text: { flexShrink: 1 },
});
