import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useListInSheet } from '@/shared/kit/listInSheet';
import { tokens } from '@/shared/kit/tokens';

/** Fills the height that its sheet leaves. Its scroll bar shows for a moment at first, to tell that there is more. */
export const SheetScrollView = ({ children }: { children: ReactNode }) => {
  const view = useRef<ScrollView>(null);
  useEffect(() => view.current?.flashScrollIndicators(), []);
  return (
    <ScrollView ref={view} {...useListInSheet()} style={styles.view} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  view: { flex: 1 },
  content: { paddingHorizontal: tokens.spacingBase, paddingBottom: tokens.spacingLg },
});
