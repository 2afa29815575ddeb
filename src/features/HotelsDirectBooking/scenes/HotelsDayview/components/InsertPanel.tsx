import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LmrDynamicValue, useLmrDynamicValue } from '@/shared/kit/appearance';
import { tokens } from '@/shared/kit/tokens';

type InsertPanelProps = { ground: LmrDynamicValue<string>; children: ReactNode };

/** A strip between two hotels, from one edge of the screen to the other. Its content keeps the distance below. */
export const InsertPanel = ({ ground, children }: InsertPanelProps) => (
  <View style={[styles.panel, { backgroundColor: useLmrDynamicValue(ground) }]}>{children}</View>
);

const styles = StyleSheet.create({
  panel: { marginBottom: tokens.spacingBase, paddingTop: tokens.spacingBase },
});
