import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';

/** Facts with a line between any two that stand side by side; none is left over where they wrap. */
export const SeparatedRow = ({ children }: { children: ReactNode }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.frame}>
      <View style={styles.facts}>
        {Children.toArray(children).map((fact, index) => (
          <View key={index} style={styles.fact}>
            {fact}
          </View>
        ))}
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  /** Cuts off the line before the first fact of each row. */
  frame: { overflow: 'hidden' },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginStart: -(2 * tokens.spacingMd + tokens.borderSizeSm),
  },
  fact: {
    flexShrink: 1,
    marginStart: tokens.spacingMd,
    paddingStart: tokens.spacingMd,
    borderStartWidth: tokens.borderSizeSm,
    borderStartColor: colors.lineColor,
  },
});
