/*
 * Draws a single string as a small, emphasized label in the secondary text colour, with the line
 * height that belongs to the small text size.
 */
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';

/** What a fact of the booking is called, above it. */
export const FactLabel = ({ children }: { children: string }) => (
  <LmrText textStyle="sm" weight="emphasized" style={useLmrDynamicStyleSheet(sheet).label}>
    {children}
  </LmrText>
);

const sheet = LmrDynamicStyleSheet.create({
  label: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
});
