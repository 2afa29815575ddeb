import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { panelColumn } from '../../page/panelColumn';

/** Its rows can be pressed while the keyboard is up; dragging them puts the keyboard away. */
export const PanelList = ({ children }: { children: ReactNode }) => (
  <ScrollView
    contentContainerStyle={styles.content}
    keyboardDismissMode="on-drag"
    keyboardShouldPersistTaps="handled"
    style={styles.list}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: {
    ...panelColumn,
    gap: tokens.spacingLg,
    paddingTop: tokens.spacingBase,
    paddingBottom: tokens.spacingXxl,
  },
});
