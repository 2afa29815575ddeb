/*
 * Fills the page with the checkout's header bar and, in all the room left below it, a centred
 * spinner. The header gets no step sheet, since there is no step yet whose rate details could be
 * opened.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { colors } from '@/shared/kit/tokens';
import { HeaderBarWithStickySummary } from './HeaderBarWithStickySummary';

/** Until the partner's form is there. */
export const LoadingStep = ({ onBack }: { onBack: () => void }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.page}>
      <HeaderBarWithStickySummary onBack={onBack} />
      <View style={styles.waiting}>
        <LmrSpinner />
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundColor },
  waiting: { flex: 1, justifyContent: 'center' },
});
