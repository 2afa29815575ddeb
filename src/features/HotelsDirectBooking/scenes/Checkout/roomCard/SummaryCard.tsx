/*
 * Wraps any content in a card and sets it on a full-width band with a line beneath. The press
 * handler and test id go straight to the card, so the band around it doesn't react to touches.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrCard } from '@/shared/kit/LmrCard';
import { colors, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';

type SummaryCardProps = { onPress?: () => void; testID?: string; children: ReactNode };

/** Heads a step: a card on ground of its own, apart from the form below. */
export const SummaryCard = ({ onPress, testID, children }: SummaryCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.ground}>
      <LmrCard onPress={onPress} style={styles.card} innerStyle={styles.content} testID={testID}>
        {children}
      </LmrCard>
    </View>
  );
};

/**
 * The card fills narrow screens and stops at the form's width on wide ones, centred, while the
 * ground still reaches both edges. The gap spaces the children, so they need no margins of their
 * own.
 */
const sheet = LmrDynamicStyleSheet.create({
  ground: {
    padding: tokens.spacingBase,
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor: colors.lineColor,
    backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlack },
  },
  card: { width: '100%', maxWidth: widths.form, alignSelf: 'center' },
  content: { gap: tokens.spacingBase },
});
