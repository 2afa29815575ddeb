import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { panelColumn } from '../../page/panelColumn';

type PanelListProps = {
  children: ReactNode;
  /** Whenever this changes, the list is shown from its top. */
  topFor?: unknown;
};

/** Its rows can be pressed while the keyboard is up; dragging them puts the keyboard away. */
export const PanelList = ({ children, topFor }: PanelListProps) => {
  const list = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see `topFor`
  useLayoutEffect(() => list.current?.scrollTo({ y: 0, animated: false }), [topFor]);
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      ref={list}
      style={styles.list}
    >
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: {
    ...panelColumn,
    gap: tokens.spacingLg,
    paddingTop: tokens.spacingBase,
    paddingBottom: tokens.spacingXxl,
  },
});
