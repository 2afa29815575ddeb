import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { KeyboardRoom } from '@/shared/kit/KeyboardRoom';
import { colors, tokens } from '@/shared/kit/tokens';
import { SafeArea, topInset } from '@/shared/ui/SafeArea';
import { readingColumn } from '../../components/subPage/readingColumn';

/** The page has no header: whoever has pressed "Book" is led on by what stands here. */
export const ConfirmationPage = ({ children }: { children: ReactNode }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.page}>
      <SafeArea style={styles.statusBar} />
      {children}
      <KeyboardRoom />
    </View>
  );
};

/** Everything on the page that can be longer than the screen. */
export const ConfirmationResultContainer = ({ children }: { children: ReactNode }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const view = useRef<ScrollView>(null);
  // Below the fold lies the summary of the stay.
  useEffect(() => view.current?.flashScrollIndicators(), []);
  return (
    <ScrollView ref={view} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.backgroundDarkColor },
  },
  statusBar: { paddingTop: topInset },
  content: { ...readingColumn, paddingTop: 1.4 * tokens.spacingXxl, paddingBottom: tokens.spacingXxl },
});
