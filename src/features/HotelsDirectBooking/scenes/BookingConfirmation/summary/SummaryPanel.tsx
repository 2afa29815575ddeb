/*
 * Frames its children in a card under a heading that screen readers announce as such. Title and
 * subtitle share a view of their own, so the card's gap parts the two from the content but not
 * from each other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LmrCard } from '@/shared/kit/LmrCard';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';

type SummaryPanelProps = { title: string; subtitle?: ReactNode; children: ReactNode };

export const SummaryPanel = ({ title, subtitle, children }: SummaryPanelProps) => (
  <LmrCard innerStyle={styles.content}>
    <View>
      <LmrText textStyle="lg" weight="emphasized" accessibilityRole="header" style={styles.title}>
        {title}
      </LmrText>
      {subtitle}
    </View>
    {children}
  </LmrCard>
);

const styles = StyleSheet.create({
  content: { gap: tokens.spacingBase },
  title: { lineHeight: tokens.lineHeightLg },
});
