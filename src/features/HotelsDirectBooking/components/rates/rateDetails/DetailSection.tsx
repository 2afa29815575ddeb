/*
 * Sets an optional heading above its children with even gaps. An empty or missing title leaves out
 * the heading altogether, so no blank line or gap remains and screen readers meet no empty header.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';

/** A titled part of a rate's details. */
export const DetailSection = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.section}>
    {Boolean(title) && (
      <LmrText weight="emphasized" accessibilityRole="header" style={styles.title}>
        {title}
      </LmrText>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: tokens.spacingMd },
  title: { lineHeight: tokens.lineHeightBase },
});
